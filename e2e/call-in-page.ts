import path from 'node:path';
import type { Page } from 'playwright';

type AnyFunction = (...parameters: never[]) => unknown;

/**
 * Calls a function of a module of this folder inside the page, with the page's own instances of all modules.
 *
 * The pages must be served from their sources. Parameters and result travel as JSON.
 */
export function callInPage<Call extends AnyFunction>(
  page: Page,
  module: string,
  name: string,
  ...parameters: Parameters<Call>
): Promise<Awaited<ReturnType<Call>>> {
  const address = `/@fs${path.resolve('e2e', module)}`;
  // As text: the test runner would rewrite the import.
  return page.evaluate(`import('${address}').then((module) => module.${name}(...${JSON.stringify(parameters)}))`);
}
