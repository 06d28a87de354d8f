(function() {
	// bridge/browser-keys.ts
	var isMac = navigator.platform.startsWith("Mac");
	/** With Ctrl or Command: editing, zoom and closing the window. */
	var allowedCommands = new Set("a c v x y z + - = 0 w arrowleft arrowright arrowup arrowdown home end backspace delete insert enter".split(" "));
	var browserKeys = /* @__PURE__ */ new Set([
		"F1",
		"F3",
		"F5",
		"F6",
		"F7",
		"F12",
		"BrowserHome",
		"BrowserSearch"
	]);
	/** True for keys by which a browser opens tabs, its history, its menu and the like. */
	function isBrowserCommand({ key, ctrlKey, metaKey, altKey }) {
		if (browserKeys.has(key)) return true;
		if (ctrlKey && altKey) return false;
		if (altKey && !isMac) return /^([a-z]|home)$/i.test(key);
		return (isMac ? metaKey : ctrlKey) && !allowedCommands.has(key.toLowerCase());
	}
	var holdBack = (event) => {
		if (isBrowserCommand(event)) event.preventDefault();
	};
	window.addEventListener("keydown", () => {
		window.removeEventListener("keydown", holdBack);
		window.addEventListener("keydown", holdBack);
	}, true);
	window.addEventListener("contextmenu", (event) => {
		if (!(event.target instanceof Element && event.target.closest("input, textarea, [contenteditable=\"true\"]")) && getSelection()?.isCollapsed !== false) event.preventDefault();
	});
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
	// bridge/shell-connection.ts
	var socket = new WebSocket(shellSocketUrl);
	var opened = new Promise((resolve) => socket.addEventListener("open", resolve, { once: true }));
	var calls = /* @__PURE__ */ new Map();
	var ports = /* @__PURE__ */ new Map();
	var listeners = /* @__PURE__ */ new Map();
	/** Events that came before anyone listened. */
	var keptEvents = /* @__PURE__ */ new Map();
	var lastId = 0;
	function send(frame) {
		if (socket.readyState === WebSocket.CONNECTING) opened.then(() => socket.send(frame));
		else socket.send(frame);
	}
	socket.addEventListener("message", ({ data }) => {
		const frame = decodeFrame(data);
		const { kind, id, body } = frame;
		if (kind === "result") calls.get(id)?.resolve(body ? JSON.parse(body) : void 0);
		else if (kind === "error") calls.get(id)?.reject(new Error(body));
		else if (kind === "event") receiveEvent(id, JSON.parse(body));
		else if (kind === "close-port") ports.get(id)?.close();
		else ports.get(id)?.postMessage(decodePortMessage(frame));
		if (kind === "result" || kind === "error") calls.delete(id);
		if (kind === "close-port") ports.delete(id);
	});
	/** Calls the handler of a channel in the main process. */
	function invoke(channel, ...parameters) {
		const id = String(++lastId);
		const call = Promise.withResolvers();
		calls.set(id, call);
		send(encodeFrame("call", id, JSON.stringify([channel, ...parameters])));
		return call.promise;
	}
	/** Tells the main process something that needs no answer. */
	function notify(channel, ...parameters) {
		send(encodeFrame("event", channel, JSON.stringify(parameters)));
	}
	/** Listens to events of the main process, also to those that came before; the returned function ends that. */
	function listen(channel, listener) {
		const channelListeners = listeners.get(channel) ?? /* @__PURE__ */ new Set();
		listeners.set(channel, channelListeners.add(listener));
		for (const parameters of keptEvents.get(channel) ?? []) listener(...parameters);
		keptEvents.delete(channel);
		return () => void channelListeners.delete(listener);
	}
	function receiveEvent(channel, parameters) {
		const channelListeners = listeners.get(channel);
		if (channelListeners?.size) for (const listener of channelListeners) listener(...parameters);
		else keptEvents.set(channel, [...keptEvents.get(channel) ?? [], parameters].slice(-100));
	}
	/** Hands a port to the main process: what arrives here goes there, and back. */
	function postPort(channel, message, port) {
		const id = String(++lastId);
		ports.set(id, port);
		send(encodeFrame("open-port", id, JSON.stringify([channel, message])));
		port.addEventListener("message", ({ data }) => send(encodePortMessage(id, data)));
		port.addEventListener("close", () => send(encodeFrame("close-port", id)));
		port.start();
	}
	// bridge/opened-files.ts
	var callbacks = /* @__PURE__ */ new Set();
	var taken = [];
	/** The main process keeps opened documents until a page that listens takes them. */
	async function deliver() {
		if (callbacks.size === 0) return;
		taken.push(...await invoke("file-opened:take"));
		if (callbacks.size === 0) return;
		const files = taken;
		taken = [];
		for (const file of files) for (const callback of callbacks) callback(file);
	}
	listen("file-opened", () => void deliver());
	function onFileOpened(callback) {
		callbacks.add(callback);
		deliver();
		return () => void callbacks.delete(callback);
	}
	// bridge/drag-out.ts
	var expected;
	var prepared;
	var startDrag = ({ files }) => {
		expected = files.map(({ fileName, data }) => `${fileName} ${data.length}`).join("\n");
		if (prepared?.key === expected) return;
		notify("ondragstart", { files: files.map(({ fileName, data }) => ({
			fileName,
			data: data.toBase64()
		})) });
	};
	window.addEventListener("shell:drag-files", (event) => {
		if (expected) prepared = {
			key: expected,
			files: event.detail
		};
	});
	window.addEventListener("pointerdown", () => expected = void 0, true);
	window.addEventListener("dragstart", (event) => {
		if (!expected) return;
		if (prepared?.key !== expected || !event.dataTransfer) {
			event.preventDefault();
			return;
		}
		event.dataTransfer.effectAllowed = "copy";
		for (const file of prepared.files) event.dataTransfer.items.add(file);
	});
	window.addEventListener("dragend", () => prepared = void 0);
	// bridge/shell-page.ts
	/** No event tells that a window was moved. */
	var moveCheckMs = 500;
	var setup = {
		menu: [],
		shortcuts: []
	};
	var menuListeners = /* @__PURE__ */ new Set();
	listen("shell:setup", (next) => {
		setup = next;
		for (const listener of menuListeners) listener(setup.menu);
	});
	/** The part of the bridge that belongs to the shell. */
	var shellPageApi = {
		onMenuChanged(listener) {
			menuListeners.add(listener);
			listener(setup.menu);
			return () => void menuListeners.delete(listener);
		},
		runMenuItem: (id) => notify("shell:command", id, focusedTab()),
		onLinkNotOpened: (listener) => listen("shell:link-not-opened", listener),
		startDrag,
		getPathForFile: async (file) => {
			const key = `shellFile${crypto.randomUUID()}`;
			Object.defineProperty(window, key, {
				value: file,
				configurable: true
			});
			try {
				return await invoke("shell:file-path", key);
			} finally {
				Reflect.deleteProperty(window, key);
			}
		}
	};
	/** The vendor page whose picture has the focus. */
	function focusedTab() {
		return document.activeElement?.closest("[data-tab-id]")?.dataset.tabId;
	}
	function isPressed(shortcut, event) {
		return event.key.toLowerCase() === shortcut.key && event.ctrlKey === shortcut.control && event.metaKey === shortcut.meta && event.shiftKey === shortcut.shift && event.altKey === shortcut.alt;
	}
	window.addEventListener("keydown", (event) => {
		const shortcut = setup.shortcuts.find((candidate) => isPressed(candidate, event));
		if (!shortcut) return;
		event.preventDefault();
		event.stopImmediatePropagation();
		if (!event.repeat) notify("shell:command", shortcut.id, focusedTab());
	}, true);
	window.open = (url) => {
		if (url) notify("shell:open-external", new URL(url, location.href).href);
		return null;
	};
	var openLink = (event) => {
		const link = event.target instanceof Element ? event.target.closest("a[href]") : null;
		const opensNewPage = link?.target === "_blank" || event.ctrlKey || event.metaKey || event.shiftKey || event.button === 1;
		if (!link || !opensNewPage || event.defaultPrevented) return;
		event.preventDefault();
		if (link.origin !== location.origin) notify("shell:open-external", link.href);
	};
	window.addEventListener("click", openLink);
	window.addEventListener("auxclick", openLink);
	listen("shell:attention", (text) => {
		new Notification(text).addEventListener("click", () => notify("shell:attended"));
	});
	var tellFocus = () => notify("shell:focus", document.hasFocus());
	window.addEventListener("focus", tellFocus);
	window.addEventListener("blur", tellFocus);
	tellFocus();
	var tellBounds = () => notify("shell:bounds");
	var place = `${screenX},${screenY}`;
	window.addEventListener("resize", tellBounds);
	document.addEventListener("visibilitychange", tellBounds);
	setInterval(() => {
		const next = `${screenX},${screenY}`;
		if (next !== place) tellBounds();
		place = next;
	}, moveCheckMs);
	var darkness = matchMedia("(prefers-color-scheme: dark)");
	darkness.addEventListener("change", () => notify("shell:dark", darkness.matches));
	notify("shell:dark", darkness.matches);
	document.addEventListener("DOMContentLoaded", () => {
		tellBounds();
		notify("shell:ready");
	});
	// main/rpc/shared/bridge.ts
	/** What the main process, the bridge script and the pages agree on. */
	var rpcChannel = "quillkite:orpc";
	var syncPeerChannel = "jazz-peer";
	// bridge/index.ts
	var api = {
		...shellPageApi,
		getAppVersion: () => invoke("get-app-version"),
		getAppInfo: () => invoke("get-app-info"),
		logJazzPeerDebug: (payload) => notify("jazz-peer-debug", payload),
		onFileOpened,
		onOpenFeatureFlags: (callback) => listen("open-feature-flags", callback),
		getPendingAuthCredentials: () => invoke("auth-credentials:get-pending"),
		acknowledgeAuthCredentials: (accountID) => invoke("auth-credentials:acknowledge", accountID),
		onAuthCredentialsAvailable: (callback) => listen("auth-credentials-available", callback)
	};
	Object.assign(window, { api });
	window.addEventListener("message", ({ source, data, ports: [port] }) => {
		if (source !== window || !port) return;
		if (data?.type === "quillkite:start-orpc-client") postPort(rpcChannel, null, port);
		if (data?.type !== "quillkite:jazz-peer-bridge") return;
		console.log("[JazzPeerPreload] Forwarding renderer port to main", { hasPort: true });
		postPort(syncPeerChannel, data.message, port);
	});
})();
