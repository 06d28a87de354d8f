interface Invoice {
  number: string;
  date: string;
  contract: string;
  total: string;
}

export const invoices: Invoice[] = [
  { number: 'NW-2026-0112', date: '2026-12-01', contract: 'web', total: '48.20' },
  { number: 'NW-2026-0111', date: '2026-11-01', contract: 'web', total: '48.20' },
  { number: 'NW-2026-0098', date: '2026-10-15', contract: 'domains', total: '17.90' },
  { number: 'NW-2026-0097', date: '2026-10-01', contract: 'web', total: '46.00' },
];

const style = `
  body { margin: 0; font: 15px/1.5 system-ui, sans-serif; color: #16302b; background: #f2f6f4 }
  header { padding: 14px 32px; background: #0d5c4b; color: white; font-weight: 600; display: flex; gap: 24px }
  header a { color: #cfeee4; font-weight: 400 }
  main { max-width: 760px; margin: 32px auto; padding: 28px; background: white; border-radius: 12px }
  label { display: block; margin: 12px 0 }
  input, select, button { font: inherit; padding: 0 10px; height: 38px; box-sizing: border-box; margin-top: 4px }
  form.filter { display: flex; gap: 16px; align-items: end }
  form.filter button { margin-bottom: 12px }
  table { width: 100%; border-collapse: collapse; margin: 20px 0 }
  td, th { text-align: left; padding: 8px; border-bottom: 1px solid #dfe8e4 }
  .error { color: #a3271f }`;

export function page(title: string, body: string): string {
  return `<!doctype html><html lang="en"><meta charset="utf-8"><title>${title} · Nordwind Hosting</title>
    <style>${style}</style>
    <header>Nordwind Hosting <a href="/invoices">Invoices</a> <a href="/sign-out">Sign out</a></header>
    <main><h1>${title}</h1>${body}</main></html>`;
}

export const signInPage = (error = '') =>
  page(
    'Sign in',
    `<p class="error" role="alert">${error}</p>
    <form method="post">
      <label>E-mail<br><input name="user" type="email" autocomplete="username" autofocus></label>
      <label>Password<br><input name="password" type="password" autocomplete="current-password"></label>
      <label>Country<br><select name="country">
        <option value="">Please choose<option value="at">Austria<option value="de">Germany<option value="ch">Switzerland
      </select></label>
      <button>Continue</button>
    </form>`,
  );

export const secondFactorPage = (error = '') =>
  page(
    'Second factor',
    `<p class="error" role="alert">${error}</p>
    <form method="post">
      <label>Code of your authenticator app<br>
        <input name="code" inputmode="numeric" autocomplete="one-time-code" maxlength="6" autofocus></label>
      <button>Sign in</button>
    </form>`,
  );

export function invoicesPage(filter: URLSearchParams): string {
  const contract = filter.get('contract') ?? '';
  const from = filter.get('from') ?? '';
  const found = invoices.filter(({ date, ...invoice }) => date >= from && (!contract || invoice.contract === contract));
  const rows = found.map(
    ({ number, date, total }) => `<tr class="invoice" data-number="${number}">
      <td>${number}<td>${date}<td class="total">${total} EUR<td><a href="/invoices/${number}.pdf">Download</a>`,
  );
  const option = (value: string, label: string) =>
    `<option value="${value}"${value === contract ? ' selected' : ''}>${label}`;
  return page(
    'Invoices',
    `<form class="filter">
      <label>Contract<br><select name="contract">
        ${option('', 'All contracts')}${option('web', 'Web space')}${option('domains', 'Domains')}
      </select></label>
      <label>From<br><input type="date" name="from" value="${/^[\d-]*$/.test(from) ? from : ''}"></label>
      <button>Show</button>
    </form>
    <table><tr><th>Number<th>Date<th>Total<th>${rows.join('')}</table>
    <form method="post" action="/statement" target="_blank">
      <input type="hidden" name="year" value="2026"><button id="statement">Yearly statement</button>
    </form>`,
  );
}
