/*
 * Reads the raw bytes of a mail and reduces them to sender, recipient, subject, a vendor portal
 * link and the attached PDF files, offered as the task readMail. One parse of the mail feeds all
 * of these; attached mails are parsed only in the search for PDFs. To find the author of a
 * forwarded mail, the body becomes condensed plain text that the bundled forward parser cuts at a
 * separator or a From line. That parser then tries strict header patterns before lax ones. The
 * number and order of capture groups are the contract between the pattern lists and the code that
 * reads them.
 */
import { a as convert, n as firstPerson, r as simpleParser, t as envelopeParties } from "./mail-parties-ZqtX27nB.js";
import { t as cutText } from "./cut-text-C929P4q0.js";
import { createRequire } from "module";
import { t as isPdfFile } from "./pdf-file-Byjs-aof.js";
import { t as findVendorPortalLink } from "./receipt-portals-Dfre9lKd.js";
import { t as answerTasks } from "./answer-tasks-DA1EYY51.js";
// node_modules/email-forward-parser/dist/utils.js
/**************************************************************************
* IMPORTS
***************************************************************************/
var require = createRequire(import.meta.url);
/**************************************************************************
* INSTANCES
***************************************************************************/
var RE2Engine = detectRE2();
/**************************************************************************
* FUNCTIONS
***************************************************************************/
/**
* Detects whether the RE2 engine is available
*/
function detectRE2() {
	// Runs once at load, through the initializer of RE2Engine, so a later change of the variable
	// has no effect. Any non-empty value switches RE2 off, "0" included.
	if (process.env.EMAIL_FORWARD_PARSER_DISABLE_RE2) return null;
	try {
		// An ES module has no require of its own, so this one comes from createRequire. It must be
		// assigned above RE2Engine, because the function is hoisted but the value of the variable
		// is not. A package that is absent or fails to load throws here and leaves RegExp in use.
		return require("re2");
	} catch (_a) {
		return null;
	}
}
/**
* Builds a safe regular expression (RE2 when available, RegExp otherwise)
*/
function buildSafeRegExp(source, flags) {
	// The source may be a string or an existing regular expression. Without flags an existing one
	// keeps its own, which initRegexes relies on; flags must be passed when only the source text
	// is handed over, as buildLineRegex does.
	if (RE2Engine !== null) return flags === void 0 ? new RE2Engine(source) : new RE2Engine(source, flags);
	return flags === void 0 ? new RegExp(source) : new RegExp(source, flags);
}
/**
* Executes a regular expression on a string, in the given mode
*/
function executeRegex(regex, str, mode) {
	switch (mode) {
		case "replace": return str.replace(regex, "");
		// A split also returns the capture groups between the pieces: one group gives [before,
		// group, after], two nested groups give [before, outer, inner, after]. The index
		// arithmetic of the callers counts on this.
		case "split": return str.split(regex);
		default: return str.match(regex);
	}
}
/**
* Executes multiple regular expressions until one succeeds
*/
function loopRegexes(regexes, str, mode = "match", highestPosition = true) {
	let match = null;
	// A split that finds nothing still returns the whole string as one piece, so success starts at
	// two pieces. A failed match is null and counts as length 0.
	const minLength = mode === "split" ? 1 : 0;
	const maxLength = str.length;
	for (let i = 0; i < regexes.length; i++) {
		let regex = regexes[i];
		if (typeof regex === "string") regex = buildSafeRegExp(regex);
		const currentMatch = executeRegex(regex, str || "", mode);
		if (mode === "replace") {
			match = currentMatch;
			// A shorter string is the sign of a hit. The first pattern that removes something ends
			// the loop and the later ones are not applied; with no hit the string comes back
			// unchanged.
			if (match.length < maxLength) break;
		} else if (mode === "split" || mode === "match") {
			if (((currentMatch === null || currentMatch === void 0 ? void 0 : currentMatch.length) || 0) > minLength) {
				// By default every pattern is tried and the hit nearest to the start of the text
				// wins, not the first in the list. Both comparisons are strict, so on a tie the
				// earlier pattern stays.
				if (highestPosition === true) {
					if (!match) match = currentMatch;
					else {
						let higher = false;
						if (mode === "match") higher = match.index > currentMatch.index;
						else if (mode === "split") higher = match[0].length > currentMatch[0].length;
						if (higher) match = currentMatch;
					}
				} else {
					match = currentMatch;
					break;
				}
			}
		}
	}
	// No hit gives an empty array instead of null, so callers can test the length and read an
	// index without a crash.
	return mode === "replace" ? match || "" : match || [];
}
/**
* Reconciliates match substrings after a "split" operation
*/
function reconciliateSplitMatch(match, minSubstrings, defaultSubstrings, fnExclude = null) {
	// Joins the pieces named in defaultSubstrings, then the rest from index minSubstrings on,
	// except those that fnExclude rejects. Take [before, line, value, after, line2, value2,
	// after2] with 4, [1, 3] and a filter on index % 3 === 2: the result is line + after + line2 +
	// after2. The piece value2 at index 5 is dropped because line2 already contains it.
	let currentString = "";
	for (let i = 0; i < defaultSubstrings.length; i++) currentString += match[defaultSubstrings[i]];
	if (match.length > minSubstrings) for (let i = minSubstrings; i < match.length; i++) {
		let exclude = false;
		if (typeof fnExclude === "function") exclude = fnExclude(i);
		if (exclude === false) currentString += match[i];
	}
	return currentString;
}
/**
* Trims a string
*/
function trimString(str) {
	// Null and undefined become an empty string, so the result can be used as a string without a
	// check.
	return (str || "").trim() || "";
}
// node_modules/email-forward-parser/dist/parser.js
/**************************************************************************
* IMPORTS
***************************************************************************/
/**************************************************************************
* CONSTANTS
***************************************************************************/
var MAILBOXES_SEPARATORS = [",", ";"];
/**
 * For these keys initRegexes builds a second list, named with the suffix "_line", whose patterns
 * have an extra group around the whole match. The key original_from is not here because its
 * patterns already capture the whole line themselves.
 */
var LINE_REGEXES = [
	"separator",
	"original_subject",
	"original_subject_lax",
	"original_to",
	"original_reply_to",
	"original_cc",
	"original_date"
];
/**
 * The groups in each list are read by position. In original_from, group 1 is the line and group 2
 * the value; in original_from_lax, group 2 is the name and group 3 the address. In mailbox, two
 * groups mean name and address, one group means address only. The mailbox patterns are all
 * anchored at the start, so they tie on position and their order decides. A sentence in
 * separator_with_information has its counterpart in separator, which makes the cut, so the two
 * should change together.
 */
var REGEXES = {
	quote_line_break: /^(>+)\s?$/gm,
	quote: /^(>+)\s?/gm,
	four_spaces: /^(\ {4})\s?/gm,
	carriage_return: /\r\n/gm,
	byte_order_mark: /\uFEFF/gm,
	trailing_non_breaking_space: /\u00A0$/gm,
	non_breaking_space: /\u00A0/gm,
	subject: [
		/^Fw:(.*)/m,
		/^VS:(.*)/m,
		/^WG:(.*)/m,
		/^RV:(.*)/m,
		/^TR:(.*)/m,
		/^I:(.*)/m,
		/^FW:(.*)/m,
		/^Vs:(.*)/m,
		/^PD:(.*)/m,
		/^ENC:(.*)/m,
		/^Redir.:(.*)/m,
		/^VB:(.*)/m,
		/^VL:(.*)/m,
		/^Videresend:(.*)/m,
		/^İLT:(.*)/m,
		/^Fwd:(.*)/m
	],
	separator: [
		/^>?\s*Begin forwarded message\s?:/m,
		/^>?\s*Začátek přeposílané zprávy\s?:/m,
		/^>?\s*Start på videresendt besked\s?:/m,
		/^>?\s*Anfang der weitergeleiteten Nachricht\s?:/m,
		/^>?\s*Inicio del mensaje reenviado\s?:/m,
		/^>?\s*Välitetty viesti alkaa\s?:/m,
		/^>?\s*Début du message réexpédié\s?:/m,
		/^>?\s*Début du message transféré\s?:/m,
		/^>?\s*Započni proslijeđenu poruku\s?:/m,
		/^>?\s*Továbbított levél kezdete\s?:/m,
		/^>?\s*Inizio messaggio inoltrato\s?:/m,
		/^>?\s*Begin doorgestuurd bericht\s?:/m,
		/^>?\s*Videresendt melding\s?:/m,
		/^>?\s*Początek przekazywanej wiadomości\s?:/m,
		/^>?\s*Início da mensagem reencaminhada\s?:/m,
		/^>?\s*Início da mensagem encaminhada\s?:/m,
		/^>?\s*Începe mesajul redirecționat\s?:/m,
		/^>?\s*Начало переадресованного сообщения\s?:/m,
		/^>?\s*Začiatok preposlanej správy\s?:/m,
		/^>?\s*Vidarebefordrat mejl\s?:/m,
		/^>?\s*İleti başlangıcı\s?:/m,
		/^>?\s*Початок листа, що пересилається\s?:/m,
		/^\s*-{8,10}\s*Forwarded message\s*-{8,10}\s*/m,
		/^\s*_{32}\s*$/m,
		/^\s?Forwarded message:/m,
		/^\s?Dne\s?.+\,\s?.+\s*[\[|<].+[\]|>]\s?napsal\(a\)\s?:/m,
		/^\s?D.\s?.+\s?skrev\s?\".+\"\s*[\[|<].+[\]|>]\s?:/m,
		/^\s?Am\s?.+\s?schrieb\s?\".+\"\s*[\[|<].+[\]|>]\s?:/m,
		/^\s?On\s?.+\,\s?\".+\"\s*[\[|<].+[\]|>]\s?wrote\s?:/m,
		/^\s?El\s?.+\,\s?\".+\"\s*[\[|<].+[\]|>]\s?escribió\s?:/m,
		/^\s?Le\s?.+\,\s?«.+»\s*[\[|<].+[\]|>]\s?a écrit\s?:/m,
		/^\s?.+\s*[\[|<].+[\]|>]\s?kirjoitti\s?.+\s?:/m,
		/^\s?.+\s?időpontban\s?.+\s*[\[|<|(].+[\]|>|)]\s?ezt írta\s?:/m,
		/^\s?Il giorno\s?.+\s?\".+\"\s*[\[|<].+[\]|>]\s?ha scritto\s?:/m,
		/^\s?Op\s?.+\s?heeft\s?.+\s*[\[|<].+[\]|>]\s?geschreven\s?:/m,
		/^\s?.+\s*[\[|<].+[\]|>]\s?skrev følgende den\s?.+\s?:/m,
		/^\s?Dnia\s?.+\s?„.+”\s*[\[|<].+[\]|>]\s?napisał\s?:/m,
		/^\s?Em\s?.+\,\s?\".+\"\s*[\[|<].+[\]|>]\s?escreveu\s?:/m,
		/^\s?.+\s?пользователь\s?\".+\"\s*[\[|<].+[\]|>]\s?написал\s?:/m,
		/^\s?.+\s?používateľ\s?.+\s*\([\[|<].+[\]|>]\)\s?napísal\s?:/m,
		/^\s?Den\s?.+\s?skrev\s?\".+\"\s*[\[|<].+[\]|>]\s?följande\s?:/m,
		/^\s?\".+\"\s*[\[|<].+[\]|>]\,\s?.+\s?tarihinde şunu yazdı\s?:/m,
		/^\s*-{5,8} Přeposlaná zpráva -{5,8}\s*/m,
		/^\s*-{5,8} Videresendt meddelelse -{5,8}\s*/m,
		/^\s*-{5,10} Weitergeleitete Nachricht -{5,10}\s*/m,
		/^\s*-{5,8} Forwarded Message -{5,8}\s*/m,
		/^\s*-{5,10} Mensaje reenviado -{5,10}\s*/m,
		/^\s*-{5,10} Edelleenlähetetty viesti -{5,10}\s*/m,
		/^\s*-{5} Message transmis -{5}\s*/m,
		/^\s*-{5,8} Továbbított üzenet -{5,8}\s*/m,
		/^\s*-{5,10} Messaggio inoltrato -{5,10}\s*/m,
		/^\s*-{5,10} Doorgestuurd bericht -{5,10}\s*/m,
		/^\s*-{5,8} Videresendt melding -{5,8}\s*/m,
		/^\s*-{5} Przekazana wiadomość -{5}\s*/m,
		/^\s*-{5,8} Mensagem reencaminhada -{5,8}\s*/m,
		/^\s*-{5,10} Mensagem encaminhada -{5,10}\s*/m,
		/^\s*-{5,8} Mesaj redirecționat -{5,8}\s*/m,
		/^\s*-{5} Пересылаемое сообщение -{5}\s*/m,
		/^\s*-{5} Preposlaná správa -{5}\s*/m,
		/^\s*-{5,10} Vidarebefordrat meddelande -{5,10}\s*/m,
		/^\s*-{5} İletilmiş Mesaj -{5}\s*/m,
		/^\s*-{5} Перенаправлене повідомлення -{5}\s*/m,
		/^\s*-{8} Välitetty viesti \/ Fwd.Msg -{8}\s*/m,
		/^\s*-{8,10} Message transféré -{8,10}\s*/m,
		/^\s*-{8} Proslijeđena poruka -{8}\s*/m,
		/^\s*-{8} Messaggio Inoltrato -{8}\s*/m,
		/^\s*-{3} Treść przekazanej wiadomości -{3}\s*/m,
		/^\s*-{8} Перенаправленное сообщение -{8}\s*/m,
		/^\s*-{8} Preposlaná správa --- Forwarded Message -{8}\s*/m,
		/^\s*-{8} İletilen İleti -{8}\s*/m,
		/^\s*-{8} Переслане повідомлення -{8}\s*/m,
		/^\s*-{9,10} メッセージを転送 -{9,10}\s*/m,
		/^\s*-{9,10} Wiadomość przesłana dalej -{9,10}\s*/m,
		/^>?\s*-{10} Original Message -{10}\s*/m
	],
	separator_with_information: [
		/^\s?Dne\s?(?<date>.+)\,\s?(?<from_name>.+)\s*[\[|<](?<from_address>.+)[\]|>]\s?napsal\(a\)\s?:/m,
		/^\s?D.\s?(?<date>.+)\s?skrev\s?\"(?<from_name>.+)\"\s*[\[|<](?<from_address>.+)[\]|>]\s?:/m,
		/^\s?Am\s?(?<date>.+)\s?schrieb\s?\"(?<from_name>.+)\"\s*[\[|<](?<from_address>.+)[\]|>]\s?:/m,
		/^\s?On\s?(?<date>.+)\,\s?\"(?<from_name>.+)\"\s*[\[|<](?<from_address>.+)[\]|>]\s?wrote\s?:/m,
		/^\s?El\s?(?<date>.+)\,\s?\"(?<from_name>.+)\"\s*[\[|<](?<from_address>.+)[\]|>]\s?escribió\s?:/m,
		/^\s?Le\s?(?<date>.+)\,\s?«(?<from_name>.+)»\s*[\[|<](?<from_address>.+)[\]|>]\s?a écrit\s?:/m,
		/^\s?(?<from_name>.+)\s*[\[|<](?<from_address>.+)[\]|>]\s?kirjoitti\s?(?<date>.+)\s?:/m,
		/^\s?(?<date>.+)\s?időpontban\s?(?<from_name>.+)\s*[\[|<|(](?<from_address>.+)[\]|>|)]\s?ezt írta\s?:/m,
		/^\s?Il giorno\s?(?<date>.+)\s?\"(?<from_name>.+)\"\s*[\[|<](?<from_address>.+)[\]|>]\s?ha scritto\s?:/m,
		/^\s?Op\s?(?<date>.+)\s?heeft\s?(?<from_name>.+)\s*[\[|<](?<from_address>.+)[\]|>]\s?geschreven\s?:/m,
		/^\s?(?<from_name>.+)\s*[\[|<](?<from_address>.+)[\]|>]\s?skrev følgende den\s?(?<date>.+)\s?:/m,
		/^\s?Dnia\s?(?<date>.+)\s?„(?<from_name>.+)”\s*[\[|<](?<from_address>.+)[\]|>]\s?napisał\s?:/m,
		/^\s?Em\s?(?<date>.+)\,\s?\"(?<from_name>.+)\"\s*[\[|<](?<from_address>.+)[\]|>]\s?escreveu\s?:/m,
		/^\s?(?<date>.+)\s?пользователь\s?\"(?<from_name>.+)\"\s*[\[|<](?<from_address>.+)[\]|>]\s?написал\s?:/m,
		/^\s?(?<date>.+)\s?používateľ\s?(?<from_name>.+)\s*\([\[|<](?<from_address>.+)[\]|>]\)\s?napísal\s?:/m,
		/^\s?Den\s?(?<date>.+)\s?skrev\s?\"(?<from_name>.+)\"\s*[\[|<](?<from_address>.+)[\]|>]\s?följande\s?:/m,
		/^\s?\"(?<from_name>.+)\"\s*[\[|<](?<from_address>.+)[\]|>]\,\s?(?<date>.+)\s?tarihinde şunu yazdı\s?:/m
	],
	original_subject: [
		/^\*?Subject\s?:\*?(.+)/im,
		/^Předmět\s?:(.+)/im,
		/^Emne\s?:(.+)/im,
		/^Betreff\s?:(.+)/im,
		/^Asunto\s?:(.+)/im,
		/^Aihe\s?:(.+)/im,
		/^Objet\s?:(.+)/im,
		/^Predmet\s?:(.+)/im,
		/^Tárgy\s?:(.+)/im,
		/^Oggetto\s?:(.+)/im,
		/^Onderwerp\s?:(.+)/im,
		/^Temat\s?:(.+)/im,
		/^Assunto\s?:(.+)/im,
		/^Subiectul\s?:(.+)/im,
		/^Тема\s?:(.+)/im,
		/^Ämne\s?:(.+)/im,
		/^Konu\s?:(.+)/im,
		/^Sujet\s?:(.+)/im,
		/^Naslov\s?:(.+)/im,
		/^件名：(.+)/im
	],
	original_subject_lax: [
		/Subject\s?:(.+)/i,
		/Emne\s?:(.+)/i,
		/Předmět\s?:(.+)/i,
		/Betreff\s?:(.+)/i,
		/Asunto\s?:(.+)/i,
		/Aihe\s?:(.+)/i,
		/Objet\s?:(.+)/i,
		/Tárgy\s?:(.+)/i,
		/Oggetto\s?:(.+)/i,
		/Onderwerp\s?:(.+)/i,
		/Assunto\s?:?(.+)/i,
		/Temat\s?:(.+)/i,
		/Subiect\s?:(.+)/i,
		/Тема\s?:(.+)/i,
		/Predmet\s?:(.+)/i,
		/Ämne\s?:(.+)/i,
		/Konu\s?:(.+)/i
	],
	original_from: [
		/^(\*?\s*From\s?:\*?(.+))$/m,
		/^(\s*Od\s?:(.+))$/m,
		/^(\s*Fra\s?:(.+))$/m,
		/^(\s*Von\s?:(.+))$/m,
		/^(\s*De\s?:(.+))$/m,
		/^(\s*Lähettäjä\s?:(.+))$/m,
		/^(\s*Šalje\s?:(.+))$/m,
		/^(\s*Feladó\s?:(.+))$/m,
		/^(\s*Da\s?:(.+))$/m,
		/^(\s*Van\s?:(.+))$/m,
		/^(\s*Expeditorul\s?:(.+))$/m,
		/^(\s*Отправитель\s?:(.+))$/m,
		/^(\s*Från\s?:(.+))$/m,
		/^(\s*Kimden\s?:(.+))$/m,
		/^(\s*Від кого\s?:(.+))$/m,
		/^(\s*Saatja\s?:(.+))$/m,
		/^(\s*De la\s?:(.+))$/m,
		/^(\s*Gönderen\s?:(.+))$/m,
		/^(\s*От\s?:(.+))$/m,
		/^(\s*Від\s?:(.+))$/m,
		/^(\s*Mittente\s?:(.+))$/m,
		/^(\s*Nadawca\s?:(.+))$/m,
		/^(\s*de la\s?:(.+))$/m,
		/^(\s*送信元：(.+))$/m
	],
	original_from_lax: [
		/(\s*From\s?:(.+?)\s?\n?\s*[\[|<](.+?)[\]|>])/,
		/(\s*Od\s?:(.+?)\s?\n?\s*[\[|<](.+?)[\]|>])/,
		/(\s*Fra\s?:(.+?)\s?\n?\s*[\[|<](.+?)[\]|>])/,
		/(\s*Von\s?:(.+?)\s?\n?\s*[\[|<](.+?)[\]|>])/,
		/(\s*De\s?:(.+?)\s?\n?\s*[\[|<](.+?)[\]|>])/,
		/(\s*Lähettäjä\s?:(.+?)\s?\n?\s*[\[|<](.+?)[\]|>])/,
		/(\s*Feladó\s?:(.+?)\s?\n?\s*[\[|<](.+?)[\]|>])/,
		/(\s*Da\s?:(.+?)\s?\n?\s*[\[|<](.+?)[\]|>])/,
		/(\s*Van\s?:(.+?)\s?\n?\s*[\[|<](.+?)[\]|>])/,
		/(\s*De la\s?:(.+?)\s?\n?\s*[\[|<](.+?)[\]|>])/,
		/(\s*От\s?:(.+?)\s?\n?\s*[\[|<](.+?)[\]|>])/,
		/(\s*Från\s?:(.+?)\s?\n?\s*[\[|<](.+?)[\]|>])/,
		/(\s*Kimden\s?:(.+?)\s?\n?\s*[\[|<](.+?)[\]|>])/,
		/(\s*Від\s?:(.+?)\s?\n?\s*[\[|<](.+?)[\]|>])/
	],
	original_to: [
		/^\*?\s*To\s?:\*?(.+)$/m,
		/^\s*Komu\s?:(.+)$/m,
		/^\s*Til\s?:(.+)$/m,
		/^\s*An\s?:(.+)$/m,
		/^\s*Para\s?:(.+)$/m,
		/^\s*Vastaanottaja\s?:(.+)$/m,
		/^\s*À\s?:(.+)$/m,
		/^\s*Prima\s?:(.+)$/m,
		/^\s*Címzett\s?:(.+)$/m,
		/^\s*A\s?:(.+)$/m,
		/^\s*Aan\s?:(.+)$/m,
		/^\s*Do\s?:(.+)$/m,
		/^\s*Destinatarul\s?:(.+)$/m,
		/^\s*Кому\s?:(.+)$/m,
		/^\s*Pre\s?:(.+)$/m,
		/^\s*Till\s?:(.+)$/m,
		/^\s*Kime\s?:(.+)$/m,
		/^\s*Pour\s?:(.+)$/m,
		/^\s*Adresat\s?:(.+)$/m,
		/^\s*送信先：(.+)$/m
	],
	original_to_lax: [
		/\s*To\s?:(.+)$/m,
		/\s*Komu\s?:(.+)$/m,
		/\s*Til\s?:(.+)$/m,
		/\s*An\s?:(.+)$/m,
		/\s*Para\s?:(.+)$/m,
		/\s*Vastaanottaja\s?:(.+)$/m,
		/\s*À\s?:(.+)$/m,
		/\s*Címzett\s?:(.+)$/m,
		/\s*A\s?:(.+)$/m,
		/\s*Aan\s?:(.+)$/m,
		/\s*Do\s?:(.+)$/m,
		/\s*Către\s?:(.+)$/m,
		/\s*Кому\s?:(.+)$/m,
		/\s*Till\s?:(.+)$/m,
		/\s*Kime\s?:(.+)$/m
	],
	original_reply_to: [
		/^\s*Reply-To\s?:(.+)$/m,
		/^\s*Odgovori na\s?:(.+)$/m,
		/^\s*Odpověď na\s?:(.+)$/m,
		/^\s*Svar til\s?:(.+)$/m,
		/^\s*Antwoord aan\s?:(.+)$/m,
		/^\s*Vastaus\s?:(.+)$/m,
		/^\s*Répondre à\s?:(.+)$/m,
		/^\s*Antwort an\s?:(.+)$/m,
		/^\s*Válaszcím\s?:(.+)$/m,
		/^\s*Rispondi a\s?:(.+)$/m,
		/^\s*Svar til\s?:(.+)$/m,
		/^\s*Odpowiedź-do\s?:(.+)$/m,
		/^\s*Responder A\s?:(.+)$/m,
		/^\s*Responder a\s?:(.+)$/m,
		/^\s*Răspuns către\s?:(.+)$/m,
		/^\s*Ответ-Кому\s?:(.+)$/m,
		/^\s*Odpovedať-Pre\s?:(.+)$/m,
		/^\s*Svara till\s?:(.+)$/m,
		/^\s*Yanıt Adresi\s?:(.+)$/m,
		/^\s*Кому відповісти\s?:(.+)$/m
	],
	original_cc: [
		/^\*?\s*Cc\s?:\*?(.+)$/m,
		/^\s*CC\s?:(.+)$/m,
		/^\s*Kopie\s?:(.+)$/m,
		/^\s*Kopio\s?:(.+)$/m,
		/^\s*Másolat\s?:(.+)$/m,
		/^\s*Kopi\s?:(.+)$/m,
		/^\s*Dw\s?:(.+)$/m,
		/^\s*Копия\s?:(.+)$/m,
		/^\s*Kopia\s?:(.+)$/m,
		/^\s*Bilgi\s?:(.+)$/m,
		/^\s*Копія\s?:(.+)$/m,
		/^\s*Másolatot kap\s?:(.+)$/m,
		/^\s*Kópia\s?:(.+)$/m,
		/^\s*DW\s?:(.+)$/m,
		/^\s*Kopie \(CC\)\s?:(.+)$/m,
		/^\s*Copie à\s?:(.+)$/m,
		/^\s*CC：(.+)$/m
	],
	original_cc_lax: [
		/\s*Cc\s?:(.+)$/m,
		/\s*CC\s?:(.+)$/m,
		/\s*Kopie\s?:(.+)$/m,
		/\s*Kopio\s?:(.+)$/m,
		/\s*Másolat\s?:(.+)$/m,
		/\s*Kopi\s?:(.+)$/m,
		/\s*Dw\s?(.+)$/m,
		/\s*Копия\s?:(.+)$/m,
		/\s*Kópia\s?:(.+)$/m,
		/\s*Kopia\s?:(.+)$/m,
		/\s*Копія\s?:(.+)$/m
	],
	original_date: [
		/^\s*Date\s?:(.+)$/m,
		/^\s*Datum\s?:(.+)$/m,
		/^\s*Dato\s?:(.+)$/m,
		/^\s*Envoyé\s?:(.+)$/m,
		/^\s*Fecha\s?:(.+)$/m,
		/^\s*Päivämäärä\s?:(.+)$/m,
		/^\s*Dátum\s?:(.+)$/m,
		/^\s*Data\s?:(.+)$/m,
		/^\s*Dată\s?:(.+)$/m,
		/^\s*Дата\s?:(.+)$/m,
		/^\s*Tarih\s?:(.+)$/m,
		/^\*?\s*Sent\s?:\*?(.+)$/m,
		/^\s*Päiväys\s?:(.+)$/m,
		/^\s*日付：(.+)$/m
	],
	original_date_lax: [
		/\s*Datum\s?:(.+)$/m,
		/\s*Sendt\s?:(.+)$/m,
		/\s*Gesendet\s?:(.+)$/m,
		/\s*Sent\s?:(.+)$/m,
		/\s*Enviado\s?:(.+)$/m,
		/\s*Envoyé\s?:(.+)$/m,
		/\s*Lähetetty\s?:(.+)$/m,
		/\s*Elküldve\s?:(.+)$/m,
		/\s*Inviato\s?:(.+)$/m,
		/\s*Verzonden\s?:(.+)$/m,
		/\s*Wysłano\s?:(.+)$/m,
		/\s*Trimis\s?:(.+)$/m,
		/\s*Отправлено\s?:(.+)$/m,
		/\s*Odoslané\s?:(.+)$/m,
		/\s*Skickat\s?:(.+)$/m,
		/\s*Gönderilen\s?:(.+)$/m,
		/\s*Відправлено\s?:(.+)$/m
	],
	mailbox: [
		/^\s?\n?\s*<.+?<mailto\:(.+?)>>/,
		/^(.+?)\s?\n?\s*<.+?<mailto\:(.+?)>>/,
		/^(.+?)\s?\n?\s*[\[|<]mailto\:(.+?)[\]|>]/,
		/^\'(.+?)\'\s?\n?\s*[\[|<](.+?)[\]|>]/,
		/^\"\'(.+?)\'\"\s?\n?\s*[\[|<](.+?)[\]|>]/,
		/^\"(.+?)\"\s?\n?\s*[\[|<](.+?)[\]|>]/,
		/^([^,;]+?)\s?\n?\s*[\[|<](.+?)[\]|>]/,
		/^(.?)\s?\n?\s*[\[|<](.+?)[\]|>]/,
		/^([^\s@]+@[^\s@]+\.[^\s@,]+)/,
		/^([^;].+?)\s?\n?\s*[\[|<](.+?)[\]|>]/
	],
	mailbox_address: [/^(([^\s@]+)@([^\s@]+)\.([^\s@]+))$/]
};
/**************************************************************************
* PARSER
***************************************************************************/
/**
* Parser
*/
var Parser = class {
	/**
	* Constructor
	*/
	constructor() {
		// The object must exist before initRegexes fills it. The parse methods only read from it,
		// so one instance can serve several mails.
		this.regexes = {};
		this.initRegexes();
	}
	/**
	* Parses the subject part of the email
	*/
	parseSubject(subject) {
		// Null means that no forward prefix was found, while an empty string means a prefix with
		// nothing behind it. "Fwd: Lunch" gives "Lunch", "Fwd:" gives "" and "Re: Lunch" gives
		// null. Upper and lower case count: "Fwd:" is in the list, "fwd:" is not.
		const match = loopRegexes(this.regexes.subject, subject);
		if ((match === null || match === void 0 ? void 0 : match.length) > 1) return trimString(match[1]) || "";
		return null;
	}
	/**
	* Parses the body part of the email
	*/
	parseBody(body, forwarded = false) {
		// Later steps look for "\n\n" as the blank line between headers and body, so line ends are
		// unified first.
		let cleanBody = body.replace(this.regexes.carriage_return, "\n");
		cleanBody = cleanBody.replace(this.regexes.byte_order_mark, "");
		// Must run before the next step, which turns the remaining non-breaking spaces into plain
		// ones and would leave nothing for this pattern to find at the line ends.
		cleanBody = cleanBody.replace(this.regexes.trailing_non_breaking_space, "");
		cleanBody = cleanBody.replace(this.regexes.non_breaking_space, " ");
		let match = loopRegexes(this.regexes.separator_line, cleanBody, "split");
		// The wrapped separator has one group, so a hit gives [before, separator, after] and more
		// for each further separator. Everything from index 2 on is kept, so a forward inside the
		// forward stays in the text, including its own separator.
		if ((match === null || match === void 0 ? void 0 : match.length) > 2) {
			const email = reconciliateSplitMatch(match, 3, [2]);
			return {
				body: cleanBody,
				message: trimString(match[0]),
				email: trimString(email)
			};
		}
		// Without a separator, a From line may mark the start, but only if the caller already
		// knows that the mail is forwarded. Otherwise a From line quoted in an ordinary mail would
		// count as a forward.
		if (forwarded === true) {
			match = loopRegexes(this.regexes.original_from, cleanBody, "split");
			if ((match === null || match === void 0 ? void 0 : match.length) > 3) {
				// The From line itself (index 1) belongs to the result because parseOriginalFrom
				// needs it. Index 2 repeats its value and is skipped, as are 5, 8 and so on.
				const email = reconciliateSplitMatch(match, 4, [1, 3], (index) => {
					return index % 3 === 2;
				});
				return {
					body: cleanBody,
					message: trimString(match[0]),
					email: trimString(email)
				};
			}
		}
		// An empty object leaves email undefined, which read takes as nothing found.
		return {};
	}
	/**
	* Parses the original forwarded email
	*/
	parseOriginalEmail(text, body) {
		let cleanText = text.replace(this.regexes.byte_order_mark, "");
		// Lines with only quote signs must be emptied before the quote signs are stripped
		// elsewhere, because the quote pattern also takes a following white space, even a line
		// break. In this order ">Date: x\n>\n>Hello" becomes "Date: x\n\nHello"; in the other
		// order the blank line is lost, and with it the border between headers and body.
		cleanText = cleanText.replace(this.regexes.quote_line_break, "");
		cleanText = cleanText.replace(this.regexes.quote, "");
		cleanText = cleanText.replace(this.regexes.four_spaces, "");
		// Sender and date also get the uncut body. A separator such as "On ... wrote:" holds both,
		// but parseBody has removed it from the text.
		return {
			body: this.parseOriginalBody(cleanText),
			from: this.parseOriginalFrom(cleanText, body),
			to: this.parseOriginalTo(cleanText),
			cc: this.parseOriginalCc(cleanText),
			subject: this.parseOriginalSubject(cleanText),
			date: this.parseOriginalDate(cleanText, body)
		};
	}
	/**
	* Initializes regexes
	*/
	initRegexes() {
		const regexesMap = this.regexes;
		for (const key in REGEXES) {
			const keyLine = `${key}_line`;
			const entry = REGEXES[key];
			if (Array.isArray(entry)) {
				const built = [];
				const builtLine = [];
				for (let i = 0; i < entry.length; i++) {
					const regex = entry[i];
					// The wrapped patterns serve the splits, the plain ones the matches and
					// replacements. Both lists keep the order of the source list, which decides
					// ties.
					if (LINE_REGEXES.includes(key)) {
						const regexLine = this.buildLineRegex(regex);
						builtLine.push(regexLine);
					}
					built.push(buildSafeRegExp(regex));
				}
				regexesMap[key] = built;
				if (LINE_REGEXES.includes(key)) regexesMap[keyLine] = builtLine;
			} else {
				const single = entry;
				if (LINE_REGEXES.includes(key)) regexesMap[keyLine] = this.buildLineRegex(single);
				regexesMap[key] = buildSafeRegExp(single);
			}
		}
	}
	/**
	* Builds 'line' alternative regex
	*/
	buildLineRegex(regex) {
		// The new group becomes group 1 and moves the groups of the pattern up by one, so in a
		// split the whole line comes before its value. Flags are passed on because the source text
		// does not carry them.
		return buildSafeRegExp(`(${regex.source})`, regex.flags);
	}
	/**
	* Parses the body part
	*/
	parseOriginalBody(text) {
		var _a;
		let match = null;
		// The header that is directly followed by a blank line is the last one, and the body
		// starts there. For "Subject: Hi\nDate: Mon\n\nHello" the subject fails, as its piece 3
		// begins with "\nDate", and the date succeeds with "\n\nHello".
		const lineRegexes = [
			this.regexes.original_subject_line,
			this.regexes.original_cc_line,
			this.regexes.original_to_line,
			this.regexes.original_reply_to_line,
			this.regexes.original_date_line
		];
		for (let i = 0; i < lineRegexes.length; i++) {
			match = loopRegexes(lineRegexes[i], text, "split");
			if ((match === null || match === void 0 ? void 0 : match.length) > 2 && ((_a = match[3]) === null || _a === void 0 ? void 0 : _a.startsWith("\n\n"))) return trimString(reconciliateSplitMatch(match, 4, [3], (index) => {
				return index % 3 === 2;
			}));
		}
		// No header stands before a blank line, so everything after the first subject is taken as
		// the body, including any headers that follow it.
		match = loopRegexes([].concat(this.regexes.original_subject_line, this.regexes.original_subject_lax_line), text, "split");
		if ((match === null || match === void 0 ? void 0 : match.length) > 3) return trimString(reconciliateSplitMatch(match, 4, [3], (index) => {
			return index % 3 === 2;
		}));
		// Without any subject the text is returned whole, headers included.
		return text;
	}
	/**
	* Parses the author (From)
	*/
	parseOriginalFrom(text, body) {
		var _a, _b;
		let address = null;
		let name = null;
		// The result may be null, one mailbox or an array, hence the two checks below; of several
		// authors the first counts. A name without an address is enough to end the search here.
		const author = this.parseMailbox(this.regexes.original_from, text);
		if (!Array.isArray(author) && ((author === null || author === void 0 ? void 0 : author.address) || (author === null || author === void 0 ? void 0 : author.name))) return author;
		if (Array.isArray(author) && (((_a = author[0]) === null || _a === void 0 ? void 0 : _a.address) || ((_b = author[0]) === null || _b === void 0 ? void 0 : _b.name))) return author[0];
		let match = loopRegexes(this.regexes.separator_with_information, body);
		// Length 4 is the whole match plus the three named groups: date, name and address. Their
		// order differs between languages, so they are read by name.
		if ((match === null || match === void 0 ? void 0 : match.length) === 4 && match.groups) {
			address = match.groups.from_address;
			name = match.groups.from_name;
			return this.prepareMailbox(address, name);
		}
		// The lax patterns are not anchored to a line start and allow a line break before the
		// bracketed address. They come last because they can also hit in running text.
		match = loopRegexes(this.regexes.original_from_lax, text);
		if ((match === null || match === void 0 ? void 0 : match.length) > 1) {
			address = match[3];
			name = match[2];
			return this.prepareMailbox(address, name);
		}
		// Both values are still null here, so the caller gets a mailbox with empty fields instead
		// of null.
		return this.prepareMailbox(address, name);
	}
	/**
	* Parses the primary recipient(s) (To)
	*/
	parseOriginalTo(text) {
		const recipients = this.parseMailbox(this.regexes.original_to, text, true);
		if (Array.isArray(recipients) && recipients.length > 0) return recipients;
		// The lax recipient patterns match in the middle of a line, so a subject that contains
		// "To:" would pass for a recipient. Subject, date and Cc are therefore taken out first;
		// each call removes one hit.
		let cleanText = loopRegexes(this.regexes.original_subject_lax, text, "replace");
		cleanText = loopRegexes(this.regexes.original_date_lax, cleanText, "replace");
		cleanText = loopRegexes(this.regexes.original_cc_lax, cleanText, "replace");
		return this.parseMailbox(this.regexes.original_to_lax, cleanText, true);
	}
	/**
	* Parses the carbon-copy recipient(s) (Cc)
	*/
	parseOriginalCc(text) {
		const recipients = this.parseMailbox(this.regexes.original_cc, text, true);
		if (Array.isArray(recipients) && recipients.length > 0) return recipients;
		// The lax Cc patterns are not anchored either, so subject and date are removed before they
		// run.
		let cleanText = loopRegexes(this.regexes.original_subject_lax, text, "replace");
		cleanText = loopRegexes(this.regexes.original_date_lax, cleanText, "replace");
		return this.parseMailbox(this.regexes.original_cc_lax, cleanText, true);
	}
	/**
	* Parses mailboxes(s)
	*/
	parseMailbox(regexes, text, forceArray = false) {
		const match = loopRegexes(regexes, text);
		if ((match === null || match === void 0 ? void 0 : match.length) > 0) {
			// The last group is the header value in every list passed here, whether the pattern
			// has one group or two.
			let mailboxesLine = trimString(match[match.length - 1]);
			if (mailboxesLine) {
				const mailboxes = [];
				// Takes one mailbox from the front in each pass. With A1 and A2 for two addresses,
				// "Ann <A1>, Bob <A2>" yields Ann, leaves ", Bob <A2>", loses the comma and yields
				// Bob. The loop ends because a match is non-empty and gets removed, and a rest
				// without a match is used up at once.
				while (mailboxesLine) {
					const mailboxMatch = loopRegexes(this.regexes.mailbox, mailboxesLine);
					if ((mailboxMatch === null || mailboxMatch === void 0 ? void 0 : mailboxMatch.length) > 0) {
						let address = null;
						let name = null;
						// Length 3 is the whole match plus name and address. The patterns with a
						// single group deliver the address alone.
						if (mailboxMatch.length === 3) {
							address = mailboxMatch[2];
							name = mailboxMatch[1];
						} else address = mailboxMatch[1];
						mailboxes.push(this.prepareMailbox(address, name));
						mailboxesLine = trimString(mailboxesLine.replace(mailboxMatch[0], ""));
						if (mailboxesLine) for (let i = 0; i < MAILBOXES_SEPARATORS.length; i++) {
							const separator = MAILBOXES_SEPARATORS[i];
							if (mailboxesLine[0] === separator) {
								mailboxesLine = trimString(mailboxesLine.substring(1));
								break;
							}
						}
					} else {
						// What no pattern recognizes goes in as an address; prepareMailbox then
						// turns it into a name if it does not look like one.
						mailboxes.push(this.prepareMailbox(mailboxesLine, null));
						mailboxesLine = "";
					}
				}
				if (mailboxes.length > 1) return mailboxes;
				// With forceArray the result is an array in every case, empty if nothing was
				// found. Without it, callers must expect null, a single mailbox or an array.
				return forceArray === true ? mailboxes : mailboxes[0];
			}
		}
		return forceArray === true ? [] : null;
	}
	/**
	* Parses the subject part
	*/
	parseOriginalSubject(text) {
		// Gives the trimmed text of the strict header, else that of the lax one, else null.
		let match = loopRegexes(this.regexes.original_subject, text);
		if ((match === null || match === void 0 ? void 0 : match.length) > 0) return trimString(match[1]);
		match = loopRegexes(this.regexes.original_subject_lax, text);
		if ((match === null || match === void 0 ? void 0 : match.length) > 0) return trimString(match[1]);
		return null;
	}
	/**
	* Parses the date part
	*/
	parseOriginalDate(text, body) {
		let match = loopRegexes(this.regexes.original_date, text);
		if ((match === null || match === void 0 ? void 0 : match.length) > 0) return trimString(match[1]);
		// The date may stand in the separator sentence, which only the uncut body still has. The
		// result is the text as written, not a Date.
		match = loopRegexes(this.regexes.separator_with_information, body);
		if ((match === null || match === void 0 ? void 0 : match.length) === 4 && match.groups) return trimString(match.groups.date);
		// The lax date patterns hit anywhere in a line, so a subject with "Sent:" in it is removed
		// first.
		const cleanText = loopRegexes(this.regexes.original_subject_lax, text, "replace");
		match = loopRegexes(this.regexes.original_date_lax, cleanText);
		if ((match === null || match === void 0 ? void 0 : match.length) > 0) return trimString(match[1]);
		return null;
	}
	/**
	* Prepares mailbox
	*/
	prepareMailbox(address, name) {
		let trimmedAddress = trimString(address);
		let trimmedName = trimString(name);
		// Something that is not an address becomes the name and replaces the name that was given.
		// The address "Sales team" with no name gives address null and name "Sales team".
		if ((loopRegexes(this.regexes.mailbox_address, trimmedAddress) || []).length === 0) {
			trimmedName = trimmedAddress;
			trimmedAddress = null;
		}
		trimmedAddress = trimmedAddress || null;
		trimmedName = trimmedName || null;
		// Empty strings have become null by now. A name that only repeats the address is dropped.
		return {
			address: trimmedAddress,
			name: trimmedAddress !== trimmedName ? trimmedName : null
		};
	}
};
// node_modules/email-forward-parser/dist/index.js
/**************************************************************************
* IMPORTS
***************************************************************************/
/**************************************************************************
* EMAIL FORWARD PARSER
***************************************************************************/
/**
* EmailForwardParser
* @class
*/
var EmailForwardParser = class {
	/**
	* Constructor
	*/
	constructor() {
		// Compiles all pattern lists, so reusing one instance for several reads saves that work.
		this.parser = new Parser();
	}
	/**
	* Attempts to parse a forwarded email
	*/
	read(body, subject = null) {
		var _a, _b;
		let parsedSubject = null;
		let parsedEmail = {};
		let parsedResult = {};
		if (subject) parsedSubject = this.parser.parseSubject(subject);
		// The test is for null and not for a falsy value, so a bare "Fwd:" with the parsed subject
		// "" still counts as forwarded.
		let forwarded = subject && parsedSubject !== null && true || false;
		// A subject without a forward prefix ends the search: the body is not looked at. With no
		// subject, the body alone decides, through a separator.
		if (!subject || forwarded) {
			parsedResult = this.parser.parseBody(body, forwarded);
			if (parsedResult.email) {
				forwarded = true;
				parsedEmail = this.parser.parseOriginalEmail(parsedResult.email, parsedResult.body);
			}
		}
		// The field from is an object even if nothing was parsed, so callers can destructure it;
		// its fields are then undefined. A forward prefix alone sets forwarded to true, with or
		// without a recognizable original.
		return {
			forwarded,
			message: parsedResult.message || null,
			email: {
				body: parsedEmail.body,
				from: {
					address: (_a = parsedEmail.from) === null || _a === void 0 ? void 0 : _a.address,
					name: (_b = parsedEmail.from) === null || _b === void 0 ? void 0 : _b.name
				},
				to: parsedEmail.to,
				cc: parsedEmail.cc,
				subject: parsedSubject || parsedEmail.subject,
				date: parsedEmail.date
			}
		};
	}
};
// main/mail/forwarded-mail.ts
/** Beside the subjects that the parser knows in many languages. */
var forwardMarkers = /forwarded message ?:|-{5,10}\s*forwarded message\s*-{5,10}|anfang der weitergeleiteten nachricht ?:|weitergeleitete nachricht/i;
/** The head of a forwarded mail stands near the beginning. */
var maxLength = {
	text: 2e4,
	html: 2e5
};
/** The parser takes minutes for a text that is long or mostly white space. */
var condense = (text) => text.slice(0, maxLength.html).replaceAll(/[^\S\n]+/g, " ").replaceAll(/ ?\n ?/g, "\n").replaceAll(/\n(?:[> ]*\n){2,}/g, "\n\n").slice(0, maxLength.text);
/**
 * Plain text wins over HTML, and a mail with neither gives an empty string. The parse options skip
 * the conversion from HTML, so a mail with only HTML is converted here.
 */
function mailBodyText({ text, html }) {
	if (text) return text;
	if (!html) return "";
	// Word wrap is off because the header patterns work line by line and a wrapped From line would
	// lose its address. Link targets are left out, since brackets after a text would look like an
	// address to the mailbox patterns.
	return convert(html.slice(0, maxLength.html), {
		limits: { maxDepth: 500 },
		wordwrap: false,
		preserveNewlines: true,
		selectors: [{
			selector: "a",
			options: { ignoreHref: true }
		}, {
			selector: "img",
			format: "skip"
		}]
	});
}
/** Who wrote a mail that somebody else has forwarded. */
function forwardedMailSender(mail) {
	// Condensing reduces runs of spaces to one and several blank or quote-only lines to a single
	// blank line, so "a\n\n\nb" becomes "a\n\nb". The blank line that ends the headers survives
	// this.
	const text = condense(mailBodyText(mail));
	if (!text) return void 0;
	const parser = new EmailForwardParser();
	// Reading an empty body makes the answer depend on the subject alone. A mail passes if either
	// its text has a marker or its subject a forward prefix; a missing subject counts as no
	// prefix.
	if (!forwardMarkers.test(text) && !parser.read("", mail.subject ?? "").forwarded) return void 0;
	// The made-up subject "Fwd: " parses to "" and so sets forwarded, which allows the search for
	// a From line when no separator is found. With the real subject, a mail recognized only by its
	// text could be turned away unread.
	const { name, address } = parser.read(text, "Fwd: ").email.from;
	return address ? {
		name: name ?? "",
		address
	} : void 0;
}
// main/mail/read-mail.ts
var parse = (source) => simpleParser(source, {
	checksumAlgo: false,
	maxChildNodes: 1e4,
	skipHtmlToText: true,
	skipTextToHtml: true,
	skipImageLinks: true
});
/** Nobody reads more of a name or a subject, and every member's device keeps it. */
var maxTextLength = 500;
/**
 * One limit for names, addresses, subjects and file names; the callers replace a missing subject
 * or file name beforehand or leave it out.
 */
var shorten = (text) => cutText(text, maxTextLength);
var shortenPerson = ({ name, address }) => ({
	name: shorten(name),
	address: shorten(address)
});
/** Mails in mails in mails may be made without end. */
var maxDepth = 5;
/** Also of the mails that are attached to it. */
async function findPdfs({ attachments }, depth = 0) {
	// Attachments are handled in parallel, but the results keep their order. If one attached mail
	// fails to parse, the whole search rejects, and readMail with it. Entries without content are
	// dropped at the end.
	return (await Promise.all(attachments.map(async (attachment) => {
		const { filename, contentType, content } = attachment;
		if (isPdfFile({
			type: contentType,
			name: filename
		})) return [{
			filename: filename && shorten(filename),
			content
		}];
		// The mail itself has depth 0. At depth 5 PDFs are still collected, but mails attached
		// there are no longer opened.
		if (contentType !== "message/rfc822" || depth === maxDepth) return [];
		return findPdfs(await parse(content), depth + 1);
	}))).flat().filter(({ content }) => content.length > 0);
}
async function readMail(source) {
	// The source may be a view on part of a larger buffer, so offset and length must go along; the
	// buffer alone would bring in foreign bytes. The memory is shared, not copied.
	const mail = await parse(Buffer.from(source.buffer, source.byteOffset, source.byteLength));
	// Sender, subject and link come from the outer mail only; attached mails contribute nothing
	// but PDFs.
	return {
		metadata: mailMetadata(mail),
		receiptLink: findVendorPortalLink(mail),
		pdfs: await findPdfs(mail)
	};
}
function mailMetadata(mail) {
	// Undefined for a mail that is not forwarded or whose original author has no recognizable
	// address. The envelope sender then stays in from.
	const original = forwardedMailSender(mail);
	const { from, to } = envelopeParties(mail);
	// For a forward, from is the original author and forwardedBy the person who sent it on.
	// Otherwise the spread of undefined adds nothing and the key forwardedBy is absent. The
	// subject is that of the mail itself, with its forward prefix.
	return {
		from: shortenPerson(original ?? from),
		...original && { forwardedBy: shortenPerson(firstPerson(mail.from)) },
		to: { address: shorten(to.address) },
		subject: shorten(mail.subject ?? "")
	};
}
// main/mail/mail-thread.ts
answerTasks({ readMail });
export {};

//# sourceMappingURL=mail-thread.js.map
