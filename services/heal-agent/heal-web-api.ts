import { randomBytes } from 'node:crypto';
import { authenticateRequest } from 'jazz-tools';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import type { Answer } from '#services/answer-server.ts';
import { createAgentAnswer } from '#services/heal-agent/agent-sessions.ts';
import { repairByRules } from '#services/heal-agent/repair-by-rules.ts';
import type { KeepRecord } from '#services/web-api/received-records.ts';

/** The agent and what the maker hears of its work, both for signed-in users alone. */
export function createHealAnswers(maker: MainProcessAccount, keep: KeepRecord) {
  const tokens = new Set<string>();
  const talk = createAgentAnswer('/wren/heal', repairByRules);

  const forUsers =
    (answer: (body: object) => object | Promise<object>): Answer =>
    async (request) => {
      const { account, error } = await authenticateRequest(request, { loadAs: maker });
      if (!account) return Response.json({ error: error?.message ?? 'No request token' }, { status: 401 });
      return Response.json(await answer((await request.json()) as object));
    };
  const keepAs = (kind: string, reply: object = { status: 'ok' }) =>
    forUsers(async (body) => {
      await keep(kind, body);
      return reply;
    });

  const answers: Record<string, Answer> = {
    'POST /api/heal/session-token': forUsers(() => {
      const token = randomBytes(24).toString('base64url');
      tokens.add(token);
      return { token };
    }),
    'POST /api/heal/sign-in-reports': keepAs('sign-in-reports'),
    'POST /api/heal/failures': keepAs('heal-failures'),
    'POST /api/heal/fixes': keepAs('heal-fixes'),
    'POST /api/heal/new-plugins': keepAs('new-plugins', { prUrl: 'https://quillkite.example/new-plugins' }),
  };
  const answerAgent: Answer = (request) => {
    const token = request.headers.get('authorization')?.replace('Bearer ', '') ?? '';
    const isKnown = tokens.has(token) || request.url.endsWith('/v1/health');
    return isKnown ? talk(request) : Response.json({ error: 'Unknown token' }, { status: 401 });
  };
  return { answers, answerAgent };
}
