/*
 * Shows what a fallen sect boss brought the player and how his sect stood. All figures come from
 * the death record in the service, while the args carry only the button's words and the callbacks.
 * The button, its countdown and the link to the auction all end in close, which leads to cb in
 * onDisable.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { TweenUtil } from '@/game/view/TweenUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type ButtonWords, countOnButton } from '../kit/countDown';
import { MaterialListScript } from '../material/MaterialListScript';

export interface SectBossRewardArgs extends ButtonWords {
  /** Runs before the popup closes for the link to the sect's auction. */
  onLink?: () => void;
  /** Runs when the popup closes, by whatever means. */
  cb?: (popup: SectBossRewardScript) => void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Boss.SectBossRewardView]: SectBossRewardArgs;
  }
}

/** A sect boss has fallen: what the player gets, and whether his sect has earned lots. */
export class SectBossRewardScript extends ViewScriptBase<SectBossRewardArgs> {
  boxMain = node(Node);
  labelRank = node(Label);
  materialList = node(MaterialListScript);
  labelNoAwards = node(Node);
  labelSect = node(Label);
  labelLink = node(Node);
  imageButton = node(Node);
  labelBtn = node(Label);

  protected override prepare(): boolean {
    // Without a death record there is nothing to show, and onEnable reads the record unchecked.
    return ServiceCenter.sectBossService.getSectbossDeadInfo() !== undefined;
  }

  override onEnable(): void {
    const { cfgService, sectBossService } = ServiceCenter;
    const { onLink } = this.args;
    const { rank, joinNum, awards } = sectBossService.getSectbossDeadInfo()!;
    // The first reward row sets how many must have joined; the text and the link below both go by
    // it.
    const { min } = cfgService.bossContainer.getSectBossRewardDefines()[0].cfgData;
    TweenUtil.viewPop(this.boxMain);
    this.materialList.updataMaterials(awards);
    this.labelNoAwards.visible = awards.length === 0;
    this.labelRank.text = LANG('sectboss.rankdes1', rank, joinNum);
    // With a min of 10, a sect of 9 is told what it lacks and gets no link, while one of 10 sees
    // its rank and the link.
    this.labelSect.text =
      joinNum < min ? LANG('sectboss.sectrewarddes2', min) : LANG('sectboss.sectrewarddes1', rank);
    this.labelLink.visible = joinNum >= min;
    this.onClick(this.imageButton, this.close);
    this.onClick(this.labelLink, () => {
      // The order matters: closing runs cb, and by then the caller must know that the link was
      // chosen.
      onLink?.();
      this.close();
    });
    countOnButton(this, this.labelBtn, this.args, () => this.close());
  }

  override onDisable(): void {
    this.args.cb?.(this);
  }
}
