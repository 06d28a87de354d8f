import { describe, expect, it } from 'vitest';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import {
  documentExportPath,
  flattenFilePattern,
  resolveExportFilePath,
  uniqueExportFileName,
} from '#main/exports/shared/export-path.ts';
import { findBrokenPattern } from '#main/exports/shared/path-pattern.ts';
import { renderExportPathPreview } from '#main/exports/shared/path-preview.ts';

/** Of 5 March 2024. */
const document: DocumentSummary = {
  id: 'co_z1',
  key: 'shop||INV-1',
  type: 'invoice',
  provider: 'shop',
  date: new Date(2024, 2, 5),
  addedAt: new Date(),
  invoiceId: 'INV-1',
  vendor: { id: 'co_z2', name: 'Acme' },
  hasPdf: true,
};
const withVendor = (name: string) => ({ ...document, vendor: { id: 'co_z2', name } });

describe('the path of a document', () => {
  it.each([
    { name: 'names vendor and number without a pattern', path: 'Acme/INV-1' },
    {
      name: 'leaves a missing attribute out with its dash',
      file: '{{vendor}} - {{attributes.project}} - {{year}}',
      path: 'Acme - 2024',
    },
    { name: 'leaves out brackets around nothing', file: '{{vendor}} ({{attributes.project}})', path: 'Acme' },
    { name: 'leaves out what leads up to nothing', file: '[{{attributes.project}}]_{{vendor}}', path: 'Acme' },
    {
      name: 'leaves out a folder without a name',
      folders: '{{year}}/{{attributes.project}}/{{vendor}}',
      file: '{{month}}',
      path: '2024/Acme/03',
    },
    { name: 'keeps the sign after an unknown name', file: '{{unknown}}-{{vendor}}', path: '-Acme' },
    { name: 'knows 0 as an amount', file: '{{amount}}', path: '0' },
    { name: 'names a file that the pattern leaves unnamed', file: '{{attributes.project}}', path: 'INV-1_co_z1' },
    {
      name: 'shows a section only with its value',
      file: '{{#attributes.project}}P-{{/attributes.project}}{{vendor}}',
      path: 'Acme',
    },
    {
      name: 'uses what the portal said',
      file: '{{metadata.order}}',
      document: { ...document, pluginMetadata: { order: 'A/7' } },
      path: 'A_7',
    },
    { name: 'takes no slash from a value', document: withVendor('AC/DC'), path: 'AC_DC/INV-1' },
    { name: 'takes no sign that a file system refuses', document: withVendor('a:b\u0007"c"'), path: 'a_b__c_/INV-1' },
    { name: 'takes no device of Windows', document: withVendor('Aux'), path: 'Aux_/INV-1' },
    {
      name: 'cuts a name that no file system takes',
      document: withVendor('ä'.repeat(300)),
      path: `${'ä'.repeat(120)}/INV-1`,
    },
    {
      name: 'goes by the record where there is no number',
      document: { ...document, invoiceId: '' },
      path: 'Acme/co_z1',
    },
  ])('$name', ({ folders = '', file = '', document: exported = document, path }) => {
    expect(resolveExportFilePath(exported, { subPathPattern: folders, filePattern: file })).toBe(`${path}.pdf`);
  });

  it('never leaves the chosen folder', () => {
    const message = 'Relative export path cannot traverse parent directories';
    expect(() => resolveExportFilePath(withVendor('..'))).toThrow(message);
    expect(() => resolveExportFilePath(document, { subPathPattern: '../..', filePattern: 'x' })).toThrow(message);
    const attributes = { ...document, customAttributes: { project: '..' } };
    expect(resolveExportFilePath(attributes, { subPathPattern: '{{attributes.project}}' })).toBe('__/INV-1_co_z1.pdf');
  });

  it('has no folders where all files lie side by side', () => {
    const patterns = { subPathPattern: '{{year}}', filePattern: '{{year}}/{{month}}/{{vendor}}' };
    expect(documentExportPath(document, { export: patterns }, { usePattern: false })).toBe('2024-03-Acme.pdf');
    expect(documentExportPath(document, {}, { usePattern: false })).toBe('Acme-INV-1.pdf');
    expect(flattenFilePattern('a//{{x/y}}')).toBe('a-{{x/y}}');
  });
});

it('finds the pattern of which no path can be made', () => {
  expect(findBrokenPattern({ subPathPattern: '{{year}}', filePattern: '{{vendor}}-{{inv' })).toBe('filePattern');
  expect(findBrokenPattern({ subPathPattern: '{{#vendor}}', filePattern: '' })).toBe('subPathPattern');
  expect(findBrokenPattern({ subPathPattern: '', filePattern: '{{#vendor}}x{{/vendor}}' })).toBeUndefined();
});

it('numbers equal paths, whatever their case', () => {
  const used = new Set<string>();
  const paths = ['Acme/INV-1.pdf', 'Acme/INV-1.pdf', 'acme/inv-1.pdf', 'a.b/c'];
  expect(paths.map((path) => uniqueExportFileName(path, used))).toEqual([
    'Acme/INV-1.pdf',
    'Acme/INV-1 (2).pdf',
    'acme/inv-1 (3).pdf',
    'a.b/c',
  ]);
});

it.each([
  { name: 'what no preview can know', file: '{{vendor}}-{{metadata.order}}', shown: 'Acme-{{metadata.order}}' },
  { name: 'a half typed name', file: '{{vendor}}-{{inv', shown: 'Acme-' },
  { name: 'an attribute that does not exist', file: '{{attributes.prject}}', shown: '{{attributes.prject}}' },
  { name: 'an attribute without a value', file: '{{vendor}} {{attributes.project}}', shown: 'Acme' },
  { name: 'a section that is never closed', file: '{{#vendor}}x', shown: '{{#vendor}}x' },
])('previews $name', ({ file, shown }) => {
  const input = { vendor: 'Acme', invoiceId: 'INV-1', date: '2024-03-05' };
  const options = { knownAttributeKeys: new Set(['project']) };
  expect(renderExportPathPreview(input, '', file, true, options)).toBe(`${shown}.pdf`);
});
