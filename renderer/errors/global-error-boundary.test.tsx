import { expect, it, vi } from 'vitest';
import { GlobalErrorBoundary } from '#renderer/errors/global-error-boundary.tsx';
import { renderKit } from '#renderer/kit/render-kit.tsx';
import { postJson } from '#renderer/web-api.ts';

vi.mock('#renderer/web-api.ts', () => ({ postJson: vi.fn<typeof postJson>(async () => new Response('{}')) }));

function Broken(): never {
  throw new Error('No <b>page</b>');
}

it('shows what went wrong in place of a page that cannot be drawn, and reports it', async () => {
  const screen = await renderKit(
    <GlobalErrorBoundary>
      <Broken />
    </GlobalErrorBoundary>,
  );

  await expect.element(screen.getByRole('alert')).toHaveTextContent('No <b>page</b>');
  const [path, report] = vi.mocked(postJson).mock.calls[0] ?? [];
  expect(path).toBe('/feedback');
  expect(report).toMatchObject({ message: 'Global error: No <b>page</b>' });
  expect((report as { html: string }).html).toMatch(/^<pre>[^<]*Broken[^<]*<\/pre>$/);
});
