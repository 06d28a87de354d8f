export const wait = (milliseconds: number) => new Promise<undefined>((resolve) => setTimeout(resolve, milliseconds));

/** Lets the page draw and answer first. */
export const nextTask = () => wait(0);
