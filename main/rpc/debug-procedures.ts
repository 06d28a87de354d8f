import { debugLogBus } from '#main/logging/run-log-sink.ts';
import { busEventStream } from '#main/rpc/bus-event-stream.ts';

interface LogLine {
  readonly level: string;
  /** With the colours of a terminal. */
  readonly message: string;
}

/** The `debug` namespace: what runs write to the log, as it comes. */
export function createDebugProcedures() {
  return {
    logs: busEventStream<LogLine>((push) => {
      debugLogBus.on('log', push);
      return () => debugLogBus.off('log', push);
    }),
  };
}
