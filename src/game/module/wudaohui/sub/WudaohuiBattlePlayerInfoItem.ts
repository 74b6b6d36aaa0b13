/*
 * Shows one rival and starts the fight against them. The parent passes the rival in through
 * updateView, while the challenge sends the service only enemyIdx, so the index must point to the
 * same rival in both. A successful reply carries the finished battle, which is handed to
 * playFight.
 */
import { TimesId } from '@/core/const/TimesId';
import { LANG } from '@/core/text/LANG';
import { NumberUtil } from '@/core/util/NumberUtil';
import { Label, Node, node, Script } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import type { msgWudaohui } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CommonPlayerShowPrefabScript, LOOKS } from '../../common/CommonPlayerShowPrefabScript';
import { askPlayer } from '../../kit/askPlayer';
import { playFight } from '../playFight';

/** One of the three rivals of the qualifying. */
export class WudaohuiBattlePlayerInfoItem extends Script {
  playerShow = node(CommonPlayerShowPrefabScript);
  labelName = node(Label);
  labelServer = node(Label);
  labelPower = node(Label);
  labelPoints = node(Label);
  btnFight = node(Node);
  /**
   * Position in the service's list of rivals; items that share a value would show and challenge
   * the same one.
   */
  enemyIdx = 0;

  override onAwake(): void {
    this.onClick(this.btnFight, this.#challenge);
  }

  updateView(enemy: msgWudaohui.Enemy | undefined): void {
    this.node.visible = enemy !== undefined;
    this.labelPoints.text = `+${enemy?.score}`;
    // Name, server, power and looks are not part of the enemy record and are filled in when the
    // player's data arrives.
    askPlayer(this.node, enemy?.uid, { ...LOOKS, nick: true, power: true, serverName: true }, player => {
      this.labelName.text = player.nick;
      this.labelServer.text = player.serviceName ?? '';
      this.labelPower.text = `${LANG('common.power')}:${NumberUtil.num2Str(player.power, true)}`;
      this.playerShow.updatePlayer(player);
    });
  }

  async #challenge(): Promise<void> {
    const hasTry = ServiceCenter.timesService.getSubNumById(TimesId.WudaohuiFree) > 0;
    // With no try left the player is first offered more. Declining ends the challenge, buying goes
    // straight on to the fight.
    if (!hasTry && !(await CommonViewUtil.showBuyTimesView(TimesId.WudaohuiFree, LANG('common.battledes'))))
      return;
    const reply = await this.whileEnabled(ServiceCenter.wudaohuiService.wudaohuiBattle(this.enemyIdx));
    // The fight is the player's own, so a defeat is shown.
    if (reply) await playFight(reply.battle, true);
  }
}
