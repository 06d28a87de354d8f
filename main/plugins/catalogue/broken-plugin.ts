/** Written by hand, these two stand on lines of their own, with or without a mistake. */
const findText = (json: string, key: string) => new RegExp(`"${key}"\\s*:?\\s*"([^"\\n]+)`).exec(json)?.[1];

/** A file that is no JSON, as somebody has made a typing mistake. Undefined when it doesn't look like a plugin. */
export function describeBrokenPlugin(json: string) {
  const id = findText(json, 'id');
  if (id === undefined || !/"(?:checkAuth|startAuth|getDocuments)"/.test(json)) return undefined;
  const plugin = { id, name: findText(json, 'name') ?? id };
  return { plugin, error: `There is a typing mistake in line ${findFaultyLine(json)}` };
}

/** The first line after which nothing could make it JSON any more. The parser itself names no place for some mistakes. */
function findFaultyLine(json: string): number {
  const lines = json.trimEnd().split('\n');
  let [whole, faulty] = [0, lines.length];
  while (faulty - whole > 1) {
    const middle = Math.floor((whole + faulty) / 2);
    if (mayGoOn(lines.slice(0, middle).join('\n'))) whole = middle;
    else faulty = middle;
  }
  return faulty;
}

function mayGoOn(beginning: string): boolean {
  try {
    JSON.parse(beginning);
    return true;
  } catch (error) {
    const { message } = error as SyntaxError;
    const place = /at position (\d+)/.exec(message)?.[1];
    return place === undefined ? message.includes('end of JSON input') : Number(place) >= beginning.length;
  }
}
