import Database from 'libsql';
import { lockFile, troubleWith } from './dataFile';
import { Hindrance } from './Hindrance';
import { Statement } from './Statement';

export interface RoleRow {
  uid: string;
  account: string;
  sid: string;
  nick: string;
  leadid: number;
  createTime: number;
}

const TABLES = `
  CREATE TABLE IF NOT EXISTS accounts (name TEXT PRIMARY KEY, passwordHash TEXT NOT NULL);
  CREATE TABLE IF NOT EXISTS sessions (tokenHash TEXT PRIMARY KEY, account TEXT NOT NULL, expires INTEGER NOT NULL);
  CREATE TABLE IF NOT EXISTS roles (
    uid TEXT PRIMARY KEY, account TEXT NOT NULL, sid TEXT NOT NULL, nick TEXT NOT NULL COLLATE NOCASE,
    leadid INTEGER NOT NULL, createTime INTEGER NOT NULL,
    UNIQUE (account, sid), UNIQUE (sid, nick)
  );
  CREATE TABLE IF NOT EXISTS states (
    owner TEXT NOT NULL, key TEXT NOT NULL, json TEXT NOT NULL, PRIMARY KEY (owner, key)
  ) WITHOUT ROWID;
`;

/** Rises with every change of the tables or of what they hold that an older world would misread. */
const FORM = 1;

const FIRST_ROLE_UID = 100_001;

/** All that the world remembers, in one SQLite file; without a file, in memory. */
export class Store {
  readonly #database: Database.Database;
  #unlock: (() => void) | undefined;
  readonly #statements = new Map<string, Statement>();

  constructor(private readonly file?: string) {
    try {
      this.#unlock = file ? lockFile(file) : undefined;
      this.#database = openDatabase(file);
    } catch (error) {
      this.#unlock?.();
      const hindrance = this.hindranceIn(error);
      throw hindrance ? new Hindrance(hindrance) : error;
    }
  }

  /** One sentence on what is wrong with the file, when that is why a request has failed. */
  hindranceIn(error: unknown): string | undefined {
    return troubleWith(this.file ?? 'The memory', error);
  }

  /** Runs `work` whole or, when it throws, not at all. */
  transaction<T>(work: () => T): T {
    this.#database.exec('BEGIN');
    try {
      const result = work();
      this.#database.exec('COMMIT');
      return result;
    } catch (error) {
      // A full disk has ended it already.
      if (this.inTransaction) this.#database.exec('ROLLBACK');
      throw error;
    }
  }

  get inTransaction(): boolean {
    // Asked after it has closed, the driver ends the whole process.
    return this.#database.open && this.#database.inTransaction;
  }

  close(): void {
    try {
      this.rest();
    } finally {
      this.#unlock?.();
      this.#unlock = undefined;
    }
  }

  /** Leaves all in the one file, as whoever copies the accounts takes that alone, and keeps other worlds from it. */
  rest(): void {
    if (!this.#database.open) return;
    try {
      this.#database.pragma('wal_checkpoint(TRUNCATE)');
    } finally {
      this.#database.close();
    }
  }

  state(owner: string, key: string): string | undefined {
    return this.#one<{ json: string }>('SELECT json FROM states WHERE owner = ? AND key = ?', owner, key)
      ?.json;
  }

  setState(owner: string, key: string, json: string): void {
    this.#sql('INSERT OR REPLACE INTO states VALUES (?, ?, ?)').run(owner, key, json);
  }

  passwordHash(account: string): string | undefined {
    return this.#one<{ passwordHash: string }>('SELECT * FROM accounts WHERE name = ?', account)
      ?.passwordHash;
  }

  /** False when the name was taken meanwhile. */
  addAccount(account: string, passwordHash: string): boolean {
    return this.#sql('INSERT OR IGNORE INTO accounts VALUES (?, ?)').run(account, passwordHash).changes > 0;
  }

  addSession(tokenHash: string, account: string, expires: number): void {
    this.#sql('INSERT INTO sessions VALUES (?, ?, ?)').run(tokenHash, account, expires);
  }

  sessionAccount(tokenHash: string, now: number): string | undefined {
    const query = 'SELECT account FROM sessions WHERE tokenHash = ? AND expires > ?';
    return this.#one<{ account: string }>(query, tokenHash, now)?.account;
  }

  dropExpiredSessions(now: number): void {
    this.#sql('DELETE FROM sessions WHERE expires <= ?').run(now);
  }

  addRole(fields: Omit<RoleRow, 'uid'>): RoleRow {
    const { last } = this.#one<{ last: number | null }>('SELECT max(rowid) AS last FROM roles')!;
    const row = { ...fields, uid: String(FIRST_ROLE_UID + (last ?? 0)) };
    this.#sql('INSERT INTO roles VALUES (@uid, @account, @sid, @nick, @leadid, @createTime)').run(row);
    return row;
  }

  rename(uid: string, nick: string): void {
    this.#sql('UPDATE roles SET nick = ? WHERE uid = ?').run(nick, uid);
  }

  role(uid: string): RoleRow | undefined {
    return this.#one('SELECT * FROM roles WHERE uid = ?', uid);
  }

  roleNamed(sid: string, nick: string): RoleRow | undefined {
    return this.#one('SELECT * FROM roles WHERE sid = ? AND nick = ?', sid, nick);
  }

  rolesOfAccount(account: string): RoleRow[] {
    return this.#sql('SELECT * FROM roles WHERE account = ? ORDER BY rowid').all(account) as RoleRow[];
  }

  rolesOnServer(sid: string): RoleRow[] {
    return this.#sql('SELECT * FROM roles WHERE sid = ? ORDER BY rowid').all(sid) as RoleRow[];
  }

  #one<Row>(query: string, ...values: (string | number)[]): Row | undefined {
    return this.#sql(query).get(...values) as Row | undefined;
  }

  #sql(query: string): Statement {
    const statement = this.#statements.get(query) ?? new Statement(this.#database.prepare(query));
    this.#statements.set(query, statement);
    return statement;
  }
}

function openDatabase(file = ':memory:'): Database.Database {
  const database = new Database(file);
  // A commit in the log survives the death of the process, without a wait for the disk on each request.
  database.pragma('journal_mode = WAL');
  database.pragma('synchronous = NORMAL');
  const [{ user_version: form }] = database.pragma('user_version') as { user_version: number }[];
  if (form > FORM)
    throw new Hindrance(`${file} was written by a newer version of the game: play it with that.`);
  database.exec(TABLES);
  if (form < FORM) database.pragma(`user_version = ${FORM}`);
  return database;
}
