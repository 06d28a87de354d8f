import font from '@fontsource-variable/inter/files/inter-latin-wght-normal.woff2?inline';
import icon from '#renderer/icon.svg?inline';
import { styles } from '#services/web-api/web-page-styles.ts';

/** Markup that is safe to send as it is. */
interface Markup {
  readonly markup: string;
}

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };
const escapeText = (text: string) => text.replaceAll(/[&<>"']/g, (character) => entities[character] ?? character);

type Part = string | number | Markup | false | undefined | readonly Markup[];

function write(part: Part): string {
  if (part === undefined || part === false) return '';
  if (typeof part !== 'object') return escapeText(String(part));
  return 'markup' in part ? part.markup : part.map(write).join('');
}

/** Joins markup; every text between it is escaped. */
export const html = (strings: TemplateStringsArray, ...parts: Part[]): Markup => ({
  markup: String.raw({ raw: strings }, ...parts.map(write)),
});

const policy = "default-src 'none'; style-src 'unsafe-inline'; font-src data:; img-src data:; frame-ancestors 'none'";

/** A page of the web site. It runs no script and may not be framed by another site. */
export function webPage({ title, body, head, status = 200 }: WebPage): Response {
  const { markup } = html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width" />
        <meta name="color-scheme" content="light dark" />
        <title>${title} · Quillkite</title>
        <style>
          ${{ markup: `@font-face { font-family: 'Inter Variable'; src: url(${font}); font-weight: 100 900 }${styles}` }}
        </style>
        ${head}
      </head>
      <body>
        <img src="${icon}" alt="Quillkite" width="56" height="56" />
        <main>${body}</main>
      </body>
    </html>`;
  return new Response(markup, {
    status,
    headers: {
      'content-type': 'text/html; charset=utf-8',
      'content-security-policy': policy,
      'cache-control': 'no-store',
      // With "no-referrer" the browser would send our own forms without their origin.
      'referrer-policy': 'same-origin',
    },
  });
}

interface WebPage {
  readonly title: string;
  readonly body: Markup;
  readonly head?: Markup;
  readonly status?: number;
}
