import { currentLanguage, menuText } from '#main/settings/language.ts';

const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };
const escapeHtml = (text: string) => text.replaceAll(/[&<>]/g, (character) => escapes[character] ?? '');

const createPage = (title: string, ...lines: string[]) => `<!doctype html>
<html lang="${currentLanguage()}">
  <head>
    <meta charset="utf-8" />
    <meta name="color-scheme" content="light dark" />
    <title>${title}</title>
    <link rel="icon" href="data:image/svg+xml,${encodeURIComponent(`
      <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 128 128">
        <rect width="128" height="128" rx="28" fill="#4a68e0" />
        <path d="M101 23 55 33 45 87Z" fill="#fff" /><path d="M101 23 96 72 45 87Z" fill="#c9d6ff" />
      </svg>`)}" />
    <style>
      body { display: grid; place-content: center; min-height: 100vh; margin: 0; text-align: center; font: 16px/1.5 system-ui, sans-serif }
      h1 { margin: 0 0 8px; font-size: 22px }
      p { max-width: min(60ch, 90vw); margin: 0 auto; opacity: 0.7 }
    </style>
  </head>
  <body>
    <h1>${title}</h1>
    ${lines.map((line) => `<p>${escapeHtml(line)}</p>`).join('\n    ')}
  </body>
</html>`;

/** What the user's browser shows once this program has its answer. */
export const createSuccessPage = (): string =>
  createPage(menuText('signedIn'), menuText('signedInHint'), menuText('closeWindow'));

export const createFailurePage = (reason: string): string =>
  createPage(menuText('signInFailed'), reason, menuText('closeWindowAndRetry'));
