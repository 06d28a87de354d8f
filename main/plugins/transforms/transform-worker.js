import { parentPort } from 'node:worker_threads';
import { getQuickJS, shouldInterruptAfterDeadline } from 'quickjs-emscripten';
import { bufferScript } from '#main/plugins/transforms/sandbox-buffer.js';

// Runs functions of plugin authors, each in a fresh engine without any object of this program.
// Plain JavaScript, because Node starts it from source in tests.

const timeLimitMs = 1000;
const memoryLimitBytes = 64 * 1024 * 1024;
const engine = await getQuickJS();

/**
 * @param {import('#main/plugins/transforms/transform-engine.ts').TransformRequest} request
 * @returns {import('#main/plugins/transforms/transform-engine.ts').TransformAnswer}
 */
function evaluate({ source, input = 'undefined' }) {
  const interruptHandler = shouldInterruptAfterDeadline(Date.now() + timeLimitMs);
  const runtime = engine.newRuntime({ memoryLimitBytes, interruptHandler });
  const context = runtime.newContext();
  try {
    const result = context.evalCode(`
      ${source.includes('Buffer') ? bufferScript : ''}
      globalThis.inputValue = ${input};
      globalThis.outputValue = null;
      outputValue = (${source}\n)(inputValue);
      JSON.stringify(outputValue instanceof Date ? { date: outputValue.getTime() } : { value: outputValue });`);
    if (result.error)
      return { error: describe(result.error.consume((error) => /** @type {unknown} */ (context.dump(error)))) };
    return { output: result.value.consume((value) => context.getString(value)) };
  } finally {
    context.dispose();
    runtime.dispose();
  }
}

/** @param {unknown} error */
function describe(error) {
  const { name, message } = /** @type {{ name?: string, message?: string }} */ (Object(error));
  if (message === 'interrupted') return `it ran for more than ${timeLimitMs / 1000} s`;
  return message === undefined ? String(error) : `${name}: ${message}`;
}

const port = /** @type {import('node:worker_threads').MessagePort} */ (parentPort);
port.on('message', (request) => port.postMessage(evaluate(request)));
port.postMessage('ready');
