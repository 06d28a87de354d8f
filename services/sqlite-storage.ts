import { renameSync, rmSync } from 'node:fs';
import { getSqliteStorage } from 'cojson';
import sqlite, { type JSValue, type Statement } from 'node-sqlite3-wasm';

const isDamage = (error: unknown) => /malformed|not a database/.test(String(error));

/** A damaged file is laid aside for an empty one: the devices send again what they have. */
function layAside(file: string): void {
  console.error(`The records in ${file} are damaged and kept beside as ${file}.damaged`);
  renameSync(file, `${file}.damaged`);
  rmSync(`${file}-wal`, { force: true });
}

function openDatabase(file: string) {
  // A killed process leaves its lock behind; SQLite would then answer "database is locked" for ever.
  rmSync(`${file}.lock`, { recursive: true, force: true });
  const database = new sqlite.Database(file);
  try {
    database.exec('PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL');
    // Reads the whole schema, and with it the first pages of the file.
    database.exec('SELECT count(*) FROM sqlite_schema');
    return database;
  } catch (error) {
    database.close();
    if (!isDamage(error)) throw error;
    layAside(file);
    return openDatabase(file);
  }
}

/**
 * Records in one SQLite file. The file must belong to one running process alone.
 *
 * `onFailure` hears of records that could not be stored. The framework only logs that, and goes on as if they were.
 */
export function openSqliteStorage(file: string, onFailure: (error: unknown) => void) {
  const database = openDatabase(file);

  const statements = new Map<string, Statement>();
  const prepare = (sql: string) => {
    const statement = statements.get(sql) ?? database.prepare(sql);
    statements.set(sql, statement);
    return statement;
  };

  const storage = getSqliteStorage({
    run: (sql, values) => void prepare(sql).run(values as JSValue[]),
    // Not `get`: it leaves "insert … returning" unfinished, and the transaction cannot be committed.
    get: (sql, values) => prepare(sql).all(values as JSValue[])[0] as never,
    query: (sql, values) => prepare(sql).all(values as JSValue[]) as never,
    transaction(write) {
      database.exec('BEGIN');
      try {
        write();
        database.exec('COMMIT');
      } catch (error) {
        // A full disk has ended the transaction already.
        if (database.inTransaction) database.exec('ROLLBACK');
        throw error;
      }
    },
    closeDb: () => {}, // the framework never calls it: see close()
  });

  const store = storage.store.bind(storage);
  storage.store = (...content) => {
    try {
      return store(...content);
    } catch (error) {
      onFailure(error);
      throw error;
    }
  };

  return {
    storage,
    close() {
      for (const statement of statements.values()) statement.finalize();
      database.close();
    },
  };
}
