import type { Page } from 'playwright';

/** Collects from all integrations of an organization once its page knows so many: it leaves out those that take too long. */
export async function runAll(page: Page, integrationCount: number): Promise<void> {
  await page.getByTestId('sidebar').getByRole('button', { name: 'Collect' }).click();
  await page.getByText(`of ${integrationCount} collected today`).waitFor();
  await page.getByRole('button', { name: 'Run all', exact: true }).click();
}
