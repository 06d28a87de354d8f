/**
 * False when the program runs from its sources: developers get more tools, and no log files unless they ask. Decided
 * when it is built, as nothing around an installed program can tell.
 */
export const isPackaged = import.meta.env.VITE_PACKAGED === '1';
