import type { CliServerControl } from '#main/rpc/procedure.ts';
import type { CliRpcServer } from '#main/rpc/scripts/cli-rpc-server.ts';

export function createCliServerControl(start: () => Promise<CliRpcServer>): CliServerControl {
  let server: CliRpcServer | undefined;
  let lastChange: Promise<void> = Promise.resolve();

  const inTurn = (change: () => Promise<void>): Promise<void> => {
    lastChange = lastChange.catch(() => undefined).then(change);
    return lastChange;
  };

  return {
    startCliServer: () =>
      inTurn(async () => {
        server ??= await start();
      }),
    stopCliServer: () =>
      inTurn(async () => {
        const running = server;
        server = undefined;
        await running?.close();
      }),
  };
}
