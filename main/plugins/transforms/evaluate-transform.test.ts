import { Effect } from 'effect';
import { describe, expect, it } from 'vitest';
import { evaluateTransform } from '#main/plugins/transforms/evaluate-transform.ts';

const run = (source: string, input?: unknown) => Effect.runPromise(evaluateTransform(source, input));

describe('evaluateTransform', () => {
  it.each([
    { name: 'a number from a text', source: "(v) => Number(v.replace('$', ''))", input: '$12', output: 12 },
    { name: 'a date', source: '(v) => new Date(v)', input: 0, output: new Date(0) },
    { name: 'nothing from nothing', source: '(v) => v', input: undefined, output: undefined },
    { name: 'a source that ends in a comment', source: '(v) => v.a[1] // second', input: { a: [1, 2] }, output: 2 },
    {
      name: 'what Buffer gives in Node',
      source: `(v) => {
        const bytes = Buffer.from(v, 'base64');
        return [bytes.toString('utf8', 0, 2), bytes.toString('hex'), Buffer.byteLength(v), bytes.equals(Buffer.alloc(3))];
      }`,
      input: 'w6TigqzwnZKz',
      output: ['ä', 'c3a4e282acf09d92b3', 12, false],
    },
    {
      name: 'the bytes of a large file',
      source: "(v) => Buffer.from(v, 'base64').length",
      input: Buffer.alloc(500_000, 'a').toString('base64'),
      output: 500_000,
    },
  ])('gives $name', async ({ source, input, output }) => {
    expect(await run(source, input)).toEqual(output);
  });

  it('tells what is wrong with the code', async () => {
    const source = '(v) => v.missing.key';
    await expect(run(source, {})).rejects.toThrow(`Couldn't evaluate code: ${source}\nTypeError: cannot read property`);
    await expect(run('(v) =>')).rejects.toThrow('SyntaxError');
  });

  it('reaches nothing of the program or the machine', async () => {
    const names = ['process', 'require', 'fetch', 'console', 'setTimeout', 'WebAssembly', 'std', 'os'];
    expect(await run(`(names) => names.filter((name) => name in globalThis)`, names)).toEqual([]);
    await expect(run("() => ''.constructor.constructor('return process')()")).rejects.toThrow('process');
    await expect(run("() => import('node:fs')").then(JSON.stringify)).resolves.toBe('{}');
  });

  it.each([
    { name: 'an endless loop', source: '() => { for (;;); }' },
    { name: 'an endless search', source: '() => /^(a+)+$/.test("a".repeat(60) + "b")' },
    {
      name: 'what the engine cannot interrupt',
      source: '() => { const all = []; for (;;) all.push(new Uint8Array(1e6).fill(1)); }',
    },
    { name: 'too much memory', source: '() => { let all = "a"; for (;;) all = [all, all.toString()]; }' },
  ])('ends $name, and the next function runs', async ({ source }) => {
    await expect(run(source)).rejects.toThrow("Couldn't evaluate code");
    expect(await run('() => 1')).toBe(1);
  });
});
