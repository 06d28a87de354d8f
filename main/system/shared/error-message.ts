/** What a thrown value says. Anything can be thrown. */
export const getErrorMessage = (error: unknown): string => (error instanceof Error ? error.message : String(error));
