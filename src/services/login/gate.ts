import type { Gender, ServerStatus } from '@/core/const/login';
import { LaunchManager } from '@/core/LaunchManager';

/** The gate gives server ids as texts or as numbers. */
export type ServerId = string | number;

export interface ServerInfo {
  sid: ServerId;
  name: string;
  status: ServerStatus;
  openTime: number;
}

export interface ServerGroup {
  gid: string | number;
  name: string;
  sids: ServerId[];
}

/** One of the account's roles. */
export interface RoleInfo {
  sid: ServerId;
  nick?: string;
  level?: number;
}

export interface LoginNotice {
  mainName: string;
  content: string;
}

/** What a platform's login hands over; the account form hands over the account. */
export type LoginData = string | object;

/** What the platform adapter made of its login; it goes to gate and game server as `pfData`. */
export type LoginParam = Record<string, unknown>;

export interface ServerListReply {
  groups?: ServerGroup[];
  roles?: RoleInfo[];
  servers?: ServerInfo[];
  notices?: LoginNotice[];
  isLook?: boolean;
  /** Stands for the account in every later request. */
  pordaToken?: string;
  /** For the platform adapters. */
  VEKData?: { uid: string; session: string; openid: string };
}

async function ask<Reply>(path: string, body: object): Promise<Reply> {
  const launch = LaunchManager.instance;
  const reply = JSON.parse(await launch.post(launch.centerUrl + path, body));
  if (typeof reply !== 'object' || reply === null) throw new Error(`${path} answered with no object`);
  return reply;
}

/** The login service. It refuses with an `HttpError` whose message is its error code. */
export const gate = {
  queryServer(pfData: LoginParam): Promise<ServerListReply> {
    return ask('gate/queryServer', { pf: LaunchManager.instance.platform, pfData });
  },

  /** The reply's `message` is the server's socket address. */
  selectServer(sid: ServerId, pfData: LoginParam): Promise<{ message?: string }> {
    return ask('gate/selectServer', { sid, pfData, pf: LaunchManager.instance.platform });
  },

  randomName(gender: Gender): Promise<{ names?: string[] }> {
    return ask('gate/randomName', { gender });
  },

  /** Never fails: the failure of an error report would be reported in turn. */
  clientLog(log: string): void {
    ask('gate/clientLog', { pf: LaunchManager.instance.platform, log }).catch(() => {});
  },
};
