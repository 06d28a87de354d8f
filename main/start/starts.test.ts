import { expect, it } from 'vitest';
import { readWishes } from '#main/start/starts.ts';

it('imports only what the system hands over as a file', () => {
  const files = ['a.pdf', '/b/C.PDF', 'file:///d%20e.pdf', 'f\ng.pdf'];
  const others = ['--f.pdf', 'https://g.test/h.pdf', 'quillkite:x/../../i.pdf', 'QUILLKITE:/j.pdf', 'k.txt'];
  expect(readWishes([...files, ...others], '/start').documents).toEqual([
    '/start/a.pdf',
    '/b/C.PDF',
    '/d e.pdf',
    '/start/f\ng.pdf',
  ]);
});

it.each(['quillkite://x', 'QUILLKITE:x'])(
  'takes nothing that comes with the link %s for a wish of the person',
  (link) => {
    const wishes = readWishes(
      ['a.pdf', link, '--enable-cli', '//evil.test/b.pdf', '--user-data=//evil.test'],
      '/start',
    );
    expect(wishes).toMatchObject({ documents: ['/start/a.pdf'], enablesCli: false });
  },
);
