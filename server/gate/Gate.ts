import { Gender } from '@/core/const/login';
import { ResultCode } from '@/net/ResultCode';
import type { PreparedAccount } from '../kit/feature';
import { foundRole } from '../kit/foundRole';
import { Refusal, refuse } from '../kit/refuse';
import type { Turn } from '../kit/Turn';
import { settleOrder } from '../ledger/trade/orders';
import type { World } from '../World';
import { Accounts } from './Accounts';
import { parseObject, readLoginParams, textOf } from './loginParams';
import { randomName } from './names';
import { NOTICES } from './notices';
import { isPrepared, PREPARED_ROLES } from './prepared';
import { checkServerOpen, groupsOf, HOME_SID, serversOf } from './servers';

export const SOCKET_PATH = '/socket';

const NAMES_AT_ONCE = 10;
const LONGEST_LOG = 4000;

export interface GateRequest {
  path: string;
  /** JSON text. */
  body: string;
  /** Where the client reached the gate, as "http://host:port": the addresses in the reply lead there too. */
  origin: string;
  /** Where the request comes from: who guesses at passwords there holds up nobody elsewhere. */
  sender?: string;
  /** Any but this machine's own page: nothing that needs no secret is open to it. */
  isStranger?: boolean;
}

/** A refusal has a status other than 200, and its code as the text. */
export interface GateReply {
  status: number;
  text: string;
}

type Body = Record<string, unknown>;

/** The launch service and the login gate: all that a client asks before it opens the socket. */
export class Gate {
  readonly accounts: Accounts;
  readonly #routes = new Map<string, (body: Body, request: GateRequest) => object | Promise<object>>([
    ['/client/launch', (_body, { origin }) => ({ centerUrl: `${origin}/`, rechargeable: true })],
    ['/gate/queryServer', (body, request) => this.#queryServer(body, request)],
    ['/gate/selectServer', (body, { origin }) => this.#selectServer(body, origin)],
    ['/gate/randomName', body => this.#randomNames(body)],
    ['/gate/clientLog', body => this.#clientLog(body)],
    ['/gate/paid', (body, request) => this.#paid(body, request)],
  ]);

  constructor(private readonly world: World) {
    this.accounts = new Accounts(world);
  }

  serves(path: string): boolean {
    return this.#routes.has(path);
  }

  async answer(request: GateRequest): Promise<GateReply> {
    try {
      const route = this.#routes.get(request.path) ?? refuse(ResultCode.UnknownCommand);
      const reply = await route(parseObject(request.body) ?? refuse(ResultCode.BadRequest), request);
      return { status: 200, text: JSON.stringify(reply) };
    } catch (error) {
      if (error instanceof Refusal) return { status: 400, text: String(error.code) };
      return { status: 500, text: String(this.world.report(error)) };
    }
  }

  /** Gives a prepared account its role, unless it has one. */
  prepare(account: PreparedAccount): void {
    if (this.world.store.rolesOfAccount(account).length > 0) return;
    this.world.turn(turn => {
      const { nick, leadid } = PREPARED_ROLES[account];
      const isTaken = turn.roleNamed(HOME_SID, nick);
      const role = foundRole(turn, {
        account,
        sid: HOME_SID,
        leadid,
        nick: isTaken ? freeName(turn, leadid) : nick,
      });
      for (const feature of this.world.features.all) feature.onPrepare?.(role, account);
    });
  }

  async #queryServer(body: Body, request: GateRequest): Promise<object> {
    this.#obeySwitch();
    const params = readLoginParams(body.pfData);
    const pordaToken = await this.accounts.signIn(params, request);
    if (isPrepared(params.openid)) this.prepare(params.openid);
    return this.world.turn(turn => {
      const servers = serversOf(turn);
      const roles = turn
        .rolesOfAccount(params.openid)
        .map(({ sid, uid, nick, card }) => ({ sid, uid, nick, level: card.level ?? 1 }));
      const VEKData = params.isOfPlatform ? makersIds(params.openid) : undefined;
      return {
        groups: groupsOf(servers),
        servers,
        roles,
        notices: NOTICES,
        isLook: true,
        pordaToken,
        VEKData,
      };
    });
  }

  #selectServer(body: Body, origin: string): object {
    this.#obeySwitch();
    this.accounts.ofSession(readLoginParams(body.pfData));
    this.world.turn(turn => checkServerOpen(turn, textOf(body.sid)));
    return { message: origin.replace(/^http/, 'ws') + SOCKET_PATH };
  }

  #randomNames(body: Body): object {
    const gender = body.gender === Gender.Female ? Gender.Female : Gender.Male;
    const names = this.world.turn(turn =>
      Array.from({ length: NAMES_AT_ONCE }, () => freeName(turn, gender)),
    );
    return { names: [...new Set(names)] };
  }

  #clientLog(body: Body): object {
    this.world.log('client:', quoted(textOf(body.log).slice(0, LONGEST_LOG)));
    return {};
  }

  /** Where a fake platform says that an order is paid, as a real one's server would. */
  #paid(body: Body, { isStranger }: GateRequest): object {
    if (isStranger || !this.world.settings.trustsPlatforms) refuse(ResultCode.NotVerified);
    this.world.turn(turn => settleOrder(turn, textOf(body.ext)));
    return {};
  }

  #obeySwitch(): void {
    const { gateCode } = this.world.switches;
    if (gateCode) refuse(gateCode);
  }
}

/** With all its signs in sight, so that a stranger's text can neither forge a line of the log nor steer the terminal. */
function quoted(text: string): string {
  return JSON.stringify(text).replace(
    /[\p{Cc}\p{Cf}\p{Zl}\p{Zp}]/gu,
    sign => `\\u${sign.codePointAt(0)!.toString(16).padStart(4, '0')}`,
  );
}

/** Stands in for what the maker's server would know of a player, which the client hands to the maker's SDK. */
function makersIds(account: string): object {
  return { uid: `uid-${account}`, session: `session-${account}`, openid: account };
}

/** A name that is most likely free where new players go. */
function freeName(turn: Turn, gender: Gender): string {
  const candidates = Array.from({ length: 5 }, () => randomName(gender));
  return candidates.find(name => !turn.roleNamed(HOME_SID, name)) ?? candidates[0];
}
