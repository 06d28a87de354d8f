import { z } from 'zod';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import type { PagePort } from '#main/data/page-port.ts';
import { runMain } from '#main/rpc/main-runtime.ts';

const messageSchema = z.object({ accountID: z.string() });

/** Takes the port behind which a page's sync node waits. */
export function acceptRendererSyncPeer(message: unknown, port: PagePort): void {
  console.log('[JazzPeerMain] Received renderer peer message', { hasPort: true });
  const { accountID } = messageSchema.parse(message);
  void runMain(MainJazzClient.use((jazz) => jazz.acceptPage(port, accountID)));
}
