import { describe, expect, it } from 'vitest';
import { formatPluginSchemaError, readPlugin } from '#main/plugin-format/plugin-format.ts';

const empty = { id: 'acme', name: 'Acme', checkAuth: [], startAuth: [], getDocuments: [] };
const withStep = (step: unknown) => ({ ...empty, getDocuments: [step] });

describe('readPlugin', () => {
  it('fills in the defaults, drops foreign keys and adds the steps of snippets', () => {
    const step = { action: 'runSnippet', snippet: 'getInvoiceFromStripeUrl', args: { url: '{{link}}' } };

    const reading = readPlugin({ ...withStep(step), colour: 'red' });

    expect(reading).not.toHaveProperty('data.colour');
    expect(reading).toMatchObject({
      success: true,
      data: {
        ...empty,
        userAgentOverride: true,
        autofill: true,
        getDocuments: [{ ...step, steps: [{ action: 'extract' }, { action: 'if' }] }],
      },
    });
  });

  const kinds = '"invoice"|"receipt"|"refund"|"outgoing_invoice"|"outgoing_credit_note"|"other"|"auto"';
  const click = { action: 'click', selector: 'a' };
  it.each([
    { plugin: { id: 'a', name: 'A' }, error: 'Missing required field "startAuth"' },
    {
      plugin: withStep({ action: 'if', selector: 'a', then: [click, { action: 'click' }] }),
      error: 'Missing required field "selector" at getDocuments → 0 → then → 1',
    },
    {
      plugin: withStep({ action: 'printPdf', document: { id: '1' } }),
      error: 'Missing required field "date" at getDocuments → 0 → document',
    },
    {
      plugin: withStep({ action: 'printPdf', document: 'invoice' }),
      error: 'Expected a text such as "{{variable}}" at getDocuments → 0 → document',
    },
    {
      plugin: withStep({ action: 'printPdf', document: { id: '1', date: 'd', type: 'bill' } }),
      error: `Invalid option: expected one of ${kinds} at getDocuments → 0 → document → type`,
    },
    {
      plugin: withStep({ action: 'runSnippet', snippet: 'toString', args: { url: '' } }),
      error: 'Snippet not found at getDocuments → 0 → snippet',
    },
    {
      plugin: withStep({ action: 'waitForCondition', script: '1', interval: 99 }),
      error: 'Too small: expected number to be >=100 at getDocuments → 0 → interval',
    },
    {
      plugin: withStep({ action: 'extract', variable: 'a' }),
      error: 'Expected "script" or "fields" at getDocuments → 0',
    },
    { plugin: withStep({ selector: 'a' }), error: 'Missing required field "action" at getDocuments → 0' },
    { plugin: withStep({ action: 'fly' }), error: 'Unknown step action: "fly" at getDocuments → 0 → action' },
    {
      plugin: { ...empty, configSchema: { team: {} } },
      error: 'Missing required field "type" at configSchema → team',
    },
    { plugin: [], error: 'Invalid input: expected object, received array' },
    {
      plugin: withStep(
        Array.from({ length: 50_000 }).reduce((step) => ({ action: 'if', script: '1', then: [step] }), click),
      ),
      error: 'Steps are nested too deeply',
    },
  ])('tells the author: $error', ({ plugin, error }) => {
    const reading = readPlugin(plugin);

    expect(!reading.success && formatPluginSchemaError(reading.problems)).toBe(error);
  });
});
