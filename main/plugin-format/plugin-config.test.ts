import { describe, expect, it } from 'vitest';
import {
  applyConfigDefaults,
  type ConfigValidation,
  flattenSteps,
  getExposedOptionKeys,
  type PluginConfig,
  pluginUsesNetworkCapture,
  validatePluginConfig,
} from '#main/plugin-format/plugin-config.ts';
import type { ConfigSchema, JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { Step } from '#main/plugin-format/step-format.ts';

const click = (selector: string): Step => ({ action: 'click', selector });
const schema: ConfigSchema = {
  username: { type: 'string', required: true },
  region: { type: 'string', required: true, default: 'eu' },
};
const complete: ConfigValidation = { isValid: true, errors: {} };
const usernameMissing: ConfigValidation = { isValid: false, errors: { username: 'Required' } };

describe('validatePluginConfig', () => {
  it.each<{ name: string; values?: PluginConfig; skipKeys?: string[]; expected: ConfigValidation }>([
    { name: 'asks for an empty required field', values: { username: '' }, expected: usernameMissing },
    {
      name: 'blames no field before anything was entered',
      values: undefined,
      expected: { isValid: false, errors: {} },
    },
    { name: 'takes false as an answer', values: { username: false }, expected: complete },
    { name: 'takes 0 as an answer', values: { username: 0 }, expected: complete },
    { name: 'trusts the default of a cleared field', values: { username: 'ada', region: '' }, expected: complete },
    { name: 'leaves out fields the portal will offer', values: {}, skipKeys: ['username'], expected: complete },
  ])('$name', ({ values, skipKeys, expected }) => {
    expect(validatePluginConfig(schema, values, skipKeys)).toEqual(expected);
  });
});

it('keeps a stored empty text over the default', () => {
  expect(applyConfigDefaults(schema, { region: '' })).toEqual({ region: '' });
  expect(applyConfigDefaults(schema)).toEqual({ region: 'eu' });
});

it('finds what a plugin needs however deep the step lies', () => {
  const capture: Step = { action: 'extractNetworkResponse', url: '/api', variable: 'data' };
  const offer: Step = { action: 'exposeOption', config: 'team', option: '{{team}}' };
  const condition: Step = { action: 'if', script: '1', then: [click('a'), capture], else: [click('b'), offer] };
  const plugin: JsonPlugin = {
    id: 'acme',
    name: 'Acme',
    userAgentOverride: true,
    autofill: true,
    checkAuth: [],
    startAuth: [],
    getConfigOptions: [],
    getDocuments: [{ action: 'extractAll', selector: 'tr', forEach: [condition] }],
  };

  expect(flattenSteps([condition, click('c')])).toEqual([
    click('a'),
    capture,
    click('b'),
    offer,
    condition,
    click('c'),
  ]);
  expect(pluginUsesNetworkCapture(plugin)).toBe(true);
  expect(getExposedOptionKeys(plugin)).toBeUndefined();
  expect(getExposedOptionKeys({ ...plugin, getConfigOptions: [condition] })).toEqual(['team']);
});
