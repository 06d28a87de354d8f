import { setDefaultSchemaPermissions, setDefaultValidationMode, type Account, type CoMap } from 'jazz-tools';

// Imported before any record is declared: both settings hold only for schemas that come after them.

// Members run different versions: a value that this version does not expect is kept, and readers cope with it.
setDefaultValidationMode('loose');

// The framework's default, a group of its own for every nested value, makes 10,000 documents 12 times slower.
setDefaultSchemaPermissions({ onInlineCreate: 'sameAsContainer' });

/**
 * Whether a migration may change the record. For members who may only read, it has to leave the record as it is:
 * a migration that fails makes the whole record unavailable.
 */
export function mayMigrate(record: CoMap): boolean {
  const account = record.$jazz.loadedAs;
  return 'canWrite' in account && (account as Account).canWrite(record);
}
