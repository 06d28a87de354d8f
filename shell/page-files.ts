import type { DevToolsSession } from '#shell/protocol.ts';

export interface FileQuestion {
  /** Without dots. */
  extensions: readonly string[];
  multiple: boolean;
}

/** Asks with the browser's dialog. Nothing chosen gives an empty list. */
export async function chooseFiles(page: DevToolsSession, { extensions, multiple }: FileQuestion): Promise<string[]> {
  const accept = JSON.stringify(extensions.map((extension) => `.${extension}`).join());
  const { result } = await page.send('Runtime.evaluate', {
    expression: `new Promise((resolve) => {
      const input = Object.assign(document.createElement('input'), { type: 'file', accept: ${accept}, multiple: ${multiple} });
      input.addEventListener('change', () => resolve(input.files));
      input.addEventListener('cancel', () => resolve(input.files));
      input.click();
    })`,
    awaitPromise: true,
    userGesture: true,
  });
  if (!result.objectId) return [];
  const { result: files } = await page.send('Runtime.getProperties', {
    objectId: result.objectId,
    ownProperties: true,
  });
  const ids = files.filter(({ name }) => /^\d+$/.test(name)).map(({ value }) => value?.objectId);
  return Promise.all(ids.map((id) => findFilePath(page, id)));
}

/** Empty for a file that a script has made. */
export async function findFilePath(page: DevToolsSession, objectId: string | undefined): Promise<string> {
  if (!objectId) return '';
  const { path } = await page.send('DOM.getFileInfo', { objectId });
  return path;
}

/** Gives the bridge script the files that the next drag takes along. A page cannot read files by their path. */
export async function prepareDrag(page: DevToolsSession, files: readonly string[]): Promise<void> {
  const { result } = await page.send('Runtime.evaluate', {
    expression: `Object.assign(document.createElement('input'), { type: 'file', multiple: true })`,
  });
  const { objectId = '' } = result;
  await page.send('DOM.setFileInputFiles', { files: [...files], objectId });
  await page.send('Runtime.callFunctionOn', {
    objectId,
    functionDeclaration: `function () { dispatchEvent(new CustomEvent('shell:drag-files', { detail: this.files })) }`,
  });
}
