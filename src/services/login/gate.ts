import type { Gender } from '@/core/const/login';
import { LaunchManager } from '@/core/LaunchManager';
import type {
  LoginNotice,
  LoginParam,
  RoleInfo,
  ServerGroup,
  ServerId,
  ServerInfo,
} from '../player/UserInfo';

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
