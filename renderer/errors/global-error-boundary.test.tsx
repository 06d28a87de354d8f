import { expect, it, vi } from 'vitest';
import { GlobalErrorBoundary } from '#renderer/errors/global-error-boundary.tsx';
import { renderKit } from '#renderer/kit/render-kit.tsx';

function Broken(): never {
  throw new Error('No <b>page</b>');
}

it('shows what went wrong in place of a page that cannot be drawn, and reports it', async () => {
  const send = vi.spyOn(window, 'fetch').mockImplementation(async () => Response.json({}));
  const screen = await renderKit(
    <GlobalErrorBoundary>
      <Broken />
    </GlobalErrorBoundary>,
  );

  await expect.element(screen.getByRole('alert')).toHaveTextContent('No <b>page</b>');
  await expect.poll(() => send.mock.calls).toHaveLength(1);
  const [address, request] = send.mock.calls[0] ?? [];
  expect(address).toBe('https://maker.test/feedback');
  const report = JSON.parse(request?.body as string) as { html: string };
  expect(report).toMatchObject({ message: 'Global error: No <b>page</b>' });
  expect(report.html).toMatch(/^<pre>[^<]*Broken[^<]*<\/pre>$/);
});
