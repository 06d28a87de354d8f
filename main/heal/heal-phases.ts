import type { PluginMethod } from '#main/plugin-format/plugin-format.ts';

/** What a run was doing, in words for the agent. */
export interface HealPhase {
  readonly method: PluginMethod;
  readonly description: string;
}

export const healPhases = {
  checkAuth: { method: 'checkAuth', description: 'checking whether the user is signed in' },
  startAuth: { method: 'startAuth', description: 'signing the user in' },
  getDocuments: { method: 'getDocuments', description: 'collecting invoices' },
  getConfigOptions: { method: 'getConfigOptions', description: 'reading configuration options' },
  prompts: { method: 'getConfigOptions', description: 'asking the user to pick a configuration option' },
} as const satisfies Record<string, HealPhase>;
