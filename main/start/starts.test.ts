import { expect, it } from 'vitest';
import { readWishes } from '#main/start/starts.ts';

it('imports only what the system hands over as a file', () => {
  const files = ['a.pdf', '/b/C.PDF', 'file:///d%20e.pdf'];
  const others = ['--f.pdf', 'https://g.test/h.pdf', 'quillkite:x/../../i.pdf', 'QUILLKITE:/j.pdf', 'k.txt'];
  expect(readWishes([...files, ...others], '/start').documents).toEqual(['/start/a.pdf', '/b/C.PDF', '/d e.pdf']);
});
