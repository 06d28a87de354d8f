/**
 * Source of a page function that turns an amount in a currency's smallest unit into a decimal text.
 *
 * Most currencies have two decimals, the yen none, the Kuwaiti dinar three.
 */
export const formatMinorUnits = (exceptions: Readonly<Record<string, number>> = {}) => `(amount, currency) => {
  const format = new Intl.NumberFormat('en', { style: 'currency', currency });
  const digits = ${JSON.stringify(exceptions)}[currency] ?? format.resolvedOptions().maximumFractionDigits;
  return (amount / 10 ** digits).toFixed(digits);
}`;
