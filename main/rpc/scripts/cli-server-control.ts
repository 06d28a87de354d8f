import type { CliRpcServer } from '#main/rpc/scripts/cli-rpc-server.ts';

export type CliServerControl = ReturnType<typeof createCliServerControl>;

/** Starts and stops the one server, each call after the one before. */
export function createCliServerControl(start: () => Promise<CliRpcServer>) {
  let server: CliRpcServer | undefined;
  let lastChange: Promise<void> = Promise.resolve();

  const inTurn = (change: () => Promise<void>): Promise<void> => {
    lastChange = lastChange.catch(() => undefined).then(change);
    return lastChange;
  };

  return {
    /** Fails when the server cannot start; the next call tries again. */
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
