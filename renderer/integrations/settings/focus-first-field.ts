/** Ref of a form that came at the user's wish. */
export const focusFirstField = (fields: HTMLElement | null): void => fields?.querySelector('input')?.focus();
