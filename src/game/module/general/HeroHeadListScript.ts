import { BattleListServiceEvents } from '@/core/events/equipment/BattleListServiceEvents';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { HeroServiceEvents } from '@/core/events/lineup/HeroServiceEvents';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Node, nodes, Script } from '@/engine';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SEATS, vipOfSeat } from '@/services/seat/seats';
import { PartnerMainSeatInfo } from '../partner/PartnerMainSeatInfo';

/** The shown lists, the topmost last: the lineup's current seat is that one's. */
const shown: HeroHeadListScript[] = [];

/** The four seat heads on top of every window that works on one seat. */
export class HeroHeadListScript extends Script {
  heads = nodes(PartnerMainSeatInfo, SEATS.length);
  imageSelect = nodes(Node, SEATS.length);

  /** The selected seat. A window that opens on another than 0 sets it before it shows. */
  selectIndex = 0;
  /** Runs after the player has chosen a seat that holds a hero. */
  tabChangeCallBack: ((heads: HeroHeadListScript) => void) | undefined;

  override onAwake(): void {
    for (const [seat, head] of this.heads.entries()) this.onClick(head.node, this.onTabChange, seat);
  }

  override onEnable(): void {
    const { battleListService, heroService, playerService } = ServiceCenter;
    this.listen(heroService, HeroServiceEvents.HeroMaterialUpdate, this.updateHead);
    this.listen(battleListService, BattleListServiceEvents.EventBattleHeroPutOn, this.#followLineup);
    this.listen(playerService, PlayerServiceEvent.PropertyChange, this.updateHead);
    shown.push(this);
    battleListService.setCurrentListIndex(this.selectIndex);
    this.updateHead();
  }

  override onDisable(): void {
    shown.splice(shown.indexOf(this), 1);
    ServiceCenter.battleListService.setCurrentListIndex(shown.at(-1)?.selectIndex ?? 0);
  }

  getGuideNode(seat: number): Node | undefined {
    return this.heads[seat]?.face.imageFrame;
  }

  updateHead(): void {
    for (const [seat, head] of this.heads.entries()) {
      head.show(seat, ServiceCenter.battleListService.getHeroUid(seat));
      this.imageSelect[seat].visible = seat === this.selectIndex;
    }
  }

  onTabChange(seat: number): void {
    const { battleListService } = ServiceCenter;
    if (!battleListService.isHaveHeroBySeatId(seat)) {
      Tips.shared.showTips(whyEmpty(seat));
      return;
    }
    this.#select(seat);
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerHeroChangeIcon, seat);
  }

  /** The window shows whoever sits there now, or the player where the partner was taken off. */
  #followLineup(): void {
    this.#select(ServiceCenter.battleListService.isHaveHeroBySeatId(this.selectIndex) ? this.selectIndex : 0);
  }

  #select(seat: number): void {
    this.selectIndex = seat;
    this.updateHead();
    // First, so that what the window draws may read it.
    ServiceCenter.battleListService.setCurrentListIndex(seat);
    this.tabChangeCallBack?.(this);
  }
}

function whyEmpty(seat: number): string {
  const { heroService, playerService } = ServiceCenter;
  if (vipOfSeat(seat) > playerService.userInfo.vip) return LANG('general.seatOpen', `VIP${vipOfSeat(seat)}`);
  return LANG(heroService.isHasPuOnHero(seat) ? 'general.des001' : 'general.des002');
}
