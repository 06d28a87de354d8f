import type { Page } from 'playwright';

/** Drags files over the page as if they came from the file manager; the returned function lets them go. */
export async function dragFiles(page: Page, files: readonly string[]): Promise<() => Promise<void>> {
  await page.locator('#drop').waitFor();
  const session = await page.context().newCDPSession(page);
  const send = (type: 'dragEnter' | 'dragOver' | 'drop') =>
    session.send('Input.dispatchDragEvent', {
      type,
      x: 400,
      y: 400,
      data: { items: [], files: [...files], dragOperationsMask: 1 },
    });
  await send('dragEnter');
  await send('dragOver');
  return async () => {
    // As a hand never rests: what lay under it may have been replaced meanwhile, and would take the files along.
    await send('dragOver');
    await send('drop');
  };
}
