import '#main/data/shared/record-guard.ts';
import type { RawAccountID } from 'cojson';
import { setDefaultSchemaPermissions, setDefaultValidationMode, type CoMap } from 'jazz-tools';

// Imported before any record is declared: both settings hold only for schemas that come after them.

// Members run different versions: a value that this version does not expect is kept, and readers cope with it.
setDefaultValidationMode('loose');

// The framework's default, a group of its own for every nested value, makes 10,000 documents 12 times slower.
setDefaultSchemaPermissions({ onInlineCreate: 'sameAsContainer' });

/**
 * Whether the account that loaded the record may change it. The framework drops the changes of members who may only
 * read without a word.
 */
export function mayChange({ $jazz: { raw, loadedAs } }: CoMap): boolean {
  const role = '$jazz' in loadedAs ? raw.group.roleOf(loadedAs.$jazz.id as RawAccountID) : undefined;
  return role !== undefined && role !== 'reader';
}

/**
 * The same for migrations: one that fails makes the whole record unavailable. The owner of new records can't be had
 * while the account of somebody who has just joined is on its way; the next who opens the record migrates it then.
 */
export const mayMigrate = (record: CoMap): boolean =>
  record.$jazz.raw.group.core.isCompletelyDownloaded() && mayChange(record);
