/** Misspelt, unaccented or inflected month names and the form that the locale data knows. */
const MONTH_NAME_FIXES = new Map([
  ['mrz', 'mär'],
  ['maerz', 'märz'],
  ['fevr', 'févr'],
  ['fevrier', 'février'],
  ['agu', 'agustus'],
  ['ags', 'agustus'],
  ['agustos', 'ağustos'],
  ['aout', 'août'],
  ['decembre', 'décembre'],
  ['marco', 'março'],
  ['اوت', 'آگوست'],
  ['اگوست', 'آگوست'],
  ['sett', 'set'],
  ['studenog', 'studeni'],
  ['studenoga', 'studeni'],
  ['siječnja', 'siječanj'],
  ['sijecnja', 'siječanj'],
  ['veljače', 'veljača'],
  ['veljace', 'veljača'],
  ['ožujka', 'ožujak'],
  ['ozujka', 'ožujak'],
  ['travnja', 'travanj'],
  ['svibnja', 'svibanj'],
  ['lipnja', 'lipanj'],
  ['srpnja', 'srpanj'],
  ['kolovoza', 'kolovoz'],
  ['rujna', 'rujan'],
  ['listopada', 'listopad'],
  ['prosinca', 'prosinac'],
  ['февр', 'фев'],
  ['бер', 'берез'],
  ['вер', 'верес'],
  ['лист', 'листоп'],
  ['ágú', 'ágúst'],
  ['آوریل', 'آپریل'],
  ['مه', 'می'],
  ['ژوئن', 'جون'],
  ['ژوئیه', 'جولای'],
]);
const misspeltMonth = new RegExp(`(?<!\\p{L})(?:${[...MONTH_NAME_FIXES.keys()].join('|')})(?!\\p{L})`, 'giu');

/** Zeros of the Arabic-Indic, Extended Arabic-Indic, Devanagari, Bengali and Thai digits. */
const nativeZeros = [0x0660, 0x06f0, 0x0966, 0x09e6, 0x0e50];
const nativeDigit = /[\u0660-\u0669\u06f0-\u06f9\u0966-\u096f\u09e6-\u09ef\u0e50-\u0e59]/g;

/** Also drops the invisible marks that tell in which direction such numbers are read. */
export function normalizeNativeDigits(text: string): string {
  return text.replaceAll(/[\u061c\u200e\u200f]/g, '').replace(nativeDigit, (digit) => {
    const code = digit.charCodeAt(0);
    return String(code - (nativeZeros.findLast((zero) => zero <= code) ?? code));
  });
}

/** One spelling for what portals print with all kinds of spaces, digits and month names. */
export function normalizeDateText(text: string): string {
  return normalizeNativeDigits(text)
    .replace(/(?<=\d) ?[º°]/g, '')
    .normalize('NFKC')
    .replace(/\s+/g, ' ')
    .replace(/ ?, ?/g, ', ')
    .replace(/ ?([/.]) ?/g, '$1')
    .replace(/(?<=\d)\.(?=\p{L})|(?<=\p{L})\.(?=[\p{L}\d])/gu, '. ')
    .replace(/(?<=\d) ?- ?(?=\d)/g, '-')
    .replace(/ +/g, ' ')
    .trim()
    .replace(misspeltMonth, (name) => MONTH_NAME_FIXES.get(name.toLowerCase()) ?? name);
}
