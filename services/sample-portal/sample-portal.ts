import { createInvoicePdf } from '#services/sample-portal/invoice-pdf.ts';
import { contracts, listSampleInvoices } from '#services/sample-portal/sample-invoices.ts';
import { html, webPage } from '#services/web-api/web-page.ts';

/** Shown on the sign-in page: nothing here is worth a secret. */
const visitor = { email: 'visitor@example.com', password: 'sample' };
const cookie = 'sample-visitor=1';

/** Vendors change their pages now and then, and integrations have to be repaired. Here the visitor decides when. */
const newDesign = 'sample-design=new';
const hasNewDesign = ({ headers }: Request) => headers.get('cookie')?.includes(newDesign) === true;

const redirect = (location: string, headers?: Record<string, string>) =>
  new Response(null, { status: 303, headers: { location, ...headers } });

const hasSignedIn = ({ headers }: Request) => headers.get('cookie')?.includes(cookie) === true;

const forVisitors = (answer: (query: URLSearchParams) => Response) => (request: Request) =>
  hasSignedIn(request) ? answer(new URL(request.url).searchParams) : redirect('/sample-portal/sign-in');

/** An invented vendor, so that newcomers can try the program without an account elsewhere. */
export const samplePortalAnswers = {
  'GET /': () => redirect('/sample-portal/invoices'),
  'GET /sample-portal': () => redirect('/sample-portal/invoices'),
  'GET /sample-portal/sign-in': (request: Request) =>
    hasSignedIn(request) ? redirect('/sample-portal/invoices') : signInPage(hasNewDesign(request)),
  'POST /sample-portal/sign-in': async (request: Request) => {
    const input = await request.formData();
    const isKnown = input.get('email') === visitor.email && input.get('password') === visitor.password;
    if (!isKnown) return signInPage(hasNewDesign(request), 'This e-mail address and password do not belong together.');
    const lasting = `${cookie}; Path=/sample-portal; Max-Age=2592000; HttpOnly; SameSite=Lax`;
    return redirect('/sample-portal/invoices', { 'set-cookie': lasting });
  },
  'GET /sample-portal/invoices': (request: Request) =>
    forVisitors((query) => invoicesPage(query, hasNewDesign(request)))(request),
  'GET /sample-portal/redesign': (request: Request) =>
    redirect('/sample-portal/invoices', {
      'set-cookie': `${newDesign}; Path=/sample-portal; Max-Age=${hasNewDesign(request) ? 0 : 2592000}`,
    }),
  'GET /sample-portal/invoice.pdf': forVisitors((query) => invoicePdf(query.get('number') ?? '')),
};

const redesignLink = (isNewDesign: boolean) =>
  html`<p><a href="/sample-portal/redesign">${isNewDesign ? 'Back to the old design' : 'Try our new design'}</a></p>`;

function signInPage(isNewDesign: boolean, problem?: string): Response {
  return webPage({
    title: 'Sample Portal',
    status: problem ? 422 : 200,
    body: html`<h1>Sample Portal</h1>
      <p>This vendor is invented. Sign in as ${visitor.email} with the password “${visitor.password}”.</p>
      <form method="post">
        ${problem && html`<p role="alert">${problem}</p>`}
        <label>E-mail <input name="email" type="email" autocomplete="username" required autofocus /></label>
        <label>Password <input name="password" type="password" autocomplete="current-password" required /></label>
        <button>Sign in</button>
      </form>
      ${redesignLink(isNewDesign)}`,
  });
}

function invoicesPage(query: URLSearchParams, isNewDesign: boolean): Response {
  const contract = query.get('contract') ?? '';
  const showsAll = query.has('all');
  const found = listSampleInvoices().filter((invoice) => !contract || invoice.contract === contract);
  const invoices = showsAll ? found : found.slice(0, 3);
  return webPage({
    title: 'Invoices',
    body: html`<h1>Invoices</h1>
      <nav>
        ${Object.entries(contracts).map(
          ([id, { label }]) =>
            html`<a data-contract="${id}" href="/sample-portal/invoices?contract=${id}">${label}</a> `,
        )}
      </nav>
      <table>
        ${invoices.map(
          ({ number, date, total }) =>
            html`<tr class="invoice">
              <td class="number">${number}</td>
              <td class="date">${date}</td>
              <td class="total">${total}</td>
              <td><a href="/sample-portal/invoice.pdf?number=${number}">PDF</a></td>
            </tr>`,
        )}
      </table>
      ${
        !showsAll &&
        html`<form>
          <input type="hidden" name="contract" value="${contract}" />
          <button name="all" value="yes" id="${isNewDesign ? 'show-all-2' : 'show-all'}">
            ${isNewDesign ? 'Show all invoices' : 'Show all'}
          </button>
        </form>`
      }
      ${redesignLink(isNewDesign)}`,
  });
}

function invoicePdf(number: string): Response {
  const invoice = listSampleInvoices().find((one) => one.number === number);
  if (!invoice) return new Response('Not found', { status: 404 });
  const { contract, date, total } = invoice;
  const lines = ['Sample Portal', `Invoice ${number}`, `Date ${date}`, contracts[contract].label, `Total ${total}`];
  return new Response(createInvoicePdf(lines), {
    headers: { 'content-type': 'application/pdf', 'content-disposition': `attachment; filename="${number}.pdf"` },
  });
}
