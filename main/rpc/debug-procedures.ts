import { debugLogBus } from '#main/logging/run-log-sink.ts';
import { busEventStream } from '#main/rpc/bus-event-stream.ts';

/** The `debug` namespace: what runs write into the log, as it comes. */
export function createDebugProcedures() {
  return {
    logs: busEventStream<{ level: string; message: string }>((push) => {
      debugLogBus.on('log', push);
      return () => void debugLogBus.off('log', push);
    }),
  };
}
