/*
 * Offers a Gmail account as an email provider over HTTP: it obtains an access token, proves it
 * with a profile request and returns an object of effects. Requests share one path that renews a
 * refused token, turns bad answers into provider errors and repeats those refused for asking too
 * often. The current token and the opened label live in the closure and are shared by all calls on
 * one provider, so openMailbox has to run before search if the search is to keep to a label.
 * Search yields message ids, which the two batch methods turn into envelopes or raw mails.
 */
import { Dt as succeed, G as logInfo, Lt as tryPromise, M as fnUntraced, N as forEach, Xt as exponential, Y as match, dt as retry, kt as sync, n as mailMessageId, q as map, s as addFinalizer, t as EmailProviderError, v as catchIf, z as gen } from "./email-provider-Cil4uIKv.js";
import { t as make } from "./Semaphore-QC4XTBS3.js";
import { i as parseAddressHeader, n as firstPerson } from "./mail-parties-ZqtX27nB.js";
import { t as isPdfFile } from "./pdf-file-Byjs-aof.js";
import { Fn as number, In as object, Pt as array, Yn as string, t as getErrorMessage, xn as lazy } from "./error-message-BTbdSd9O.js";
// main/mail/gmail-provider.ts
/** Those that are folders to the user. */
var shownSystemLabels = /* @__PURE__ */ new Set([
	"INBOX",
	"SENT",
	"TRASH",
	"SPAM",
	"DRAFT",
	"ALL_MAIL"
]);
/**
 * Names found here need no lookup in resolveGmailLabel. Those missing from shownSystemLabels are
 * hidden by listMailboxes, even when Gmail gives no type.
 */
var gmailSystemLabels = /* @__PURE__ */ new Set([
	...shownSystemLabels,
	"IMPORTANT",
	"STARRED",
	"UNREAD",
	"CATEGORY_PERSONAL",
	"CATEGORY_SOCIAL",
	"CATEGORY_PROMOTIONS",
	"CATEGORY_UPDATES",
	"CATEGORY_FORUMS"
]);
/**
 * A part may hold further parts. Without lazy, partFormat would still be undefined when its own
 * array schema is built.
 */
var partFormat = lazy(() => object({
	mimeType: string().optional(),
	filename: string().optional(),
	headers: array(object({
		name: string(),
		value: string()
	})).optional(),
	parts: array(partFormat).optional()
}));
/**
 * Only the id is required, because the "full" format brings payload and the "raw" format brings
 * raw.
 */
var messageFormat = object({
	id: string(),
	internalDate: string().optional(),
	sizeEstimate: number().optional(),
	payload: partFormat.optional(),
	raw: string().optional()
});
var labelsFormat = object({ labels: array(object({
	id: string(),
	name: string(),
	type: string().optional()
})).default([]) });
var listFormat = object({
	messages: array(object({ id: string() })).default([]),
	nextPageToken: string().optional()
});
var errorFormat = object({ error: object({
	message: string().optional(),
	status: string().optional(),
	errors: array(object({ reason: string().optional() })).default([])
}) });
var signInProblem = /401|403|invalid_grant|invalid credentials|insufficientpermissions|insufficient authentication scopes/i;
/**
 * Joins what is known, without gaps or repeats: "HTTP 404; NOT_FOUND; notFound". An answer that is
 * not in Gmail's error form still gives status and status text. isGone and isTooMuch search for
 * the "HTTP 404" and "HTTP 429" written here.
 */
function describeGmailError({ status, statusText }, answer) {
	const { error } = errorFormat.safeParse(answer).data ?? {};
	const texts = [
		`HTTP ${status}`,
		error?.status ?? statusText,
		error?.errors[0]?.reason,
		error?.message
	];
	return [...new Set(texts.filter(Boolean))].join("; ");
}
function gmailError(text) {
	const provider = "gmail";
	// A 403 can also report a rate limit. Such a text matches both patterns and must not count as
	// a failed sign-in.
	if (signInProblem.test(text) && !isTooMuch(text)) return new EmailProviderError({
		cause: `Gmail authentication failed: ${text}`,
		provider,
		isAuthError: true
	});
	return new EmailProviderError({
		cause: `Gmail API error: ${text}`,
		provider,
		isNetworkError: true
	});
}
var isGone = ({ cause }) => cause.includes("HTTP 404");
var isTooMuch = (text) => /HTTP 429|rate.?limit|quota/i.test(text);
/** Gmail refuses whoever asks too often, at worst until the next minute: large mailboxes take some of them. */
var retryWhenTooMuch = (request) => retry(request, {
	// Other errors fail at once. The waits double from 0.1 to 51.2 seconds, about 102 seconds over
	// ten repeats, which outlasts a one-minute limit.
	while: ({ cause }) => isTooMuch(cause),
	times: 10,
	schedule: exponential("100 millis")
});
/** A Google account, by the interface that Google offers beside IMAP. */
var createGmailProvider = fnUntraced(function* (account) {
	const { renewAccessToken } = account;
	const site = process.env["GMAIL_API_URL"];
	let accessToken = account.password;
	if (!site) return yield* gmailError("The address of the Gmail interface is not set");
	if (!accessToken && renewAccessToken) accessToken = yield* renewAccessToken;
	if (!accessToken) return yield* new EmailProviderError({
		cause: "No OAuth credentials provided for Gmail",
		provider: "gmail",
		isAuthError: true
	});
	const renewing = yield* make(1);
	/** Once for all requests that are refused at the same time: a refresh token may be good for one renewal. */
	const renew = (refusedToken, renewal) => renewing.withPermits(1)(gen(function* () {
		// If two requests are refused with token A, the first stores B; the second then finds B
		// instead of A and skips its renewal. A failed renewal leaves A in place, so the next in
		// line tries again.
		if (accessToken === refusedToken) accessToken = yield* renewal;
	}));
	const requestOnce = (path, query) => tryPromise({
		try: async (signal) => {
			const response = await fetch(`${site}/gmail/v1/users/me/${path}?${query.toString()}`, {
				headers: { Authorization: `Bearer ${accessToken}` },
				signal: AbortSignal.any([signal, AbortSignal.timeout(6e4)])
			});
			// A body that is not JSON becomes undefined, so the HTTP status can still be reported.
			return {
				response,
				answer: await response.json().catch(() => void 0)
			};
		},
		catch: (error) => gmailError(getErrorMessage(error))
	});
	const request = (format, path, query = {}) => gen(function* () {
		const search = new URLSearchParams(query);
		// Remembered before sending, since another request may replace the shared token meanwhile
		// and renew has to know which one was refused.
		const usedToken = accessToken;
		let { response, answer } = yield* requestOnce(path, search);
		// Renews and repeats once; a second 401 falls through to the error below.
		if (response.status === 401 && renewAccessToken) {
			yield* renew(usedToken, renewAccessToken);
			({response, answer} = yield* requestOnce(path, search));
		}
		if (!response.ok) return yield* gmailError(describeGmailError(response, answer));
		const reading = format.safeParse(answer);
		return reading.success ? reading.data : yield* gmailError(`The answer to ${path} has another form`);
	}).pipe(retryWhenTooMuch);
	// An effect, not a stored result: each run sends a new request. The run below makes creation
	// fail for an unusable account, and isAuthenticated asks again.
	const profile = request(object({ emailAddress: string() }), "profile");
	const { emailAddress } = yield* profile;
	yield* logInfo(`Authenticated with Gmail as ${emailAddress}`);
	yield* addFinalizer(() => logInfo("Gmail provider closed"));
	const listLabels = map(request(labelsFormat, "labels"), ({ labels }) => labels);
	let openLabel;
	// Tries the cheap answers first: "inbox" becomes "INBOX" and "Label_12" is taken as an id,
	// both without a request. Otherwise ids win over names, and undefined means that no label
	// fits.
	const resolveGmailLabel = fnUntraced(function* (name) {
		if (gmailSystemLabels.has(name.toUpperCase())) return name.toUpperCase();
		if (/^Label_\d+$/.test(name)) return name;
		const labels = yield* listLabels;
		return labels.find(({ id }) => id === name)?.id ?? labels.find((label) => label.name === name)?.id;
	});
	// A mail deleted since the search gives an empty list, which flat removes: [[A], [], [C]]
	// becomes [A, C]. Results can thus be fewer than the ids and must be matched by uid, not by
	// position. Any other error fails the whole batch.
	const getAll = (ids, format, concurrency, read) => forEach(ids, (id) => request(messageFormat, `messages/${encodeURIComponent(id)}`, { format }).pipe(map((message) => [read(message)]), catchIf(isGone, () => succeed([]))), { concurrency }).pipe(map((results) => results.flat()));
	return {
		isAuthenticated: match(profile, {
			onSuccess: () => true,
			onFailure: () => false
		}),
		listMailboxes: map(listLabels, (labels) => labels.flatMap(({ id, name, type }) => {
			const isShown = shownSystemLabels.has(id);
			if (!isShown && (type === "system" || gmailSystemLabels.has(id))) return [];
			return [{
				name,
				path: id,
				separator: "/",
				flags: [],
				specialUse: isShown ? id : void 0,
				subscribed: true
			}];
		})),
		// Sends nothing and checks nothing; the label is resolved only when search runs.
		openMailbox: (path) => sync(() => {
			openLabel = path;
			return "lasting";
		}),
		search: fnUntraced(function* ({ sentSince, recipients = [] }) {
			const terms = [`after:${Math.floor(sentSince.getTime() / 1e3)}`];
			const query = new URLSearchParams({ maxResults: "500" });
			if (openLabel !== void 0) {
				const labelId = yield* resolveGmailLabel(openLabel);
				// An unresolved label is searched by name, with quotes and backslashes escaped so
				// that they cannot end the quoted term early.
				if (labelId === void 0) terms.push(`label:"${openLabel.replaceAll(/["\\]/g, String.raw`\$&`)}"`);
				else query.append("labelIds", labelId);
				// Gmail leaves spam and trash out of results unless asked to include them.
				if (labelId === "SPAM" || labelId === "TRASH") query.set("includeSpamTrash", "true");
			}
			const to = recipients.map((recipient) => `to:${recipient}`).join(" OR ");
			// The brackets keep OR among the recipients: (to:ann OR to:bob) still has to meet the
			// date term.
			if (to) terms.push(recipients.length > 1 ? `(${to})` : to);
			query.set("q", terms.join(" "));
			const ids = [];
			for (;;) {
				const { messages, nextPageToken } = yield* request(listFormat, "messages", query);
				ids.push(...messages.map(({ id }) => id));
				if (nextPageToken === void 0) return ids;
				// The same page token twice would make this loop run forever.
				if (nextPageToken === query.get("pageToken")) return yield* gmailError("The list of mails does not end");
				query.set("pageToken", nextPageToken);
			}
		}),
		fetchStructureBatch: (ids) => getAll(ids, "full", 25, (message) => ({
			envelope: readEnvelope(message),
			hasPdfAttachment: hasPdfPart(message.payload),
			size: message.sizeEstimate ?? 0
		})),
		// Each answer holds a whole mail, so only 5 are loaded at a time, against 25 for
		// structures.
		fetchMessageBatch: (ids) => getAll(ids, "raw", 5, ({ id, raw = "" }) => ({
			uid: id,
			source: Buffer.from(raw, "base64url")
		}))
	};
});
function readEnvelope({ id, internalDate, payload }) {
	const read = (wanted) => payload?.headers?.find(({ name }) => name.toLowerCase() === wanted)?.value ?? "";
	// Takes the first valid date: the header, then Gmail's own time in milliseconds, then 1970. A
	// missing header reads as "", which gives an invalid date and is passed over.
	const date = [
		new Date(read("date")),
		new Date(Number(internalDate ?? NaN)),
		/* @__PURE__ */ new Date(0)
	].find((each) => !Number.isNaN(each.getTime())) ?? /* @__PURE__ */ new Date(0);
	const sender = firstPerson(parseAddressHeader(read("from"))).address;
	return {
		uid: id,
		messageId: mailMessageId(read("message-id"), date, sender, read("subject")),
		date,
		sender
	};
}
/**
 * Searches the part and all parts nested in it. "application/pdf" counts in any header, but ".pdf"
 * only in the two that describe a file, so a subject such as "bill.pdf" is no match.
 */
function hasPdfPart(part) {
	if (!part) return false;
	const { mimeType, filename, headers = [], parts = [] } = part;
	const isNamedInHead = headers.some(({ name, value }) => {
		const text = value.toLowerCase();
		const describesFile = /^content-(?:type|disposition)$/i.test(name);
		return text.includes("application/pdf") || describesFile && text.includes(".pdf");
	});
	return isPdfFile({
		type: mimeType,
		name: filename
	}) || isNamedInHead || parts.some(hasPdfPart);
}
export { createGmailProvider };

//# sourceMappingURL=gmail-provider-DtEwyv8b.js.map
