import { expect, it } from 'vitest';
import { connectRpc } from '#main/rpc/connect-rpc.ts';
import { languageEvents } from '#main/settings/language.ts';

it('tells of another language, and only of another one', async () => {
  const rpc = connectRpc();
  const changes: string[] = [];
  languageEvents.on('change', (language) => changes.push(language));

  for (const language of ['de', 'de', 'fr'] as const) await rpc.app.setLanguage(language);

  expect(changes).toEqual(['de', 'fr']);
});
