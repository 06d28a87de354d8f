import { z } from 'zod';
import { finishImports } from '#main/intake/running-imports.ts';
import { countActiveRuns } from '#main/plugins/run-state/running-instances.ts';
import { busEventStream } from '#main/rpc/bus-event-stream.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { procedure } from '#main/rpc/procedure.ts';
import {
  downloadUpdate,
  getDownloadedUpdateVersion,
  getOfferedUpdate,
  installUpdateNow,
  runUpdateCheck,
  type UpdateEvent,
  updaterEvents,
} from '#main/updates/updates.ts';

const sampleInfo = { version: '1.2.3', files: [], path: '', sha512: '', releaseDate: new Date().toISOString() };
const sampleProgress = {
  percent: 32,
  bytesPerSecond: 1024 ** 2,
  transferred: 50 * 1024 ** 2,
  total: 200 * 1024 ** 2,
  delta: 0,
};

/** One event of each type, to see how pages show it. */
const sampleEvents = {
  idle: { type: 'idle' },
  checking: { type: 'checking' },
  available: { type: 'available', info: sampleInfo },
  'not-available': { type: 'not-available' },
  downloading: { type: 'downloading', progress: sampleProgress },
  downloaded: { type: 'downloaded', info: sampleInfo },
  error: { type: 'error', error: { message: 'This is a mock update error.' } },
} satisfies { [Type in UpdateEvent['type']]: UpdateEvent };

const eventTypes = Object.keys(sampleEvents) as (keyof typeof sampleEvents)[];

/** Answered to everybody, whoever asked for the sample. What was never downloaded is never installed. */
let sampleVersion: string | undefined;

/** The `update` namespace. */
export function createUpdateProcedures() {
  return {
    onUpdaterEvent: busEventStream<UpdateEvent>((push) => {
      updaterEvents.on('event', push);
      return () => updaterEvents.off('event', push);
    }),

    getUpdateState: procedure.handler(async () => ({
      activeRuns: await runMain(countActiveRuns),
      downloadedVersion: sampleVersion ?? getDownloadedUpdateVersion() ?? null,
      offered: getOfferedUpdate() ?? null,
    })),

    checkForUpdates: procedure.handler(async () => {
      await runUpdateCheck();
      return null;
    }),

    downloadUpdate: procedure.handler(async () => {
      await downloadUpdate();
      return null;
    }),

    installUpdate: procedure.handler(async () => {
      await finishImports();
      installUpdateNow();
      return null;
    }),

    debug_triggerUpdateEvent: procedure.input(z.object({ type: z.enum(eventTypes) })).handler(({ input: { type } }) => {
      console.log('[DEBUG] Emitting update event:', type);
      if (type === 'downloaded') sampleVersion = sampleInfo.version;
      updaterEvents.emit('event', sampleEvents[type]);
      return null;
    }),
  };
}
