/*
 * Builds the services of the desktop's main process and joins them to the shell. Pages talk to it
 * over message ports: a message is decoded, given to a peer that tracks live requests by id, run
 * by the router's handler, and answered under the same id. Integrations work in tabs that a
 * manager opens, lends and closes. The tabs' state sits in one shared store, from which the
 * visibility logic decides what the user sees, and each change to it also looks for idle tabs.
 * Showing and hiding the browser's window goes through a queue of steps, since a window takes time
 * to open.
 */
import { B as runWithSpan, C as isEventIteratorHeaders, D as AsyncIdQueue, E as AbortError, G as value, H as startSpan, L as readAsBuffer, M as isObject, N as isTypescriptObject, O as AsyncIteratorClass, P as onError, R as resolveMaybeOptionalOptions, S as getFilenameFromContentDisposition, U as stringifyJSON, V as setSpanError, _ as HibernationEventIterator, a as finishSends, b as generateContentDisposition, c as MCPServerService, f as StandardRPCHandler, h as ErrorEvent, i as featureFlags, j as isAsyncIteratorObject, k as getGlobalOtelConfig, l as logRpcError, n as createRendererRouter, o as runMain, p as resolveFriendlyStandardHandleOptions, r as stopImportsAtEnd, s as startMainRuntime, u as byteArrays, w as withEventMeta, x as getEventMeta, y as flattenHeader, z as runInSpanContext } from "./router-Ce_7cUtm.js";
import { An as pluginStatusBus, On as stopPlugin, Yn as MainJazzClient, cr as currentTranslator, f as countNewDocuments, wn as interruptAllRuns } from "./run-request-5WyeSfyk.js";
import { In as object, Yn as string } from "./error-message-BTbdSd9O.js";
import { d as onShutdown, n as refreshCliWrapper } from "./cli-access-2CEWesDJ.js";
import { EventEmitter } from "node:events";
import { mr as TaggedError } from "./email-provider-Cil4uIKv.js";
import { a as menuText, d as settings, i as languageEvents } from "./wrapper-DAnMthsX.js";
import { t as AppWindow } from "./app-window--BDb-J80.js";
// node_modules/@orpc/standard-server-peer/dist/index.mjs
var SHORTABLE_ORIGIN = "http://orpc";
/**
 * Each assignment yields its number, so one line writes both directions: MessageType.REQUEST is 1
 * and MessageType[1] is "REQUEST". The functions below compare with the bare numbers, which travel
 * between the two sides, so both must agree on them.
 */
var MessageType = /* @__PURE__ */ ((MessageType2) => {
	MessageType2[MessageType2["REQUEST"] = 1] = "REQUEST";
	MessageType2[MessageType2["RESPONSE"] = 2] = "RESPONSE";
	MessageType2[MessageType2["EVENT_ITERATOR"] = 3] = "EVENT_ITERATOR";
	MessageType2[MessageType2["ABORT_SIGNAL"] = 4] = "ABORT_SIGNAL";
	return MessageType2;
})(MessageType || {});
/**
 * Turns the short keys of the wire into [id, type, payload] and fills in what the sender may leave
 * out: no t means a request, no m means POST, no h means no headers.
 */
function deserializeRequestMessage(message) {
	const id = message.i;
	const type = message.t ?? 1;
	if (type === 3) {
		const payload2 = message.p;
		return [
			id,
			type,
			{
				event: payload2.e,
				data: payload2.d,
				meta: payload2.m
			}
		];
	}
	if (type === 4) return [
		id,
		type,
		message.p
	];
	const payload = message.p;
	return [
		id,
		1,
		{
			url: payload.u.startsWith("/") ? new URL(`${SHORTABLE_ORIGIN}${payload.u}`) : new URL(payload.u),
			headers: payload.h ?? {},
			method: payload.m ?? "POST",
			body: payload.b
		}
	];
}
/**
 * The reverse of the reading side, for answers. Common values are left undefined: status 200 and
 * empty headers are not spelled out, and a response carries no t. A plain 200 with the body "ok"
 * thus comes down to { i: id, p: { b: "ok" } }.
 */
function serializeResponseMessage(id, type, payload) {
	if (type === 3) {
		const eventPayload = payload;
		return {
			i: id,
			t: type,
			p: {
				e: eventPayload.event,
				d: eventPayload.data,
				m: eventPayload.meta
			}
		};
	}
	if (type === 4) return {
		i: id,
		t: type,
		p: void 0
	};
	const response = payload;
	return {
		i: id,
		p: {
			s: response.status === 200 ? void 0 : response.status,
			h: Object.keys(response.headers).length > 0 ? response.headers : void 0,
			b: response.body
		}
	};
}
/**
 * Events and aborts have their payload in the JSON part, so they return before any body is
 * rebuilt. A request may have bytes behind its JSON, and its headers tell what to make of them.
 */
async function decodeRequestMessage(raw) {
	const { json: message, buffer } = await decodeRawMessage(raw);
	const [id, type, payload] = deserializeRequestMessage(message);
	if (type === 3 || type === 4) return [
		id,
		type,
		payload
	];
	const request = payload;
	const body = await deserializeBody(request.headers, request.body, buffer);
	return [
		id,
		type,
		{
			...request,
			body
		}
	];
}
/**
 * A response body has to be prepared first, because blobs, forms and iterators do not fit into
 * JSON. Events and aborts go straight to the wire form.
 */
async function encodeResponseMessage(id, type, payload) {
	if (type === 3 || type === 4) return encodeRawMessage(serializeResponseMessage(id, type, payload));
	const response = payload;
	const { body: processedBody, headers: processedHeaders } = await serializeBodyAndHeaders(response.body, response.headers);
	// A blob is kept out of the JSON and handed over separately, so its bytes follow the text
	// unchanged.
	const baseMessage = serializeResponseMessage(id, 2, {
		...response,
		body: processedBody instanceof Blob ? void 0 : processedBody,
		headers: processedHeaders
	});
	if (processedBody instanceof Blob) return encodeRawMessage(baseMessage, processedBody);
	return encodeRawMessage(baseMessage);
}
/**
 * Works on a copy of the headers, so the caller's response keeps its own. The two content headers
 * are removed first because the body's real type decides them: each branch sets what fits, and a
 * plain value goes out with neither.
 */
async function serializeBodyAndHeaders(body, originalHeaders) {
	const headers = { ...originalHeaders };
	const originalContentDisposition = headers["content-disposition"];
	delete headers["content-type"];
	delete headers["content-disposition"];
	if (body instanceof Blob) {
		headers["content-type"] = body.type;
		// The disposition given by the caller wins. Otherwise a File gives its own name and a bare
		// Blob is called "blob". The header has to be there in any case: on the reading side,
		// deserializeBody knows a file by it.
		headers["content-disposition"] = originalContentDisposition ?? generateContentDisposition(body instanceof File ? body.name : "blob");
		return {
			body,
			headers
		};
	}
	if (body instanceof FormData) {
		// Response encodes the form and picks the boundary between its parts. Header and bytes
		// must come from this same object, or the boundary in the header would not match the one
		// in the body.
		const tempRes = new Response(body);
		headers["content-type"] = tempRes.headers.get("content-type");
		return {
			body: await tempRes.blob(),
			headers
		};
	}
	if (body instanceof URLSearchParams) {
		headers["content-type"] = "application/x-www-form-urlencoded";
		return {
			body: body.toString(),
			headers
		};
	}
	// The stream's head goes out without a body; its values follow as separate event messages once
	// the response has been sent.
	if (isAsyncIteratorObject(body)) {
		headers["content-type"] = "text/event-stream";
		return {
			body: void 0,
			headers
		};
	}
	return {
		body,
		headers
	};
}
/**
 * The order of the checks matters: a disposition makes the body a file whatever its type, so an
 * uploaded file of type application/x-www-form-urlencoded is not taken apart as a form.
 */
async function deserializeBody(headers, body, buffer) {
	const contentType = flattenHeader(headers["content-type"]);
	const contentDisposition = flattenHeader(headers["content-disposition"]);
	if (typeof contentDisposition === "string") {
		const filename = getFilenameFromContentDisposition(contentDisposition) ?? "blob";
		// encodeRawMessage sends no bytes for an empty blob, so a missing buffer here stands for a
		// file of size zero.
		return new File(buffer === void 0 ? [] : [buffer], filename, { type: contentType });
	}
	// The whole header is passed on, not just its beginning, because formData() needs the boundary
	// named in it.
	if (contentType?.startsWith("multipart/form-data")) return new Response(buffer, { headers: { "content-type": contentType } }).formData();
	if (contentType?.startsWith("application/x-www-form-urlencoded") && typeof body === "string") return new URLSearchParams(body);
	return body;
}
/**
 * The byte 255 does not occur in UTF-8 text, so the first one in a message must be the end of the
 * JSON.
 */
var JSON_AND_BINARY_DELIMITER = 255;
/**
 * Gives a string when there are no bytes to send, else one buffer of JSON, delimiter and blob. The
 * text {"i":1} with a blob of 3 bytes makes 7 + 1 + 3 = 11 bytes.
 */
async function encodeRawMessage(data, blob) {
	const json = stringifyJSON(data);
	if (blob === void 0 || blob.size === 0) return json;
	return readAsBuffer(new Blob([
		new TextEncoder().encode(json),
		new Uint8Array([JSON_AND_BINARY_DELIMITER]),
		blob
	]));
}
/**
 * Takes a string as pure JSON and searches bytes for the delimiter. Malformed JSON makes it throw.
 */
async function decodeRawMessage(raw) {
	if (typeof raw === "string") return { json: JSON.parse(raw) };
	const buffer = raw instanceof Uint8Array ? raw : new Uint8Array(raw);
	// Finds the first 255; later ones belong to the blob. In the example of 11 bytes the index is
	// 7, so bytes 0 to 6 are JSON and 8 to 10 are the blob.
	const delimiterIndex = buffer.indexOf(JSON_AND_BINARY_DELIMITER);
	if (delimiterIndex === -1) {
		const jsonPart2 = new TextDecoder().decode(buffer);
		return { json: JSON.parse(jsonPart2) };
	}
	const jsonPart = new TextDecoder().decode(buffer.subarray(0, delimiterIndex));
	// A view on the same memory, not a copy.
	const bufferPart = buffer.subarray(delimiterIndex + 1);
	return {
		json: JSON.parse(jsonPart),
		buffer: bufferPart
	};
}
/**
 * Makes the messages queued under one id readable as an async iterator. Each read waits in the
 * queue's pull; "done" ends the iteration with a last value and "error" throws. The second
 * function handles the end, with the reason for it.
 */
function toEventIterator(queue, id, cleanup, options = {}) {
	let span;
	return new AsyncIteratorClass(async () => {
		// The span begins with the first read, so an iterator that nobody reads leaves none
		// behind.
		span ??= startSpan("consume_event_iterator_stream");
		try {
			const item = await runInSpanContext(span, () => queue.pull(id));
			switch (item.event) {
				case "message": {
					let data = item.data;
					// Metadata is attached to objects. A plain value such as 5 has no place for it
					// and is passed on without.
					if (item.meta && isTypescriptObject(data)) data = withEventMeta(data, item.meta);
					span?.addEvent("message");
					return {
						value: data,
						done: false
					};
				}
				case "error": {
					let error = new ErrorEvent({ data: item.data });
					if (item.meta) error = withEventMeta(error, item.meta);
					span?.addEvent("error");
					throw error;
				}
				case "done": {
					let data = item.data;
					if (item.meta && isTypescriptObject(data)) data = withEventMeta(data, item.meta);
					span?.addEvent("done");
					return {
						value: data,
						done: true
					};
				}
			}
		} catch (e) {
			// An ErrorEvent is something that the other side sent as part of the stream. Other
			// errors mean that reading itself failed, and those are marked on the span.
			if (!(e instanceof ErrorEvent)) setSpanError(span, e, options);
			throw e;
		}
	}, async (reason) => {
		try {
			// Any reason but "next" is recorded as a cancellation. The span is still missing here
			// if nothing was ever read, hence the optional calls.
			if (reason !== "next") span?.addEvent("cancelled");
			await runInSpanContext(span, () => cleanup(reason));
		} catch (e) {
			setSpanError(span, e, options);
			throw e;
		} finally {
			// Ends the span even when the cleanup throws.
			span?.end();
		}
	});
}
/**
 * Sends an iterator's values through the callback one by one. The next value is asked for after
 * the callback has finished, so a slow receiver holds the source back. It stops after "done",
 * after "error", or when the callback answers "abort".
 */
function resolveEventIterator(iterator, callback) {
	return runWithSpan({ name: "stream_event_iterator" }, async (span) => {
		while (true) {
			const payload = await (async () => {
				try {
					const { value, done } = await iterator.next();
					if (done) {
						span?.addEvent("done");
						return {
							event: "done",
							data: value,
							meta: getEventMeta(value)
						};
					}
					span?.addEvent("message");
					return {
						event: "message",
						data: value,
						meta: getEventMeta(value)
					};
				} catch (err) {
					if (err instanceof ErrorEvent) {
						span?.addEvent("error");
						return {
							event: "error",
							data: err.data,
							meta: getEventMeta(err)
						};
					} else {
						// An unexpected error reaches the receiver as an error event without data,
						// so that its stream ends, while the error itself is thrown on this side.
						try {
							await callback({
								event: "error",
								data: void 0
							});
						} catch (err2) {
							// The failure to report is thrown in place of the first error, so the
							// first one is kept on the span.
							setSpanError(span, err);
							throw err2;
						}
						throw err;
					}
				}
			})();
			// Remembers that return() has been called, so that a failure inside it does not lead
			// to a second call below.
			let isInvokeCleanupFn = false;
			try {
				const direction = await callback(payload);
				if (payload.event === "done" || payload.event === "error") return;
				if (direction === "abort") {
					isInvokeCleanupFn = true;
					await iterator.return?.();
					return;
				}
			} catch (err) {
				// When the callback fails, for instance because sending does, the source is told
				// to stop before the error goes on. Without this it would stay open with nobody
				// reading.
				if (!isInvokeCleanupFn) try {
					await iterator.return?.();
				} catch (err2) {
					setSpanError(span, err);
					throw err2;
				}
				throw err;
			}
		}
	});
}
/**
 * Keeps the requests of one connection apart by id. An id is live from open() to close(); in
 * between it has a controller for aborting and an open queue for events that the client streams
 * in. It deals in decoded messages, so the encoding is left to the function passed as send.
 */
var experimental_ServerPeerWithoutCodec = class {
	/**
	* Queue of event iterator messages sent from client, awaiting consumption
	*/
	clientEventIteratorQueue = new AsyncIdQueue();
	/**
	* Map of active client request controllers, should be synced to request signal
	*/
	clientControllers = /* @__PURE__ */ new Map();
	send;
	constructor(send) {
		// Wraps the given function so that messages for an id that is no longer live are dropped
		// silently. A late answer to an aborted request therefore goes nowhere, and close() must
		// come after the last message of a request.
		this.send = async (message) => {
			const id = message[0];
			if (this.clientControllers.has(id)) await send(message);
		};
	}
	/**
	 * open() enters an id in both collections, so three live requests give (3 + 3) / 2 = 3.
	 */
	get length() {
		return (this.clientEventIteratorQueue.length + this.clientControllers.size) / 2;
	}
	/**
	 * The controller is returned so that the request can carry its signal.
	 */
	open(id) {
		this.clientEventIteratorQueue.open(id);
		const controller = new AbortController();
		this.clientControllers.set(id, controller);
		return controller;
	}
	/**
	* @todo This method will return Promise<void> in the next major version.
	*/
	async message([id, type, payload], handleRequest) {
		// Closing with the default abort fires the request's signal, which tells a running handler
		// to stop and makes response() drop what it returns.
		if (type === MessageType.ABORT_SIGNAL) {
			this.close({
				id,
				reason: new AbortError("Client aborted the request")
			});
			return [id, void 0];
		}
		if (type === MessageType.EVENT_ITERATOR) {
			// Events that arrive after their request has ended have no queue any more and are
			// ignored.
			if (this.clientEventIteratorQueue.isOpen(id)) this.clientEventIteratorQueue.push(id, payload);
			return [id, void 0];
		}
		// A second request under a live id is ignored, so the first keeps its controller and
		// queue.
		if (this.clientControllers.has(id)) return [id, void 0];
		const signal = this.open(id).signal;
		const request = {
			...payload,
			signal,
			body: isEventIteratorHeaders(payload.headers) ? toEventIterator(this.clientEventIteratorQueue, id, async (reason) => {
				// If the handler stops reading early, the client is told to stop sending. An
				// iterator that ended through its own reads needs no such message.
				if (reason !== "next") await this.send([
					id,
					MessageType.ABORT_SIGNAL,
					void 0
				]);
			}, { signal }) : payload.body
		};
		if (handleRequest) {
			let context;
			// Takes the trace context from the request's headers, so the spans here continue the
			// caller's trace.
			const otelConfig = getGlobalOtelConfig();
			if (otelConfig) context = otelConfig.propagation.extract(otelConfig.context.active(), request.headers);
			await runWithSpan({
				name: "receive_peer_request",
				context
			}, async () => {
				const response = await runWithSpan({ name: "handle_request" }, async () => {
					try {
						return await handleRequest(request);
					} catch (reason) {
						// The handler has already ended by failing, so the id is given up without
						// firing the signal, and the error goes on to whoever called message().
						this.close({
							id,
							reason,
							abort: false
						});
						throw reason;
					}
				});
				await runWithSpan({ name: "send_peer_response" }, () => this.response(id, response));
			});
		}
		return [id, request];
	}
	/**
	* @deprecated Please pass the `handleRequest` (second arg) function to the `message` method instead.
	*/
	async response(id, response) {
		// The id may have been closed or aborted while the handler was at work. Nobody waits for
		// the response then, and it is dropped.
		const signal = this.clientControllers.get(id)?.signal;
		if (!signal || signal.aborted) return;
		try {
			await this.send([
				id,
				MessageType.RESPONSE,
				response
			]);
			// The head of a stream goes out before its events. The signal is checked again because
			// it may have fired while the head was being sent.
			if (!signal.aborted && isAsyncIteratorObject(response.body)) {
				// A hibernating iterator is not read here; its callback gets the id.
				if (response.body instanceof HibernationEventIterator) response.body.hibernationCallback?.(id);
				else await resolveEventIterator(response.body, async (payload) => {
					// Makes resolveEventIterator call the source's return() and end without
					// sending this value.
					if (signal.aborted) return "abort";
					await this.send([
						id,
						MessageType.EVENT_ITERATOR,
						payload
					]);
					return "next";
				});
			}
			// The request is complete, so its id is given up without firing the signal.
			this.close({
				id,
				abort: false
			});
		} catch (reason) {
			this.close({
				id,
				reason,
				abort: false
			});
			throw reason;
		}
	}
	/**
	 * With an id it closes that request, without one all of them. abort: false forgets them
	 * without firing their signals. The other options, such as the reason, also reach the queue.
	 */
	close({ abort = true, ...options } = {}) {
		if (options.id === void 0) {
			if (abort) this.clientControllers.forEach((c) => c.abort(options.reason));
			this.clientControllers.clear();
		} else {
			if (abort) this.clientControllers.get(options.id)?.abort(options.reason);
			this.clientControllers.delete(options.id);
		}
		this.clientEventIteratorQueue.close(options);
	}
};
// node_modules/@orpc/client/dist/adapters/message-port/index.mjs
function postMessagePortMessage(port, data, transfer) {
	if (transfer) port.postMessage(data, transfer);
	else port.postMessage(data);
}
/**
 * Ports come in three shapes: with DOM listeners, as Node emitters, or with the listener objects
 * of browser extensions. The first that fits is used, so a port with both of the first two is
 * listened to once. The first two wrap the data in an event, while the third passes it bare.
 */
function onMessagePortMessage(port, callback) {
	if ("addEventListener" in port) port.addEventListener("message", (event) => {
		callback(event.data);
	});
	else if ("on" in port) port.on("message", (event) => {
		callback(event?.data);
	});
	else if ("onMessage" in port) port.onMessage.addListener((data) => {
		callback(data);
	});
	else throw new Error("Cannot find a addEventListener/on/onMessage method on the port");
}
/**
 * Tells the same shapes apart for the end of a connection; the third calls it onDisconnect.
 */
function onMessagePortClose(port, callback) {
	if ("addEventListener" in port) port.addEventListener("close", async () => {
		callback();
	});
	else if ("on" in port) port.on("close", async () => {
		callback();
	});
	else if ("onDisconnect" in port) port.onDisconnect.addListener(() => {
		callback();
	});
	else throw new Error("Cannot find a addEventListener/on/onDisconnect method on the port");
}
// node_modules/@orpc/server/dist/adapters/standard-peer/index.mjs
function createServerPeerHandleRequestFn(handler, options) {
	// Joins the handler's way of answering to the peer's, which wants a plain response.
	return async (request) => {
		const { response } = await handler.handle({
			...request,
			// The handler expects a function that reads the body. The peer has the body already,
			// so it is merely wrapped in a promise.
			body: () => Promise.resolve(request.body)
		}, resolveFriendlyStandardHandleOptions(options));
		// A request that matches no procedure still gets an answer, or the client would wait for
		// one in vain.
		return response ?? {
			status: 404,
			headers: {},
			body: "No procedure matched"
		};
	};
}
// node_modules/@orpc/server/dist/adapters/message-port/index.mjs
var MessagePortHandler = class {
	constructor(standardHandler, options = {}) {
		this.standardHandler = standardHandler;
		this.transfer = options.experimental_transfer;
	}
	transfer;
	/**
	 * Each port gets a peer of its own. Two pages may therefore use the same request ids, and the
	 * end of one port does not touch the requests of another.
	 */
	upgrade(port, ...rest) {
		const peer = new experimental_ServerPeerWithoutCodec(async (message) => {
			const [id, type, payload] = message;
			// What is to be transferred must be part of the posted object, so such a message is
			// sent as it is, not encoded to text or bytes. Without a transfer list it is encoded.
			const transfer = await value(this.transfer, message, port);
			if (transfer) postMessagePortMessage(port, serializeResponseMessage(id, type, payload), transfer);
			else postMessagePortMessage(port, await encodeResponseMessage(id, type, payload));
		});
		onMessagePortMessage(port, async (message) => {
			const handleFn = createServerPeerHandleRequestFn(this.standardHandler, resolveMaybeOptionalOptions(rest));
			// A message posted as an object has its fields ready to read; text and bytes have to
			// be decoded first. Both end as the same [id, type, payload].
			if (isObject(message)) await peer.message(deserializeRequestMessage(message), handleFn);
			else await peer.message(await decodeRequestMessage(message), handleFn);
		});
		// Without an id this aborts whatever the closed page had asked for and was still running.
		onMessagePortClose(port, () => {
			peer.close();
		});
	}
};
var RPCHandler = class extends MessagePortHandler {
	constructor(router, options = {}) {
		super(new StandardRPCHandler(router, options), options);
	}
};
// main/rpc/shared/bridge.ts
/** What the main process, the bridge script and the pages agree on. */
var rpcChannel = "quillkite:orpc";
var syncPeerChannel = "jazz-peer";
// main/rpc/serve-renderer-rpc.ts
/** Serves the router on every port that a page hands over, until the returned function is called. */
function serveRendererRpc(context) {
	// One router and one handler serve all ports; what differs between ports is kept in the peer
	// that upgrade makes.
	const handler = new RPCHandler(createRendererRouter(), {
		customJsonSerializers: [byteArrays],
		interceptors: [onError((error) => logRpcError("[RPC]", error))]
	});
	return context.shell.ipc.onPort(rpcChannel, (_window, _message, port) => {
		// The source is added last, so it wins over one in the given context and procedures can
		// tell calls of pages from others.
		handler.upgrade(port, { context: {
			...context,
			source: "renderer"
		} });
		// Messages wait in the port until it is started. The listeners have to be attached by
		// then, so this comes after upgrade.
		port.start();
	});
}
// main/settings/feature-flag-overrides.ts
var FeatureFlagOverridesDisabledError = class extends TaggedError("FeatureFlagOverridesDisabledError") {
	message = "Feature flag overrides are only available in dev builds";
};
/** Flags that a developer has switched by hand. */
function createFeatureFlagOverrides({ enabled, store }) {
	// Emits "change" with the full set of overrides, not with the difference.
	const events = new EventEmitter();
	const get = () => {
		// Without enabled the result is empty, whatever the store holds. A flag without a stored
		// boolean is left out, which differs from false: false switches a flag off, absence leaves
		// it to its normal value.
		const values = enabled ? featureFlags.map((flag) => [flag, store.get(flag)]) : [];
		return Object.fromEntries(values.filter((entry) => typeof entry[1] === "boolean"));
	};
	const change = (flags, value) => {
		// Thrown before anything is written, so a refused change leaves the store as it was.
		if (!enabled) throw new FeatureFlagOverridesDisabledError();
		// An undefined value deletes the override and a boolean stores it, false included.
		for (const flag of flags) if (value === void 0) store.delete(flag);
		else store.set(flag, value);
		// Sent once after the whole list, so a reset of many flags is heard as one change.
		events.emit("change", get());
	};
	return {
		events,
		get,
		/** Without a value the flag is no longer overridden. */
		set: (flag, value) => change([flag], value),
		reset: () => change(featureFlags, void 0)
	};
}
// main/browser/shared/browser-snapshot.ts
/** What a page assumes until the first snapshot arrives. */
var emptyBrowserSnapshot = {
	mode: "window",
	visible: false,
	tabs: [],
	batch: {
		active: false,
		items: []
	}
};
/**
 * Phases in which a run is over. They tell a leftover result from a new run's progress, and end a
 * request to sign in that is still open.
 */
var endedPhases = /* @__PURE__ */ new Set([
	"finished",
	"failed",
	"needs-sign-in",
	"cancelled"
]);
function isEndedPhase(phase) {
	return endedPhases.has(phase);
}
// main/browser/tabs/browser-state-store.ts
/** The collection browser's state. Each change makes a new one, and pages hear of those made at once together. */
var BrowserStateStore = class {
	/**
	 * Zero lifts Node's warning about many listeners.
	 */
	events = new EventEmitter().setMaxListeners(0);
	state = {
		...emptyBrowserSnapshot,
		tabs: []
	};
	/**
	 * True from the first change until the microtask runs. Changes in between join the event that
	 * is already planned.
	 */
	isAboutToTell = false;
	onChange;
	/** `onChange` runs at once after each change. */
	constructor(onChange) {
		this.onChange = onChange;
	}
	get current() {
		return this.state;
	}
	get snapshot() {
		// Tabs that are not listed yet stay inside the process, and the flag itself is taken off
		// the others.
		const tabs = this.state.tabs.filter(({ listed }) => listed).map(({ listed: _listed, ...tab }) => tab);
		return {
			...this.state,
			tabs
		};
	}
	findTab(id) {
		return this.state.tabs.find((tab) => tab.id === id);
	}
	change(part) {
		// The state is replaced and not altered, so code that still holds an earlier state or
		// loops over its tabs is not disturbed.
		this.state = {
			...this.state,
			...part
		};
		// Runs for each change, before the check below. Three changes in a row call it three times
		// but lead to one "state" event.
		this.onChange();
		if (this.isAboutToTell) return;
		this.isAboutToTell = true;
		// The snapshot is taken when the microtask runs, so it holds the last of the changes made
		// together.
		queueMicrotask(() => {
			this.isAboutToTell = false;
			this.events.emit("state", this.snapshot);
		});
	}
	select(selectedTabId) {
		if (selectedTabId !== this.state.selectedTabId) this.change({ selectedTabId });
	}
	/** Tells nobody when nothing is different. */
	updateTab(id, part) {
		const tab = this.findTab(id);
		// Compares field by field with !==, so a new object counts as a change even with the same
		// content. An unknown id is ignored too, so callers need not check whether the tab still
		// exists.
		if (!(tab && Object.entries(part).some(([key, value]) => tab[key] !== value))) return;
		this.change({ tabs: this.state.tabs.map((other) => other === tab ? {
			...tab,
			...part
		} : other) });
		// tab still holds the values from before the change. A tab that has just become listed is
		// selected if no other is.
		if (part.listed && !tab.listed && this.state.selectedTabId === void 0) this.select(id);
	}
	snoozeAttention(snoozed) {
		// updateTab would take each new attention object for a change, so tabs that are already as
		// wanted are left out first.
		for (const { id, attention } of this.state.tabs) if (attention && attention.snoozed !== snoozed) this.updateTab(id, { attention: {
			...attention,
			snoozed
		} });
	}
};
// main/browser/tabs/tab-policies.ts
var phases = {
	"check-auth": "checking",
	"start-auth": "signing-in",
	authed: "signed-in",
	"get-config-options": "loading-options",
	"needs-dynamic-configuration": "needs-input",
	scraping: "collecting",
	paused: "paused",
	success: "finished",
	"needs-auth": "needs-sign-in",
	error: "failed",
	cancelled: "cancelled"
};
/** What a tab shows of its run. Nothing for how the run before ended, which is still known when the next one starts. */
function readRunState(state, current) {
	const { status, error } = state;
	// A status without an entry above leaves the phase as it is.
	const phase = phases[status] ?? current;
	// With current at "starting", a "success" is the result of the run before and is skipped. Once
	// "scraping" has moved the phase to "collecting", the same "success" gives "finished".
	if (current === "starting" && isEndedPhase(phase)) return void 0;
	// The error is written out even when there is none, so a message shown earlier disappears as
	// soon as the status is no longer "error".
	return {
		phase,
		documentsFound: countNewDocuments(state),
		error: status === "error" ? error ?? void 0 : void 0
	};
}
/**
 * A snoozed request still exists but no longer pushes itself forward.
 */
var isWaiting = ({ attention }) => attention !== void 0 && !attention.snoozed;
/** The oldest request that the user has not put off. */
function firstAttentionTab(tabs, { includeSnoozed = false, except } = {}) {
	// With requests at 100 (snoozed), 200 and 300 the answer is the tab of 200, or that of 100
	// when snoozed ones count. toSorted makes a new array, so the order of the tabs on the screen
	// stays.
	return tabs.filter((tab) => includeSnoozed ? tab.attention !== void 0 : isWaiting(tab)).toSorted((one, other) => (one.attention?.requestedAt ?? 0) - (other.attention?.requestedAt ?? 0)).find(({ id }) => id !== except);
}
var findSelected = ({ tabs, selectedTabId }) => tabs.find(({ id }) => id === selectedTabId);
/** What a new request changes on the screen. A quiet one never takes it from another tab. */
function decideAttention(state, tabId, isQuiet) {
	// Expects the store to hold the new request already, so the tab itself is among those that
	// wait.
	const selected = findSelected(state);
	// A quiet request is selected just when no listed tab is, so that the browser has something to
	// show.
	if (isQuiet) return {
		select: selected?.listed ? void 0 : tabId,
		reveal: false
	};
	// A browser that opens starts with the request that has waited longest, which need not be the
	// new one.
	if (!state.visible) return {
		select: firstAttentionTab(state.tabs)?.id ?? tabId,
		reveal: true
	};
	// The user is busy with another tab that waits for them, so nothing changes. The new tab gets
	// its turn through decideResolvedAttention.
	if (selected && selected.id !== tabId && isWaiting(selected)) return { reveal: false };
	return {
		select: tabId,
		reveal: false
	};
}
/** What follows when a tab needs the user no longer. */
function decideResolvedAttention(state, tabId) {
	// If the browser is hidden or another tab is in front, nothing on the screen depends on this
	// one.
	if (!state.visible || state.selectedTabId !== tabId) return void 0;
	const next = firstAttentionTab(state.tabs, { except: tabId });
	if (next) return { select: next.id };
	// A retained tab has something left to look at, so the browser stays open even if a request
	// had opened it.
	if (findSelected(state)?.retained) return "keep";
	return state.revealedBy === "attention" ? "hide" : void 0;
}
/** The tab that the user most likely wants to see when the browser opens. */
function tabToShow(state, wanted) {
	const listed = state.tabs.filter((tab) => tab.listed);
	const selected = listed.find(({ id }) => id === state.selectedTabId);
	// Tries in this order: the wanted tab, the selected one if it has a request, the oldest
	// request even if snoozed, the selected one, the first that runs, the first at all. An unknown
	// wanted id falls through to the others, so the caller has to compare the result.
	return listed.find(({ id }) => id === wanted) ?? (selected?.attention && selected) ?? firstAttentionTab(listed, { includeSnoozed: true }) ?? selected ?? listed.find(({ running }) => running) ?? listed[0];
}
function selectionAfterClose({ tabs, selectedTabId }, closing) {
	if (selectedTabId !== closing) return selectedTabId;
	const waiting = firstAttentionTab(tabs, { except: closing });
	if (waiting) return waiting.id;
	const listed = tabs.filter((tab) => tab.listed);
	// The right neighbour takes over, else the left. Of A, B and C, closing B selects C and
	// closing C selects B. After the last listed tab nothing is selected.
	const index = listed.findIndex(({ id }) => id === closing);
	return (listed[index + 1] ?? listed[index - 1])?.id;
}
var endedItems = /* @__PURE__ */ new Set([
	"completed",
	"failed",
	"skipped"
]);
/** Whether a tab without a run stays open. */
function shouldKeepTab({ visible, selectedTabId, batch }, tab) {
	// && binds tighter than ||, so the selected tab counts as needed just while the browser is
	// visible.
	if (tab.running || tab.retained || visible && selectedTabId === tab.id) return true;
	// In a running batch a tab stays between runs until its item has ended, since the item may
	// still want it.
	return batch.active && batch.items.some(({ instanceId, status }) => instanceId === tab.id && !endedItems.has(status));
}
// main/browser/tabs/browser-visibility.ts
var autoHideMs = 900;
/**
* Decides which tab the user sees and when.
*
* Runs work in their tabs unseen. The browser opens when the user opens it or when a run asks for the user, and hides
* again by itself only if it had opened by itself.
*/
var BrowserVisibility = class {
	store;
	surroundings;
	runtimes;
	/**
	 * Planned for 900 ms after the last request is settled. Whether to hide is checked again when
	 * it fires.
	 */
	autoHideTimer;
	/** The browser opens as soon as the user comes back to the program. */
	revealWhenActive = false;
	/** Of all tabs in a batch only the first that needs the user may come forward. */
	batchAttentionShown = false;
	/**
	 * How many claims are open at the moment. Above zero the browser is embedded.
	 */
	surfaceClaims = 0;
	constructor(store, surroundings, runtimes) {
		this.store = store;
		this.surroundings = surroundings;
		this.runtimes = runtimes;
	}
	get selectedPage() {
		return this.runtimes.get(this.state.selectedTabId ?? "")?.handle.tab;
	}
	/**
	 * Snoozed requests count as well.
	 */
	get hasPendingAttention() {
		return this.state.tabs.some(({ attention }) => attention);
	}
	requestAttention(tabId, reason) {
		const attention = this.store.findTab(tabId)?.attention;
		// A repeated request for the same reason keeps its first time and with it its place in the
		// queue. A new reason, or a snoozed request, starts afresh.
		if (!this.store.findTab(tabId) || attention?.reason === reason && !attention.snoozed) return;
		this.store.updateTab(tabId, {
			listed: true,
			attention: {
				reason,
				requestedAt: Date.now(),
				snoozed: false
			}
		});
		const isOfBatch = this.isBatchItem(tabId);
		// The first tab of a batch is treated like any other; those after it are quiet. The flag
		// is therefore set after the decision.
		const { select, reveal } = decideAttention(this.state, tabId, isOfBatch && this.batchAttentionShown);
		if (isOfBatch) this.batchAttentionShown = true;
		if (select) this.store.select(select);
		// Without a reveal the browser at least must not hide now. With one, a batch tab in window
		// mode leads to a notification at most, while other tabs open the browser.
		if (!reveal) this.cancelAutoHide();
		else if (isOfBatch && this.state.mode === "window") this.requestUserAttention(tabId);
		else this.revealForAttention();
	}
	releaseAttention(tabId) {
		if (!this.store.findTab(tabId)?.attention) return;
		this.store.updateTab(tabId, { attention: void 0 });
		// "hide" waits a moment, in which another request may arrive. "keep" hands the browser to
		// the user, so it no longer hides by itself. Otherwise the next waiting tab comes to the
		// front.
		const decision = decideResolvedAttention(this.state, tabId);
		if (decision === "hide") this.scheduleAutoHide();
		else if (decision === "keep") {
			this.cancelAutoHide();
			this.store.change({ revealedBy: "user" });
		} else if (decision) {
			this.store.select(decision.select);
			this.keepPageFocused();
		}
	}
	show({ tabId, focus = true } = {}) {
		const tab = tabToShow(this.state, tabId);
		// Without a wish the browser may open empty when embedded, but not as a window. With one,
		// tabToShow may have fallen back to another tab, and that counts as not found.
		if (tabId === void 0 ? !tab && this.state.mode === "window" : tab?.id !== tabId) return {
			success: false,
			reason: "tab-not-found"
		};
		this.cancelAutoHide();
		this.revealWhenActive = false;
		// The tab is selected before the browser is revealed, because revealing focuses the
		// selected page.
		if (tab) this.store.select(tab.id);
		this.store.change({
			visible: true,
			revealedBy: "user"
		});
		// The user is looking now, so requests put off earlier count as waiting again.
		this.store.snoozeAttention(false);
		this.reveal(focus);
		return { success: true };
	}
	hide() {
		this.cancelAutoHide();
		this.revealWhenActive = false;
		// The requests stay on their tabs but are put off, so they do not bring the browser back
		// until it is shown again or embedded.
		this.store.snoozeAttention(true);
		this.conceal();
	}
	toggle() {
		if (this.state.visible) this.hide();
		else this.show();
	}
	focusMainWindow() {
		this.surroundings.focusMainWindow();
	}
	selectTab(tabId) {
		if (!this.store.findTab(tabId)?.listed) return;
		this.cancelAutoHide();
		this.store.select(tabId);
		// Choosing a tab makes the browser the user's own, so it no longer hides by itself.
		if (this.state.visible) this.store.change({ revealedBy: "user" });
		this.keepPageFocused();
	}
	/** While at least one page has a place for them, the tabs are shown inside the main window. */
	claimEmbeddedSurface() {
		this.surfaceClaims++;
		this.switchMode("embedded");
	}
	releaseEmbeddedSurface() {
		// A page may release its claim after a reset has cleared the count; without the floor the
		// next claim would then count as none.
		this.surfaceClaims = Math.max(0, this.surfaceClaims - 1);
		if (this.surfaceClaims === 0) this.switchMode("window");
	}
	/** What its page claims ends with the page. */
	followMainWindow(window) {
		const reset = () => {
			this.surfaceClaims = 0;
			this.switchMode("window");
		};
		// "ready" can come again, for instance after a reload, and the page before it had no
		// chance to release its claims.
		window.on("ready", reset).once("closed", reset);
	}
	/** The next batch may ask for the user again. */
	forgetBatch() {
		this.batchAttentionShown = false;
	}
	/** One of the program's windows got the focus. */
	onAppFocus() {
		// Set when a request came while the program was in the background. It is cleared first, so
		// one missed request opens the browser once at most.
		if (!this.revealWhenActive) return;
		this.revealWhenActive = false;
		const waiting = firstAttentionTab(this.state.tabs);
		if (!waiting || this.state.visible) return;
		this.store.select(waiting.id);
		// The focus has just arrived, so the program is stated to be active and isAppActive is not
		// asked.
		this.revealForAttention({ isActive: true });
	}
	/** Hides the browser when nothing is left to look at. */
	tabClosed(hadAttention) {
		// Expects the tab to be gone from the store. An empty window hides at once, even one that
		// the user opened. Otherwise the browser hides after a delay, and just if a request had
		// opened it.
		const { mode, visible, revealedBy, tabs } = this.state;
		if (!visible) return;
		const isEmpty = !tabs.some(({ listed }) => listed);
		if (isEmpty && mode === "window") this.hide();
		else if (revealedBy === "attention" && (isEmpty || hadAttention && !firstAttentionTab(tabs))) this.scheduleAutoHide();
	}
	/** For good. */
	end() {
		this.cancelAutoHide();
		// Acts on the window directly; the store is left as it is.
		this.surroundings.window.conceal();
	}
	get state() {
		return this.store.current;
	}
	isBatchItem(tabId) {
		const { active, items } = this.state.batch;
		return active && items.some(({ instanceId }) => instanceId === tabId);
	}
	/** Inside the main window the page with a place for the tab shows it as soon as the browser counts as visible. */
	reveal(focus) {
		if (this.state.mode === "window") this.surroundings.window.reveal({ focus });
		else if (focus) this.focusMainWindow();
		if (focus) this.selectedPage?.focus();
	}
	/** After another tab came forward the user can go on typing. */
	keepPageFocused() {
		// The focus moves if the browser's window or one of its pages has it. Otherwise the user
		// is typing somewhere else and would lose the keyboard.
		if (this.surroundings.window.isFocused || [...this.runtimes.values()].some(({ handle }) => handle.tab.isFocused)) this.selectedPage?.focus();
	}
	conceal() {
		this.store.change({
			visible: false,
			revealedBy: void 0
		});
		this.surroundings.window.conceal();
	}
	revealForAttention({ isActive = this.surroundings.isAppActive() } = {}) {
		this.cancelAutoHide();
		// The default applies when revealedBy is undefined, so a browser that the user opened
		// stays the user's when a request comes.
		const { mode, revealedBy = "attention", selectedTabId = "" } = this.state;
		if (!isActive) {
			this.requestUserAttention(selectedTabId);
			// A window waits for the program to become active. An embedded browser can be marked
			// visible right away, as that moves no window.
			this.revealWhenActive = mode === "window";
			if (this.revealWhenActive) return;
		}
		this.store.change({
			visible: true,
			revealedBy
		});
		// Without focus, so a request does not take the keyboard from what the user is doing.
		this.reveal(false);
	}
	requestUserAttention(tabId) {
		const tab = this.store.findTab(tabId);
		if (tab && !this.surroundings.isAppActive()) this.surroundings.requestUserAttention(tab);
	}
	scheduleAutoHide() {
		this.cancelAutoHide();
		this.autoHideTimer = setTimeout(() => {
			// Within the delay a new request may have come or the user may have taken over; either
			// keeps the browser open.
			const { visible, revealedBy, tabs } = this.state;
			if (visible && revealedBy === "attention" && !firstAttentionTab(tabs)) this.conceal();
		}, autoHideMs);
	}
	cancelAutoHide() {
		clearTimeout(this.autoHideTimer);
	}
	/** Hides the browser in its old place, and opens it in the new one if a tab waits for the user. */
	switchMode(mode) {
		if (mode === this.state.mode) return;
		this.cancelAutoHide();
		// The window is hidden before the mode changes, so the tabs are not shown in two places.
		this.surroundings.window.conceal();
		this.store.change({
			mode,
			visible: false,
			revealedBy: void 0
		});
		if (mode === "embedded") {
			// Snoozed requests count here, because the user has just opened the place where tabs
			// are shown. They are woken up below.
			const waiting = firstAttentionTab(this.state.tabs, { includeSnoozed: true });
			if (waiting) {
				this.store.select(waiting.id);
				this.store.change({
					visible: true,
					revealedBy: "attention"
				});
				this.store.snoozeAttention(false);
			}
		} else {
			// Back in window mode a window would have to open, so just requests that are neither
			// snoozed nor part of a batch do that.
			const waiting = firstAttentionTab(this.state.tabs.filter(({ id }) => !this.isBatchItem(id)));
			if (waiting) {
				this.store.select(waiting.id);
				this.revealForAttention();
			}
		}
	}
};
// main/browser/tabs/tab-broker.ts
/** What happens to a tab in the hands of the user, for the program that works in it. */
var BrowserTabWindow = class extends EventEmitter {
	isDestroyed = false;
	constructor() {
		super();
		this.setMaxListeners(0);
	}
	emitClose() {
		if (!this.isDestroyed) this.emit("close", createTabEvent());
	}
	emitSignInConfirmed() {
		if (!this.isDestroyed) this.emit("sign-in-confirmed", createTabEvent());
	}
	/** The last event. */
	emitClosed() {
		if (this.isDestroyed) return;
		// Set before the event, so a listener that closes the tab again does not cause a second
		// one.
		this.isDestroyed = true;
		this.emit("closed", createTabEvent());
		this.removeAllListeners();
	}
};
/**
 * Gives listeners an event of the familiar shape. All of them get the same object, so later ones
 * can see that an earlier one has called preventDefault.
 */
function createTabEvent() {
	const event = {
		defaultPrevented: false,
		preventDefault: () => void (event.defaultPrevented = true)
	};
	return event;
}
// main/browser/tabs/open-browser-tab.ts
/** Opens an integration's page and tells its owner where it is. */
function openBrowserTab({ contextId }, session, { change, showPopup, ...operations }) {
	// The tab reports what happens to it as partial changes, which the owner writes to its state.
	// An empty title becomes undefined.
	const tab = session.openTab();
	tab.on("loading", (loading) => change({ loading }));
	tab.on("crashed", () => change({ loading: false }));
	tab.on("title", (title) => change({ pageTitle: title || void 0 }));
	tab.on("navigated", (url) => {
		const { canGoBack, canGoForward, isSecure } = tab;
		change({
			url,
			canGoBack,
			canGoForward,
			isSecure
		});
	});
	tab.on("child", showPopup);
	tab.once("closed", operations.close);
	// The owner's record of the tab. holders counts the runs that use it, closeTimer is the
	// planned idle close, and seenRunState is the last run state dealt with. show, hide and close
	// become part of the handle, while change and showPopup stay with the owner.
	return {
		contextId,
		handle: {
			tab,
			session,
			window: new BrowserTabWindow(),
			...operations
		},
		holders: 0,
		closeTimer: void 0,
		seenRunState: void 0
	};
}
// main/browser/tabs/sign-in-user-agent.ts
/** Google's sign-in refuses browsers that do not say plainly who they are. */
var signInHosts = /* @__PURE__ */ new Set([
	"accounts.google.com",
	"oauth2.googleapis.com",
	"content.googleapis.com",
	"ssl.gstatic.com"
]);
function isGoogleSignInUrl(address) {
	// URL.parse gives null for an unreadable address where the constructor would throw.
	const url = URL.parse(address.toLowerCase());
	if (!url) return false;
	const { hostname, pathname } = url;
	if (signInHosts.has(hostname)) return true;
	if (hostname === "www.google.com" && pathname.startsWith("/accounts")) return true;
	// The leading dot demands a real subdomain, which keeps out hosts such as notgoogle.com. The
	// word must end where the match does: /signin/v2 matches and /signing does not.
	return hostname.endsWith(".google.com") && /\/(oauth|signin|sign-in|login|authorize|o\/oauth2)\b/.test(pathname);
}
/** All addresses but those get the user agent that an integration asks for. */
function applyUserAgentOverride(session, override) {
	if (typeof override !== "string" || !override) session.setUserAgent(() => void 0);
	else {
		const signInPatterns = [...signInHosts].map((host) => `*://${host}/*`);
		// The function decides address by address, and undefined means no override. The patterns
		// list the fixed hosts alone, so the rules about paths apply just in the function.
		session.setUserAgent((url) => isGoogleSignInUrl(url) ? void 0 : override, signInPatterns);
	}
}
// main/browser/tabs/collection-browser-manager.ts
var idleCloseMs = 1500;
/** Owns the tabs in which integrations run. */
var CollectionBrowserManager = class {
	/**
	 * Because each change calls back, no other method has to ask for idle tabs to be closed. The
	 * callback uses runtimes, which is set below and exists by the time of the first change.
	 */
	store = new BrowserStateStore(() => this.closeIdleTabs());
	events = this.store.events;
	surroundings;
	runtimes = /* @__PURE__ */ new Map();
	visibility;
	disposed = false;
	constructor(surroundings) {
		this.surroundings = surroundings;
		this.visibility = new BrowserVisibility(this.store, surroundings, this.runtimes);
	}
	get snapshot() {
		return this.store.snapshot;
	}
	/** The tab of an integration, new or as its last run left it. Each call needs a release. */
	acquireTab(request) {
		if (this.disposed) throw new Error("The collection browser has shut down");
		const { uniqueId: id, contextId, title, homepage } = request;
		const existing = this.runtimes.get(id);
		// Another context means another session, and a closed page cannot be used again. In both
		// cases the old tab goes and a new one is made under the same id.
		if (existing && (existing.contextId !== contextId || existing.handle.tab.isClosed)) this.destroyTab(id);
		const kept = this.runtimes.get(id);
		const runtime = kept ?? this.createTab(request);
		// The tab may be about to close as idle, and a new one may have got its timer when it
		// entered the store.
		clearTimeout(runtime.closeTimer);
		runtime.closeTimer = void 0;
		const { userAgentOverride } = request;
		// A new tab has its user agent set in any case; a kept one just when the request names
		// one.
		if (!kept || userAgentOverride !== void 0) applyUserAgentOverride(runtime.handle.session, userAgentOverride);
		// For the first holder the tab begins anew. A second one joins a run in progress and must
		// not set its phase back to "starting".
		if (runtime.holders === 0) {
			this.store.updateTab(id, {
				retained: false,
				phase: "starting",
				error: void 0
			});
			// Lets the same state object be looked at again for the new run.
			runtime.seenRunState = void 0;
		}
		// The update above may have found the tab idle and started its timer, as holders was still
		// 0. Once the holder is counted, the change to running below stops that timer.
		runtime.holders++;
		this.store.updateTab(id, {
			running: true,
			...title !== void 0 && { title },
			...homepage && { homepage }
		});
		return runtime.handle;
	}
	/** Ignores the handle of a tab that another one has replaced. */
	releaseTab(tabId, handle) {
		const runtime = this.runtimes.get(tabId);
		// A run may give back a tab that has been replaced meanwhile, or closed. Without this
		// check it would lower the count of the new one.
		if (runtime?.handle !== handle || runtime.holders === 0) return;
		runtime.holders--;
		if (runtime.holders > 0) return;
		// Reached by the last holder. The tab may now be closed as idle unless it is retained, in
		// front of the user or needed by a batch.
		this.store.updateTab(tabId, { running: false });
		this.visibility.releaseAttention(tabId);
	}
	retainTab(tabId) {
		this.store.updateTab(tabId, {
			retained: true,
			listed: true
		});
	}
	setAgentNotice(tabId, agentNotice) {
		this.store.updateTab(tabId, { agentNotice });
	}
	/** Also stops the run in it. */
	closeTab(tabId) {
		// Announced while the tab still exists; destroying it afterwards does not wait for the run
		// to end.
		if (this.store.findTab(tabId)?.running) this.events.emit("stop-instance", tabId);
		this.destroyTab(tabId);
	}
	/** An address without a scheme is taken as one of the web. */
	navigate(tabId, action, address = "") {
		const tab = this.runtimes.get(tabId)?.handle.tab;
		if (!tab) return;
		if (action !== "url") {
			// The other actions are named like the tab's own methods, so the name is the call.
			tab[action]();
			return;
		}
		const url = address.trim();
		if (!url) return;
		const hasScheme = /^[a-z][a-z\d+.-]*:/i.test(url);
		tab.load(hasScheme ? url : `https://${url}`).catch(() => void 0);
	}
	toggleDevTools(tabId) {
		const runtime = this.runtimes.get(tabId);
		if (runtime) this.surroundings.toggleDevTools(runtime.handle.tab);
	}
	/** The program that waits for it takes the request back. */
	confirmSignIn(tabId) {
		// Ignored unless the tab asks for a sign-in, so a late click on a settled request does
		// nothing. The request itself stays until the run releases it or ends.
		if (this.store.findTab(tabId)?.attention?.reason !== "sign-in") return;
		this.runtimes.get(tabId)?.handle.window.emitSignInConfirmed();
		this.events.emit("sign-in-confirmed", tabId);
	}
	reportIssue(tabId) {
		this.surroundings.focusMainWindow();
		this.events.emit("report-issue", tabId);
	}
	setBatch(items) {
		this.visibility.forgetBatch();
		this.changeBatch(true, items);
	}
	updateBatchItem(instanceId, status, phase) {
		const { active, items } = this.state.batch;
		// Items are replaced and not altered. An id outside the batch leaves the contents as they
		// were.
		this.changeBatch(active, items.map((item) => item.instanceId === instanceId ? {
			...item,
			status,
			phase
		} : item));
	}
	finishBatch() {
		this.visibility.forgetBatch();
		// The items stay for pages to show, but an inactive batch no longer keeps tabs open.
		this.changeBatch(false, this.state.batch.items);
	}
	onPluginStatus(runStates) {
		for (const tab of this.state.tabs) {
			const runState = runStates[tab.id];
			const runtime = this.runtimes.get(tab.id);
			// Compares by identity, so a state that has not been replaced since the last event
			// costs nothing.
			if (!runState || !runtime || runtime.seenRunState === runState) continue;
			// Noted even if the state turns out to be a leftover of the run before, so it is
			// judged once.
			runtime.seenRunState = runState;
			const progress = readRunState(runState, tab.phase);
			if (!progress) continue;
			this.store.updateTab(tab.id, progress);
			// Nobody can use a sign-in after the run has ended. Requests for other reasons stay.
			if (isEndedPhase(progress.phase) && tab.attention?.reason === "sign-in") this.visibility.releaseAttention(tab.id);
		}
	}
	/** Closes all tabs; new ones are refused from then on. */
	shutdown() {
		this.disposed = true;
		// destroyTab deletes from the map during this loop, which a Map's iterator allows.
		for (const id of this.runtimes.keys()) this.destroyTab(id);
		this.visibility.end();
	}
	get state() {
		return this.store.current;
	}
	createTab(request) {
		const { uniqueId: id, title = "", homepage } = request;
		const runtime = openBrowserTab(request, this.surroundings.openSession(request.contextId), {
			show: (reason = "watch") => this.visibility.requestAttention(id, reason),
			hide: () => this.visibility.releaseAttention(id),
			// The page may report its end after another tab has taken its id. The comparison keeps
			// it from destroying that one, and change below checks the same.
			close: () => {
				if (this.runtimes.get(id) === runtime) this.destroyTab(id);
			},
			change: (part) => {
				if (this.runtimes.get(id) !== runtime) return;
				// A tab is listed for the user once it has reached a web address and has a title;
				// until then it works unseen.
				const hasAddress = /^https?:/i.test(part.url ?? "") && this.store.findTab(id)?.title;
				this.store.updateTab(id, hasAddress ? {
					...part,
					listed: true
				} : part);
			},
			showPopup: (popup) => this.surroundings.showPopup(popup)
		});
		// Entered before the store changes, because that change looks through the runtimes at
		// once.
		this.runtimes.set(id, runtime);
		const tab = {
			id,
			pageId: runtime.handle.tab.id,
			title,
			homepage,
			url: "",
			isSecure: false,
			loading: false,
			canGoBack: false,
			canGoForward: false,
			phase: "starting",
			documentsFound: 0,
			running: false,
			retained: false,
			listed: false
		};
		this.store.change({ tabs: [...this.state.tabs, tab] });
		return runtime;
	}
	destroyTab(id) {
		const runtime = this.runtimes.get(id);
		if (!runtime) return;
		clearTimeout(runtime.closeTimer);
		// "close" comes while the tab can still be found, "closed" after it has left the map and
		// the store.
		runtime.handle.window.emitClose();
		const hadAttention = this.store.findTab(id)?.attention !== void 0;
		// Worked out before the tab is removed, since its neighbours are found by its place in the
		// list.
		const selectedTabId = selectionAfterClose(this.state, id);
		// Deleted before the page is closed, so the page's own "closed" event finds no match and
		// does not start this again.
		this.runtimes.delete(id);
		runtime.handle.tab.close().catch(() => void 0);
		this.store.change({
			selectedTabId,
			tabs: this.state.tabs.filter((tab) => tab.id !== id)
		});
		runtime.handle.window.emitClosed();
		this.visibility.tabClosed(hadAttention);
	}
	/** Closes the tabs that nobody needs, a moment later: the next run may take them over. */
	closeIdleTabs() {
		// Asked when the timer is set and again when it fires.
		const isIdle = (id, { holders }) => {
			const tab = this.store.findTab(id);
			return holders === 0 && tab !== void 0 && !shouldKeepTab(this.state, tab);
		};
		// ??= keeps a timer that already runs, so a stream of changes does not put off the close.
		// A tab that is needed again loses its timer in the other branch.
		for (const [id, runtime] of this.runtimes) if (isIdle(id, runtime)) runtime.closeTimer ??= setTimeout(() => {
			runtime.closeTimer = void 0;
			if (isIdle(id, runtime)) this.destroyTab(id);
		}, idleCloseMs);
		else {
			clearTimeout(runtime.closeTimer);
			runtime.closeTimer = void 0;
		}
	}
	changeBatch(active, items) {
		this.store.change({ batch: {
			active,
			items
		} });
	}
};
// main/browser/shared/describe-site.ts
var maxLength = 45;
/**
* Whose page an address leads to. The end of a host tells it, while the site chooses the beginning, which may be the
* name of another.
*/
function describeSite(address) {
	const origin = URL.parse(address)?.origin ?? "";
	const site = URL.parse(origin)?.host ?? address;
	// A host of 60 characters is cut to an ellipsis and its last 45.
	return site.length > maxLength ? `…${site.slice(-45)}` : site;
}
// main/browser/tabs/popup-window.ts
/** Shows a page that a vendor's site has opened beside its own, until either the site or the user closes it. */
function showPopup(shell, popup) {
	const show = async () => {
		const window = await shell.openWindow({
			page: `browser/index.html?platform=${process.platform}&popup=${popup.id}`,
			size: [520, 720]
		});
		const setTitle = () => {
			const title = [describeSite(popup.url || "about:blank"), popup.title].filter(Boolean).join(" – ");
			// JSON.stringify turns the title into a quoted literal, so quotes in a page's title
			// cannot break out of the script.
			window.evaluate(`document.title = ${JSON.stringify(title)}`).catch(() => void 0);
		};
		// The title is set on the window's document, so it has to be set again when the page is
		// ready.
		window.on("ready", setTitle);
		popup.on("title", setTitle).on("navigated", setTitle);
		window.once("closed", () => void popup.close().catch(() => void 0));
		// The popup may have closed while the window was opening. Its event would not come again,
		// so this case is handled directly.
		if (popup.isClosed) await window.close();
		else popup.once("closed", () => void window.close().catch(() => void 0));
	};
	// Popups can open popups; each gets a window in the same way.
	popup.on("child", (child) => showPopup(shell, child));
	show().catch((error) => {
		console.error("A window of a site could not be shown", error);
		popup.close().catch(() => void 0);
	});
}
// main/browser/tabs/place-browser-window.ts
var size = {
	width: 1e3,
	minWidth: 640
};
/** Without a main window beside it. */
var centredHeight = 800;
var gap = 12;
/** By so much the browser leaves the main window in sight when it has to cover it. */
var overlayInset = 28;
var minOverlayHeight = 400;
/**
 * If the range is empty the lower end wins: clamp(5, 10, 3) is 10. A window too big for its area
 * thus keeps its left and upper edges in view.
 */
var clamp = (value, low, high) => Math.min(Math.max(value, low), Math.max(low, high));
/** Right of the main window, else left of it, else on top of it. */
function placeBesideMainWindow(main, area) {
	const height = Math.min(main.height, area.height);
	const y = clamp(main.y, area.y, area.y + area.height - height);
	// With an area from 0 to 1920 and a main window at 100 that is 700 wide, 1920 - 800 - 12 =
	// 1108 is left. The browser opens at 812 with its full width of 1000.
	const right = area.x + area.width - (main.x + main.width) - gap;
	if (right >= size.minWidth) return {
		x: main.x + main.width + gap,
		y,
		width: Math.min(size.width, right),
		height
	};
	// With the main window at 1000 and 900 wide, the right side has just 8 left. On the left there
	// is 1000 - 12 = 988, so the browser takes 988 and starts at 0.
	const left = main.x - area.x - gap;
	if (left >= size.minWidth) {
		const width = Math.min(size.width, left);
		return {
			x: main.x - gap - width,
			y,
			width,
			height
		};
	}
	// The 56 is the inset on both sides, 28 each. Over a main window of 1800 by 1000 at (60, 40)
	// in an area of 1920 by 1040, the browser measures 1000 by 944 and sits at (832, 68).
	const width = Math.min(size.width, area.width - 56);
	const wanted = Math.max(Math.min(main.height, area.height) - 56, minOverlayHeight);
	return {
		x: clamp(main.x + main.width - width - overlayInset, area.x, area.x + area.width - width),
		y: clamp(main.y + overlayInset, area.y, area.y + area.height - wanted),
		width,
		height: Math.min(wanted, area.height)
	};
}
/**
 * Negative numbers mean that the two lie apart by that much.
 */
var overlap = (one, other) => ({
	width: Math.min(one.x + one.width, other.x + other.width) - Math.max(one.x, other.x),
	height: Math.min(one.y + one.height, other.y + other.height) - Math.max(one.y, other.y)
});
var sharedArea = (one, other) => {
	const { width, height } = overlap(one, other);
	// Each side is cut off at zero before multiplying, since two negative sides would make a
	// positive area.
	return Math.max(0, width) * Math.max(0, height);
};
/** So much of the window's upper edge must be in reach of the mouse. */
var grip = {
	width: 100,
	height: 30
};
/**
 * Looks at the upper 30 pixels of the window. The whole height of that strip and 100 of its width
 * must lie within one display's work area.
 */
function isInReach(bounds, displays) {
	return displays.some(({ workArea }) => {
		const { width, height } = overlap({
			...bounds,
			height: grip.height
		}, workArea);
		return width >= grip.width && height >= grip.height;
	});
}
/** Where the browser's window opens: where the user has put it, else beside the main window if that can be seen. */
function placeBrowserWindow(displays, chosen, main) {
	// A stored place can lie on a display that is no longer connected, so it is used just when the
	// window can be grasped there.
	if (chosen && isInReach(chosen, displays)) return chosen;
	const primary = displays.find(({ isPrimary }) => isPrimary) ?? displays[0];
	// Without any display no place is given, and the caller falls back to its default size.
	if (!primary) return {};
	if (main) {
		// The display that shows most of the main window comes first.
		const [nearest = primary] = displays.toSorted((one, other) => sharedArea(other.workArea, main) - sharedArea(one.workArea, main));
		return placeBesideMainWindow(main, nearest.workArea);
	}
	// Centred on an area of 1920 by 1040 the window measures 1000 by 800 and sits at (460, 120).
	const { workArea } = primary;
	const width = Math.min(size.width, workArea.width);
	const height = Math.min(centredHeight, workArea.height);
	return {
		x: Math.round(workArea.x + (workArea.width - width) / 2),
		y: Math.round(workArea.y + (workArea.height - height) / 2),
		width,
		height
	};
}
// main/browser/tabs/window-tab-presenter.ts
/** Shows the tabs in a window of their own. Its page draws whatever the latest snapshot says. */
var WindowTabPresenter = class {
	options;
	window;
	isWanted = false;
	lastStep = Promise.resolve();
	constructor(options) {
		this.options = options;
		languageEvents.on("change", () => this.setTitle());
	}
	get isFocused() {
		return this.window?.isFocused ?? false;
	}
	shows(window) {
		return window === this.window;
	}
	reveal({ focus }) {
		// Set at once and not within the step, so steps that still wait see the latest wish. If
		// conceal follows quickly, the waiting reveal does nothing.
		this.isWanted = true;
		this.step(async () => {
			if (!this.isWanted) return;
			if (this.window?.isMinimized) await this.window.restore();
			if (this.window?.isVisible) await (focus && this.window.focus());
			else await this.open(focus);
		});
	}
	conceal() {
		this.isWanted = false;
		this.step(async () => {
			const { window } = this;
			if (this.isWanted || !window || window.isClosed) return;
			// Read before hiding, because a hidden window no longer has the focus to tell by. The
			// main window gets the focus just if the browser had it.
			const hadFocus = window.isFocused;
			await window.hide();
			if (hadFocus) await this.options.findMainWindow()?.focus();
		});
	}
	/** A window takes a moment to open and to close; one has to end before the other begins. */
	step(action) {
		// The catch keeps the chain going. One rejected step would otherwise make the chain skip
		// those after it.
		this.lastStep = this.lastStep.then(action).catch((error) => console.error("The browser window could not be shown or hidden", error));
	}
	async open(wantsFocus) {
		const { shell, findMainWindow } = this.options;
		const main = findMainWindow();
		// A hidden main window is no guide for where to open.
		const mainBounds = main?.isVisible ? main.bounds : void 0;
		const place = placeBrowserWindow(await shell.displays(), settings.get("browserWindowBounds"), mainBounds);
		// Even without a wish for it the browser takes the focus when its place overlaps the main
		// window. Fields missing from the place are filled in from the main window's bounds.
		const focus = wantsFocus || mainBounds !== void 0 && sharedArea({
			...mainBounds,
			...place
		}, mainBounds) > 0;
		if (this.window) {
			await this.window.setBounds(place);
			await this.window.show({ focus });
			return;
		}
		const { x, y, width = 1e3, height = 760 } = place;
		const window = await shell.openWindow({
			page: `browser/index.html?platform=${process.platform}`,
			size: [width, height],
			minSize: [560, 420],
			position: x === void 0 || y === void 0 ? void 0 : [x, y],
			focus
		});
		this.window = window;
		window.on("ready", () => this.setTitle());
		window.on("crashed", () => void window.reload().catch((error) => console.error(error)));
		window.on("closed", () => {
			// conceal clears isWanted before it acts, so a window that closes while still wanted
			// was closed by the user.
			if (this.isWanted) this.options.onUserHide();
		});
		window.on("bounds-changed", (browserWindowBounds, byUser) => {
			// Moves made by setBounds are left out, or a computed place would be stored as the
			// user's choice.
			if (byUser) settings.set({ browserWindowBounds });
		});
	}
	setTitle() {
		const script = `document.title = ${JSON.stringify(menuText("browserTitle"))}`;
		if (this.window?.isVisible) this.window.evaluate(script).catch(() => void 0);
	}
};
// main/start/collection-browser.ts
/** Without a window to open, so that tests can run beside somebody's work. */
var isBackground = process.env.QUILLKITE_TEST_BACKGROUND === "1";
/** Makes the one collection browser of the process and joins it to runs and windows. */
function createCollectionBrowser(shell, findMainWindow) {
	const focusMainWindow = () => {
		(findMainWindow()?.show())?.catch((error) => console.error("The main window did not come forward", error));
	};
	const window = new WindowTabPresenter({
		shell,
		findMainWindow,
		// manager is declared further down, but this runs when a window closes, long after both
		// exist.
		onUserHide: () => manager.visibility.hide()
	});
	const manager = new CollectionBrowserManager({
		window: isBackground ? {
			isFocused: false,
			reveal: () => void 0,
			conceal: () => void 0
		} : window,
		openSession: (contextId) => shell.session(contextId),
		showPopup: (popup) => {
			if (!isBackground) showPopup(shell, popup);
		},
		toggleDevTools: (tab) => toggleDevTools(shell, tab),
		// In the background the program counts as active, so tests cause no notifications.
		isAppActive: () => isBackground || shell.focusedWindow !== void 0,
		requestUserAttention: ({ title, attention }) => {
			// The translator is fetched for each request, so the text follows the current
			// language.
			const wish = currentTranslator()(attention?.reason === "sign-in" ? "browser.waitingForSignIn" : "browser.showInBrowser");
			shell.requestAttention(`${title}: ${wish}`, focusMainWindow);
		},
		focusMainWindow
	});
	pluginStatusBus.on("pluginStatus", (states) => manager.onPluginStatus(states));
	manager.events.on("stop-instance", (instanceId) => void runMain(stopPlugin(instanceId)));
	onShutdown("runs", "the integrations at work", () => runMain(interruptAllRuns));
	const follow = (appWindow) => appWindow.on("focus", () => manager.visibility.onAppFocus());
	// Windows that are already open need the listener as well, since "window-created" reports just
	// the later ones.
	for (const open of shell.windows) follow(open);
	shell.on("window-created", follow);
	shell.once("before-quit", () => manager.shutdown());
	// In the browser's window the shortcuts go to the selected page, in other windows to the
	// window itself.
	addDeveloperShortcuts(shell, (appWindow) => window.shows(appWindow) ? manager.visibility.selectedPage : void 0);
	return manager;
}
/** They act on the vendor's page that has the keyboard or is in front, else on the page of ours. */
function addDeveloperShortcuts(shell, findPageIn) {
	const isMac = process.platform === "darwin";
	// Tries the tab that has the keyboard, then the page in front in the browser's window, then
	// the window.
	const findPage = (window, tabId = "") => shell.findTab(tabId) ?? findPageIn(window) ?? window;
	shell.onShortcut(isMac ? "Cmd+Option+I" : "Ctrl+Shift+I", (window, tabId) => {
		toggleDevTools(shell, findPage(window, tabId));
	});
	shell.onShortcut("CmdOrCtrl+R", (window, tabId) => void findPage(window, tabId).reload());
}
function toggleDevTools(shell, page) {
	// In packaged builds the tools stay closed for the program's own windows, while pages in tabs
	// can still be inspected.
	if (page instanceof AppWindow && shell.isPackaged) return;
	(page instanceof AppWindow ? page.toggleDevTools() : shell.toggleDevTools(page)).catch((error) => console.error("The developer tools did not open", error));
}
// main/start/start-services.ts
/** Makes all services and joins them to the desktop. To load this file takes a while. */
async function startServices(shell, { findMainWindow, reveal }) {
	// Made first, because the runtime gets it as the place where integrations open their tabs.
	const collectionBrowser = createCollectionBrowser(shell, findMainWindow);
	startMainRuntime({
		tabs: collectionBrowser,
		revealMainWindow: reveal,
		chooseFolder: (question) => shell.chooseFolder(question),
		fetchTrustingSystem: (url, request) => shell.fetchTrustingSystem(url, request),
		openExternal: (address) => shell.openExternal(address),
		openPath: (file) => shell.openPath(file),
		openStore: (name, options) => shell.openStore(name, options),
		printers: () => shell.printers(),
		printPdf: (file) => shell.printPdf(file),
		removeSession: (id) => shell.removeSession(id)
	});
	joinRecords(shell, findMainWindow);
	// restoreAgentAccess and serveRendererRpc are handed over uncalled, so the caller chooses the
	// moment for each.
	return {
		collectionBrowser,
		flagOverrides: createFeatureFlagOverrides({
			enabled: !shell.isPackaged,
			store: await shell.openStore("dev-feature-flags")
		}),
		restoreAgentAccess,
		serveRendererRpc
	};
}
/** Brings back what the user has switched on for agents and terminals. Never fails. */
async function restoreAgentAccess() {
	// Done whether or not the MCP server is switched on.
	await refreshCliWrapper();
	const orgId = settings.get("mcpOrgId");
	// The server runs for one organisation, so both the switch and an id are needed.
	if (!settings.get("mcpEnabled") || !orgId) return;
	try {
		await runMain(MCPServerService.use((mcp) => mcp.startForOrg(orgId)));
	} catch (error) {
		console.error("Failed to restore MCP server", error);
	}
}
var peerMessageFormat = object({ accountID: string() });
/** Lets the sync nodes of pages and of this process talk to each other. */
function joinRecords({ ipc }, findMainWindow) {
	ipc.onPort(syncPeerChannel, (_window, message, port) => {
		console.log("[JazzPeerMain] Received renderer peer message", { hasPort: true });
		// Throws for a message without a text accountID, and the port is then not handed on.
		const { accountID } = peerMessageFormat.parse(message);
		runMain(MainJazzClient.use((jazz) => jazz.acceptPage(port, accountID)));
	});
	ipc.on("jazz-peer-debug", (_window, event) => console.log("[JazzPeerRenderer]", event));
	onShutdown("runs", "edits in the window", async () => {
		const window = findMainWindow();
		// A minimised window still has a live page with edits in it. The optional call covers a
		// page that has not defined finishEdits, and awaiting it holds this shutdown step until
		// the page has answered.
		if (window?.isVisible || window?.isMinimized) await window.evaluate("window.finishEdits?.()");
	});
	stopImportsAtEnd();
	onShutdown("runs", "documents on their way to a destination", finishSends);
	// Registered under "data", apart from the steps under "runs", which may still write records.
	onShutdown("data", "the synchronised records", () => runMain(MainJazzClient.use((jazz) => jazz.close)));
}
export { startServices };

//# sourceMappingURL=start-services-D94tEm5m.js.map
