/*
 * Fills the two halves of the window for a lost escort battle. The player's own half comes from
 * the user record at once, the rival's from a callback that gets the answer about him. The
 * countdown and the ways onward are left to the base class, which reads the two overridden fields.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Image, Label, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import {
  type BattleFailArgs,
  CommonBattleFailViewScript,
  STRENGTHENING,
  type Way,
} from '../common/CommonBattleFailViewScript';
import { askPlayer } from '../kit/askPlayer';
import { headPictureOf, ownHeadPicture } from '../main/heads';

interface EscortFailArgs extends BattleFailArgs {
  /** Without one, his half stays empty. */
  rivalUid?: string;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Sect.EscortBattleFailView]: EscortFailArgs;
  }
}

const { Partner } = LocationIds;
const powerText = (power: number) => `${LANG('common.power')}：${power}`;

/** A lost escort battle: the two who fought, and ways to grow stronger. */
export class EscortBattleFailScript extends CommonBattleFailViewScript<EscortFailArgs> {
  imageOwnHead = node(Image);
  labelOwnName = node(Label);
  labelOwnPower = node(Label);
  imageRivalHead = node(Image);
  labelRivalName = node(Label);
  labelRivalPower = node(Label);

  protected override readonly usualSeconds = 5;
  /**
   * Position counts: the empty entries keep the other two in second and third place.
   */
  protected override readonly ways: readonly Way[] = [[], STRENGTHENING, [Partner.PartnerMainView], []];

  override onEnable(): void {
    super.onEnable();
    const { nick, power } = ServiceCenter.playerService.userInfo;
    this.imageOwnHead.skin = ownHeadPicture();
    this.labelOwnName.text = nick;
    this.labelOwnPower.text = powerText(power);
    // The flags list what is asked about the rival; whatever else the callback is to use must be
    // added here too.
    askPlayer(this.node, this.args.rivalUid, { nick: true, leadid: true, power: true, head: true }, rival => {
      this.imageRivalHead.skin = headPictureOf(rival);
      this.labelRivalName.text = rival.nick;
      this.labelRivalPower.text = powerText(rival.power);
    });
  }
}
