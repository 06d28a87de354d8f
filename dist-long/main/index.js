import { access, copyFile, lstat, mkdir, mkdtemp, open, readFile, rename, rm, stat, statfs, writeFile } from "node:fs/promises";
import path from "node:path";
import { _ as openLogFolder, a as getDownloadedUpdateVersion, b as noBrowserText, c as runUpdateCheck, d as onShutdown, f as shutdownApp, m as closeFileLogging, n as refreshCliWrapper, o as initAutoUpdater, s as installUpdateNow, u as watchProgram, v as startFileLogging, y as findBrowser } from "./cli-access-2CEWesDJ.js";
import { _ as setSyncServerOverride, a as menuText, b as userDataFolder, c as setPluginDirectoryOverride, d as settings, g as setServiceAddresses, i as languageEvents, n as import_websocket_server, p as openStore, u as openSettings, v as version, x as userDataParameters, y as createUserDataFolder } from "./wrapper-DAnMthsX.js";
import { fork, spawn } from "node:child_process";
import { EventEmitter, once } from "node:events";
import { setTimeout as setTimeout$1 } from "node:timers/promises";
import { isDeepStrictEqual } from "node:util";
import os, { homedir, tmpdir } from "node:os";
import { fileURLToPath, pathToFileURL } from "node:url";
import { In as object, Yn as string, lr as url, t as getErrorMessage } from "./error-message-BTbdSd9O.js";
import { constants as constants$1, createWriteStream, existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from "node:fs";
import { createCipheriv, createDecipheriv, createHash, randomBytes, randomUUID, verify } from "node:crypto";
import { Readable, Transform } from "node:stream";
import { pipeline } from "node:stream/promises";
import { createServer, request } from "node:http";
import { Agent, request as request$1 } from "node:https";
import tls from "node:tls";
import { a as encodePortMessage, i as encodeFrame, n as decodeFrame, o as DevToolsConnection, r as decodePortMessage, s as evaluate, t as AppWindow } from "./app-window--BDb-J80.js";
import { MessageChannel } from "node:worker_threads";
import { connect as connect$1, createServer as createServer$1 } from "node:net";
// main/start/deep-links.ts
/** Web pages reach the program by addresses that begin with it. */
var scheme = "quillkite";
/** Sign-in credentials stay here until the page has taken them over, so a page that is still loading misses none. */
var pendingAuthCredentials;
function getPendingAuthCredentials() {
	return pendingAuthCredentials ?? null;
}
function acknowledgeAuthCredentials(accountID) {
	if (pendingAuthCredentials?.accountID !== accountID) return;
	pendingAuthCredentials = void 0;
	console.log("[Deep Link] Renderer acknowledged auth credentials");
}
function findDeepLinkArgument(argv) {
	return argv.find((argument) => argument.toLowerCase().startsWith(`${scheme}://`));
}
/** The query may hold secrets. */
function redactDeepLink(url) {
	return url.includes("?") ? `${url.slice(0, url.indexOf("?"))}?[REDACTED]` : url;
}
function isAuthCredentials(value) {
	const { accountID, accountSecret } = value ?? {};
	return typeof accountID === "string" && accountID.startsWith("co_") && typeof accountSecret === "string";
}
/** Fails on a text that is no URL and on broken JSON. */
function parseAuthDeepLink(url) {
	const { protocol, host, pathname, searchParams } = new URL(url);
	if (protocol !== `quillkite:` || !`${host}${pathname}/`.startsWith("auth/")) return null;
	const text = searchParams.get("credentials");
	if (!text) return null;
	const value = JSON.parse(text);
	return isAuthCredentials(value) ? {
		accountID: value.accountID,
		accountSecret: value.accountSecret
	} : null;
}
/** Takes an address of our scheme. Works before there is a window, too: its page asks for what is pending. */
function handleDeepLink(url, window) {
	console.log("[Deep Link] Received URL:", redactDeepLink(url));
	try {
		const credentials = parseAuthDeepLink(url);
		if (credentials) queueAuthCredentials(credentials, window);
	} catch (error) {
		console.error("[Deep Link] Failed to parse auth credentials:", error instanceof Error ? error.name : "Error");
	}
}
function queueAuthCredentials(credentials, window) {
	pendingAuthCredentials = credentials;
	console.log("[Deep Link] Auth credentials queued for renderer");
	window?.send("auth-credentials-available");
}
// main/start/development.ts
/** Choices of a developer, made in the environment, for a program that runs from its sources. */
function applyDevelopmentEnvironment() {
	const { QUILLKITE_DEV_JAZZ_PEER: syncServer } = process.env;
	if (syncServer) setSyncServerOverride(syncServer);
	const { QUILLKITE_DEV_PLUGIN_DIR: pluginDirectory } = process.env;
	if (pluginDirectory) setPluginDirectoryOverride(pluginDirectory);
	const { QUILLKITE_DEV_ACCOUNT_ID: accountID = "", QUILLKITE_DEV_ACCOUNT_SECRET: accountSecret = "" } = process.env;
	if (accountID.startsWith("co_") && accountSecret) queueAuthCredentials({
		accountID,
		accountSecret
	});
	else if (accountID || accountSecret) console.warn("[Dev Auth] Set both QUILLKITE_DEV_ACCOUNT_ID (co_...) and QUILLKITE_DEV_ACCOUNT_SECRET to enable startup authentication");
}
// main/start/local-services.ts
var answerSchema = object({
	syncServer: string(),
	webApi: string(),
	sharedSecretsId: string()
});
/** Several times what they take. The pages wait for the addresses, so the first start ever has more patience. */
var limitsMs = {
	firstStart: 15e3,
	laterStart: 5e3
};
var longestPauseMs = 3e4;
/**
* Runs the maker's services in their small local form, in a process that ends with this one. Whenever that process ends
* by itself, as on a full disk, another one takes its place. `onAnswer` hears of each where it answers.
*/
function keepLocalServices(script, folder, onAnswer) {
	const quitting = new AbortController();
	let services = fork(script, [folder]);
	let exited = once(services, "exit");
	onShutdown("services", "the local services", async () => {
		quitting.abort();
		if (services.connected) services.disconnect();
		await exited;
	});
	const keep = async () => {
		let pauseMs = 500;
		for (;;) {
			services.once("message", (message) => {
				pauseMs = 500;
				onAnswer(answerSchema.parse(message));
			});
			const [exitCode] = await exited;
			if (quitting.signal.aborted) return;
			console.error(`The local services ended with code ${exitCode} and start again in ${pauseMs / 1e3} s`);
			await setTimeout$1(pauseMs, void 0, { signal: quitting.signal });
			pauseMs = Math.min(pauseMs * 2, longestPauseMs);
			services = fork(script, [folder]);
			exited = once(services, "exit");
		}
	};
	keep().catch((error) => {
		if (!quitting.signal.aborted) console.error("The local services are not started again", error);
	});
}
/**
* They answer where they did the last time, so nobody has to wait for services that start slowly. `onMoved` hears when
* they answer elsewhere after all.
*/
async function findLocalServices(script, folder, onMoved) {
	const file = path.join(folder, "addresses.json");
	let current;
	const starting = new Promise((resolve) => {
		keepLocalServices(script, folder, (answer) => {
			writeFile(file, JSON.stringify(answer)).catch((error) => console.warn("The addresses of the local services were not kept", error));
			resolve(answer);
			if (!current || isDeepStrictEqual(answer, current)) return;
			current = answer;
			onMoved(answer);
		});
	});
	const known = await readFile(file, "utf8").then((text) => answerSchema.parse(JSON.parse(text))).catch(() => void 0);
	const giveUp = async () => {
		await setTimeout$1(known ? limitsMs.laterStart : limitsMs.firstStart, void 0, { ref: false });
		if (!current) console.warn("The program is offline until the local services have started");
		return known ?? { syncServer: "ws://127.0.0.1:1" };
	};
	current = await Promise.race([starting, giveUp()]);
	return current;
}
/**
* Those that the environment names, else local ones. `program` is the folder of the built program. `onMoved` hears when
* local ones answer elsewhere after all, and whoever had asked before looks for them in the wrong place.
*/
async function findServices(program, onMoved) {
	const { QUILLKITE_SYNC_SERVER_URL: syncServer, QUILLKITE_API_BASE_URL: webApi, QUILLKITE_SHARED_SECRETS_ID: sharedSecretsId } = process.env;
	if (syncServer) return {
		syncServer,
		webApi,
		sharedSecretsId
	};
	const script = path.join(program, "services", "index.js");
	const complete = (local) => webApi ? {
		...local,
		webApi
	} : local;
	const takeMoved = (local) => {
		setServiceAddresses(Promise.resolve(complete(local)));
		onMoved();
	};
	return complete(await findLocalServices(script, path.join(userDataFolder, "services"), takeMoved));
}
// main/rpc/scripts/cli-server-control.ts
/** Starts and stops the one server, each call after the one before. */
function createCliServerControl(start) {
	let server;
	let lastChange = Promise.resolve();
	const inTurn = (change) => {
		lastChange = lastChange.catch(() => void 0).then(change);
		return lastChange;
	};
	return {
		/** Fails when the server cannot start; the next call tries again. */
		startCliServer: () => inTurn(async () => {
			server ??= await start();
		}),
		stopCliServer: () => inTurn(async () => {
			const running = server;
			server = void 0;
			await running?.close();
		})
	};
}
// main/start/reload-pauses.ts
var pausesMs = [
	0,
	1e3,
	5e3,
	2e4,
	6e4
];
var calmAfterMs = 3e5;
/**
* How long to wait before a page that died is loaded again: not at all at first, and longer each time
* when it dies again and again, until it has lived for five minutes.
*/
function createReloadPauses(now = Date.now) {
	let deaths = 0;
	let lastDeathAt = -1e400;
	return () => {
		if (now() - lastDeathAt > calmAfterMs) deaths = 0;
		lastDeathAt = now();
		return pausesMs[Math.min(deaths++, pausesMs.length - 1)] ?? 0;
	};
}
// main/start/main-window.ts
/** Keeps the one main window: opens it when needed, and brings its page back when that dies. */
function createMainWindowKeeper(shell, updater) {
	let current;
	let creation;
	/** What belonged to the window before must have ended before the next one starts its own. */
	let closing = Promise.resolve();
	let services;
	/** What pages call while they load waits. */
	const useServices = () => services ??= import("./start-services-D94tEm5m.js").then((module) => module.startServices(shell, {
		findMainWindow,
		reveal
	}));
	shell.once("browser-starting", () => void useServices().catch(() => void 0));
	async function createMainWindow() {
		await closing;
		const size = settings.get("mainWindowSize") ?? [1360, 900];
		const window = await shell.openWindow({
			page: "",
			size,
			minSize: [900, 500]
		});
		keepInSight(shell, window).catch(ignoreClosedWindow);
		const cliServerControl = createCliServerControl(async () => {
			const { startCliRpcServer } = await import("./cli-rpc-server-Bvr7qE30.js");
			return startCliRpcServer(await findContext());
		});
		const findContext = async () => {
			const { collectionBrowser, flagOverrides } = await useServices();
			return {
				cliServerControl,
				collectionBrowser,
				flagOverrides,
				mainWindow: window,
				shell
			};
		};
		current = {
			window,
			cliServerControl
		};
		window.once("closed", () => {
			current = void 0;
			rememberSize(window);
			closing = cliServerControl.stopCliServer();
			if (process.platform !== "darwin") shell.quit();
		});
		window.on("ready", () => {
			const classes = `'electron', 'electron-platform-${process.platform}'`;
			window.evaluate(`document.documentElement.classList.add(${classes})`).catch(ignoreClosedWindow);
		});
		if (updater) window.once("ready", () => initAutoUpdater(updater));
		const nextPauseMs = createReloadPauses();
		window.on("crashed", (reason) => {
			bringBack(window, reason, nextPauseMs()).catch((error) => {
				console.error(`Quillkite ends, as its window does not open again. ${String(error)}`);
				shell.quit();
			});
		});
		const { collectionBrowser, restoreAgentAccess, serveRendererRpc } = await useServices();
		collectionBrowser.visibility.followMainWindow(window);
		window.once("closed", serveRendererRpc(await findContext()));
		if (settings.get("cliEnabled")) await startCliServer();
		restoreAgentAccess();
		return window;
	}
	/** Never fails: without the server the window works all the same. */
	async function startCliServer() {
		try {
			await current?.cliServerControl.startCliServer();
		} catch (error) {
			console.error("The server for scripts could not start", error);
		}
	}
	const findMainWindow = () => current?.window;
	/** Opens the window when there is none; callers at the same time get the same one. */
	async function ensureMainWindow() {
		if (current) return current.window;
		creation ??= createMainWindow().finally(() => creation = void 0);
		return creation;
	}
	async function reveal() {
		await (await ensureMainWindow()).show();
	}
	/** Shows the vendor's page that asks for the user, if there is one, else the main window. */
	async function revealWhatWaits() {
		await ensureMainWindow();
		const { collectionBrowser } = await useServices();
		if (collectionBrowser.visibility.hasPendingAttention) collectionBrowser.visibility.show();
		else await reveal();
	}
	const reload = () => void current?.window.reload().catch(ignoreClosedWindow);
	return {
		findMainWindow,
		ensureMainWindow,
		reload,
		reveal,
		revealWhatWaits,
		startCliServer
	};
}
/** On a small screen the edges of a larger window would be out of reach. */
async function keepInSight(shell, window) {
	const { width, height } = window.bounds;
	if (!(await shell.displays()).some(({ workArea }) => width <= workArea.width && height <= workArea.height) && !shell.isHeadless) await window.maximize();
}
function rememberSize({ bounds: { width, height } }) {
	try {
		settings.set({ mainWindowSize: [width, height] });
	} catch (error) {
		console.warn("The size of the window is not remembered", error);
	}
}
/** Fails when the browser has died and no other one starts. */
async function bringBack(window, reason, pauseMs) {
	console.error("[Renderer] render-process-gone:", {
		reason,
		reloadsAfterMs: pauseMs
	});
	await setTimeout$1(pauseMs);
	if (window.isClosed) return;
	const reloaded = window.reload();
	await (reason === "browser-ended" ? reloaded : reloaded.catch(ignoreClosedWindow));
	const version = getDownloadedUpdateVersion();
	try {
		if (version && reason !== "clean-exit") {
			console.log("[Updater] Renderer crashed, installing downloaded update", version);
			installUpdateNow();
		} else await runUpdateCheck();
	} catch (error) {
		console.warn("[Updater] No update after the crash", error);
	}
}
function ignoreClosedWindow(error) {
	console.warn("The main window closed meanwhile", error);
}
// main/start/menu.ts
/** Sets the application's menu, and sets it anew in each language that the user chooses. */
function installMenu(options) {
	const update = () => options.shell.setMenu(createMenu(options));
	update();
	languageEvents.on("change", update);
}
function createMenu({ shell, mainWindow, openedFiles }) {
	const importDocuments = async () => {
		const window = await mainWindow.ensureMainWindow();
		for (const file of await shell.chooseFiles(window, {
			extensions: ["pdf"],
			multiple: true
		})) openedFiles.add(file);
	};
	const openFeatureFlags = async () => {
		const window = await mainWindow.ensureMainWindow();
		await window.show();
		window.send("open-feature-flags");
	};
	const featureFlags = {
		label: "Feature Flags…",
		shortcut: "CmdOrCtrl+Shift+F",
		run: logged(openFeatureFlags)
	};
	const checkUpdates = {
		label: menuText("checkUpdates"),
		run: logged(runUpdateCheck)
	};
	const openLogs = {
		label: menuText("openLogs"),
		run: logged(() => openLogFolder(shell))
	};
	const quit = {
		label: menuText("quit"),
		shortcut: "CmdOrCtrl+Q",
		run: logged(() => shell.quit())
	};
	const importItem = {
		label: menuText("importDocumentsMenu"),
		shortcut: "CmdOrCtrl+O",
		run: logged(importDocuments)
	};
	const menus = [{
		label: menuText("file"),
		items: [
			importItem,
			"separator",
			quit
		]
	}, ...shell.isPackaged ? [] : [{
		label: menuText("view"),
		items: [featureFlags]
	}]];
	return process.platform === "darwin" ? [{
		label: "Quillkite",
		items: [
			checkUpdates,
			"separator",
			openLogs
		]
	}, ...menus] : [
		...menus,
		checkUpdates,
		openLogs
	];
}
/** Nobody waits for a menu item: its failure goes to the log. */
function logged(run) {
	return () => {
		run().catch((error) => console.error("A menu item failed", error));
	};
}
// main/start/opened-files.ts
/** Documents to import, from the menu or the system. They wait here until the main window's page takes them. */
function createOpenedFiles(findMainWindow) {
	let waiting = [];
	return {
		add(file) {
			console.log("[ImportDocuments] Sending selected file to renderer", file);
			waiting.push(file);
			findMainWindow()?.send("file-opened");
		},
		take() {
			const files = waiting;
			waiting = [];
			return files;
		}
	};
}
// main/start/page-channels.ts
/** Answers what pages ask for by their bridge script, before and beside all procedures. */
function answerPages({ ipc }, { findMainWindow }, openedFiles) {
	ipc.handle("get-app-version", () => version);
	ipc.handle("get-app-info", () => ({
		appVersion: version,
		platform: process.platform,
		osVersion: os.release(),
		arch: process.arch
	}));
	ipc.handle("auth-credentials:get-pending", (window) => window === findMainWindow() ? getPendingAuthCredentials() : null);
	ipc.handle("auth-credentials:acknowledge", (window, accountID) => {
		if (window === findMainWindow()) acknowledgeAuthCredentials(accountID);
	});
	ipc.handle("file-opened:take", (window) => window === findMainWindow() ? openedFiles.take() : []);
}
// main/start/starts.ts
var enableCliSwitch = "--enable-cli";
function readWishes(argv, folder) {
	const documents = argv.map(toPath).filter((parameter) => /^(?!-|\w+:\/\/).*\.pdf$/i.test(parameter));
	return {
		deepLink: findDeepLinkArgument(argv),
		documents: documents.map((document) => path.resolve(folder, document)),
		enablesCli: argv.includes(enableCliSwitch)
	};
}
function toPath(argument) {
	try {
		return fileURLToPath(argument);
	} catch {
		return argument;
	}
}
var toParameters = ({ deepLink, documents, enablesCli }) => [
	...documents,
	...enablesCli ? [enableCliSwitch] : [],
	...deepLink ? [deepLink] : []
];
/** The first start and every later one, which hands its wishes over and ends, go the same way. */
async function carryOut({ deepLink, documents, enablesCli }, { mainWindow, openedFiles }) {
	if (deepLink) handleDeepLink(deepLink, mainWindow.findMainWindow());
	for (const document of documents) openedFiles.add(document);
	if (enablesCli) settings.set({ cliEnabled: true });
	await mainWindow.ensureMainWindow();
	if (enablesCli) await mainWindow.startCliServer();
}
/** Carries out what later starts ask for. One that comes while the program ends has it start anew. */
function receiveLaterStarts(shell, receivers) {
	const { mainWindow } = receivers;
	shell.on("second-instance", (argv, folder, metadata) => {
		const { protocolUrl } = Object(metadata);
		const wishes = readWishes([...argv, ...typeof protocolUrl === "string" ? [protocolUrl] : []], folder);
		console.log("[Deep Link] second-instance event:", {
			hasProtocolUrlInCommandLine: findDeepLinkArgument(argv) !== void 0,
			hasProtocolUrlInMetadata: typeof protocolUrl === "string"
		});
		const parameters = toParameters(wishes);
		if (shell.isQuitting) {
			shell.startAgain(parameters);
			return;
		}
		carryOut(wishes, receivers).then(() => wishes.enablesCli ? refreshCliWrapper() : void 0).then(() => parameters.length > 0 ? mainWindow.reveal() : mainWindow.revealWhatWaits()).catch((error) => console.error("A second start was not carried out", error));
	});
}
// shell/native/run-command.ts
/** Runs a program of the system without a command shell. Secrets belong into `input`: others can read the parameters. */
function runCommand(command, parameters, input = "") {
	return new Promise((resolve) => {
		const child = spawn(command, parameters, { windowsHide: true });
		let output = "";
		let errors = "";
		child.stdout.setEncoding("utf8").on("data", (part) => output += part);
		child.stderr.setEncoding("utf8").on("data", (part) => errors += part);
		child.once("error", (error) => resolve({
			exitCode: void 0,
			output,
			errors: error.message
		}));
		child.once("close", (code) => resolve({
			exitCode: code ?? 1,
			output,
			errors
		}));
		child.stdin.on("error", () => void 0).end(input);
	});
}
/** Runs a Windows PowerShell script; `input` arrives there as `$input`. */
function runPowerShell(script, input = "") {
	return runCommand("powershell.exe", [
		"-NoProfile",
		"-NonInteractive",
		"-STA",
		"-Command",
		script
	], input);
}
// shell/native/trusting-fetch.ts
var maxRedirects = 10;
var linuxCertificates = "/etc/ssl/certs/ca-certificates.crt";
/** The browser's names for what can be wrong with a server's certificate. */
var certificateFailures = {
	CERT_HAS_EXPIRED: "net::ERR_CERT_DATE_INVALID",
	CERT_NOT_YET_VALID: "net::ERR_CERT_DATE_INVALID",
	ERR_TLS_CERT_ALTNAME_INVALID: "net::ERR_CERT_COMMON_NAME_INVALID",
	DEPTH_ZERO_SELF_SIGNED_CERT: "net::ERR_CERT_AUTHORITY_INVALID",
	SELF_SIGNED_CERT_IN_CHAIN: "net::ERR_CERT_AUTHORITY_INVALID",
	UNABLE_TO_GET_ISSUER_CERT: "net::ERR_CERT_AUTHORITY_INVALID",
	UNABLE_TO_GET_ISSUER_CERT_LOCALLY: "net::ERR_CERT_AUTHORITY_INVALID",
	UNABLE_TO_VERIFY_LEAF_SIGNATURE: "net::ERR_CERT_AUTHORITY_INVALID"
};
/** Read once: certificates that the user adds count from the next start on. */
var secureAgent;
/** Like `fetch`, but trusts the certificates that the user's system trusts. Sends no cookies and keeps no copies. */
async function fetchTrustingSystem(url, request = {}) {
	let target = new URL(url);
	let { method = "GET", headers = {}, body } = request;
	const followed = request.keepsBody ? [307, 308] : [
		301,
		302,
		303,
		307,
		308
	];
	for (let redirects = 0; redirects <= maxRedirects; redirects++) {
		const answer = await send(target, {
			method,
			headers,
			body,
			signal: request.signal
		});
		const { statusCode = 0, headers: answerHeaders } = answer;
		const { location } = answerHeaders;
		if (!location || !followed.includes(statusCode)) return toResponse(answer);
		answer.resume();
		const next = new URL(location, target);
		if (next.origin !== target.origin) headers = withoutSecrets(headers);
		if (statusCode === 303 || statusCode < 303 && method === "POST") {
			method = "GET";
			body = void 0;
		}
		target = next;
	}
	throw new Error("net::ERR_TOO_MANY_REDIRECTS");
}
async function send(url, { method, headers, body, signal }) {
	if (url.protocol !== "https:" && url.protocol !== "http:") throw new Error("net::ERR_UNKNOWN_URL_SCHEME");
	const isSecure = url.protocol === "https:";
	secureAgent ??= loadSystemCertificates().then((ca) => new Agent({ ca }));
	const agent = isSecure ? await secureAgent : void 0;
	return new Promise((resolve, reject) => {
		const options = {
			method,
			headers,
			agent,
			signal
		};
		const sent = isSecure ? request$1(url, options, resolve) : request(url, options, resolve);
		sent.once("error", (error) => {
			const name = certificateFailures[error.code ?? ""];
			reject(name ? new Error(name, { cause: error }) : error);
		});
		sent.end(body);
	});
}
function toResponse(answer) {
	const { statusCode: status = 0, statusMessage: statusText, headers } = answer;
	const entries = Object.entries(headers).map(([name, value]) => [name, [value].flat().join(", ")]);
	const isEmpty = status === 204 || status === 304;
	if (isEmpty) answer.resume();
	return new Response(isEmpty ? void 0 : Readable.toWeb(answer), {
		status,
		statusText,
		headers: entries
	});
}
function withoutSecrets(headers) {
	return Object.fromEntries(Object.entries(headers).filter(([name]) => !/^(authorization|cookie|x-.*(key|token).*)$/i.test(name)));
}
async function loadSystemCertificates() {
	if (process.platform === "linux") return readFile(process.env.SSL_CERT_FILE ?? linuxCertificates, "utf8").catch(() => void 0);
	const { getCACertificates } = tls;
	return getCACertificates?.("system");
}
// shell/updater.ts
var progressIntervalMs = 250;
/**
* Replaces the program by a newer version. The feed counts only with the maker's signature, and an archive only with
* the feed's checksum. A downloaded one takes the program's place when that ends. Failures are events: an update that
* fails must not disturb the user's work.
*/
var Updater = class extends EventEmitter {
	downloadAtOnce = true;
	options;
	available;
	/** Unpacked and waiting for the end of the program. */
	ready;
	downloading;
	constructor(options) {
		super();
		this.options = options;
	}
	/** Settles after the check; a download goes on in the background. */
	async check() {
		this.emit("checking");
		try {
			const { downloadPage } = this.options;
			if (!downloadPage) await this.findProgramFolder();
			const update = await this.loadFeed();
			if (!isNewer(update.version, this.options.currentVersion)) {
				this.emit("not-available");
				return;
			}
			this.available = update;
			this.emit("available", update, downloadPage);
			if (this.downloadAtOnce && !downloadPage) this.download();
		} catch (error) {
			this.emit("error", toError(error));
		}
	}
	/** Downloads the update that the last check found. */
	download() {
		this.downloading ??= this.downloadAvailable().catch((error) => void this.emit("error", toError(error))).finally(() => this.downloading = void 0);
		return this.downloading;
	}
	async quitAndInstall() {
		if (!this.ready) throw new Error("No update has been downloaded");
		const { shell } = this.options;
		shell.startAgain([]);
		await shell.quit();
	}
	async loadFeed() {
		const { feedUrl, publicKey } = this.options;
		const [feed, signature] = await Promise.all([load(feedUrl), load(`${feedUrl}.sig`)]);
		if (!verify(null, feed, publicKey, Buffer.from(signature.toString(), "base64"))) throw new Error("The list of updates is not signed by the maker of this program");
		return JSON.parse(feed.toString());
	}
	async downloadAvailable() {
		const update = this.available;
		if (!update) throw new Error("There is no update to download");
		if (this.ready?.sha512 !== update.sha512) {
			const program = await this.findProgramFolder();
			const staging = `${program}.update`;
			const folder = path.join(staging, "program");
			this.ready = void 0;
			this.options.shell.exchangeAfterExit(void 0);
			await rm(staging, {
				recursive: true,
				force: true
			});
			await mkdir(folder, {
				recursive: true,
				mode: 448
			});
			const archive = path.join(staging, "archive");
			await this.loadArchive(update, archive);
			const { exitCode, errors } = await runCommand("tar", [
				"-xf",
				archive,
				"-C",
				folder
			]);
			if (exitCode !== 0) throw new Error(`The update could not be unpacked: ${errors}`);
			await rm(archive);
			this.ready = update;
			this.options.shell.exchangeAfterExit({
				program,
				next: folder
			});
		}
		this.emit("downloaded", update);
	}
	async loadArchive({ path: address, sha512, files }, file) {
		const response = await fetchTrustingSystem(new URL(address, this.options.feedUrl).href);
		if (!response.ok || !response.body) throw new Error(`The update could not be loaded: ${response.status}`);
		const total = Number(response.headers.get("content-length")) || (files.find(({ url }) => url === address)?.size ?? 0);
		const hash = createHash("sha512");
		const count = this.createCounter(total, (chunk) => hash.update(chunk));
		const body = response.body;
		await pipeline(body, count, createWriteStream(file, { mode: 384 }));
		if (hash.digest("base64") !== sha512) throw new Error("The update was damaged on its way");
	}
	createCounter(total, look) {
		const start = Date.now();
		let last = {
			time: start,
			transferred: 0
		};
		let transferred = 0;
		return new Transform({ transform: (chunk, _encoding, done) => {
			look(chunk);
			transferred += chunk.length;
			const time = Date.now();
			if (time - last.time >= progressIntervalMs || transferred === total) {
				const bytesPerSecond = Math.round(transferred / Math.max((time - start) / 1e3, .001));
				const percent = total ? transferred / total * 100 : 0;
				this.emit("progress", {
					percent,
					bytesPerSecond,
					transferred,
					total,
					delta: transferred - last.transferred
				});
				last = {
					time,
					transferred
				};
			}
			done(null, chunk);
		} });
	}
	async findProgramFolder() {
		const { programFolder, shell } = this.options;
		if (!programFolder) throw new Error("This program runs from source and cannot replace itself");
		if (`${shell.userData}${path.sep}`.startsWith(`${programFolder}${path.sep}`)) throw new Error(`An update would delete the data in ${shell.userData}: keep it outside the program's folder`);
		try {
			await Promise.all([programFolder, path.dirname(programFolder)].map((folder) => access(folder, constants$1.W_OK)));
		} catch (cause) {
			throw new Error(`The program may not replace its folder ${programFolder}. Install the update by hand.`, { cause });
		}
		return programFolder;
	}
};
async function load(url) {
	const response = await fetchTrustingSystem(url);
	if (!response.ok) throw new Error(`The list of updates could not be loaded: ${response.status}`);
	return Buffer.from(await response.arrayBuffer());
}
function toError(error) {
	return error instanceof Error ? error : new Error(String(error));
}
/** Compares the numbers; a version with a suffix such as "-test.1" comes before the one without. */
function isNewer(version, current) {
	const [numbers, currentNumbers] = [version, current].map((text) => text.split("-")[0]?.split(".").map(Number) ?? []);
	for (let index = 0; index < 3; index++) {
		const difference = (numbers?.[index] ?? 0) - (currentNumbers?.[index] ?? 0);
		if (difference !== 0) return difference > 0;
	}
	return current.includes("-") && !version.includes("-");
}
// main/updates/update-source.ts
var updateSourceSchema = object({
	feedUrl: url(),
	/** The maker's, in PEM form. */
	publicKey: string(),
	/** Only in packages that the system installs or that are a single file. */
	downloadPage: url().optional()
});
/**
* Packages bring a file `update.json`, which names the feed and the maker's key; the address can also be set from outside,
* the key cannot. Without the file, as in a program that runs from its sources, there are no updates.
*/
async function createUpdater(shell, programFolder) {
	const file = path.join(programFolder, "update.json");
	if (!existsSync(file)) return void 0;
	try {
		const text = await readFile(file, "utf8");
		const { feedUrl, publicKey, downloadPage } = updateSourceSchema.parse(JSON.parse(text));
		return new Updater({
			shell,
			currentVersion: version,
			feedUrl: process.env.QUILLKITE_UPDATE_FEED_URL ?? feedUrl,
			publicKey,
			programFolder,
			downloadPage
		});
	} catch (error) {
		console.warn(`[Updater] This program will not update itself: its update.json cannot be read. ${String(error)}`);
		return;
	}
}
// shell/browser-preferences.ts
/** There are no switches for these. */
var wanted = {
	credentials_enable_service: false,
	password_manager: { password_manager_blocklist: ["*"] },
	autofill: {
		profile_enabled: false,
		credit_card_enabled: false
	}
};
/**
* Keeps the browser from offering, over our pages and in their fields, to save passwords and addresses in its own store.
* It reads its preferences only while it starts.
*/
async function preventOffers(profile) {
	const folder = path.join(profile, "Default");
	const file = path.join(folder, "Preferences");
	const preferences = await readPreferences(file);
	const changed = {
		...preferences,
		...wanted,
		password_manager: {
			...preferences.password_manager,
			...wanted.password_manager
		},
		autofill: {
			...preferences.autofill,
			...wanted.autofill
		}
	};
	if (isDeepStrictEqual(changed, preferences)) return;
	await mkdir(folder, {
		recursive: true,
		mode: 448
	});
	await writeFile(file, JSON.stringify(changed));
}
async function readPreferences(file) {
	try {
		return JSON.parse(await readFile(file, "utf8"));
	} catch {
		return {};
	}
}
// shell/chromium.ts
/** The pages use what this version brought. */
var oldestVersion = 140;
var isRoot = process.getuid?.() === 0;
var headlessSwitch = "--headless=new";
/** Without one only headless browsers start. */
var hasDisplay = process.platform !== "linux" || Boolean(process.env.DISPLAY ?? process.env.WAYLAND_DISPLAY);
var switches = [
	"--remote-debugging-pipe",
	"--no-first-run",
	"--no-default-browser-check",
	"--disable-background-networking",
	"--disable-component-update",
	"--disable-sync",
	"--disable-quic",
	"--disable-renderer-backgrounding",
	"--disable-background-timer-throttling",
	"--disable-backgrounding-occluded-windows",
	"--lang=en",
	"--disable-features=Translate,MediaRouter,BackForwardCache,BackgroundResourceFetch",
	...isRoot ? ["--no-sandbox", "--test-type"] : []
];
var startLimitMs = 3e4;
var closeLimitMs = 1e4;
/** By the browser's exit code. */
var endTexts = {
	0: "It may not be allowed to be steered by other programs.",
	21: "Another browser is using its folder."
};
/**
* Starts an installed browser. It ends by itself when this process does. `onSpawned` hears when its process has begun,
* long before it answers.
*/
async function launchBrowser(profile, ownSwitches, onSpawned) {
	const executable = findBrowser();
	if (!executable) throw new Error(noBrowserText);
	await preventOffers(profile).catch((error) => console.warn("The browser keeps its own preferences", error));
	const parameters = [
		`--user-data-dir=${profile}`,
		...switches,
		...ownSwitches
	];
	const child = spawn(executable, parameters, { stdio: [
		"ignore",
		"ignore",
		"ignore",
		"pipe",
		"pipe"
	] });
	const exited = new Promise((resolve) => {
		child.once("exit", (code) => {
			resolve(code === null ? "It did not answer, or was killed." : endTexts[code] ?? `It ended with code ${code}.`);
		});
		child.once("error", (error) => resolve(error.message));
	});
	onSpawned?.();
	const connection = new DevToolsConnection(child.stdio[3], child.stdio[4]);
	const silence = setTimeout(() => child.kill("SIGKILL"), startLimitMs);
	const answer = connection.browser.send("Browser.getVersion").catch(() => void 0);
	const version = await Promise.race([answer, exited.then(() => void 0)]);
	clearTimeout(silence);
	if (!version) throw new Error(`The browser ${executable} does not start. ${await exited}`);
	const { product, userAgent } = version;
	if (Number(/\d+/.exec(product)?.[0]) < oldestVersion) {
		connection.browser.send("Browser.close").catch(() => void 0);
		throw new Error(`${executable} is ${product}; version ${oldestVersion} or newer is needed.`);
	}
	const close = async () => {
		const stuck = setTimeout(() => child.kill("SIGKILL"), closeLimitMs);
		connection.isEnding = true;
		connection.browser.send("Browser.close").catch(() => void 0);
		await exited;
		clearTimeout(stuck);
	};
	return {
		connection,
		userAgent,
		exited,
		close
	};
}
// shell/native/open-with-system.ts
var openers = {
	darwin: "open",
	win32: "explorer.exe"
};
var externalProtocols = /* @__PURE__ */ new Set([
	"http:",
	"https:",
	"mailto:"
]);
/** Some systems' openers stay until the user closes what they opened. */
var failureTimeMs = 3e3;
/** Opens a web address in the user's browser, or a new mail. Other addresses could start programs. */
async function openExternal(address) {
	const { protocol, href } = new URL(address);
	if (!externalProtocols.has(protocol)) throw new Error(`Addresses with ${protocol} are not opened`);
	await openWithSystem(href);
}
/** Shows a folder in the file manager, or opens a file with its program. */
async function openPath(file) {
	const absolute = path.resolve(file);
	await stat(absolute);
	await openWithSystem(absolute);
}
/** No command shell is involved, so nothing in the target can be a command. */
function openWithSystem(target) {
	const opener = openers[process.platform] ?? "xdg-open";
	return new Promise((resolve, reject) => {
		const child = spawn(opener, [target], {
			detached: true,
			stdio: "ignore"
		});
		child.unref();
		const done = setTimeout(resolve, failureTimeMs);
		child.once("error", (cause) => reject(new Error(`${opener}, which opens links and folders, is missing`, { cause })));
		child.once("exit", (code) => {
			clearTimeout(done);
			if (code === 0 || process.platform === "win32") resolve();
			else reject(/* @__PURE__ */ new Error(`The system found no program to open ${target}`));
		});
	});
}
// shell/ipc.ts
/** Named channels between the pages' bridge script and the main process. `Source` is the page's window. */
var Ipc = class {
	handlers = /* @__PURE__ */ new Map();
	listeners = /* @__PURE__ */ new Map();
	portListeners = /* @__PURE__ */ new Map();
	waitingPorts = /* @__PURE__ */ new Map();
	/** Answers calls of pages. A failure reaches the page as an error with the same text. */
	handle(channel, handler) {
		this.handlers.set(channel, handler);
		return () => {
			if (this.handlers.get(channel) === handler) this.handlers.delete(channel);
		};
	}
	/** Hears what pages send without waiting for an answer. */
	on(channel, listener) {
		const listeners = this.listeners.get(channel) ?? /* @__PURE__ */ new Set();
		this.listeners.set(channel, listeners.add(listener));
		return () => void listeners.delete(listener);
	}
	/**
	* Takes the ports that pages post on a channel, also those posted before. A new listener takes the place of the old.
	* The caller starts the ports: until then they keep their messages.
	*/
	onPort(channel, listener) {
		this.portListeners.set(channel, listener);
		for (const { source, message, port } of this.waitingPorts.get(channel) ?? []) listener(source, message, port);
		this.waitingPorts.delete(channel);
		return () => {
			if (this.portListeners.get(channel) === listener) this.portListeners.delete(channel);
		};
	}
	/** One socket serves one document and closes with it; its ports close then too. */
	connect(source, socket) {
		const ports = /* @__PURE__ */ new Map();
		const openPort = ({ id, body }) => {
			const [channel, message] = JSON.parse(body);
			const { port1: near, port2: far } = new MessageChannel();
			ports.set(id, near);
			near.on("message", (data) => socket.send(encodePortMessage(id, data)));
			near.once("close", () => {
				ports.delete(id);
				socket.send(encodeFrame("close-port", id));
			});
			const listener = this.portListeners.get(channel);
			const posted = {
				source,
				message,
				port: far,
				socket
			};
			if (listener) listener(source, message, far);
			else this.waitingPorts.set(channel, [...this.waitingPorts.get(channel) ?? [], posted]);
		};
		const answerCall = async ({ id, body }) => {
			try {
				const [channel, ...parameters] = JSON.parse(body);
				const handler = this.handlers.get(channel);
				if (!handler) throw new Error(`Nothing answers on ${channel}`);
				socket.send(encodeFrame("result", id, JSON.stringify(await handler(source, ...parameters))));
			} catch (error) {
				socket.send(encodeFrame("error", id, error instanceof Error ? error.message : String(error)));
			}
		};
		const hear = ({ id: channel, body }) => {
			const parameters = JSON.parse(body);
			for (const listener of this.listeners.get(channel) ?? []) listener(source, ...parameters);
		};
		socket.on("message", (data) => {
			const frame = decodeFrame(data.toString());
			if (frame.kind === "call") answerCall(frame);
			else if (frame.kind === "event") hear(frame);
			else if (frame.kind === "open-port") openPort(frame);
			else if (frame.kind === "close-port") ports.get(frame.id)?.close();
			else ports.get(frame.id)?.postMessage(decodePortMessage(frame));
		});
		socket.once("close", () => {
			for (const port of ports.values()) port.close();
			for (const [channel, waiting] of this.waitingPorts) this.waitingPorts.set(channel, waiting.filter((posted) => posted.socket !== socket));
		});
	}
};
// shell/menu.ts
/** Menus and shortcuts are data: our pages draw the one, listen for the other and report what the user chose. */
var Menu = class {
	shortcuts = /* @__PURE__ */ new Map();
	commands = /* @__PURE__ */ new Map();
	entries = [];
	lastId = 0;
	get setup() {
		const ofCommands = [...this.commands].flatMap(([id, { shortcut }]) => shortcut ? [parseKeys(id, shortcut)] : []);
		return {
			menu: this.entries,
			shortcuts: [...[...this.shortcuts].map(([id, { keys }]) => parseKeys(id, keys)), ...ofCommands]
		};
	}
	set(items) {
		this.commands.clear();
		this.entries = this.toEntries(items);
	}
	addShortcut(keys, run) {
		const id = this.nextId();
		this.shortcuts.set(id, {
			keys,
			run
		});
		return () => void this.shortcuts.delete(id);
	}
	run(id, window, tabId) {
		this.shortcuts.get(id)?.run(window, tabId);
		this.commands.get(id)?.run?.(window);
	}
	toEntries(items) {
		return items.map((item) => {
			const id = this.nextId();
			if (item === "separator") return {
				id,
				label: "",
				isSeparator: true
			};
			this.commands.set(id, item);
			const { label, shortcut, items: inner } = item;
			return {
				id,
				label,
				shortcut: shortcut && labelOfKeys(shortcut),
				items: inner && this.toEntries(inner)
			};
		});
	}
	/** Never used twice: a page may still show the menu of before. */
	nextId() {
		return String(++this.lastId);
	}
};
var isMac = process.platform === "darwin";
function parseKeys(id, keys) {
	const parts = keys.toLowerCase().split("+");
	const has = (...names) => names.some((name) => parts.includes(name));
	return {
		id,
		key: parts.at(-1) ?? "",
		control: has("ctrl") || has("cmdorctrl") && !isMac,
		meta: has("cmd") || has("cmdorctrl") && isMac,
		shift: has("shift"),
		alt: has("alt", "option")
	};
}
function labelOfKeys(keys) {
	return keys.split("+").map((part) => {
		if (part === "CmdOrCtrl") return isMac ? "⌘" : "Ctrl";
		if (!isMac) return part;
		return {
			Cmd: "⌘",
			Shift: "⇧",
			Alt: "⌥",
			Option: "⌥",
			Ctrl: "⌃"
		}[part] ?? part;
	}).join(isMac ? "" : "+");
}
// shell/native/after-exit.ts
/** Gives up waiting after a minute. */
var unixScript = `
pid=$1 old=$2 tries=0
shift 2
while kill -0 "$pid" 2>/dev/null && [ $tries -lt 3000 ]; do sleep 0.02; tries=$((tries + 1)); done
if [ -n "$old" ]; then rm -rf "$old" & fi
if [ $# -gt 0 ]; then exec "$@"; fi`;
/** Only here a program cannot be moved while it runs. If the new folder cannot take the place, the old one returns. */
var windowsScript$1 = String.raw`
$work = $env:AFTER_EXIT | ConvertFrom-Json
Remove-Item Env:AFTER_EXIT
Wait-Process -Id $work.pid -Timeout 60 -ErrorAction SilentlyContinue
try {
  if ($work.exchange) {
    $program = $work.exchange.program
    Move-Item -LiteralPath $program -Destination ($program + '.old') -ErrorAction Stop
    try {
      Move-Item -LiteralPath $work.exchange.next -Destination $program -ErrorAction Stop
      Remove-Item -LiteralPath ($program + '.old') -Recurse -Force
    } catch { Move-Item -LiteralPath ($program + '.old') -Destination $program }
  }
} finally {
  if ($work.command.Count -gt 0) {
    $parameters = $work.command | Select-Object -Skip 1 | ForEach-Object {
      '"' + ($_ -replace '(\\*)"', '$1$1\"' -replace '(\\+)$', '$1$1') + '"'
    }
    Start-Process -FilePath $work.command[0] -ArgumentList $parameters
  }
}`;
/** For the last moment of a program: another process goes on with the work once the given one has ended. */
function runAfterExit(pid, { exchange, command = [] }) {
	if (!exchange && command.length === 0) return;
	const options = {
		cwd: exchange && path.dirname(exchange.program),
		detached: true,
		stdio: "ignore"
	};
	(process.platform === "win32" ? spawn("powershell.exe", [
		"-NoProfile",
		"-Command",
		windowsScript$1
	], {
		...options,
		env: {
			...process.env,
			AFTER_EXIT: JSON.stringify({
				pid,
				exchange,
				command
			})
		}
	}) : spawn("/bin/sh", [
		"-c",
		unixScript,
		"after-exit",
		String(pid),
		exchange ? exchangeFolders(exchange) : "",
		...command
	], options)).unref();
}
/** Gives what is left to remove. A later start finds either the old program or the new one, whenever it comes. */
function exchangeFolders({ program, next }) {
	const old = `${program}.old`;
	try {
		rmSync(old, {
			recursive: true,
			force: true
		});
		renameSync(program, old);
		try {
			renameSync(next, program);
		} catch (error) {
			renameSync(old, program);
			throw error;
		}
	} catch (error) {
		console.error(`The update could not take the program's place. ${String(error)}`);
		return "";
	}
	return old;
}
// shell/native/choose-folder.ts
/** Asks with the system's own dialog. Linux has one only where zenity or kdialog is installed. */
async function chooseFolder({ title }) {
	if (process.platform === "darwin") return toAnswer(await runCommand("osascript", [
		"-e",
		`on run {question}\nPOSIX path of (choose folder with prompt question)\nend run`,
		title
	]));
	if (process.platform === "win32") return toAnswer(await runPowerShell(windowsScript, title));
	const result = await runCommand("zenity", [
		"--file-selection",
		"--directory",
		`--title=${title}`,
		`--filename=${homedir()}/`
	]);
	if (result.exitCode !== void 0) return toAnswer(result);
	return toAnswer(await runCommand("kdialog", [
		"--title",
		title,
		"--getexistingdirectory"
	]));
}
var windowsScript = `
Add-Type -AssemblyName System.Windows.Forms
[Console]::OutputEncoding = [Text.Encoding]::UTF8
$dialog = New-Object System.Windows.Forms.FolderBrowserDialog
$dialog.Description = ($input | Out-String).Trim()
if ($dialog.ShowDialog() -eq 'OK') { $dialog.SelectedPath }`;
function toAnswer({ exitCode, output }) {
	if (exitCode === void 0) return "no-dialog";
	return { folder: output.replace(/\r?\n$/, "") || void 0 };
}
// shell/native/drag-files.ts
/** Files on their way to another program, each drag in a fresh folder. They stay until the program ends. */
var DragFiles = class {
	prefix;
	folders = [];
	constructor(name) {
		this.prefix = path.join(tmpdir(), `${name}-drag-`);
	}
	async write(files) {
		const folder = await mkdtemp(this.prefix);
		this.folders.push(folder);
		const written = [];
		for (const { fileName, data } of files) {
			const file = path.join(folder, uniqueName(path.basename(fileName.replaceAll("\\", "/")), written));
			await writeFile(file, Buffer.from(data, "base64"));
			written.push(file);
		}
		return written;
	}
	async remove() {
		await Promise.all(this.folders.map((folder) => rm(folder, {
			recursive: true,
			force: true
		})));
	}
};
function uniqueName(name, taken) {
	const { name: base, ext } = path.parse(name || "document");
	const isTaken = (candidate) => taken.some((file) => path.basename(file) === candidate);
	let unique = `${base}${ext}`;
	for (let count = 2; isTaken(unique); count++) unique = `${base}-${count}${ext}`;
	return unique;
}
// shell/native/printers.ts
/** Names of the printers. A system without a print service has none. */
async function listPrinters() {
	const { output } = process.platform === "win32" ? await runPowerShell("(Get-Printer).Name") : await runCommand("lpstat", ["-e"]);
	return output.split(/\r?\n/).filter((name) => name.trim());
}
// shell/native/single-instance.ts
/** Longer paths are refused by the system, as addresses of sockets. */
var longestAddress = 100;
var answerTimeoutMs = 4e3;
var oldestLockMs = 5e3;
/**
* True for the first program that uses the folder. A later one hands its start over to the first and gets false;
* it should end then.
*/
async function requestSingleInstance(folder, start, onSecondStart) {
	const address = await findAddress(folder);
	for (;;) {
		if (await listen(address, onSecondStart)) return true;
		if (await handOver(address, start)) return false;
		const lock = await takeLock(`${address}.lock`);
		if (!lock) {
			await setTimeout$1(20);
			continue;
		}
		try {
			if (await handOver(address, start)) return false;
			await rm(address, { force: true });
			if (await listen(address, onSecondStart)) return true;
		} finally {
			await lock.close();
			await rm(`${address}.lock`, { force: true });
		}
	}
}
async function findAddress(folder) {
	const name = createHash("sha256").update(path.resolve(folder)).digest("hex").slice(0, 24);
	if (process.platform === "win32") return String.raw`\\.\pipe\instance-${name}`;
	const address = path.join(path.resolve(folder), "instance.sock");
	if (Buffer.byteLength(address) <= longestAddress) {
		await mkdir(path.dirname(address), {
			recursive: true,
			mode: 448
		});
		return address;
	}
	const ownFolder = path.join(tmpdir(), `instance-${process.getuid?.()}`);
	await mkdir(ownFolder, {
		recursive: true,
		mode: 448
	});
	const { uid, mode } = await lstat(ownFolder);
	if (uid !== process.getuid?.() || (mode & 63) !== 0) throw new Error(`${ownFolder} belongs to another user`);
	return path.join(ownFolder, name);
}
/** False when the address is taken, by a running program or by the socket file of a dead one. */
function listen(address, onSecondStart) {
	return new Promise((resolve, reject) => {
		const server = createServer$1({ allowHalfOpen: true }, (client) => {
			let text = "";
			client.setEncoding("utf8").on("data", (part) => text += part);
			client.on("error", (error) => console.warn(`A second start broke off. ${String(error)}`));
			client.on("end", () => {
				client.end("taken");
				try {
					onSecondStart(JSON.parse(text));
				} catch (error) {
					console.warn(`A second start could not be read. ${String(error)}`);
				}
			});
		});
		server.once("error", (error) => {
			if (error.code === "EADDRINUSE") resolve(false);
			else reject(error);
		});
		server.listen(address, () => resolve(true)).unref();
	});
}
/** False when nobody listens. */
function handOver(address, start) {
	return new Promise((resolve, reject) => {
		const socket = connect$1(address, () => socket.end(JSON.stringify(start)));
		socket.once("data", () => resolve(true));
		socket.once("error", (error) => error.code === "EACCES" ? reject(error) : resolve(false));
		socket.once("close", () => resolve(false));
		socket.setTimeout(answerTimeoutMs, () => {
			reject(/* @__PURE__ */ new Error("The program is already running but does not answer. End it and start again."));
			socket.destroy();
		});
	});
}
/** Undefined while another start holds it. */
async function takeLock(file) {
	try {
		return await open(file, "wx");
	} catch (error) {
		if (error.code !== "EEXIST") throw error;
		const lock = await stat(file).catch(() => void 0);
		if (lock && Date.now() - lock.mtimeMs > oldestLockMs) await rm(file, { force: true });
		return;
	}
}
// shell/native/start-command.ts
/** What starts this program again: the launcher of a package names itself, else it is Node with the script. */
function startCommand() {
	const { PROGRAM_LAUNCHER } = process.env;
	return PROGRAM_LAUNCHER ? [PROGRAM_LAUNCHER] : [process.execPath, path.resolve(process.argv[1] ?? "")];
}
// shell/native/store-key.ts
/** Seals texts with AES-256-GCM. */
var StoreKey = class {
	secret;
	id;
	constructor(secret) {
		this.secret = secret;
		this.id = createHash("sha256").update(secret).digest("hex").slice(0, 16);
	}
	seal(text) {
		const nonce = randomBytes(12);
		const cipher = createCipheriv("aes-256-gcm", this.secret, nonce);
		const sealed = Buffer.concat([cipher.update(text, "utf8"), cipher.final()]);
		return JSON.stringify({
			key: this.id,
			nonce: nonce.toString("base64"),
			tag: cipher.getAuthTag().toString("base64"),
			text: sealed.toString("base64")
		});
	}
	open(sealed) {
		const { key, nonce, tag, text } = JSON.parse(sealed);
		if (key !== this.id) throw new Error("The file was sealed with a key that is gone");
		const decipher = createDecipheriv("aes-256-gcm", this.secret, Buffer.from(nonce, "base64"));
		decipher.setAuthTag(Buffer.from(tag, "base64"));
		return Buffer.concat([decipher.update(Buffer.from(text, "base64")), decipher.final()]).toString();
	}
};
// shell/native/system-key.ts
/** Stands in the key file when the key itself lies in the system's key store. */
var inKeyStore = "system";
/** The key of all sealed files of a folder: from the system's key store, else from a file that only the user may read. */
async function loadSystemKey(name, folder) {
	const file = path.join(folder, "store.key");
	const kept = await readFile(file, "utf8").catch((error) => {
		if (error.code === "ENOENT") return void 0;
		throw error;
	});
	if (kept && kept !== inKeyStore) {
		console.log(keyInFile(file));
		return new StoreKey(decodeKey(kept));
	}
	const store = keyStoreOf(name, folder);
	const known = kept && await store.find();
	if (known) return new StoreKey(decodeKey(known));
	const secret = randomBytes(32);
	const text = secret.toString("base64");
	await mkdir(folder, {
		recursive: true,
		mode: 448
	});
	const isKept = await store.keep(text);
	await writeFile(file, isKept ? inKeyStore : text, { mode: 384 });
	if (!isKept) console.log(keyInFile(file));
	return new StoreKey(secret);
}
var keyInFile = (file) => `Without a key store of the system, the key of the stored credentials lies in a file that only you can read: ${file}`;
function decodeKey(text) {
	const key = Buffer.from(text.trim(), "base64");
	if (key.length !== 32) throw new Error("The key of the stored credentials is damaged");
	return key;
}
function keyStoreOf(name, folder) {
	if (process.platform === "darwin") return keychain(name, folder);
	if (process.platform === "win32") return dataProtection(folder);
	return secretService(name, folder);
}
function secretService(name, folder) {
	const attributes = [
		"application",
		name,
		"folder",
		path.resolve(folder)
	];
	return {
		async find() {
			const { exitCode, output, errors } = await runCommand("secret-tool", ["lookup", ...attributes]);
			if (exitCode === 0) return output;
			if (exitCode !== void 0 && !errors) return void 0;
			throw new Error(`The system's key store does not open: ${errors.trim()}`);
		},
		async keep(secret) {
			const { exitCode } = await runCommand("secret-tool", [
				"store",
				`--label=${name}`,
				...attributes
			], secret);
			return exitCode === 0;
		}
	};
}
function keychain(name, folder) {
	const item = `-a ${JSON.stringify(path.resolve(folder))} -s ${JSON.stringify(name)}`;
	const notFound = /could not be found/;
	return {
		async find() {
			const { output, errors } = await runCommand("security", ["-i"], `find-generic-password ${item} -w\n`);
			if (output.trim()) return output;
			if (notFound.test(errors)) return void 0;
			throw new Error(`The keychain is locked: ${errors.trim()}`);
		},
		async keep(secret) {
			const { errors } = await runCommand("security", ["-i"], `add-generic-password ${item} -w ${secret}\n`);
			return errors.trim() === "";
		}
	};
}
function convertProtected(method, base64) {
	return runPowerShell(`Add-Type -AssemblyName System.Security; [Convert]::ToBase64String([Security.Cryptography.ProtectedData]::${method}([Convert]::FromBase64String(($input | Out-String).Trim()), $null, 'CurrentUser'))`, base64);
}
/** Windows seals the key for this user; the sealed text lies in a file of ours. */
function dataProtection(folder) {
	const file = path.join(folder, "store.key.sealed");
	return {
		async find() {
			const sealed = await readFile(file, "utf8").catch(() => void 0);
			if (sealed === void 0) return void 0;
			const { exitCode, output, errors } = await convertProtected("Unprotect", sealed);
			if (exitCode !== 0) throw new Error(`Windows did not open the key of the stored credentials: ${errors.trim()}`);
			return output;
		},
		async keep(secret) {
			const { exitCode, output } = await convertProtected("Protect", secret);
			if (exitCode !== 0) return false;
			await writeFile(file, output.trim());
			return true;
		}
	};
}
// shell/native/url-scheme.ts
/** Has the system start a program with each address of a scheme. */
async function registerScheme(scheme, handler) {
	if (process.platform === "win32") await registerOnWindows(scheme, handler);
	else if (process.platform === "darwin") await registerOnMac(scheme, handler);
	else await registerOnLinux(scheme, handler);
}
async function registerOnLinux(scheme, { name, title, command }) {
	if (await isRegisteredForAll(scheme, name, command)) return;
	const folder = path.join(process.env.XDG_DATA_HOME ?? path.join(homedir(), ".local", "share"), "applications");
	const fileName = `${name}-links.desktop`;
	const file = path.join(folder, fileName);
	const entry = [
		"[Desktop Entry]",
		"Type=Application",
		`Name=${title}`,
		`Exec=${command.map(quoteForDesktopEntry).join(" ")} %u`,
		`MimeType=x-scheme-handler/${scheme};`,
		"NoDisplay=true",
		""
	].join("\n");
	if (await readFile(file, "utf8").catch(() => "") === entry) return;
	await mkdir(folder, { recursive: true });
	await writeFile(file, entry);
	const { exitCode, errors } = await runCommand("xdg-mime", [
		"default",
		fileName,
		`x-scheme-handler/${scheme}`
	]);
	if (exitCode !== 0) throw new Error(`Links with ${scheme}: are not opened by this program: ${errors.trim()}`);
}
/** Whether the package that brought the program has done it, and will undo it when it is removed. */
async function isRegisteredForAll(scheme, name, command) {
	const { XDG_DATA_DIRS = "/usr/local/share:/usr/share" } = process.env;
	const files = XDG_DATA_DIRS.split(":").map((folder) => path.join(folder, "applications", `${name}.desktop`));
	const entries = await Promise.all(files.map((file) => readFile(file, "utf8").catch(() => "")));
	const start = `Exec=${command.map(quoteForDesktopEntry).join(" ")} %`;
	return entries.some((entry) => entry.includes(start) && entry.includes(`x-scheme-handler/${scheme};`));
}
/**
* Quoted only where it must be: small desktops open addresses with a script that takes the quotation marks for a part of
* the name. The value is unescaped twice: as a text of the file, then as a quoted parameter.
*/
function quoteForDesktopEntry(parameter) {
	if (/^[\w./:=@+,-]+$/.test(parameter)) return parameter;
	return `"${parameter.replaceAll(/["`$\\]/g, String.raw`\$&`).replaceAll("%", "%%").replaceAll("\\", "\\\\")}"`;
}
async function registerOnWindows(scheme, { command }) {
	const key = String.raw`HKCU\Software\Classes\${scheme}`;
	const line = `${command.map((part) => `"${part}"`).join(" ")} "%1"`;
	const values = [
		[
			key,
			"/ve",
			"/d",
			`URL:${scheme}`
		],
		[
			key,
			"/v",
			"URL Protocol",
			"/d",
			""
		],
		[
			String.raw`${key}\shell\open\command`,
			"/ve",
			"/d",
			line
		]
	];
	for (const value of values) await runCommand("reg.exe", [
		"add",
		...value,
		"/f"
	]);
}
/** Only an application bundle may declare a scheme: a small one that hands each address over to the program. */
async function registerOnMac(scheme, { title, command }) {
	const bundle = path.join(homedir(), "Applications", `${title} links.app`);
	const list = path.join(bundle, "Contents", "Info.plist");
	await mkdir(path.dirname(bundle), { recursive: true });
	await runCommand("osacompile", [
		"-o",
		bundle,
		"-e",
		`on open location address\ndo shell script ${command.map((part) => `quoted form of ${JSON.stringify(part)}`).join(" & \" \" & ")} & " " & quoted form of address & " > /dev/null 2>&1 &"\nend open location`
	]);
	await runCommand("plutil", [
		"-replace",
		"CFBundleURLTypes",
		"-json",
		JSON.stringify([{
			CFBundleURLName: title,
			CFBundleURLSchemes: [scheme]
		}]),
		list
	]);
	await runCommand("open", [
		"-g",
		"-j",
		bundle
	]);
}
// shell/print-dialog.ts
var windowSize = {
	width: 960,
	height: 720
};
var openLimitMs = 5e3;
/** The viewer tells nobody when it has drawn. */
var drawingMs = 500;
var isPrintDialog = (url) => url.startsWith("chrome://print");
/**
* Shows a PDF in a window of its own with the browser's print dialog, and waits for the user's answer.
* `onDialog` hears when the dialog is there.
*/
async function printPdf(browser, file, onDialog) {
	const { id, session, start } = await browser.open("about:blank", windowSize);
	try {
		await start();
		const { errorText } = await session.send("Page.navigate", { url: pathToFileURL(file).href });
		if (errorText) return {
			accepted: false,
			reason: `The document did not open: ${errorText}`
		};
		await findTarget(session, (url) => url.startsWith("chrome-extension:"));
		await setTimeout$1(drawingMs);
		await evaluate(session, "print()");
		const dialog = await findTarget(session, isPrintDialog);
		if (!dialog) return {
			accepted: false,
			reason: "The print dialog did not open."
		};
		onDialog?.();
		const accepted = await watchDialog(browser.attach(dialog));
		return {
			accepted,
			reason: accepted ? "" : "cancelled"
		};
	} finally {
		session.send("Target.closeTarget", { targetId: id }).catch(() => void 0);
	}
}
async function findTarget(session, isWanted) {
	for (const end = Date.now() + openLimitMs; Date.now() < end; await setTimeout$1(20)) {
		const { targetInfos } = await session.send("Target.getTargets", { filter: [{}] });
		const found = targetInfos.find(({ url }) => isWanted(url));
		if (found) return found.targetId;
	}
}
/**
* The dialog is a page of the browser, whose messages are its private matter: it asks for settings and a preview first,
* says "doPrint" when the user accepts, and just goes when not. One that says something else still prints.
*/
async function watchDialog(attached) {
	const dialog = await attached;
	const messages = [];
	const closed = new Promise((resolve) => dialog.once("detached", () => resolve()));
	dialog.on("Runtime.bindingCalled", ({ payload }) => messages.push(payload));
	await dialog.send("Runtime.addBinding", { name: "shellTell" });
	await evaluate(dialog, reportMessages).catch((error) => console.warn(error));
	await closed;
	if (!messages.some((message) => /^get(InitialSettings|Preview)$/.test(message))) {
		console.warn("This version of the browser does not tell whether the user has printed; it is taken for granted.");
		return true;
	}
	return messages.findLast((message) => message !== "dialogClose") === "doPrint";
}
var reportMessages = `{
  const send = chrome.send;
  chrome.send = (name, ...more) => { shellTell(name); send.call(chrome, name, ...more); };
}`;
// shell/ui-server.ts
var types = {
	".css": "text/css",
	".html": "text/html; charset=utf-8",
	".js": "text/javascript",
	".mjs": "text/javascript",
	".pdf": "application/pdf",
	".svg": "image/svg+xml",
	".wasm": "application/wasm",
	".woff2": "font/woff2"
};
/** Serves the pages and their sockets on a free loopback port. The browser uses it as its proxy for plain HTTP. */
async function startUiServer({ host, pages, onSocket, untilBridged, rootClass }) {
	const cookie = {
		name: "shell",
		value: randomBytes(32).toString("base64url")
	};
	const isPageOfOurs = ({ headers }) => headers.origin === `http://${host}` && headers.cookie?.split("; ").includes(`${cookie.name}=${cookie.value}`);
	const answer = pages.startsWith("http://") ? relayTo(pages) : serveFiles(pages, rootClass);
	const server = createServer((request, response) => {
		if (request.headers.host !== host) response.writeHead(403).end();
		else if (pathOf(request) === "/shell.js") untilBridged().finally(() => response.writeHead(200, { "content-type": types[".js"] }).end());
		else answer(request, response);
	});
	const sockets = new import_websocket_server.default({
		noServer: true,
		perMessageDeflate: false,
		maxPayload: 5e8
	});
	const expected = /* @__PURE__ */ new Map();
	server.on("upgrade", (request, connection, head) => {
		const take = expected.get(pathOf(request));
		expected.delete(pathOf(request));
		if (take) sockets.handleUpgrade(request, connection, head, take);
		else if (isPageOfOurs(request)) sockets.handleUpgrade(request, connection, head, (socket) => {
			socket.on("error", (error) => console.error("A page lost its socket", error));
			onSocket(socket, pathOf(request).slice(1));
		});
		else refuse(connection);
	});
	server.on("connect", (request, connection, head) => {
		if (request.url === `${host}:80`) {
			connection.write("HTTP/1.1 200 OK\r\n\r\n");
			connection.unshift(head);
			server.emit("connection", connection);
		} else refuse(connection);
	});
	await new Promise((resolve) => server.listen(0, "127.0.0.1", resolve));
	const { port } = server.address();
	return {
		port,
		cookie,
		expectSocket: (take) => {
			const secret = randomBytes(32).toString("base64url");
			expected.set(`/${secret}`, take);
			return `127.0.0.1:${port}/${secret}`;
		},
		close: () => {
			server.close();
			server.closeAllConnections();
		}
	};
}
/** Requests to a proxy name the whole address, others only the path. */
function pathOf({ url = "" }) {
	return url.replace(/^http:\/\/[^/]+/, "");
}
function refuse(connection) {
	connection.on("error", () => void 0).end("HTTP/1.1 403 Forbidden\r\n\r\n");
}
/** Reads at once: while the program starts, its services load between any two turns, and the window would wait. */
function serveFiles(folder, rootClass) {
	return (request, response) => {
		const found = readPageFile(folder, pathOf(request));
		if (!found) {
			response.writeHead(404).end();
			return;
		}
		const { file, content } = found;
		const type = path.extname(file);
		response.writeHead(200, {
			"content-type": types[type] ?? "application/octet-stream",
			"cache-control": file.includes(`${path.sep}assets${path.sep}`) ? "max-age=31536000, immutable" : "no-cache"
		}).end(type === ".html" ? content.toString().replace("<html", `<html class="${rootClass()}"`) : content);
	};
}
/** Nothing for an address that leads to no file of the folder, and for one that cannot be read. */
function readPageFile(folder, address) {
	try {
		const name = decodeURIComponent(address.replace(/\?.*/, ""));
		const file = path.join(folder, name.endsWith("/") ? `${name}index.html` : name);
		return file.startsWith(folder + path.sep) ? {
			file,
			content: readFileSync(file)
		} : void 0;
	} catch {
		return;
	}
}
function relayTo(address) {
	return (request$2, response) => {
		const { method, headers } = request$2;
		const relayed = request(address, {
			path: pathOf(request$2),
			method,
			headers
		}, (answer) => {
			response.writeHead(answer.statusCode ?? 502, answer.headers);
			answer.pipe(response);
		});
		relayed.once("error", () => response.destroy());
		request$2.pipe(relayed);
	};
}
// shell/page-browser.ts
/** The browser whose windows show our pages. It runs while there is a window and starts again with the next. */
var PageBrowser = class {
	origin;
	options;
	pages = /* @__PURE__ */ new Map();
	running;
	server;
	lastOpening = Promise.resolve();
	takeNextPage;
	/** The browser's first page loads before we can speak with it. Its scripts wait for this. */
	untilFirstStarts = Promise.resolve();
	tellFirstStarts = () => {};
	colorScheme = "";
	constructor(options) {
		this.options = options;
		this.origin = `http://${options.host}`;
	}
	/** Opens a window with one of our pages, or with another address. */
	open(page, placement) {
		const opening = this.lastOpening.then(() => this.openNext(new URL(page, this.origin).href, placement));
		this.lastOpening = opening.catch(() => void 0);
		return opening;
	}
	/** Any page, for questions about the system. */
	get anyPage() {
		return this.pages.values().next().value;
	}
	/** The engine's own, also when it runs unseen. */
	get userAgent() {
		return this.running?.userAgent.replace("HeadlessChrome", "Chrome");
	}
	/** Speaks with a page of the browser's own, such as a dialog. */
	async attach(targetId) {
		if (!this.running) throw new Error("The browser has ended");
		const { connection } = this.running;
		const { sessionId } = await connection.browser.send("Target.attachToTarget", {
			targetId,
			flatten: true
		});
		return connection.session(sessionId);
	}
	/** Opens the browser's developer tools for a page that lives elsewhere. The returned function closes them. */
	async openTools(onSocket) {
		if (!this.running || !this.server) throw new Error("The browser has ended");
		const { browser } = this.running.connection;
		const url = `devtools://devtools/bundled/inspector.html?ws=${this.server.expectSocket(onSocket)}`;
		const { targetId } = await browser.send("Target.createTarget", {
			url,
			newWindow: true
		});
		return () => browser.tell("Target.closeTarget", { targetId });
	}
	/** "light" or "dark" for all pages; an empty text leaves it to the system. */
	setColorScheme(colorScheme) {
		this.colorScheme = colorScheme;
		for (const session of this.pages.values()) session.tell("Emulation.setEmulatedMedia", this.media);
	}
	async close() {
		await this.running?.close();
		this.server?.close();
		this.server = void 0;
	}
	async openNext(address, { x: left, y: top, width, height }) {
		const created = new Promise((resolve) => this.takeNextPage = resolve);
		try {
			const opener = this.anyPage;
			if (opener) await openPopup(opener, address, Object.entries({
				width,
				height,
				left,
				top
			}).flatMap(([name, value]) => value === void 0 ? [] : `${name}=${value}`));
			else await this.launch(address, [width, height]);
			return await Promise.race([created, this.failWhenItEnds()]);
		} finally {
			this.takeNextPage = void 0;
		}
	}
	async failWhenItEnds() {
		const reason = await this.running?.exited;
		throw new Error(`The browser ended while it opened a window. ${reason}`);
	}
	async launch(address, size) {
		await this.running?.exited;
		const { host, pages, profile, isHeadless, switches, onStarting, onSocket } = this.options;
		this.server ??= await startUiServer({
			host,
			pages,
			onSocket,
			untilBridged: () => this.untilFirstStarts,
			rootClass: () => this.colorScheme
		});
		this.untilFirstStarts = new Promise((resolve) => this.tellFirstStarts = resolve);
		await mkdir(profile, {
			recursive: true,
			mode: 448
		});
		const browser = await launchBrowser(profile, [
			`--app=${address}`,
			`--window-size=${size.join()}`,
			`--proxy-server=http=127.0.0.1:${this.server.port}`,
			"--proxy-bypass-list=<-loopback>;127.0.0.1;localhost;wss://*",
			...isHeadless && !switches.includes("--headless=new") ? [headlessSwitch] : [],
			...switches
		], onStarting);
		this.running = browser;
		const { browser: control } = browser.connection;
		control.on("Target.attachedToTarget", ({ sessionId, targetInfo: { targetId, url } }) => {
			this.adopt(targetId, browser.connection.session(sessionId), url);
		});
		await Promise.all([
			control.send("Storage.setCookies", { cookies: [{
				...this.server.cookie,
				url: this.origin,
				httpOnly: true,
				sameSite: "Strict"
			}] }),
			control.send("Browser.grantPermissions", {
				origin: this.origin,
				permissions: [
					"durableStorage",
					"clipboardReadWrite",
					"clipboardSanitizedWrite",
					"notifications"
				]
			}),
			control.send("Target.setAutoAttach", {
				autoAttach: true,
				waitForDebuggerOnStart: true,
				flatten: true,
				filter: [{ type: "page" }]
			})
		]);
	}
	adopt(id, session, url) {
		const take = this.takeNextPage;
		this.takeNextPage = void 0;
		if (!take) {
			if (!(url.startsWith("devtools:") || isPrintDialog(url))) {
				console.warn("Closed a window that nobody asked for");
				session.tell("Page.close");
			}
			session.tell("Runtime.runIfWaitingForDebugger");
			return;
		}
		this.pages.set(id, session);
		session.once("detached", () => {
			this.pages.delete(id);
			if (this.pages.size === 0) this.running?.close();
		});
		take({
			id,
			session,
			start: () => this.start(id, session)
		});
	}
	async start(id, session) {
		await Promise.all([
			session.send("Page.enable"),
			session.send("Emulation.setEmulatedMedia", this.media),
			session.send("Page.addScriptToEvaluateOnNewDocument", {
				source: this.bridgeFor(id),
				runImmediately: true
			}),
			session.send("Runtime.runIfWaitingForDebugger")
		]);
		this.tellFirstStarts();
	}
	get media() {
		return { features: [{
			name: "prefers-color-scheme",
			value: this.colorScheme
		}] };
	}
	/** Only top frames of our own pages get the bridge script. `shellSocketUrl` tells it where its socket is. */
	bridgeFor(id) {
		const { host, bridgeScript } = this.options;
		return `if (window === top && location.origin === '${this.origin}') {
      const shellSocketUrl = 'ws://${host}/${id}';
      ${bridgeScript}
    }`;
	}
};
/** In a world of its own, as the bridge script replaces the page's `open`. */
async function openPopup(opener, address, features) {
	const script = `void open(${JSON.stringify(address)}, '_blank', 'popup,noopener,${features.join()}')`;
	const open = async () => {
		const { frameTree } = await opener.send("Page.getFrameTree");
		const { executionContextId } = await opener.send("Page.createIsolatedWorld", { frameId: frameTree.frame.id });
		await evaluate(opener, script, executionContextId);
	};
	await open().catch(open);
}
// shell/tabs/fetch-bytes.ts
/** Reading more in one go would hold up the main process. */
var maxBytesAtOnce = 1e7;
var maxBytes$1 = 5e8;
async function readBody(session, requestId, length) {
	if (length <= maxBytesAtOnce) {
		const { body, base64Encoded } = await session.send("Fetch.getResponseBody", { requestId });
		return Buffer.from(body, base64Encoded ? "base64" : "utf8");
	}
	const { stream: handle } = await session.send("Fetch.takeResponseBodyAsStream", { requestId });
	const parts = [];
	let size = 0;
	for (;;) {
		const { data, base64Encoded, eof } = await session.send("IO.read", {
			handle,
			size: 4e6
		});
		const part = Buffer.from(data, base64Encoded ? "base64" : "utf8");
		parts.push(part);
		size += part.length;
		if (eof) return Buffer.concat(parts);
		if (size > maxBytes$1) throw new Error(`The answer is larger than ${maxBytes$1 / 1e6} MB`);
	}
}
/**
* Navigates an empty page and takes the answer before the page gets it, which stays empty for the next time. Unlike the
* protocol's own way to load a resource, this sends headers of ours and tells the final address.
*/
async function fetchBytes({ session, host: { userAgentRules } }, url, headers) {
	const ended = new AbortController();
	let own = Object.entries(headers);
	let { origin } = new URL(url);
	const fetched = new Promise((resolve, reject) => {
		const answer = async (paused) => {
			const { requestId, request, responseStatusCode: status, responseErrorReason, responseHeaders = [] } = paused;
			if (responseErrorReason || status !== void 0 && status >= 300 && status < 400 && status !== 304) session.tell("Fetch.continueRequest", { requestId });
			else if (status === void 0) {
				const next = new URL(request.url).origin;
				if (next !== origin) own = own.filter(([name]) => !/^(?:authorization|cookie)$/i.test(name));
				origin = next;
				const userAgent = userAgentRules.choose(request.url) ?? userAgentRules.engine;
				const all = {
					...request.headers,
					"User-Agent": userAgent,
					...Object.fromEntries(own)
				};
				const headerList = Object.entries(all).map(([name, value]) => ({
					name,
					value
				}));
				await session.send("Fetch.continueRequest", {
					requestId,
					headers: headerList
				});
			} else {
				const given = Object.fromEntries(responseHeaders.map(({ name, value }) => [name.toLowerCase(), value]));
				const data = await readBody(session, requestId, given["content-encoding"] ? NaN : Number(given["content-length"]));
				session.tell("Fetch.failRequest", {
					requestId,
					errorReason: "Aborted"
				});
				resolve({
					status,
					contentType: given["content-type"] ?? "",
					finalUrl: request.url,
					data
				});
			}
		};
		const take = (paused) => void answer(paused).catch(reject);
		const fail = () => reject(/* @__PURE__ */ new Error("The browser ended before the answer came"));
		session.on("Fetch.requestPaused", take).once("detached", fail);
		ended.signal.addEventListener("abort", () => session.off("Fetch.requestPaused", take).off("detached", fail));
	});
	await session.send("Fetch.enable", { patterns: [{ requestStage: "Request" }, { requestStage: "Response" }] });
	const navigated = session.send("Page.navigate", { url });
	const failed = navigated.then(({ errorText }) => {
		if (errorText) throw new Error(errorText);
		return fetched;
	});
	try {
		const answer = await Promise.race([fetched, failed]);
		await navigated;
		return answer;
	} finally {
		ended.abort();
	}
}
// shell/tabs/tab-downloads.ts
/** Far more than a document has. */
var maxBytes = 1e9;
/** So much of the disk is left to others. */
var reservedBytes = 1e9;
var doNothing$2 = () => void 0;
/** The downloads of one process. A file gets its name only when it is complete. */
var TabDownloads = class {
	folder;
	running = /* @__PURE__ */ new Map();
	constructor(folder) {
		this.folder = folder;
	}
	/** `begin` gives the download to the tab whose frame asked for it. */
	async watch(browser, begin) {
		await rm(this.folder, {
			recursive: true,
			force: true
		});
		await mkdir(this.folder, {
			recursive: true,
			mode: 448
		});
		browser.on("Browser.downloadWillBegin", ({ frameId, guid, url, suggestedFilename }) => {
			const download = {
				target: void 0,
				end: doNothing$2
			};
			const ended = new Promise((resolve) => download.end = resolve);
			const cancel = () => browser.tell("Browser.cancelDownload", { guid });
			download.target = begin(frameId, url, {
				suggestedName: suggestedFilename,
				ended,
				cancel
			});
			this.running.set(guid, download);
			if (!download.target) cancel();
		});
		browser.on("Browser.downloadProgress", ({ guid, state, receivedBytes }) => {
			const download = this.running.get(guid);
			if (!download) return;
			if (state === "inProgress") {
				this.endIfTooLarge(receivedBytes, () => browser.tell("Browser.cancelDownload", { guid }));
				return;
			}
			this.running.delete(guid);
			const { target, end } = download;
			const file = path.join(this.folder, guid);
			if (state === "completed" && target) moveFile(file, target).then(() => end("completed"), (error) => {
				console.error(`A finished download could not be saved as ${target}`, error);
				end("interrupted");
			});
			else end(target ? "interrupted" : "canceled");
		});
		await browser.send("Browser.setDownloadBehavior", {
			behavior: "allowAndName",
			downloadPath: this.folder,
			eventsEnabled: true
		});
	}
	/** A site can send without end. */
	async endIfTooLarge(bytes, cancel) {
		const { bavail, bsize } = await statfs(this.folder);
		if (bytes < maxBytes && bavail * bsize > reservedBytes) return;
		console.warn("A download was ended, as it would have filled the disk");
		cancel();
	}
	/** The process has ended, and its downloads with it. */
	interrupt() {
		for (const { end } of this.running.values()) end("interrupted");
		this.running.clear();
	}
};
async function moveFile(from, to) {
	try {
		await rename(from, to);
	} catch (error) {
		if (error.code !== "EXDEV") throw error;
		await copyFile(from, to);
		await rm(from);
	}
}
// shell/tabs/tab-frames.ts
/** The frames of a page. A frame of another site has a process and thus a protocol session of its own. */
var TabFrames = class {
	/** Direct children of the main frame, in the order in which the page made them. */
	children = /* @__PURE__ */ new Map();
	frameIds = /* @__PURE__ */ new Set();
	sessions = /* @__PURE__ */ new Set();
	scripts = [];
	page;
	mainFrameId;
	onSession;
	constructor(page, mainFrameId, onSession) {
		this.page = page;
		this.mainFrameId = mainFrameId;
		this.onSession = onSession;
		this.follow(page);
	}
	has(frameId) {
		return frameId === this.mainFrameId || this.frameIds.has(frameId);
	}
	list() {
		return [...this.children].map(([id, { url }]) => ({
			id,
			url
		}));
	}
	/** Runs a script in every document to come, before the document's own scripts. */
	async addScript(script) {
		this.scripts.push(script);
		await Promise.all([...this.sessions].map((session) => session.send("Page.addScriptToEvaluateOnNewDocument", script)));
	}
	/** Where scripts for a frame are to be sent. */
	async findContext({ id, url }) {
		const session = this.children.get(id)?.session;
		if (!session) throw new Error(`The page has no frame ${url} any more`);
		if (session !== this.page) return { session };
		let contextId;
		const note = ({ context }) => {
			const { frameId, isDefault } = context.auxData;
			if (frameId === id && isDefault) contextId = context.id;
		};
		session.on("Runtime.executionContextCreated", note);
		await session.send("Runtime.enable");
		session.off("Runtime.executionContextCreated", note);
		session.tell("Runtime.disable");
		return {
			session,
			contextId
		};
	}
	/** Sends only: a session that waits at its start answers later. */
	follow(session, frameAddress) {
		this.sessions.add(session);
		session.once("detached", () => this.sessions.delete(session));
		session.on("Page.frameAttached", ({ frameId, parentFrameId }) => {
			this.frameIds.add(frameId);
			if (parentFrameId === this.mainFrameId) this.children.set(frameId, {
				url: "",
				session
			});
		});
		session.on("Page.frameDetached", ({ frameId, reason }) => {
			if (reason !== "remove") return;
			this.frameIds.delete(frameId);
			this.children.delete(frameId);
		});
		session.on("Page.frameNavigated", ({ frame }) => {
			if (frame.id === this.mainFrameId) this.children.clear();
			const child = this.children.get(frame.id);
			if (child) child.url = frame.url + (frame.urlFragment ?? "");
		});
		session.on("Page.navigatedWithinDocument", ({ frameId, url }) => {
			const child = this.children.get(frameId);
			if (child) child.url = url;
		});
		session.on("Target.attachedToTarget", ({ sessionId, targetInfo: { type, targetId, url } }) => {
			const child = session.sibling(sessionId);
			if (type !== "iframe") {
				child.tell("Runtime.runIfWaitingForDebugger");
				return;
			}
			const known = this.children.get(targetId);
			if (known) Object.assign(known, {
				url,
				session: child
			});
			child.once("detached", () => {
				if (this.children.get(targetId)?.session === child) this.children.delete(targetId);
			});
			this.follow(child, url);
			child.tell("Runtime.runIfWaitingForDebugger");
		});
		session.tell("Page.enable");
		session.tell("Target.setAutoAttach", {
			autoAttach: true,
			waitForDebuggerOnStart: true,
			flatten: true
		});
		this.onSession(session, frameAddress);
		for (const script of this.scripts) session.tell("Page.addScriptToEvaluateOnNewDocument", script);
	}
};
// shell/tabs/tab-navigation.ts
var titlePauseMs = 100;
var maxTitleLength = 500;
/** More than any server takes. */
var maxAddressLength = 32e3;
/** Gives the first title that differs. */
var nextTitleScript = (last) => `new Promise((resolve) => {
  const read = () => {
    const title = document.title.slice(0, ${maxTitleLength});
    if (title === ${JSON.stringify(last)}) return;
    changes.disconnect();
    resolve(title);
  };
  const changes = new MutationObserver(read);
  changes.observe(document.head ?? document, { childList: true, characterData: true, subtree: true });
  read();
})`;
var doNothing$1 = () => void 0;
/** Follows a page from document to document, and tells of it in the right order. */
var TabNavigation = class {
	url = "";
	title = "";
	canGoBack = false;
	canGoForward = false;
	/** The document came over an encrypted connection with a certificate that is in order. */
	isSecure = false;
	tell;
	newestAddress = "";
	securityStates = /* @__PURE__ */ new Map();
	/** The loader of the last document whose load event came. */
	loadedDocument = "";
	lastEvent = Promise.resolve();
	constructor(tell) {
		this.tell = tell;
	}
	follow(session, mainFrameId) {
		const isMain = ({ frameId }) => frameId === mainFrameId;
		let loader = "";
		let failure = "";
		session.on("Page.frameStartedNavigating", (event) => {
			if (isMain(event)) this.report(() => this.tell("navigation-start", event.url));
		});
		session.on("Page.frameStartedLoading", (event) => {
			if (isMain(event)) this.report(() => this.tell("loading", true));
		});
		session.on("Page.frameStoppedLoading", (event) => {
			if (isMain(event)) this.report(() => this.tell("loading", false));
		});
		session.on("Page.domContentEventFired", () => void this.followTitle(session, mainFrameId).catch(doNothing$1));
		session.on("Page.loadEventFired", () => {
			this.loadedDocument = loader;
			this.report(() => this.tell("loaded"));
		});
		session.on("Network.loadingFailed", ({ type, errorText }) => {
			if (type === "Document") failure = errorText;
		});
		session.on("Network.responseReceived", ({ type, response: { url, securityState } }) => {
			if (type !== "Document") return;
			this.securityStates.set(URL.parse(url)?.origin ?? url, securityState);
		});
		session.on("Page.frameNavigated", ({ frame }) => {
			if (frame.parentId) return;
			loader = frame.loaderId;
			const isSecure = !frame.unreachableUrl && this.securityStates.get(frame.securityOrigin) === "secure";
			this.report(() => this.isSecure = isSecure);
			this.reportAddress(session, frame.unreachableUrl ?? frame.url + (frame.urlFragment ?? ""), false);
			if (frame.unreachableUrl) this.report(() => this.tell("failed", new Error(failure || "net::ERR_FAILED")));
		});
		session.on("Page.navigatedWithinDocument", (event) => {
			if (isMain(event)) this.reportAddress(session, event.url, true);
		});
	}
	hasLoaded(loader) {
		return loader === this.loadedDocument;
	}
	/** Completes when listeners know of all that has happened by now. */
	async untilTold() {
		await this.lastEvent;
	}
	/** No event tells of titles, so each question waits for the next one, until its document is gone. */
	async followTitle(session, frameId) {
		const world = await session.send("Page.createIsolatedWorld", {
			frameId,
			worldName: "shellTitle"
		});
		for (;;) {
			const { result } = await session.send("Runtime.evaluate", {
				expression: nextTitleScript(this.title),
				contextId: world.executionContextId,
				awaitPromise: true
			});
			if (typeof result.value !== "string") return;
			const title = result.value;
			this.title = title;
			this.report(() => this.tell("title", title));
			await setTimeout$1(titlePauseMs);
		}
	}
	reportAddress(session, address, inPage) {
		this.newestAddress = address;
		const url = address.slice(0, maxAddressLength);
		if (url !== address) session.tell("Page.resetNavigationHistory");
		this.report(async () => {
			await this.readHistory(session, address);
			this.url = url;
			this.tell("navigated", url, inPage);
		});
	}
	/**
	* The page tells of a new address a moment before the browser has noted it; until then asking may even fail. Some
	* pages change theirs faster than the browser answers.
	*/
	async readHistory(session, address) {
		for (let attempt = 1; attempt <= 20 && address === this.newestAddress; attempt++) {
			const { currentIndex = 0, entries = [] } = await session.send("Page.getNavigationHistory").catch(doNothing$1) ?? {};
			this.canGoBack = currentIndex > (entries[0]?.url === "about:blank" ? 1 : 0);
			this.canGoForward = currentIndex < entries.length - 1;
			if (entries[currentIndex]?.url === address) return;
			await setTimeout$1(10);
		}
	}
	/** Events keep their order although some first ask the browser. */
	report(event) {
		this.lastEvent = this.lastEvent.then(event).catch((error) => console.error(error));
	}
};
// shell/tabs/tab-popups.ts
/** More than a person could want at once. */
var maxOpenPopups = 10;
/** Sites lead an empty window to its address sooner. */
var emptyMs = 2e3;
/** Decides about each page that a site opens as soon as its address is known. */
var TabPopups = class {
	decide = () => "same-tab";
	opener;
	open = /* @__PURE__ */ new Set();
	/** All that the site has open, also those that its windows have opened in turn. */
	siteWindows = /* @__PURE__ */ new Set();
	/** Those without an address so far, and since when: perhaps the site only writes into them. */
	empty = /* @__PURE__ */ new Map();
	hasRefused = false;
	constructor(opener) {
		this.opener = opener;
	}
	/** For a page that was opened from another: it is treated alike, and counts as one of the same site. */
	inherit({ decide, siteWindows }) {
		this.decide = decide;
		this.siteWindows = siteWindows;
	}
	/** Takes a page that waits at its start. */
	take(page) {
		const { session } = page;
		if (this.siteWindows.size >= maxOpenPopups && !this.closeOldestEmpty()) {
			if (!this.hasRefused) console.warn(`A site opened more than ${maxOpenPopups} windows; the others stay closed`);
			this.hasRefused = true;
			session.tell("Runtime.runIfWaitingForDebugger");
			closePage(page);
			return;
		}
		this.open.add(page);
		this.siteWindows.add(page);
		this.empty.set(page, Date.now());
		session.once("detached", () => this.forget(page));
		const settle = (request, paused) => {
			const decision = this.decide(request);
			const isChild = decision === "child";
			if (!isChild && request.url === "about:blank") return;
			this.empty.delete(page);
			session.off("Fetch.requestPaused", onRequest);
			session.off("Page.frameNavigated", onNavigated);
			if (isChild) this.opener.adopt(page, paused);
			else {
				closePage(page);
				if (decision === "same-tab") this.opener.load(request, paused?.request.headers.Referer);
			}
		};
		const onRequest = (paused) => {
			settle({
				url: paused.request.url,
				post: postOf(paused.request)
			}, paused);
		};
		const onNavigated = ({ frame }) => settle({ url: frame.url });
		session.on("Fetch.requestPaused", onRequest);
		session.on("Page.frameNavigated", onNavigated);
		session.tell("Page.enable");
		session.tell("Fetch.enable", { patterns: [{ resourceType: "Document" }] });
		session.tell("Runtime.runIfWaitingForDebugger");
	}
	/** Nobody leads them anywhere once the page that opened them is gone. */
	closeEmpty() {
		for (const page of this.empty.keys()) closePage(page);
	}
	closeAll() {
		for (const page of this.open) closePage(page);
	}
	/** Makes room for a window that a person may have asked for. */
	closeOldestEmpty() {
		const [oldest] = this.empty;
		if (!oldest || Date.now() - oldest[1] < emptyMs) return false;
		this.forget(oldest[0]);
		closePage(oldest[0]);
		return true;
	}
	forget(page) {
		this.open.delete(page);
		this.siteWindows.delete(page);
		this.empty.delete(page);
	}
};
function closePage({ connection, targetId }) {
	connection.browser.tell("Target.closeTarget", { targetId });
}
function postOf({ method, headers, postDataEntries = [] }) {
	if (method !== "POST") return void 0;
	const data = Buffer.concat(postDataEntries.map(({ bytes = "" }) => Buffer.from(bytes, "base64")));
	return {
		contentType: headers["Content-Type"] ?? "application/x-www-form-urlencoded",
		data
	};
}
// shell/tabs/tab-requests.ts
/**
* Holds each document request of a page until the user agent for its address is set, so that the request and the
* page's scripts name the same one from the start. It also turns a load into a post, which the protocol cannot.
*/
var TabRequests = class {
	/** The page's server asked for name and password when nobody was there to answer. */
	isLockedOut = false;
	session;
	mainFrameId;
	rules;
	ask;
	/** Where the page is, or is about to go. */
	address = "about:blank";
	userAgent;
	nextPost;
	constructor(session, mainFrameId, rules, ask) {
		this.session = session;
		this.mainFrameId = mainFrameId;
		this.rules = rules;
		this.ask = ask;
		this.userAgent = rules.native;
		session.on("Fetch.requestPaused", (event) => this.continue(event));
		session.on("Fetch.authRequired", (event) => void this.signIn(event));
		this.applyRules();
	}
	applyRules() {
		const patterns = this.rules.alsoAsk.map((urlPattern) => ({ urlPattern }));
		this.session.tell("Fetch.enable", {
			patterns: [{ resourceType: "Document" }, ...patterns],
			handleAuthRequests: true
		});
		this.showUserAgent(this.chooseUserAgent(this.address));
	}
	/** A frame of another site has a process of its own, which does not know what the page around it was told. */
	followFrame(session, address) {
		overrideUserAgent(session, this.chooseUserAgent(address), this.rules);
	}
	/** The next document is asked for with this body. */
	postNext(body) {
		this.nextPost = body;
	}
	continue({ requestId, request, resourceType, frameId }) {
		const userAgent = this.chooseUserAgent(request.url);
		const headers = {
			...request.headers,
			"User-Agent": userAgent
		};
		const changes = {};
		if (resourceType === "Document" && frameId === this.mainFrameId) {
			this.address = request.url;
			this.isLockedOut = false;
			this.showUserAgent(userAgent);
			if (this.nextPost) {
				headers["Content-Type"] = this.nextPost.contentType;
				changes.method = "POST";
				changes.postData = Buffer.from(this.nextPost.data).toString("base64");
				this.nextPost = void 0;
			}
		}
		const headerList = Object.entries(headers).map(([name, value]) => ({
			name,
			value
		}));
		this.session.tell("Fetch.continueRequest", {
			requestId,
			headers: headerList,
			...changes
		});
	}
	async signIn({ requestId, frameId, authChallenge }) {
		const answer = await this.ask({
			type: "sign-in",
			url: authChallenge.origin,
			message: "",
			defaultText: ""
		});
		if (!answer && frameId === this.mainFrameId) this.isLockedOut = true;
		this.session.tell("Fetch.continueWithAuth", {
			requestId,
			authChallengeResponse: answer?.accept ? {
				response: "ProvideCredentials",
				username: answer.username,
				password: answer.text
			} : { response: "CancelAuth" }
		});
	}
	chooseUserAgent(address) {
		return this.rules.choose(address) ?? this.rules.engine;
	}
	showUserAgent(userAgent) {
		if (userAgent === this.userAgent) return;
		this.userAgent = userAgent;
		overrideUserAgent(this.session, userAgent, this.rules);
	}
};
function overrideUserAgent(session, userAgent, { native }) {
	const isOwn = userAgent !== native;
	session.tell("Emulation.setUserAgentOverride", {
		userAgent: isOwn ? userAgent : "",
		userAgentMetadata: isOwn ? describeBrands(userAgent) : void 0
	});
}
/** Browsers of this family also name themselves in headers of their own, which vanish unless they are given. */
function describeBrands(userAgent) {
	const version = /Chrome\/(\d+)/.exec(userAgent)?.[1];
	if (!version) return void 0;
	const [platform = ""] = Object.entries({
		Windows: "Windows NT",
		macOS: "Macintosh",
		Linux: "Linux"
	}).find(([, token]) => userAgent.includes(token)) ?? [];
	return {
		brands: [{
			brand: "Not:A-Brand",
			version: "8"
		}, {
			brand: "Chromium",
			version
		}],
		platform,
		platformVersion: "",
		architecture: "",
		model: "",
		mobile: false
	};
}
// shell/tabs/tab-traffic.ts
/** Reading this much takes the main process about a second. */
var maxEventBytes = 3e8;
var periodMs = 3e4;
/** What a page and its frames ask their servers for. */
var TabTraffic = class {
	/** The last one in whichever frame; a download begins as one. */
	lastDocument = {
		url: "",
		mimeType: ""
	};
	/** By the requests under way, the document that each is for. */
	documents = /* @__PURE__ */ new Map();
	host;
	constructor(host) {
		this.host = host;
	}
	/** For the session of the page and those of its frames. */
	follow(session) {
		session.on("Network.requestWillBeSent", ({ requestId, loaderId }) => {
			this.documents.set(requestId, loaderId);
			this.host.requestStarted(requestId);
		});
		session.on("Network.loadingFinished", ({ requestId }) => this.end(requestId));
		session.on("Network.loadingFailed", ({ requestId }) => this.end(requestId));
		session.on("Network.responseReceived", ({ type, response: { url, mimeType } }) => {
			if (type === "Document") this.lastDocument = {
				url,
				mimeType
			};
		});
		this.endFloods(session);
		session.tell("Network.enable", {
			maxTotalBufferSize: 0,
			maxPostDataSize: 1
		});
	}
	/** The page has moved on, and nobody waits any more for what was asked for before: some servers never answer. */
	moveOn(document) {
		for (const [requestId, of] of this.documents) if (of !== document) this.end(requestId);
	}
	/** A page can have so much told about it, such as addresses that hold whole pictures, that nothing else is heard. */
	endFloods(session) {
		let heard = {
			bytes: 0,
			since: 0
		};
		session.on("event", (_method, _params, bytes) => {
			const now = Date.now();
			if (now - heard.since > periodMs) heard = {
				bytes: 0,
				since: now
			};
			heard.bytes += bytes;
			if (heard.bytes < maxEventBytes) return;
			session.tell("Page.crash");
			heard.bytes = 0;
		});
	}
	end(requestId) {
		this.documents.delete(requestId);
		this.host.requestEnded(requestId);
	}
};
// shell/tabs/tab-trouble.ts
/** Sites that work answer sooner, also over a slow line. */
var slowMs = 1e4;
/** Tells what keeps the person from the tab's page, and when it does so no longer. */
function followTrouble(tab, report) {
	let answerTimer;
	tab.on("navigation-start", () => {
		clearTimeout(answerTimer);
		answerTimer = setTimeout(() => report("slow"), slowMs).unref();
	});
	tab.on("navigated", () => {
		clearTimeout(answerTimer);
		report(void 0);
	});
	tab.on("loading", (isLoading) => {
		if (isLoading) return;
		clearTimeout(answerTimer);
		if (tab.trouble === "slow") report(void 0);
	});
	tab.on("failed", ({ message }) => report(message));
	tab.on("crashed", () => {
		clearTimeout(answerTimer);
		report("crashed");
	});
	tab.once("closed", () => clearTimeout(answerTimer));
}
// shell/tabs/tab-viewers.ts
/** More than anybody reads. */
var maxMessageLength = 5e3;
var deafMs = 2e3;
/** Whoever shows a tab has its keyboard and answers its dialogs; nobody else does so at the same time. */
var TabViewers = class {
	/** A dialog of the page is open. */
	isAsking = false;
	current;
	wantsFocus = false;
	deafUntil = 0;
	lastAnswer = Promise.resolve();
	get isFocused() {
		return this.current?.isFocused ?? false;
	}
	/** A page that nobody sees yet gets the keyboard as soon as it is shown. */
	focus() {
		this.current?.focus();
		this.wantsFocus = !this.current;
	}
	freeze() {
		this.current?.freeze();
	}
	/** Takes the place of the one before. */
	add(viewer) {
		this.current?.end();
		this.current = viewer;
		if (this.wantsFocus) this.focus();
	}
	/** False if another one shows the tab by now. */
	remove(viewer) {
		if (this.current !== viewer) return false;
		this.current = void 0;
		return true;
	}
	end() {
		this.current?.end();
	}
	/** One question after another: frames may ask at the same time. */
	ask(dialog) {
		const answer = this.lastAnswer.then(() => this.current?.ask(dialog));
		this.lastAnswer = answer;
		return answer;
	}
	/** For a page that is being left. What it asks right after this is not heard either. */
	endQuestions() {
		this.deafUntil = Date.now() + deafMs;
		this.current?.endQuestion();
	}
	saveDownload(download) {
		return this.current?.saveDownload(download);
	}
	answerDialogs(session, mainFrameId) {
		session.on("Page.frameStartedNavigating", ({ frameId }) => {
			if (frameId === mainFrameId) this.current?.endQuestion();
		});
		session.on("Page.javascriptDialogOpening", ({ type, url, message, defaultPrompt: defaultText = "" }) => {
			if (type === "beforeunload" || Date.now() < this.deafUntil) session.tell("Page.handleJavaScriptDialog", { accept: true });
			else this.answerDialog(session, {
				type,
				url,
				message: message.slice(0, maxMessageLength),
				defaultText
			});
		});
	}
	/** A page stands still until its dialog is answered. Unseen ones get the answer that lets them go on. */
	async answerDialog(session, dialog) {
		this.isAsking = true;
		const answer = await this.ask(dialog) ?? { accept: dialog.type === "alert" };
		this.isAsking = false;
		session.tell("Page.handleJavaScriptDialog", {
			accept: answer.accept,
			promptText: answer.text
		});
	}
};
// shell/tabs/unless-aborted.ts
/** The answer, or the signal's reason if that comes first. */
async function unlessAborted(answer, signal) {
	if (!signal) return answer;
	const answered = new AbortController();
	const aborted = once(signal, "abort", { signal: answered.signal }).then(() => {
		throw signal.reason;
	});
	return Promise.race([answer, aborted]).finally(() => answered.abort());
}
// shell/tabs/tab.ts
/** After that long without an answer a page does nothing else than run a script. */
var maxBusyMs = 1e3;
var doNothing = () => void 0;
var unseenSize = {
	width: 1280,
	height: 800
};
/** Every call on a closed tab fails with it. */
var TabClosedError = class extends Error {
	name = "TabClosedError";
	message = "The tab was closed";
};
/** A page does so when its answer is larger than the browser's processes can hand on, for one. */
var PageCrashedError = class extends Error {
	name = "PageCrashedError";
	message = "The page stopped working. Perhaps it was asked for more than fits into one answer.";
};
/** A vendor's page. It works at full speed whether or not somebody looks at it. */
var Tab = class Tab extends EventEmitter {
	id = randomUUID();
	isClosed = false;
	/** The page takes it for a print of its own. */
	isPrinting = false;
	/** Its process died, and no document has come since. */
	isLost = false;
	/** What keeps a person from seeing the page. */
	trouble;
	/** Absent after the process of the page has ended. */
	opened;
	/** Pages that a site has opened end with their process. */
	reopen;
	navigation = new TabNavigation((name, ...event) => {
		if (name === "navigated") this.isLost = false;
		this.emit(name, ...event);
	});
	popups = new TabPopups({
		load: (request, referrer) => {
			this.load(request.url, request.post, referrer).catch((error) => console.warn(error));
		},
		adopt: (page, firstRequest) => {
			const child = new Tab(page, firstRequest);
			child.popups.inherit(this.popups);
			if (!this.emit("child", child)) child.close();
		}
	});
	choosePath = () => void 0;
	frameTree;
	traffic;
	viewers = new TabViewers();
	zoom = 1;
	documentScripts = [];
	abortLoad = doNothing;
	/** Opens a page, or takes one that a site has opened. */
	constructor(page, firstRequest) {
		super();
		this.setMaxListeners(0);
		followTrouble(this, (trouble) => {
			if (trouble === this.trouble) return;
			this.trouble = trouble;
			this.emit("trouble", trouble);
		});
		if (typeof page === "function") {
			this.reopen = () => this.open(page);
			this.reopen();
		} else this.opened = Promise.resolve(this.start(page, firstRequest));
	}
	get url() {
		return this.navigation.url;
	}
	get title() {
		return this.navigation.title;
	}
	get canGoBack() {
		return this.navigation.canGoBack;
	}
	get canGoForward() {
		return this.navigation.canGoForward;
	}
	get isSecure() {
		return this.navigation.isSecure;
	}
	get isFocused() {
		return this.viewers.isFocused;
	}
	/** Completes with the page's load event; fails with the engine's name of the fault, "net::ERR_…". */
	async load(url, post, referrer) {
		const { session, requests } = await this.page();
		await this.endPageScript(session);
		requests.postNext(post);
		const { errorText, loaderId } = await this.whileAlive(session.send("Page.navigate", {
			url,
			referrer
		}));
		if (errorText) throw new Error(errorText);
		if (loaderId && !this.navigation.hasLoaded(loaderId)) await this.whileAlive(this.nextLoad());
		await this.navigation.untilTold();
	}
	back() {
		this.move(-1);
	}
	forward() {
		this.move(1);
	}
	reload() {
		if (!this.isLost) {
			this.tell(async ({ session }) => {
				await this.endPageScript(session);
				session.tell("Page.reload", {});
			});
			return;
		}
		this.emit("loading", true);
		this.load(this.url).catch(doNothing);
	}
	stop() {
		this.tell(({ session }) => session.tell("Page.stopLoading"));
		this.abortLoad("net::ERR_ABORTED");
	}
	/** Gives the keyboard to the page; one that nobody sees yet gets it as soon as it is shown. */
	focus() {
		this.viewers.focus();
	}
	async close() {
		if (this.isClosed) return;
		if (!this.opened) {
			this.end();
			return;
		}
		const closed = new Promise((resolve) => this.once("closed", resolve));
		const { connection, targetId } = await this.page();
		connection.browser.tell("Target.closeTarget", { targetId });
		await closed;
	}
	/**
	* The value of a script's last expression, in the main frame or the given one. A promise is awaited. The signal ends
	* the wait, and also a script that keeps the page from everything else.
	*/
	async evaluate(script, options = {}) {
		const { frame, signal } = options;
		const { session: main, frames } = await this.page();
		if (this.trouble === "crashed" && !this.isLost) throw new PageCrashedError();
		const { session, contextId } = frame ? await frames.findContext(frame) : {
			session: main,
			contextId: void 0
		};
		const answer = session.send("Runtime.evaluate", {
			expression: script,
			contextId,
			returnByValue: true,
			awaitPromise: true,
			userGesture: true
		});
		signal?.addEventListener("abort", () => void this.endBusyScript(session), { once: true });
		const { result, exceptionDetails } = await unlessAborted(this.whileAlive(answer), signal);
		if (exceptionDetails) throw new Error(describeException(exceptionDetails));
		return result.value;
	}
	/** The direct children of the main frame. */
	async frames() {
		return (await this.page()).frames.list();
	}
	/** Runs a script in every document to come, in all frames, before the document's own scripts. */
	async onEveryDocument(script) {
		const { frames } = await this.page();
		this.documentScripts.push(script);
		await frames.addScript({ source: script });
	}
	/** In the page's own pixels. */
	async click(pageX, pageY) {
		const { session } = await this.page();
		const [x, y] = [pageX * this.zoom, pageY * this.zoom];
		const left = {
			x,
			y,
			button: "left",
			clickCount: 1
		};
		await session.send("Input.dispatchMouseEvent", {
			type: "mouseMoved",
			x,
			y
		});
		await session.send("Input.dispatchMouseEvent", {
			...left,
			type: "mousePressed",
			buttons: 1
		});
		await session.send("Input.dispatchMouseEvent", {
			...left,
			type: "mouseReleased"
		});
	}
	/** What happens to pages that the site opens. By default they go on in this tab. */
	onPopup(decide) {
		this.popups.decide = decide;
	}
	/** Where downloads are saved. By default they are cancelled. */
	onDownload(choosePath) {
		this.choosePath = choosePath;
	}
	/** The page on sheets of A4. */
	async printToPdf() {
		const { session } = await this.page();
		this.isPrinting = true;
		try {
			const { data } = await this.whileAlive(session.send("Page.printToPDF", {
				paperWidth: 8.27,
				paperHeight: 11.69
			}));
			return Buffer.from(data, "base64");
		} finally {
			this.isPrinting = false;
		}
	}
	/** The visible part of the page as a PNG image. */
	async screenshot(scale) {
		const { session } = await this.page();
		const { cssVisualViewport } = await this.whileAlive(session.send("Page.getLayoutMetrics"));
		const { pageX: x, pageY: y, clientWidth: width, clientHeight: height } = cssVisualViewport;
		const clip = {
			x,
			y,
			width,
			height,
			scale
		};
		const { data } = await this.whileAlive(session.send("Page.captureScreenshot", {
			format: "png",
			clip
		}));
		return Buffer.from(data, "base64");
	}
	/** A protocol session of its own: detaching it leaves the tab as it is. */
	async openProtocol() {
		const { connection, targetId } = await this.page();
		const { sessionId } = await connection.browser.send("Target.attachToTarget", {
			targetId,
			flatten: true
		});
		return connection.session(sessionId);
	}
	/** Whoever shows the page sets its size and answers its dialogs. */
	showIn(viewer) {
		this.viewers.add(viewer);
		this.tell(({ requests }) => {
			if (requests.isLockedOut) this.reload();
		});
	}
	/** The page gets back the size that it has while nobody sees it. */
	hideFrom(viewer) {
		if (this.viewers.remove(viewer) && !this.isLost) this.resize(unseenSize).catch(doNothing);
	}
	/** Completes when the page has been told. */
	async resize(size, zoom = 1) {
		const { session } = await this.page();
		this.zoom = zoom;
		setSize(session, size, zoom);
	}
	applyUserAgentRules() {
		this.tell(({ requests }) => requests.applyRules());
	}
	ownsFrame(frameId) {
		return this.frameTree?.has(frameId) ?? false;
	}
	/** Answers with the path that was chosen for a download of this tab. */
	beginDownload(url, download) {
		const { url: documentUrl, mimeType = "" } = this.traffic?.lastDocument ?? {};
		const full = {
			...download,
			mimeType: documentUrl === url ? mimeType : ""
		};
		return this.choosePath(full) ?? this.viewers.saveDownload(full);
	}
	/** Takes a page that the site has opened from this one. */
	takePopup(page) {
		this.viewers.freeze();
		this.popups.take(page);
	}
	async page() {
		const opened = this.isClosed ? void 0 : this.opened ?? this.reopen?.();
		if (!opened) throw new TabClosedError();
		return this.whileAlive(opened);
	}
	open(openPage) {
		const opened = openPage().then((page) => this.start(page));
		this.opened = opened;
		opened.catch((error) => {
			console.error("A tab did not open", error);
			this.end();
		});
		return opened;
	}
	/** For commands whose outcome shows in the page. */
	tell(command) {
		this.page().then(command).catch(doNothing);
	}
	move(steps) {
		this.tell(async ({ session }) => {
			await this.endPageScript(session);
			const { currentIndex, entries } = await session.send("Page.getNavigationHistory");
			const entry = entries[currentIndex + steps];
			if (entry) session.tell("Page.navigateToHistoryEntry", { entryId: entry.id });
		});
	}
	start(page, firstRequest) {
		const { session, targetId, host } = page;
		const requests = new TabRequests(session, targetId, host.userAgentRules, (dialog) => this.viewers.ask(dialog));
		const traffic = new TabTraffic(host);
		this.traffic = traffic;
		const frames = new TabFrames(session, targetId, (frameSession, frameAddress) => {
			traffic.follow(frameSession);
			if (frameAddress !== void 0) requests.followFrame(frameSession, frameAddress);
		});
		session.on("Page.frameNavigated", ({ frame }) => {
			if (frame.parentId) return;
			traffic.moveOn(frame.loaderId);
			this.popups.closeEmpty();
		});
		session.on("Page.navigatedWithinDocument", ({ frameId }) => {
			if (frameId === targetId) traffic.moveOn();
		});
		for (const source of this.documentScripts) frames.addScript({ source });
		this.frameTree = frames;
		this.navigation.follow(session, targetId);
		this.followPage(page);
		setSize(session, unseenSize);
		session.tell("Emulation.setFocusEmulationEnabled", { enabled: true });
		if (firstRequest) requests.continue(firstRequest);
		session.tell("Runtime.runIfWaitingForDebugger");
		return {
			...page,
			frames,
			requests
		};
	}
	followPage({ connection, session, targetId, host }) {
		session.once("detached", () => {
			const hasDied = connection.isClosed && !host.isEnding;
			if (hasDied) this.emit("crashed");
			if (hasDied && this.reopen) {
				this.isLost = true;
				this.opened = void 0;
			} else this.end();
		});
		session.on("Inspector.targetCrashed", () => this.emit("crashed"));
		this.viewers.answerDialogs(session, targetId);
	}
	/** A page that is busy for ever, or asks again and again, could not be left. */
	async endPageScript(session) {
		if (this.trouble === "crashed") return;
		if (!this.viewers.isAsking) {
			await this.endBusyScript(session);
			return;
		}
		this.viewers.endQuestions();
		if (await isFree(session)) return;
		const crashed = once(this, "crashed");
		session.tell("Page.crash");
		await crashed;
	}
	async endBusyScript(session) {
		if (!await isFree(session) && !this.viewers.isAsking) session.tell("Runtime.terminateExecution");
	}
	end() {
		if (this.isClosed) return;
		this.isClosed = true;
		this.viewers.end();
		this.popups.closeAll();
		this.emit("closed");
		this.removeAllListeners();
	}
	nextLoad() {
		return new Promise((resolve, reject) => {
			this.once("loaded", resolve);
			this.abortLoad = (reason) => reject(new Error(reason));
		});
	}
	async whileAlive(answer) {
		const answered = new AbortController();
		const fail = async (event, error) => {
			await once(this, event, { signal: answered.signal });
			throw error;
		};
		const failures = [fail("closed", new TabClosedError()), fail("crashed", new PageCrashedError())];
		return Promise.race([answer, ...failures]).finally(() => answered.abort());
	}
};
async function isFree(session) {
	const answered = session.send("Runtime.evaluate", { expression: "0" }).then(() => true, () => true);
	return Promise.race([answered, setTimeout$1(maxBusyMs, false, { ref: false })]);
}
/** A larger zoom leaves the page less room, as in every browser. */
function setSize(session, { width, height }, zoom = 1) {
	session.tell("Emulation.setVisibleSize", {
		width,
		height
	});
	session.tell("Emulation.setDeviceMetricsOverride", {
		width: Math.round(width / zoom),
		height: Math.round(height / zoom),
		scale: zoom,
		deviceScaleFactor: 0,
		mobile: false,
		dontSetVisibleSize: true
	});
}
/** Scripts may throw anything, not just errors. */
var describeException = ({ exception, text }) => exception?.description ?? `${text} ${String(exception?.value)}`;
// shell/tabs/tab-session.ts
/** A process without tabs is kept this long for the next one. */
var idleMs = 6e4;
var cookiesLimitMs = 5e3;
var pulseMs = 1e4;
/** Many on a busy machine. */
var maxMissedPulses = 3;
var emptyPageLoaded = `new Promise((done) => document.readyState === 'complete' ? done() : addEventListener('load', done))`;
/**
* Vendor tabs that share cookies and storage, which outlast the program.
*
* Each session has a headless browser process with a profile of its own, from its first tab to its last.
*/
var TabSession = class extends EventEmitter {
	folder;
	findSwitches;
	downloads;
	tabs = /* @__PURE__ */ new Set();
	attached = /* @__PURE__ */ new Map();
	host = {
		userAgentRules: {
			native: "",
			engine: "",
			choose: () => void 0,
			alsoAsk: []
		},
		isEnding: false,
		requestStarted: (id) => this.emit("request-start", id),
		requestEnded: (id) => this.emit("request-end", id)
	};
	/** Pages that are no tabs, for the next who needs one: a new one takes ten times as long as a download. */
	sparePages = [];
	running;
	ending;
	idleTimer;
	/** Cookies without an expiry date, which the browser forgets when its process ends. */
	sessionCookies = [];
	/** `findSwitches` gives further command-line switches for the browser. */
	constructor(folder, findSwitches = async () => []) {
		super();
		this.setMaxListeners(0);
		this.folder = folder;
		this.findSwitches = findSwitches;
		this.downloads = new TabDownloads(path.join(folder, "downloads"));
	}
	/** Answers at once; calls on the tab wait until its process has started. */
	openTab() {
		const tab = new Tab(() => this.createPage());
		this.follow(tab);
		return tab;
	}
	findTab(id) {
		return [...this.tabs].find((tab) => tab.id === id);
	}
	/**
	* Chooses the user agent by address; without a choice the engine's own is used. `alsoAsk` has patterns of addresses
	* that get another one than the page around them.
	*/
	setUserAgent(choose, alsoAsk = []) {
		Object.assign(this.host.userAgentRules, {
			choose,
			alsoAsk
		});
		for (const tab of this.tabs) tab.applyUserAgentRules();
	}
	/** What an address answers to a request with this session's cookies. */
	async fetchBytes(url, headers = {}, signal) {
		return this.withPage((page) => unlessAborted(fetchBytes(page, url, headers), signal));
	}
	/** Forgets everything that sites have stored, cookies included. */
	async clear() {
		await this.withPage(({ session }) => session.send("Storage.clearDataForOrigin", {
			origin: "*",
			storageTypes: "all"
		}));
	}
	/** Ends the process in order: a killed browser loses the last seconds of cookies and storage. */
	async end() {
		clearTimeout(this.idleTimer);
		if (!this.running) return;
		this.ending ??= this.endProcess(this.running).finally(() => this.ending = void 0);
		await this.ending;
	}
	async endProcess(running) {
		this.host.isEnding = true;
		const browser = await running.catch(() => void 0);
		const asked = browser?.connection.browser.send("Storage.getCookies", {}).catch(() => void 0);
		const stored = await Promise.race([asked, setTimeout$1(cookiesLimitMs, void 0, { ref: false })]);
		this.sessionCookies = (stored?.cookies ?? []).filter(({ session }) => session).map(({ expires: _none, size: _size, session: _session, ...cookie }) => cookie);
		await browser?.close();
	}
	follow(tab) {
		clearTimeout(this.idleTimer);
		this.tabs.add(tab);
		tab.prependListener("child", (child) => this.follow(child));
		tab.once("closed", () => {
			this.tabs.delete(tab);
			if (this.tabs.size > 0) return;
			this.idleTimer = setTimeout(() => void this.end(), idleMs).unref();
		});
	}
	/** One that opens in front hides the tabs, and the browser takes no picture of a hidden one. */
	async createPage({ background = false } = {}) {
		const { connection } = await this.browser();
		const { targetId } = await connection.browser.send("Target.createTarget", {
			url: "about:blank",
			background
		});
		const sessionId = this.attached.get(targetId);
		if (!sessionId) throw new Error("The new page was not attached");
		const session = connection.session(sessionId);
		await session.send("Runtime.runIfWaitingForDebugger");
		await session.send("Runtime.evaluate", {
			expression: emptyPageLoaded,
			awaitPromise: true
		});
		return {
			connection,
			session,
			targetId,
			host: this.host
		};
	}
	/** Does something in a page that is no tab. */
	async withPage(work) {
		const page = this.sparePages.pop() ?? await this.createPage({ background: true });
		try {
			const result = await work(page);
			this.sparePages.push(page);
			return result;
		} catch (error) {
			page.connection.browser.tell("Target.closeTarget", { targetId: page.targetId });
			throw error;
		}
	}
	async browser() {
		await this.ending;
		const browser = await this.running;
		if (browser?.connection.isClosed) await browser.exited;
		this.running ??= this.launch();
		return this.running;
	}
	async launch() {
		this.host.isEnding = false;
		const profile = path.join(this.folder, "profile");
		await mkdir(profile, {
			recursive: true,
			mode: 448
		});
		const browser = await launchBrowser(profile, [
			"--headless=new",
			"--no-startup-window",
			"--disable-popup-blocking",
			"--disable-print-preview",
			"--disk-cache-size=50000000",
			"--disable-blink-features=WebBluetooth,WebAuth",
			...await this.findSwitches()
		]).catch((error) => {
			this.running = void 0;
			throw error;
		});
		const { connection, userAgent, exited } = browser;
		exited.then(() => this.forgetProcess());
		Object.assign(this.host.userAgentRules, {
			native: userAgent,
			engine: userAgent.replace("HeadlessChrome", "Chrome")
		});
		endWhenSilent(browser);
		await this.prepare(connection);
		return browser;
	}
	forgetProcess() {
		this.running = void 0;
		this.attached.clear();
		this.sparePages.length = 0;
		this.downloads.interrupt();
	}
	async prepare(connection) {
		const { browser } = connection;
		browser.on("Target.attachedToTarget", ({ sessionId, targetInfo: { targetId, openerId } }) => {
			if (this.attached.has(targetId)) return;
			this.attached.set(targetId, sessionId);
			const session = connection.session(sessionId);
			session.once("detached", () => this.attached.delete(targetId));
			if (!openerId) return;
			const opener = [...this.tabs].find((tab) => tab.ownsFrame(openerId));
			if (opener) opener.takePopup({
				connection,
				session,
				targetId,
				host: this.host
			});
			else browser.tell("Target.closeTarget", { targetId });
		});
		await Promise.all([
			browser.send("Target.setAutoAttach", {
				autoAttach: true,
				waitForDebuggerOnStart: true,
				flatten: true,
				filter: [{ type: "page" }]
			}),
			browser.send("Storage.setCookies", { cookies: this.sessionCookies }),
			this.downloads.watch(browser, (frameId, url, download) => [...this.tabs].find((tab) => tab.ownsFrame(frameId))?.beginDownload(url, download))
		]);
	}
};
/** A page can keep the whole browser busy for ever, which meanwhile fills the memory and closes no tab. */
function endWhenSilent(browser) {
	let missed = 0;
	const pulse = setInterval(() => {
		if (missed === maxMissedPulses) {
			console.warn("A browser of vendors’ pages no longer answers, and is ended");
			browser.close();
		}
		missed++;
		browser.connection.browser.send("Browser.getVersion").then(() => missed = 0).catch(() => void 0);
	}, pulseMs).unref();
	browser.exited.then(() => clearInterval(pulse));
}
// shell/native/save-download.ts
/** Where the user's browser saves files. */
function findDownloadsFolder() {
	const home = homedir();
	const config = path.join(process.env.XDG_CONFIG_HOME ?? path.join(home, ".config"), "user-dirs.dirs");
	try {
		const [, folder] = /^XDG_DOWNLOAD_DIR="(.+)"$/m.exec(readFileSync(config, "utf8")) ?? [];
		if (folder) return path.resolve(home, folder.replace("$HOME", home));
	} catch {}
	return path.join(home, "Downloads");
}
/** A new file in a folder, empty so far. Its name comes from outside: only the last part of it counts. */
function reserveFile(folder, suggestedName) {
	mkdirSync(folder, { recursive: true });
	const { name, ext } = path.parse(path.basename(suggestedName.replaceAll("\\", "/")).slice(-150) || "download");
	for (let count = 0;; count++) {
		const file = path.join(folder, `${name}${count ? ` (${count})` : ""}${ext}`);
		try {
			writeFileSync(file, "", { flag: "wx" });
			return file;
		} catch (error) {
			if (error.code !== "EEXIST") throw error;
		}
	}
}
// shell/tabs/guest-controls.js?raw
var guest_controls_default = "/* oxlint-disable unicorn/consistent-function-scoping -- the script may run twice, so nothing leaves its function */\n// Runs after `guest-script.js`, in the same world. The lists and calendars of a page's fields are windows of the system, which\n// pictures of the page lack: this reports them, and puts what the person chooses into the field.\n(() => {\n  /** @typedef {import('#shell/shared/tab-view-messages.ts').GuestEvent} GuestEvent */\n  /** @typedef {HTMLInputElement | HTMLSelectElement} Control */\n\n  const { shellReport: tell } = /** @type {{ shellReport: (event: GuestEvent) => void }} */ (\n    /** @type {unknown} */ (globalThis)\n  );\n  const pickerTypes = /^(date|time|month|week|datetime-local|color)$/;\n  /** The element itself, also inside components that hide theirs. @param {Event} event */\n  const targetOf = (event) => event.composedPath()[0];\n\n  let pressed = { x: 0, y: 0 };\n  /** A frame does not know where it lies, but what was pressed in it. @param {Element} element */\n  const placeOf = (element) => {\n    const { left, top, width, height } = element.getBoundingClientRect();\n    return { dx: left - pressed.x, dy: top - pressed.y, width, height };\n  };\n\n  /** @type {Control | undefined} */\n  let picked;\n  /** @param {Event} event @param {Control} control */\n  const offerPicker = (event, control) => {\n    event.preventDefault();\n    control.focus();\n    picked = control;\n    const place = placeOf(control);\n    if (control instanceof HTMLSelectElement) {\n      const options = [...control.options].map(({ label, disabled, parentElement }) => {\n        const group = parentElement instanceof HTMLOptGroupElement ? parentElement : undefined;\n        return { label, disabled: disabled || group?.disabled === true, group: group?.label };\n      });\n      tell({ type: 'picker', picker: { type: 'select', value: control.selectedIndex, options }, place });\n    } else {\n      const { value, min, max, step } = control;\n      const type = /** @type {'date'} */ (control.type);\n      tell({ type: 'picker', picker: { type, value, min, max, step }, place });\n    }\n  };\n  /** @param {EventTarget | undefined} target @returns {target is HTMLSelectElement} */\n  const opensList = (target) =>\n    target instanceof HTMLSelectElement && !target.disabled && !target.multiple && target.size <= 1;\n  /** @param {Control} control @param {number | string} value */\n  const choose = (control, value) => {\n    if (control instanceof HTMLSelectElement) control.selectedIndex = Number(value);\n    else control.value = String(value);\n    for (const type of ['input', 'change']) control.dispatchEvent(new Event(type, { bubbles: true }));\n  };\n\n  /** The suggestions in sight. @type {{ field: HTMLInputElement, values: string[], active: number } | undefined} */\n  let suggested;\n  const closeSuggestions = () => {\n    if (suggested) tell({ type: 'no-suggestions' });\n    suggested = undefined;\n  };\n  const showSuggestions = () => {\n    if (!suggested) return;\n    const { field, values, active } = suggested;\n    tell({ type: 'suggestions', suggestions: { values, active }, place: placeOf(field) });\n  };\n  /** @param {EventTarget | undefined} field */\n  const suggest = (field) => {\n    if (!(field instanceof HTMLInputElement) || !field.list || field.readOnly || field.disabled) return;\n    const typed = field.value.toLowerCase();\n    const values = [...field.list.options]\n      .filter(({ value, label }) => value !== field.value && `${value} ${label}`.toLowerCase().includes(typed))\n      .map(({ value }) => value)\n      .slice(0, 20);\n    if (values.length === 0) {\n      closeSuggestions();\n      return;\n    }\n    picked = field;\n    suggested = { field, values, active: -1 };\n    showSuggestions();\n  };\n  /** True for a key that belongs to the suggestions. @param {string} key */\n  const moveInSuggestions = (key) => {\n    if (!suggested) return false;\n    const { field, values, active } = suggested;\n    const chosen = values[active];\n    if (key === 'ArrowDown' || key === 'ArrowUp') {\n      // Between the last one and the first none is active.\n      const places = values.length + 1;\n      suggested.active = ((active + (key === 'ArrowDown' ? 2 : 0) + places) % places) - 1;\n      showSuggestions();\n      return true;\n    }\n    if (key !== 'Enter' && key !== 'Escape') return false;\n    closeSuggestions();\n    if (key === 'Enter' && chosen !== undefined) choose(field, chosen);\n    return key === 'Escape' || chosen !== undefined;\n  };\n\n  addEventListener(\n    'mousedown',\n    (event) => {\n      if (!event.isTrusted) return;\n      pressed = { x: event.clientX, y: event.clientY };\n      const target = targetOf(event);\n      if (event.button === 0 && opensList(target)) offerPicker(event, target);\n      if (target !== suggested?.field) closeSuggestions();\n    },\n    true,\n  );\n  addEventListener(\n    'keydown',\n    (event) => {\n      if (!event.isTrusted) return;\n      const { key, altKey } = event;\n      const target = targetOf(event);\n      if (moveInSuggestions(key)) {\n        event.preventDefault();\n        event.stopImmediatePropagation();\n      } else if (key === 'ArrowDown') suggest(target);\n      const opens = key === ' ' || key === 'F4' || (altKey && /^Arrow(Up|Down)$/.test(key));\n      if (opens && opensList(target)) offerPicker(event, target);\n    },\n    true,\n  );\n  addEventListener(\n    'click',\n    (event) => {\n      if (!event.isTrusted) return;\n      const input = targetOf(event);\n      if (!(input instanceof HTMLInputElement)) return;\n      if (!pickerTypes.test(input.type)) {\n        suggest(input);\n        return;\n      }\n      // The text of a date can be typed; only the button at its end opens the calendar.\n      const isOnButton = input.type === 'color' || event.clientX > input.getBoundingClientRect().right - 28;\n      if (isOnButton && !input.disabled && !input.readOnly) offerPicker(event, input);\n    },\n    true,\n  );\n  addEventListener('input', (event) => event.isTrusted && suggest(targetOf(event)), true);\n  addEventListener('blur', closeSuggestions, true);\n\n  Object.assign(globalThis, {\n    /** @param {number | string} value */\n    shellPick: (value) => {\n      if (picked) choose(picked, value);\n      suggested = undefined;\n    },\n  });\n})();\n";
// shell/tabs/guest-script.js?raw
var guest_script_default = "/* oxlint-disable unicorn/consistent-function-scoping -- the script may run twice, so nothing leaves its function */\n// Runs in every frame of a shown vendor page, in a world of its own: only that world has the binding `shellTell`.\n// It reports what pictures of the page lack, and does what a browser does around a page. Pages can make events too,\n// so only those count that a person has caused.\n(() => {\n  /** @typedef {import('#shell/shared/tab-view-messages.ts').GuestEvent} GuestEvent */\n\n  const shell = /** @type {{ shellTell(text: string): void }} */ (/** @type {unknown} */ (globalThis));\n  /** Characters in this second. */\n  let told = 0;\n  setInterval(() => (told = 0), 1000);\n  /** A page can repeat some of what a person has done once, without end. @param {GuestEvent} event */\n  const tell = (event) => {\n    if (told > 1_000_000) return;\n    const text = JSON.stringify(event);\n    if (text.length > 20_000_000) return;\n    // Short ones take their time, too.\n    told += text.length + 10_000;\n    shell.shellTell(text);\n  };\n  Object.assign(globalThis, { shellReport: tell });\n  const textFields =\n    'textarea, [contenteditable]:not([contenteditable=false]), ' +\n    'input:not([type=button], [type=submit], [type=checkbox], [type=radio], [type=file], [type=range], [type=color])';\n  /** The element itself, also inside components that hide theirs. @param {Event} event */\n  const targetOf = (event) => {\n    const [target] = event.composedPath();\n    return target instanceof Element ? target : document.documentElement;\n  };\n\n  /** Also inside of fields, some of which do not tell where their selection is. */\n  const selectedText = () => String(getSelection());\n\n  /** @param {MouseEvent} event */\n  const cursorAt = (event) => {\n    const element = targetOf(event);\n    // Pictures of cursors lie on the vendor's server.\n    const shape = getComputedStyle(element).cursor.split(',').at(-1)?.trim() ?? 'auto';\n    if (shape !== 'auto') return shape;\n    const under = document.caretRangeFromPoint(event.clientX, event.clientY)?.startContainer;\n    const isOverText = under?.nodeType === Node.TEXT_NODE && under.parentElement === element;\n    return isOverText || element.matches(textFields) ? 'text' : 'default';\n  };\n  /** @param {MouseEvent} event */\n  const tipAt = (event) => {\n    const element = event.composedPath().find((part) => part instanceof HTMLElement && part.hasAttribute('title'));\n    return element instanceof HTMLElement ? element.title : '';\n  };\n  let last = { cursor: '', tip: '' };\n  addEventListener(\n    'mousemove',\n    (event) => {\n      if (!event.isTrusted) return;\n      const next = { cursor: cursorAt(event), tip: tipAt(event) };\n      if (next.cursor !== last.cursor || next.tip !== last.tip) tell({ type: 'pointer', ...next });\n      last = next;\n    },\n    true,\n  );\n\n  for (const type of /** @type {const} */ (['copy', 'cut'])) {\n    addEventListener(type, (event) => {\n      if (!event.isTrusted) return;\n      // A page that copies something else than the selection says so this way.\n      const own = event.defaultPrevented ? event.clipboardData?.getData('text/plain') : undefined;\n      tell({ type: 'copied', text: own ?? selectedText() });\n    });\n  }\n  addEventListener('contextmenu', (event) => {\n    // Many pages have a menu of their own.\n    if (!event.isTrusted || event.defaultPrevented) return;\n    event.preventDefault();\n    const element = targetOf(event);\n    const link = element.closest('a');\n    tell({\n      type: 'menu',\n      target: { hasSelection: selectedText() !== '', link: link?.href, isEditable: element.matches(textFields) },\n    });\n  });\n\n  const zoomKeys = /** @type {Partial<Record<string, -1 | 0 | 1>>} */ ({ '+': 1, '=': 1, '-': -1, 0: 0 });\n  addEventListener('keydown', (event) => {\n    if (!event.isTrusted || event.defaultPrevented || event.altKey || !(event.ctrlKey || event.metaKey)) return;\n    const step = zoomKeys[event.key];\n    if (step !== undefined) tell({ type: 'zoom', step });\n    if (event.key.toLowerCase() === 'p') print();\n  });\n  addEventListener(\n    'wheel',\n    (event) => {\n      if (event.isTrusted && event.ctrlKey && !event.defaultPrevented)\n        tell({ type: 'zoom', step: event.deltaY < 0 ? 1 : -1 });\n    },\n    { passive: true },\n  );\n\n  // Comes also from the buttons and scripts of a PDF, whose own frame lies in that of the browser's viewer.\n  addEventListener('beforeprint', () => {\n    const isPdf = location.ancestorOrigins[0]?.startsWith('chrome-extension:');\n    tell({ type: 'print', pdf: isPdf ? location.href : undefined });\n  });\n})();\n";
// shell/tabs/page-drag.ts
/** A page that nobody sees cannot drag by itself: it hands over what is dragged, and is told where that is. */
var PageDrag = class {
	session;
	data;
	hasEntered = false;
	constructor(session) {
		this.session = session;
		session.on("Input.dragIntercepted", ({ data }) => {
			this.data = data;
			this.hasEntered = false;
		});
		session.tell("Input.setInterceptDrags", { enabled: true });
	}
	/** Takes what the mouse does while something is dragged. */
	take({ type, x, y, modifiers }) {
		const { data } = this;
		if (!data || type === "mouseWheel") return false;
		const tell = (event) => this.session.tell("Input.dispatchDragEvent", {
			type: event,
			x,
			y,
			modifiers,
			data
		});
		if (!this.hasEntered) tell("dragEnter");
		this.hasEntered = true;
		tell("dragOver");
		if (type !== "mouseMoved") {
			tell("drop");
			this.data = void 0;
		}
		return true;
	}
	/** True if there was something to drop. */
	cancel() {
		const { data } = this;
		if (data) this.session.tell("Input.dispatchDragEvent", {
			type: "dragCancel",
			x: 0,
			y: 0,
			data
		});
		this.data = void 0;
		return data !== void 0;
	}
};
// shell/tabs/print-page.ts
/** The bytes of a blob are known only to the pages of its site. */
var readBlob = (address) => `fetch(${JSON.stringify(address)}).then((answer) => answer.bytes()).then((bytes) => bytes.toBase64())`;
async function readPdf(tab, session, address) {
	const data = address.startsWith("blob:") ? Buffer.from(String(await tab.evaluate(readBlob(address))), "base64") : (await session.fetchBytes(address)).data;
	if (!Buffer.from(data.subarray(0, 1024)).includes("%PDF-")) throw new Error("The site gave no PDF the second time");
	return data;
}
/** Prints what a tab shows: its page, or a PDF in it, of which a print of the page would have only the part in sight. */
async function printPage({ tab, session, pdf, printPdf }) {
	const data = pdf === void 0 ? await tab.printToPdf() : await readPdf(tab, session, pdf);
	const folder = await mkdtemp(path.join(tmpdir(), "print-"));
	try {
		const name = (tab.title || path.basename(new URL(tab.url).pathname, ".pdf")).replaceAll(/[^\p{L}\p{N} .-]+/gu, " ").trim().slice(0, 60) || "page";
		const file = path.join(folder, `${name}.pdf`);
		await writeFile(file, data);
		return await printPdf(file);
	} finally {
		await rm(folder, {
			recursive: true,
			force: true
		});
	}
}
// shell/tabs/page-output.ts
/** So long browsers let a page act on a press. */
var pressHoldsMs = 5e3;
/** Between a person's press and the download that it asks for; some servers make their documents first. */
var downloadPatienceMs = 6e4;
/** A site may give several files for one press. */
var maxDownloadsAtOnce = 20;
/**
* Downloads and prints of a page that somebody looks at. Pages begin them by themselves, too, so there must have been a
* press in the page before.
*/
var PageOutput = class {
	request;
	report;
	pressedAt = 0;
	downloadsSincePress = 0;
	printedAt = 0;
	isPrinting = false;
	constructor(request, report) {
		this.request = request;
		this.report = report;
	}
	notePress() {
		this.pressedAt = Date.now();
		this.downloadsSincePress = 0;
	}
	/** What the page does now may be what the person wants of it. */
	get followsPress() {
		return Date.now() - this.pressedAt < pressHoldsMs;
	}
	/** Answers with the file that the download gets. */
	save({ suggestedName, ended }) {
		if (!(Date.now() - this.pressedAt < downloadPatienceMs) || ++this.downloadsSincePress > maxDownloadsAtOnce) return void 0;
		try {
			const file = reserveFile(findDownloadsFolder(), suggestedName);
			this.reportDownload(file, ended);
			return file;
		} catch (error) {
			console.warn("A download has no place", error);
			this.report({ type: "not-saved" });
			return;
		}
	}
	/** The page itself, or the PDF in it with that address. */
	async print(pdf) {
		if (this.request.tab.isPrinting || this.isPrinting || this.pressedAt <= this.printedAt) return;
		this.isPrinting = true;
		try {
			const { accepted, reason } = await printPage({
				...this.request,
				pdf
			});
			if (!accepted && reason !== "cancelled") throw new Error(reason);
		} catch (error) {
			console.warn("A page could not be printed", error);
			this.report({ type: "not-printed" });
		} finally {
			this.isPrinting = false;
			this.printedAt = Date.now();
		}
	}
	async reportDownload(file, ended) {
		const isComplete = await ended === "completed";
		this.report(isComplete ? {
			type: "saved",
			name: path.basename(file)
		} : { type: "not-saved" });
		if (!isComplete) await rm(file, { force: true });
	}
};
// shell/tabs/tab-view.ts
var frozenMs = 150;
/** Those of the browser. */
var zoomLevels = [
	.25,
	.33,
	.5,
	.67,
	.75,
	.8,
	.9,
	1,
	1.1,
	1.25,
	1.5,
	1.75,
	2,
	2.5,
	3,
	4,
	5
];
/** Sends pictures of a tab to one of our pages, and what the person does there back to the tab. */
var TabView = class {
	isFocused = false;
	tab;
	socket;
	output;
	/** The page is there to be shown. */
	isOpen = false;
	isFrozen = false;
	thaw;
	undrawnFrames = [];
	session;
	drag;
	size;
	zoom = 1;
	answerDialog;
	pick;
	fileField;
	constructor({ tab, socket, ...browser }) {
		this.tab = tab;
		this.socket = socket;
		this.output = new PageOutput({
			tab,
			...browser
		}, (outcome) => this.tell({
			type: "outcome",
			outcome
		}));
		socket.on("message", (data) => this.receive(JSON.parse(data.toString())));
		socket.once("close", () => this.end());
		tab.on("trouble", this.reportTrouble);
		this.reportTrouble(tab.trouble);
	}
	focus() {
		this.tell({ type: "focus" });
	}
	ask(dialog) {
		this.tell({
			type: "dialog",
			dialog
		});
		return new Promise((resolve) => this.answerDialog = resolve);
	}
	endQuestion() {
		if (!this.answerDialog) return;
		this.answerDialog();
		this.answerDialog = void 0;
		this.tell({ type: "dialog" });
	}
	saveDownload(download) {
		return this.output.save(download);
	}
	freeze() {
		this.isFrozen = true;
		clearTimeout(this.thaw);
		this.thaw = setTimeout(() => {
			this.isFrozen = false;
			this.resize();
		}, frozenMs);
	}
	end() {
		clearTimeout(this.thaw);
		this.isFocused = false;
		this.answerDialog?.();
		this.socket.close();
		this.tab.off("trouble", this.reportTrouble);
		this.tab.hideFrom(this);
		this.session?.detach().catch(() => void 0);
		this.session = void 0;
	}
	reportTrouble = (trouble) => {
		this.tell({
			type: "trouble",
			trouble
		});
		const isAlive = trouble !== "crashed";
		if (isAlive && !this.isOpen) this.open();
		if (!isAlive) {
			this.session = void 0;
			this.endQuestion();
		}
		this.isOpen = isAlive;
	};
	/** A protocol session of its own takes with it, when it ends, all that only a shown page needs. */
	open() {
		const start = async () => {
			const session = await this.tab.openProtocol();
			await this.start(session);
			this.session = session;
			this.resize();
		};
		start().catch((error) => {
			if (!this.tab.isClosed) console.error("A tab could not be shown", error);
			this.end();
		});
	}
	tell(event) {
		this.socket.send(JSON.stringify(event));
	}
	async start(session) {
		const { targetInfo } = await session.send("Target.getTargetInfo", {});
		new TabFrames(session, targetInfo.targetId, (frameSession) => this.listenToGuest(frameSession)).addScript({
			source: guest_script_default + guest_controls_default,
			worldName,
			runImmediately: true
		});
		this.drag = new PageDrag(session);
		session.on("Page.screencastFrame", ({ sessionId, data }) => {
			if (this.isFrozen) {
				session.tell("Page.screencastFrameAck", { sessionId });
				return;
			}
			this.undrawnFrames.push(sessionId);
			this.socket.send(Buffer.from(data, "base64"));
		});
		session.on("Page.fileChooserOpened", ({ backendNodeId, mode }) => {
			if (!this.output.followsPress) return;
			this.fileField = backendNodeId;
			this.tell({
				type: "choose-files",
				multiple: mode === "selectMultiple"
			});
		});
		session.tell("Page.setInterceptFileChooserDialog", { enabled: true });
	}
	listenToGuest(session) {
		session.on("Runtime.bindingCalled", ({ name, payload, executionContextId: contextId }) => {
			if (name !== "shellTell") return;
			const event = JSON.parse(payload);
			if (event.type === "picker" || event.type === "suggestions") this.pick = (value) => {
				session.tell("Runtime.evaluate", {
					expression: `shellPick(${JSON.stringify(value)})`,
					contextId
				});
			};
			this.hear(event);
		});
		session.tell("Runtime.enable");
		session.tell("Runtime.addBinding", {
			name: "shellTell",
			executionContextName: worldName
		});
	}
	hear(event) {
		if (event.type === "copied" && !this.output.followsPress) return;
		if (event.type === "zoom") this.changeZoom(event.step);
		else if (event.type === "print") this.output.print(event.pdf);
		else if ("place" in event) {
			const { dx, dy, width, height } = event.place;
			const { zoom } = this;
			this.tell({
				...event,
				place: {
					dx: dx * zoom,
					dy: dy * zoom,
					width: width * zoom,
					height: height * zoom
				}
			});
		} else this.tell(event);
	}
	changeZoom(step) {
		const level = step === 0 ? zoomLevels.indexOf(1) : zoomLevels.indexOf(this.zoom) + step;
		this.zoom = zoomLevels[level] ?? this.zoom;
		this.resize();
	}
	receive(input) {
		const { session } = this;
		switch (input.type) {
			case "size":
				this.size = input;
				this.resize();
				break;
			case "focused":
				this.isFocused = input.isFocused;
				break;
			case "reload":
				this.tab.reload();
				break;
			case "stop":
				this.tab.stop();
				break;
			case "drawn":
				session?.tell("Page.screencastFrameAck", { sessionId: this.undrawnFrames.shift() ?? 0 });
				break;
			case "mouse":
				if (input.mouse.type === "mousePressed") this.output.notePress();
				if (!this.drag?.take(input.mouse)) session?.tell("Input.dispatchMouseEvent", input.mouse);
				break;
			case "key":
				this.output.notePress();
				if (input.key.key === "Escape" && this.drag?.cancel()) break;
				session?.tell("Input.dispatchKeyEvent", input.key);
				break;
			case "insert":
				session?.tell("Input.insertText", { text: input.text });
				break;
			case "compose": {
				const { text } = input;
				session?.tell("Input.imeSetComposition", {
					text,
					selectionStart: text.length,
					selectionEnd: text.length
				});
				break;
			}
			case "edit":
				this.output.notePress();
				session?.tell("Input.dispatchKeyEvent", {
					type: "rawKeyDown",
					commands: [input.command]
				});
				session?.tell("Input.dispatchKeyEvent", { type: "keyUp" });
				break;
			case "pick":
				this.pick?.(input.value);
				break;
			case "files":
				session?.tell("DOM.setFileInputFiles", {
					files: input.paths,
					backendNodeId: this.fileField
				});
				break;
			case "show-downloads":
				openPath(findDownloadsFolder()).catch((error) => console.warn(error));
				break;
			case "answer":
				this.answerDialog?.(input);
				this.answerDialog = void 0;
		}
	}
	resize() {
		const { session, size } = this;
		if (!session || !size) return;
		this.tab.resize(size, this.zoom).then(() => startPictures(session, size), () => void 0);
	}
};
function startPictures(session, { width, height, scale }) {
	const [maxWidth, maxHeight] = [Math.round(width * scale), Math.round(height * scale)];
	session.tell("Page.stopScreencast");
	session.tell("Page.startScreencast", {
		format: "jpeg",
		quality: 80,
		maxWidth,
		maxHeight
	});
}
/** Pages cannot reach the guest script's own world. */
var worldName = "shell";
// shell/tabs/tab-sessions.ts
/** All vendor sessions of the program, each in a folder of its own. */
var TabSessions = class {
	folder;
	findSwitches;
	printPdf;
	sessions = /* @__PURE__ */ new Map();
	constructor(folder, findSwitches, printPdf) {
		this.printPdf = printPdf;
		this.folder = folder;
		this.findSwitches = findSwitches;
	}
	get(id) {
		const session = this.sessions.get(id) ?? new TabSession(this.folderOf(id), this.findSwitches);
		this.sessions.set(id, session);
		return session;
	}
	findTab(id) {
		return [...this.sessions.values()].map((session) => session.findTab(id)).find(Boolean);
	}
	/** Draws a tab in the page of ours that opened the socket. False if there is no such tab. */
	show(tabId, socket) {
		const session = [...this.sessions.values()].find((candidate) => candidate.findTab(tabId));
		const tab = session?.findTab(tabId);
		if (!session || !tab) return false;
		tab.showIn(new TabView({
			tab,
			session,
			socket,
			printPdf: this.printPdf
		}));
		return true;
	}
	async end() {
		await Promise.all([...this.sessions.values()].map((session) => session.end()));
	}
	/** Closes the tabs of one session and forgets what sites have stored there. */
	async remove(id) {
		await this.sessions.get(id)?.end();
		this.sessions.delete(id);
		await rm(this.folderOf(id), {
			recursive: true,
			force: true,
			maxRetries: 5
		});
	}
	/** Closes all tabs and forgets what sites have stored, also in earlier starts of the program. */
	async clear() {
		await this.end();
		this.sessions.clear();
		await rm(this.folder, {
			recursive: true,
			force: true,
			maxRetries: 5
		});
	}
	/** Ids come from shared records and may hold anything, also "../". */
	folderOf(id) {
		return path.join(this.folder, createHash("sha256").update(id).digest("hex").slice(0, 32));
	}
};
// shell/tabs/tab-tools.ts
/** The browser's developer tools for vendor tabs, in a window of the browser that shows our pages. */
var TabTools = class {
	openTools;
	open = /* @__PURE__ */ new Map();
	constructor(openTools) {
		this.openTools = openTools;
	}
	async toggle(tab) {
		const close = this.open.get(tab);
		if (close) {
			close();
			return;
		}
		const page = await tab.openProtocol();
		const end = () => void this.open.delete(tab);
		page.once("detached", end);
		this.open.set(tab, end);
		const closeWindow = await this.openTools((socket) => {
			relay(socket, page);
			socket.once("close", () => void page.detach().catch(() => void 0));
		});
		this.open.set(tab, closeWindow);
		page.once("detached", closeWindow);
	}
};
/** Passes everything on between the tools and the page with its frames and workers. */
function relay(socket, page) {
	const sessions = /* @__PURE__ */ new Map();
	const listen = (session, sessionId) => {
		sessions.set(sessionId, session);
		session.on("event", (method, params) => socket.send(JSON.stringify({
			method,
			params,
			sessionId
		})));
		session.on("Target.attachedToTarget", (child) => listen(session.sibling(child.sessionId), child.sessionId));
	};
	listen(page);
	socket.on("message", (data) => {
		const { id, method, params, sessionId } = JSON.parse(data.toString());
		const answer = (content) => socket.send(JSON.stringify({
			id,
			sessionId,
			...content
		}));
		sessions.get(sessionId)?.send(method, params).then((result) => answer({ result }), ({ message }) => answer({ error: {
			code: -32e3,
			message
		} }));
	});
}
// shell/shell.ts
var quitLimitMs = 1e4;
/** Desktop shell on an installed browser: its windows show our pages, which reach this process by `ipc`. */
var Shell = class extends EventEmitter {
	ipc = new Ipc();
	userData;
	isHeadless;
	isPackaged;
	name;
	/** Starts the program. */
	command;
	browser;
	tabSessions;
	tabTools;
	menu = new Menu();
	/** By the id of the page that they show. */
	shownWindows = /* @__PURE__ */ new Map();
	allWindows = /* @__PURE__ */ new Set();
	waitingStarts = [];
	key;
	dragFiles;
	attend = () => void 0;
	quitting;
	dark = false;
	exchange;
	/** Absent when the program is not to start again. */
	nextParameters;
	constructor(options) {
		super();
		const { name, userData, pages, bridgeScript, startParameters = [], isPackaged = false, switches = [] } = options;
		this.name = name;
		this.command = [...startCommand(), ...startParameters];
		this.isPackaged = isPackaged;
		this.dragFiles = new DragFiles(name);
		this.userData = path.resolve(userData);
		this.isHeadless = !hasDisplay || options.headless === true || switches.includes("--headless=new");
		this.browser = new PageBrowser({
			host: `${name}.localhost`,
			pages,
			bridgeScript,
			switches,
			isHeadless: this.isHeadless,
			profile: path.join(this.userData, "pages"),
			onStarting: () => this.emit("browser-starting"),
			onSocket: (socket, id) => this.connect(socket, id)
		});
		this.tabSessions = new TabSessions(path.join(this.userData, "sessions"), () => this.findTabSwitches(switches), (file) => this.printPdf(file));
		this.tabTools = new TabTools((onSocket) => this.browser.openTools(onSocket));
		this.listenToPages();
		process.once("exit", () => {
			const command = this.nextParameters && [...this.command, ...this.nextParameters];
			runAfterExit(process.pid, {
				exchange: this.exchange,
				command
			});
		});
		this.on("newListener", () => queueMicrotask(() => this.deliverStarts()));
	}
	/** False for a later start with the same user data: the first has got its arguments then, and it should end. */
	requestSingleInstance(data) {
		const start = {
			argv: process.argv,
			cwd: process.cwd(),
			data
		};
		return requestSingleInstance(this.userData, start, (second) => {
			this.waitingStarts.push(second);
			this.deliverStarts();
		});
	}
	/** All but the closed ones, in the order of their opening. */
	get windows() {
		return [...this.allWindows];
	}
	get focusedWindow() {
		return this.windows.find((window) => window.isFocused);
	}
	/** Gives the window before its page runs, so nothing that the page sends is missed. */
	async openWindow(options) {
		const window = new AppWindow(options, (...request) => this.openPage(...request));
		window.on("closed", () => {
			this.allWindows.delete(window);
			if (this.allWindows.size === 0 && !this.quitting) this.emit("all-windows-closed");
		});
		await window.show({ focus: options.focus });
		this.emit("window-created", window);
		return window;
	}
	async displays() {
		return ((await this.browser.anyPage?.send("Emulation.getScreenInfos"))?.screenInfos ?? []).map((screen) => ({
			bounds: {
				x: screen.left,
				y: screen.top,
				width: screen.width,
				height: screen.height
			},
			workArea: {
				x: screen.availLeft,
				y: screen.availTop,
				width: screen.availWidth,
				height: screen.availHeight
			},
			scale: screen.devicePixelRatio,
			isPrimary: screen.isPrimary
		}));
	}
	/** Values in a file of the user-data folder. Fails for an encrypted store while the system's key store is locked. */
	async openStore(name, { encrypted = false } = {}) {
		if (!encrypted) return openStore(path.join(this.userData, `${name}.json`));
		this.key ??= loadSystemKey(this.name, this.userData);
		const key = await this.key.catch((error) => {
			this.key = void 0;
			throw error;
		});
		return openStore(path.join(this.userData, `${name}.sealed`), key);
	}
	/** Pages draw the menu and run its shortcuts. */
	setMenu(items) {
		this.menu.set(items);
		this.sendSetup();
	}
	/** Runs while one of our windows has the focus. The returned function ends it. */
	onShortcut(keys, run) {
		const remove = this.menu.addShortcut(keys, run);
		this.sendSetup();
		return () => {
			remove();
			this.sendSetup();
		};
	}
	/** Vendor tabs with lasting cookies and storage, shared by all who name the same id. */
	session(id) {
		return this.tabSessions.get(id);
	}
	/** Signs the user out of the sites of one session. */
	async removeSession(id) {
		await this.tabSessions.remove(id);
	}
	/** Signs the user out of all sites: closes their tabs and removes every session. */
	async clearSessions() {
		await this.tabSessions.clear();
	}
	findTab(id) {
		return this.tabSessions.findTab(id);
	}
	/** Opens the developer tools for a vendor's page, or closes them. */
	toggleDevTools(tab) {
		return this.tabTools.toggle(tab);
	}
	/** Whether the pages are dark: by the system's choice, or by `setTheme`. */
	get isDark() {
		return this.dark;
	}
	setTheme(theme) {
		this.browser.setColorScheme(theme === "system" ? "" : theme);
	}
	/** Tells the user with a notification of the system; a click on it runs `attend`. */
	requestAttention(text, attend) {
		this.attend = attend;
		const [window] = this.shownWindows.values();
		window?.send("shell:attention", text);
	}
	/** Undefined when the user chose none. */
	async chooseFolder(question) {
		const answer = await chooseFolder(question);
		if (answer === "no-dialog") throw new Error("To choose folders, install zenity or kdialog");
		return answer.folder;
	}
	/** Nothing chosen gives an empty list. */
	async chooseFiles(window, question) {
		return window.chooseFiles(question);
	}
	async printers() {
		return listPrinters();
	}
	/** Opens the browser's print dialog and waits for the user's answer. `onDialog` hears when it is there. */
	async printPdf(file, onDialog) {
		if (this.isHeadless) return {
			accepted: false,
			reason: "Without a display there is no print dialog."
		};
		return printPdf(this.browser, file, onDialog);
	}
	/** Like `fetch`, but trusts the certificates that the user's system trusts. */
	async fetchTrustingSystem(url, request) {
		return fetchTrustingSystem(url, request);
	}
	/** Has the system start the program with each address of the scheme. People know the program by its title. */
	async registerScheme(scheme, title) {
		const { name, command } = this;
		await registerScheme(scheme, {
			name,
			title,
			command
		});
	}
	/** Opens a web address in the user's browser, or a new mail; fails for all others. */
	async openExternal(address) {
		await openExternal(address);
	}
	/** Shows a folder in the file manager, or opens a file with its program. */
	async openPath(file) {
		await openPath(file);
	}
	/** Ends everything in order; the listener of `quit` ends the process. */
	quit() {
		this.quitting ??= this.endAll();
		return this.quitting;
	}
	get isQuitting() {
		return this.quitting !== void 0;
	}
	/** Has the program start anew once it has ended. The parameters of several calls come together. */
	startAgain(parameters) {
		this.nextParameters = [...this.nextParameters ?? [], ...parameters];
	}
	/** Puts a newer version in the program's place once it has ended. */
	exchangeAfterExit(exchange) {
		this.exchange = exchange;
	}
	async endAll() {
		const work = [];
		this.emit("before-quit", (promise) => work.push(promise));
		const limit = setTimeout$1(quitLimitMs, "late", { ref: false });
		if (await Promise.race([Promise.allSettled(work), limit]) === "late") console.warn(`Quitting without waiting longer than ${quitLimitMs / 1e3} s for running work`);
		await Promise.all([
			this.browser.close(),
			this.tabSessions.end(),
			this.dragFiles.remove()
		]);
		this.emit("quit");
	}
	async openPage(window, placement, focus) {
		const focused = this.focusedWindow;
		const page = await this.browser.open(window.options.page, placement);
		const { id, session } = page;
		this.shownWindows.set(id, window);
		this.allWindows.add(window);
		session.once("detached", () => this.shownWindows.delete(id));
		if (!focus) await focused?.focus();
		return page;
	}
	async findTabSwitches(switches) {
		const scales = (await this.displays()).map(({ scale }) => scale);
		const { userAgent } = this.browser;
		return [
			`--force-device-scale-factor=${Math.max(1, ...scales)}`,
			...userAgent ? [`--user-agent=${userAgent}`] : [],
			...switches.filter((name) => name.startsWith("--remote-debugging-port"))
		];
	}
	connect(socket, id) {
		if (this.tabSessions.show(id, socket)) return;
		const window = this.shownWindows.get(id);
		if (!window) {
			socket.close();
			return;
		}
		window.addSocket(socket);
		this.ipc.connect(window, socket);
		window.send("shell:setup", this.menu.setup);
	}
	sendSetup() {
		for (const window of this.shownWindows.values()) window.send("shell:setup", this.menu.setup);
	}
	listenToPages() {
		const { ipc } = this;
		ipc.on("shell:ready", (window) => window.emit("ready"));
		ipc.on("shell:focus", (window, focused) => window.setFocused(focused));
		ipc.on("shell:bounds", (window) => void window.readBounds().catch(() => void 0));
		ipc.on("shell:command", (window, id, tabId) => this.menu.run(id, window, tabId));
		ipc.handle("shell:file-path", (window, name) => window.findFilePath(name));
		ipc.on("shell:open-external", (window, address) => {
			openExternal(address).catch((error) => {
				console.warn("A link was not opened.", error);
				window.send("shell:link-not-opened", address);
			});
		});
		ipc.on("shell:attended", () => this.attend());
		ipc.on("ondragstart", (window, { files }) => {
			console.log("Drag start", files.length, "files");
			this.dragFiles.write(files).then((paths) => window.prepareDrag(paths)).catch((error) => console.error("The dragged files could not be made ready.", error));
		});
		ipc.on("shell:dark", (_window, dark) => {
			if (dark === this.dark) return;
			this.dark = dark;
			this.emit("dark-changed", dark);
		});
	}
	deliverStarts() {
		if (this.listenerCount("second-instance") === 0) return;
		for (const { argv, cwd, data } of this.waitingStarts.splice(0)) this.emit("second-instance", argv, cwd, data);
	}
};
// main/start/index.ts
/** Start-up, in the order in which it happens. */
async function start() {
	const program = path.resolve(import.meta.dirname, "..");
	const { FILE_LOGGING, QUILLKITE_BROWSER_SWITCHES, QUILLKITE_HEADLESS, QUILLKITE_PAGES_URL } = process.env;
	const { ino } = await stat(program);
	createUserDataFolder();
	const shell = new Shell({
		name: "quillkite",
		pages: QUILLKITE_PAGES_URL ?? path.join(program, "renderer"),
		bridgeScript: await readFile(path.join(program, "bridge", "index.js"), "utf8"),
		userData: userDataFolder,
		startParameters: userDataParameters,
		isPackaged: false,
		headless: QUILLKITE_HEADLESS === "1",
		switches: QUILLKITE_BROWSER_SWITCHES?.split(" ")
	});
	if (!await shell.requestSingleInstance({ protocolUrl: findDeepLinkArgument(process.argv) })) {
		console.log("Quillkite is already running and shows its window.");
		process.exit();
	}
	if ((await stat(program)).ino !== ino) {
		shell.startAgain(process.argv.slice(2));
		process.exit();
	}
	if (FILE_LOGGING === "1") startFileLogging();
	else console.log("[FileLogger] Skipping file logging in development mode");
	if (shell.isHeadless) console.log("Without a display Quillkite runs all the same, with no window to see.");
	applyDevelopmentEnvironment();
	await openSettings();
	shell.setTheme(settings.get("theme") ?? "system");
	for (const signal of [
		"SIGINT",
		"SIGTERM",
		"SIGHUP"
	]) process.once(signal, () => void shell.quit());
	process.once("disconnect", () => void shell.quit());
	shell.on("before-quit", (waitFor) => waitFor(shutdownApp()));
	shell.on("quit", () => void closeFileLogging().then(() => process.exit()));
	watchProgram(program, () => {
		shell.startAgain([]);
		return shell.quit();
	});
	const mainWindow = createMainWindowKeeper(shell, await createUpdater(shell, program));
	const openedFiles = createOpenedFiles(mainWindow.findMainWindow);
	answerPages(shell, mainWindow, openedFiles);
	installMenu({
		shell,
		mainWindow,
		openedFiles
	});
	setServiceAddresses(findServices(program, mainWindow.reload));
	await carryOut(readWishes(process.argv, process.cwd()), {
		mainWindow,
		openedFiles
	});
	console.log("[STARTUP_SUCCESS] Quillkite app started successfully");
	receiveLaterStarts(shell, {
		mainWindow,
		openedFiles
	});
	shell.registerScheme(scheme, "Quillkite").catch((error) => console.warn(`Links to the program will not open it. ${String(error)}`));
}
process.on("uncaughtException", (error) => console.error("Uncaught exception:", error));
for (const stream of [process.stdout, process.stderr]) stream.on("error", () => void 0);
try {
	await start();
} catch (error) {
	const text = `Quillkite cannot start. ${getErrorMessage(error)}`;
	console.error(text);
	await closeFileLogging();
	process.exit(1);
}
export {};

//# sourceMappingURL=index.js.map