import { setDefaultSchemaPermissions, setDefaultValidationMode, type Account, type CoMap } from 'jazz-tools';

// Imported before any record is declared: both settings hold only for schemas that come after them.

// Members run different versions: a value that this version does not expect is kept, and readers cope with it.
setDefaultValidationMode('loose');

// The framework's default, a group of its own for every nested value, makes 10,000 documents 12 times slower.
setDefaultSchemaPermissions({ onInlineCreate: 'sameAsContainer' });

/**
 * Whether the account that loaded the record may change it. The framework drops the changes of members who may only
 * read without a word; in a migration they make the whole record unavailable.
 */
export function mayChange(record: CoMap): boolean {
  const account = record.$jazz.loadedAs;
  return 'canWrite' in account && (account as Account).canWrite(record);
}
