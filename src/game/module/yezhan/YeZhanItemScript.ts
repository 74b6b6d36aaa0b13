/*
 * Shows one opponent and starts the fight against him. Setting the row's data draws the difficulty
 * and drops from config at once, while the player's name, head and power are asked for and filled
 * in when they arrive. A tap on the button checks that a battle may begin, makes sure of a try,
 * and then passes the server's reply on to fightAwayFrom.
 */
import { BattleType } from '@/core/const/battle/battle';
import { DropMark } from '@/core/const/contest/boss';
import { FIELD_WINDOW } from '@/core/const/contest/yezhan';
import { TimesId } from '@/core/const/TimesId';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { askPlayer } from '@/game/module/kit/askPlayer';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import type { msgYezhan } from '@/generated/messages';
import { dropsOf } from '@/services/boss/BossUtil';
import type { PlayerInfo } from '@/services/player/PlayerInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { fightAwayFrom } from '../battle/fightAwayFrom';
import { BossDropsScript } from '../boss/BossDropsScript';
import { headPictureOf } from '../main/heads';

/**
 * The fields of a player that this row draws, and so the ones it asks for.
 */
const CARD = { nick: true, leadid: true, power: true, level: true, head: true };

/** One opponent of the field battles, with what a win over him pays. */
export class YeZhanItemScript extends ListItemBase<msgYezhan.Target> {
  imageDifficulty = node(Image);
  imageHead = node(Image);
  labelName = node(Label);
  labelLevel = node(Label);
  labelPower = node(Label);
  drops = node(BossDropsScript);
  btnBattle = node(Node);

  override onEnable(): void {
    this.onClick(this.btnBattle, this.#onBattle);
  }

  override updateItem(): void {
    const { copyContainer, recoveryContainer } = ServiceCenter.cfgService;
    const { uid, difficulty } = this.data;
    const grade = copyContainer.getYeZhanDefine(difficulty)?.cfgData;
    this.imageDifficulty.skin = `atlas/yezhan/wz_yezhan${difficulty}.png`;
    // Plain rewards come first, then the coupons with their mark; an unknown difficulty has no
    // config row, and both lookups get undefined.
    this.drops.show([
      ...dropsOf(recoveryContainer.getShownItems(grade?.reward), DropMark.None),
      ...dropsOf(recoveryContainer.getShownItems(grade?.coupons), DropMark.Multiplied),
    ]);
    // The row may have shown another opponent before, so his details are blanked until the new
    // answer is in.
    this.#showPlayer(undefined);
    askPlayer(this.node, uid, CARD, player => this.#showPlayer(player));
  }

  /**
   * Called with undefined to blank the fields and with a player to fill them, so both states set
   * the same four nodes.
   */
  #showPlayer(player: PlayerInfo | undefined): void {
    this.imageHead.skin = player && headPictureOf(player);
    this.labelName.text = player?.nick ?? '';
    this.labelLevel.text = player ? LANG('general.lingxiao.level', player.level) : '';
    this.labelPower.text = player?.power ?? '';
  }

  async #onBattle(): Promise<void> {
    if (!CommonViewUtil.isCanEnterBattle()) return;
    // Taken before any waiting, so the fight is against the opponent that was tapped even if the
    // row gets new data meanwhile.
    const { uid } = this.data;
    const hasTry = ServiceCenter.timesService.getSubNumById(TimesId.Yezhan) > 0;
    // The purchase window opens only when no try is left; declining it ends the tap without a
    // request.
    if (hasTry || (await CommonViewUtil.showBuyTimesView(TimesId.Yezhan, LANG('common.battledes'))))
      await fight(uid);
  }
}

async function fight(uid: string): Promise<void> {
  const reply = await ServiceCenter.yeZhanService.yezhenBattle(uid);
  // Without a reply there is no battle to show, so the window simply stays open.
  if (!reply) return;
  const { battle, awards } = reply;
  await fightAwayFrom(FIELD_WINDOW, { battle, awards, battleFrom: BattleType.YeZhan });
}
