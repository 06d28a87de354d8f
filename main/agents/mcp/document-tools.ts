import path from 'node:path';
import { z } from 'zod';
import { deleteDocumentsById, deleteModes, restoreDocumentsById } from '#main/actions/documents/delete-documents.ts';
import { showDocument } from '#main/actions/documents/document-view.ts';
import { documentSearchFormat, searchOrgDocuments } from '#main/actions/documents/search-org-documents.ts';
import { defineMcpTool, MCPOrgContext } from '#main/agents/mcp/define-mcp-tool.ts';
import { exportInvoiceFile } from '#main/exports/export-invoice-file.ts';

const documentId = z.string().min(1);
const documentIds = z.array(documentId).min(1).max(500);

const isCleanAbsolutePath = (file: string) => path.isAbsolute(file) && !/\p{Cc}/u.test(file);

export const documentTools = [
  defineMcpTool({
    name: 'docs_search',
    description:
      'Search documents in this organization by vendor, invoice number, amount, date, or PDF text when available. Filter by custom attribute, integration, or integration metadata, and sort by date, added, amount, custom attribute, or metadata field. Use offset to page through all matches.',
    parameters: documentSearchFormat.shape,
    operation: (search) => MCPOrgContext.use(({ orgId }) => searchOrgDocuments(orgId, search)),
  }),

  defineMcpTool({
    name: 'docs_show',
    description: 'Read one document and its metadata. Set includeText to read extracted PDF text.',
    parameters: { documentId, includeText: z.boolean().default(false) },
    operation: ({ documentId: id, includeText }) =>
      MCPOrgContext.use(({ orgId }) => showDocument(orgId, id, includeText)),
  }),

  defineMcpTool({
    name: 'docs_export',
    description: 'Save a document PDF to a local file. This marks the document as exported. Use dryRun to check first.',
    parameters: {
      documentId,
      filePath: z
        .string()
        .min(1)
        .refine(isCleanAbsolutePath, 'Use an absolute file path without control characters')
        // An agent may obey a text inside of an invoice: one saved as a shell's start-up file would be run.
        .refine((file) => /\.pdf$/i.test(file), 'Use a file name that ends in ".pdf"'),
      overwrite: z.boolean().default(false),
      dryRun: z.boolean().default(false),
    },
    operation: ({ documentId: invoiceId, ...file }) =>
      MCPOrgContext.use(({ orgId }) => exportInvoiceFile({ organizationId: orgId, invoiceId, ...file })),
  }),

  defineMcpTool({
    name: 'docs_delete',
    description:
      'Delete documents like the app does. The default mode "trash" moves them to the trash, where they can be restored with docs_restore for 30 days. "permanent" deletes them for good and keeps integrations from downloading them again. "allowRedownload" deletes them for good but lets integrations download them again. Permanent modes cannot be undone; confirm with the user first.',
    parameters: { documentIds, mode: z.enum(deleteModes).default('trash') },
    operation: (input) => MCPOrgContext.use(({ orgId }) => deleteDocumentsById({ orgId, ...input })),
  }),

  defineMcpTool({
    name: 'docs_restore',
    description:
      'Restore documents from the trash. Restored email documents return to review; others return to saved documents.',
    parameters: { documentIds },
    operation: (input) => MCPOrgContext.use(({ orgId }) => restoreDocumentsById({ orgId, ...input })),
  }),
];
