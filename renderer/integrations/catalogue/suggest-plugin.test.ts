import { describe, expect, it } from 'vitest';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import { suggestPluginForSite } from '#renderer/integrations/catalogue/suggest-plugin.ts';

const steps = { checkAuth: [], startAuth: [], getDocuments: [], userAgentOverride: true, autofill: true };
const plugins: JsonPlugin[] = [
  { ...steps, id: 'nordwind', name: 'Nordwind Hosting', homepage: 'https://www.nordwind.example/' },
  { ...steps, id: 'mueller', name: 'Müller & Söhne', keywords: ['ink', 'paper'] },
  { ...steps, id: 'second', name: 'Nordwind Hosting' },
];

describe('suggestPluginForSite', () => {
  it.each([
    { name: '', website: 'WWW.Nordwind.example', suggested: 'nordwind', because: 'the same site' },
    { name: 'Nordwind Hosting', website: '', suggested: 'nordwind', because: 'the first of two equals' },
    { name: 'wind', website: '', suggested: 'nordwind', because: 'four letters within a name' },
    { name: 'ink', website: '', suggested: 'mueller', because: 'a keyword of three letters' },
    { name: 'win', website: '', suggested: undefined, because: 'three letters within a name' },
    { name: 'nordwindhostign', website: '', suggested: 'nordwind', because: 'two letters changed places' },
    { name: 'nordlicht hosting', website: '', suggested: undefined, because: 'another vendor of the kind' },
    { name: 'no', website: '', suggested: undefined, because: 'two letters' },
  ])('suggests $suggested for "$name$website": $because', ({ name, website, suggested }) => {
    expect(suggestPluginForSite({ plugins, name, website })?.id).toBe(suggested);
  });
});
