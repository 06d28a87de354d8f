import type { PortalRequest, PortalRoute } from '#e2e/portal/start-portal.ts';
import { createInvoicePdf } from '#services/sample-portal/invoice-pdf.ts';

const show =
  (body: string | ((request: PortalRequest) => string)): PortalRoute =>
  (request, response) => {
    const html = typeof body === 'string' ? body : body(request);
    response
      .setHeader('content-type', 'text/html; charset=utf-8')
      .end(`<!doctype html><title>Difficult</title>${html}`);
  };

const download =
  (disposition: string, contentType: string): PortalRoute =>
  ({ url }, response) => {
    response.setHeader('content-disposition', disposition).setHeader('content-type', contentType);
    response.end(createInvoicePdf(['Nordwind Hosting', url.pathname]));
  };

let releaseLate = () => {};

/** Pages that break automation which trusts in the ordinary, each for one reason. */
export const difficultPages: Record<string, PortalRoute> = {
  '/late': show(`<script>
    setTimeout(() => {
      document.body.innerHTML = '<button onclick="this.textContent = event.isTrusted ? \\'trusted\\' : \\'clicked\\'">Late</button>';
    }, 700);
  </script>`),
  '/moving': show(`<style>button { position: absolute; animation: move 300ms linear infinite alternate }
    @keyframes move { to { left: 600px; top: 3000px } }</style>
    <button onclick="this.dataset.clicked = 'yes'">Catch me</button>`),
  /** A dialog that slides in, as many do. */
  '/sliding': show(`<style>@keyframes enter { from { transform: translateX(-900px) } }</style><script>
    setTimeout(() => {
      document.body.innerHTML = '<button style="animation: enter 700ms" onclick="this.textContent = event.isTrusted">Wait</button>';
    }, 300);
  </script>`),
  /** Draws itself anew with each event, as some frameworks do. */
  '/replaced': show(`<main></main><script>
    let clicks = 0;
    const draw = () => { document.querySelector('main').innerHTML = '<button>' + clicks + '</button>'; };
    addEventListener('pointerdown', draw, true);
    addEventListener('click', () => { clicks++; draw(); }, true);
    setInterval(draw, 1);
    draw();
  </script>`),
  '/reloading': show(`<script>
    const visits = Number(sessionStorage.visits ?? 0) + 1;
    sessionStorage.visits = visits;
    if (visits < 8) setTimeout(() => location.reload(), 90);
    else document.write('<p id="settled">Settled</p>');
  </script>`),
  '/redefined': show(`<script>
    window.fetch = () => { throw new Error('no fetch'); };
    window.Array = window.Promise = window.FileReader = undefined;
    JSON.stringify = JSON.parse = () => { throw new Error('no JSON'); };
  </script><ul><li>One<li>Two</ul><input><select><option value="a">A<option value="b">B</select>`),
  '/hanging': show(`<button onclick="for (;;);">Hang</button><p>Still here</p>`),
  '/asking': show(
    `<button onclick="alert('Stop'); this.textContent = confirm('Sure?') + String(prompt('Name?'))">Ask</button>`,
  ),
  '/crowded': show(`<ol></ol><script>
    const row = '<li class="row"><b>1</b><i>2</i><u>3</u><s>4</s><a href="/5">5</a>';
    onload = () => setTimeout(() => { document.querySelector('ol').innerHTML = row.repeat(17_000); });
  </script>`),
  '/list': show(
    `<table>${Array.from({ length: 1000 }, (_, row) => `<tr><td class="number">N${row}<td class="date">2026-01-01<td class="total">${row}.00<td class="state">paid<td><a href="/invoice/${row}">PDF</a>`).join('')}</table>`,
  ),
  '/frames': show(
    ({ url }) => `<iframe src="/inner?near"></iframe>
    <iframe src="http://127.0.0.1:${url.port}/inner?far"></iframe>`,
  ),
  '/closing-frame': show(`<iframe src="/closing"></iframe>
`),
  '/closing': show(`<button onclick="parent.document.querySelector('iframe').replaceWith('Closed')">Close</button>`),
  '/one-frame': show(`<iframe src="/inner?only"></iframe>`),
  '/inner': show(({ url }) => `<button onclick="this.textContent = 'clicked'">${url.search.slice(1)}</button>`),
  '/empty-box': show(`<button style="position: fixed; width: 0; height: 0; padding: 0; border: 0"></button>`),
  '/asked': show(`<script>
    const ask = (n) => fetch('/answer?' + n).then((answer) => answer.text());
    ask(1).then(() => ask(2)).then(() => document.title = 'Asked');
  </script>`),
  '/answer': ({ url }, response) => {
    response.setHeader('content-type', 'application/json').end(JSON.stringify({ asked: url.search.slice(1) }));
  },
  '/frame-of-downloads': show(({ url }) => `<iframe src="http://127.0.0.1:${url.port}/downloads"></iframe>`),
  '/downloads': show(
    () => `${['parent', 'nameless', 'long', 'late', 'program', 'plain', 'script', 'broken'].map((name) => `<a id="${name}" href="/download/${name}">${name}</a>`).join(' ')}
    <a id="shown" target="_blank" href="/shown.pdf">shown</a> <a id="blob" download="blob.pdf">blob</a><script>
      window.fetch = fetch('/download/parent').then((answer) => answer.blob()).then((blob) => {
        document.querySelector('#blob').href = URL.createObjectURL(blob);
      });
    </script>`,
  ),
  '/download/parent': download('attachment; filename="../../../etc/invoice.pdf"', 'application/octet-stream'),
  '/download/nameless': download('attachment', 'application/pdf'),
  '/download/long': download(`attachment; filename="${'ü'.repeat(300)}.pdf"`, 'application/pdf'),
  '/download/program': (_request, response) => {
    response.setHeader('content-disposition', 'attachment; filename="setup.exe"');
    response.setHeader('content-type', 'application/octet-stream').end('MZ'.padEnd(10_000));
  },
  '/download/plain': download('attachment; filename="invoice 7.12"', 'application/octet-stream'),
  '/download/script': download('attachment; filename="script.php"', 'application/pdf'),
  '/download/broken': (_request, response) => {
    response.setHeader('content-type', 'application/pdf').setHeader('content-disposition', 'attachment');
    response.setHeader('content-length', 1_000_000).write('%PDF-1.4'.padEnd(100_000));
    setTimeout(() => response.destroy(), 100);
  },
  '/download/empty': (_request, response) => {
    response.setHeader('content-type', 'application/pdf').end();
  },
  '/download/no-end': (_request, response) => {
    response.setHeader('content-type', 'application/pdf').end(`%PDF-1.4 %%EOF${' '.repeat(3000)}`);
  },
  '/download/late': ({ url }, response) => {
    releaseLate();
    releaseLate = () => download('attachment', 'application/pdf')({ url } as PortalRequest, response);
  },
  '/release': (_request, response) => {
    releaseLate();
    response.end();
  },
  '/never': () => undefined,
  '/without-picture': show('<p>Here</p><img src="/never">'),
  '/without-script': show('<script src="/never?1"></script><p>Here</p>'),
  /** Takes longer than a page that has nothing to ask for takes to count as quiet. */
  '/slow': (_request, response) => void setTimeout(() => response.end('slow'), 1500),
  '/restless': show(`<script>setInterval(() => fetch('/answer?0'), 100)</script>`),
  '/popups': show(
    `<form method="post" target="_blank" action="/posted"><input name="year" value="2026"><button>Open</button></form>`,
  ),
  '/posted': show(({ form }) => `<p>${form.get('year')}</p><script>localStorage.posted = true</script>`),
  '/shown.pdf': (_request, response) => {
    response.setHeader('content-type', 'application/pdf').end(createInvoicePdf(['/download/shown']));
  },
};
