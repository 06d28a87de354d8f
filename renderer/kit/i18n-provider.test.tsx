import { afterEach, beforeEach, expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { page } from 'vitest/browser';
import { I18nProvider } from '#renderer/kit/i18n-provider.tsx';
import { LanguageSelect } from '#renderer/kit/language-select.tsx';

beforeEach(() => localStorage.setItem('quillkite-locale', 'en'));
afterEach(() => localStorage.removeItem('quillkite-locale'));

const showLanguageSelect = () =>
  render(
    <I18nProvider>
      <LanguageSelect />
    </I18nProvider>,
  );

test('a chosen language shows at once and after a restart', async () => {
  const window = await showLanguageSelect();
  await page.getByRole('combobox', { name: 'Language' }).click();
  await page.getByRole('option', { name: 'Deutsch' }).click();
  await expect.element(page.getByRole('combobox', { name: 'Sprache' })).toHaveTextContent('Deutsch');
  await expect.poll(() => document.documentElement.lang).toBe('de');

  await window.unmount();
  await showLanguageSelect();
  await expect.element(page.getByRole('combobox', { name: 'Sprache' })).toHaveTextContent('Deutsch');
});

test('a language chosen in the other window is taken up', async () => {
  await showLanguageSelect();
  const otherWindow = document.body.appendChild(document.createElement('iframe'));

  otherWindow.contentWindow?.localStorage.setItem('quillkite-locale', 'fr');

  await expect.element(page.getByRole('combobox', { name: 'Langue' })).toHaveTextContent('Français');
  otherWindow.remove();
});
