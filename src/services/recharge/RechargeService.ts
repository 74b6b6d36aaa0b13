import { byName } from '@/core/byName';
import { ActType } from '@/core/const/activity/activity';
import type { ItemRef } from '@/core/const/items';
import { OsType, PlatformType } from '@/core/const/platform';
import type { RechargeType } from '@/core/const/trade/shop';
import { LaunchManager } from '@/core/LaunchManager';
import { clock } from '@/engine/clock';
import { msgPlayer } from '@/generated/messages';
import type { ActivityInfo } from '../activity/ActivityInfo';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { RechargeInfo } from './RechargeInfo';

/** What a caller sends with an order, and gets back with the notice of its payment. */
export interface OrderExt {
  rechargeId?: number;
  /** The activity that the purchase belongs to. */
  actId?: number;
  /** The row of cfgAct40 that is bought. */
  other?: number;
}

/** What a platform may take to cover the game with its payment; until then a player may well tap again. */
const PAYMENT_OPENS_MS = 2000;

/** The products that are bought with money, and what happens once one is paid. */
export class RechargeService extends ServiceBase {
  readonly #products = this.perLogin(() => ({ rechargeInfoMap: new Map<number, RechargeInfo>() }));
  /** When the platform was last asked to take the payment of an order. */
  readonly #payments = this.perLogin(() => ({ openedAt: new Map<string, number>() }));

  override init(): void {
    super.init();
    this.onNotice('SCPlayerRechargeNotice', notice => this.playerRechargeNotice(notice));
    this.playerRechargeQuery();
  }

  playerRechargeQuery(): void {
    const { device } = LaunchManager.instance;
    this.startQuery(msgPlayer.CSPlayerRechargeQuery, { device }, ({ rechargeItems }) => {
      for (const item of rechargeItems) {
        const product = this.getRechargeInfoById(item.rechargeId) ?? new RechargeInfo();
        this.#products.rechargeInfoMap.set(item.rechargeId, product.parse(item));
      }
    });
  }

  /** The mini-game platforms forbid paying on iOS; one of them can lift that at launch. */
  isCloseRecharge(): boolean {
    const { platform, device, rechargeable } = LaunchManager.instance;
    if (device !== OsType.IOS) return false;
    return platform === PlatformType.QQGame || (platform === PlatformType.Wechat && !rechargeable);
  }

  getRechargeInfoById(rechargeId: number): RechargeInfo | null {
    return this.#products.rechargeInfoMap.get(rechargeId) ?? null;
  }

  getRechargeInfosByType(type: RechargeType): RechargeInfo[] {
    return [...this.#products.rechargeInfoMap.values()]
      .filter(product => product.type === type)
      .sort((a, b) => a.order - b.order || a.rechargeId - b.rechargeId);
  }

  /** The activity of the ingot pack, while one is open. */
  getIngotActivity(): ActivityInfo | undefined {
    const { activityService } = ServiceCenter;
    const [actId] = activityService.getActIdsByActTypeId(ActType.ActType37);
    return activityService.getActivityDataByActId(actId);
  }

  /** Whether today's ingots of the pack are waiting. */
  checkRed(): boolean {
    const pack = this.getIngotActivity()?.act37;
    return !!pack?.rechargeTime && !pack.isClaims;
  }

  /**
   * Has the platform take the payment. That it succeeded is only known when the server's notice comes. An order that is
   * repeated while the payment opens comes to nothing.
   */
  async playerRechargeOrder(rechargeId: number, ext: OrderExt) {
    const fields = { rechargeId, ext: JSON.stringify(ext) };
    const { openedAt } = this.#payments;
    const key = JSON.stringify(fields);
    if (clock.real - (openedAt.get(key) ?? Number.NEGATIVE_INFINITY) < PAYMENT_OPENS_MS) return undefined;
    const open = ({ order }: msgPlayer.SCPlayerRechargeOrder) => {
      openedAt.set(key, clock.real);
      const product = this.getRechargeInfoById(rechargeId);
      const { uid } = ServiceCenter.playerService.userInfo;
      if (product) byName('GameManager')?.getInstance().currentSDK?.recharge(uid, product, order);
    };
    return this.ask(msgPlayer.CSPlayerRechargeOrder, fields, open, ['order', rechargeId]);
  }

  playerRechargeNotice(notice: msgPlayer.SCPlayerRechargeNotice): void {
    const { rechargeId, ext } = notice;
    const { roleReport } = ServiceCenter.playerService.userInfo;
    this.#payments.openedAt.clear();
    void byName('GameManager')
      ?.getInstance()
      .currentSDK?.reportData('payment', { ...roleReport, rechargeId, ext });
    this.showRewardView(notice);
  }

  showRewardView({ rechargeId, ext }: msgPlayer.SCPlayerRechargeNotice): void {
    const product = this.getRechargeInfoById(rechargeId);
    const order = readExt(ext);
    const rewards = product && order ? rewardsOf(product, order) : [];
    if (rewards.length > 0) byName('CommonViewUtil')?.showRewardPanel({ materials: rewards });
  }
}

function readExt(text: string): OrderExt | undefined {
  try {
    const ext = JSON.parse(text);
    return ext instanceof Object && !Array.isArray(ext) ? ext : undefined;
  } catch {
    return undefined;
  }
}

function rewardsOf(product: RechargeInfo, { actId, other }: OrderExt): readonly ItemRef[] {
  const { activityService, cfgService } = ServiceCenter;
  const type = actId && activityService.getActTypeIdByActId(actId);
  // The soaring windows follow the activity's record instead.
  if (type === ActType.ActType8 || type === ActType.ActType9) return [];
  if (type !== ActType.ActType40) return product.getRewards();
  const pack = cfgService.activityContainer.getAct40Define(other);
  return pack ? cfgService.recoveryContainer.getShownItems(pack.reward) : [];
}

declare module '@/services/ServiceCenter' {
  interface Services {
    rechargeService: RechargeService;
  }
}
registerService('rechargeService', RechargeService, { place: 51 });
