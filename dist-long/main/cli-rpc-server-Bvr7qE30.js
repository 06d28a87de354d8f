import { randomBytes } from "node:crypto";
import { once } from "node:events";
import { chmod, mkdir, rm, writeFile } from "node:fs/promises";
import { createServer } from "node:http";
import path from "node:path";
import { A as intercept, B as runWithSpan, E as AbortError, F as once$1, H as startSpan, I as parseEmptyableJSON, N as isTypescriptObject, O as AsyncIteratorClass, P as onError, R as resolveMaybeOptionalOptions, S as getFilenameFromContentDisposition, T as ORPCError, U as stringifyJSON, V as setSpanError, W as toArray, b as generateContentDisposition, d as CompositeStandardHandlerPlugin, f as StandardRPCHandler, g as EventDecoderStream, h as ErrorEvent, j as isAsyncIteratorObject, l as logRpcError, m as fallbackContractConfig, p as resolveFriendlyStandardHandleOptions, t as createCliHttpRouter, u as byteArrays, v as encodeEventMessage, w as withEventMeta, x as getEventMeta, y as flattenHeader, z as runInSpanContext } from "./router-Ce_7cUtm.js";
import { Buffer } from "node:buffer";
import { Readable } from "node:stream";
import { n as isSecret, r as localServerOptions, t as closeServer } from "./local-server-CTcph8fo.js";
import { b as userDataFolder } from "./wrapper-DAnMthsX.js";
// node_modules/radash/dist/esm/async.mjs
var guard = (func, shouldGuard) => {
	const _guard = (err) => {
		if (shouldGuard && !shouldGuard(err)) throw err;
	};
	const isPromise2 = (result) => result instanceof Promise;
	try {
		const result = func();
		return isPromise2(result) ? result.catch(_guard) : result;
	} catch (err) {
		return _guard(err);
	}
};
// node_modules/@orpc/standard-server-fetch/dist/index.mjs
function toEventIterator$1(stream, options = {}) {
	const reader = (stream?.pipeThrough(new TextDecoderStream()).pipeThrough(new EventDecoderStream()))?.getReader();
	let span;
	let isCancelled = false;
	return new AsyncIteratorClass(async () => {
		span ??= startSpan("consume_event_iterator_stream");
		try {
			while (true) {
				if (reader === void 0) return {
					done: true,
					value: void 0
				};
				const { done, value } = await runInSpanContext(span, () => reader.read());
				if (done) {
					if (isCancelled) throw new AbortError("Stream was cancelled");
					return {
						done: true,
						value: void 0
					};
				}
				switch (value.event ?? (value.data !== void 0 ? "message" : void 0)) {
					case "message": {
						let message = parseEmptyableJSON(value.data);
						if (isTypescriptObject(message)) message = withEventMeta(message, value);
						span?.addEvent("message");
						return {
							done: false,
							value: message
						};
					}
					case "error": {
						let error = new ErrorEvent({ data: parseEmptyableJSON(value.data) });
						error = withEventMeta(error, value);
						span?.addEvent("error");
						throw error;
					}
					case "done":
					case "close": {
						let done2 = parseEmptyableJSON(value.data);
						if (isTypescriptObject(done2)) done2 = withEventMeta(done2, value);
						span?.addEvent("done");
						return {
							done: true,
							value: done2
						};
					}
					default: span?.addEvent("maybe_keepalive");
				}
			}
		} catch (e) {
			if (!(e instanceof ErrorEvent)) setSpanError(span, e, options);
			throw e;
		}
	}, async (reason) => {
		try {
			if (reason !== "next") {
				isCancelled = true;
				span?.addEvent("cancelled");
			}
			await runInSpanContext(span, () => reader?.cancel());
		} catch (e) {
			setSpanError(span, e, options);
			throw e;
		} finally {
			span?.end();
		}
	});
}
function toEventStream$1(iterator, options = {}) {
	const keepAliveEnabled = options.eventIteratorKeepAliveEnabled ?? true;
	const keepAliveInterval = options.eventIteratorKeepAliveInterval ?? 5e3;
	const keepAliveComment = options.eventIteratorKeepAliveComment ?? "";
	const initialCommentEnabled = options.eventIteratorInitialCommentEnabled ?? true;
	const initialComment = options.eventIteratorInitialComment ?? "";
	let cancelled = false;
	let timeout;
	let span;
	return new ReadableStream({
		start(controller) {
			span = startSpan("stream_event_iterator");
			if (initialCommentEnabled) controller.enqueue(encodeEventMessage({ comments: [initialComment] }));
		},
		async pull(controller) {
			try {
				if (keepAliveEnabled) timeout = setInterval(() => {
					controller.enqueue(encodeEventMessage({ comments: [keepAliveComment] }));
					span?.addEvent("keepalive");
				}, keepAliveInterval);
				const value = await runInSpanContext(span, () => iterator.next());
				clearInterval(timeout);
				if (cancelled) return;
				const meta = getEventMeta(value.value);
				if (!value.done || value.value !== void 0 || meta !== void 0) {
					const event = value.done ? "done" : "message";
					controller.enqueue(encodeEventMessage({
						...meta,
						event,
						data: stringifyJSON(value.value)
					}));
					span?.addEvent(event);
				}
				if (value.done) {
					controller.close();
					span?.end();
				}
			} catch (err) {
				clearInterval(timeout);
				if (cancelled) return;
				if (err instanceof ErrorEvent) {
					controller.enqueue(encodeEventMessage({
						...getEventMeta(err),
						event: "error",
						data: stringifyJSON(err.data)
					}));
					span?.addEvent("error");
					controller.close();
				} else {
					setSpanError(span, err);
					controller.error(err);
				}
				span?.end();
			}
		},
		async cancel() {
			try {
				cancelled = true;
				clearInterval(timeout);
				span?.addEvent("cancelled");
				await runInSpanContext(span, () => iterator.return?.());
			} catch (e) {
				setSpanError(span, e);
				throw e;
			} finally {
				span?.end();
			}
		}
	}).pipeThrough(new TextEncoderStream());
}
// node_modules/@orpc/standard-server-node/dist/index.mjs
function toEventIterator(stream, options = {}) {
	return toEventIterator$1(Readable.toWeb(stream), options);
}
function toEventStream(iterator, options = {}) {
	return Readable.fromWeb(toEventStream$1(iterator, options));
}
function toStandardBody(req, options = {}) {
	if (req.body !== void 0) return Promise.resolve(req.body);
	return runWithSpan({
		name: "parse_standard_body",
		signal: options.signal
	}, async () => {
		const contentDisposition = req.headers["content-disposition"];
		const contentType = req.headers["content-type"];
		if (typeof contentDisposition === "string") return _streamToFile(req, getFilenameFromContentDisposition(contentDisposition) ?? "blob", contentType ?? "");
		if (!contentType || contentType.startsWith("application/json")) {
			const text = await _streamToString(req);
			return parseEmptyableJSON(text);
		}
		if (contentType.startsWith("multipart/form-data")) return _streamToFormData(req, contentType);
		if (contentType.startsWith("application/x-www-form-urlencoded")) {
			const text = await _streamToString(req);
			return new URLSearchParams(text);
		}
		if (contentType.startsWith("text/event-stream")) return toEventIterator(req, options);
		if (contentType.startsWith("text/plain")) return _streamToString(req);
		return _streamToFile(req, "blob", contentType);
	});
}
function toNodeHttpBody(body, headers, options = {}) {
	if (body instanceof ReadableStream) return Readable.fromWeb(body);
	const currentContentDisposition = flattenHeader(headers["content-disposition"]);
	delete headers["content-type"];
	delete headers["content-disposition"];
	if (body === void 0) return;
	if (body instanceof Blob) {
		headers["content-type"] = body.type;
		headers["content-length"] = body.size.toString();
		headers["content-disposition"] = currentContentDisposition ?? generateContentDisposition(body instanceof File ? body.name : "blob");
		return Readable.fromWeb(body.stream());
	}
	if (body instanceof FormData) {
		const response = new Response(body);
		headers["content-type"] = response.headers.get("content-type");
		return Readable.fromWeb(response.body);
	}
	if (body instanceof URLSearchParams) {
		headers["content-type"] = "application/x-www-form-urlencoded";
		return body.toString();
	}
	if (isAsyncIteratorObject(body)) {
		headers["content-type"] = "text/event-stream";
		return toEventStream(body, options);
	}
	headers["content-type"] = "application/json";
	return stringifyJSON(body);
}
function _streamToFormData(stream, contentType) {
	return new Response(stream, { headers: { "content-type": contentType } }).formData();
}
async function _streamToString(stream) {
	const decoder = new TextDecoder();
	let text = "";
	for await (const chunk of stream) text += decoder.decode(Buffer.isBuffer(chunk) ? chunk : Buffer.from(chunk), { stream: true });
	text += decoder.decode();
	return text;
}
async function _streamToFile(stream, fileName, contentType) {
	const chunks = [];
	for await (const chunk of stream) chunks.push(chunk);
	return new File(chunks, fileName, { type: contentType });
}
function toNodeHttpHeaders(headers) {
	const nodeHttpHeaders = {};
	for (const [key, value] of Object.entries(headers)) if (value !== void 0) nodeHttpHeaders[key] = value;
	return nodeHttpHeaders;
}
function toStandardMethod(method) {
	return method ?? "GET";
}
function isNodeResponseStreamEnded(res) {
	const stream = "stream" in res ? res.stream : res;
	return stream.closed || stream.destroyed || stream.writableFinished;
}
function toAbortSignal(stream) {
	const controller = new AbortController();
	if (stream.errored) controller.abort(stream.errored);
	else if (isNodeResponseStreamEnded(stream)) {
		if (!stream.writableFinished || !stream.writableEnded) controller.abort(new AbortError("Writable stream closed before it finished writing"));
	} else {
		stream.once("error", (error) => controller.abort(error));
		stream.once("close", () => {
			if (!stream.writableFinished || !stream.writableEnded) controller.abort(new AbortError("Writable stream closed before it finished writing"));
		});
	}
	return controller.signal;
}
function toStandardUrl(req) {
	const protocol = "encrypted" in req.socket && req.socket.encrypted ? "https:" : "http:";
	const origin = guard(() => new URL(`${protocol}//${req.headers.host ?? "localhost"}`).origin) ?? `${protocol}//localhost`;
	const path = req.originalUrl ?? req.url ?? "/";
	return new URL(`${origin}${path.startsWith("/") ? "" : "/"}${path}`);
}
function toStandardLazyRequest(req, res) {
	const signal = toAbortSignal(res);
	return {
		method: toStandardMethod(req.method),
		url: toStandardUrl(req),
		headers: req.headers,
		body: once$1(() => toStandardBody(req, { signal })),
		signal
	};
}
function sendStandardResponse(res, standardResponse, options = {}) {
	return new Promise((resolve, reject) => {
		const resHeaders = { ...standardResponse.headers };
		const resBody = toNodeHttpBody(standardResponse.body, resHeaders, options);
		if (isNodeResponseStreamEnded(res)) {
			if (typeof resBody === "object" && !resBody.closed) resBody.destroy();
			if (res.errored) reject(res.errored);
			else resolve();
			return;
		}
		res.once("error", reject);
		res.once("close", resolve);
		res.writeHead(standardResponse.status, toNodeHttpHeaders(resHeaders));
		if (resBody === void 0) res.end();
		else if (typeof resBody === "string") res.end(resBody);
		else {
			res.once("close", () => {
				if (!resBody.closed) resBody.destroy(res.errored ?? void 0);
			});
			resBody.once("error", (error) => res.destroy(error));
			resBody.pipe(res);
		}
	});
}
// node_modules/@orpc/server/dist/shared/server.TEVCLCFC.mjs
var STRICT_GET_METHOD_PLUGIN_IS_GET_METHOD_CONTEXT_SYMBOL = Symbol("STRICT_GET_METHOD_PLUGIN_IS_GET_METHOD_CONTEXT");
var StrictGetMethodPlugin = class {
	error;
	/**
	* make sure execute before batch plugin to get real method
	*/
	order = 7e6;
	constructor(options = {}) {
		this.error = options.error ?? new ORPCError("METHOD_NOT_SUPPORTED");
	}
	init(options) {
		options.rootInterceptors ??= [];
		options.clientInterceptors ??= [];
		options.rootInterceptors.unshift((options2) => {
			const isGetMethod = options2.request.method === "GET";
			return options2.next({
				...options2,
				context: {
					...options2.context,
					[STRICT_GET_METHOD_PLUGIN_IS_GET_METHOD_CONTEXT_SYMBOL]: isGetMethod
				}
			});
		});
		options.clientInterceptors.unshift((options2) => {
			if (typeof options2.context[STRICT_GET_METHOD_PLUGIN_IS_GET_METHOD_CONTEXT_SYMBOL] !== "boolean") throw new TypeError("[StrictGetMethodPlugin] strict GET method context has been corrupted or modified by another plugin or interceptor");
			const procedureMethod = fallbackContractConfig("defaultMethod", options2.procedure["~orpc"].route.method);
			if (options2.context[STRICT_GET_METHOD_PLUGIN_IS_GET_METHOD_CONTEXT_SYMBOL] && procedureMethod !== "GET") throw this.error;
			return options2.next();
		});
	}
};
// node_modules/@orpc/server/dist/adapters/node/index.mjs
var CompositeNodeHttpHandlerPlugin = class extends CompositeStandardHandlerPlugin {
	initRuntimeAdapter(options) {
		for (const plugin of this.plugins) plugin.initRuntimeAdapter?.(options);
	}
};
var NodeHttpHandler = class {
	constructor(standardHandler, options = {}) {
		this.standardHandler = standardHandler;
		new CompositeNodeHttpHandlerPlugin(options.plugins).initRuntimeAdapter(options);
		this.adapterInterceptors = toArray(options.adapterInterceptors);
		this.sendStandardResponseOptions = options;
	}
	sendStandardResponseOptions;
	adapterInterceptors;
	async handle(request, response, ...rest) {
		return intercept(this.adapterInterceptors, {
			...resolveFriendlyStandardHandleOptions(resolveMaybeOptionalOptions(rest)),
			request,
			response,
			sendStandardResponseOptions: this.sendStandardResponseOptions
		}, async ({ request: request2, response: response2, sendStandardResponseOptions, ...options }) => {
			const standardRequest = toStandardLazyRequest(request2, response2);
			const result = await this.standardHandler.handle(standardRequest, options);
			if (!result.matched) return { matched: false };
			await sendStandardResponse(response2, result.response, sendStandardResponseOptions);
			return { matched: true };
		});
	}
};
var RPCHandler = class extends NodeHttpHandler {
	constructor(router, options = {}) {
		if (options.strictGetMethodPluginEnabled ?? true) {
			options.plugins ??= [];
			options.plugins.push(new StrictGetMethodPlugin());
		}
		super(new StandardRPCHandler(router, options), options);
	}
};
// main/rpc/scripts/cli-rpc-server.ts
var maxBodyBytes = 1024 ** 2;
/**
* Lets scripts on this machine call the procedures. They find port and token in
* `cli-rpc.json`, which exists as long as the server runs.
*/
async function startCliRpcServer(context) {
	const token = randomBytes(32).toString("hex");
	const connectionFile = path.join(userDataFolder, "cli-rpc.json");
	const handler = new RPCHandler(createCliHttpRouter(), {
		customJsonSerializers: [byteArrays],
		interceptors: [onError((error) => logRpcError("[CLI RPC]", error))]
	});
	const answer = async (request, response) => {
		if (!hasToken(request, token)) return send(response, 401, { error: "Unauthorized" });
		if (Number(request.headers["content-length"] ?? 0) > maxBodyBytes) return send(response, 413, { error: "Request body too large" });
		if (request.url === "/health") return send(response, 200, { ok: true });
		const { matched } = await handler.handle(request, response, { context: {
			...context,
			source: "cli"
		} });
		if (!matched) send(response, 404, { error: "Not found" });
	};
	const server = createServer(localServerOptions, (request, response) => {
		answer(request, response).catch((error) => {
			console.error("[CLI RPC] Request failed", error);
			if (response.headersSent) response.end();
			else send(response, 500, { error: "Internal server error" });
		});
	});
	const close = async () => {
		await closeServer(server);
		await rm(connectionFile, { force: true });
	};
	await once(server.listen(0, "127.0.0.1"), "listening");
	const { port } = server.address();
	try {
		await writePrivateFile(connectionFile, `${JSON.stringify({
			port,
			token
		}, null, 2)}\n`);
	} catch (error) {
		await close();
		throw error;
	}
	console.info(`[CLI RPC] Listening on 127.0.0.1:${port}`);
	return { close };
}
function hasToken({ headers: { authorization } }, token) {
	if (!authorization?.startsWith("Bearer ")) return false;
	return isSecret(authorization.slice(7).trim(), token);
}
function send(response, status, body) {
	response.writeHead(status, { "content-type": "application/json" }).end(JSON.stringify(body));
}
/** Only the user may read the token. A file that is already there would keep its mode. */
async function writePrivateFile(file, text) {
	const folder = path.dirname(file);
	await mkdir(folder, { recursive: true });
	if (process.platform !== "win32") await chmod(folder, 448);
	await rm(file, { force: true });
	await writeFile(file, text, {
		mode: 384,
		flag: "wx"
	});
}
export { startCliRpcServer };

//# sourceMappingURL=cli-rpc-server-Bvr7qE30.js.map