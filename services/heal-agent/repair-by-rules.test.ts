import { runInNewContext } from 'node:vm';
import { expect, it } from 'vitest';
import type { Conversation } from '#services/heal-agent/agent-sessions.ts';
import { repairByRules } from '#services/heal-agent/repair-by-rules.ts';

it('judges no page that is still on its way', async () => {
  let looks = 0;
  const found = { found: 2, id: 0, date: 1, total: -1, address: 'https://shop.test/bills' };
  const ask: Conversation['ask'] = async (_toolName, { script } = {}) => {
    if (!String(script).includes('readyState')) return { ok: true, result: JSON.stringify(looks > 2 ? found : {}) };
    looks++;
    return looks === 1 ? { ok: false, error: 'The page is gone' } : { ok: true, result: String(looks > 2) };
  };
  const message = 'Draft (keep its id):\n```json\n{ "homepage": "https://shop.test" }\n```';
  expect(await repairByRules({ message, ask })).toMatchObject({ outcome: 'fixed' });
});

it('waits no longer for a page that is there but for a picture', async () => {
  const performance = { now: () => 21_000 };
  const view = { location: { protocol: 'https:' }, document: { readyState: 'interactive' }, performance };
  const ask: Conversation['ask'] = async (_toolName, { script = '' } = {}) => ({
    ok: true,
    result: String(runInNewContext(String(script), view)),
  });
  expect(await repairByRules({ message: '', ask })).toMatchObject({ outcome: 'cannot-fix' });
});
