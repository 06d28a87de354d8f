import { stringSimilarity } from '#main/data/shared/string-similarity.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';

const threshold = 0.84;

/** The plugin that a request most likely asks for, so that it can be added instead. */
export function suggestPluginForSite({
  plugins,
  name,
  website,
}: {
  plugins: readonly JsonPlugin[];
  name: string;
  website: string;
}): JsonPlugin | undefined {
  const terms = [name, website].map(normalizePluginText).filter((term) => term.length >= 3);
  let best: JsonPlugin | undefined;
  let bestScore = 0;
  for (const plugin of terms.length > 0 ? plugins : []) {
    const score = scorePluginMatch(plugin, terms);
    if (score <= bestScore) continue;
    best = plugin;
    bestScore = score;
  }
  return bestScore >= threshold ? best : undefined;
}

/** Letters and digits alone: "https://www.Mail-Box.org/" becomes "mailboxorg". */
function normalizePluginText(text = ''): string {
  return text
    .toLowerCase()
    .replace(/^https?:\/\//, '')
    .replace(/^www\./, '')
    .replaceAll(/[^a-z\d]/g, '');
}

const pluginMatchCandidates = ({ name, id, homepage, keywords = [] }: JsonPlugin) =>
  [name, id, homepage, ...keywords].map(normalizePluginText).filter((candidate) => candidate.length >= 3);

/** From 0 to 1. The terms are normalized. */
function scorePluginMatch(plugin: JsonPlugin, terms: readonly string[]): number {
  const candidates = pluginMatchCandidates(plugin);
  return Math.max(0, ...terms.flatMap((term) => candidates.map((candidate) => scoreTexts(term, candidate))));
}

function scoreTexts(one: string, other: string): number {
  if (one === other) return 1;
  const shorter = Math.min(one.length, other.length);
  if (shorter >= 4 && (one.includes(other) || other.includes(one))) return 0.92;
  return shorter >= 5 ? stringSimilarity(one, other) : 0;
}
