/*
 * Turns the words of a command line into calls to a program that listens on this computer's
 * loopback address, and prints the answer as text or JSON. run() finds the command, readWords()
 * checks what follows it, connect() builds the RPC client, and the command's own run() makes the
 * calls and returns both data and text. The bundled oRPC modules turn a property path into a URL,
 * the input into JSON with notes on its types, and the response back into values or a thrown
 * error. Modules wrapped in __esmMin() keep their variables unset until their init function has
 * run, so an init function first calls those it depends on. A rejected run() ends in the handler
 * at the bottom, which chooses the message and the exit code.
 */
import { writeFile } from "node:fs/promises";
import path from "node:path";
import { parseArgs } from "node:util";
import os from "node:os";
import { readFileSync } from "node:fs";
import { request } from "node:http";
import { Readable } from "node:stream";
// \0rolldown/runtime.js
var __defProp = Object.defineProperty;
/**
 * Wraps the body of a module so that it runs at the first call and at no later one. What the body
 * returned is kept in res and handed out again.
 */
var __esmMin = (fn, res, err) => () => {
	if (err) throw err[0];
	try {
		// fn is read before its argument fn = 0 is evaluated, so the body still runs, but fn is
		// already 0 while it does. A module that is reached again through a circle of imports
		// therefore skips the body instead of recursing.
		return fn && (res = fn(fn = 0)), res;
	} catch (e) {
		// The error sits in an array so that even a thrown undefined or 0 counts as a failure.
		// Later calls throw the same value again rather than hand out a module that is only half
		// set up.
		throw err = [e], e;
	}
};
/**
 * Builds the object that a dynamic import resolves to. Its properties are getters, so a reader
 * gets the variable's value at that moment and not the one from when the object was built.
 */
var __exportAll = (all, flags) => {
	// Without a prototype the object answers only to the exported names, not to inherited ones
	// such as toString.
	let target = Object.setPrototypeOf({}, null);
	for (var name in all) __defProp(target, name, {
		get: all[name],
		enumerable: true
	});
	// Flag 1 leaves out the "Module" tag and flag 2 keeps the object extensible. Called without
	// flags, as here, undefined & 1 is 0, so the tag is set and the object is closed to new
	// properties.
	if (!(flags & 1)) __defProp(target, Symbol.toStringTag, { value: "Module" });
	return flags & 2 ? target : Object.preventExtensions(target);
};
// cli/command.ts
/** Takes an answer only when it tells of success. */
function demand(answer) {
	const { success, error, message } = answer;
	// The reason is looked for in error, then in message. The whole answer travels with the
	// exception, because with --json it is printed in place of a plain error object.
	if (!success) throw new RefusedError(error ?? message ?? "Quillkite refused", answer);
	return answer;
}
var RefusedError, UsageError;
var init_command = __esmMin((() => {
	/** The program has answered, but has not done what was asked. */
	RefusedError = class extends Error {
		answer;
		/**
		 * The answer may be missing, as when "integrations stop" finds nothing to stop. The
		 * handler at the bottom then makes up an object from the message.
		 */
		constructor(message, answer) {
			super(message);
			this.answer = answer;
		}
	};
	/** The command was written wrongly. */
	UsageError = class extends Error {};
}));
// cli/format.ts
/** Columns under their titles. Empty without rows, but for what is said then. */
function formatTable(titles, rows, whenEmpty) {
	// Some callers pass an empty string here, so no titles appear above an empty table.
	if (rows.length === 0) return whenEmpty;
	// Titles become the first line and so take part in the widths. Cells go through toLine(),
	// which turns null into an empty cell and keeps a line break in a value from splitting its
	// row.
	const lines = [titles, ...rows.map((row) => row.map(toLine))];
	const widths = titles.map((_title, column) => Math.max(...lines.map((line) => line[column]?.length ?? 0)));
	// With the titles DATE and ID and the row 2026-01-02, 7 the widths are 10 and 2, so DATE is
	// padded to 10 characters and two spaces follow before ID. trimEnd() takes off the padding
	// behind the last filled cell.
	return lines.map((line) => line.map((cell, column) => cell.padEnd(widths[column] ?? 0)).join("  ").trimEnd()).join("\n");
}
/** One line for each value that is there. */
function formatRecord(values) {
	// 0 and false are values and stay; only undefined, null and the empty string are left out.
	const entries = Object.entries(values).filter(([, value]) => value !== void 0 && value !== null && value !== "");
	// Without entries this is -Infinity, but then there is no name to pad and the result is an
	// empty string.
	const width = Math.max(...entries.map(([name]) => name.length));
	return entries.map(([name, value]) => `${name.padEnd(width)}  ${toText(value)}`).join("\n");
}
/**
 * The pattern in cleanText is a double negation: neither a non-control character nor a line feed.
 * So each control character except the line feed, tab and carriage return included, becomes one
 * space.
 */
var cleanText, toLine, toText;
var init_format = __esmMin((() => {
	/**
	* For all that goes to a terminal: vendors and mails write what they like, and control characters could move the cursor
	* and forge lines.
	*/
	cleanText = (text) => text.replaceAll(/[^\P{Cc}\n]/gu, " ");
	// Gives a value that fits on one line: missing ones become empty text, and each run of
	// whitespace, line breaks included, shrinks to one space.
	toLine = (value) => {
		if (value === void 0 || value === null) return "";
		// The first ten characters of the ISO form are the day in UTC, which near midnight can
		// differ from the local day.
		if (value instanceof Date) return value.toISOString().slice(0, 10);
		return String(value).replaceAll(/\s+/g, " ");
	};
	// Arrays and objects are shown as JSON, since String() would give "[object Object]" for a
	// plain one. null is of type "object" too, but formatRecord() has dropped it before.
	toText = (value) => typeof value === "object" && !(value instanceof Date) ? JSON.stringify(value) : toLine(value);
}));
// cli/commands/debug-commands.ts
var integration$1, methods, debugCommands;
var init_debug_commands = __esmMin((() => {
	// The commands read RefusedError and formatTable() only when they run, but both have a value
	// only after these init functions.
	init_command();
	init_format();
	// Completion goes by the kind: findValues() offers the connected integrations for it. The name
	// is what help and error messages show.
	integration$1 = {
		name: "integration",
		kind: "integration"
	};
	// The one list serves the hint, the check in readWords() and the candidates of completion, so
	// a method added here is known to all three.
	methods = [
		"GET",
		"POST",
		"PUT",
		"DELETE",
		"PATCH"
	];
	/** They look into a run that works, waits at its breakpoint, or has kept its browser tab. */
	debugCommands = [
		{
			name: "debug continue",
			summary: "Let a run go on that waits at its breakpoint",
			parameters: [integration$1],
			// The default does not come into play for a required parameter: readWords() has
			// refused a command that lacks it.
			async run({ rpc, parameters: [instanceId = ""] }) {
				const answer = demand(await rpc.dev.continuePlugin({ instanceId }));
				return {
					data: answer,
					text: answer.message
				};
			}
		},
		{
			name: "debug state",
			summary: "What each step of the last run did",
			parameters: [integration$1],
			async run({ rpc, findOrgId, parameters: [instanceId = ""] }) {
				const answer = await rpc.dev.getRunStateSummary({
					orgId: await findOrgId(),
					instanceId
				});
				// This answer tells of failure by having an error property, not by a success flag,
				// so demand() would not fit. The exception is the same, and so is the exit code.
				if ("error" in answer) throw new RefusedError(answer.error, answer);
				return {
					data: answer,
					text: answer.summary ?? "It has not run since Quillkite started"
				};
			}
		},
		{
			name: "debug step",
			summary: "What one step had at hand and gave",
			parameters: [integration$1, {
				name: "step",
				kind: "text"
			}],
			async run({ rpc, parameters: [instanceId = "", stepPath = ""] }) {
				const answer = demand(await rpc.dev.getStepState({
					instanceId,
					stepPath
				}));
				return {
					data: answer,
					text: JSON.stringify(answer.step, null, 2)
				};
			}
		},
		{
			name: "debug screenshot",
			summary: "Save a picture of the page",
			parameters: [integration$1, {
				name: "file",
				kind: "file"
			}],
			async run({ rpc, parameters: [instanceId = "", file = ""] }) {
				const image = await rpc.debugger.screenshot({ instanceId });
				// Resolved against the folder in which the command was called. writeFile()
				// replaces a file that is already there.
				const filePath = path.resolve(file);
				// Only what follows the first comma is decoded, which strips the head of a data
				// URL. Without a comma indexOf() gives -1, so the slice starts at 0 and the whole
				// text is taken as base64.
				await writeFile(filePath, Buffer.from(image.slice(image.indexOf(",") + 1), "base64"));
				return {
					data: {
						success: true,
						filePath
					},
					text: `Saved ${filePath}`
				};
			}
		},
		{
			name: "debug html",
			summary: "The HTML of the page, or of its first element that matches",
			parameters: [integration$1, {
				name: "selector",
				kind: "text",
				isOptional: true
			}],
			// Without a selector the whole body element is asked for.
			async run({ rpc, parameters: [instanceId = "", selector = "body"] }) {
				const html = await rpc.debugger.html({
					instanceId,
					selector
				});
				return {
					data: { html },
					text: html
				};
			}
		},
		{
			name: "debug js",
			summary: "Run a script in the page",
			parameters: [integration$1, {
				name: "script",
				kind: "text"
			}],
			async run({ rpc, parameters: [instanceId = "", script = ""] }) {
				const answer = demand(await rpc.debugger.executeScript({
					instanceId,
					script
				}));
				// JSON.stringify() returns undefined, not text, for an undefined result. The word
				// has to be put in its place, because run() calls a string method on the text.
				return {
					data: answer,
					text: JSON.stringify(answer.result, null, 2) ?? "undefined"
				};
			}
		},
		{
			name: "debug network",
			summary: "What the page has asked its server for, newest first",
			parameters: [integration$1],
			options: {
				url: {
					value: "text",
					hint: "Only addresses that contain this"
				},
				method: {
					value: "name",
					hint: methods.join(", "),
					choices: methods
				},
				limit: {
					value: "number",
					hint: "At most so many, up to 100 (20)"
				},
				detailed: { hint: "Headers and bodies too, with --json" }
			},
			async run({ rpc, parameters: [instanceId = ""], options }) {
				// parseArgs() gives the limit as text, so it is converted here, while a missing
				// one stays undefined rather than become NaN. The method has passed the check of
				// choices, so find() returns the same name, or undefined if none was given.
				const answer = await rpc.debugger.network({
					instanceId,
					urlPattern: options["url"],
					method: methods.find((method) => method === options["method"]),
					limit: options["limit"] === void 0 ? void 0 : Number(options["limit"]),
					detailed: options["detailed"] === true
				});
				// The table has room for three fields only; whatever else the program sends with
				// each request shows up in data, and so with --json.
				return {
					data: answer,
					text: formatTable([
						"METHOD",
						"STATUS",
						"ADDRESS"
					], answer.requests.map(({ method, statusCode, url }) => [
						method,
						statusCode,
						url
					]), "No requests")
				};
			}
		},
		{
			name: "debug logs",
			summary: "Follow what runs write into the log, until Ctrl+C",
			async run({ rpc }) {
				// The call resolves to an async iterator over server events. Each message is
				// written at once and cleaned here, because run() prints and cleans only the text
				// that is returned after the stream has ended.
				for await (const { message } of await rpc.debug.logs()) process.stdout.write(`${cleanText(message)}\n`);
				return {
					data: {},
					text: ""
				};
			}
		}
	];
}));
// cli/commands/document-commands.ts
/** "key=value"; without a value "key" alone. */
function readPair(option) {
	if (typeof option !== "string") return void 0;
	// Only the first equals sign divides, so "a=b=c" gives the key "a" and the value "b=c". "a="
	// has an empty value, whereas "a" has none, and the two readers below treat these differently.
	const at = option.indexOf("=");
	return at === -1 ? {
		key: option,
		value: void 0
	} : {
		key: option.slice(0, at),
		value: option.slice(at + 1)
	};
}
/**
 * "color=red" asks for documents with that value, "color" alone for those that lack the attribute.
 * Without the option the result is undefined and nothing is filtered by it.
 */
function readAttribute(option) {
	const pair = readPair(option);
	if (!pair) return void 0;
	const { key, value } = pair;
	return value === void 0 ? {
		op: "unset",
		key
	} : {
		op: "eq",
		key,
		value
	};
}
function readMetadata(option) {
	const pair = readPair(option);
	// A key alone has no meaning for metadata, unlike for attributes, so it is refused before any
	// search is sent.
	if (pair && pair.value === void 0) throw new UsageError("--metadata needs a name and a value, such as account=7");
	return pair && {
		key: pair.key,
		value: pair.value ?? ""
	};
}
var documents, document, toNumber, collections, documentCommands;
var init_document_commands = __esmMin((() => {
	init_command();
	init_format();
	// isList lets the parameter take all remaining words: readWords() then reports none as
	// surplus, help shows three dots, and completion goes on offering documents.
	documents = {
		name: "document",
		kind: "document",
		isList: true
	};
	document = {
		name: "document",
		kind: "document"
	};
	// Number(undefined) would be NaN, so a missing option has to stay undefined.
	toNumber = (value) => value === void 0 ? void 0 : Number(value);
	collections = [
		"invoices",
		"unsortedInvoices",
		"deletedDocuments"
	];
	documentCommands = [
		{
			name: "docs search",
			summary: "Find documents by vendor, number, amount, date or the text of their files",
			parameters: [{
				name: "words",
				kind: "text",
				isOptional: true,
				isList: true
			}],
			options: {
				limit: {
					value: "number",
					hint: "At most so many, up to 500 (50)"
				},
				offset: {
					value: "number",
					hint: "Leave out so many"
				},
				collection: {
					value: "name",
					hint: `Only ${collections.join(", ")}`,
					choices: collections
				},
				trash: { hint: "Look in the trash too" },
				integration: {
					value: "id",
					hint: "Only what this integration has collected",
					kind: "integration"
				},
				attribute: {
					value: "key=value",
					hint: "Only with this custom attribute; a key alone finds those without it"
				},
				metadata: {
					value: "key=value",
					hint: "Only with this field of the integration"
				},
				sort: {
					value: "by",
					hint: "date, added, amount, attr:<key> or meta:<key> (date)"
				},
				ascending: { hint: "Smallest or oldest first" }
			},
			async run({ rpc, findOrgId, parameters, options }) {
				// The words are joined with single spaces, so quoting them in the shell makes no
				// difference; without words the query is empty. The order is descending unless
				// --ascending is given.
				const answer = demand(await rpc.dev.searchDocuments({
					orgId: await findOrgId(),
					query: parameters.join(" "),
					limit: toNumber(options["limit"]),
					offset: toNumber(options["offset"]),
					collection: collections.find((name) => name === options["collection"]),
					includeDeleted: options["trash"] === true,
					instanceId: options["integration"],
					attribute: readAttribute(options["attribute"]),
					metadata: readMetadata(options["metadata"]),
					sort: options["sort"],
					order: options["ascending"] ? "asc" : "desc"
				}));
				const table = formatTable([
					"DATE",
					"VENDOR",
					"NUMBER",
					"AMOUNT",
					"STATUS",
					"ID"
				], answer.documents.map(({ id, date, vendor, invoiceId, amount, currency = "", status }) => {
					// A document without an amount gets an empty cell. 1234.5 with the currency
					// EUR is shown as "1234.50 EUR".
					return [
						date,
						vendor,
						invoiceId,
						amount === void 0 ? "" : `${amount.toFixed(2)} ${currency}`,
						status,
						id
					];
				}), "No documents found");
				// A nextOffset of null marks the last page. With a count of 50, a total of 120 and
				// a nextOffset of 50 the line reads "50 of 120; more with --offset 50".
				const rest = answer.nextOffset === null ? "" : `\n\n${answer.count} of ${answer.total}; more with --offset ${answer.nextOffset}`;
				const missing = "notLoaded" in answer ? `\n\n${answer.notLoaded} more documents could not be loaded yet` : "";
				return {
					data: answer,
					text: table + rest + missing
				};
			}
		},
		{
			name: "docs show",
			summary: "All that is known of a document",
			parameters: [document],
			options: { text: { hint: "Also the text of its file" } },
			async run({ rpc, findOrgId, parameters: [documentId = ""], options }) {
				const includeText = options["text"] === true;
				const answer = demand(await rpc.dev.getDocument({
					orgId: await findOrgId(),
					documentId,
					includeText
				}));
				// What was read from the PDF is lifted to the level of the document's own fields.
				// Where both have a name, the value from the PDF is shown, since it is spread
				// last.
				const { pdfExtracted, ...values } = answer.document;
				// The text is kept out of the record, where toLine() would run its lines together,
				// and follows below with its line breaks.
				const { text, ...found } = pdfExtracted;
				return {
					data: answer,
					text: formatRecord({
						...values,
						...found
					}) + (text ? `\n\n${text}` : "")
				};
			}
		},
		{
			name: "docs export",
			summary: "Save the PDF of a document, which then counts as exported",
			parameters: [document, {
				name: "file",
				kind: "file"
			}],
			options: {
				overwrite: { hint: "Replace a file that is there" },
				"dry-run": { hint: "Only tell what would happen" }
			},
			async run({ rpc, findOrgId, parameters: [invoiceId = "", file = ""], options }) {
				// The path goes to another process, whose working directory need not be this one,
				// so it must be made absolute here.
				const answer = demand(await rpc.exports.exportInvoiceFile({
					organizationId: await findOrgId(),
					invoiceId,
					filePath: path.resolve(file),
					overwrite: options["overwrite"] === true,
					dryRun: options["dry-run"] === true
				}));
				// A dry run is told by the presence of dryRun in the answer. After a real export
				// the text says "Saved", whether or not a file was replaced.
				const isReplaced = "wouldOverwrite" in answer && answer.wouldOverwrite;
				return {
					data: answer,
					text: `${"dryRun" in answer ? isReplaced ? "Would replace" : "Would save" : "Saved"} ${answer.filePath}`
				};
			}
		},
		{
			name: "docs delete",
			summary: "Move documents to the trash, where they stay for 30 days",
			parameters: [documents],
			options: {
				permanent: { hint: "For good, and never collect them again" },
				"allow-redownload": { hint: "For good, but let integrations collect them again" }
			},
			async run({ rpc, findOrgId, parameters, options }) {
				const { permanent, "allow-redownload": allowRedownload } = options;
				// Thrown before findOrgId() is called, so nothing has been sent to the program
				// yet.
				if (permanent && allowRedownload) throw new UsageError("Choose one of --permanent and --allow-redownload");
				// Without either switch the documents go to the trash, the only one of the three
				// modes that "docs restore" is meant to undo.
				const mode = permanent ? "permanent" : allowRedownload ? "allowRedownload" : "trash";
				const answer = demand(await rpc.documents.delete({
					orgId: await findOrgId(),
					documentIds: [...parameters],
					mode
				}));
				return {
					data: answer,
					text: formatTable([
						"VENDOR",
						"NUMBER",
						"RESULT",
						"ID"
					], answer.documents.map(({ id, vendor, invoiceId, result }) => [
						vendor,
						invoiceId,
						result,
						id
					]), "")
				};
			}
		},
		{
			name: "docs restore",
			summary: "Bring documents back from the trash",
			parameters: [{
				...documents,
				kind: "trashed document"
			}],
			// The parameter has the kind "trashed document", so completion searches the deleted
			// documents instead of the others.
			async run({ rpc, findOrgId, parameters }) {
				const answer = demand(await rpc.documents.restore({
					orgId: await findOrgId(),
					documentIds: [...parameters]
				}));
				return {
					data: answer,
					text: formatTable([
						"VENDOR",
						"NUMBER",
						"STATUS",
						"ID"
					], answer.documents.map(({ id, vendor, invoiceId, status }) => [
						vendor,
						invoiceId,
						status,
						id
					]), "")
				};
			}
		}
	];
}));
// cli/commands/integration-commands.ts
/** The address of a step, as runs show it: "s-1/i-0/s-2". */
function readStepPath(option) {
	if (typeof option !== "string") return void 0;
	// "s-1/i-0/s-2" becomes a step with index 1 and length 2, an iteration with index 0 and length
	// 1, and a step with index 2 and length 3.
	return option.split("/").map((part) => {
		// The whole part has to match, so "s-1x" does not. Without a match kind is undefined, and
		// the NaN in index is not used.
		const [, kind, number] = /^([si])-(\d+)$/.exec(part) ?? [];
		const index = Number(number);
		// The length is the smallest that can hold the index, as the option says nothing of how
		// many there are.
		if (kind) return {
			type: kind === "s" ? "step" : "iteration",
			index,
			length: index + 1
		};
		// Besides numbered parts a path may contain "snippet" and the two branches "if-true" and
		// "if-false". Any other word is an error, and so is an empty part, as in "s-1//s-2".
		if (part === "snippet") return { type: "snippet" };
		if (part === "if-true" || part === "if-false") return {
			type: "ifResult",
			result: part === "if-true"
		};
		throw new UsageError(`"${option}" is no step, such as s-1 or s-1/i-0/s-2`);
	});
}
/** Values for this run alone: those given, and credentials from the environment, where nobody else sees them. */
async function readConfig(rpc, orgId, instanceId, given = []) {
	// The program names the environment variable for each credential, so that no names have to be
	// known here.
	const { autofillFields } = await rpc.dev.describeInstanceConfig({
		orgId,
		instanceId
	});
	// flatMap() drops a field whose variable is unset, as an empty list adds nothing. An empty
	// variable counts as unset, so it does not override a stored value.
	const credentials = autofillFields.flatMap(({ key, env }) => {
		const value = process.env[env];
		return value ? [[key, value]] : [];
	});
	// Wrapping and flattening accepts a single value as well as a list.
	const values = [given].flat().map((pair) => {
		// Splitting and joining again keeps later equals signs: "filter=a=b" gives the key
		// "filter" and the value "a=b". A word without any leaves the rest empty and is refused.
		const [key = "", ...value] = String(pair).split("=");
		if (value.length === 0) throw new UsageError("--set needs a name and a value, such as region=eu");
		return [key, value.join("=")];
	});
	// Later entries win, so --set overrides a credential from the environment with the same key,
	// and of two --set for one key the last counts.
	return Object.fromEntries([...credentials, ...values]);
}
function describeRun({ outcome, error, documentResult, warnings, result }, instanceId) {
	// A paused run has no final outcome to tell of, so the text only says how to go on.
	if (result === "paused") return `It waits before the step. Go on with: quillkite debug continue ${instanceId}`;
	const { new: added = 0, alreadyExist = 0, outOfRange = 0, failed = 0 } = documentResult ?? {};
	// Counts that are missing are shown as 0. The hint at the end is false after an "ok" outcome,
	// and filter(Boolean) takes it out together with empty warnings.
	return [
		error ? `${outcome}: ${error}` : outcome,
		`${added} new documents, ${alreadyExist} known, ${outOfRange} out of range, ${failed} failed`,
		...warnings.map(({ message }) => message),
		outcome !== "ok" && `See what it did with: quillkite debug state ${instanceId}`
	].filter(Boolean).join("\n");
}
var integration, modes, statuses, archive, integrationCommands;
var init_integration_commands = __esmMin((() => {
	init_command();
	init_format();
	integration = {
		name: "integration",
		kind: "integration"
	};
	modes = [
		"start",
		"checkAuth",
		"startAuth",
		"getConfigOptions",
		"getDocuments"
	];
	statuses = [
		"active",
		"archived",
		"all"
	];
	// Makes the two commands that differ only in the flag they send. "archive" passes true and
	// "restore" false, and the same flag picks the wording of the answer.
	archive = (name, summary, archived) => ({
		name: `integrations ${name}`,
		summary,
		parameters: [integration],
		async run({ rpc, findOrgId, parameters: [instanceId = ""] }) {
			const answer = demand(await rpc.dev.setInstanceArchived({
				orgId: await findOrgId(),
				instanceId,
				archived
			}));
			return {
				data: answer,
				text: `${answer.integration.name} is ${archived ? "archived" : "active again"}`
			};
		}
	});
	integrationCommands = [
		{
			name: "integrations available",
			summary: "Services that can be connected",
			async run({ rpc }) {
				const answer = await rpc.dev.listPlugins();
				return {
					data: answer,
					text: formatTable([
						"SERVICE",
						"NAME",
						"DESCRIPTION"
					], answer.plugins.map(({ id, name, description }) => [
						id,
						name,
						description
					]), "There are none")
				};
			}
		},
		{
			name: "integrations list",
			summary: "What is connected",
			options: { status: {
				value: "which",
				hint: `${statuses.join(", ")} (active)`,
				choices: statuses
			} },
			async run({ rpc, findOrgId, options }) {
				const { status = "active" } = options;
				const { instances: all } = await rpc.dev.listInstances({ orgId: await findOrgId() });
				// For "archived" an integration must have archived equal to true, for "active"
				// equal to false; "all" skips the comparison. The program sends all of them, and
				// the choice is made here.
				const instances = all.filter(({ archived }) => status === "all" || archived === (status === "archived"));
				// The first ten characters of archivedAt are the day. An integration that was
				// never archived has none and gets an empty cell.
				const text = formatTable([
					"NAME",
					"SERVICE",
					"ARCHIVED",
					"ID"
				], instances.map(({ id, name, pluginId, archivedAt }) => [
					name,
					pluginId,
					archivedAt?.slice(0, 10),
					id
				]), "No integrations");
				return {
					data: { instances },
					text
				};
			}
		},
		{
			name: "integrations add",
			summary: "Connect a service",
			parameters: [{
				name: "service",
				kind: "service"
			}, {
				name: "name",
				kind: "text"
			}],
			async run({ rpc, findOrgId, parameters: [pluginId = "", name = ""] }) {
				const answer = demand(await rpc.dev.createInstance({
					orgId: await findOrgId(),
					pluginId,
					name
				}));
				return {
					data: answer,
					text: `Added ${name}: ${answer.instanceId}`
				};
			}
		},
		{
			name: "integrations config",
			summary: "What an integration has to know, and the environment variables for its credentials",
			parameters: [integration],
			async run({ rpc, findOrgId, parameters: [instanceId = ""] }) {
				const answer = await rpc.dev.describeInstanceConfig({
					orgId: await findOrgId(),
					instanceId
				});
				// Ordinary fields are listed in the --set form that readConfig() reads,
				// credentials by the environment variable it looks for, so the first column can be
				// used as it stands for "integrations run".
				return {
					data: answer,
					text: formatTable([
						"GIVEN BY",
						"TITLE",
						"TYPE",
						"REQUIRED"
					], [...answer.configFields.map(({ key, title, type, required }) => [
						`--set ${key}=…`,
						title,
						type,
						required && "yes"
					]), ...answer.autofillFields.map(({ env, title, type }) => [
						env,
						title,
						type,
						""
					])], "Nothing")
				};
			}
		},
		{
			name: "integrations run",
			summary: "Collect documents, or only sign in or check the sign-in",
			parameters: [integration],
			options: {
				mode: {
					value: "what",
					hint: `${modes.join(", ")} (start)`,
					choices: modes
				},
				since: {
					value: "date",
					hint: "Only documents from this day on, such as 2026-12-01"
				},
				set: {
					value: "key=value",
					hint: "Another value of its configuration, for this run",
					isList: true
				},
				break: {
					value: "step",
					hint: "Wait before this step, such as s-1 or s-1/i-0/s-2"
				},
				close: { hint: "Close its browser tab afterwards" }
			},
			async run({ rpc, findOrgId, parameters: [instanceId = ""], options }) {
				// Fetched once and kept, as both the run and readConfig() need it and each call of
				// findOrgId() would ask the program again.
				const orgId = await findOrgId();
				// The whole argument is built before the call is sent, so a faulty --break or
				// --set ends in a UsageError and no run begins. The browser tab stays open unless
				// --close is given, which lets the debug commands look into it afterwards.
				const answer = await rpc.dev.runPlugin({
					orgId,
					instanceId,
					mode: modes.find((mode) => mode === options["mode"]) ?? "start",
					startDate: options["since"],
					breakpoint: readStepPath(options["break"]),
					keepBrowserOpen: options["close"] !== true,
					configOverride: await readConfig(rpc, orgId, instanceId, options["set"])
				});
				// The text is made before the check, because a failed run uses it as its error
				// message: the counts, the warnings and the hint are then printed to stderr.
				const text = describeRun(answer, instanceId);
				if (!answer.success) throw new RefusedError(text, answer);
				return {
					data: answer,
					text
				};
			}
		},
		{
			name: "integrations running",
			summary: "What runs now, or has kept its browser tab",
			async run({ rpc, findOrgId }) {
				const answer = await rpc.dev.listRunningInstances({ orgId: await findOrgId() });
				return {
					data: answer,
					text: formatTable([
						"NAME",
						"STATUS",
						"STEP",
						"ID"
					], answer.instances.map(({ id, name, status, currentStep }) => [
						name,
						status,
						currentStep,
						id
					]), "Nothing runs")
				};
			}
		},
		{
			name: "integrations stop",
			summary: "Stop a run",
			parameters: [integration],
			async run({ rpc, parameters: [instanceId = ""] }) {
				const { running } = await rpc.dev.getRunningStatus({ instanceId });
				// There is no answer to attach, so with --json the handler at the bottom builds
				// one from this message.
				if (!running) throw new RefusedError("Integration is not running");
				await rpc.app.stopPlugin({ instanceId });
				// The success is stated here and not taken from stopPlugin(): reaching this line
				// means that the call was not rejected.
				return {
					data: { success: true },
					text: "Stopped"
				};
			}
		},
		archive("archive", "Put an integration aside; its documents stay", true),
		archive("restore", "Take an integration back from the archive", false),
		{
			name: "integrations remove",
			summary: "Take an integration away; its documents stay",
			parameters: [integration],
			async run({ rpc, findOrgId, parameters: [instanceId = ""] }) {
				const answer = demand(await rpc.dev.deleteInstance({
					orgId: await findOrgId(),
					instanceId
				}));
				return {
					data: answer,
					text: `Removed ${answer.name}`
				};
			}
		},
		{
			name: "integrations info",
			summary: "What a report about an integration should tell",
			parameters: [integration],
			async run({ rpc, findOrgId, parameters: [instanceId = ""] }) {
				const answer = await rpc.dev.getRunInfo({
					orgId: await findOrgId(),
					instanceId
				});
				// Fields without a value are left out of the text by formatRecord(); data still
				// has the answer as it came.
				return {
					data: answer,
					text: formatRecord(answer)
				};
			}
		}
	];
}));
// cli/completion-scripts.ts
var completionScripts;
/**
 * The scripts are template literals, so a backslash before ${ hands the expansion to the shell
 * instead of JavaScript. Both pass the words up to the cursor, the last of which may be empty;
 * complete() counts on that. In zsh colons are escaped before the tab is turned into one, because
 * _describe splits the value from its description at the first bare colon.
 */
var init_completion_scripts = __esmMin((() => {
	/**
	* The command itself finds the candidates: each line is a value, a tab and what it is. Without any, files are offered.
	* Bash shows no descriptions, so they stand behind the values for as long as there is a choice. It also has to be told to
	* quote them: vendors choose the numbers of their invoices, and "$(…)" would be run.
	*/
	completionScripts = {
		bash: `_quillkite() {
  local candidate value
  local -a candidates
  mapfile -t candidates < <(quillkite __complete "\${COMP_WORDS[@]:1:COMP_CWORD}" 2>/dev/null)
  COMPREPLY=()
  for candidate in "\${candidates[@]}"; do
    printf -v value %q "\${candidate%%$'\\t'*}"
    [ \${#candidates[@]} -eq 1 ] || value+="  \${candidate#*$'\\t'}"
    COMPREPLY+=("$value")
  done
}
complete -o default -o nosort -F _quillkite quillkite
`,
		zsh: `_quillkite() {
  local -a candidates
  candidates=("\${(@f)$(quillkite __complete "\${(@)words[2,CURRENT]}" 2>/dev/null)}")
  candidates=("\${(@)candidates//:/\\\\:}")
  candidates=("\${(@)candidates/$'\\t'/:}")
  [ -n "$candidates" ] && _describe -V quillkite candidates || _files
}
compdef _quillkite quillkite
`
	};
}));
// cli/commands.ts
/** The command that the words begin with, and what is left of them. */
function findCommand(words) {
	// Every word of the name must stand at the same place in the input, so "docs show 42 --text"
	// leaves "42" and "--text". Options placed before the command hide it, since the first word
	// then does not match.
	const command = commands.find(({ name }) => name.split(" ").every((word, index) => words[index] === word));
	return command && {
		command,
		rest: words.slice(command.name.split(" ").length)
	};
}
var shells, commandGroups, commands, commonOptions;
var init_commands = __esmMin((() => {
	// These calls must come before commandGroups, which takes the three lists by value. Built
	// earlier, it would hold undefined instead of the commands.
	init_debug_commands();
	init_document_commands();
	init_integration_commands();
	init_completion_scripts();
	init_format();
	shells = ["bash", "zsh"];
	// The keys are the headings in the help text, shown in this order.
	commandGroups = {
		Documents: documentCommands,
		Integrations: integrationCommands,
		Debugging: debugCommands,
		Others: [{
			name: "organizations",
			summary: "Your organizations; * marks the one that is meant when none is named",
			async run({ rpc }) {
				const answer = await rpc.dev.listOrganizations();
				return {
					data: answer,
					text: formatTable([
						"",
						"NAME",
						"ID"
					], answer.organizations.map(({ id, name, current }) => [
						current ? "*" : "",
						name,
						id
					]), "You are not signed in, or belong to none")
				};
			}
		}, {
			name: "completion",
			summary: "What completes commands and ids with Tab: eval \"$(quillkite completion bash)\"",
			parameters: [{
				name: "shell",
				kind: "text",
				choices: shells
			}],
			// A command with print instead of run() is answered without connecting, so completion
			// can be set up while the program is closed. readWords() has already refused anything
			// but the two shells.
			print: ([shell]) => completionScripts[shell === "zsh" ? "zsh" : "bash"]
		}]
	};
	// The flat list is what findCommand() and completion search; no name in it is the beginning of
	// another, so the order does not decide a match.
	commands = Object.values(commandGroups).flat();
	/** Every command has them. */
	commonOptions = {
		org: {
			value: "id",
			hint: "The organization, by its id or name; else the one that was open last",
			kind: "organization"
		},
		json: { hint: "Answer in JSON, for scripts" },
		help: { hint: "Explain the command" }
	};
}));
// cli/help.ts
init_commands();
/**
 * Indents each row by two spaces and starts the second column two spaces after the longest name.
 * It needs at least one row for a meaningful width.
 */
var toColumns = (rows) => {
	const width = Math.max(...rows.map(([name]) => name.length));
	return rows.map(([name, text]) => `  ${name.padEnd(width)}  ${text}`).join("\n");
};
function describeParameter({ name, isOptional, isList }) {
	const text = isList ? `${name}...` : name;
	return isOptional ? `[${text}]` : `<${text}>`;
}
var describeUse = ({ name, parameters = [] }) => [name, ...parameters.map(describeParameter)].join(" ");
/**
 * An option that takes a value is shown with its placeholder, as in --limit <number>; a switch
 * stands alone, as in --trash.
 */
var listOptions = (options) => toColumns(Object.entries(options).map(([name, { value, hint }]) => [value ? `--${name} <${value}>` : `--${name}`, hint]));
/**
 * Built while the module loads, so init_commands() has to run before it: the text reads
 * commandGroups and commonOptions at once.
 */
var overview = `Works with the documents and integrations of the Quillkite that runs on this computer.

Usage: quillkite <command> [options]

${Object.entries(commandGroups).map(([title, commands]) => `${title}\n${toColumns(commands.map((command) => [describeUse(command), command.summary]))}`).join("\n\n")}

Options of every command
${listOptions(commonOptions)}

Exit codes: 0 done, 1 refused or failed, 2 not understood, 3 Quillkite does not run
`;
/**
 * The common options are spread last, so they stand at the end of the list and would replace an
 * option of the command with the same name.
 */
var explain = (command) => `${command.summary}.

Usage: quillkite ${describeUse(command)} [options]

${listOptions({
	...command.options,
	...commonOptions
})}
`;
// cli/read-words.ts
init_command();
// Repeated calls cost nothing, as __esmMin() runs a body once. Each module can therefore ask for
// what it needs without knowing who came first.
init_commands();
/** What follows a command. Fails with a `UsageError`. */
function readWords(command, words) {
	const known = {
		...command.options,
		...commonOptions
	};
	const { options, parameters } = separate(known, words);
	// Returned before the checks below, so "docs show --help" works without a document. separate()
	// has run by then, so an unknown option is still an error.
	if (options["help"]) return {
		options,
		parameters
	};
	for (const [name, { choices }] of Object.entries(known)) check(`--${name}`, options[name], choices);
	const { parameters: expected = [] } = command;
	// Words are matched to parameters by position. A missing optional one passes, because check()
	// ignores undefined.
	for (const [index, { name, choices, isOptional }] of expected.entries()) {
		if (parameters[index] === void 0 && !isOptional) throw new UsageError(`<${name}> is missing`);
		check(`<${name}>`, parameters[index], choices);
	}
	// If the last parameter is a list it takes whatever remains. Otherwise the first word beyond
	// the expected ones is reported: for "debug state a b" one is expected, so parameters[1], "b",
	// is too many.
	const surplus = expected.at(-1)?.isList ? void 0 : parameters[expected.length];
	if (surplus !== void 0) throw new UsageError(`"${surplus}" is one word too many`);
	return {
		options,
		parameters
	};
}
function separate(known, args) {
	// Translates the descriptions of the options for parseArgs(): one without a value is a boolean
	// switch, and isList allows repetition, so that --set gives an array.
	const types = Object.entries(known).map(([name, { value, isList = false }]) => {
		return [name, {
			type: value === void 0 ? "boolean" : "string",
			multiple: isList
		}];
	});
	try {
		const { values, positionals } = parseArgs({
			args,
			options: Object.fromEntries(types),
			allowPositionals: true
		});
		return {
			options: values,
			parameters: positionals
		};
	} catch (error) {
		// parseArgs() is strict by default and throws on unknown options and missing values. Only
		// as a UsageError does this lead to exit code 2.
		throw new UsageError(error.message);
	}
}
function check(name, value, choices) {
	if (!choices || value === void 0 || choices.includes(String(value))) return;
	// The pattern finds the last comma and makes it "or": "bash, zsh" becomes "bash or zsh", and
	// "active, archived, all" becomes "active, archived or all".
	throw new UsageError(`${name} must be ${choices.join(", ").replace(/, ([^,]+)$/, " or $1")}`);
}
// node_modules/@orpc/shared/dist/index.mjs
function resolveMaybeOptionalOptions(rest) {
	return rest[0] ?? {};
}
/**
 * An array is returned itself, not as a copy, so later changes to it are seen through both
 * references. null and undefined become an empty list.
 */
function toArray(value) {
	return Array.isArray(value) ? value : value === void 0 || value === null ? [] : [value];
}
function parseBigIntString(value, maxDigits) {
	// The length is tested before the pattern and the conversion, so an overlong text costs
	// neither. A minus sign is not counted as a digit. Texts such as "007" or "+5" do not match
	// and give undefined, not an exception.
	if ((value.startsWith("-") ? value.length - 1 : value.length) > maxDigits || !BIGINT_PATTERN.test(value)) return;
	return BigInt(value);
}
function once(fn) {
	let cached;
	return () => {
		if (cached) return cached.result;
		const result = fn();
		// The result sits in an object so that undefined counts as cached too. If fn throws,
		// nothing is kept and the next call tries again; a promise is kept even when it rejects
		// later.
		cached = { result };
		return result;
	};
}
function sequential(fn) {
	let lastOperationPromise = Promise.resolve();
	return (...args) => {
		// Each call starts only when the one before has settled. The catch() frees the chain from
		// an earlier failure, while the caller of the failed operation still holds the rejecting
		// promise.
		return lastOperationPromise = lastOperationPromise.catch(() => {}).then(() => {
			return fn(...args);
		});
	};
}
function getGlobalOtelConfig() {
	// Nothing is found here unless telemetry has been set up in this process. The span helpers
	// then do without a span, which is why callers write span?. throughout.
	return globalThis[GLOBAL_OTEL_CONFIG_KEY];
}
function startSpan(name, options = {}, context) {
	return (getGlobalOtelConfig()?.tracer)?.startSpan(name, options, context);
}
function setSpanError(span, error, options = {}) {
	if (!span) return;
	const exception = toOtelException(error);
	span.recordException(exception);
	// An error that is the very reason of the aborted signal is recorded but does not mark the
	// span as failed, as a cancellation was asked for.
	if (!options.signal?.aborted || options.signal.reason !== error) span.setStatus({
		code: SPAN_ERROR_STATUS,
		message: exception.message
	});
}
function toOtelException(error) {
	if (error instanceof Error) {
		const exception = {
			message: error.message,
			name: error.name,
			stack: error.stack
		};
		if ("code" in error && (typeof error.code === "string" || typeof error.code === "number")) exception.code = error.code;
		return exception;
	}
	return { message: String(error) };
}
async function runWithSpan({ name, context, ...options }, fn) {
	const tracer = getGlobalOtelConfig()?.tracer;
	// Without a tracer fn runs directly and gets no span, so it must cope with undefined.
	if (!tracer) return fn();
	const callback = async (span) => {
		try {
			return await fn(span);
		} catch (e) {
			setSpanError(span, e, options);
			throw e;
		} finally {
			span.end();
		}
	};
	// A given context makes the new span its child; otherwise the span that is active at this
	// moment becomes the parent.
	if (context) return tracer.startActiveSpan(name, options, context, callback);
	else return tracer.startActiveSpan(name, options, callback);
}
/**
 * Makes the span current again for one step. An iterator is pulled from outside, long after the
 * span was started, so each pull has to restore it.
 */
async function runInSpanContext(span, fn) {
	const otelConfig = getGlobalOtelConfig();
	if (!span || !otelConfig) return fn();
	const ctx = otelConfig.trace.setSpan(otelConfig.context.active(), span);
	return otelConfig.context.with(ctx, fn);
}
function isAsyncIteratorObject(maybe) {
	if (!maybe || typeof maybe !== "object") return false;
	// Both methods are required. A ReadableStream can be iterated as well but has no next(), so it
	// is not mistaken for an event iterator.
	return "next" in maybe && typeof maybe.next === "function" && Symbol.asyncIterator in maybe && typeof maybe[Symbol.asyncIterator] === "function";
}
function asyncIteratorWithSpan({ name, ...options }, iterator) {
	let span;
	return new AsyncIteratorClass(async () => {
		// The span begins with the first pull and not when the iterator is made, so an iterator
		// that nobody reads does not start one.
		span ??= startSpan(name);
		try {
			const result = await runInSpanContext(span, () => iterator.next());
			span?.addEvent(result.done ? "completed" : "yielded");
			return result;
		} catch (err) {
			setSpanError(span, err, options);
			throw err;
		}
	}, async (reason) => {
		try {
			// The reason "next" means that the source has ended or failed by itself. Only when the
			// reader stops early does the source need to be told through return().
			if (reason !== "next") await runInSpanContext(span, () => iterator.return?.());
		} catch (err) {
			setSpanError(span, err, options);
			throw err;
		} finally {
			span?.end();
		}
	});
}
function intercept(interceptors, options, main) {
	// Builds an onion: with the interceptors a and b, a gets a next() that calls b, whose next()
	// calls main. Calling next() without an argument passes on the same options, and an
	// interceptor that does not call it keeps the inner ones from running.
	const next = (options2, index) => {
		const interceptor = interceptors[index];
		if (!interceptor) return main(options2);
		return interceptor({
			...options2,
			next: (newOptions = options2) => next(newOptions, index + 1)
		});
	};
	return next(options, 0);
}
function parseEmptyableJSON(text) {
	// JSON.parse("") would throw, but an empty body is a valid way of sending no value.
	if (!text) return;
	return JSON.parse(text);
}
function stringifyJSON(value) {
	return JSON.stringify(value);
}
function getConstructor(value) {
	if (!isTypescriptObject(value)) return null;
	// Read from the prototype, so that an own property named constructor does not mislead the
	// check in ORPCError.
	return Object.getPrototypeOf(value)?.constructor;
}
function isObject(value) {
	if (!value || typeof value !== "object") return false;
	const proto = Object.getPrototypeOf(value);
	// True for object literals and objects without a prototype, false for arrays and instances of
	// ordinary classes. The serializer walks only into what passes here.
	return proto === Object.prototype || !proto || !proto.constructor;
}
/**
 * Tells whether a value can be wrapped in a Proxy, which takes objects and functions but no
 * primitives.
 */
function isTypescriptObject(value) {
	return !!value && (typeof value === "object" || typeof value === "function");
}
function setOwn(object, key, value) {
	// A plain assignment to "__proto__" would change the prototype. Defining the property makes it
	// an ordinary own one.
	if (key === "__proto__") Object.defineProperty(object, key, {
		value,
		writable: true,
		enumerable: true,
		configurable: true
	});
	else object[key] = value;
}
function copyOnWrite(parent, key, original) {
	const value = parent[key];
	// A value that differs from the one in the input was copied on an earlier walk and is reused,
	// so changes made through several paths meet in one copy. Parts that no path touches stay
	// shared with the input, which itself is not altered.
	if (value !== original) return value;
	let copy;
	if (Array.isArray(value)) copy = value.slice();
	else if (isObject(value)) copy = { ...value };
	else return value;
	setOwn(parent, key, copy);
	return copy;
}
function value(value2, ...args) {
	if (typeof value2 === "function") return value2(...args);
	return value2;
}
/**
 * An RPC client answers to any property name, "then" included, so awaiting it would look like a
 * remote call of that name. It does get awaited, since the async connect() near the end returns
 * it. This wrapper spots such a call and resolves with the client itself.
 */
function preventNativeAwait(target) {
	return new Proxy(target, { get(target2, prop, receiver) {
		const value2 = Reflect.get(target2, prop, receiver);
		if (prop !== "then" || typeof value2 !== "function") return value2;
		return new Proxy(value2, { apply(targetFn, thisArg, args) {
			// A promise machinery calls then() with exactly two native functions. Any other call
			// is let through, so a procedure that is really named "then" can still be reached.
			if (args.length !== 2 || args.some((arg) => !isNativeFunction(arg))) return Reflect.apply(targetFn, thisArg, args);
			let shouldOmit = true;
			args[0].call(thisArg, preventNativeAwait(new Proxy(target2, { get: (target3, prop2, receiver2) => {
				// The resolving function reads then once to see whether it was given another
				// promise. Hiding it for that one read ends the chain; afterwards the property is
				// visible again.
				if (shouldOmit && prop2 === "then") {
					shouldOmit = false;
					return;
				}
				return Reflect.get(target3, prop2, receiver2);
			} })));
		} });
	} });
}
function isNativeFunction(fn) {
	// The functions that a promise passes have no name, and the pattern allows none, so named
	// built-ins such as parseInt do not match.
	return typeof fn === "function" && NATIVE_FUNCTION_REGEX.test(fn.toString());
}
function isValidRegExpFlags(flags) {
	// Checks what the RegExp constructor would refuse without calling it. "gg" fails because its
	// set has size 1 and its length is 2, and u and v exclude each other.
	return REGEXP_FLAGS.test(flags) && new Set(flags).size === flags.length && !(flags.includes("u") && flags.includes("v"));
}
/**
 * Stands in for a RegExp and compiles it only when something needs it. Decoding a message is thus
 * free of that cost, and a syntax error in the pattern shows at first use and not while decoding.
 */
function createLazyRegExp(pattern, flags) {
	let compiled;
	let lastIndex = 0;
	const compile = () => {
		if (compiled === void 0) {
			compiled = new RegExp(pattern, flags);
			// A lastIndex that was set before compiling is carried over, so that a match starts
			// where the caller wanted it.
			compiled.lastIndex = lastIndex;
		}
		return compiled;
	};
	// The target has the prototype of RegExp, so instanceof works without compiling.
	return new Proxy(Object.create(RegExp.prototype), {
		get(_, prop) {
			if (prop === Symbol.toStringTag) return "RegExp";
			if (compiled === void 0) {
				if (prop === "lastIndex") return lastIndex;
				// Names unknown to regular expressions, such as "then" or "toJSON", give undefined
				// without compiling.
				if (!(prop in RegExp.prototype)) return;
			}
			const target = compile();
			// The real expression serves as receiver, since the getters and methods of RegExp
			// refuse a Proxy. Methods are bound to it for the same reason; constructor is left
			// alone so that comparing it with RegExp still holds.
			const value = Reflect.get(target, prop, target);
			return typeof value === "function" && prop !== "constructor" ? value.bind(target) : value;
		},
		set(_, prop, value) {
			if (compiled === void 0 && prop === "lastIndex") {
				lastIndex = value;
				return true;
			}
			const target = compile();
			return Reflect.set(target, prop, value, target);
		},
		has(_, prop) {
			if (compiled === void 0) return prop === "lastIndex" || prop in RegExp.prototype;
			return Reflect.has(compiled, prop);
		}
	});
}
function tryDecodeURIComponent(value) {
	try {
		return decodeURIComponent(value);
	} catch {
		// A text with a stray percent sign, such as "100%.pdf", cannot be decoded and is returned
		// as it is.
		return value;
	}
}
var DEFAULT_MAX_BIGINT_DIGITS, BIGINT_PATTERN, ORPC_NAME, ORPC_SHARED_PACKAGE_NAME, ORPC_SHARED_PACKAGE_VERSION, AbortError, SPAN_ERROR_STATUS, GLOBAL_OTEL_CONFIG_KEY, asyncDisposeSymbol, AsyncIteratorClass, NATIVE_FUNCTION_REGEX, REGEXP_FLAGS;
var init_dist$3 = __esmMin((() => {
	DEFAULT_MAX_BIGINT_DIGITS = 4300;
	BIGINT_PATTERN = /^-?(?:0|[1-9]\d*)$/;
	ORPC_NAME = "orpc";
	ORPC_SHARED_PACKAGE_NAME = "@orpc/shared";
	ORPC_SHARED_PACKAGE_VERSION = "1.16.1";
	AbortError = class extends Error {
		constructor(...rest) {
			super(...rest);
			this.name = "AbortError";
		}
	};
	SPAN_ERROR_STATUS = 2;
	GLOBAL_OTEL_CONFIG_KEY = `__${ORPC_SHARED_PACKAGE_NAME}@${ORPC_SHARED_PACKAGE_VERSION}/otel/config__`;
	asyncDisposeSymbol = Symbol.asyncDispose ?? Symbol.for("asyncDispose");
	// An async iterator made of two functions, one that gives the next result and one that tidies
	// up. The second runs at most once, whichever way the iteration ends, and is told the way:
	// "next", "return", "throw" or "dispose".
	AsyncIteratorClass = class {
		/**
		 * #isDone says that no more values come, #isExecuteComplete that the cleanup has begun.
		 * The latter is set before the cleanup is awaited, so a second ending in the meantime does
		 * not start it again.
		 */
		#isDone = false;
		#isExecuteComplete = false;
		#cleanup;
		#next;
		constructor(next, cleanup) {
			this.#cleanup = cleanup;
			// Overlapping calls of next() wait in line, so the given function is not entered again
			// while it is still busy.
			this.#next = sequential(async () => {
				if (this.#isDone) return {
					done: true,
					value: void 0
				};
				try {
					const result = await next();
					if (result.done) this.#isDone = true;
					return result;
				} catch (err) {
					// A failure ends the iteration: the caller gets the error once, and later
					// calls report done.
					this.#isDone = true;
					throw err;
				} finally {
					// Runs before the last result or the error reaches the caller. If the cleanup
					// throws, its error takes their place.
					if (this.#isDone && !this.#isExecuteComplete) {
						this.#isExecuteComplete = true;
						await this.#cleanup("next");
					}
				}
			});
		}
		next() {
			return this.#next();
		}
		/**
		 * Does not wait in the line of next(), so it can act while a read is pending. The cleanup
		 * can then cancel the very read that next() is waiting for.
		 */
		async return(value) {
			this.#isDone = true;
			if (!this.#isExecuteComplete) {
				this.#isExecuteComplete = true;
				await this.#cleanup("return");
			}
			return {
				done: true,
				value
			};
		}
		async throw(err) {
			this.#isDone = true;
			if (!this.#isExecuteComplete) {
				this.#isExecuteComplete = true;
				await this.#cleanup("throw");
			}
			throw err;
		}
		/**
		* asyncDispose symbol only available in esnext, we should fallback to Symbol.for('asyncDispose')
		*/
		async [asyncDisposeSymbol]() {
			this.#isDone = true;
			if (!this.#isExecuteComplete) {
				this.#isExecuteComplete = true;
				await this.#cleanup("dispose");
			}
		}
		[Symbol.asyncIterator]() {
			return this;
		}
	};
	NATIVE_FUNCTION_REGEX = /^\s*function\s*\(\)\s*\{\s*\[native code\]\s*\}\s*$/;
	REGEXP_FLAGS = /^[dgimsuvy]*$/;
}));
// node_modules/@orpc/client/dist/shared/client.D_0j2fRr.mjs
function fallbackORPCErrorStatus(code, status) {
	// An explicit status wins, then the one known for the code, then 500. NOT_FOUND alone gives
	// 404, an unknown code 500.
	return status ?? COMMON_ORPC_ERROR_DEFS[code]?.status ?? 500;
}
function fallbackORPCErrorMessage(code, message) {
	// An empty message falls through as well, and in the end the code itself serves as message.
	return message || COMMON_ORPC_ERROR_DEFS[code]?.message || code;
}
function toORPCError(error) {
	// Foreign errors get a general message. Their own details remain in cause, which toJSON() does
	// not write out, so they are not part of what is sent.
	return error instanceof ORPCError ? error : new ORPCError("INTERNAL_SERVER_ERROR", {
		message: "Internal server error",
		cause: error
	});
}
function isORPCErrorStatus(status) {
	// Redirects count as no error: 304 is accepted, whereas 199 and 400 are errors.
	return status < 200 || status >= 400;
}
function isORPCErrorJson(json) {
	if (!isObject(json)) return false;
	const validKeys = [
		"defined",
		"code",
		"status",
		"message",
		"data"
	];
	// One unknown key is enough to reject the object, which keeps ordinary data that happens to
	// have a code and a message from being taken for an error. Only data may be missing.
	if (Object.keys(json).some((k) => !validKeys.includes(k))) return false;
	return "defined" in json && typeof json.defined === "boolean" && "code" in json && typeof json.code === "string" && "status" in json && typeof json.status === "number" && isORPCErrorStatus(json.status) && "message" in json && typeof json.message === "string";
}
function createORPCErrorFromJson(json, options = {}) {
	// The fields from the JSON are spread last and win; the options serve to add a cause.
	return new ORPCError(json.code, {
		...options,
		...json
	});
}
var ORPC_CLIENT_PACKAGE_NAME, ORPC_CLIENT_PACKAGE_VERSION, RECURSIVE_CLIENT_UNWRAP_KEYS, COMMON_ORPC_ERROR_DEFS, globalORPCErrorConstructors, ORPCError;
var init_client_D_0j2fRr = __esmMin((() => {
	init_dist$3();
	ORPC_CLIENT_PACKAGE_NAME = "@orpc/client";
	ORPC_CLIENT_PACKAGE_VERSION = "1.16.1";
	// The client reads these keys off the function itself instead of extending the path, so a
	// procedure or a group of them cannot bear one of these names.
	RECURSIVE_CLIENT_UNWRAP_KEYS = /* @__PURE__ */ new Set([
		/**
		* Commonly used by libraries to bind functions to a specific `this`
		* context.
		*/
		"bind",
		/**
		* Commonly accessed during primitive conversion, inspection, and logging.
		*/
		"valueOf",
		/**
		* Commonly accessed during string conversion, inspection, and logging.
		*/
		"toString",
		/**
		* Commonly accessed by serializers such as `JSON.stringify`.
		*/
		"toJSON"
	]);
	// The table is also read backwards, from a status to a code, in
	// getMalformedResponseErrorCode(). The statuses are all different, which keeps that clear.
	COMMON_ORPC_ERROR_DEFS = {
		BAD_REQUEST: {
			status: 400,
			message: "Bad Request"
		},
		UNAUTHORIZED: {
			status: 401,
			message: "Unauthorized"
		},
		FORBIDDEN: {
			status: 403,
			message: "Forbidden"
		},
		NOT_FOUND: {
			status: 404,
			message: "Not Found"
		},
		METHOD_NOT_SUPPORTED: {
			status: 405,
			message: "Method Not Supported"
		},
		NOT_ACCEPTABLE: {
			status: 406,
			message: "Not Acceptable"
		},
		TIMEOUT: {
			status: 408,
			message: "Request Timeout"
		},
		CONFLICT: {
			status: 409,
			message: "Conflict"
		},
		PRECONDITION_FAILED: {
			status: 412,
			message: "Precondition Failed"
		},
		PAYLOAD_TOO_LARGE: {
			status: 413,
			message: "Payload Too Large"
		},
		UNSUPPORTED_MEDIA_TYPE: {
			status: 415,
			message: "Unsupported Media Type"
		},
		UNPROCESSABLE_CONTENT: {
			status: 422,
			message: "Unprocessable Content"
		},
		TOO_MANY_REQUESTS: {
			status: 429,
			message: "Too Many Requests"
		},
		CLIENT_CLOSED_REQUEST: {
			status: 499,
			message: "Client Closed Request"
		},
		INTERNAL_SERVER_ERROR: {
			status: 500,
			message: "Internal Server Error"
		},
		NOT_IMPLEMENTED: {
			status: 501,
			message: "Not Implemented"
		},
		BAD_GATEWAY: {
			status: 502,
			message: "Bad Gateway"
		},
		SERVICE_UNAVAILABLE: {
			status: 503,
			message: "Service Unavailable"
		},
		GATEWAY_TIMEOUT: {
			status: 504,
			message: "Gateway Timeout"
		}
	};
	ORPCError = class ORPCError extends Error {
		defined;
		code;
		status;
		data;
		static {
			// The set of constructors hangs on globalThis under a key with the package version.
			// Each loaded copy of that version adds its own class, and the instanceof check below
			// accepts an error from any of them.
			const GLOBAL_ORPC_ERROR_CONSTRUCTORS_SYMBOL = Symbol.for(`__${ORPC_CLIENT_PACKAGE_NAME}@${ORPC_CLIENT_PACKAGE_VERSION}/error/ORPC_ERROR_CONSTRUCTORS__`);
			globalThis[GLOBAL_ORPC_ERROR_CONSTRUCTORS_SYMBOL] ??= /* @__PURE__ */ new WeakSet();
			globalORPCErrorConstructors = globalThis[GLOBAL_ORPC_ERROR_CONSTRUCTORS_SYMBOL];
			globalORPCErrorConstructors.add(ORPCError);
		}
		constructor(code, ...rest) {
			const options = resolveMaybeOptionalOptions(rest);
			// Statuses from 200 to 399 are refused, because the receiving side would take such a
			// response for a success.
			if (options.status !== void 0 && !isORPCErrorStatus(options.status)) throw new Error("[ORPCError] Invalid error status code.");
			const message = fallbackORPCErrorMessage(code, options.message);
			// The options are handed to Error too, which picks the cause out of them.
			super(message, options);
			this.code = code;
			this.status = fallbackORPCErrorStatus(code, options.status);
			this.defined = options.defined ?? false;
			this.data = options.data;
		}
		/**
		 * Stack and cause are left out; these five fields are also the only ones that
		 * isORPCErrorJson() allows.
		 */
		toJSON() {
			return {
				defined: this.defined,
				code: this.code,
				status: this.status,
				message: this.message,
				data: this.data
			};
		}
		/**
		* Workaround for Next.js where different contexts use separate
		* dependency graphs, causing multiple ORPCError constructors existing and breaking
		* `instanceof` checks across contexts.
		*
		* This is particularly problematic with "Optimized SSR", where orpc-client
		* executes in one context but is invoked from another. When an error is thrown
		* in the execution context, `instanceof ORPCError` checks fail in the
		* invocation context due to separate class constructors.
		*
		* @todo Remove this and related code if Next.js resolves the multiple dependency graph issue.
		*/
		static [Symbol.hasInstance](instance) {
			// Applies only to registered classes. A subclass is not in the set, so it falls back
			// to the ordinary check of the prototype chain.
			if (globalORPCErrorConstructors.has(this)) {
				const constructor = getConstructor(instance);
				if (constructor && globalORPCErrorConstructors.has(constructor)) return true;
			}
			return super[Symbol.hasInstance](instance);
		}
	};
}));
// node_modules/@orpc/standard-server/dist/index.mjs
function decodeEventMessage(encoded) {
	const message = {
		data: void 0,
		event: void 0,
		id: void 0,
		retry: void 0,
		comments: []
	};
	for (const line of encoded.split(LINE_ENDING_REGEX$1)) {
		if (line === "") continue;
		const index = line.indexOf(":");
		// One space after the colon belongs to the notation and is dropped: "data: x" gives "x",
		// and "data:  x" keeps one space. A line without a colon is a field name with an empty
		// value.
		const value = index === -1 ? "" : line.slice(line.charCodeAt(index + 1) === SPACE ? index + 2 : index + 1);
		// A line that begins with a colon is a comment, which servers also send to keep a
		// connection open.
		if (index === 0) {
			message.comments.push(value);
			continue;
		}
		switch (index === -1 ? line : line.slice(0, index)) {
			case "data":
				// Several data lines make up one text with line feeds between them, the reverse of
				// encodeEventData().
				message.data = message.data === void 0 ? value : `${message.data}
${value}`;
				break;
			case "event":
				message.event = value;
				break;
			case "id":
				message.id = value;
				break;
			case "retry": {
				const maybeInteger = Number.parseInt(value, 10);
				// Writing the number back and comparing refuses what parseInt() lets pass: "15s"
				// would give 15 and "007" would give 7, and both are ignored.
				if (maybeInteger >= 0 && maybeInteger.toString() === value) message.retry = maybeInteger;
				break;
			}
		}
	}
	return message;
}
function containsLineBreak(value) {
	return LINE_ENDING_REGEX.test(value);
}
function assertEventId(id) {
	// A line break would end the field, and the remainder would be read as a field of its own.
	if (containsLineBreak(id)) throw new EventEncoderError("Event's id must not contain a carriage return or newline character");
}
function assertEventName(event) {
	if (containsLineBreak(event)) throw new EventEncoderError("Event's event must not contain a carriage return or newline character");
}
function assertEventRetry(retry) {
	if (!Number.isInteger(retry) || retry < 0) throw new EventEncoderError("Event's retry must be a integer and >= 0");
}
function assertEventComment(comment) {
	if (containsLineBreak(comment)) throw new EventEncoderError("Event's comment must not contain a carriage return or newline character");
}
function encodeEventData(data) {
	if (data === void 0) return "";
	// Each line needs its own prefix: "a", a line feed and "b" become "data: a" and "data: b". Any
	// kind of line break comes back as a line feed after decoding.
	return `data: ${data.replace(LINE_ENDING_GLOBAL_REGEX, "\ndata: ")}
`;
}
function encodeEventComments(comments) {
	let output = "";
	for (const comment of comments ?? []) {
		assertEventComment(comment);
		output += `: ${comment}
`;
	}
	return output;
}
function encodeEventMessage(message) {
	let output = "";
	output += encodeEventComments(message.comments);
	if (message.event !== void 0) {
		assertEventName(message.event);
		output += `event: ${message.event}
`;
	}
	if (message.retry !== void 0) {
		assertEventRetry(message.retry);
		output += `retry: ${message.retry}
`;
	}
	if (message.id !== void 0) {
		assertEventId(message.id);
		output += `id: ${message.id}
`;
	}
	output += encodeEventData(message.data);
	// The blank line ends the message; EventDecoder hands nothing out before it has seen one.
	output += "\n";
	return output;
}
function withEventMeta(container, meta) {
	// Without anything to remember the value is returned unwrapped.
	if (meta.id === void 0 && meta.retry === void 0 && !meta.comments?.length) return container;
	if (meta.id !== void 0) assertEventId(meta.id);
	if (meta.retry !== void 0) assertEventRetry(meta.retry);
	if (meta.comments !== void 0) for (const comment of meta.comments) assertEventComment(comment);
	// The details are seen only by asking for the symbol. They do not show among the keys, so the
	// value is serialized as if it had none.
	return new Proxy(container, { get(target, prop, receiver) {
		if (prop === EVENT_SOURCE_META_SYMBOL) return meta;
		return Reflect.get(target, prop, receiver);
	} });
}
function getEventMeta(container) {
	// A primitive cannot carry details, so the id of an event with a bare number or text is not
	// found here.
	return isTypescriptObject(container) ? Reflect.get(container, EVENT_SOURCE_META_SYMBOL) : void 0;
}
function generateContentDisposition(filename, disposition = "inline") {
	// Gives the name twice: once in plain ASCII with "_" for other characters, and once
	// percent-encoded as UTF-8. "é.pdf" gives "_.pdf" and "%C3%A9.pdf". Quotes, brackets and
	// asterisks are encoded in addition, as encodeURIComponent() leaves them alone, while |, ` and
	// ^ are turned back.
	return `${disposition}; filename="${filename.replace(/[^\x20-\x7E]/g, "_").replace(/"/g, "\\\"")}"; filename*=utf-8''${encodeURIComponent(filename).replace(/['()*]/g, (c) => `%${c.charCodeAt(0).toString(16).toUpperCase()}`).replace(/%(7C|60|5E)/g, (str, hex) => String.fromCharCode(Number.parseInt(hex, 16)))}`;
}
function getFilenameFromContentDisposition(contentDisposition) {
	const encodedFilenameStarMatch = contentDisposition.match(/filename\*=(UTF-8'')?([^;]*)/i);
	// The encoded form is preferred, as it can hold any character. Without either form the result
	// is undefined, and the caller has to choose a name.
	if (encodedFilenameStarMatch && typeof encodedFilenameStarMatch[2] === "string") return tryDecodeURIComponent(encodedFilenameStarMatch[2]);
	const encodedFilenameMatch = contentDisposition.match(/filename="((?:\\"|[^"])*)"/i);
	if (encodedFilenameMatch && typeof encodedFilenameMatch[1] === "string") return encodedFilenameMatch[1].replace(/\\"/g, "\"");
}
function mergeStandardHeaders(a, b) {
	const merged = { ...a };
	// Nothing is overwritten: a header that both sides have ends up as an array with the values of
	// a first. {x: "1"} and {x: "2"} give {x: ["1", "2"]}. Undefined values in b are skipped.
	for (const key in b) if (Array.isArray(b[key])) merged[key] = [...toArray(merged[key]), ...b[key]];
	else if (b[key] !== void 0) {
		if (Array.isArray(merged[key])) merged[key] = [...merged[key], b[key]];
		else if (merged[key] !== void 0) merged[key] = [merged[key], b[key]];
		else merged[key] = b[key];
	}
	return merged;
}
var EventEncoderError, EventDecoderError, ErrorEvent, LINE_ENDING_REGEX$1, MESSAGE_DELIMITER_REGEX, MESSAGE_DELIMITER_GLOBAL_REGEX, CR, LF, SPACE, EventDecoder, EventDecoderStream, LINE_ENDING_REGEX, LINE_ENDING_GLOBAL_REGEX, EVENT_SOURCE_META_SYMBOL;
var init_dist$2 = __esmMin((() => {
	init_dist$3();
	EventEncoderError = class extends TypeError {};
	EventDecoderError = class extends TypeError {};
	ErrorEvent = class extends Error {
		data;
		constructor(options) {
			super(options?.message ?? "An error event was received", options);
			this.data = options?.data;
		}
	};
	LINE_ENDING_REGEX$1 = /\r\n|\r(?!\n)|\n/;
	// A carriage return counts by itself only if no line feed follows. Otherwise a single CRLF
	// would pass for two line breaks and end a message too soon.
	MESSAGE_DELIMITER_REGEX = /(?:\r\n|\r(?!\n)|\n){2}/;
	MESSAGE_DELIMITER_GLOBAL_REGEX = /(?:\r\n|\r(?!\n)|\n){2}/g;
	CR = 13;
	LF = 10;
	SPACE = 32;
	EventDecoder = class {
		constructor(options = {}) {
			this.options = options;
		}
		/**
		 * Pieces received since the last complete message. They are joined only when a delimiter
		 * turns up, so a long message in many chunks is not copied again with each of them.
		 */
		pending = [];
		/**
		 * The last three characters seen. The longest delimiter has four, so one that is split
		 * between chunks is still found when the tail is put before the new chunk.
		 */
		tail = "";
		/**
		 * Set when a chunk ended a message with a carriage return: a line feed at the start of the
		 * next chunk is then the second half of that line break.
		 */
		discardLeadingLF = false;
		feed(chunk) {
			if (chunk === "") return;
			if (this.discardLeadingLF) {
				this.discardLeadingLF = false;
				if (chunk.charCodeAt(0) === LF) {
					chunk = chunk.slice(1);
					if (chunk === "") return;
				}
			}
			const scan = this.tail + chunk;
			if (!MESSAGE_DELIMITER_REGEX.test(scan)) {
				this.pending.push(chunk);
				// Taken from the scanned text and not from the chunk, because a chunk may be
				// shorter than three characters.
				this.tail = scan.slice(-3);
				return;
			}
			this.pending.push(chunk);
			const buffered = this.pending.length === 1 ? chunk : this.pending.join("");
			// Translates positions in the scanned text into the buffer. After "data: 1" with a
			// line feed comes a second line feed: 4 characters are scanned, 9 are buffered, so the
			// offset is 5, and the match at 2 ends the message at 7.
			const offset = buffered.length - scan.length;
			const parts = [];
			let start = 0;
			for (const match of scan.matchAll(MESSAGE_DELIMITER_GLOBAL_REGEX)) {
				parts.push(buffered.slice(start, offset + match.index));
				start = offset + match.index + match[0].length;
			}
			const incomplete = buffered.slice(start);
			this.pending.length = 0;
			this.tail = incomplete.slice(-3);
			if (incomplete === "") this.discardLeadingLF = chunk.charCodeAt(chunk.length - 1) === CR;
			else this.pending.push(incomplete);
			// Events go out only after pending and tail describe the remainder, so an exception
			// from the callback leaves the decoder in a consistent state.
			for (const encoded of parts) {
				const message = decodeEventMessage(encoded);
				if (this.options.onEvent) this.options.onEvent(message);
			}
		}
		end() {
			// Leftover text means that the stream broke off in the middle of a message, which must
			// not pass for a normal end.
			if (this.pending.length !== 0) throw new EventDecoderError("Event Iterator ended before complete");
		}
	};
	EventDecoderStream = class extends TransformStream {
		constructor() {
			// Declared outside the object because the three callbacks share it. It is made in
			// start(), where the controller that it feeds is at hand.
			let decoder;
			super({
				start(controller) {
					decoder = new EventDecoder({ onEvent: (event) => {
						controller.enqueue(event);
					} });
				},
				transform(chunk) {
					decoder.feed(chunk);
				},
				flush() {
					decoder.end();
				}
			});
		}
	};
	LINE_ENDING_REGEX = /\r\n|[\n\r]/;
	LINE_ENDING_GLOBAL_REGEX = /\r\n|[\n\r]/g;
	EVENT_SOURCE_META_SYMBOL = Symbol("ORPC_EVENT_SOURCE_META");
}));
// node_modules/@orpc/client/dist/shared/client.BLtwTQUg.mjs
function mapEventIterator(iterator, maps) {
	const mapError = async (error) => {
		// The new error is another object, so the id and retry details of the event have to be
		// moved over to it.
		let mappedError = await maps.error(error);
		if (mappedError !== error) {
			const meta = getEventMeta(error);
			if (meta && isTypescriptObject(mappedError)) mappedError = withEventMeta(mappedError, meta);
		}
		return mappedError;
	};
	return new AsyncIteratorClass(async () => {
		// Only a failure of the source is passed through the error mapping. What maps.value()
		// throws below reaches the caller unchanged.
		const { done, value } = await (async () => {
			try {
				return await iterator.next();
			} catch (error) {
				throw await mapError(error);
			}
		})();
		// The final value of the iterator is mapped too; done tells the mapping which kind it has.
		let mappedValue = await maps.value(value, done);
		if (mappedValue !== value) {
			const meta = getEventMeta(value);
			if (meta && isTypescriptObject(mappedValue)) mappedValue = withEventMeta(mappedValue, meta);
		}
		return {
			done,
			value: mappedValue
		};
	}, async () => {
		try {
			// Called however the iteration ends. For a source that has already finished through
			// AsyncIteratorClass this does nothing more, as its cleanup runs only once.
			await iterator.return?.();
		} catch (error) {
			throw await mapError(error);
		}
	});
}
var init_client_BLtwTQUg = __esmMin((() => {
	init_dist$3();
	init_dist$2();
}));
// node_modules/@orpc/client/dist/index.mjs
function resolveFriendlyClientOptions(options) {
	return {
		...options,
		context: options.context ?? {}
	};
}
function createORPCClient(link, options = {}) {
	// The path grows by one with each property: rpc.dev.listPlugins has the path ["dev",
	// "listPlugins"], and calling it sends a request. Names are not checked here, so a misspelled
	// one shows only in the answer of the program.
	const path = options.path ?? [];
	const procedureClient = async (...[input, options2 = {}]) => {
		return await link.call(path, input, resolveFriendlyClientOptions(options2));
	};
	return preventNativeAwait(new Proxy(procedureClient, { get(target, key) {
		// Symbols and the listed keys are read from the function itself, so that printing or
		// converting a client does not create further ones.
		if (typeof key !== "string" || RECURSIVE_CLIENT_UNWRAP_KEYS.has(key)) return Reflect.get(target, key);
		return createORPCClient(link, {
			...options,
			path: [...path, key]
		});
	} }));
}
var init_dist$1 = __esmMin((() => {
	init_dist$3();
	init_client_D_0j2fRr();
	init_client_BLtwTQUg();
	init_dist$2();
}));
// node_modules/@orpc/standard-server-fetch/dist/index.mjs
function toEventIterator(stream, options = {}) {
	const reader = (stream?.pipeThrough(new TextDecoderStream()).pipeThrough(new EventDecoderStream()))?.getReader();
	let span;
	let isCancelled = false;
	return new AsyncIteratorClass(async () => {
		span ??= startSpan("consume_event_iterator_stream");
		try {
			while (true) {
				// A response without a body is an iteration without values.
				if (reader === void 0) return {
					done: true,
					value: void 0
				};
				const { done, value } = await runInSpanContext(span, () => reader.read());
				if (done) {
					// A cancelled reader reports done as well. The flag tells the two apart, so a
					// pending next() is rejected instead of looking like a regular end.
					if (isCancelled) throw new AbortError("Stream was cancelled");
					return {
						done: true,
						value: void 0
					};
				}
				// An event without a name but with data counts as a message. One with neither,
				// such as a comment, falls to the default branch, and the loop waits for the next.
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
						// The thrown event still has its data in serialized form;
						// StandardRPCSerializer turns it into the error that the caller sees.
						throw error;
					}
					case "done":
					case "close": {
						let done2 = parseEmptyableJSON(value.data);
						if (isTypescriptObject(done2)) done2 = withEventMeta(done2, value);
						span?.addEvent("done");
						// The final event may carry a return value. Since the result is done,
						// AsyncIteratorClass runs the cleanup, which cancels the reader.
						return {
							done: true,
							value: done2
						};
					}
					default: span?.addEvent("maybe_keepalive");
				}
			}
		} catch (e) {
			// An error event is a regular part of the protocol, so only other failures mark the
			// span.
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
function toEventStream(iterator, options = {}) {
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
			// Gives the reader a first piece of data even if the first value takes long.
			if (initialCommentEnabled) controller.enqueue(encodeEventMessage({ comments: [initialComment] }));
		},
		async pull(controller) {
			try {
				// The timer runs only while a value is awaited and is cleared as soon as it
				// arrives, so comments fill just the pauses.
				if (keepAliveEnabled) timeout = setInterval(() => {
					controller.enqueue(encodeEventMessage({ comments: [keepAliveComment] }));
					span?.addEvent("keepalive");
				}, keepAliveInterval);
				const value = await runInSpanContext(span, () => iterator.next());
				clearInterval(timeout);
				// The stream may have been cancelled during the wait, and writing to it would then
				// throw.
				if (cancelled) return;
				const meta = getEventMeta(value.value);
				// An end without a value or details needs no event of its own, as closing the
				// stream says the same.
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
				// An ErrorEvent is sent as data and the stream closes in order. Any other error
				// breaks the stream off.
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
function toStandardBody(re, options = {}) {
	return runWithSpan({
		name: "parse_standard_body",
		signal: options.signal
	}, async () => {
		const contentDisposition = re.headers.get("content-disposition");
		// Looked at first, so a response with this header becomes a File whatever its content type
		// is.
		if (typeof contentDisposition === "string") {
			const fileName = getFilenameFromContentDisposition(contentDisposition) ?? "blob";
			const blob2 = await re.blob();
			return new File([blob2], fileName, { type: blob2.type });
		}
		const contentType = re.headers.get("content-type");
		// A missing content type is read as JSON too, and an empty body then gives undefined.
		if (!contentType || contentType.startsWith("application/json")) return parseEmptyableJSON(await re.text());
		if (contentType.startsWith("multipart/form-data")) return await re.formData();
		if (contentType.startsWith("application/x-www-form-urlencoded")) {
			const text = await re.text();
			return new URLSearchParams(text);
		}
		if (contentType.startsWith("text/event-stream")) return toEventIterator(re.body, options);
		if (contentType.startsWith("text/plain")) return await re.text();
		const blob = await re.blob();
		return new File([blob], "blob", { type: blob.type });
	});
}
function toFetchBody(body, headers, options = {}) {
	// A finished stream is passed on with the headers that the caller has set; all other kinds of
	// body have theirs worked out below.
	if (body instanceof ReadableStream) return body;
	// Read before it is deleted, because a Blob keeps a disposition that the caller has given.
	const currentContentDisposition = headers.get("content-disposition");
	headers.delete("content-type");
	headers.delete("content-disposition");
	if (body === void 0) return;
	if (body instanceof Blob) {
		headers.set("content-type", body.type);
		headers.set("content-length", body.size.toString());
		headers.set("content-disposition", currentContentDisposition ?? generateContentDisposition(body instanceof File ? body.name : "blob"));
		return body;
	}
	// No content type is set for forms: the platform adds its own, which for FormData has to name
	// the boundary.
	if (body instanceof FormData) return body;
	if (body instanceof URLSearchParams) return body;
	if (isAsyncIteratorObject(body)) {
		headers.set("content-type", "text/event-stream");
		return toEventStream(body, options);
	}
	headers.set("content-type", "application/json");
	return stringifyJSON(body);
}
function toStandardHeaders$1(headers, standardHeaders = {}) {
	headers.forEach((value, key) => {
		if (Array.isArray(standardHeaders[key])) standardHeaders[key].push(value);
		else if (standardHeaders[key] !== void 0) standardHeaders[key] = [standardHeaders[key], value];
		else standardHeaders[key] = value;
	});
	return standardHeaders;
}
function toFetchHeaders(headers, fetchHeaders = new Headers()) {
	for (const [key, value] of Object.entries(headers)) if (Array.isArray(value)) for (const v of value) fetchHeaders.append(key, v);
	else if (value !== void 0) fetchHeaders.append(key, value);
	return fetchHeaders;
}
function toFetchRequest(request, options = {}) {
	const headers = toFetchHeaders(request.headers);
	// toFetchBody() changes the headers, so it has to run before the Request is built from them.
	const body = toFetchBody(request.body, headers, options);
	return new Request(request.url, {
		signal: request.signal,
		method: request.method,
		headers,
		body
	});
}
function toStandardLazyResponse(response, options = {}) {
	return {
		body: once(() => toStandardBody(response, options)),
		status: response.status,
		// The first read converts the headers and replaces this getter by the finished value, so
		// the conversion happens once and only if somebody asks.
		get headers() {
			const headers = toStandardHeaders$1(response.headers);
			Object.defineProperty(this, "headers", {
				value: headers,
				writable: true
			});
			return headers;
		},
		set headers(value) {
			Object.defineProperty(this, "headers", {
				value,
				writable: true
			});
		}
	};
}
var init_dist = __esmMin((() => {
	init_dist$3();
	init_dist$2();
}));
// node_modules/@orpc/client/dist/shared/client.BPI7fHX3.mjs
function invalidSerializedData(detail) {
	return /* @__PURE__ */ new TypeError(`Invalid RPC serialized data: ${detail}`);
}
function invalidSerializedType(type, name, expected) {
	return invalidSerializedData(`type ${type} (${name}) expects ${expected}.`);
}
function toHttpPath(path) {
	// Each segment is encoded by itself, so a slash inside a name does not add a level to the
	// path.
	return `/${path.map(encodeURIComponent).join("/")}`;
}
function toStandardHeaders(headers) {
	if (typeof headers.forEach === "function") return toStandardHeaders$1(headers);
	return headers;
}
function getMalformedResponseErrorCode(status) {
	// 404 gives NOT_FOUND. A status that is not in the table, such as 418, gives the general code.
	return Object.entries(COMMON_ORPC_ERROR_DEFS).find(([, def]) => def.status === status)?.[0] ?? "MALFORMED_ORPC_ERROR_RESPONSE";
}
var CompositeStandardLinkPlugin, StandardLink, STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES, BUILT_IN_TYPES, SERIALIZED_REGEXP_FORMAT, StandardRPCJsonSerializer, StandardRPCLinkCodec, StandardRPCSerializer, StandardRPCLink;
var init_client_BPI7fHX3 = __esmMin((() => {
	init_dist$3();
	init_dist$2();
	init_client_D_0j2fRr();
	init_dist();
	init_client_BLtwTQUg();
	CompositeStandardLinkPlugin = class {
		plugins;
		constructor(plugins = []) {
			// Sorts a copy, so the caller's list keeps its order. Plugins without an order count
			// as 0, and equal ones stay in their sequence.
			this.plugins = [...plugins].sort((a, b) => (a.order ?? 0) - (b.order ?? 0));
		}
		init(options) {
			for (const plugin of this.plugins) plugin.init?.(options);
		}
	};
	StandardLink = class {
		constructor(codec, sender, options = {}) {
			this.codec = codec;
			this.sender = sender;
			// Plugins may add interceptors to the options, so they have to run before the two
			// lists are read.
			new CompositeStandardLinkPlugin(options.plugins).init(options);
			this.interceptors = toArray(options.interceptors);
			this.clientInterceptors = toArray(options.clientInterceptors);
		}
		interceptors;
		clientInterceptors;
		call(path, input, options) {
			return runWithSpan({
				name: `${ORPC_NAME}.${path.join("/")}`,
				signal: options.signal
			}, (span) => {
				span?.setAttribute("rpc.system", ORPC_NAME);
				span?.setAttribute("rpc.method", path.join("."));
				if (isAsyncIteratorObject(input)) input = asyncIteratorWithSpan({
					name: "consume_event_iterator_input",
					signal: options.signal
				}, input);
				// These interceptors surround the whole call with encoding and decoding and may
				// replace path or input. The clientInterceptors below surround only the sending
				// and get the finished request.
				return intercept(this.interceptors, {
					...options,
					path,
					input
				}, async ({ path: path2, input: input2, ...options2 }) => {
					const otelConfig = getGlobalOtelConfig();
					let otelContext;
					const currentSpan = otelConfig?.trace.getActiveSpan() ?? span;
					if (currentSpan && otelConfig) otelContext = otelConfig?.trace.setSpan(otelConfig.context.active(), currentSpan);
					const request = await runWithSpan({
						name: "encode_request",
						context: otelContext
					}, () => this.codec.encode(path2, input2, options2));
					const response = await intercept(this.clientInterceptors, {
						...options2,
						input: input2,
						path: path2,
						request
					}, ({ input: input3, path: path3, request: request2, ...options3 }) => {
						return runWithSpan({
							name: "send_request",
							signal: options3.signal,
							context: otelContext
						}, () => this.sender.call(request2, options3, path3, input3));
					});
					// Decoding throws for an error response, so an outer interceptor sees a
					// refusal as a rejected next().
					const output = await runWithSpan({
						name: "decode_response",
						context: otelContext
					}, () => this.codec.decode(response, options2, path2, input2));
					if (isAsyncIteratorObject(output)) return asyncIteratorWithSpan({
						name: "consume_event_iterator_output",
						signal: options2.signal
					}, output);
					return output;
				});
			});
		}
	};
	// The numbers travel in the message, so both ends have to agree on them. A custom serializer
	// needs one of its own, because it is looked up before the built-in types.
	STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES = {
		BIGINT: 0,
		DATE: 1,
		NAN: 2,
		UNDEFINED: 3,
		URL: 4,
		REGEXP: 5,
		SET: 6,
		MAP: 7
	};
	BUILT_IN_TYPES = new Set(Object.values(STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES));
	// The greedy middle part reaches to the last slash, so slashes inside the pattern stay in it.
	SERIALIZED_REGEXP_FORMAT = /^\/(.*)\/([a-z]*)$/;
	StandardRPCJsonSerializer = class {
		customSerializers;
		constructor(options = {}) {
			this.customSerializers = options.customJsonSerializers ?? [];
			// The type alone decides who restores a value, so two serializers with one type could
			// not be told apart.
			if (this.customSerializers.length !== new Set(this.customSerializers.map((custom) => custom.type)).size) throw new Error("Custom serializer type must be unique.");
		}
		serialize(data, segments = [], meta = [], maps = [], blobs = []) {
			// Custom serializers are asked first, so they can also take over values with a
			// built-in form. Their result is serialized in turn and may contain any supported
			// value.
			for (const custom of this.customSerializers) if (custom.condition(data)) {
				const result = this.serialize(custom.serialize(data), segments, meta, maps, blobs);
				// The note is a type followed by the path: a Date under "when" gives [1, "when"].
				// It is added after the contents have been walked, so inner notes come before
				// outer ones. deserialize() relies on this, since it cannot walk into a finished
				// Set or Map.
				meta.push([custom.type, ...segments]);
				return result;
			}
			if (data instanceof Blob) {
				// maps and blobs grow together: the path at index i belongs to the Blob at index
				// i.
				maps.push(segments);
				blobs.push(data);
				return [
					data,
					meta,
					maps,
					blobs
				];
			}
			if (typeof data === "bigint") {
				meta.push([STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.BIGINT, ...segments]);
				return [
					data.toString(),
					meta,
					maps,
					blobs
				];
			}
			if (data instanceof Date) {
				meta.push([STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.DATE, ...segments]);
				// toISOString() throws for an invalid date, so null is sent, which becomes an
				// invalid date again at the other end.
				if (Number.isNaN(data.getTime())) return [
					null,
					meta,
					maps,
					blobs
				];
				return [
					data.toISOString(),
					meta,
					maps,
					blobs
				];
			}
			if (Number.isNaN(data)) {
				meta.push([STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.NAN, ...segments]);
				return [
					null,
					meta,
					maps,
					blobs
				];
			}
			if (data instanceof URL) {
				meta.push([STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.URL, ...segments]);
				return [
					data.toString(),
					meta,
					maps,
					blobs
				];
			}
			if (data instanceof RegExp) {
				meta.push([STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.REGEXP, ...segments]);
				return [
					data.toString(),
					meta,
					maps,
					blobs
				];
			}
			if (data instanceof Set) {
				const result = this.serialize(Array.from(data), segments, meta, maps, blobs);
				meta.push([STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.SET, ...segments]);
				return result;
			}
			if (data instanceof Map) {
				const result = this.serialize(Array.from(data.entries()), segments, meta, maps, blobs);
				meta.push([STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.MAP, ...segments]);
				return result;
			}
			if (Array.isArray(data)) return [
				data.map((v, i) => {
					// An array must keep its positions, so null holds the place and the note tells
					// it from a real null. In an object an undefined property needs no note, as
					// JSON.stringify() leaves it out.
					if (v === void 0) {
						meta.push([
							STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.UNDEFINED,
							...segments,
							i
						]);
						return null;
					}
					return this.serialize(v, [...segments, i], meta, maps, blobs)[0];
				}),
				meta,
				maps,
				blobs
			];
			if (isObject(data)) {
				const json = {};
				for (const k in data) {
					// JSON.stringify() would call such a function and replace the result that is
					// being built here.
					if (k === "toJSON" && typeof data[k] === "function") continue;
					json[k] = this.serialize(data[k], [...segments, k], meta, maps, blobs)[0];
				}
				return [
					json,
					meta,
					maps,
					blobs
				];
			}
			return [
				data,
				meta,
				maps,
				blobs
			];
		}
		deserialize(json, meta, maps, getBlob) {
			// The value is wrapped so that an empty path works too: for a lone Date the loop does
			// not run and data itself is replaced.
			const ref = { data: json };
			const input = { data: json };
			// Blobs are put in before the types are restored, because a Set or Map around them can
			// no longer be reached by path afterwards.
			if (maps && getBlob) maps.forEach((segments, i) => {
				const blob = getBlob(i);
				if (!(blob instanceof Blob)) throw invalidSerializedData(`blob ${i} is not a Blob.`);
				let original = input;
				let currentRef = ref;
				let preSegment = "data";
				segments.forEach((segment) => {
					original = original[preSegment];
					currentRef = copyOnWrite(currentRef, preSegment, original);
					preSegment = segment;
					// Each step has to name an own property. An index beyond the array or an
					// inherited name makes the message invalid.
					if (!Object.hasOwn(currentRef, preSegment)) throw invalidSerializedData(`segment "${preSegment}" does not exist.`);
				});
				currentRef[preSegment] = blob;
			});
			for (const item of meta) {
				const type = item[0];
				const custom = this.customSerializers.find((custom2) => custom2.type === type);
				// A note of an unknown type is passed over, and the value stays as the JSON has
				// it.
				if (custom === void 0 && !BUILT_IN_TYPES.has(type)) continue;
				let original = input;
				let currentRef = ref;
				let preSegment = "data";
				for (let i = 1; i < item.length; i++) {
					original = original[preSegment];
					currentRef = copyOnWrite(currentRef, preSegment, original);
					preSegment = item[i];
					if (!Object.hasOwn(currentRef, preSegment)) throw invalidSerializedData(`segment "${preSegment}" does not exist.`);
				}
				if (custom !== void 0) {
					currentRef[preSegment] = custom.deserialize(currentRef[preSegment]);
					continue;
				}
				const serialized = currentRef[preSegment];
				switch (type) {
					case STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.BIGINT: {
						if (typeof serialized !== "string") throw invalidSerializedType(type, "bigint", "a string");
						const value = parseBigIntString(serialized, DEFAULT_MAX_BIGINT_DIGITS);
						if (value === void 0) throw invalidSerializedType(type, "bigint", `a decimal integer string of at most ${DEFAULT_MAX_BIGINT_DIGITS} digits`);
						currentRef[preSegment] = value;
						break;
					}
					case STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.DATE:
						if (typeof serialized !== "string" && serialized !== null) throw invalidSerializedType(type, "date", "a string or null");
						// new Date(null) would be the start of 1970, so null has to become NaN to
						// give an invalid date.
						currentRef[preSegment] = new Date(serialized ?? NaN);
						break;
					case STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.NAN:
						if (serialized !== null) throw invalidSerializedType(type, "nan", "null");
						currentRef[preSegment] = NaN;
						break;
					case STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.UNDEFINED:
						if (serialized !== null) throw invalidSerializedType(type, "undefined", "null");
						currentRef[preSegment] = void 0;
						break;
					case STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.URL:
						if (typeof serialized !== "string") throw invalidSerializedType(type, "url", "a string");
						currentRef[preSegment] = new URL(serialized);
						break;
					case STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.REGEXP: {
						if (typeof serialized !== "string") throw invalidSerializedType(type, "regexp", "a string");
						const match = serialized.match(SERIALIZED_REGEXP_FORMAT);
						if (match === null || !isValidRegExpFlags(match[2])) throw invalidSerializedData(`type ${type} (regexp) expects a "/pattern/flags" string.`);
						// Only the flags are checked at this point; the pattern is compiled when
						// it is first used.
						currentRef[preSegment] = createLazyRegExp(match[1], match[2]);
						break;
					}
					case STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.SET:
						if (!Array.isArray(serialized)) throw invalidSerializedType(type, "set", "an array");
						currentRef[preSegment] = new Set(serialized);
						break;
					case STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.MAP:
						if (!Array.isArray(serialized)) throw invalidSerializedType(type, "map", "an array");
						currentRef[preSegment] = new Map(serialized);
				}
			}
			return ref.data;
		}
	};
	StandardRPCLinkCodec = class {
		constructor(serializer, options) {
			this.serializer = serializer;
			this.baseUrl = options.url;
			// Matters only for GET, where the input travels in the address. Neither the method nor
			// the length is set by connect$1(), so its calls use POST.
			this.maxUrlLength = options.maxUrlLength ?? 2083;
			this.fallbackMethod = options.fallbackMethod ?? "POST";
			this.expectedMethod = options.method ?? this.fallbackMethod;
			this.headers = options.headers ?? {};
		}
		baseUrl;
		maxUrlLength;
		fallbackMethod;
		expectedMethod;
		headers;
		async encode(path, input, options) {
			// Headers, method and address may each be a value or a function that is asked for
			// every call.
			let headers = toStandardHeaders(await value(this.headers, options, path, input));
			if (options.lastEventId !== void 0) headers = mergeStandardHeaders(headers, { "last-event-id": options.lastEventId });
			const expectedMethod = await value(this.expectedMethod, options, path, input);
			const baseUrl = await value(this.baseUrl, options, path, input);
			const url = new URL(baseUrl);
			// The path of the base address is kept without its last slash: "/" and dev.listPlugins
			// give "/dev/listPlugins", and "/rpc/" gives "/rpc/dev/listPlugins".
			url.pathname = `${url.pathname.replace(/\/$/, "")}${toHttpPath(path)}`;
			const serialized = this.serializer.serialize(input);
			// Files and streams do not fit into an address, and neither does a long input. In
			// these cases the fallback method with a body is used although GET was asked for.
			if (expectedMethod === "GET" && !(serialized instanceof FormData) && !isAsyncIteratorObject(serialized)) {
				const maxUrlLength = await value(this.maxUrlLength, options, path, input);
				const getUrl = new URL(url);
				getUrl.searchParams.append("data", stringifyJSON(serialized));
				if (getUrl.toString().length <= maxUrlLength) return {
					body: void 0,
					method: expectedMethod,
					headers,
					url: getUrl,
					signal: options.signal
				};
			}
			return {
				url,
				method: expectedMethod === "GET" ? this.fallbackMethod : expectedMethod,
				headers,
				body: serialized,
				signal: options.signal
			};
		}
		async decode(response) {
			const isOk = !isORPCErrorStatus(response.status);
			const deserialized = await (async () => {
				// Tells an unreadable body from a readable one in the wrong format, which are
				// reported with different messages.
				let isBodyOk = false;
				try {
					const body = await response.body();
					isBodyOk = true;
					return this.serializer.deserialize(body);
				} catch (error) {
					if (!isBodyOk) throw new Error("Cannot parse response body, please check the response body and content-type.", { cause: error });
					throw new Error("Invalid RPC response format.", { cause: error });
				}
			})();
			if (!isOk) {
				// A body in the form of an ORPCError is thrown as that error. Any other error
				// response, such as one from a different server, is wrapped with its status and
				// body.
				if (isORPCErrorJson(deserialized)) throw createORPCErrorFromJson(deserialized);
				throw new ORPCError(getMalformedResponseErrorCode(response.status), {
					status: response.status,
					data: {
						...response,
						body: deserialized
					}
				});
			}
			return deserialized;
		}
	};
	StandardRPCSerializer = class {
		constructor(jsonSerializer) {
			this.jsonSerializer = jsonSerializer;
		}
		serialize(data) {
			// A stream is serialized event by event, and its errors too. Form data is switched off
			// there, because an event holds only text.
			if (isAsyncIteratorObject(data)) return mapEventIterator(data, {
				value: async (value) => this.#serialize(value, false),
				error: async (e) => {
					return new ErrorEvent({
						data: this.#serialize(toORPCError(e).toJSON(), false),
						cause: e
					});
				}
			});
			return this.#serialize(data, true);
		}
		#serialize(data, enableFormData) {
			const [json, meta_, maps, blobs] = this.jsonSerializer.serialize(data);
			// An empty list is left undefined so that it does not appear in the JSON;
			// #deserialize() puts an empty one in its place.
			const meta = meta_.length === 0 ? void 0 : meta_;
			if (!enableFormData || blobs.length === 0) return {
				json,
				meta
			};
			const form = new FormData();
			// The field "data" holds the JSON, and the Blobs follow as "0", "1" and so on, the
			// names under which #deserialize() fetches them.
			form.set("data", stringifyJSON({
				json,
				meta,
				maps
			}));
			blobs.forEach((blob, i) => {
				form.set(i.toString(), blob);
			});
			return form;
		}
		deserialize(data) {
			if (isAsyncIteratorObject(data)) return mapEventIterator(data, {
				value: async (value) => this.#deserialize(value),
				error: async (e) => {
					// Only an ErrorEvent carries something serialized. Other failures, such as a
					// broken connection, are passed on as they are.
					if (!(e instanceof ErrorEvent)) return e;
					const deserialized = this.#deserialize(e.data);
					if (isORPCErrorJson(deserialized)) return createORPCErrorFromJson(deserialized, { cause: e });
					return new ErrorEvent({
						data: deserialized,
						cause: e
					});
				}
			});
			return this.#deserialize(data);
		}
		#deserialize(data) {
			// An empty body or event means that the procedure returned nothing.
			if (data === void 0) return;
			if (!(data instanceof FormData)) return this.jsonSerializer.deserialize(data.json, data.meta ?? []);
			const serialized = JSON.parse(data.get("data"));
			return this.jsonSerializer.deserialize(serialized.json, serialized.meta ?? [], serialized.maps, (i) => data.get(i.toString()));
		}
	};
	StandardRPCLink = class extends StandardLink {
		constructor(linkClient, options) {
			// All parts read from the same options: the serializer takes customJsonSerializers,
			// the codec the address and headers, and the base class the plugins and interceptors.
			const jsonSerializer = new StandardRPCJsonSerializer(options);
			const serializer = new StandardRPCSerializer(jsonSerializer);
			const linkCodec = new StandardRPCLinkCodec(serializer, options);
			super(linkCodec, linkClient, options);
		}
	};
}));
// node_modules/@orpc/client/dist/adapters/fetch/index.mjs
var CompositeLinkFetchPlugin, LinkFetchClient, RPCLink;
var init_fetch = __esmMin((() => {
	init_dist$3();
	init_dist();
	init_client_BPI7fHX3();
	CompositeLinkFetchPlugin = class extends CompositeStandardLinkPlugin {
		initRuntimeAdapter(options) {
			for (const plugin of this.plugins) plugin.initRuntimeAdapter?.(options);
		}
	};
	LinkFetchClient = class {
		fetch;
		toFetchRequestOptions;
		adapterInterceptors;
		constructor(options) {
			// Runs before fetch is read from the options, so a plugin can still put in its own.
			new CompositeLinkFetchPlugin(options.plugins).initRuntimeAdapter(options);
			// Bound because it is later called as a method of this object, while the platform's
			// function belongs to the global one.
			this.fetch = options.fetch ?? globalThis.fetch.bind(globalThis);
			this.toFetchRequestOptions = options;
			this.adapterInterceptors = toArray(options.adapterInterceptors);
		}
		async call(standardRequest, options, path, input) {
			const request = toFetchRequest(standardRequest, this.toFetchRequestOptions);
			// With "manual" a redirect comes back as a response instead of being followed.
			return toStandardLazyResponse(await intercept(this.adapterInterceptors, {
				...options,
				request,
				path,
				input,
				init: { redirect: "manual" }
			}, ({ request: request2, path: path2, input: input2, init, ...options2 }) => this.fetch(request2, init, options2, path2, input2)), { signal: request.signal });
		}
	};
	RPCLink = class extends StandardRPCLink {
		constructor(options) {
			const linkClient = new LinkFetchClient(options);
			super(linkClient, options);
		}
	};
}));
// main/rpc/shared/byte-array-serializer.ts
var byteArraySerializer;
var init_byte_array_serializer = __esmMin((() => {
	/** Byte arrays cross every transport as base64 text of type 21. Each process brings its own codec. */
	byteArraySerializer = ({ encode, decode }) => ({
		type: 21,
		// Also true for a Buffer, which is a subclass; it arrives at the other end as a plain
		// Uint8Array.
		condition: (value) => value instanceof Uint8Array,
		serialize: encode,
		deserialize: decode
	});
}));
// main/rpc/byte-arrays.ts
var byteArrays;
var init_byte_arrays = __esmMin((() => {
	init_byte_array_serializer();
	/** Byte arrays in calls, by Node's own fast codec. Every handler and link of this process needs it. */
	byteArrays = byteArraySerializer({
		// An array may show only a part of its buffer, so offset and length have to go along.
		// Without them the neighbouring bytes would be sent too.
		encode: ({ buffer, byteOffset, byteLength }) => Buffer.from(buffer, byteOffset, byteLength).toString("base64"),
		// The copy makes a plain Uint8Array with its own memory; a Buffer may share a larger pool.
		decode: (text) => new Uint8Array(Buffer.from(text, "base64"))
	});
}));
// main/settings/user-data.ts
function applicationDataFolder() {
	const home = os.homedir();
	// The result must be the folder in which the program stores its data, since readConnection()
	// looks there for the port and the token.
	if (process.platform === "darwin") return path.join(home, "Library", "Application Support");
	if (process.platform === "win32") return process.env.APPDATA ?? path.join(home, "AppData", "Roaming");
	return process.env.XDG_CONFIG_HOME ?? path.join(home, ".config");
}
var folderSwitch, portableFolder, userDataFolder;
var init_user_data = __esmMin((() => {
	folderSwitch = "--user-data=";
	// 12 is the length of the switch, so only the path remains. The switch goes before the
	// environment variable, and without either the usual folder of the platform is taken.
	portableFolder = process.argv.find((parameter) => parameter.startsWith(folderSwitch))?.slice(12) ?? process.env.QUILLKITE_USER_DATA;
	/** Everything that the main process stores lies in this folder. */
	userDataFolder = portableFolder ? path.resolve(portableFolder) : path.join(applicationDataFolder(), "quillkite");
	portableFolder && `${folderSwitch}${userDataFolder}`;
}));
// cli/connect.ts
var connect_exports = /* @__PURE__ */ __exportAll({ connect: () => connect$1 });
function readConnection() {
	try {
		// The program leaves its port and token in this file. A file that is missing, unreadable
		// or damaged leads to the same error.
		return JSON.parse(readFileSync(path.join(userDataFolder, "cli-rpc.json"), "utf8"));
	} catch {
		throw new NotRunningError();
	}
}
/** Node's own `fetch` gives up an answer that takes five minutes to begin, and a run may take longer. */
async function fetchPatiently(request$1) {
	// The body is read as text in full before anything is sent. That suits these calls, as byte
	// arrays travel as base64 inside the JSON.
	const body = await request$1.text();
	const { url, method, signal } = request$1;
	// Resolves or rejects once, whichever comes first. A refused connection means that the file
	// with the port is there but nobody listens, so it is reported like a program that does not
	// run.
	return new Promise((resolve, reject) => {
		request(url, {
			method,
			signal,
			headers: Object.fromEntries(request$1.headers)
		}, (answer) => {
			const headers = new Headers(Object.entries(answer.headers).map(([name, value]) => [name, String(value)]));
			// Resolved as soon as the headers are there, while the body goes on streaming. "debug
			// logs" depends on this, as its answer does not end by itself.
			resolve(new Response(Readable.toWeb(answer), {
				status: answer.statusCode ?? 500,
				headers
			}));
		}).on("error", (error) => reject("code" in error && error.code === "ECONNREFUSED" ? new NotRunningError() : error)).end(body);
	});
}
/** The program that runs on this computer for this user. */
function connect$1() {
	const { port, token } = readConnection();
	// No request is sent yet, so a program that has ended since is noticed only at the first call.
	return createORPCClient(new RPCLink({
		url: `http://127.0.0.1:${port}`,
		headers: { authorization: `Bearer ${token}` },
		customJsonSerializers: [byteArrays],
		fetch: fetchPatiently
	}));
}
var NotRunningError;
var init_connect = __esmMin((() => {
	init_dist$1();
	init_fetch();
	init_byte_arrays();
	init_user_data();
	NotRunningError = class extends Error {
		/**
		 * findExitCode() compares this name, because the class itself does not exist until this
		 * module has been loaded.
		 */
		name = "NotRunningError";
		message = "Quillkite is not running, or its CLI is off. Open it and switch on \"Enable CLI\" in the general settings.";
	};
}));
// cli/complete.ts
var complete_exports = /* @__PURE__ */ __exportAll({ complete: () => complete });
/** Asks the program, which must run for that, and only for that. */
async function findValues(kind, typed, connect) {
	// Returned before connecting, so these need no running program. With no candidates the shell
	// offers files instead.
	if (kind === "file" || kind === "text") return [];
	const { rpc, findOrgId } = await connect();
	switch (kind) {
		case "organization": {
			const { organizations } = await rpc.dev.listOrganizations();
			return organizations.map(({ id, name }) => ({
				value: id,
				description: name
			}));
		}
		case "service": {
			const { plugins } = await rpc.dev.listPlugins();
			return plugins.map(({ id, name }) => ({
				value: id,
				description: name
			}));
		}
		case "integration": {
			// Archived integrations are offered as well, since "integrations restore" needs them.
			const { instances } = await rpc.dev.listInstances({ orgId: await findOrgId() });
			return instances.map(({ id, name }) => ({
				value: id,
				description: name
			}));
		}
		case "document":
		case "trashed document": {
			// Without a collection the search is not limited to one.
			const collection = kind === "document" ? void 0 : "deletedDocuments";
			const answer = await rpc.dev.searchDocuments({
				orgId: await findOrgId(),
				query: typed,
				collection
			});
			// Completion stays silent on a refusal, as a message would end up among the
			// candidates.
			if (!answer.success) return [];
			// The invoice number is offered where there is one, as it is easier to recognise than
			// the id.
			return answer.documents.map(({ id, invoiceId, vendor }) => ({
				value: invoiceId ?? id,
				description: vendor
			}));
		}
	}
}
/** What could stand in the place of the last word: lines of a value, a tab and what it is. */
async function complete(words, connect) {
	const typed = words.at(-1) ?? "";
	const before = words.slice(0, -1);
	// An organization named earlier on the line also decides where ids are looked up.
	const organization = before.includes("--org") ? before[before.indexOf("--org") + 1] : void 0;
	// The connection is passed as a function, so completing commands and options does not touch
	// the program.
	const candidates = await findCandidates(before, typed, () => connect(organization));
	// Normally the value has to begin with what was typed. If none does and exactly one
	// description fits, that one is taken: "acm" finds the number of the only document from Acme.
	const fitting = candidates.filter(({ value }) => value.startsWith(typed));
	const named = candidates.filter(({ description = "" }) => description.toLowerCase().startsWith(typed.toLowerCase()));
	// Control characters in the description become spaces, because the shell scripts split at the
	// tab and at the end of the line.
	return (fitting.length === 0 && named.length === 1 ? named : fitting).map(({ value, description = "" }) => `${value}\t${description.replaceAll(/\p{Cc}/gu, " ")}\n`).join("");
}
async function findCandidates(before, typed, connect) {
	const found = findCommand(before);
	if (!found) return findCommandWords(before);
	const { command, rest } = found;
	const options = {
		...command.options,
		...commonOptions
	};
	const last = rest.at(-1) ?? "";
	// If the word before is an option, its description decides. An unknown one gives undefined and
	// is passed over.
	const open = last.startsWith("--") ? options[last.slice(2)] : void 0;
	if (open && !isSwitch(open)) {
		if (open.choices) return open.choices.map((value) => ({
			value,
			description: void 0
		}));
		// An option without a kind takes free text, for which findValues() has no candidates.
		return findValues(open.kind ?? "text", typed, connect);
	}
	// An option that was already given is not offered again unless it can be repeated, as --set
	// can.
	if (typed.startsWith("-")) return Object.entries(options).filter(([name, { isList }]) => isList === true || !rest.includes(`--${name}`)).map(([name, { hint }]) => ({
		value: `--${name}`,
		description: hint
	}));
	// Tells parameters from options and their values. In "--org 7 a" the word "7" follows an
	// option that takes a value and does not count, while "a" does; after a switch such as --json
	// the next word counts.
	const isValue = (word, index) => {
		const previous = rest[index - 1] ?? "";
		return !word.startsWith("--") && (!previous.startsWith("--") || isSwitch(options[previous.slice(2)]));
	};
	const { parameters = [] } = command;
	const position = rest.filter(isValue).length;
	// Beyond the last parameter only a list goes on. In "docs delete a b" the position is 2 with
	// one parameter, which is a list, so further documents are offered.
	const parameter = parameters[position] ?? parameters.at(-1);
	if (!parameter || position >= parameters.length && !parameter.isList) return [];
	if (parameter.choices) return parameter.choices.map((value) => ({
		value,
		description: void 0
	}));
	return findValues(parameter.kind, typed, connect);
}
function findCommandWords(before) {
	const following = commands.filter(({ name }) => before.every((word, index) => name.split(" ")[index] === word));
	// The Map merges equal words, so "docs" is offered once for all its commands. It gets a
	// summary only if the word completes a command.
	const words = new Map(following.map(({ name, summary }) => {
		const [word = "", ...rest] = name.split(" ").slice(before.length);
		return [word, rest.length === 0 ? summary : ""];
	}));
	return Array.from(words, ([value, description]) => ({
		value,
		description
	}));
}
var isSwitch;
var init_complete = __esmMin((() => {
	init_commands();
	// Also true for an undefined option, so the word after an unknown one counts as a parameter.
	isSwitch = (option) => option?.value === void 0;
}));
// cli/client.ts
init_command();
init_commands();
init_format();
/** Loads what it takes to call the program, which a look into the help does without. */
var connect = async () => (await Promise.resolve().then(() => (init_connect(), connect_exports))).connect();
/** By id or name; without either the one that was open last, or the only one. */
async function findOrganization(rpc, wanted) {
	const { organizations, currentOrgId } = await rpc.dev.listOrganizations();
	// A given name is compared with id and name exactly, upper and lower case included.
	const meant = organizations.filter(({ id, name }) => wanted === void 0 ? id === currentOrgId : wanted === id || wanted === name);
	// If none is named and none was open, the whole list is looked at, so a user with a single
	// organization need not name it.
	const [only, another] = wanted === void 0 && meant.length === 0 ? organizations : meant;
	// Exactly one must remain. With two of the same name the choice is left to the user, who can
	// give the id instead.
	if (only && !another) return only.id;
	if (wanted === void 0) throw new UsageError("Name an organization with --org; see quillkite organizations");
	throw new UsageError(`${only ? "Several organizations are" : "No organization is"} called "${wanted}"`);
}
async function run(words) {
	// Called by the shell scripts, not by people, and so left out of the help.
	if (words[0] === "__complete") {
		const { complete } = await Promise.resolve().then(() => (init_complete(), complete_exports));
		return complete(words.slice(1), async (organization) => {
			const rpc = await connect();
			return {
				rpc,
				findOrgId: () => findOrganization(rpc, organization)
			};
		});
	}
	const found = findCommand(words);
	if (!found) {
		if (words.length === 0 || words[0] === "--help" || words[0] === "help") return overview;
		// Reached also when only the first word of a command is right, as in "docs" alone; the
		// error gives exit code 2.
		throw new UsageError(`There is no command "${words.join(" ")}"; see quillkite --help`);
	}
	const { command, rest } = found;
	const { options, parameters } = readWords(command, rest);
	// Help and print are answered before connect(), so both work while the program is closed.
	if (options["help"]) return explain(command);
	if (command.print) return command.print(parameters);
	const rpc = await connect();
	// A function rather than a value, so commands that need no organization neither ask for one
	// nor fail for want of a choice.
	const findOrgId = () => findOrganization(rpc, options["org"]);
	const { data, text } = await command.run({
		rpc,
		findOrgId,
		parameters,
		options
	});
	return `${options["json"] ? JSON.stringify(data, null, 2) : cleanText(text)}\n`;
}
function describe({ message, data, code }) {
	// The connection broke off during a call, as happens when the program is closed while it
	// works.
	if (code === "ECONNRESET") return "Quillkite has ended before it had answered";
	// A refusal of the input lists its issues, shown one per line with the path in front: the path
	// ["limit"] and the message "Too big" give "limit: Too big". Without a list the plain message
	// is used.
	return (data?.issues?.map((issue) => [issue.path?.join("."), issue.message].filter(Boolean).join(": ")))?.join("\n") ?? message;
}
function findExitCode(error) {
	if (error instanceof UsageError) return 2;
	// Compared by name, since NotRunningError has no value unless connect.ts was loaded, and
	// instanceof with undefined would throw.
	return error.name === "NotRunningError" ? 3 : 1;
}
// Writing fails when the reader has gone, as with a pipe into head. The process then ends without
// a stack trace.
process.stdout.on("error", () => process.exit());
var words = process.argv.slice(2);
run(words).then((text) => process.stdout.write(text), (error) => {
	// Only the code is set, without calling exit(), so that the output below is still written in
	// full.
	process.exitCode = findExitCode(error);
	const message = describe(error);
	const answer = error instanceof RefusedError ? error.answer : void 0;
	// The raw words are searched, because the failure may have come before the options were read.
	// In JSON the refusal goes to stdout, where a script looks for the answer; otherwise the
	// message goes to stderr.
	if (words.includes("--json")) console.log(JSON.stringify(answer ?? {
		success: false,
		error: message
	}, null, 2));
	else console.error(cleanText(message));
});
export {};
