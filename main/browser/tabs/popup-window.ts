import { describeSite } from '#main/browser/shared/describe-site.ts';
import type { Shell } from '#shell/shell.ts';
import type { Tab } from '#shell/tabs/tab.ts';

/** Shows a page that a vendor's site has opened beside its own, until either the site or the user closes it. */
export function showPopup(shell: Shell, popup: Tab): void {
  const show = async () => {
    const window = await shell.openWindow({
      page: `browser/index.html?platform=${process.platform}&popup=${popup.id}`,
      size: [520, 720],
    });
    // It has no address bar, and the person may be about to sign in there. A long title must not hide whose page it is.
    const setTitle = () => {
      const title = [describeSite(popup.url || 'about:blank'), popup.title].filter(Boolean).join(' – ');
      window.evaluate(`document.title = ${JSON.stringify(title)}`).catch(() => undefined);
    };
    window.on('ready', setTitle);
    popup.on('title', setTitle).on('navigated', setTitle);
    window.once('closed', () => void popup.close().catch(() => undefined));
    if (popup.isClosed) await window.close();
    else popup.once('closed', () => void window.close().catch(() => undefined));
  };
  // One that the site opens from there has a window of its own.
  popup.on('child', (child) => showPopup(shell, child));
  show().catch((error: unknown) => {
    console.error('A window of a site could not be shown', error);
    void popup.close().catch(() => undefined);
  });
}
