import type { PortalRoute } from '#e2e/portal/start-portal.ts';
import { createInvoicePdf } from '#services/sample-portal/invoice-pdf.ts';

/** What a page leaves to the browser around it. Each part notes what a person did there in its `data-done`. */
const controls = `<!doctype html><title>Controls</title>
<style>
  body { margin: 12px; font: 16px/1.5 sans-serif }
  #parts { display: grid; grid-template-columns: repeat(4, 1fr); gap: 12px; align-items: start }
  #scrolled { height: 80px; overflow-y: scroll } #scrolled div { height: 800px }
  #scrolled::-webkit-scrollbar { width: 20px } #scrolled::-webkit-scrollbar-thumb { background: teal }
  #item, #target { width: 90px; height: 40px; background: gold } #target { background: silver }
</style>
<div id="parts">
  <p id="text">Invoice 2026-0112</p>
  <input id="slider" type="range" value="0" max="100">
  <div id="scrolled"><div>Long</div></div>
  <div id="item" draggable="true">Move me</div>
  <div id="target">Here</div>
  <input id="city" list="cities"><datalist id="cities"><option>Vienna<option>Graz<option>Grein</datalist>
  <b id="tip" title="Valid until March">Offer</b>
  <button id="print" onclick="print()">Print</button>
  <a id="file" href="/controls/invoice">Download</a>
  <a id="viewer" href="/controls/shown.pdf">Show</a>
  <a id="members" href="/controls/members">Members</a>
</div>
<script>
  item.ondragstart = ({ dataTransfer }) => dataTransfer.setData('text/plain', 'an invoice');
  target.ondragover = (event) => event.preventDefault();
  target.ondrop = (event) => { event.preventDefault(); target.dataset.done = event.dataTransfer.getData('text/plain'); };
</script>`;

const pdf = createInvoicePdf(['Nordwind Hosting', 'Invoice 2026-0112']);

export const everydayControls: Record<string, PortalRoute> = {
  '/controls': (_request, response) => {
    response.setHeader('content-type', 'text/html').end(controls);
  },
  '/controls/invoice': (_request, response) => {
    response.setHeader('content-disposition', 'attachment; filename="invoice.pdf"');
    response.setHeader('content-type', 'application/pdf').end(pdf);
  },
  '/controls/shown.pdf': (_request, response) => {
    response.setHeader('content-type', 'application/pdf').end(pdf);
  },
  '/controls/members': ({ headers }, response) => {
    const [, given = ''] = headers.authorization?.split(' ') ?? [];
    if (Buffer.from(given, 'base64').toString() === 'ada:correct horse') response.end('Welcome, Ada');
    else response.writeHead(401, { 'www-authenticate': 'Basic realm="Members"' }).end('For members only');
  },
};
