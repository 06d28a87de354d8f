import { postJson } from '#renderer/web-api.ts';

type Properties = Record<string, unknown>;

/** Of the build. Without it nothing is sent and every part of the program is on. */
const projectKey = import.meta.env.VITE_ANALYTICS_PROJECT_KEY as string | undefined;
const personKey = 'quillkite-analytics-person';

/** Properties of every later event. */
let registered: Properties = {};
let organization: string | undefined;

function personId(): string {
  const stored = localStorage.getItem(personKey);
  if (stored) return stored;
  const created = crypto.randomUUID();
  localStorage.setItem(personKey, created);
  return created;
}

function send(event: string, properties: Properties, more: Properties = {}): void {
  if (!projectKey) return;
  const record = { projectKey, personId: personId(), organization, event, time: new Date(), ...more };
  postJson('/ingest', { ...record, properties: { ...registered, ...properties } }).catch((error: unknown) =>
    console.debug('An analytics event was not sent', error),
  );
}

/** What the makers learn of how the program is used. Failures never reach the user. */
export const productAnalytics = {
  capture: (event: string, properties: Properties = {}) => send(event, properties),

  captureException: (error: unknown, context: Properties = {}) => {
    const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
    send('$exception', { ...context, name, message, stack });
  },

  register(properties: Properties) {
    registered = { ...registered, ...properties };
  },

  identify(accountId: string, person: Properties) {
    if (!projectKey) return;
    const formerId = personId();
    localStorage.setItem(personKey, accountId);
    send('$identify', {}, { person, ...(formerId !== accountId && { formerId }) });
  },

  group(orgId: string, traits: Properties) {
    organization = orgId;
    send('$group', {}, { traits });
  },

  /** Later events belong to nobody known. */
  reset() {
    localStorage.removeItem(personKey);
    organization = undefined;
  },
};

if (projectKey) {
  window.addEventListener('error', ({ error }) => productAnalytics.captureException(error));
  window.addEventListener('unhandledrejection', ({ reason }) => productAnalytics.captureException(reason));
}
