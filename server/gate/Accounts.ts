import { randomBytes } from 'node:crypto';
import { ResultCode } from '@/net/ResultCode';
import { DAY } from '../kit/calendar';
import { refuse } from '../kit/refuse';
import { DEVELOPMENT_SETTINGS } from '../settings';
import type { World } from '../World';
import type { GateRequest } from './Gate';
import type { LoginParams } from './loginParams';
import { digestOf, hashPassword, matchesHash, sameSecret } from './passwords';
import { isPrepared } from './prepared';
import { Queue, Queues } from './Queue';

const LONGEST_ACCOUNT = 64;
/** By the real clock: shifting the world's throws nobody out. */
const SESSION_LIFE = 7 * DAY;

/** What a wrong password costs, so that guessing one takes years. */
const PAUSE_AFTER_MISS = 1000;
const MOST_TRIES_WAITING = 10;
/** Hashing takes a thread of Node's pool for a while, and the files of the page need some too. */
const HASHES_AT_ONCE = 2;
const MOST_HASHES_WAITING = 200;

type Sender = Pick<GateRequest, 'sender' | 'isStranger'>;

/** Who is who: passwords at the door, session tokens from there on. Only hashes of either are stored. */
export class Accounts {
  /** One try at a time for an account and a sender together, so that guesses don't keep its owner out. */
  readonly #doors = new Queues(1, MOST_TRIES_WAITING);
  /** Before the hashing, so that one who tries account after account holds up no other sender. */
  readonly #senders = new Queues(HASHES_AT_ONCE, MOST_HASHES_WAITING);
  readonly #hashing = new Queue(HASHES_AT_ONCE, MOST_HASHES_WAITING);

  constructor(private readonly world: World) {}

  /** Returns a session token, for the right password or for a token that still holds. A new account registers. */
  async signIn(params: LoginParams, { sender = '', isStranger }: Sender = {}): Promise<string> {
    const { openid, password, pordaToken } = params;
    const { trustsPlatforms } = this.world.settings;
    // Everybody knows the development password, also the author of a page that the developer happens to visit.
    if (isStranger && isPrepared(openid) && password === DEVELOPMENT_SETTINGS.preparedPassword)
      refuse(ResultCode.NotVerified);
    // Only the platform's own server could verify its login, and this world asks none.
    if (params.isOfPlatform && trustsPlatforms && !isStranger) return this.openSession(openid);
    if (!password) {
      this.ofSession(params);
      return pordaToken;
    }
    const isSound = openid !== '' && openid.length <= LONGEST_ACCOUNT;
    if (!isSound || !(await this.#tryAt(openid, password, sender))) refuse(ResultCode.NotVerified);
    return this.openSession(openid);
  }

  /** Returns a token for the account, no questions asked. */
  openSession(account: string): string {
    const { store, realTime } = this.world;
    const token = randomBytes(24).toString('hex');
    store.dropExpiredSessions(realTime());
    store.addSession(this.#hashOf(token, account), account, realTime() + SESSION_LIFE);
    return token;
  }

  /** The account named in the parameters; refuses unless their token is that account's. */
  ofSession({ openid, pordaToken }: LoginParams): string {
    const account = this.world.store.sessionAccount(this.#hashOf(pordaToken, openid), this.world.realTime());
    return account === openid ? account : refuse(ResultCode.NotVerified);
  }

  /** A token with the GM right holds only as long as the password that won it. */
  #hashOf(token: string, account: string): string {
    const secret = isPrepared(account)
      ? JSON.stringify([token, this.world.settings.preparedPassword])
      : token;
    return digestOf(secret).toString('hex');
  }

  #tryAt(account: string, password: string, sender: string): Promise<boolean> {
    return this.#doors.pass(`${sender} ${account}`, async () => {
      const isRight = await this.#accepts(account, password, sender);
      if (!isRight) await new Promise(resolve => setTimeout(resolve, PAUSE_AFTER_MISS));
      return isRight;
    });
  }

  async #accepts(account: string, password: string, sender: string): Promise<boolean> {
    const { store, settings } = this.world;
    if (isPrepared(account))
      return !!settings.preparedPassword && sameSecret(password, settings.preparedPassword);
    const hashing = <T>(work: () => Promise<T>) => this.#senders.pass(sender, () => this.#hashing.pass(work));
    const hash = store.passwordHash(account);
    if (hash) return hashing(() => matchesHash(password, hash));
    return store.addAccount(account, await hashing(() => hashPassword(password)));
  }
}
