export const largeFileBytes = 10_000_000;

/**
 * Ids of files that this process has made: the large ones, and all that an earlier run could not send. The page gets one
 * of them only when somebody looks at it: taking in all of them keeps it busy for minutes, and fills the memory.
 */
export const filesKeptFromPage = new Set<string>();
