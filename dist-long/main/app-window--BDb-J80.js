import { EventEmitter, once } from "node:events";
import { isDeepStrictEqual } from "node:util";
// shell/protocol.ts
/** The browser itself or one of its pages: commands, and events under the protocol's names. */
var DevToolsSession = class extends EventEmitter {
	connection;
	id;
	constructor(connection, id) {
		super();
		this.connection = connection;
		this.id = id;
		this.setMaxListeners(0);
	}
	/** The page ended because its browser died. */
	get hasLostBrowser() {
		return this.connection.hasDied;
	}
	/** For commands that pages may not give. */
	get browser() {
		return this.connection.browser;
	}
	send(method, ...[params]) {
		return this.connection.send(method, params ?? {}, this.id);
	}
	/**
	* For commands whose answer nobody needs. A page that waits at its start answers some only once it runs,
	* and one that closes answers none.
	*/
	tell(method, ...params) {
		this.send(method, ...params).catch(() => void 0);
	}
	/** Another session of the same browser, as events name them. */
	sibling(id) {
		return this.connection.session(id);
	}
	/** Ends this session; others of the same page go on. */
	async detach() {
		await this.connection.browser.send("Target.detachFromTarget", { sessionId: this.id });
	}
};
/** Reading a larger one would hold up everything else for seconds, and above half a gigabyte it does not fit a text. */
var maxMessageBytes = 1e8;
/** DevTools protocol over the browser's two pipes: JSON texts that end with a zero byte. */
var DevToolsConnection = class {
	browser = new DevToolsSession(this);
	output;
	sessions = /* @__PURE__ */ new Map();
	pending = /* @__PURE__ */ new Map();
	lastId = 0;
	isClosed = false;
	/** Set by who ends the browser. */
	isEnding = false;
	hasDied = false;
	constructor(output, input) {
		this.output = output;
		output.on("error", () => void 0);
		let parts = [];
		let size = 0;
		const add = (part) => {
			parts.push(part);
			size += part.length;
			if (size > maxMessageBytes) parts = [...parts.slice(0, 1), ...parts.slice(-2)];
		};
		input.on("data", (chunk) => {
			let start = 0;
			for (let end = chunk.indexOf(0); end >= 0; end = chunk.indexOf(0, start)) {
				add(chunk.subarray(start, end));
				const text = Buffer.concat(parts).toString();
				try {
					if (size > maxMessageBytes) this.refuse(text);
					else this.receive(JSON.parse(text), size);
				} catch (error) {
					console.error("An event of a page was not taken", error);
				}
				parts = [];
				size = 0;
				start = end + 1;
			}
			add(chunk.subarray(start));
		});
		input.once("close", () => this.end());
	}
	session(id) {
		const session = this.sessions.get(id) ?? new DevToolsSession(this, id);
		this.sessions.set(id, session);
		return session;
	}
	send(method, params, sessionId) {
		if (this.isClosed) return Promise.reject(/* @__PURE__ */ new Error(`${method}: the browser has ended`));
		return new Promise((resolve, reject) => {
			const id = ++this.lastId;
			this.pending.set(id, {
				method,
				resolve,
				reject
			});
			this.output.write(`${JSON.stringify({
				id,
				method,
				params,
				sessionId
			})}\0`);
		});
	}
	receive({ id, sessionId, method, params, result, error }, bytes = 0) {
		if (id !== void 0) {
			const command = this.pending.get(id);
			this.pending.delete(id);
			if (error) command?.reject(/* @__PURE__ */ new Error(`${command.method}: ${error.message}`));
			else command?.resolve(result);
			return;
		}
		const session = sessionId ? this.session(sessionId) : this.browser;
		if (method) {
			session.emit(method, params);
			session.emit("event", method, params, bytes);
		}
		if (method === "Target.detachedFromTarget") this.detach(params.sessionId);
	}
	/** Only pages make messages too large. */
	refuse(text) {
		const id = /^\{"id":(\d+)/.exec(text)?.[1];
		const sessionId = /"sessionId":"(\w+)"\}$/.exec(text)?.[1];
		if (id) this.receive({
			id: Number(id),
			error: { message: "The answer of the page is too large" }
		});
		else if (sessionId) this.session(sessionId).tell("Page.crash");
	}
	detach(sessionId) {
		const session = this.sessions.get(sessionId);
		this.sessions.delete(sessionId);
		session?.emit("detached");
	}
	end() {
		this.isClosed = true;
		this.hasDied = !this.isEnding;
		for (const { method, reject } of this.pending.values()) reject(/* @__PURE__ */ new Error(`${method}: the browser has ended`));
		this.pending.clear();
		for (const id of this.sessions.keys()) this.detach(id);
	}
};
/** Runs a script as if the user had asked for it: some things pages may do only then. */
async function evaluate(session, expression, contextId) {
	const { result, exceptionDetails } = await session.send("Runtime.evaluate", {
		expression,
		contextId,
		awaitPromise: true,
		returnByValue: true,
		userGesture: true
	});
	if (exceptionDetails) throw new Error(exceptionDetails.exception?.description ?? exceptionDetails.text);
	return result.value;
}
// shell/page-files.ts
/** Asks with the browser's dialog. Nothing chosen gives an empty list. */
async function chooseFiles(page, { extensions, multiple }) {
	const accept = JSON.stringify(extensions.map((extension) => `.${extension}`).join());
	const { result } = await page.send("Runtime.evaluate", {
		expression: `new Promise((resolve) => {
      const input = Object.assign(document.createElement('input'), { type: 'file', accept: ${accept}, multiple: ${multiple} });
      input.addEventListener('change', () => resolve([...input.files]));
      input.addEventListener('cancel', () => resolve([...input.files]));
      input.click();
    })`,
		awaitPromise: true,
		userGesture: true
	});
	if (!result.objectId) return [];
	const { result: files } = await page.send("Runtime.getProperties", {
		objectId: result.objectId,
		ownProperties: true
	});
	const ids = files.filter(({ name }) => /^\d+$/.test(name)).map(({ value }) => value?.objectId);
	return Promise.all(ids.map((id) => findFilePath(page, id)));
}
/** Empty for a file that a script has made. */
async function findFilePath(page, objectId) {
	if (!objectId) return "";
	const { path } = await page.send("DOM.getFileInfo", { objectId });
	return path;
}
/** Gives the bridge script the files that the next drag takes along. A page cannot read files by their path. */
async function prepareDrag(page, files) {
	const { result } = await page.send("Runtime.evaluate", { expression: `Object.assign(document.createElement('input'), { type: 'file', multiple: true })` });
	const { objectId = "" } = result;
	await page.send("DOM.setFileInputFiles", {
		files: [...files],
		objectId
	});
	await page.send("Runtime.callFunctionOn", {
		objectId,
		functionDeclaration: `function () { dispatchEvent(new CustomEvent('shell:drag-files', { detail: this.files })) }`
	});
}
// shell/shared/frames.ts
function encodeFrame(kind, id, body = "") {
	return `${kind} ${id}\n${body}`;
}
function decodeFrame(frame) {
	const space = frame.indexOf(" ");
	const end = frame.indexOf("\n", space);
	return {
		kind: frame.slice(0, space),
		id: frame.slice(space + 1, end),
		body: frame.slice(end + 1)
	};
}
/** Text stays as it is, since quoting megabytes once more costs time. Everything else must be JSON. */
function encodePortMessage(id, message) {
	return typeof message === "string" ? encodeFrame("text", id, message) : encodeFrame("json", id, JSON.stringify(message));
}
function decodePortMessage({ kind, body }) {
	return kind === "text" ? body : JSON.parse(body);
}
// shell/app-window.ts
/** Moves of a window are noticed up to half a second later. */
var ownChangeMs = 1e3;
/**
* A window for our pages. Hiding it ends its page and showing it opens the page anew, so what it shows must lie in the
* main process or in the pages' storage. A window that the user has closed can be shown again, too.
*/
var AppWindow = class extends EventEmitter {
	options;
	openPage;
	sockets = /* @__PURE__ */ new Set();
	session;
	opening;
	/** Events for a page that is still loading. */
	waitingFrames = [];
	placement;
	ownChangeUntil = 0;
	lastChange = Promise.resolve();
	state = "new";
	minimized = false;
	focused = false;
	constructor(options, openPage) {
		super();
		this.options = options;
		this.openPage = openPage;
		const [width, height] = options.size;
		const [x, y] = options.position ?? [];
		this.placement = {
			x,
			y,
			width,
			height
		};
	}
	get isClosed() {
		return this.state === "closed";
	}
	get isVisible() {
		return this.state === "open" && !this.minimized;
	}
	get isMinimized() {
		return this.minimized;
	}
	get isFocused() {
		return this.focused;
	}
	/** The last known ones while the window is hidden. */
	get bounds() {
		return {
			x: 0,
			y: 0,
			width: 0,
			height: 0,
			...this.placement
		};
	}
	async show({ focus = true } = {}) {
		if (this.session) {
			if (focus) await this.focus();
			return;
		}
		this.opening ??= this.open(focus).finally(() => this.opening = void 0);
		await this.opening;
	}
	async hide() {
		await this.end("hidden");
	}
	async close() {
		if (this.isClosed) return;
		await this.end("closed");
	}
	async focus() {
		if (this.minimized) await this.restore();
		await this.page.send("Page.bringToFront");
	}
	async restore() {
		await this.changeWindow({ windowState: "normal" });
		this.minimized = false;
	}
	async maximize() {
		await this.changeWindow({ windowState: "maximized" });
	}
	async setBounds(bounds) {
		this.placement = {
			...this.placement,
			...bounds
		};
		if (!this.session) return;
		const { x: left, y: top, width, height } = bounds;
		await this.changeWindow({
			left,
			top,
			width,
			height
		});
	}
	/** When the browser has died, the page opens in another one. */
	async reload() {
		if (this.session) await this.session.send("Page.reload", {});
		else await this.show();
	}
	/** Opens the browser's developer tools for the page, or closes them. */
	async toggleDevTools() {
		const { browser } = this.page;
		const { targetInfo } = await this.page.send("Target.getTargetInfo", {});
		const { targetId: tools } = await browser.send("Target.getDevToolsTarget", { targetId: targetInfo.targetId });
		if (tools) await browser.send("Target.closeTarget", { targetId: tools });
		else await browser.send("Target.openDevTools", { targetId: targetInfo.targetId });
	}
	/** Runs a script in the page and gives its result, which must be JSON. */
	async evaluate(script) {
		return evaluate(this.page, script);
	}
	/** Asks the user for files. Nothing chosen gives an empty list. */
	async chooseFiles(question) {
		return chooseFiles(this.page, question);
	}
	/** The next drag out of the page carries these files. They must stay until the other program has copied them. */
	async prepareDrag(files) {
		await prepareDrag(this.page, files);
	}
	/** Sends an event to the bridge script of the page. */
	send(channel, ...parameters) {
		const frame = encodeFrame("event", channel, JSON.stringify(parameters));
		if (this.sockets.size === 0 && this.state === "open") this.waitingFrames.push(frame);
		for (const socket of this.sockets) socket.send(frame);
	}
	/** For the shell: each document that the window shows opens a socket of its own. */
	addSocket(socket) {
		this.sockets.add(socket);
		socket.once("close", () => this.sockets.delete(socket));
		for (const frame of this.waitingFrames.splice(0)) socket.send(frame);
	}
	/** For the shell: the path of the file in a global variable of the page. */
	async findFilePath(variable) {
		const { result } = await this.page.send("Runtime.evaluate", { expression: `window[${JSON.stringify(variable)}]` });
		return findFilePath(this.page, result.objectId);
	}
	/** For the shell: the page tells that its window may have moved, changed its size or been minimized. */
	async readBounds() {
		const { lastChange } = this;
		await lastChange;
		const { bounds } = await this.page.send("Browser.getWindowForTarget", {});
		if (lastChange !== this.lastChange) return;
		this.minimized = bounds.windowState === "minimized";
		const { left = 0, top = 0, width = 0, height = 0 } = bounds;
		const [minWidth, minHeight] = this.options.minSize ?? [0, 0];
		const next = {
			x: left,
			y: top,
			width: Math.max(width, minWidth),
			height: Math.max(height, minHeight)
		};
		const byUser = Date.now() > this.ownChangeUntil;
		if (!this.minimized && (next.width > width || next.height > height)) await this.setBounds(next);
		else if (this.minimized || isDeepStrictEqual(next, this.placement)) return;
		this.placement = next;
		this.emit("bounds-changed", next, byUser);
	}
	/** For the shell: the page tells that its window got or lost the focus. */
	setFocused(focused) {
		if (this.focused === focused) return;
		this.focused = focused;
		this.emit(focused ? "focus" : "blur");
	}
	/** Fails while the window is hidden or closed. */
	get page() {
		if (!this.session) throw new Error(`The window of ${this.options.page} is not open`);
		return this.session;
	}
	async open(focus) {
		const { session, start } = await this.openPage(this, this.placement, focus);
		this.session = session;
		this.state = "open";
		session.once("detached", () => this.pageEnded(session.hasLostBrowser));
		session.on("Inspector.targetCrashed", () => this.emit("crashed", "crashed"));
		session.on("Page.javascriptDialogOpening", () => {
			if (this.state !== "open") session.send("Page.handleJavaScriptDialog", { accept: true }).catch(() => void 0);
		});
		this.setBounds(this.placement).catch((error) => console.warn(error));
		start().catch((error) => console.warn("A window closed while it opened", error));
	}
	/** Ends the page. Waits for the window to be gone, so that it can be opened again. */
	async end(state) {
		await this.opening;
		const { session } = this;
		this.state = state;
		if (!session) {
			if (state === "closed") this.emit("closed");
			return;
		}
		const gone = once(session, "detached");
		await session.send("Page.close").catch(() => void 0);
		await gone;
	}
	pageEnded(hasLostBrowser) {
		this.session = void 0;
		this.waitingFrames = [];
		this.minimized = false;
		this.setFocused(false);
		if (this.state === "open" && hasLostBrowser) {
			this.state = "hidden";
			this.emit("crashed", "browser-ended");
			return;
		}
		if (this.state === "open") this.state = "closed";
		if (this.state === "closed") this.emit("closed");
	}
	async changeWindow(bounds) {
		this.ownChangeUntil = Date.now() + ownChangeMs;
		const { page } = this;
		const change = page.send("Browser.getWindowForTarget", {}).then(({ windowId }) => page.send("Browser.setWindowBounds", {
			windowId,
			bounds
		}));
		this.lastChange = change.catch(() => void 0);
		await change;
	}
};
export { encodePortMessage as a, encodeFrame as i, decodeFrame as n, DevToolsConnection as o, decodePortMessage as r, evaluate as s, AppWindow as t };

//# sourceMappingURL=app-window--BDb-J80.js.map