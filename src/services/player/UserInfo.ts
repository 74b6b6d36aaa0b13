import { MaterialType, ResourceId } from '@/core/const/items';
import { ServerStatus } from '@/core/const/login';
import { LaunchManager } from '@/core/LaunchManager';
import { sameId } from '@/core/util/sameId';
import { device } from '@/framework/adapter/platform/device';
import type { msgEntry } from '@/generated/messages';
import type {
  LoginData,
  LoginNotice,
  LoginParam,
  RoleInfo,
  ServerGroup,
  ServerId,
  ServerInfo,
} from '../login/gate';
import { ServiceCenter } from '../ServiceCenter';
import { PlayerInfo } from './PlayerInfo';

/**
 * The player who is logged in, with all that the login road has learned, in that order. There is one for the whole run.
 */
export class UserInfo extends PlayerInfo {
  // ---- from the platform

  openId: LoginData = '';
  param?: LoginParam;

  get platform() {
    return LaunchManager.instance.platform;
  }

  get device() {
    return LaunchManager.instance.device;
  }

  setLoginInfo(openId: LoginData, param: LoginParam): void {
    this.openId = openId;
    this.param = param;
  }

  // ---- from the gate

  notice: LoginNotice[] = [];
  /** Whether the first notice opens at once. */
  isLook = false;
  socketUrl?: string;
  #pordaToken?: string;
  #roles: RoleInfo[] = [];
  #serverGroups: ServerGroup[] = [];
  #servers: ServerInfo[] = [];
  #selectedServer?: ServerInfo;

  get pordaToken(): string | undefined {
    return this.#pordaToken;
  }

  set pordaToken(token: string | undefined) {
    this.#pordaToken = token;
    if (this.param) this.param.pordaToken = token;
  }

  setRoles(roles: RoleInfo[]): void {
    this.#roles = roles;
  }

  getRoles(): RoleInfo[] {
    return this.#roles;
  }

  hasRole(): boolean {
    return this.#roles.length > 0;
  }

  getRoleInfo(sid: ServerId | undefined): RoleInfo | undefined {
    return this.#roles.find(role => sameId(role.sid, sid));
  }

  hasServerRole(sid: ServerId | undefined): boolean {
    return this.getRoleInfo(sid) !== undefined;
  }

  setServerGroups(groups: ServerGroup[]): void {
    this.#serverGroups = groups;
  }

  getServerGroups(): ServerGroup[] {
    return this.#serverGroups;
  }

  setServerLists(servers: ServerInfo[]): void {
    this.#servers = servers;
  }

  getServerLists(): ServerInfo[] {
    return this.#servers;
  }

  getServer(sid: ServerId | undefined): ServerInfo | undefined {
    return this.#servers.find(server => sameId(server.sid, sid));
  }

  /** The newest that is open: new players are sent there. */
  getNewestServer(): ServerInfo | undefined {
    return this.#servers.findLast(
      ({ status }) => status !== ServerStatus.Close && status !== ServerStatus.Unopen,
    );
  }

  setSelectServer(server: ServerInfo | undefined): void {
    this.#selectedServer = server;
  }

  /** The chosen server, or else that of the first role. */
  getCanEnterServer(): ServerId | undefined {
    const sid = (this.#selectedServer ?? this.#roles[0])?.sid;
    if (sid === undefined) console.warn('没有可以进入的服务器列表');
    return sid;
  }

  setSocketUrl(url: string): void {
    this.socketUrl = url;
  }

  /** Drops the socket address; the rest stays until the next login overwrites it. */
  clear(): void {
    this.socketUrl = undefined;
  }

  // ---- from the game server

  /** The server's time-zone offset in milliseconds. */
  offset = 0;
  /** The device's clock when `ts` was written; the two give the server time. */
  loginTime = 0;
  clientData: Record<string, string> = {};
  /** The supreme card; absent for a player who doesn't hold it. */
  zhizun?: msgEntry.Zhizun;
  /** The blessing card, likewise. */
  zhufu?: msgEntry.Zhufu;
  /** The function descriptions whose opening reward has been taken. */
  systemOpenGotIds: readonly number[] = [];
  /** Whether this is the first login of the day. */
  isFirstLogin = false;
  #ts = 0;

  /** The server time at login, or when it was last asked for. */
  get ts(): number {
    return this.#ts;
  }

  set ts(time: number) {
    this.#ts = time;
    this.loginTime = device.now();
  }

  getClientData(key: string): string | undefined {
    return Object.hasOwn(this.clientData, key) ? this.clientData[key] : undefined;
  }

  /** No value removes the key. */
  setClientData(key: string, value?: string): void {
    const { [key]: _former, ...others } = this.clientData;
    this.clientData = value === undefined ? others : { ...others, [key]: value };
  }

  hasZhiZun(): boolean {
    return this.zhizun !== undefined;
  }

  hasZhufu(): boolean {
    return this.zhufu !== undefined;
  }

  /** The diamonds held. Publishers ask for them while the services may still be on their way; until then there are none. */
  get balance(): number {
    return ServiceCenter.getMaterialService(MaterialType.Resource)?.getUserCountById(ResourceId.Diamond) ?? 0;
  }

  /** The role, as every report to the publishing platform names it. */
  get roleReport() {
    const { sid, uid, nick, level } = this;
    return { zoneId: sid, zoneName: sid, roleId: uid, roleName: nick, roleLevel: level };
  }
}
