import { atom, getDefaultStore } from 'jotai';
import { z } from 'zod';
import { postJson } from '#renderer/web-api.ts';

type Properties = Record<string, unknown>;

/** Of the build. Without it nothing is sent. */
const projectKey = import.meta.env['VITE_ANALYTICS_PROJECT_KEY'] as string | undefined;
export const isAnalyticsConfigured = Boolean(projectKey);

const personKey = 'quillkite-analytics-person';
const flagsSchema = z.object({ flags: z.record(z.string(), z.boolean()) });

/** Which parts of the program the signed-in person and the open organization have; undefined until that is known. */
export const remoteFlagsAtom = atom<Readonly<Record<string, boolean>>>();

/** Properties of every later event. */
let registered: Properties = {};
let organization: { id: string; traits: Properties } | undefined;
let flagRequests = 0;

function personId(): string {
  const stored = localStorage.getItem(personKey);
  if (stored) return stored;
  const created = crypto.randomUUID();
  localStorage.setItem(personKey, created);
  return created;
}

function send(event: string, properties: Properties, more: Properties = {}): void {
  if (!isAnalyticsConfigured) return;
  const record = { projectKey, personId: personId(), organization: organization?.id, event, time: new Date(), ...more };
  const body = { ...record, properties: { ...registered, ...properties } };
  postJson('/ingest', body, { keepalive: event === '$pageleave' }).catch((error: unknown) =>
    console.debug('An analytics event was not sent', error),
  );
}

/** Whoever asked last is answered: the person or the organization may have changed meanwhile. */
async function loadFlags(): Promise<void> {
  if (!isAnalyticsConfigured) return;
  const request = ++flagRequests;
  try {
    const response = await postJson('/ingest/flags', { projectKey, personId: personId(), organization });
    const { flags } = flagsSchema.parse(await response.json());
    if (request === flagRequests) getDefaultStore().set(remoteFlagsAtom, flags);
  } catch (error) {
    console.warn('The parts of the program that were known before stay on', error);
  }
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
    if (!isAnalyticsConfigured) return;
    const formerId = personId();
    localStorage.setItem(personKey, accountId);
    send('$identify', {}, { person, ...(formerId !== accountId && { formerId }) });
    void loadFlags();
  },

  group(id: string, traits: Properties) {
    organization = { id, traits };
    send('$group', {}, { traits });
    void loadFlags();
  },

  /** Later events belong to nobody known. */
  reset() {
    localStorage.removeItem(personKey);
    organization = undefined;
    getDefaultStore().set(remoteFlagsAtom, undefined);
  },
};

/** Pages opened and left, what is clicked there, and errors that nobody caught. */
function watchPage(): void {
  const { capture, captureException } = productAnalytics;
  capture('$pageview');
  window.addEventListener('pagehide', () => capture('$pageleave'));
  window.addEventListener('error', ({ error }) => captureException(error));
  window.addEventListener('unhandledrejection', ({ reason }) => captureException(reason));
  const followClick = ({ target }: MouseEvent) => {
    const control = target instanceof Element && target.closest('button, a, [role^=menuitem]');
    if (!control) return;
    // Not its text: that may be a value from somebody's documents, or a secret to be copied.
    const label = control.getAttribute('aria-label');
    capture('$autocapture', { element: control.getAttribute('role') ?? control.localName, label });
  };
  window.addEventListener('click', followClick, { capture: true });
}
if (isAnalyticsConfigured) watchPage();
