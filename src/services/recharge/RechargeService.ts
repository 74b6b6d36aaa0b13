import { byName } from '@/core/byName';
import { OsType, PlatformType } from '@/core/const/platform';
import { LaunchManager } from '@/core/LaunchManager';
import { msgPlayer } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';

/** The products that are bought with money, and what happens once one is paid. */
export class RechargeService extends ServiceBase {
  readonly #products = this.startRecord(msgPlayer.CSPlayerRechargeQuery, () => ({
    device: LaunchManager.instance.device,
  }));

  override init(): void {
    super.init();
    this.onNotice('SCPlayerRechargeNotice', notice => this.#onPaid(notice));
  }

  /** The mini-game platforms forbid paying on iOS; one of them can lift that at launch. */
  isCloseRecharge(): boolean {
    const { platform, device, rechargeable } = LaunchManager.instance;
    if (device !== OsType.IOS) return false;
    return platform === PlatformType.QQGame || (platform === PlatformType.Wechat && !rechargeable);
  }

  getRechargeInfoById(rechargeId: number): msgPlayer.RechargeItem | null {
    return this.#products.value.rechargeItems.find(product => product.rechargeId === rechargeId) ?? null;
  }

  /** Has the platform take the payment. That it succeeded is only known when the server's notice comes. */
  playerRechargeOrder(rechargeId: number, ext: object): void {
    this.request(msgPlayer.CSPlayerRechargeOrder, { rechargeId, ext: JSON.stringify(ext) }, ({ order }) => {
      const product = this.getRechargeInfoById(rechargeId);
      const { uid } = ServiceCenter.playerService.userInfo;
      if (product) byName('GameManager')?.getInstance().currentSDK?.recharge(uid, product, order);
    });
  }

  #onPaid({ rechargeId, ext }: msgPlayer.SCPlayerRechargeNotice): void {
    const { roleReport } = ServiceCenter.playerService.userInfo;
    void byName('GameManager')
      ?.getInstance()
      .currentSDK?.reportData('payment', { ...roleReport, rechargeId, ext });
    const { reward = [], give = [] } = this.getRechargeInfoById(rechargeId) ?? {};
    if (reward.length + give.length > 0) windows.showRewards([...reward, ...give]);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    rechargeService: RechargeService;
  }
}
registerService('rechargeService', RechargeService, { place: 51 });
