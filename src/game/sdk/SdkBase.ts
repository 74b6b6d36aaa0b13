import type { MainEnterDefine } from '@/config/rows/map';
import { ActId } from '@/core/const/activity/activity';
import { type BehaviorFrom, type BranchStep, type GameStatus, PlatformFuncId } from '@/core/const/login';
import type { LoginData, LoginParam, ServerListReply } from '@/services/login/gate';
import { ServiceCenter } from '@/services/ServiceCenter';
import { restartGame } from './restartGame';

/** The player's role, as the platforms want to hear of it. */
export interface RoleReport {
  zoneId: string;
  zoneName: string;
  roleId: string;
  roleName: string;
  roleLevel: number;
  power: number;
  vip: number;
}

/** The kinds of report, each with what comes with it. */
export interface Reports {
  selectServer: Record<string, never>;
  /** A player without any role has logged in. */
  active: Record<string, never>;
  enterGame: RoleReport;
  createRole: RoleReport;
  levelup: RoleReport;
  payment: Omit<RoleReport, 'power' | 'vip'> & { rechargeId: number; ext: string };
  /** The floor of the tongtian tower. */
  TowerofBabel: number;
}

export type Report = { [Kind in keyof Reports]: [kind: Kind, info: Reports[Kind]] }[keyof Reports];

/** What a payment needs of a recharge product. */
export interface Product {
  rechargeId: number;
  /** The price in yuan. */
  rmb: number;
  itemId: string | number;
  name: string;
  des: string;
}

const ADD_TO_DESKTOP_ACT = 24002;
const SUBSCRIBE_ACT = 24003;

/** All that the client asks of a publishing platform, with defaults: an adapter overrides what its platform offers. */
export class SdkBase {
  /** Makes of a platform's login result the parameters that gate and game server receive. */
  handlerParam(_loginData: LoginData): LoginParam {
    return {};
  }

  /** Runs at every start, so also after a restart. */
  async init(): Promise<boolean> {
    console.log('SdkBase init');
    return true;
  }

  /** Calls of the native shell. */
  onInitCallBack(_data: unknown): void {}
  onLogoutCallBack(): void {}

  restart(): void {
    restartGame();
  }

  /** Ends, on success, in `GameManager.start`. */
  login(): void {
    console.log('SdkBase login: this platform has none');
  }

  updateGameStatus(_status: GameStatus): void {}

  shareSuccess(): void {
    this.doShareSuccess();
  }

  paySuccess(): void {
    console.log('支付成功！');
  }

  /** `order` is the JSON text of the server's order. */
  recharge(_uid: string, _product: Product, _order: string): void {}
  shareMsg(_from?: BehaviorFrom): void {}
  addToDesktop(): void {}
  subscribe(): void {}
  reportUserBehavior(_from: string | undefined, _step: BranchStep): void {}

  /** The gate has sent its server list. */
  loginSuccess(_reply: ServerListReply): void {}

  /** The main screen stands. */
  enterGameHandler(): void {}

  /** One of the gate's proposed names that the platform accepts. */
  async pickName(names: string[]): Promise<string | undefined> {
    return names[0];
  }

  /** Whether the platform accepts a text that a player typed. */
  async checkString(_text: string): Promise<boolean> {
    return true;
  }

  /** The three `do…Success` ask the server for the reward. */
  doShareSuccess(): void {
    ServiceCenter.activityService.activityAct32Invite(ActId.ActShare);
  }

  doAddToDesktopSuccess(): void {
    ServiceCenter.activityService.promotionSuccess(ADD_TO_DESKTOP_ACT);
  }

  doSubscribeSuccess(): void {
    ServiceCenter.activityService.promotionSuccess(SUBSCRIBE_ACT);
  }

  /** Nobody waits for a report, so it must not fail. */
  async reportData(..._report: Report): Promise<void> {}

  /** Hides the entrances that only some platforms have. */
  isIconVisible(entrance: MainEnterDefine): boolean {
    return !(Number(entrance.key) in PlatformFuncId);
  }

  /** Runs an operation that only some adapters have. */
  callMethod(name: 'openSVIP'): void {
    this[name]?.();
  }

  protected openSVIP?(): void;
}
