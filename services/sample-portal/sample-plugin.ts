import type { z } from 'zod';
import type { pluginFormat } from '#main/plugin-format/plugin-format.ts';

/** Collects the invoices of the sample portal, whose address changes with every start of the services. */
export const createSamplePlugin = (origin: string) =>
  ({
    id: 'sample-portal',
    name: 'Sample Portal',
    description: 'An invented vendor to try Quillkite with. Its sign-in page tells the password.',
    keywords: ['demo', 'test', 'example'],
    homepage: `${origin}/sample-portal`,
    configSchema: { contract: { type: 'string', title: 'Contract', required: true } },
    checkAuth: [
      { action: 'navigate', url: `${origin}/sample-portal/invoices` },
      { action: 'checkURL', url: '/sample-portal/invoices' },
    ],
    startAuth: [
      { action: 'navigate', url: `${origin}/sample-portal/sign-in` },
      { action: 'waitForURL', url: '/sample-portal/invoices', description: 'The user signs in' },
    ],
    getConfigOptions: [
      { action: 'navigate', url: `${origin}/sample-portal/invoices` },
      {
        action: 'extractAll',
        script:
          "[...document.querySelectorAll('[data-contract]')].map((link) => ({ value: link.dataset.contract, label: link.textContent }))",
        variable: 'contract',
        forEach: [{ action: 'exposeOption', config: 'contract', option: '{{contract}}' }],
      },
    ],
    getDocuments: [
      { action: 'navigate', url: `${origin}/sample-portal/invoices?contract={{config.contract}}` },
      // Either it is there at once, or the portal has its new design, and the repair should soon begin.
      { action: 'click', selector: '#show-all', timeout: 4000 },
      { action: 'waitForURL', url: '/sample-portal/invoices*all=yes*' },
      {
        action: 'extractAll',
        selector: 'tr.invoice',
        variable: 'invoice',
        fields: { id: '.number', date: '.date', total: '.total', url: { selector: 'a', attribute: 'href' } },
        forEach: [{ action: 'downloadPdf', document: '{{invoice}}', url: '{{invoice.url}}' }],
      },
    ],
  }) satisfies z.input<typeof pluginFormat>;
