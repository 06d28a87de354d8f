const toWords = (name: string) =>
  name
    .toLowerCase()
    .replaceAll(/[^a-z0-9]+/g, '_')
    .replaceAll(/^_+|_+$/g, '') || 'attribute';

function findFreeKey(key: string, taken: readonly string[]): string {
  let free = key;
  for (let number = 2; taken.includes(free); number++) free = `${key}_${number}`;
  return free;
}

/** "Cost Center" becomes "cost_center", with a number where that is taken. */
export const makeAttributeKey = (name: string, taken: readonly string[]): string => findFreeKey(toWords(name), taken);

/** The same for scripts, whose keys never begin with a digit. */
export const attributeKeyFromName = (name: string, taken: readonly string[]): string =>
  findFreeKey(toWords(name).replace(/^(?=\d)/, 'attribute_'), taken);
