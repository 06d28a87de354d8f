import { Effect } from 'effect';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { defaultStartDate } from '#main/plugin-format/default-start-date.ts';
import type { RunPluginInput } from '#main/plugin-format/run-request.ts';

/** The earliest date of documents, for callers that leave it to the organization. Other modes look for none. */
export const resolveEffectiveStartDate = Effect.fnUntraced(function* ({
  mode,
  startDate,
  orgId,
}: Pick<RunPluginInput, 'mode' | 'startDate' | 'orgId'>) {
  if (mode !== 'getDocuments' && mode !== 'start') return undefined;
  if (startDate) return startDate;
  return defaultStartDate(yield* MainJazzClient.use((jazz) => jazz.loadOrganization(orgId, true)));
});
