/*
 * Shows the popup for a fallen boss with its title, the drops, the killer and a button that counts
 * down. The drops come with the args and are drawn at once, while the killer is asked of the
 * player service and filled in when the reply comes. The tap and the countdown both end in close.
 */
import { BossType } from '@/core/const/contest/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { TweenUtil } from '@/game/view/TweenUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { BossDrop } from '@/services/boss/BossUtil';
import type { PlayerInfo } from '@/services/player/PlayerInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type ButtonWords, countOnButton } from '../kit/countDown';
import { BossDropsScript } from './BossDropsScript';

export interface BossRewardArgs extends ButtonWords {
  /** Of the killer. */
  skillUid: string;
  bossType: BossType;
  dataList: readonly BossDrop[];
  /** Runs when the popup closes, by whatever means. */
  cb?: (popup: BossRewardScript) => void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Boss.BossRewardView]: BossRewardArgs;
  }
}

/** A boss has fallen: who struck the last blow, and what the player gets. */
export class BossRewardScript extends ViewScriptBase<BossRewardArgs> {
  boxMain = node(Node);
  imageWzTitle = node(Image);
  playerIcon = node(Image);
  skillName = node(Label);
  materialListNode = node(BossDropsScript);
  imageButton = node(Node);
  labelBtn = node(Label);

  override onEnable(): void {
    const { skillUid, bossType, dataList } = this.args;
    TweenUtil.viewPop(this.boxMain);
    this.onClick(this.imageButton, this.close);
    this.imageWzTitle.skin =
      bossType === BossType.WorldBoss ? 'atlas/battle/wz_huodejl.png' : 'atlas/battle/wz_jishajl.png';
    this.materialListNode.show(dataList);
    const asked = { nick: true, leadid: true, head: true };
    // The reply comes later, perhaps after the popup has closed, hence whileEnabled around the
    // callback.
    ServiceCenter.playerService.queryPlayer(skillUid, asked, this.whileEnabled(this.#showKiller));
    countOnButton(this, this.labelBtn, this.args, () => this.close());
  }

  override onDisable(): void {
    // The tap and the countdown only call close, so this is the one place that runs cb.
    this.args.cb?.(this);
  }

  #showKiller(killer: PlayerInfo | undefined): void {
    if (!killer) return;
    const { userContainer } = ServiceCenter.cfgService;
    this.skillName.text = `${LANG('boss.killplayerDec')}:  ${killer.nick}`;
    // A headId that is set wins. With 0 or none the head follows from leadid, so leadid 2 gives
    // head 3.
    this.playerIcon.skin = userContainer.getUserHeadDefine(killer.headId || killer.leadid + 1)?.iconYPath;
  }
}
