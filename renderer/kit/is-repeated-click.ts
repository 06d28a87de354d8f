/** Whether it belongs to a double click: a button that turns into its opposite must not undo at once what was asked. */
export const isRepeatedClick = ({ detail }: { readonly detail: number }): boolean => detail > 1;
