import { setTimeout as sleep } from 'node:timers/promises';
import type { Agent, Conversation } from '#services/heal-agent/agent-sessions.ts';

interface Step {
  readonly action: string;
  readonly selector?: string;
  readonly description?: string;
}

/** The JSON that follows a heading of the task. */
function readPart(message: string, heading: string): unknown {
  const [, json] = message.split(`${heading}\n\`\`\`json\n`);
  return json === undefined ? undefined : JSON.parse(json.slice(0, json.indexOf('\n```')));
}

/** Words by which a person would look for the element, the best first: "#show-invoices" is called "show invoices". */
function listNames({ selector = '', description }: Step): string[] {
  const texts = [...selector.matchAll(/='([^']+)'|="([^"]+)"/g)].map(([, single, double]) => single ?? double ?? '');
  const words = selector.replaceAll(/[^\p{L}]+/gu, ' ').trim();
  const single = words.split(' ').filter((word) => word.length > 3);
  return [...texts, description ?? '', words, ...single].filter(Boolean);
}

interface FoundElement {
  readonly visible: boolean;
  readonly text: string;
  readonly selectors: readonly { readonly selector: string; readonly matches: number }[];
}

/** Looks for the element of a failed step under its name, and tries what it finds. */
async function repairStep(step: Step, { ask }: Conversation): Promise<object | undefined> {
  for (const name of listNames(step)) {
    const { elements = [] } = (await ask('desktop_find_elements', { text: name })) as {
      elements?: readonly FoundElement[];
    };
    for (const { visible, text, selectors } of elements) {
      const selector = selectors.find(({ matches }) => matches === 1)?.selector;
      if (!visible || selector === undefined) continue;
      const repaired = { ...step, selector };
      const { ok, blocked } = await ask('desktop_run_steps', { steps: [repaired], timeoutSeconds: 20 });
      if (ok && !blocked) return { outcome: 'fixed', summary: `The site now says “${text}” there.`, step: repaired };
    }
  }
  return undefined;
}

const longestLoadingMs = 120_000;

/** On a busy computer the page may still be on its way, and looks empty until then. */
async function waitForPage({ ask }: Conversation): Promise<void> {
  // A picture that never comes must not hold up the rest.
  const isThere = "document.readyState === 'interactive' && performance.now() > 20_000";
  const script = `location.protocol !== 'about:' && (document.readyState === 'complete' || ${isThere})`;
  const giveUpAt = Date.now() + longestLoadingMs;
  while (Date.now() < giveUpAt && (await ask('desktop_run_js', { script })).result !== 'true') await sleep(500);
}

/** Stands in for the agent: finds elements that have been renamed or moved, and lists of invoices with PDFs. */
export const repairByRules: Agent = async (conversation) => {
  const { message, ask } = conversation;
  await waitForPage(conversation);
  const draft = readPart(message, 'Draft (keep its id):') as { homepage: string } | undefined;
  if (draft) return writePlugin(draft.homepage, conversation);

  const step = readPart(message, 'Failing step:') as Step | undefined;
  const { count } = await ask('desktop_query_selector', { selector: 'input[type="password"]' });
  if (count) return { outcome: 'needs-user', summary: 'The site asks for a sign-in.' };
  const repair = step?.selector === undefined ? undefined : await repairStep(step, conversation);
  if (repair) return repair;
  if (message.includes('found no documents')) {
    return { outcome: 'nothing-to-fix', summary: 'There are no invoices on the account.' };
  }
  return { outcome: 'cannot-fix', summary: 'Nothing on the page looks like what the integration needs.' };
};

/** A list of invoices is a table whose rows have a link to a PDF, a date and a number. */
const findInvoices = `(() => {
  const rows = [...document.querySelectorAll('tr')].filter((row) => row.querySelector('a[href*="pdf"]'));
  const cells = [...(rows[0]?.cells ?? [])].map((cell) => cell.innerText.trim());
  const date = cells.findIndex((text) => /^\\d{4}-\\d\\d-\\d\\d$|^\\d\\d?[./]\\d\\d?[./]\\d{4}$/.test(text));
  const total = cells.findIndex((text) => /\\d[.,]\\d\\d\\b.*(EUR|USD|€|\\$)|(EUR|USD|€|\\$).*\\d[.,]\\d\\d\\b/.test(text));
  const id = cells.findIndex((text, index) => index !== date && index !== total && /\\d/.test(text));
  return { found: rows.length, id, date, total, address: location.href };
})()`;

const cell = (index: number) => `td:nth-child(${index + 1})`;

async function writePlugin(homepage: string, { ask }: Conversation): Promise<object> {
  const { count } = await ask('desktop_query_selector', { selector: 'input[type="password"]' });
  if (count) return { outcome: 'needs-user', summary: 'The site still asks for a sign-in.' };
  const { result = '{}' } = (await ask('desktop_run_js', { script: findInvoices })) as { result?: string };
  const page = JSON.parse(result) as { found: number; id: number; date: number; total: number; address: string };
  if (!page.found || page.id < 0 || page.date < 0) {
    return { outcome: 'cannot-fix', summary: 'No list of invoices with PDFs was found on the page.' };
  }
  const open = { action: 'navigate', url: page.address };
  const getDocuments = [
    open,
    {
      action: 'extractAll',
      selector: 'tr:has(a[href*="pdf"])',
      variable: 'invoice',
      fields: {
        id: cell(page.id),
        date: cell(page.date),
        ...(page.total >= 0 && { total: cell(page.total) }),
        url: { selector: 'a[href*="pdf"]', attribute: 'href' },
      },
      forEach: [{ action: 'downloadPdf', document: '{{invoice}}', url: '{{invoice.url}}' }],
    },
  ];
  const { ok } = await ask('desktop_run_steps', { steps: getDocuments });
  if (!ok) return { outcome: 'cannot-fix', summary: 'The invoices could not be downloaded.' };
  const isSignedIn = { action: 'checkElementExists', selector: 'tr a[href*="pdf"]' };
  const waitForList = { action: 'waitForElement', selector: 'tr a[href*="pdf"]', description: 'The user signs in' };
  return {
    outcome: 'fixed',
    summary: `It collects the ${page.found} invoices of ${new URL(homepage).host}.`,
    plugin: { checkAuth: [open, isSignedIn], startAuth: [open, waitForList], getDocuments },
  };
}
