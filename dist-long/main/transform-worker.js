/*
 * Evaluates JavaScript functions sent by the parent thread inside a QuickJS WebAssembly engine and
 * posts back their output or an error. The engine loads once, before the message listener is
 * attached; "ready" follows. Each request then runs synchronously in a runtime and context of its
 * own, so no globals carry over and answers leave in the order of the requests.
 */
import { parentPort, workerData } from "node:worker_threads";
// node_modules/quickjs-emscripten-core/dist/index.mjs
async function newQuickJSWASMModuleFromVariant(variantOrPromise) {
	let variant = smartUnwrap(await variantOrPromise), [wasmModuleLoader, QuickJSFFI, { QuickJSWASMModule: QuickJSWASMModule2 }] = await Promise.all([
		variant.importModuleLoader().then(smartUnwrap),
		variant.importFFI(),
		import("./module-ES6BEMUI-BnuloG5-.js").then(smartUnwrap)
	]), wasmModule = await wasmModuleLoader();
	wasmModule.type = "sync";
	return new QuickJSWASMModule2(wasmModule, new QuickJSFFI(wasmModule));
}
function smartUnwrap(val) {
	// Peels at most two layers: { default: { default: f } } gives f. A falsy default leaves the
	// value as it is.
	return val && "default" in val && val.default ? val.default && "default" in val.default && val.default.default ? val.default.default : val.default : val;
}
function shouldInterruptAfterDeadline(deadline) {
	let deadlineAsNumber = typeof deadline == "number" ? deadline : deadline.getTime();
	return function() {
		return Date.now() > deadlineAsNumber;
	};
}
// node_modules/@jitl/quickjs-wasmfile-release-sync/dist/index.mjs
var src_default = {
	type: "sync",
	importFFI: () => import("./ffi-Bu36vNPr.js").then((mod) => mod.QuickJSFFI),
	importModuleLoader: () => import("./emscripten-module-Ci7VrbXz.js").then((mod) => mod.default)
};
// node_modules/quickjs-emscripten/dist/chunk-OHAYRCBA.mjs
async function newQuickJSWASMModule(variantOrPromise = src_default) {
	return newQuickJSWASMModuleFromVariant(variantOrPromise);
}
// node_modules/quickjs-emscripten/dist/index.mjs
var singletonPromise;
async function getQuickJS() {
	// Storing the promise rather than the instance lets overlapping calls share one load.
	return singletonPromise ?? (singletonPromise = newQuickJSWASMModule().then((instance) => instance)), await singletonPromise;
}
// main/plugins/transforms/transform-worker.js
var timeLimitMs = 2e3;
var memoryLimitBytes = 67108864;
var engine = await getQuickJS();
var { bufferScript } = /** @type {{ bufferScript: string }} */ (workerData);
/**
* @param {import('#main/plugins/transforms/transform-engine.ts').TransformRequest} request
* @returns {import('#main/plugins/transforms/transform-engine.ts').TransformAnswer}
*/
function evaluate({ source, input }) {
	// The clock starts before the runtime exists, so set-up and bufferScript also use up the 2000
	// ms.
	const interruptHandler = shouldInterruptAfterDeadline(Date.now() + timeLimitMs);
	const runtime = engine.newRuntime({
		memoryLimitBytes,
		interruptHandler
	});
	const context = runtime.newContext();
	try {
		// The source must be an expression that yields a function. The newline after it keeps a
		// trailing line comment from swallowing the closing parenthesis. The last expression
		// becomes the result; dates are tagged because plain JSON would turn them into strings.
		const result = context.evalCode(`
      ${source.includes("Buffer") ? bufferScript : ""}
      globalThis.inputValue = ${JSON.stringify(input)};
      globalThis.outputValue = null;
      outputValue = (${source}\n)(inputValue);
      JSON.stringify(outputValue instanceof Date ? { date: outputValue.getTime() } : { value: outputValue });`);
		if (result.error) return describe(result.error.consume((error) => /** @type {unknown} */ (context.dump(error))));
		const { date, value } = /** @type {{ date?: number | null, value?: unknown }} */ (JSON.parse(result.value.consume((json) => context.getString(json))));
		// An invalid Date travels as NaN, which JSON writes as null, and becomes an invalid Date
		// again here. An undefined result arrives as {} and stays undefined.
		return { output: date === void 0 ? value : new Date(date ?? NaN) };
	} catch (error) {
		return { error: String(error) };
	} finally {
		// The context belongs to the runtime, so it has to go first.
		context.dispose();
		runtime.dispose();
	}
}
/**
* @param {unknown} error
* @returns {import('#main/plugins/transforms/transform-engine.ts').TransformAnswer}
*/
function describe(error) {
	// Object() lets a thrown null or string be destructured; without a message, String(error)
	// supplies the text.
	const { name, message } = /** @type {{ name?: string, message?: string }} */ (Object(error));
	if (message === "interrupted") return {
		error: `it ran for more than ${timeLimitMs / 1e3} s`,
		exceedsLimits: true
	};
	// QuickJS reports exhausted memory and stack overflow as InternalError.
	const exceedsLimits = name === "InternalError";
	return {
		error: message === void 0 ? String(error) : `${name}: ${message}`,
		exceedsLimits
	};
}
var port = /** @type {import('node:worker_threads').MessagePort} */ (parentPort);
port.on("message", (request) => port.postMessage(evaluate(request)));
port.postMessage("ready");
export {};

//# sourceMappingURL=transform-worker.js.map
