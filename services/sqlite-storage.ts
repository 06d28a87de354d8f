import { rmSync } from 'node:fs';
import { getSqliteStorage } from 'cojson';
import sqlite, { type JSValue, type Statement } from 'node-sqlite3-wasm';

/** Records in one SQLite file. The file must belong to one running process alone. */
export function openSqliteStorage(file: string) {
  // A killed process leaves its lock behind; SQLite would then answer "database is locked" for ever.
  rmSync(`${file}.lock`, { recursive: true, force: true });
  const database = new sqlite.Database(file);
  database.exec('PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL');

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
        database.exec('ROLLBACK');
        throw error;
      }
    },
    closeDb: () => {}, // the framework never calls it: see close()
  });

  return {
    storage,
    close() {
      for (const statement of statements.values()) statement.finalize();
      database.close();
    },
  };
}
