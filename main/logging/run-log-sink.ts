import { EventEmitter } from 'node:events';
import { makeStepTreeLogger } from '#main/logging/step-tree-logger.ts';

/** Every log line of the main process, for those who watch a run live. */
export const debugLogBus = new EventEmitter<{ log: [{ level: string; message: string }] }>();

export const runLogSink = makeStepTreeLogger((message) => debugLogBus.emit('log', { level: '', message }));
