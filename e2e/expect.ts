import { expect as expectOfPages } from 'playwright/test';

/** Playwright's own, with a limit that a busy machine keeps too. */
export const expect = expectOfPages.configure({ timeout: 180_000 });
