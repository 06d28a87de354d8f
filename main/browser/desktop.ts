import { Context } from 'effect';
import type { TabBroker } from '#main/browser/tabs/tab-broker.ts';
import type { Shell } from '#shell/shell.ts';

export interface DesktopAccess extends Pick<
  Shell,
  | 'chooseFolder'
  | 'fetchTrustingSystem'
  | 'openExternal'
  | 'openPath'
  | 'openStore'
  | 'printers'
  | 'printPdf'
  | 'removeSession'
> {
  /** Opens the main window when there is none, and brings it to the front. */
  readonly revealMainWindow: () => Promise<void>;
  /** The vendor pages of the collection browser. */
  readonly tabs: TabBroker;
}

/** What only the desktop shell can do for the services of the main process. Start-up fills it in. */
export class Desktop extends Context.Service<Desktop, DesktopAccess>()('Desktop') {}
