import { AppAccount } from '#main/data/shared/account.ts';
import type { HealPatch, HealResult } from '#main/plugin-format/heal-result.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { SignInPress } from '#main/plugin-format/run-request.ts';
import { serviceAddresses } from '#renderer/data/service-addresses.ts';
import { buildSyncAuthHeader } from '#renderer/data/use-auth-fetch.ts';
import { webAddress } from '#renderer/web-api.ts';

/** In characters; the rest of a page says nothing about its sign-in. */
const maxPageLength = 1_500_000;

/** Runs and repairs wait for some answers. */
const answerTimeoutMs = 60_000;

async function postSigned(path: string, body: object, failure: string): Promise<Response> {
  const answer = await fetch(await webAddress(path), {
    method: 'POST',
    headers: { ...buildSyncAuthHeader(AppAccount.getMe()), 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
    signal: AbortSignal.timeout(answerTimeoutMs),
  });
  if (!answer.ok) throw new Error(`${failure}: HTTP ${answer.status} ${await answer.text()}`);
  return answer;
}

/** With it a run may talk to the agent. Nothing when the agent can't be had now. */
export async function requestHealSessionToken(
  request: { recordTraces: boolean } | { recordTraces: boolean; purpose: 'create'; serverOrgId: string },
): Promise<string | undefined> {
  try {
    if ((await serviceAddresses).isHealAgentOff) return undefined;
    const answer = await postSigned('/api/heal/session-token', request, 'No heal token');
    const { token } = Object(await answer.json()) as { token?: unknown };
    return typeof token === 'string' ? token : undefined;
  } catch (error) {
    console.warn('[agent retry] Getting a heal token failed', error);
    return undefined;
  }
}

/** Whose plugin it is about. */
export interface PluginOrigin {
  readonly pluginId: string;
  readonly pluginName: string;
  readonly pluginUrl: string | undefined;
  readonly local: boolean;
}

export const reportSignInPress = ({ press, ...report }: PluginOrigin & { press: SignInPress }) =>
  postSigned(
    '/api/heal/sign-in-reports',
    { ...report, press: { ...press, html: press.html?.slice(0, maxPageLength) } },
    'Reporting the sign-in press failed',
  );

interface HealFailure extends PluginOrigin, Pick<HealResult, 'summary' | 'failure' | 'sessionId'> {
  readonly method: string | null;
  readonly error: string | undefined;
  readonly verdict: HealResult['status'] | undefined;
  readonly attempts: number;
}

export const reportHealFailure = (report: HealFailure) =>
  postSigned('/api/heal/failures', report, 'Reporting the failed repair failed');

/** How many documents a run has found. */
export interface DocumentCounts {
  readonly new: number;
  readonly alreadyExist: number;
  readonly outOfRange: number;
}

interface HealFix extends PluginOrigin {
  readonly patches: readonly (HealPatch | undefined)[];
  readonly summaries: readonly string[];
  readonly sessionIds: readonly string[];
  readonly documents: DocumentCounts;
  readonly workingPlugin: JsonPlugin;
}

/** The maker publishes it for everybody. */
export const submitHealFix = (fix: HealFix) => postSigned('/api/heal/fixes', fix, 'Submitting the fix failed');

interface NewPlugin {
  readonly plugin: JsonPlugin;
  readonly domain: string;
  readonly summary: string;
  readonly documents: DocumentCounts;
}

/** Gives the address under which the maker looks at it. */
export async function submitNewPlugin(submission: NewPlugin): Promise<string | undefined> {
  const answer = await postSigned('/api/heal/new-plugins', submission, 'Submitting the new plugin failed');
  const { prUrl } = Object(await answer.json()) as { prUrl?: unknown };
  return typeof prUrl === 'string' ? prUrl : undefined;
}
