import { productAnalytics } from '#renderer/analytics/product-analytics.ts';
import { postJson } from '#renderer/web-api.ts';

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };

/** An error's details may hold markup of a vendor's page. */
const escapeMarkup = (text: string) => text.replaceAll(/[&<>]/g, (character) => entities[character] ?? character);

/** Reports an error that took a page down. Never fails. */
export function reportAppError(
  error: Error,
  context: Record<string, unknown>,
  details = error.stack ?? error.message,
): void {
  productAnalytics.captureException(error, context);
  void postErrorReport(`Global error: ${error.message}`, `<pre>${escapeMarkup(details)}</pre>`);
}

async function postErrorReport(message: string, html: string): Promise<void> {
  try {
    const response = await postJson('/feedback', { message, html });
    console.log(await response.text());
  } catch (failure) {
    console.error('The error was not reported', failure);
  }
}
