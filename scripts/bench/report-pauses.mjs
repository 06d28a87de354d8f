// Loaded into the program that is measured. It answers requests with the longest pause since the one before.
import { writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { monitorEventLoopDelay } from 'node:perf_hooks';
import { isMainThread } from 'node:worker_threads';

const { REPORT_PAUSES_PORT_FILE: portFile } = process.env;
// The services and threads that the program starts load this too.
if (portFile && isMainThread && process.argv[1]?.endsWith('index.js') && !process.argv[1].includes('services')) {
  const delays = monitorEventLoopDelay({ resolution: 5 });
  delays.enable();
  const server = createServer((_request, response) => {
    const peakMemoryMb = process.resourceUsage().maxRSS / 1024;
    response.end(JSON.stringify({ longestPauseMs: delays.max / 1e6, peakMemoryMb }));
    delays.reset();
  });
  server.listen(0, '127.0.0.1', () => writeFileSync(portFile, JSON.stringify(server.address()))).unref();
}
