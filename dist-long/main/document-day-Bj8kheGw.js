// main/data/shared/document-day.ts
/**
* The calendar day of a document's date, as the midnight that begins it here.
*
* Picked days are stored as local midnight, all others by their day in UTC.
*/
function documentDay(date) {
	const localDay = new Date(date.getFullYear(), date.getMonth(), date.getDate());
	if (localDay.getTime() === date.getTime()) return localDay;
	return new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate());
}
/** The same day as the midnight that begins it in UTC, for what knows days but no time zones. */
var utcDay = (date) => new Date(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()));
/**
* A moment as the clock shows it here, written in UTC, so that a document of that moment keeps its day.
*
* Never a full second: 23:00 in UTC is midnight in Berlin, and would pass for a picked day.
*/
var clockTime = (moment) => /* @__PURE__ */ new Date(moment.getTime() - moment.getTimezoneOffset() * 6e4 + 1);
export { documentDay as n, utcDay as r, clockTime as t };

//# sourceMappingURL=document-day-Bj8kheGw.js.map