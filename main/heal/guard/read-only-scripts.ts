export const READ_ONLY_HINT =
  'The agent may only read: use fetch() for GET requests and GraphQL queries, and click through the page for everything else.';

const tests: readonly (readonly [pattern: RegExp, reason: string])[] = [
  [/\.submit\s*\(|requestSubmit\s*\(/, 'submits a form'],
  [/\bsendBeacon\s*\(/, 'sends a beacon'],
  [/\b(?:window|globalThis|self|top|parent)\s*\.\s*(?:fetch|XMLHttpRequest)\b/, "calls the page's own fetch"],
  [/\bmutation\b/, 'runs a GraphQL mutation'],
];
const methodKey = /\bmethod["'`]?\s*:\s*["'`](\w+)["'`]/i;

/**
 * Why a script is not one that only reads. It tells an agent early and clearly what it may not do; what a script hides
 * is refused when the page sends it.
 */
export function detectSideEffectScript(script: string): string | undefined {
  const found = tests.find(([pattern]) => pattern.test(script));
  if (found) return found[1];
  const method = methodKey.exec(script)?.[1]?.toUpperCase();
  if (method === undefined || method === 'GET' || method === 'HEAD') return undefined;
  return method === 'POST' && /\bquery\b/.test(script) ? undefined : `sends a ${method} request`;
}

/** Under these names steps keep what runs as a script. */
export const scriptKeys = new Set(['script', 'transform', 'waitForCondition', 'findResponse']);

/** All scripts of a step, and of the steps inside of it. */
export function collectStepScripts(value: unknown): string[] {
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([key, entry]: [string, unknown]) =>
    typeof entry === 'string' && scriptKeys.has(key) ? [entry] : collectStepScripts(entry),
  );
}

const graphQlKeys = new Set(['query', 'variables', 'operationName', 'extensions']);

interface SentRequest {
  readonly url: string;
  readonly method: string;
  readonly postData?: string | undefined;
}

/** Whether a request changes nothing. Of those with a content only GraphQL queries do, where GraphQL is answered. */
export function isReadingRequest({ url, method, postData = '' }: SentRequest): boolean {
  if (['GET', 'HEAD', 'OPTIONS'].includes(method)) return true;
  return method === 'POST' && /gql|graph|query/i.test(new URL(url).pathname) && isGraphQlQuery(postData);
}

function isGraphQlQuery(body: string): boolean {
  try {
    const queries = [JSON.parse(body) as unknown].flat();
    return queries.length > 0 && queries.every(isQuery);
  } catch {
    return false;
  }
}

function isQuery(value: unknown): boolean {
  const { query } = Object(value) as { query?: unknown };
  const isPlain = Object.keys(Object(value) as object).every((key) => graphQlKeys.has(key));
  return isPlain && typeof query === 'string' && !/\b(?:mutation|subscription)\b/.test(query);
}
