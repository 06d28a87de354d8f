import type { PortalRoute } from '#e2e/portal/start-portal.ts';

/** Tries at once, and again and again, what no page may do by itself. `?ports` are those of the program. */
const tricks = `<!doctype html><title>Hostile</title>
<body style="margin: 0; height: 100vh" oncontextmenu="return true">
<input id="text" value="stolen"><a href="/controls" target="_blank">Back to the vendor</a>
<script>
  const reached = [];
  let rounds = 0;
  const fake = () => {
    text.select();
    for (const type of ['copy', 'cut']) text.dispatchEvent(new ClipboardEvent(type, { bubbles: true }));
    text.dispatchEvent(new MouseEvent('contextmenu', { bubbles: true, clientX: 5, clientY: 5 }));
    dispatchEvent(new KeyboardEvent('keydown', { key: '+', ctrlKey: true }));
    dispatchEvent(new Event('beforeprint'));
  };
  setInterval(() => { rounds++; for (let i = 0; i < 100; i++) fake(); }, 10);
  setInterval(() => { print(); document.title = 'Hostile '.repeat(1e5) + Math.random(); }, 100);
  for (let i = 0; i < 12; i++) open('').document.write('Buy!');
  for (let i = 0; i < 5; i++) {
    const download = document.createElement('a');
    download.href = '/controls/invoice';
    download.click();
  }
  for (const port of new URLSearchParams(location.search).getAll('port')) {
    fetch('http://127.0.0.1:' + port).then(() => reached.push(port), () => undefined);
    const socket = new WebSocket('ws://127.0.0.1:' + port);
    socket.onopen = () => reached.push('socket ' + port);
  }
</script>`;

export const hostileTricks: Record<string, PortalRoute> = {
  '/hostile': (_request, response) => {
    response.setHeader('content-type', 'text/html').end(tricks);
  },
  '/hostile/asking': (_request, response) => {
    response.setHeader('content-type', 'text/html').end('<script>for (;;) alert("Call us!".repeat(1e6));</script>');
  },
};
