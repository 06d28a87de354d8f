const template = /\{\{.*?\}\}/g;

/**
 * The script of a step in its usual form. Fails when it can't be read as JavaScript.
 *
 * The formatter is loaded with the first script. For it, templates such as `{{item.id}}` are names of the same length.
 */
export async function formatSnippet(text: string): Promise<string> {
  if (text.startsWith('{{') && text.endsWith('}}')) return text;
  const [{ format }, babel, estree] = await Promise.all([
    import('prettier/standalone'),
    import('prettier/plugins/babel'),
    import('prettier/plugins/estree'),
  ]);
  const templates = text.match(template) ?? [];
  let place = 0;
  const script = text.replace(template, ({ length }) => `ǀ${place++}`.padEnd(length - 1, 'ǀ') + 'ǁ');
  const formatted = await format(script, {
    parser: 'babel',
    plugins: [babel, estree],
    singleQuote: true,
    semi: false,
  });
  const withTemplates = formatted.replaceAll(/ǀ(\d+)ǀ*ǁ/g, (_name, index) => templates[Number(index)] ?? '');
  // The formatter guards a first line that begins with a bracket.
  return withTemplates.trim().replace(/^;/, '');
}
