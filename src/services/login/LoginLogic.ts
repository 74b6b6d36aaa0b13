import { byName } from '@/core/byName';
import { entryErrors } from '@/core/const/entryErrors';
import { GameStatus, type Gender } from '@/core/const/login';
import { AlertStyle } from '@/core/const/views';
import { EventDispatcher } from '@/core/EventDispatcher';
import { eventName } from '@/core/GameEvent';
import { HttpError } from '@/core/GameHttpRequest';
import { LaunchManager } from '@/core/LaunchManager';
import { Tips } from '@/core/Tips';
import { FormatUtil } from '@/core/text/FormatUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { page } from '@/framework/adapter/platform/page';
import { msgEntry } from '@/generated/entry';
import { NetManager } from '@/net/NetManager';
import { RequestError } from '@/net/RequestError';
import { ResultCode } from '@/net/ResultCode';
import { UserInfo } from '../player/UserInfo';
import { Connection } from './Connection';
import { gate, type LoginParam, type ServerId } from './gate';

export const LoginEvents = {
  /** The open line to the game server closed, or a request on it timed out; `replaced` by another login. */
  LineLost: eventName<{ replaced: boolean }>('LoginEvents.LineLost'),
} as const;

/** After these only a restart helps. */
const fatalEntryCodes: readonly number[] = [
  ResultCode.HandshakeFailed,
  ResultCode.NotVerified,
  ResultCode.Maintenance,
];

const gameManager = () => byName('GameManager')?.getInstance();

/** The talk with gate and game server up to the login reply. The start script decides when each step runs. */
export class LoginLogic extends EventDispatcher {
  static #instance?: LoginLogic;

  static getInstance(): LoginLogic {
    LoginLogic.#instance ??= new LoginLogic();
    return LoginLogic.#instance;
  }

  /** The one record of the run, kept across restarts. */
  readonly userInfo = new UserInfo();
  readonly maxQueryServerTimes = 5;

  /** Rises with every call to the gate and every `clear`, so that an outdated answer knows it is. */
  #gateCall = 0;
  #connection?: Connection;
  /** The connection on which a login or a role creation is under way or has succeeded. */
  #entering?: Connection;

  constructor() {
    super();
    ServerTimeUtil.follow(this.userInfo);
  }

  /** A text of the language pack, which serves until the tables are loaded. */
  getLang(key: string, ...params: unknown[]): string {
    return FormatUtil.replaces(page.global('langPacks')?.[key] ?? key, params);
  }

  /** `secrets` go to the gate with the login parameters of this one call, and are kept nowhere. */
  async queryServerList(secrets?: LoginParam): Promise<boolean> {
    const user = this.userInfo;
    const ask = () => gate.queryServer({ ...user.param, ...secrets });
    const reply = await this.#askGate(ask, '网络不稳定，请重新连接！', AlertStyle.SingleButton);
    if (!reply) return false;
    user.setServerGroups(reply.groups ?? []);
    user.setRoles(reply.roles ?? []);
    user.setServerLists(reply.servers ?? []);
    user.notice = reply.notices ?? [];
    user.isLook = reply.isLook ?? false;
    user.pordaToken = reply.pordaToken;
    gameManager()?.currentSDK?.loginSuccess(reply);
    return true;
  }

  /**
   * Gives up the line to any server chosen before, and starts connecting to this one. It never answers if another choice
   * or `clear` follows first.
   */
  async selectServer(sid: ServerId): Promise<boolean> {
    this.#dropConnection();
    const ask = () => gate.selectServer(sid, { ...this.userInfo.param });
    const reply = await this.#whileLatest(this.#askGate(ask, '请求服务器地址失败！', AlertStyle.Nomal));
    if (!reply) return false;
    console.log('-------连接ss', reply.message);
    console.log('--------sid', sid);
    this.userInfo.setSocketUrl(reply.message ?? '');
    this.userInfo.sid = String(sid);
    return this.#connectSocketClient();
  }

  /** Answers once the chosen server has accepted the handshake; never if another is chosen before. */
  get handed(): Promise<void> {
    return this.#connection?.handed ?? new Promise(() => {});
  }

  /** Whether the role is logged in. Where it is not, the player has been told why. */
  async loginServer(): Promise<boolean> {
    const send = () => {
      const fields = this.#entryFields();
      console.log('登陆服务器发送请求:', { pf: fields.pf, sid: fields.sid });
      return NetManager.asyncRequest(msgEntry.CSLogin, fields);
    };
    const reply = await this.#enter(send, code => this.#onLoginError(code));
    if (reply) this.#completeLogin(reply);
    return reply !== undefined;
  }

  /** Whether there is a role now, which is then logged in. `onError` hears the code of a refusal. */
  async createRole(leadid: Gender, nick: string, onError: (code: number) => void): Promise<boolean> {
    const send = () =>
      NetManager.asyncRequest(msgEntry.CSCreateRole, { ...this.#entryFields(), nick, leadid });
    const reply = await this.#enter(send, onError);
    if (!reply) return false;
    gameManager()?.updateGameStatus(GameStatus.CreateRole);
    this.#completeLogin(reply);
    const { roleReport, power, vip } = this.userInfo;
    void gameManager()?.currentSDK?.reportData('createRole', { ...roleReport, power, vip: vip + 1 });
    return true;
  }

  /** The gate's proposals; none when it can't be asked. */
  async randomName(gender: Gender): Promise<string[] | undefined> {
    console.log('请求随机名字', gender);
    try {
      return (await gate.randomName(gender)).names ?? [];
    } catch (error) {
      console.log('请求随机名字错误', error);
      return undefined;
    }
  }

  /** Shows what a refused login or role creation means; a fatal code also offers the restart. */
  showEntryError(code: number): void {
    const text = entryErrors.get(code);
    if (!text) return;
    Tips.shared.showTips(this.getLang(text));
    if (fatalEntryCodes.includes(code)) gameManager()?.startScrit?.alertRestart(text);
  }

  /** For a change of account: the token and the server choice were the other one's. */
  forgetAccount(): void {
    this.userInfo.pordaToken = undefined;
    this.userInfo.setSelectServer(undefined);
  }

  /** Gives up the line, and whatever the gate is still asked. */
  clear(): void {
    this.#gateCall++;
    this.#dropConnection();
    this.userInfo.clear();
  }

  /** An answer that comes only if the gate isn't asked anew before, nor the game restarted. */
  async #whileLatest<T>(answer: Promise<T>): Promise<T> {
    const call = this.#gateCall;
    const value = await answer;
    return call === this.#gateCall ? value : new Promise(() => {});
  }

  /** Asks until the gate answers or refuses with a known code; the seventh failure in a row offers the restart. */
  async #askGate<Reply>(
    ask: () => Promise<Reply>,
    giveUp: string,
    style: AlertStyle,
  ): Promise<Reply | undefined> {
    const call = ++this.#gateCall;
    for (let queryServerTimes = 0; ; queryServerTimes++) {
      try {
        const reply = await ask();
        return call === this.#gateCall ? reply : undefined;
      } catch (error) {
        if (call !== this.#gateCall) return undefined;
        const code = error instanceof HttpError ? error.message : undefined;
        if (await LaunchManager.instance.handleServerError(code, true)) return undefined;
        if (queryServerTimes <= this.maxQueryServerTimes) continue;
        gameManager()?.startScrit?.alertRestart(giveUp, style);
        return undefined;
      }
    }
  }

  #connectSocketClient(): boolean {
    const url = this.userInfo.socketUrl;
    if (!url || gameManager()?.protuBuffInited === false) {
      console.warn('Not connecting: the socket address or the message schema is missing');
      return false;
    }
    try {
      this.#connection = new Connection(url, ({ data }) =>
        this.dispatchEvent(LoginEvents.LineLost, { replaced: 'replaced' in data }),
      );
      return true;
    } catch (error) {
      console.error(error);
      return false;
    }
  }

  #dropConnection(): void {
    this.#connection?.drop();
    this.#connection = undefined;
  }

  #entryFields() {
    const { sid = '', param, pordaToken } = this.userInfo;
    return { sid, pf: LaunchManager.instance.platform, pfData: JSON.stringify({ ...param, pordaToken }) };
  }

  /** Sends a login or a role creation, unless this connection has had one that wasn't refused. */
  async #enter<Reply>(
    send: () => Promise<{ data: Reply }>,
    onRefused: (code: number) => void,
  ): Promise<Reply | undefined> {
    if (this.#entering === this.#connection) return undefined;
    this.#entering = this.#connection;
    try {
      return (await send()).data;
    } catch (error) {
      if (!(error instanceof RequestError)) throw error;
      if (error.lost) return undefined;
      this.#entering = undefined;
      onRefused(error.rs);
      return undefined;
    }
  }

  #onLoginError(code: number): void {
    if (fatalEntryCodes.includes(code)) {
      this.showEntryError(code);
      return;
    }
    if (code === ResultCode.NoRole) Tips.shared.showTips(this.getLang('login.unCreateRole'));
  }

  #completeLogin(reply: msgEntry.SCLogin | msgEntry.SCCreateRole): void {
    const user = this.userInfo;
    user.leadid = reply.leadid;
    user.nick = reply.nick;
    user.power = reply.power;
    user.uid = reply.uid;
    user.vip = reply.vip;
    user.level = reply.level;
    user.ts = reply.ts;
    user.offset = reply.offset;
    user.clientData = { ...reply.clientData };
    user.zhizun = reply.zhizun;
    user.zhufu = reply.zhufu;
    user.label = reply.label;
    user.serverOpenTime = reply.serverOpenTime;
    user.systemOpenGotIds = reply.systemOpenGotIds;
    user.createTime = reply.createTime;
    const { roleReport, power, vip } = user;
    void gameManager()?.currentSDK?.reportData('enterGame', { ...roleReport, power, vip });
  }
}
