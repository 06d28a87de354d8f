/** Parts of the program that not everybody has yet. */
export const featureFlagDefinitions = {
  'collect-tab': { name: 'Collect', description: 'The Collect mode with its own sidebar and embedded browser.' },
  'csv-import-and-matching': {
    name: 'Bank transactions',
    description: 'CSV import of bank transactions and matching them to invoices.',
  },
  'invoice-spreadsheet-tab': {
    name: 'Invoice spreadsheet',
    description: 'The spreadsheet view of invoices in the sidebar.',
  },
  'datev-export-integration': { name: 'DATEV export', description: 'DATEV as an export destination.' },
};

export type FeatureFlag = keyof typeof featureFlagDefinitions;

export const featureFlags = Object.keys(featureFlagDefinitions) as FeatureFlag[];
