/*
 * Draws a seat from its number and the uid in it, which may be undefined. A hero wins over
 * everything else; without one the seat is either locked, with the VIP level that opens it, or
 * open, with a mark if a hero could be put on.
 */
import { Quality } from '@/core/const/items';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, Script } from '@/engine';
import { GeneralUtil } from '@/services/hero/GeneralUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { LEAD_UID, vipOfSeat } from '@/services/seat/seats';
import { HeroFaceScript } from '../general/HeroFaceScript';

/** A lineup seat: its hero, or else whether it is locked or could be filled. */
export class PartnerMainSeatInfo extends Script {
  imageLock = node(Node);
  imageAdd = node(Node);
  labelOpen = node(Label);

  get face(): HeroFaceScript {
    return this.node.getComponent(HeroFaceScript)!;
  }

  show(seat: number, uid: number | undefined): void {
    const { heroService, playerService } = ServiceCenter;
    const { level, vip } = playerService.userInfo;
    const hero = heroService.getUserHeroByUid(uid);
    // At VIP 3 an empty seat that needs 5 is locked, while one that needs 3 is open.
    const isLocked = !hero && vipOfSeat(seat) > vip;
    // The lead is shown with the player's own level instead of the one in its hero record.
    if (hero) this.face.show(hero.define, uid === LEAD_UID ? level : hero.level);
    else this.face.showFace({ frame: GeneralUtil.getHeroCommonQua(Quality.White) });
    this.imageLock.visible = isLocked;
    this.imageAdd.visible = !hero && !isLocked && heroService.isHasPuOnHero(seat);
    this.labelOpen.text = isLocked ? LANG('common.vipopendes', vipOfSeat(seat)) : '';
  }
}
