// node_modules/@jitl/quickjs-ffi-types/dist/index.mjs
var EvalFlags = {
	JS_EVAL_TYPE_GLOBAL: 0,
	JS_EVAL_TYPE_MODULE: 1,
	JS_EVAL_TYPE_DIRECT: 2,
	JS_EVAL_TYPE_INDIRECT: 3,
	JS_EVAL_TYPE_MASK: 3,
	JS_EVAL_FLAG_STRICT: 8,
	JS_EVAL_FLAG_STRIP: 16,
	JS_EVAL_FLAG_COMPILE_ONLY: 32,
	JS_EVAL_FLAG_BACKTRACE_BARRIER: 64
}, IntrinsicsFlags = {
	BaseObjects: 1,
	Date: 2,
	Eval: 4,
	StringNormalize: 8,
	RegExp: 16,
	RegExpCompiler: 32,
	JSON: 64,
	Proxy: 128,
	MapSet: 256,
	TypedArrays: 512,
	Promise: 1024,
	BigInt: 2048,
	BigFloat: 4096,
	BigDecimal: 8192,
	OperatorOverloading: 16384,
	BignumExt: 32768
}, JSPromiseStateEnum = {
	Pending: 0,
	Fulfilled: 1,
	Rejected: 2
}, GetOwnPropertyNamesFlags = {
	JS_GPN_STRING_MASK: 1,
	JS_GPN_SYMBOL_MASK: 2,
	JS_GPN_PRIVATE_MASK: 4,
	JS_GPN_ENUM_ONLY: 16,
	JS_GPN_SET_ENUM: 32,
	QTS_GPN_NUMBER_MASK: 64,
	QTS_STANDARD_COMPLIANT_NUMBER: 128
}, IsEqualOp = {
	IsStrictlyEqual: 0,
	IsSameValue: 1,
	IsSameValueZero: 2
};
// node_modules/quickjs-emscripten-core/dist/chunk-V2S4ZYJR.mjs
var __defProp = Object.defineProperty;
/**
 * Installs getters instead of copying values, so each name is looked up when it is read. The map
 * passed below refers to classes that are still unassigned at that point, and the arrow functions
 * delay the lookup until they exist.
 */
var __export = (target, all) => {
	for (var name in all) __defProp(target, name, {
		get: all[name],
		enumerable: !0
	});
};
/**
 * Controls whether each Lifetime records the stack of its creation. While it is false, the
 * use-after-free error carries just the plain message.
 */
var QTS_DEBUG = !1;
__export({}, {
	QuickJSAsyncifyError: () => QuickJSAsyncifyError,
	QuickJSAsyncifySuspended: () => QuickJSAsyncifySuspended,
	QuickJSEmptyGetOwnPropertyNames: () => QuickJSEmptyGetOwnPropertyNames,
	QuickJSEmscriptenModuleError: () => QuickJSEmscriptenModuleError,
	QuickJSHostRefInvalid: () => QuickJSHostRefInvalid,
	QuickJSHostRefRangeExceeded: () => QuickJSHostRefRangeExceeded,
	QuickJSMemoryLeakDetected: () => QuickJSMemoryLeakDetected,
	QuickJSNotImplemented: () => QuickJSNotImplemented,
	QuickJSPromisePending: () => QuickJSPromisePending,
	QuickJSUnknownIntrinsic: () => QuickJSUnknownIntrinsic,
	QuickJSUnwrapError: () => QuickJSUnwrapError,
	QuickJSUseAfterFree: () => QuickJSUseAfterFree,
	QuickJSWrongOwner: () => QuickJSWrongOwner
});
/**
 * Host-side error for a failure that came out of the VM. It keeps the dumped VM value in cause
 * and, when given, the context in which the failure happened.
 */
var QuickJSUnwrapError = class extends Error {
	constructor(cause, context) {
		// Accepts whatever the VM threw. A cause of { message: "boom" } gives the message "boom",
		// while a primitive such as 5 gives "5". The cause && test keeps null out of the in
		// operator, which would throw on it.
		let message = typeof cause == "object" && cause && "message" in cause ? String(cause.message) : String(cause);
		super(message);
		this.cause = cause;
		this.context = context;
		this.name = "QuickJSUnwrapError";
	}
}, QuickJSWrongOwner = class extends Error {
	constructor() {
		super(...arguments);
		// Set on the instance because a subclass of Error would otherwise report the inherited
		// name "Error". The sibling classes below do the same.
		this.name = "QuickJSWrongOwner";
	}
}, QuickJSUseAfterFree = class extends Error {
	constructor() {
		super(...arguments);
		this.name = "QuickJSUseAfterFree";
	}
}, QuickJSNotImplemented = class extends Error {
	constructor() {
		super(...arguments);
		this.name = "QuickJSNotImplemented";
	}
}, QuickJSAsyncifyError = class extends Error {
	constructor() {
		super(...arguments);
		this.name = "QuickJSAsyncifyError";
	}
}, QuickJSAsyncifySuspended = class extends Error {
	constructor() {
		super(...arguments);
		this.name = "QuickJSAsyncifySuspended";
	}
}, QuickJSMemoryLeakDetected = class extends Error {
	constructor() {
		super(...arguments);
		this.name = "QuickJSMemoryLeakDetected";
	}
}, QuickJSEmscriptenModuleError = class extends Error {
	constructor() {
		super(...arguments);
		this.name = "QuickJSEmscriptenModuleError";
	}
}, QuickJSUnknownIntrinsic = class extends TypeError {
	/**
	 * Extends TypeError rather than Error, so callers that catch TypeError also see a bad
	 * intrinsic name.
	 */
	constructor() {
		super(...arguments);
		this.name = "QuickJSUnknownIntrinsic";
	}
}, QuickJSPromisePending = class extends Error {
	constructor() {
		super(...arguments);
		this.name = "QuickJSPromisePending";
	}
}, QuickJSEmptyGetOwnPropertyNames = class extends Error {
	constructor() {
		super(...arguments);
		this.name = "QuickJSEmptyGetOwnPropertyNames";
	}
}, QuickJSHostRefRangeExceeded = class extends Error {
	constructor() {
		super(...arguments);
		this.name = "QuickJSHostRefRangeExceeded";
	}
}, QuickJSHostRefInvalid = class extends Error {
	constructor() {
		super(...arguments);
		this.name = "QuickJSHostRefInvalid";
	}
};
/**
 * One-step generator behind the "yield* awaited(x)" idiom. It hands x to awaitEachYieldedPromise
 * and evaluates to whatever that driver sends back, which is x itself or, for a promise, its
 * resolved value.
 */
function* awaitYield(value) {
	return yield value;
}
/**
 * Runs a nested generator with its own driver, then yields the outcome, a plain value or a
 * promise, to the outer driver. This lets a block written as a generator be used inside another
 * one.
 */
function awaitYieldOf(generator) {
	return awaitYield(awaitEachYieldedPromise(generator));
}
var AwaitYield = awaitYield;
AwaitYield.of = awaitYieldOf;
/**
 * Wraps a generator function as an ordinary function bound to that, with AwaitYield passed as its
 * first argument. The wrapper returns a plain value when no promise was yielded and a promise
 * otherwise, so one body serves both synchronous and asyncify builds.
 */
function maybeAsyncFn(that, fn) {
	return (...args) => {
		return awaitEachYieldedPromise(fn.call(that, AwaitYield, ...args));
	};
}
function maybeAsync(that, startGenerator) {
	return awaitEachYieldedPromise(startGenerator.call(that, AwaitYield));
}
/**
 * Drives a generator like a small async runtime that stays synchronous for as long as it can. A
 * generator that yields 1 and returns 2 gives 2 at once; if it yields a promise, the caller gets a
 * promise for the final value. Rejections are thrown back in at the yield, so the generator's own
 * try, catch and finally blocks run.
 */
function awaitEachYieldedPromise(gen) {
	function handleNextStep(step) {
		// The instanceof test recognises native promises of this realm. Other thenables count as
		// plain values and are passed straight back into the generator.
		return step.done ? step.value : step.value instanceof Promise ? step.value.then((value) => handleNextStep(gen.next(value)), (error) => handleNextStep(gen.throw(error))) : handleNextStep(gen.next(step.value));
	}
	return handleNextStep(gen.next());
}
/**
 * Base class that connects the using protocol to each subclass's dispose method. Subclasses supply
 * dispose themselves.
 */
var UsingDisposable = class {
	[Symbol.dispose]() {
		// Where the engine has no Symbol.dispose, the registry symbol Symbol.for("Symbol.dispose")
		// stands in, and the statement below installs the method under that key unless the
		// prototype already has it.
		return this.dispose();
	}
}, SymbolDispose = Symbol.dispose ?? Symbol.for("Symbol.dispose"), prototypeAsAny = UsingDisposable.prototype;
prototypeAsAny[SymbolDispose] || (prototypeAsAny[SymbolDispose] = function() {
	return this.dispose();
});
/**
 * Owns one value, usually a pointer into the WASM heap, until dispose is called. The copier makes
 * a second owned value for dup, the disposer releases the value, and _owner names the runtime that
 * assertOwned checks. Reading value after disposal throws instead of returning a stale pointer.
 */
var Lifetime = class _Lifetime extends UsingDisposable {
	constructor(_value, copier, disposer, _owner) {
		super();
		this._value = _value;
		this.copier = copier;
		this.disposer = disposer;
		this._owner = _owner;
		this._alive = !0;
		this._constructorStack = QTS_DEBUG ? (/* @__PURE__ */ new Error("Lifetime constructed")).stack : void 0;
	}
	get alive() {
		return this._alive;
	}
	get value() {
		return this.assertAlive(), this._value;
	}
	get owner() {
		return this._owner;
	}
	get dupable() {
		return !!this.copier;
	}
	dup() {
		// A lifetime without a copier can't be duplicated, because two owners of one pointer would
		// both release it.
		if (this.assertAlive(), !this.copier) throw new Error("Non-dupable lifetime");
		// The duplicate has its own copied value and its own alive flag, so original and copy must
		// each be disposed.
		return new _Lifetime(this.copier(this._value), this.copier, this.disposer, this._owner);
	}
	/**
	 * Passes this lifetime to map and then disposes it, which suits temporaries used for a single
	 * call. If map throws, the dispose step is not reached. If map disposes the lifetime itself,
	 * the dispose here throws a use-after-free error.
	 */
	consume(map) {
		this.assertAlive();
		let result = map(this);
		return this.dispose(), result;
	}
	/**
	 * Like consume, but the lifetime stays alive and remains the caller's to dispose.
	 */
	map(map) {
		return this.assertAlive(), map(this);
	}
	tap(fn) {
		return fn(this), this;
	}
	dispose() {
		// A second dispose throws at the assertion, so callers that are unsure test alive first.
		// The flag is cleared after the disposer has run, so callbacks triggered by the release
		// can still read value, as the runtime's freeHostRef does when it compares rt pointers.
		this.assertAlive(), this.disposer && this.disposer(this._value), this._alive = !1;
	}
	assertAlive() {
		if (!this.alive) throw this._constructorStack ? new QuickJSUseAfterFree(`Lifetime not alive
${this._constructorStack}
Lifetime used`) : new QuickJSUseAfterFree("Lifetime not alive");
	}
}, StaticLifetime = class extends Lifetime {
	/**
	 * For values that need no release by their holder, such as the shared undefined and true, or
	 * pointers kept alive elsewhere. Its dispose does nothing and dup returns the same object, so
	 * it can be passed to consume or managed by a scope repeatedly.
	 */
	constructor(value, owner) {
		super(value, void 0, void 0, owner);
	}
	get dupable() {
		return !0;
	}
	dup() {
		return this;
	}
	dispose() {}
}, WeakLifetime = class extends Lifetime {
	/**
	 * For pointers borrowed from the VM, such as the arguments of a host call. Disposal marks the
	 * handle dead without running the disposer, because the VM still owns the value. The inherited
	 * dup makes an ordinary owned Lifetime, which is how a callback keeps an argument beyond its
	 * call.
	 */
	constructor(value, copier, disposer, owner) {
		super(value, copier, disposer, owner);
	}
	dispose() {
		this._alive = !1;
	}
};
/**
 * Shared cleanup for the withScope helpers, called from their finally blocks. It disposes the
 * scope without letting a disposal error hide the error from the block.
 */
function scopeFinally(scope, blockError) {
	let disposeError;
	try {
		scope.dispose();
	} catch (error) {
		disposeError = error;
	}
	// When both failed, the block's own error object is thrown, with the disposal message appended
	// and the second error attached as disposeError. Its identity and class stay the same for
	// callers that test them.
	if (blockError && disposeError) throw Object.assign(blockError, {
		message: `${blockError.message}
 Then, failed to dispose scope: ${disposeError.message}`,
		disposeError
	}), blockError;
	if (blockError || disposeError) throw blockError || disposeError;
}
/**
 * Collects lifetimes and disposes them together. The set is itself held in a Lifetime, so a scope
 * has the same alive check as its contents, and using manage or dispose after disposal throws.
 */
var Scope = class _Scope extends UsingDisposable {
	constructor() {
		super(...arguments);
		this._disposables = new Lifetime(/* @__PURE__ */ new Set());
		// Returns its argument, so a handle can be created and registered in one expression. As an
		// arrow function it keeps its scope when passed around detached.
		this.manage = (lifetime) => (this._disposables.value.add(lifetime), lifetime);
	}
	/**
	 * Runs a synchronous block and disposes the scope before returning the result. A promise
	 * returned by the block is not awaited, so work that continues later belongs in withScopeAsync
	 * or withScopeMaybeAsync.
	 */
	static withScope(block) {
		let scope = new _Scope(), blockError;
		try {
			return block(scope);
		} catch (error) {
			throw blockError = error, error;
		} finally {
			scopeFinally(scope, blockError);
		}
	}
	/**
	 * Generator form of withScope. The finally block runs when the generator finishes, so after a
	 * yielded promise the managed handles stay alive until the work resumes and ends; without
	 * promises it all completes synchronously.
	 */
	static withScopeMaybeAsync(_this, block) {
		return maybeAsync(void 0, function* (awaited) {
			let scope = new _Scope(), blockError;
			try {
				return yield* awaited.of(block.call(_this, awaited, scope));
			} catch (error) {
				throw blockError = error, error;
			} finally {
				scopeFinally(scope, blockError);
			}
		});
	}
	static async withScopeAsync(block) {
		let scope = new _Scope(), blockError;
		try {
			return await block(scope);
		} catch (error) {
			throw blockError = error, error;
		} finally {
			scopeFinally(scope, blockError);
		}
	}
	get alive() {
		return this._disposables.alive;
	}
	dispose() {
		// Disposes in reverse order of registration, since later entries may depend on earlier
		// ones. A context's memory relies on this: its ctx is registered after the owned
		// lifetimes, so the context is freed before the runtime beneath it.
		let lifetimes = Array.from(this._disposables.value.values()).reverse();
		// The alive test lets a caller dispose a managed lifetime early without the scope
		// releasing it again.
		for (let lifetime of lifetimes) lifetime.alive && lifetime.dispose();
		this._disposables.dispose();
	}
};
/**
 * Copies the items into a new array that can be disposed as a unit. The added members are
 * non-enumerable, so key listings show just the elements. The array counts as alive while at least
 * one element is, so an empty one reports false.
 */
function createDisposableArray(items) {
	let array = items ? Array.from(items) : [];
	function disposeAlive() {
		return array.forEach((disposable) => disposable.alive ? disposable.dispose() : void 0);
	}
	function someIsAlive() {
		return array.some((disposable) => disposable.alive);
	}
	return Object.defineProperty(array, SymbolDispose, {
		configurable: !0,
		enumerable: !1,
		value: disposeAlive
	}), Object.defineProperty(array, "dispose", {
		configurable: !0,
		enumerable: !1,
		value: disposeAlive
	}), Object.defineProperty(array, "alive", {
		configurable: !0,
		enumerable: !1,
		get: someIsAlive
	}), array;
}
/**
 * Recognises disposables by shape instead of class, which covers lifetimes, iterators and arrays
 * from createDisposableArray. The DisposableResult classes use it because they may carry plain
 * values such as a job count.
 */
function isDisposable(value) {
	return !!(value && (typeof value == "object" || typeof value == "function") && "alive" in value && typeof value.alive == "boolean" && "dispose" in value && typeof value.dispose == "function");
}
/**
 * Result type for VM operations. Callers branch on result.error, which a success doesn't define,
 * or call unwrap to turn a failure into a throw.
 */
var AbstractDisposableResult = class _AbstractDisposableResult extends UsingDisposable {
	static success(value) {
		return new DisposableSuccess(value);
	}
	static fail(error, onUnwrap) {
		return new DisposableFail(error, onUnwrap);
	}
	static is(result) {
		return result instanceof _AbstractDisposableResult;
	}
}, DisposableSuccess = class extends AbstractDisposableResult {
	constructor(value) {
		super();
		this.value = value;
	}
	get alive() {
		// A payload that isn't disposable can't expire, so the result then counts as alive
		// permanently. DisposableFail treats its error the same way.
		return isDisposable(this.value) ? this.value.alive : !0;
	}
	dispose() {
		isDisposable(this.value) && this.value.dispose();
	}
	unwrap() {
		return this.value;
	}
	unwrapOr(_fallback) {
		return this.value;
	}
}, DisposableFail = class extends AbstractDisposableResult {
	constructor(error, onUnwrap) {
		super();
		this.error = error;
		this.onUnwrap = onUnwrap;
	}
	get alive() {
		return isDisposable(this.error) ? this.error.alive : !0;
	}
	dispose() {
		isDisposable(this.error) && this.error.dispose();
	}
	unwrap() {
		// onUnwrap is expected to throw a richer host error, as the context's unwrapResult does.
		// Throwing the raw error takes effect just when onUnwrap returns normally.
		throw this.onUnwrap(this), this.error;
	}
	unwrapOr(fallback) {
		// The error handle is not released here, so the caller still has to dispose the result
		// after falling back.
		return fallback;
	}
}, DisposableResult = AbstractDisposableResult;
/**
 * Host-side control of a promise that lives in the VM. It owns three handles: the promise and its
 * two resolver functions. Resolving or rejecting uses up both resolvers, while the promise handle
 * stays with the caller.
 */
var QuickJSDeferredPromise = class extends UsingDisposable {
	constructor(args) {
		super();
		this.resolve = (value) => {
			// The alive test makes settling a one-time action: after the first resolve or reject
			// both resolver handles are gone, and later calls do nothing. The VM function's return
			// value is disposed at once. Reactions inside the VM are queued as jobs, which
			// executePendingJobs runs.
			this.resolveHandle.alive && (this.context.unwrapResult(this.context.callFunction(this.resolveHandle, this.context.undefined, value || this.context.undefined)).dispose(), this.disposeResolvers(), this.onSettled());
		};
		this.reject = (value) => {
			this.rejectHandle.alive && (this.context.unwrapResult(this.context.callFunction(this.rejectHandle, this.context.undefined, value || this.context.undefined)).dispose(), this.disposeResolvers(), this.onSettled());
		};
		this.dispose = () => {
			// Each handle is tested first, so this can be called after settling, or more than
			// once, without a double dispose.
			this.handle.alive && this.handle.dispose(), this.disposeResolvers();
		};
		// settled is a host promise that resolves when resolve or reject has been carried out. It
		// carries no value and does not tell which of the two happened.
		this.context = args.context, this.owner = args.context.runtime, this.handle = args.promiseHandle, this.settled = new Promise((resolve) => {
			this.onSettled = resolve;
		}), this.resolveHandle = args.resolveHandle, this.rejectHandle = args.rejectHandle;
	}
	get alive() {
		return this.handle.alive || this.resolveHandle.alive || this.rejectHandle.alive;
	}
	disposeResolvers() {
		this.resolveHandle.alive && this.resolveHandle.dispose(), this.rejectHandle.alive && this.rejectHandle.dispose();
	}
};
/**
 * Moves data between host and WASM heap. The allocating methods return a Lifetime whose disposer
 * frees the block, so callers normally use consume or a scope instead of calling _free.
 */
var ModuleMemory = class {
	constructor(module) {
		this.module = module;
	}
	toPointerArray(handleArray) {
		// Handles are written as 32-bit pointers, so three of them take 12 bytes.
		let typedArray = new Int32Array(handleArray.map((handle) => handle.value)), numBytes = typedArray.length * typedArray.BYTES_PER_ELEMENT, ptr = this.module._malloc(numBytes);
		// HEAPU8.buffer is read after _malloc, because growing the WASM memory replaces the
		// underlying buffer and would leave an earlier view detached.
		return new Uint8Array(this.module.HEAPU8.buffer, ptr, numBytes).set(new Uint8Array(typedArray.buffer)), new Lifetime(ptr, void 0, (ptr2) => this.module._free(ptr2));
	}
	/**
	 * Allocates a zeroed array in the heap and returns both its address, for C to write to, and a
	 * typed view, for the host to read from. The zeros matter for out-parameters:
	 * executePendingJobs reads 0 as "no context was reported".
	 */
	newTypedArray(kind, length) {
		let zeros = new kind(new Array(length).fill(0)), numBytes = zeros.length * zeros.BYTES_PER_ELEMENT, ptr = this.module._malloc(numBytes), typedArray = new kind(this.module.HEAPU8.buffer, ptr, length);
		return typedArray.set(zeros), new Lifetime({
			typedArray,
			ptr
		}, void 0, (value) => this.module._free(value.ptr));
	}
	newMutablePointerArray(length) {
		return this.newTypedArray(Int32Array, length);
	}
	newHeapCharPointer(string) {
		// strlen counts UTF-8 bytes without the terminator, and one more byte is allocated for it.
		// For "é" strlen is 2 and 3 bytes are allocated. evalCode passes strlen on to C, so it
		// must stay a byte count and not the JavaScript string length.
		let strlen = this.module.lengthBytesUTF8(string), dataBytes = strlen + 1, ptr = this.module._malloc(dataBytes);
		return this.module.stringToUTF8(string, ptr, dataBytes), new Lifetime({
			ptr,
			strlen
		}, void 0, (value) => this.module._free(value.ptr));
	}
	newHeapBufferPointer(buffer) {
		let numBytes = buffer.byteLength, ptr = this.module._malloc(numBytes);
		return this.module.HEAPU8.set(buffer, ptr), new Lifetime({
			pointer: ptr,
			numBytes
		}, void 0, (value) => this.module._free(value.pointer));
	}
	/**
	 * Reads a C string and then frees it with _free, so it fits strings allocated with malloc.
	 * Strings handed out by the engine go through consumeJSCharPointer, which uses a different
	 * release call.
	 */
	consumeHeapCharPointer(ptr) {
		let str = this.module.UTF8ToString(ptr);
		return this.module._free(ptr), str;
	}
};
Object.freeze({
	BaseObjects: !0,
	Date: !0,
	Eval: !0,
	StringNormalize: !0,
	RegExp: !0,
	JSON: !0,
	Proxy: !0,
	MapSet: !0,
	TypedArrays: !0,
	Promise: !0
});
/**
 * Builds the bit mask for QTS_NewContext. { Date: true, JSON: true } gives 2 | 64 = 66, and no
 * argument gives 0.
 */
function intrinsicsToFlags(intrinsics) {
	if (!intrinsics) return 0;
	let result = 0;
	for (let [maybeIntrinsicName, enabled] of Object.entries(intrinsics)) {
		// Names are checked before their value, so an unknown name throws even when it is set to
		// false.
		if (!(maybeIntrinsicName in IntrinsicsFlags)) throw new QuickJSUnknownIntrinsic(maybeIntrinsicName);
		enabled && (result |= IntrinsicsFlags[maybeIntrinsicName]);
	}
	return result;
}
/**
 * Accepts a ready-made number unchanged, nothing as 0, or an options object. { type: "module",
 * strict: true, compileOnly: true } gives 1 | 8 | 32 = 41. The global type is 0, so leaving type
 * out has the same effect as "global".
 */
function evalOptionsToFlags(evalOptions) {
	if (typeof evalOptions == "number") return evalOptions;
	if (evalOptions === void 0) return 0;
	let { type, strict, strip, compileOnly, backtraceBarrier } = evalOptions, flags = 0;
	return type === "global" && (flags |= EvalFlags.JS_EVAL_TYPE_GLOBAL), type === "module" && (flags |= EvalFlags.JS_EVAL_TYPE_MODULE), strict && (flags |= EvalFlags.JS_EVAL_FLAG_STRICT), strip && (flags |= EvalFlags.JS_EVAL_FLAG_STRIP), compileOnly && (flags |= EvalFlags.JS_EVAL_FLAG_COMPILE_ONLY), backtraceBarrier && (flags |= EvalFlags.JS_EVAL_FLAG_BACKTRACE_BARRIER), flags;
}
/**
 * Builds the mask for getOwnPropertyNames. The defaults used there, strings and numbersAsStrings,
 * give 1 | 128 = 129. An empty options object gives 0, which that method rejects.
 */
function getOwnPropertyNamesOptionsToFlags(options) {
	if (typeof options == "number") return options;
	if (options === void 0) return 0;
	let { strings: includeStrings, symbols: includeSymbols, quickjsPrivate: includePrivate, onlyEnumerable, numbers: includeNumbers, numbersAsStrings } = options, flags = 0;
	return includeStrings && (flags |= GetOwnPropertyNamesFlags.JS_GPN_STRING_MASK), includeSymbols && (flags |= GetOwnPropertyNamesFlags.JS_GPN_SYMBOL_MASK), includePrivate && (flags |= GetOwnPropertyNamesFlags.JS_GPN_PRIVATE_MASK), onlyEnumerable && (flags |= GetOwnPropertyNamesFlags.JS_GPN_ENUM_ONLY), includeNumbers && (flags |= GetOwnPropertyNamesFlags.QTS_GPN_NUMBER_MASK), numbersAsStrings && (flags |= GetOwnPropertyNamesFlags.QTS_STANDARD_COMPLIANT_NUMBER), flags;
}
/**
 * Joins single values and arrays into one flat list and skips undefined. concat(runtime,
 * undefined) gives [runtime], which lets newContext take optional owned lifetimes without a
 * separate branch.
 */
function concat(...values) {
	let result = [];
	for (let value of values) value !== void 0 && (result = result.concat(value));
	return result;
}
/**
 * Adapts a VM iterator to the host iteration protocol. Each step yields a DisposableResult instead
 * of a bare handle, so a failure inside the VM shows up as a value to be checked or unwrapped. The
 * iterator owns the VM iterator handle and the cached next method.
 */
var QuickJSIterator = class extends UsingDisposable {
	constructor(handle, context) {
		super();
		this.handle = handle;
		this.context = context;
		this._isDone = !1;
		this.owner = context.runtime;
	}
	[Symbol.iterator]() {
		return this;
	}
	next(value) {
		// After the end or a failed step the handle has been disposed, and further calls report
		// completion without entering the VM.
		if (!this.alive || this._isDone) return {
			done: !0,
			value: void 0
		};
		// The next method is fetched once and reused for later steps; dispose releases it.
		let nextMethod = this._next ?? (this._next = this.context.getProp(this.handle, "next"));
		return this.callIteratorMethod(nextMethod, value);
	}
	return(value) {
		if (!this.alive) return {
			done: !0,
			value: void 0
		};
		let returnMethod = this.context.getProp(this.handle, "return");
		if (returnMethod === this.context.undefined && value === void 0) return this.dispose(), {
			done: !0,
			value: void 0
		};
		let result = this.callIteratorMethod(returnMethod, value);
		return returnMethod.dispose(), this.dispose(), result;
	}
	throw(e) {
		if (!this.alive) return {
			done: !0,
			value: void 0
		};
		let errorHandle = e instanceof Lifetime ? e : this.context.newError(e), throwMethod = this.context.getProp(this.handle, "throw"), result = this.callIteratorMethod(throwMethod, e);
		return errorHandle.alive && errorHandle.dispose(), throwMethod.dispose(), this.dispose(), result;
	}
	get alive() {
		return this.handle.alive;
	}
	dispose() {
		this._isDone = !0, this.handle.dispose(), this._next?.dispose();
	}
	callIteratorMethod(method, input) {
		let callResult = input ? this.context.callFunction(method, this.handle, input) : this.context.callFunction(method, this.handle);
		// A failed call returns the failure as the value, with no done flag, so a for...of loop
		// still delivers it to its body. The iterator has been disposed by then, so the following
		// step ends the loop.
		if (callResult.error) return this.dispose(), { value: callResult };
		// done is copied to a host value and its handle released immediately, while value stays a
		// live handle that passes to the caller. Both are read before the step object itself is
		// disposed.
		let done = this.context.getProp(callResult.value, "done").consume((v) => this.context.dump(v)), value = this.context.getProp(callResult.value, "value");
		return callResult.value.dispose(), done && this.dispose(), {
			value: DisposableResult.success(value),
			done
		};
	}
};
/**
 * Host reference ids cover the signed 32-bit range, with 0 reserved to mean "no reference".
 */
var INT32_MIN = -0x80000000, INT32_MAX = 0x7fffffff, INVALID_HOST_REF_ID = 0;
function getGroupId(id) {
	// Puts 256 consecutive ids in a group: 0 to 255 fall in group 0, 256 starts group 1, and -1
	// falls in group -1 because the shift keeps the sign.
	return id >> 8;
}
/**
 * Table that lets the VM refer to host objects by integer id. Entries are split into small maps by
 * id group, and a group is dropped when its last entry goes. An entry holds its host value
 * strongly until delete is called.
 */
var HostRefMap = class {
	constructor() {
		this.nextId = INT32_MIN;
		this.freelist = [];
		this.groups = /* @__PURE__ */ new Map();
	}
	put(value) {
		let id = this.allocateId(), groupId = getGroupId(id), group = this.groups.get(groupId);
		return group || (group = /* @__PURE__ */ new Map(), this.groups.set(groupId, group)), group.set(id, value), id;
	}
	get(id) {
		if (id === INVALID_HOST_REF_ID) throw new QuickJSHostRefInvalid("no host reference id defined");
		let groupId = getGroupId(id), group = this.groups.get(groupId);
		if (!group) throw new QuickJSHostRefInvalid(`host reference id ${id} is not defined`);
		let value = group.get(id);
		if (!value) throw new QuickJSHostRefInvalid(`host reference id ${id} is not defined`);
		return value;
	}
	delete(id) {
		if (id === INVALID_HOST_REF_ID) throw new QuickJSHostRefInvalid("no host reference id defined");
		let groupId = getGroupId(id), group = this.groups.get(groupId);
		if (!group) throw new QuickJSHostRefInvalid(`host reference id ${id} is not defined`);
		// The id returns to the freelist and may be given to another value, so an id must not be
		// used once its reference has been freed.
		group.delete(id), group.size === 0 && this.groups.delete(groupId), this.freelist.push(id);
	}
	allocateId() {
		// Released ids are reused first, oldest first, before the counter advances.
		if (this.freelist.length > 0) return this.freelist.shift();
		// Counting starts at -2147483648 and steps from -1 to 1, passing over the reserved 0. The
		// counter is an ordinary JavaScript number, so it can reach 2147483648 without wrapping,
		// and this comparison then detects exhaustion.
		if (this.nextId === INVALID_HOST_REF_ID && this.nextId++, this.nextId > INT32_MAX) throw new QuickJSHostRefRangeExceeded(`HostRefMap: too many host refs created without disposing. Max simultaneous host refs: ${INT32_MAX - INT32_MIN}`);
		return this.nextId++;
	}
}, HostRef = class extends UsingDisposable {
	/**
	 * Pairs a VM handle with the id of the host value behind it. Disposing it releases this
	 * handle; the table entry goes when the VM reports through freeHostRef that the reference is
	 * no longer needed.
	 */
	constructor(runtime, handle, id) {
		if (id === INVALID_HOST_REF_ID) throw new QuickJSHostRefInvalid("cannot create HostRef with undefined id");
		super();
		this.runtime = runtime;
		this.handle = handle;
		this.id = id;
	}
	get alive() {
		return this.handle.alive;
	}
	dispose() {
		this.handle.dispose();
	}
	get value() {
		// Looks the value up on each access, so it throws once the table entry has been freed.
		return this.runtime.hostRefs.get(this.id);
	}
};
/**
 * Memory helper bound to one context. It makes handles for pointers to VM values and keeps the
 * scope of things that must end together with the context.
 */
var ContextMemory = class extends ModuleMemory {
	constructor(args) {
		super(args.module);
		this.scope = new Scope();
		// Together with freeJSValue this forms the copier and disposer of ordinary value handles.
		// Both read ctx.value, so they throw if used after the context has been disposed; handles
		// have to be released before their context.
		this.copyJSValue = (ptr) => this.ffi.QTS_DupValuePointer(this.ctx.value, ptr);
		this.freeJSValue = (ptr) => {
			this.ffi.QTS_FreeValuePointer(this.ctx.value, ptr);
		};
		// Owned lifetimes are registered before ctx. The scope disposes in reverse, so ctx is
		// freed first and an owned runtime after it. Swapping the two would free the runtime under
		// a living context.
		args.ownedLifetimes?.forEach((lifetime) => this.scope.manage(lifetime)), this.owner = args.owner, this.module = args.module, this.ffi = args.ffi, this.rt = args.rt, this.ctx = this.scope.manage(args.ctx);
	}
	get alive() {
		return this.scope.alive;
	}
	dispose() {
		return this.scope.dispose();
	}
	[Symbol.dispose]() {
		return this.dispose();
	}
	manage(lifetime) {
		return this.scope.manage(lifetime);
	}
	/**
	 * For strings the engine hands out, which go back through QTS_FreeCString and not through the
	 * heap's _free.
	 */
	consumeJSCharPointer(ptr) {
		let str = this.module.UTF8ToString(ptr);
		return this.ffi.QTS_FreeCString(this.ctx.value, ptr), str;
	}
	/**
	 * Wraps a pointer that the caller already owns, without adding a reference; the handle's
	 * dispose releases it. An extraDispose hook, if given, runs before the value is freed.
	 */
	heapValueHandle(ptr, extraDispose) {
		let dispose = extraDispose ? (val) => {
			extraDispose(), this.freeJSValue(val);
		} : this.freeJSValue;
		return new Lifetime(ptr, this.copyJSValue, dispose, this.owner);
	}
	staticHeapValueHandle(ptr) {
		// Two handles share the pointer. The owned one sits in the context's scope and releases
		// the value when the context ends; the static one goes to the caller, whose dispose has no
		// effect.
		return this.manage(this.heapValueHandle(ptr)), new StaticLifetime(ptr, this.owner);
	}
}, QuickJSContext = class extends UsingDisposable {
	/**
	 * Sets up the host view of one VM context and registers its callbacks under the ctx pointer,
	 * which is how calls from C find their way back here.
	 */
	constructor(args) {
		super();
		this._undefined = void 0;
		this._null = void 0;
		this._false = void 0;
		this._true = void 0;
		this._global = void 0;
		this._BigInt = void 0;
		this._Symbol = void 0;
		this._SymbolIterator = void 0;
		this._SymbolAsyncIterator = void 0;
		// Entry point for host functions called by VM code. It turns raw pointers into handles,
		// runs the function found by fn_id, and returns a value pointer. A failure becomes an
		// exception inside the VM.
		this.cToHostCallbacks = { callFunction: (ctx, this_ptr, argc, argv, fn_id) => {
			if (ctx !== this.ctx.value) throw new Error("QuickJSContext instance received C -> JS call with mismatched ctx");
			let fn = this.getFunction(fn_id);
			return Scope.withScopeMaybeAsync(this, function* (awaited, scope) {
				// this and the arguments belong to the VM, so they are wrapped as weak handles.
				// They go dead when the scope ends, and a host function that wants to keep one
				// must dup it. If the function returns a promise, the scope stays open until that
				// settles.
				let thisHandle = scope.manage(new WeakLifetime(this_ptr, this.memory.copyJSValue, this.memory.freeJSValue, this.runtime)), argHandles = new Array(argc);
				for (let i = 0; i < argc; i++) {
					let ptr = this.ffi.QTS_ArgvGetJSValueConstPointer(argv, i);
					argHandles[i] = scope.manage(new WeakLifetime(ptr, this.memory.copyJSValue, this.memory.freeJSValue, this.runtime));
				}
				try {
					let result = yield* awaited(fn.apply(thisHandle, argHandles));
					if (result) {
						// A host function may return a handle, a result object or nothing. A
						// result that holds an error is thrown here, so it takes the same path as
						// an ordinary host exception.
						if ("error" in result && result.error) throw this.runtime.debugLog("throw error", result.error), result.error;
						let handle = scope.manage(result instanceof Lifetime ? result : result.value);
						// The scope disposes the returned handle on exit, so the VM gets a
						// duplicate reference of its own. Returning handle.value directly would
						// give it a pointer released moments later.
						return this.ffi.QTS_DupValuePointer(this.ctx.value, handle.value);
					}
					return 0;
				} catch (error) {
					// Thrown handles are passed on as they are, and other values become a VM Error
					// first. consume then releases the host's handle after QTS_Throw has received
					// it.
					return this.errorToHandle(error).consume((errorHandle) => this.ffi.QTS_Throw(this.ctx.value, errorHandle.value));
				}
			});
		} };
		// dump, getString, getNumber and resolvePromise are bound so they can be passed as bare
		// callbacks, as dump does with itself. uint32Out is one shared out-parameter, so its
		// content has to be read before another call reuses it.
		this.runtime = args.runtime, this.module = args.module, this.ffi = args.ffi, this.rt = args.rt, this.ctx = args.ctx, this.memory = new ContextMemory({
			...args,
			owner: this.runtime
		}), args.callbacks.setContextCallbacks(this.ctx.value, this.cToHostCallbacks), this.dump = this.dump.bind(this), this.getString = this.getString.bind(this), this.getNumber = this.getNumber.bind(this), this.resolvePromise = this.resolvePromise.bind(this), this.uint32Out = this.memory.manage(this.memory.newTypedArray(Uint32Array, 1));
	}
	get alive() {
		return this.memory.alive;
	}
	dispose() {
		this.memory.dispose();
	}
	get undefined() {
		// The constant handles are created on first use and cached. They carry no owner, so
		// assertOwned accepts them in any runtime, and disposing them does nothing.
		if (this._undefined) return this._undefined;
		let ptr = this.ffi.QTS_GetUndefined();
		return this._undefined = new StaticLifetime(ptr);
	}
	get null() {
		if (this._null) return this._null;
		let ptr = this.ffi.QTS_GetNull();
		return this._null = new StaticLifetime(ptr);
	}
	get true() {
		if (this._true) return this._true;
		let ptr = this.ffi.QTS_GetTrue();
		return this._true = new StaticLifetime(ptr);
	}
	get false() {
		if (this._false) return this._false;
		let ptr = this.ffi.QTS_GetFalse();
		return this._false = new StaticLifetime(ptr);
	}
	get global() {
		if (this._global) return this._global;
		let ptr = this.ffi.QTS_GetGlobalObject(this.ctx.value);
		// The global object is a counted value, unlike the constants above, so its reference is
		// held by the context's scope and the static handle is what callers share.
		return this._global = this.memory.staticHeapValueHandle(ptr), this._global;
	}
	newNumber(num) {
		return this.memory.heapValueHandle(this.ffi.QTS_NewFloat64(this.ctx.value, num));
	}
	newString(str) {
		// The VM string is created while the heap copy is alive; consume frees that copy right
		// afterwards.
		let ptr = this.memory.newHeapCharPointer(str).consume((charHandle) => this.ffi.QTS_NewString(this.ctx.value, charHandle.value.ptr));
		return this.memory.heapValueHandle(ptr);
	}
	newUniqueSymbol(description) {
		// The last argument separates the two symbol kinds: 0 here makes a unique symbol, and 1 in
		// newSymbolFor makes one shared by key. A description that is absent becomes the empty
		// string.
		let key = (typeof description == "symbol" ? description.description : description) ?? "", ptr = this.memory.newHeapCharPointer(key).consume((charHandle) => this.ffi.QTS_NewSymbol(this.ctx.value, charHandle.value.ptr, 0));
		return this.memory.heapValueHandle(ptr);
	}
	newSymbolFor(key) {
		let description = (typeof key == "symbol" ? key.description : key) ?? "", ptr = this.memory.newHeapCharPointer(description).consume((charHandle) => this.ffi.QTS_NewSymbol(this.ctx.value, charHandle.value.ptr, 1));
		return this.memory.heapValueHandle(ptr);
	}
	getWellKnownSymbol(name) {
		// The VM's Symbol object is fetched once and kept for the life of the context. The symbol
		// itself comes back as a fresh handle that the caller must dispose.
		return this._Symbol ?? (this._Symbol = this.memory.manage(this.getProp(this.global, "Symbol"))), this.getProp(this._Symbol, name);
	}
	newBigInt(num) {
		if (!this._BigInt) {
			let bigIntHandle2 = this.getProp(this.global, "BigInt");
			this.memory.manage(bigIntHandle2), this._BigInt = new StaticLifetime(bigIntHandle2.value, this.runtime);
		}
		// The number travels as a decimal string and is parsed by the VM's own BigInt function.
		// Passing it through newNumber would turn it into a double and lose digits above 2^53.
		let bigIntHandle = this._BigInt, asString = String(num);
		return this.newString(asString).consume((handle) => this.unwrapResult(this.callFunction(bigIntHandle, this.undefined, handle)));
	}
	newObject(prototype) {
		prototype && this.runtime.assertOwned(prototype);
		let ptr = prototype ? this.ffi.QTS_NewObjectProto(this.ctx.value, prototype.value) : this.ffi.QTS_NewObject(this.ctx.value);
		return this.memory.heapValueHandle(ptr);
	}
	newArray() {
		let ptr = this.ffi.QTS_NewArray(this.ctx.value);
		return this.memory.heapValueHandle(ptr);
	}
	newArrayBuffer(buffer) {
		let array = new Uint8Array(buffer), handle = this.memory.newHeapBufferPointer(array), ptr = this.ffi.QTS_NewArrayBuffer(this.ctx.value, handle.value.pointer, array.length);
		return this.memory.heapValueHandle(ptr);
	}
	newPromise(value) {
		let deferredPromise = Scope.withScope((scope) => {
			// C writes the two resolver pointers into a temporary array. They are copied out and
			// wrapped before the scope frees the array; the three value handles are not managed by
			// that scope and pass to the deferred promise.
			let mutablePointerArray = scope.manage(this.memory.newMutablePointerArray(2)), promisePtr = this.ffi.QTS_NewPromiseCapability(this.ctx.value, mutablePointerArray.value.ptr), promiseHandle = this.memory.heapValueHandle(promisePtr), [resolveHandle, rejectHandle] = Array.from(mutablePointerArray.value.typedArray).map((jsvaluePtr) => this.memory.heapValueHandle(jsvaluePtr));
			return new QuickJSDeferredPromise({
				context: this,
				promiseHandle,
				resolveHandle,
				rejectHandle
			});
		});
		// A function is treated as a Promise executor. A fulfilled value must be a VM handle,
		// because it goes straight to the deferred's resolve. A rejection that isn't a handle is
		// converted to a VM Error, and that temporary handle is released after use.
		return value && typeof value == "function" && (value = new Promise(value)), value && Promise.resolve(value).then(deferredPromise.resolve, (error) => error instanceof Lifetime ? deferredPromise.reject(error) : this.newError(error).consume(deferredPromise.reject)), deferredPromise;
	}
	/**
	 * Can be called with a function alone or with a name and a function. When just the function is
	 * given, no name is taken from it and the VM function gets an empty one.
	 */
	newFunction(nameOrFn, maybeFn) {
		let fn = typeof nameOrFn == "function" ? nameOrFn : maybeFn;
		if (!fn) throw new TypeError("Expected a function");
		return this.newFunctionWithOptions({
			name: typeof nameOrFn == "string" ? nameOrFn : void 0,
			length: fn.length,
			isConstructor: !1,
			fn
		});
	}
	newConstructorFunction(nameOrFn, maybeFn) {
		let fn = typeof nameOrFn == "function" ? nameOrFn : maybeFn;
		if (!fn) throw new TypeError("Expected a function");
		return this.newFunctionWithOptions({
			name: typeof nameOrFn == "string" ? nameOrFn : void 0,
			length: fn.length,
			isConstructor: !0,
			fn
		});
	}
	newFunctionWithOptions(args) {
		// The VM stores just the id; the function itself stays in hostRefs, which keeps it from
		// being collected while VM code may still call it. If creation throws, the entry is
		// removed at once, since no VM object exists to trigger its release.
		let { name, length, isConstructor, fn } = args, refId = this.runtime.hostRefs.put(fn);
		try {
			return this.memory.heapValueHandle(this.ffi.QTS_NewFunction(this.ctx.value, name ?? "", length, isConstructor, refId));
		} catch (error) {
			throw this.runtime.hostRefs.delete(refId), error;
		}
	}
	newError(error) {
		let errorHandle = this.memory.heapValueHandle(this.ffi.QTS_NewError(this.ctx.value));
		// Copies name and message from an object, or uses a string as the message. Other defined
		// values are converted, so null gives the message "null", while undefined leaves a bare
		// Error. The host stack is not copied.
		return error && typeof error == "object" ? (error.name !== void 0 && this.newString(error.name).consume((handle) => this.setProp(errorHandle, "name", handle)), error.message !== void 0 && this.newString(error.message).consume((handle) => this.setProp(errorHandle, "message", handle))) : typeof error == "string" ? this.newString(error).consume((handle) => this.setProp(errorHandle, "message", handle)) : error !== void 0 && this.newString(String(error)).consume((handle) => this.setProp(errorHandle, "message", handle)), errorHandle;
	}
	newHostRef(value) {
		let id = this.runtime.hostRefs.put(value);
		try {
			let handle = this.memory.heapValueHandle(this.ffi.QTS_NewHostRef(this.ctx.value, id));
			return new HostRef(this.runtime, handle, id);
		} catch (error) {
			throw this.runtime.hostRefs.delete(id), error;
		}
	}
	/**
	 * Returns undefined for a handle that isn't a host reference. Otherwise the lookup confirms
	 * that the id is still registered, and the new HostRef holds a duplicate, so the caller keeps
	 * ownership of the handle passed in.
	 */
	toHostRef(handle) {
		let id = this.ffi.QTS_GetHostRefId(handle.value);
		if (id !== 0) return this.runtime.hostRefs.get(id), new HostRef(this.runtime, handle.dup(), id);
	}
	unwrapHostRef(handle) {
		let id = this.ffi.QTS_GetHostRefId(handle.value);
		if (id === 0) throw new QuickJSHostRefInvalid("handle is not a HostRef");
		return this.runtime.hostRefs.get(id);
	}
	typeof(handle) {
		return this.runtime.assertOwned(handle), this.memory.consumeHeapCharPointer(this.ffi.QTS_Typeof(this.ctx.value, handle.value));
	}
	getNumber(handle) {
		return this.runtime.assertOwned(handle), this.ffi.QTS_GetFloat64(this.ctx.value, handle.value);
	}
	getString(handle) {
		return this.runtime.assertOwned(handle), this.memory.consumeJSCharPointer(this.ffi.QTS_GetString(this.ctx.value, handle.value));
	}
	getSymbol(handle) {
		this.runtime.assertOwned(handle);
		let key = this.memory.consumeJSCharPointer(this.ffi.QTS_GetSymbolDescriptionOrKey(this.ctx.value, handle.value));
		// Registered symbols map to the host's registry and so compare equal on repeated reads. A
		// unique symbol gives a new host symbol on each call, with just the description in common.
		return this.ffi.QTS_IsGlobalSymbol(this.ctx.value, handle.value) ? Symbol.for(key) : Symbol(key);
	}
	getBigInt(handle) {
		this.runtime.assertOwned(handle);
		let asString = this.getString(handle);
		// Goes through the decimal text for the same reason as newBigInt: a double can't hold
		// every value.
		return BigInt(asString);
	}
	getArrayBuffer(handle) {
		this.runtime.assertOwned(handle);
		let len = this.ffi.QTS_GetArrayBufferLength(this.ctx.value, handle.value), ptr = this.ffi.QTS_GetArrayBuffer(this.ctx.value, handle.value);
		if (!ptr) throw new Error("Couldn't allocate memory to get ArrayBuffer");
		// The bytes are a view into the WASM heap, not a host copy. Disposing the lifetime frees
		// that memory, so data needed later must be copied out first.
		return new Lifetime(this.module.HEAPU8.subarray(ptr, ptr + len), void 0, () => this.module._free(ptr));
	}
	getPromiseState(handle) {
		this.runtime.assertOwned(handle);
		let state = this.ffi.QTS_PromiseState(this.ctx.value, handle.value);
		// A value that isn't a promise is reported as already fulfilled with itself. value is then
		// the same handle that was passed in, not a new one, so it must not be disposed twice;
		// notAPromise marks this case.
		if (state < 0) return {
			type: "fulfilled",
			value: handle,
			notAPromise: !0
		};
		if (state === JSPromiseStateEnum.Pending) return {
			type: "pending",
			// As a getter, this builds the error when it is read, so polling a pending promise
			// costs no Error object, while unwrapping the state still fails with a clear reason.
			get error() {
				return new QuickJSPromisePending("Cannot unwrap a pending promise");
			}
		};
		let ptr = this.ffi.QTS_PromiseResult(this.ctx.value, handle.value), result = this.memory.heapValueHandle(ptr);
		if (state === JSPromiseStateEnum.Fulfilled) return {
			type: "fulfilled",
			value: result
		};
		if (state === JSPromiseStateEnum.Rejected) return {
			type: "rejected",
			error: result
		};
		throw result.dispose(), /* @__PURE__ */ new Error(`Unknown JSPromiseStateEnum: ${state}`);
	}
	/**
	 * Turns a VM promise, or a plain VM value, into a host promise. Rejection inside the VM
	 * arrives as a resolved result that holds an error, so callers check the result. Reactions run
	 * as VM jobs, so something must call executePendingJobs for it to settle.
	 */
	resolvePromise(promiseLikeHandle) {
		this.runtime.assertOwned(promiseLikeHandle);
		let vmResolveResult = Scope.withScope((scope) => {
			let vmPromise = scope.manage(this.getProp(this.global, "Promise")), vmPromiseResolve = scope.manage(this.getProp(vmPromise, "resolve"));
			return this.callFunction(vmPromiseResolve, vmPromise, promiseLikeHandle);
		});
		return vmResolveResult.error ? Promise.resolve(vmResolveResult) : new Promise((resolve) => {
			Scope.withScope((scope) => {
				let resolveHandle = scope.manage(this.newFunction("resolve", (value) => {
					// The argument handle is weak and dies when this callback returns, so a
					// duplicate goes to the waiting host code, which then owns it.
					resolve(this.success(value && value.dup()));
				})), rejectHandle = scope.manage(this.newFunction("reject", (error) => {
					resolve(this.fail(error && error.dup()));
				})), promiseHandle = scope.manage(vmResolveResult.value), promiseThenHandle = scope.manage(this.getProp(promiseHandle, "then"));
				// The unwrap surfaces a failure of the then call itself, and since this runs
				// inside a Promise executor, such a throw rejects the host promise. The derived
				// promise that then returns is not needed and is disposed.
				this.callFunction(promiseThenHandle, promiseHandle, resolveHandle, rejectHandle).unwrap().dispose();
			});
		});
	}
	isEqual(a, b, equalityType = IsEqualOp.IsStrictlyEqual) {
		if (a === b) return !0;
		this.runtime.assertOwned(a), this.runtime.assertOwned(b);
		let result = this.ffi.QTS_IsEqual(this.ctx.value, a.value, b.value, equalityType);
		// -1 is a separate signal that the build can't compare values, so it is tested before the
		// conversion to boolean, which would turn it into true.
		if (result === -1) throw new QuickJSNotImplemented("WASM variant does not expose equality");
		return !!result;
	}
	eq(handle, other) {
		return this.isEqual(handle, other, IsEqualOp.IsStrictlyEqual);
	}
	sameValue(handle, other) {
		return this.isEqual(handle, other, IsEqualOp.IsSameValue);
	}
	sameValueZero(handle, other) {
		return this.isEqual(handle, other, IsEqualOp.IsSameValueZero);
	}
	getProp(handle, key) {
		this.runtime.assertOwned(handle);
		let ptr;
		// Non-negative numbers take the direct index call without creating a key. A key such as
		// -1, like strings and symbol handles, is passed as a VM value; borrowPropertyKey makes
		// consume release just the keys created for this call.
		return typeof key == "number" && key >= 0 ? ptr = this.ffi.QTS_GetPropNumber(this.ctx.value, handle.value, key) : ptr = this.borrowPropertyKey(key).consume((quickJSKey) => this.ffi.QTS_GetProp(this.ctx.value, handle.value, quickJSKey.value)), this.memory.heapValueHandle(ptr);
	}
	getLength(handle) {
		// A negative status means there is no usable length, and the method returns undefined.
		// Otherwise C has written the length to the shared uint32Out, which is read at once.
		if (this.runtime.assertOwned(handle), !(this.ffi.QTS_GetLength(this.ctx.value, this.uint32Out.value.ptr, handle.value) < 0)) return this.uint32Out.value.typedArray[0];
	}
	getOwnPropertyNames(handle, options = {
		strings: !0,
		numbersAsStrings: !0
	}) {
		// Reading handle.value has no other use here than its assertion: it makes a disposed
		// handle fail before any native call.
		this.runtime.assertOwned(handle), handle.value;
		let flags = getOwnPropertyNamesOptionsToFlags(options);
		if (flags === 0) throw new QuickJSEmptyGetOwnPropertyNames("No options set, will return an empty array");
		return Scope.withScope((scope) => {
			// C returns the array address through outPtr and its length through uint32Out. A
			// non-zero return value is instead a pointer to the exception.
			let outPtr = scope.manage(this.memory.newMutablePointerArray(1)), errorPtr = this.ffi.QTS_GetOwnPropertyNames(this.ctx.value, outPtr.value.ptr, this.uint32Out.value.ptr, handle.value, flags);
			if (errorPtr) return this.fail(this.memory.heapValueHandle(errorPtr));
			let len = this.uint32Out.value.typedArray[0], ptr = outPtr.value.typedArray[0], pointerArray = new Uint32Array(this.module.HEAP8.buffer, ptr, len), handles = Array.from(pointerArray).map((ptr2) => this.memory.heapValueHandle(ptr2));
			// This frees the pointer array, not the property values it listed. Those are owned by
			// the handles made just above, which the caller can release together through the
			// returned array.
			return this.ffi.QTS_FreeVoidPointer(this.ctx.value, ptr), this.success(createDisposableArray(handles));
		});
	}
	getIterator(iterableHandle) {
		let SymbolIterator = this._SymbolIterator ?? (this._SymbolIterator = this.memory.manage(this.getWellKnownSymbol("iterator")));
		return Scope.withScope((scope) => {
			let methodHandle = scope.manage(this.getProp(iterableHandle, SymbolIterator)), iteratorCallResult = this.callFunction(methodHandle, iterableHandle);
			// On success the new QuickJSIterator takes over the iterator handle. On failure the
			// call result is returned unchanged, with its error.
			return iteratorCallResult.error ? iteratorCallResult : this.success(new QuickJSIterator(iteratorCallResult.value, this));
		});
	}
	setProp(handle, key, value) {
		// The key handle is released after the call. The value handle stays with the caller, who
		// still has to dispose it.
		this.runtime.assertOwned(handle), this.borrowPropertyKey(key).consume((quickJSKey) => this.ffi.QTS_SetProp(this.ctx.value, handle.value, quickJSKey.value, value.value));
	}
	defineProp(handle, key, descriptor) {
		this.runtime.assertOwned(handle), Scope.withScope((scope) => {
			// Getter and setter functions are created just for this call. Their handles belong to
			// the scope and are released once the property is defined, while absent ones are
			// passed as undefined.
			let quickJSKey = scope.manage(this.borrowPropertyKey(key)), value = descriptor.value || this.undefined, configurable = !!descriptor.configurable, enumerable = !!descriptor.enumerable, hasValue = !!descriptor.value, get = descriptor.get ? scope.manage(this.newFunction(descriptor.get.name, descriptor.get)) : this.undefined, set = descriptor.set ? scope.manage(this.newFunction(descriptor.set.name, descriptor.set)) : this.undefined;
			this.ffi.QTS_DefineProp(this.ctx.value, handle.value, quickJSKey.value, value.value, get.value, set.value, configurable, enumerable, hasValue);
		});
	}
	callFunction(func, thisVal, ...restArgs) {
		this.runtime.assertOwned(func);
		let args, firstArg = restArgs[0];
		// Accepts arguments either as one array or spread out: (f, self, [a, b]) and (f, self, a,
		// b) are equal. An undefined first argument means an empty list.
		firstArg === void 0 || Array.isArray(firstArg) ? args = firstArg ?? [] : args = restArgs;
		let resultPtr = this.memory.toPointerArray(args).consume((argsArrayPtr) => this.ffi.QTS_Call(this.ctx.value, func.value, thisVal.value, args.length, argsArrayPtr.value)), errorPtr = this.ffi.QTS_ResolveException(this.ctx.value, resultPtr);
		// QTS_Call returns a pointer even when the call threw, and QTS_ResolveException tells the
		// cases apart. With an error, the result pointer is freed and the exception becomes the
		// failure; otherwise the result pointer becomes the value. evalCode follows the same
		// pattern.
		return errorPtr ? (this.ffi.QTS_FreeValuePointer(this.ctx.value, resultPtr), this.fail(this.memory.heapValueHandle(errorPtr))) : this.success(this.memory.heapValueHandle(resultPtr));
	}
	callMethod(thisHandle, key, args = []) {
		return this.getProp(thisHandle, key).consume((func) => this.callFunction(func, thisHandle, args));
	}
	evalCode(code, filename = "eval.js", options) {
		// Module detection is switched on when no options are given at all. Passing any options,
		// even an empty object, turns it off and leaves the type to the flags. The length is the
		// UTF-8 byte count from newHeapCharPointer.
		let detectModule = options === void 0 ? 1 : 0, flags = evalOptionsToFlags(options), resultPtr = this.memory.newHeapCharPointer(code).consume((charHandle) => this.ffi.QTS_Eval(this.ctx.value, charHandle.value.ptr, charHandle.value.strlen, filename, detectModule, flags)), errorPtr = this.ffi.QTS_ResolveException(this.ctx.value, resultPtr);
		return errorPtr ? (this.ffi.QTS_FreeValuePointer(this.ctx.value, resultPtr), this.fail(this.memory.heapValueHandle(errorPtr))) : this.success(this.memory.heapValueHandle(resultPtr));
	}
	throw(error) {
		// The handle is consumed, so an error passed in as a Lifetime is disposed by this call.
		return this.errorToHandle(error).consume((handle) => this.ffi.QTS_Throw(this.ctx.value, handle.value));
	}
	borrowPropertyKey(key) {
		// Callers consume the result. Number and string keys are new handles that consume must
		// free, while a key supplied as a handle is wrapped in a StaticLifetime, so the caller's
		// own handle survives.
		return typeof key == "number" ? this.newNumber(key) : typeof key == "string" ? this.newString(key) : new StaticLifetime(key.value, this.runtime);
	}
	getMemory(rt) {
		if (rt === this.rt.value) return this.memory;
		throw new Error("Private API. Cannot get memory from a different runtime");
	}
	/**
	 * Converts a VM value to a host value. Primitives are read directly, promises become an object
	 * with their state and dumped outcome, and the rest goes through a JSON text from QTS_Dump.
	 */
	dump(handle) {
		this.runtime.assertOwned(handle);
		let type = this.typeof(handle);
		if (type === "string") return this.getString(handle);
		if (type === "number") return this.getNumber(handle);
		if (type === "bigint") return this.getBigInt(handle);
		if (type === "undefined") return;
		if (type === "symbol") return this.getSymbol(handle);
		let asPromiseState = this.getPromiseState(handle);
		// A real promise handle is disposed here, before its outcome is dumped, so it can't be
		// used afterwards; handles of other kinds stay alive. The notAPromise test sends ordinary
		// objects on to the JSON path.
		if (asPromiseState.type === "fulfilled" && !asPromiseState.notAPromise) return handle.dispose(), {
			type: asPromiseState.type,
			value: asPromiseState.value.consume(this.dump)
		};
		if (asPromiseState.type === "pending") return handle.dispose(), { type: asPromiseState.type };
		if (asPromiseState.type === "rejected") return handle.dispose(), {
			type: asPromiseState.type,
			error: asPromiseState.error.consume(this.dump)
		};
		let str = this.memory.consumeJSCharPointer(this.ffi.QTS_Dump(this.ctx.value, handle.value));
		try {
			// Text that isn't valid JSON is returned as a plain string instead of raising an
			// error.
			return JSON.parse(str);
		} catch {
			return str;
		}
	}
	/**
	 * Returns the value handle or throws a host error built from the VM's error. The error handle
	 * is consumed on the way.
	 */
	unwrapResult(result) {
		if (result.error) {
			// executePendingJobs attaches the context in which a job failed, and that one is
			// preferred for reporting over the context doing the unwrapping.
			let context = "context" in result.error ? result.error.context : this, cause = result.error.consume((error) => this.dump(error));
			if (cause && typeof cause == "object" && typeof cause.message == "string") {
				let { message, name, stack, ...rest } = cause, exception = new QuickJSUnwrapError(cause, context);
				typeof name == "string" && (exception.name = cause.name), exception.message = message;
				let hostStack = exception.stack;
				// The thrown stack starts with the VM's name, message and stack, followed by the
				// host stack after "Host:". Extra properties of the VM error are copied onto the
				// exception as well.
				throw typeof stack == "string" && (exception.stack = `${name}: ${message}
${cause.stack}Host: ${hostStack}`), Object.assign(exception, rest), exception;
			}
			throw new QuickJSUnwrapError(cause);
		}
		return result.value;
	}
	[Symbol.for("nodejs.util.inspect.custom")]() {
		return this.alive ? `${this.constructor.name} { ctx: ${this.ctx.value} rt: ${this.rt.value} }` : `${this.constructor.name} { disposed }`;
	}
	getFunction(fn_id) {
		let fn = this.runtime.hostRefs.get(fn_id);
		if (typeof fn != "function") throw new Error(`Host reference ${fn_id} is not a function`);
		return fn;
	}
	errorToHandle(error) {
		return error instanceof Lifetime ? error : this.newError(error);
	}
	encodeBinaryJSON(handle) {
		let ptr = this.ffi.QTS_bjson_encode(this.ctx.value, handle.value);
		return this.memory.heapValueHandle(ptr);
	}
	decodeBinaryJSON(handle) {
		let ptr = this.ffi.QTS_bjson_decode(this.ctx.value, handle.value);
		return this.memory.heapValueHandle(ptr);
	}
	success(value) {
		return DisposableResult.success(value);
	}
	fail(error) {
		// Gives the failure a way to unwrap itself: the callback receives the whole result, and
		// unwrapResult then throws the converted error.
		return DisposableResult.fail(error, (error2) => this.unwrapResult(error2));
	}
};
var QuickJSRuntime = class extends UsingDisposable {
	/**
	 * Owns one engine runtime: its scope, its contexts by pointer, and the host references shared
	 * by those contexts. The callbacks read moduleLoader and interruptHandler at call time, so a
	 * replacement takes effect on the next call.
	 */
	constructor(args) {
		super();
		this.scope = new Scope();
		this.contextMap = /* @__PURE__ */ new Map();
		this.hostRefs = new HostRefMap();
		this._debugMode = !1;
		this.cToHostCallbacks = {
			freeHostRef: (rt, host_ref_id) => {
				if (rt !== this.rt.value) throw new Error("Runtime pointer mismatch");
				this.hostRefs.delete(host_ref_id);
			},
			shouldInterrupt: (rt) => {
				if (rt !== this.rt.value) throw new Error("QuickJSContext instance received C -> JS interrupt with mismatched rt");
				let fn = this.interruptHandler;
				if (!fn) throw new Error("QuickJSContext had no interrupt handler");
				// 1 stops the running VM code and 0 lets it go on, so a handler interrupts by
				// returning a truthy value.
				return fn(this) ? 1 : 0;
			},
			loadModuleSource: maybeAsyncFn(this, function* (awaited, rt, ctx, moduleName) {
				let moduleLoader = this.moduleLoader;
				if (!moduleLoader) throw new Error("Runtime has no module loader");
				if (rt !== this.rt.value) throw new Error("Runtime pointer mismatch");
				// A context known to C but not to the host map is wrapped around its existing
				// pointer, and newContext stores the wrapper for later calls.
				let context = this.contextMap.get(ctx) ?? this.newContext({ contextPointer: ctx });
				try {
					let result = yield* awaited(moduleLoader(moduleName, context));
					if (typeof result == "object" && "error" in result && result.error) throw this.debugLog("cToHostLoadModule: loader returned error", result.error), result.error;
					let moduleSource = typeof result == "string" ? result : "value" in result ? result.value : result;
					// The Lifetime is left undisposed on purpose of the transfer: the source must
					// remain allocated after this function returns, because C reads it through the
					// returned pointer. normalizeModule returns its name in the same way.
					return this.memory.newHeapCharPointer(moduleSource).value.ptr;
				} catch (error) {
					// The failure is raised as an exception in the requesting context, and the
					// null pointer tells C that no source was produced.
					return this.debugLog("cToHostLoadModule: caught error", error), context.throw(error), 0;
				}
			}),
			normalizeModule: maybeAsyncFn(this, function* (awaited, rt, ctx, baseModuleName, moduleNameRequest) {
				let moduleNormalizer = this.moduleNormalizer;
				if (!moduleNormalizer) throw new Error("Runtime has no module normalizer");
				if (rt !== this.rt.value) throw new Error("Runtime pointer mismatch");
				let context = this.contextMap.get(ctx) ?? this.newContext({ contextPointer: ctx });
				try {
					let result = yield* awaited(moduleNormalizer(baseModuleName, moduleNameRequest, context));
					if (typeof result == "object" && "error" in result && result.error) throw this.debugLog("cToHostNormalizeModule: normalizer returned error", result.error), result.error;
					let name = typeof result == "string" ? result : result.value;
					return context.getMemory(this.rt.value).newHeapCharPointer(name).value.ptr;
				} catch (error) {
					return this.debugLog("normalizeModule: caught error", error), context.throw(error), 0;
				}
			})
		};
		// rt is registered in the scope early, so contexts added later, such as the system
		// context, are disposed before it.
		args.ownedLifetimes?.forEach((lifetime) => this.scope.manage(lifetime)), this.module = args.module, this.memory = new ModuleMemory(this.module), this.ffi = args.ffi, this.rt = args.rt, this.callbacks = args.callbacks, this.scope.manage(this.rt), this.callbacks.setRuntimeCallbacks(this.rt.value, this.cToHostCallbacks), this.executePendingJobs = this.executePendingJobs.bind(this);
	}
	get alive() {
		return this.scope.alive;
	}
	dispose() {
		return this.scope.dispose();
	}
	newContext(options = {}) {
		// An existing contextPointer is wrapped as it is, and the intrinsics flags apply just to a
		// newly created context.
		let intrinsics = intrinsicsToFlags(options.intrinsics), ctx = new Lifetime(options.contextPointer || this.ffi.QTS_NewContext(this.rt.value, intrinsics), void 0, (ctx_ptr) => {
			// Both host registrations are removed before the pointer is freed, so a later context
			// that receives the same address doesn't meet old entries.
			this.contextMap.delete(ctx_ptr), this.callbacks.deleteContext(ctx_ptr), this.ffi.QTS_FreeContext(ctx_ptr);
		}), context = new QuickJSContext({
			module: this.module,
			ctx,
			ffi: this.ffi,
			rt: this.rt,
			ownedLifetimes: options.ownedLifetimes,
			runtime: this,
			callbacks: this.callbacks
		});
		return this.contextMap.set(ctx.value, context), context;
	}
	setModuleLoader(moduleLoader, moduleNormalizer) {
		// The second argument tells C whether a host normalizer exists. Without one it is 0, which
		// matters because the host normalizeModule callback throws when none is set.
		this.moduleLoader = moduleLoader, this.moduleNormalizer = moduleNormalizer, this.ffi.QTS_RuntimeEnableModuleLoader(this.rt.value, this.moduleNormalizer ? 1 : 0);
	}
	removeModuleLoader() {
		this.moduleLoader = void 0, this.ffi.QTS_RuntimeDisableModuleLoader(this.rt.value);
	}
	hasPendingJob() {
		return !!this.ffi.QTS_IsJobPending(this.rt.value);
	}
	setInterruptHandler(cb) {
		let prevInterruptHandler = this.interruptHandler;
		// The native hook is enabled for the first handler. Replacing a handler just changes the
		// field that shouldInterrupt reads.
		this.interruptHandler = cb, prevInterruptHandler || this.ffi.QTS_RuntimeEnableInterruptHandler(this.rt.value);
	}
	removeInterruptHandler() {
		this.interruptHandler && (this.ffi.QTS_RuntimeDisableInterruptHandler(this.rt.value), this.interruptHandler = void 0);
	}
	/**
	 * Runs queued VM jobs, such as promise reactions, and returns how many ran, or the error of a
	 * job that failed. The default of -1, also used for null, is passed to C as the limit.
	 */
	executePendingJobs(maxJobsToExecute = -1) {
		let ctxPtrOut = this.memory.newMutablePointerArray(1), valuePtr = this.ffi.QTS_ExecutePendingJob(this.rt.value, maxJobsToExecute ?? -1, ctxPtrOut.value.ptr), ctxPtr = ctxPtrOut.value.typedArray[0];
		// A zero context pointer means that no job ran. The result value then has no context to
		// belong to, so it is freed through the runtime, and the count is 0. The out-pointer has
		// been read before it is disposed.
		if (ctxPtrOut.dispose(), ctxPtr === 0) return this.ffi.QTS_FreeValuePointerRuntime(this.rt.value, valuePtr), DisposableResult.success(0);
		let context = this.contextMap.get(ctxPtr) ?? this.newContext({ contextPointer: ctxPtr }), resultValue = context.getMemory(this.rt.value).heapValueHandle(valuePtr);
		// The type of the returned value separates the cases: a number is the count of executed
		// jobs, anything else is the exception.
		if (context.typeof(resultValue) === "number") {
			let executedJobs = context.getNumber(resultValue);
			return resultValue.dispose(), DisposableResult.success(executedJobs);
		} else {
			// The context is attached to the error handle itself, so that unwrapResult later
			// reports the context in which the job failed.
			let error = Object.assign(resultValue, { context });
			return DisposableResult.fail(error, (error2) => context.unwrapResult(error2));
		}
	}
	setMemoryLimit(limitBytes) {
		// -1 removes the limit and is the one negative value accepted. The stack size below uses 0
		// for that purpose instead.
		if (limitBytes < 0 && limitBytes !== -1) throw new Error("Cannot set memory limit to negative number. To unset, pass -1");
		this.ffi.QTS_RuntimeSetMemoryLimit(this.rt.value, limitBytes);
	}
	computeMemoryUsage() {
		// The usage report is a VM object and needs a context to be created in, so the system
		// context provides one. The caller owns the returned handle.
		let serviceContextMemory = this.getSystemContext().getMemory(this.rt.value);
		return serviceContextMemory.heapValueHandle(this.ffi.QTS_RuntimeComputeMemoryUsage(this.rt.value, serviceContextMemory.ctx.value));
	}
	dumpMemoryUsage() {
		return this.memory.consumeHeapCharPointer(this.ffi.QTS_RuntimeDumpMemoryUsage(this.rt.value));
	}
	setMaxStackSize(stackSize) {
		if (stackSize < 0) throw new Error("Cannot set memory limit to negative number. To unset, pass 0.");
		this.ffi.QTS_RuntimeSetMaxStackSize(this.rt.value, stackSize);
	}
	assertOwned(handle) {
		// Compares the rt lifetimes by identity rather than by pointer number, since runtimes in
		// separate WASM instances can share an address. Handles without an owner, such as the
		// undefined constant, pass.
		if (handle.owner && handle.owner.rt !== this.rt) throw new QuickJSWrongOwner(`Handle is not owned by this runtime: ${handle.owner.rt.value} != ${this.rt.value}`);
	}
	setDebugMode(enabled) {
		// The host flag is set in each case, but native logging is switched just when the build
		// reports DEBUG and the runtime is alive.
		this._debugMode = enabled, this.ffi.DEBUG && this.rt.alive && this.ffi.QTS_SetDebugLogEnabled(this.rt.value, enabled ? 1 : 0);
	}
	isDebugMode() {
		return this._debugMode;
	}
	debugLog(...msg) {
		this._debugMode && console.log("quickjs-emscripten:", ...msg);
	}
	[Symbol.for("nodejs.util.inspect.custom")]() {
		return this.alive ? `${this.constructor.name} { rt: ${this.rt.value} }` : `${this.constructor.name} { disposed }`;
	}
	getSystemContext() {
		// Created on first need and managed by the runtime's scope. When
		// QuickJSWASMModule.newContext has already set context, that one is returned without being
		// managed here, because in that arrangement the context owns the runtime.
		return this.context || (this.context = this.scope.manage(this.newContext())), this.context;
	}
};
var QuickJSEmscriptenModuleCallbacks = class {
	constructor(args) {
		this.freeHostRef = args.freeHostRef, this.callFunction = args.callFunction, this.shouldInterrupt = args.shouldInterrupt, this.loadModuleSource = args.loadModuleSource, this.normalizeModule = args.normalizeModule;
	}
}, QuickJSModuleCallbacks = class {
	/**
	 * Routes calls from C to the right host object. There is one instance per WASM module, and the
	 * rt or ctx pointer in each call selects the callbacks that a runtime or context registered.
	 */
	constructor(module) {
		this.contextCallbacks = /* @__PURE__ */ new Map();
		this.runtimeCallbacks = /* @__PURE__ */ new Map();
		this.suspendedCount = 0;
		this.cToHostCallbacks = new QuickJSEmscriptenModuleCallbacks({
			// Unlike the other callbacks this one skips handleAsyncify, because it does no work
			// that could wait, and its errors go straight to the caller.
			freeHostRef: (_asyncify, rt, host_ref_id) => {
				let runtimeCallbacks = this.runtimeCallbacks.get(rt);
				if (!runtimeCallbacks) throw new Error(`QuickJSRuntime(rt = ${rt}) not found when trying to free HostRef(id = ${host_ref_id})`);
				runtimeCallbacks.freeHostRef(rt, host_ref_id);
			},
			callFunction: (asyncify, ctx, this_ptr, argc, argv, fn_id) => this.handleAsyncify(asyncify, () => {
				try {
					let vm = this.contextCallbacks.get(ctx);
					if (!vm) throw new Error(`QuickJSContext(ctx = ${ctx}) not found for C function call "${fn_id}"`);
					return vm.callFunction(ctx, this_ptr, argc, argv, fn_id);
				} catch (error) {
					// A JavaScript exception must not unwind through the C frames, so it is logged
					// and 0 is returned. Errors thrown by the host function itself were already
					// turned into VM exceptions in the context's callback.
					return console.error("[C to host error: returning null]", error), 0;
				}
			}),
			shouldInterrupt: (asyncify, rt) => this.handleAsyncify(asyncify, () => {
				try {
					let vm = this.runtimeCallbacks.get(rt);
					if (!vm) throw new Error(`QuickJSRuntime(rt = ${rt}) not found for C interrupt`);
					return vm.shouldInterrupt(rt);
				} catch (error) {
					// A failing interrupt check returns 1, the same as a request to interrupt, so
					// VM code doesn't run on without a working handler.
					return console.error("[C to host interrupt: returning error]", error), 1;
				}
			}),
			loadModuleSource: (asyncify, rt, ctx, moduleName) => this.handleAsyncify(asyncify, () => {
				try {
					let runtimeCallbacks = this.runtimeCallbacks.get(rt);
					if (!runtimeCallbacks) throw new Error(`QuickJSRuntime(rt = ${rt}) not found for C module loader`);
					let loadModule = runtimeCallbacks.loadModuleSource;
					if (!loadModule) throw new Error(`QuickJSRuntime(rt = ${rt}) does not support module loading`);
					return loadModule(rt, ctx, moduleName);
				} catch (error) {
					return console.error("[C to host module loader error: returning null]", error), 0;
				}
			}),
			normalizeModule: (asyncify, rt, ctx, moduleBaseName, moduleName) => this.handleAsyncify(asyncify, () => {
				try {
					let runtimeCallbacks = this.runtimeCallbacks.get(rt);
					if (!runtimeCallbacks) throw new Error(`QuickJSRuntime(rt = ${rt}) not found for C module loader`);
					let normalizeModule = runtimeCallbacks.normalizeModule;
					if (!normalizeModule) throw new Error(`QuickJSRuntime(rt = ${rt}) does not support module loading`);
					return normalizeModule(rt, ctx, moduleBaseName, moduleName);
				} catch (error) {
					return console.error("[C to host module loader error: returning null]", error), 0;
				}
			})
		});
		// The module calls whatever object is in its callbacks field, so a second instance made
		// for the same module would replace these routes.
		this.module = module, this.module.callbacks = this.cToHostCallbacks;
	}
	setRuntimeCallbacks(rt, callbacks) {
		this.runtimeCallbacks.set(rt, callbacks);
	}
	deleteRuntime(rt) {
		this.runtimeCallbacks.delete(rt);
	}
	setContextCallbacks(ctx, callbacks) {
		this.contextCallbacks.set(ctx, callbacks);
	}
	deleteContext(ctx) {
		this.contextCallbacks.delete(ctx);
	}
	/**
	 * Runs a callback in either build type. With asyncify the C stack can be suspended until a
	 * promise resolves; without it, the result has to be available immediately.
	 */
	handleAsyncify(asyncify, fn) {
		if (asyncify) return asyncify.handleSleep((done) => {
			try {
				let result = fn();
				// A plain result resumes C at once and doesn't count as a suspension.
				if (!(result instanceof Promise)) {
					done(result);
					return;
				}
				// Just one suspension can be open per module, because there is a single C stack to
				// unwind and rewind. The stored error shows where the earlier one began.
				if (this.suspended) throw new QuickJSAsyncifyError(`Already suspended at: ${this.suspended.stack}
Attempted to suspend at:`);
				// This error object is a marker and isn't thrown. It records the stack at the
				// moment of suspension and a running number, starting with "(0)".
				this.suspended = new QuickJSAsyncifySuspended(`(${this.suspendedCount++})`), this.suspended, result.then((resolvedResult) => {
					// The marker is cleared before done, because resuming C may lead directly to
					// another callback that needs to suspend.
					this.suspended = void 0, done(resolvedResult);
				}, (error) => {
					console.error("QuickJS: cannot handle error in suspended function", error), this.suspended = void 0;
				});
			} catch (error) {
				throw this.suspended = void 0, error;
			}
		});
		let value = fn();
		if (value instanceof Promise) throw new Error("Promise return value not supported in non-asyncify context.");
		return value;
	}
};
/**
 * Numeric limits are compared with undefined and not tested for truth, so a stack size of 0, which
 * removes the limit, still takes effect. A module loader isn't handled here; newRuntime sets it.
 */
function applyBaseRuntimeOptions(runtime, options) {
	options.interruptHandler && runtime.setInterruptHandler(options.interruptHandler), options.maxStackSizeBytes !== void 0 && runtime.setMaxStackSize(options.maxStackSizeBytes), options.memoryLimitBytes !== void 0 && runtime.setMemoryLimit(options.memoryLimitBytes);
}
/**
 * Variant for one-off evaluation. It reads the interrupt handler from shouldInterrupt instead of
 * interruptHandler and also installs the module loader.
 */
function applyModuleEvalRuntimeOptions(runtime, options) {
	options.moduleLoader && runtime.setModuleLoader(options.moduleLoader), options.shouldInterrupt && runtime.setInterruptHandler(options.shouldInterrupt), options.memoryLimitBytes !== void 0 && runtime.setMemoryLimit(options.memoryLimitBytes), options.maxStackSizeBytes !== void 0 && runtime.setMaxStackSize(options.maxStackSizeBytes);
}
var QuickJSWASMModule = class {
	constructor(module, ffi) {
		this.module = module, this.ffi = ffi, this.callbacks = new QuickJSModuleCallbacks(module);
	}
	newRuntime(options = {}) {
		let rt = new Lifetime(this.ffi.QTS_NewRuntime(), void 0, (rt_ptr) => {
			// The runtime is freed before its callbacks are removed, because values released
			// during the free can still report host references through freeHostRef, which looks
			// the runtime up by pointer.
			this.ffi.QTS_FreeRuntime(rt_ptr), this.callbacks.deleteRuntime(rt_ptr);
		}), runtime = new QuickJSRuntime({
			module: this.module,
			callbacks: this.callbacks,
			ffi: this.ffi,
			rt
		});
		return applyBaseRuntimeOptions(runtime, options), options.moduleLoader && runtime.setModuleLoader(options.moduleLoader), runtime;
	}
	/**
	 * Creates a context with a private runtime. The runtime is passed as an owned lifetime, so
	 * disposing the context is enough to release both, context first.
	 */
	newContext(options = {}) {
		let runtime = this.newRuntime(), context = runtime.newContext({
			...options,
			ownedLifetimes: concat(runtime, options.ownedLifetimes)
		});
		// Lets the runtime use this context as its system context. Without it, getSystemContext
		// would create a second one.
		return runtime.context = context, context;
	}
	/**
	 * Evaluates code in a fresh context and returns a plain host value; the scope then disposes
	 * the context and its runtime. No state carries over between calls.
	 */
	evalCode(code, options = {}) {
		return Scope.withScope((scope) => {
			let vm = scope.manage(this.newContext());
			applyModuleEvalRuntimeOptions(vm.runtime, options);
			let result = vm.evalCode(code, "eval.js");
			// The comma expression first lifts the memory limit, then tests for an error. Dumping
			// the result allocates inside the VM, which could fail if the code had used up its
			// allowance. What gets thrown is the dumped value, which need not be an Error
			// instance.
			if (options.memoryLimitBytes !== void 0 && vm.runtime.setMemoryLimit(-1), result.error) throw vm.dump(scope.manage(result.error));
			return vm.dump(scope.manage(result.value));
		});
	}
	getWasmMemory() {
		// Each step is optional, so a build without this hook reaches the explicit error below
		// instead of failing on an undefined call.
		let memory = this.module.quickjsEmscriptenInit?.(() => {})?.getWasmMemory?.();
		if (!memory) throw new Error("Variant does not support getting WebAssembly.Memory");
		return memory;
	}
	getFFI() {
		return this.ffi;
	}
};
export { QuickJSModuleCallbacks, QuickJSWASMModule, applyBaseRuntimeOptions, applyModuleEvalRuntimeOptions };

//# sourceMappingURL=module-ES6BEMUI-BnuloG5-.js.map
