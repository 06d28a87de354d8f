import { once } from 'node:events';
import { setTimeout } from 'node:timers/promises';
import {
  findRunStateChanges,
  type PluginRunStates,
  type RunStateChanges,
  takePortion,
} from '#main/plugin-format/run-state-changes.ts';
import { pluginStatusBus } from '#main/plugins/run-state/plugin-status-handler.ts';

/** More often nobody could follow with the eyes. */
const pauseMs = 50;

/**
 * Tells a reader how the run states change, beginning with all of them.
 *
 * Of states that follow each other quickly only the newest is sent, so neither a
 * run of thousands of steps nor a slow reader holds anybody up.
 */
export async function* streamRunStates(signal?: AbortSignal): AsyncGenerator<RunStateChanges, void> {
  let newest: PluginRunStates = {};
  let sent = newest;
  const remember = (states: PluginRunStates) => {
    newest = states;
  };
  pluginStatusBus.on('pluginStatus', remember);
  try {
    while (true) {
      if (newest === sent) await once(pluginStatusBus, 'pluginStatus', { signal });
      const portion = takePortion(sent, newest);
      const changes = findRunStateChanges(sent, portion);
      sent = portion;
      yield changes;
      await setTimeout(pauseMs, undefined, { signal });
    }
  } catch (error) {
    if (!signal?.aborted) throw error;
  } finally {
    pluginStatusBus.off('pluginStatus', remember);
  }
}
