// main/logging/cut-text.ts
/** The beginning of a text, as a copy: a mere part of it would keep the whole text in memory. */
var cutText = (text, length) => text.length > length ? Buffer.from(text.slice(0, length)).toString() : text;
export { cutText as t };

//# sourceMappingURL=cut-text-C929P4q0.js.map