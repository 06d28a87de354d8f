export const getFileName = (filepath: string): string => filepath.replace(/^.*[/\\]/, '');

/** Since the page loaded, by the id of the document that each file becomes: people know their files by these names. */
export const importedFileNames = new Map<string, string>();
