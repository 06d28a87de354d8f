import { parentPort, workerData } from 'node:worker_threads';
import { getQuickJS } from 'quickjs-emscripten';

// Runs functions of plugin authors, each in a fresh engine without any object of this program.
// Plain JavaScript, because Node starts it from source in tests.

const timeLimitMs = 2000;
const memoryLimitBytes = 64 * 1024 * 1024;
const engine = await getQuickJS();
const { bufferScript } = /** @type {{ bufferScript: string }} */ (workerData);

/**
 * @param {import('#main/plugins/transforms/transform-engine.ts').TransformRequest} request
 * @returns {import('#main/plugins/transforms/transform-engine.ts').TransformAnswer}
 */
function evaluate({ source, input }) {
  const deadline = Date.now() + timeLimitMs;
  const usageBefore = process.cpuUsage();
  // On a busy machine most of the time may have been that of other programs.
  const interruptHandler = () => Date.now() > deadline && process.cpuUsage(usageBefore).user > timeLimitMs * 1000;
  const runtime = engine.newRuntime({ memoryLimitBytes, interruptHandler });
  const context = runtime.newContext();
  try {
    const result = context.evalCode(`
      ${source.includes('Buffer') ? bufferScript : ''}
      globalThis.inputValue = ${JSON.stringify(input)};
      globalThis.outputValue = null;
      outputValue = (${source}\n)(inputValue);
      JSON.stringify(outputValue instanceof Date ? { date: outputValue.getTime() } : { value: outputValue });`);
    if (result.error) return describe(result.error.consume((error) => /** @type {unknown} */ (context.dump(error))));
    const { date, value } = /** @type {{ date?: number | null, value?: unknown }} */ (
      JSON.parse(result.value.consume((json) => context.getString(json)))
    );
    return { output: date === undefined ? value : new Date(date ?? Number.NaN) };
  } catch (error) {
    return { error: String(error) }; // The function has tampered with what carries its result.
  } finally {
    context.dispose();
    runtime.dispose();
  }
}

/**
 * @param {unknown} error
 * @returns {import('#main/plugins/transforms/transform-engine.ts').TransformAnswer}
 */
function describe(error) {
  const { name, message } = /** @type {{ name?: string, message?: string }} */ (Object(error));
  if (message === 'interrupted') return { error: `it ran for more than ${timeLimitMs / 1000} s`, exceedsLimits: true };
  // The engine's own errors: no memory left, or calls nested too deeply.
  const exceedsLimits = name === 'InternalError';
  return { error: message === undefined ? String(error) : `${name}: ${message}`, exceedsLimits };
}

const port = /** @type {import('node:worker_threads').MessagePort} */ (parentPort);
port.on('message', (request) => port.postMessage(evaluate(request)));
port.postMessage('ready');
