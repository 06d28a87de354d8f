import { b as userDataFolder, d as settings, v as version } from "./wrapper-DAnMthsX.js";
import { In as object, Yn as string } from "./error-message-BTbdSd9O.js";
import { access, constants, lstat, readlink, realpath } from "node:fs/promises";
import path from "node:path";
import { createWriteStream, existsSync, mkdirSync, readFileSync, readdirSync, rmSync, statSync, watchFile } from "node:fs";
import { format, stripVTControlCharacters } from "node:util";
import os, { homedir } from "node:os";
import { EventEmitter } from "node:events";
// shell/find-browser.js
var noBrowserText = "No Chromium, Google Chrome or Microsoft Edge was found: install one of them, or set CHROMIUM_PATH to its program file.";
var commands = [
	"chromium",
	"chromium-browser",
	"google-chrome",
	"google-chrome-stable",
	"microsoft-edge",
	"microsoft-edge-stable"
];
/**
* The program file named by CHROMIUM_PATH, else the first browser on the PATH or in its usual place.
*
* @returns {string | undefined}
*/
function findBrowser() {
	const { CHROMIUM_PATH, PATH = "" } = process.env;
	if (CHROMIUM_PATH) return CHROMIUM_PATH;
	return [...commands.flatMap((name) => PATH.split(path.delimiter).map((folder) => path.join(folder, name))), ...usualPlaces()].find((file) => existsSync(file));
}
function usualPlaces() {
	if (process.platform === "darwin") return [
		"Chromium",
		"Google Chrome",
		"Microsoft Edge"
	].flatMap((name) => ["/", homedir()].map((root) => path.join(root, "Applications", `${name}.app`, "Contents", "MacOS", name)));
	if (process.platform === "win32") {
		const { ProgramFiles = "", "ProgramFiles(x86)": ProgramFiles32 = "", LOCALAPPDATA = "" } = process.env;
		return [
			String.raw`Google\Chrome`,
			String.raw`Microsoft\Edge`,
			"Chromium"
		].flatMap((name) => [
			ProgramFiles,
			ProgramFiles32,
			LOCALAPPDATA
		].map((root) => path.join(root, name, "Application", name.endsWith("Edge") ? "msedge.exe" : "chrome.exe")));
	}
	return [];
}
// main/logging/log-file.ts
var maxFileBytes = 0xa00000;
/** After a file that took nothing, as on a full disk: each further one would cost an old one its place. */
var pauseMs = 6e4;
var rule = "=".repeat(60);
var logFolder = path.join(userDataFolder, "logs");
var consoleLevels = [
	"log",
	"info",
	"warn",
	"error",
	"debug"
];
/** The console as it was before it was mirrored: the logger's own failures must not come back to it. */
var plainConsole = {
	log: console.log.bind(console),
	info: console.info.bind(console),
	warn: console.warn.bind(console),
	error: console.error.bind(console),
	debug: console.debug.bind(console)
};
var current;
/** All files that have been ended are on the disk. */
var stored = Promise.resolve();
var isOn = false;
var pausedUntil = 0;
var isMirrored = false;
function currentLogFile() {
	return current?.file;
}
/** From now on everything that the main process logs is also written to a file, for the support to read. */
function startFileLogging() {
	isOn = true;
	openLogFile();
	if (current) console.log(`[FileLogger] Logging to: ${current.file}`);
	mirrorConsoleToLogFile();
}
/** Writes one line, in a new file when the current one has grown too large. Does nothing while file logging is off. */
function appendLogLine(line) {
	if (!isOn) return;
	if (current && current.bytes > maxFileBytes) endLogFile();
	openLogFile();
	write(`[${(/* @__PURE__ */ new Date()).toISOString()}] ${stripVTControlCharacters(line)}\n`);
}
/** Ends file logging; resolves when the last line is on the disk. */
async function closeFileLogging() {
	isOn = false;
	endLogFile();
	await stored;
}
function endLogFile() {
	const stream = current?.stream;
	current = void 0;
	if (stream) stored = Promise.all([stored, new Promise((resolve) => stream.once("close", resolve).end())]);
}
function openLogFile() {
	if (current || Date.now() < pausedUntil) return;
	try {
		createLogFolder();
		pruneOldLogFiles(logFolder);
	} catch (error) {
		pause(error);
		return;
	}
	const file = path.join(logFolder, `quillkite-${(/* @__PURE__ */ new Date()).toISOString().replaceAll(/[:.]/g, "-")}.log`);
	const stream = createWriteStream(file, {
		flags: "a",
		mode: 384
	});
	stream.once("error", (error) => {
		if (current?.stream === stream) current = void 0;
		if (stream.bytesWritten > 0) {
			plainConsole.error("File logger error:", error);
			return;
		}
		pause(error);
		rmSync(file, { force: true });
	});
	current = {
		file,
		stream,
		bytes: 0
	};
	write(`${[
		rule,
		`Quillkite Log - Started at ${(/* @__PURE__ */ new Date()).toISOString()}`,
		`Version: ${version}`,
		`Platform: ${process.platform}`,
		`Browser: ${findBrowser() ?? "none"} ${findBrowserVersion()}`.trimEnd(),
		`Node: ${process.versions.node}`,
		rule
	].join("\n")}\n`);
}
function pause(error) {
	pausedUntil = Date.now() + pauseMs;
	plainConsole.error("File logger error:", error);
}
function createLogFolder() {
	mkdirSync(logFolder, {
		recursive: true,
		mode: 448
	});
}
/** Shows the files to the user, who may send them to the support. */
async function openLogFolder(shell) {
	createLogFolder();
	await shell.openPath(logFolder);
}
/** The browser notes it in its profile. It has not started yet, so this is the one of the last time. */
function findBrowserVersion() {
	try {
		return readFileSync(path.join(userDataFolder, "pages", "Last Version"), "utf8");
	} catch {
		return "";
	}
}
function write(text) {
	if (!current) return;
	current.bytes += Buffer.byteLength(text);
	current.stream.write(text);
}
/** Makes room for one more file. */
function pruneOldLogFiles(folder) {
	const files = readdirSync(folder).filter((name) => name.startsWith("quillkite-") && name.endsWith(".log")).map((name) => path.join(folder, name)).map((file) => ({
		file,
		changedAt: statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0
	})).toSorted((a, b) => b.changedAt - a.changedAt);
	for (const { file } of files.slice(9)) try {
		rmSync(file);
	} catch (error) {
		plainConsole.error("Failed to delete old log file:", error);
	}
}
function mirrorConsoleToLogFile() {
	if (isMirrored) return;
	isMirrored = true;
	for (const level of consoleLevels) console[level] = (...values) => {
		plainConsole[level](...values);
		appendLogLine(`[${level.toUpperCase()}] ${format(...values)}`);
	};
}
// main/system/shutdown.ts
/**
* What has to end before the program does, one kind after the other, and how long each may take:
* a task that hangs must not keep the program, nor the kinds after it, for ever.
*/
var limitsMs = {
	runs: 3e3,
	data: 5e3,
	services: 1500
};
var tasks = [];
var shuttingDown;
/**
* Has the program wait for `finish` when it quits: first `runs` stop, then `data` reaches the server,
* then the `services` that both needed end.
*/
function onShutdown(kind, name, finish) {
	tasks.push({
		kind,
		name,
		finish
	});
}
/** Finishes all tasks, each once however often it is called. Never fails. */
function shutdownApp() {
	shuttingDown ??= finishAll();
	return shuttingDown;
}
async function finishAll() {
	for (const kind of Object.keys(limitsMs)) await Promise.all(tasks.filter((task) => task.kind === kind).map(finishInTime));
}
async function finishInTime({ kind, name, finish }) {
	let timer;
	const timeout = new Promise((_resolve, reject) => {
		timer = setTimeout(() => reject(/* @__PURE__ */ new Error(`not finished after ${limitsMs[kind] / 1e3} s`)), limitsMs[kind]);
	});
	try {
		await Promise.race([finish(), timeout]);
	} catch (error) {
		console.error(`Quitting without waiting any longer for ${name}:`, error);
	} finally {
		clearTimeout(timer);
	}
}
// main/updates/updates.ts
/** What pages hear of updates. */
var updaterEvents = new EventEmitter();
/** Builds for testing keep their version. */
var isTestBuild = version.includes("-test.");
var noUpdaterText = "This program does not update itself, as it runs from its sources or names no source of updates";
var updater;
/** The version that waits, and how to start it. */
var next;
/** It lies in the place of this one already, so there is no other to look for. */
var isReplaced = false;
function emit(event) {
	updaterEvents.emit("event", event);
}
/** Version of the update that waits for its installation. */
function getDownloadedUpdateVersion() {
	return next?.info.version;
}
function offer(info, install) {
	next = {
		info,
		install
	};
	emit({
		type: "downloaded",
		info
	});
}
var programInfo = object({ version: string() });
/**
* The system's installer may put another version into the program's place while it runs. What has not been loaded by
* then is gone, and pages fail until the program starts anew: people are asked to have it do so.
*/
function watchProgram(folder, restart) {
	const file = path.join(folder, "package.json");
	watchFile(file, { persistent: false }, (current, previous) => {
		if (current.ino === 0 || current.ino === previous.ino && current.mtimeMs === previous.mtimeMs) return;
		try {
			const info = programInfo.parse(JSON.parse(readFileSync(file, "utf8")));
			console.log("[Updater] Another version has taken the place of this one", info.version);
			isReplaced = true;
			offer(info, restart);
		} catch (error) {
			console.warn("[Updater] The files of the program have changed while it runs", error);
		}
	});
}
/** Looks for an update now and downloads it in the background; it is installed when the program ends. */
function initAutoUpdater(shellUpdater) {
	if (isTestBuild) {
		console.log("[Updater] Test build, auto-update disabled");
		return;
	}
	if (!updater) {
		updater = shellUpdater;
		connect(updater);
	}
	runUpdateCheck().catch((error) => console.error("[Updater] The check failed", error));
}
function connect(source) {
	source.downloadAtOnce = true;
	source.on("available", (info, downloadPage) => emit({
		type: "available",
		info,
		downloadPage
	}));
	source.on("not-available", () => emit({ type: "not-available" }));
	source.on("progress", (progress) => emit({
		type: "downloading",
		progress
	}));
	source.on("error", ({ message }) => {
		console.warn("[Updater]", message);
		emit({
			type: "error",
			error: { message }
		});
	});
	source.on("downloaded", (info) => offer(info, () => source.quitAndInstall()));
}
async function runUpdateCheck() {
	emit({ type: "checking" });
	if (isReplaced && next) offer(next.info, next.install);
	else if (isTestBuild) emit({ type: "not-available" });
	else if (updater) await updater.check();
	else {
		console.log("[Updater]", noUpdaterText);
		emit({ type: "idle" });
	}
}
async function downloadUpdate() {
	await getUpdater().download();
}
/** Begins to end the program; then the update is installed and the new version starts. */
function installUpdateNow() {
	if (!next) throw new Error("No update has been downloaded");
	next.install().catch((error) => console.error("[Updater] The installation failed", error));
}
function getUpdater() {
	if (!updater) throw new Error(noUpdaterText);
	return updater;
}
// main/agents/command/cli-link.ts
var onlyPackaged = "CLI linking is only available in the packaged app.";
var hasCode = (error, ...codes) => codes.includes(error.code ?? "");
var findRealPath = (file) => realpath(file).catch(() => path.resolve(file));
var isThere = (file, mode) => access(file, mode).then(() => true, () => false);
async function getLinkState(linkPath, source) {
	try {
		if (!(await lstat(linkPath)).isSymbolicLink()) return {
			path: linkPath,
			reason: "not-symlink"
		};
	} catch (error) {
		if (hasCode(error, "ENOENT")) return "missing";
		throw error;
	}
	return await findRealPath(path.resolve(path.dirname(linkPath), await readlink(linkPath))) === await findRealPath(source) ? "linked" : {
		path: linkPath,
		reason: "points-elsewhere"
	};
}
/** Whether terminals find the command, and else what is in the way. */
async function getCliLinkStatus(source, paths) {
	const { preferred, fallback } = paths;
	if (source === void 0 || !await isThere(source)) return {
		available: false,
		linked: false,
		linkPath: null,
		conflict: null,
		sourcePath: source ?? null,
		unsupportedReason: onlyPackaged
	};
	const states = [await getLinkState(preferred, source), await getLinkState(fallback, source)];
	const [first, second] = states;
	const findPlace = async () => {
		if (first === "linked") return preferred;
		if (second === "linked") return fallback;
		if (first === "missing" && await isThere(path.dirname(preferred), constants.W_OK)) return preferred;
		return second === "missing" ? fallback : preferred;
	};
	return {
		available: true,
		linked: states.includes("linked"),
		sourcePath: source,
		linkPath: await findPlace(),
		conflict: states.find((state) => typeof state === "object") ?? null,
		unsupportedReason: null
	};
}
path.resolve(import.meta.dirname, "..");
var name = "quillkite";
var defaultLinkPaths = () => ({
	preferred: path.join("/usr/local/bin", name),
	fallback: path.join(os.homedir(), ".local", "bin", name)
});
async function getCliStatus() {
	const { conflict, unsupportedReason, linked, linkPath } = await getCliLinkStatus(void 0, defaultLinkPaths());
	const folder = linked && linkPath ? path.dirname(linkPath) : void 0;
	const searched = (process.env.PATH ?? "").split(path.delimiter).map((entry) => entry.replace(/\/+$/, ""));
	const isHidden = process.platform === "linux" && folder !== void 0 && !searched.includes(folder);
	return {
		supported: process.platform !== "win32",
		enabled: settings.get("cliEnabled") ?? false,
		conflict,
		unsupportedReason,
		pathHintDirectory: isHidden ? folder : null
	};
}
/** Scripts reach the program also where the command cannot be linked; the status says why. */
async function setCliEnabled(isEnabled, control) {
	await (isEnabled ? control.startCliServer() : control.stopCliServer());
	settings.set({ cliEnabled: isEnabled });
	return getCliStatus();
}
/** Leads the command of an AppImage to the file that was started last. */
async function refreshCliWrapper() {}
export { openLogFolder as _, getDownloadedUpdateVersion as a, noBrowserText as b, runUpdateCheck as c, onShutdown as d, shutdownApp as f, logFolder as g, currentLogFile as h, downloadUpdate as i, updaterEvents as l, closeFileLogging as m, refreshCliWrapper as n, initAutoUpdater as o, appendLogLine as p, setCliEnabled as r, installUpdateNow as s, getCliStatus as t, watchProgram as u, startFileLogging as v, findBrowser as y };

//# sourceMappingURL=cli-access-2CEWesDJ.js.map