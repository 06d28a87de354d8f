import type { DevToolsConnection, DevToolsSession } from '#shell/protocol.ts';
import type { EngineUserAgent } from '#shell/tabs/tab-requests.ts';

/** What a tab needs of its session. */
export interface TabHost {
  readonly userAgent: EngineUserAgent;
  readonly isEnding: boolean;
}

/** The page behind a tab, in the process of its session. */
export interface TabPage {
  connection: DevToolsConnection;
  session: DevToolsSession;
  /** Also the id of the page's main frame. */
  targetId: string;
  host: TabHost;
}
