/*
 * Fills one row of the preview list from its define and sends the claim when the reward is tapped.
 * A row is in one of three states: claimed, with a stamp and no condition; claimable, with the
 * prompt to tap; or still closed, with the text of its gate.
 */
import type { FunDesDefine } from '@/config/rows/func';
import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';
import { isClaimed } from './previews';

/** One function of the preview, with what it takes or with its reward to claim. */
export class FunctionPreviewItemScript extends ListItemBase<FunDesDefine> {
  imageReady = node(Node);
  imageIcon = node(Image);
  labelName = node(Label);
  labelTitle = node(Label);
  labelCondition = node(Label);
  boxReward = node(Node);
  rewardIcon = node(MaterialIconSimpleScript);
  /** Lies over the reward, with its dot and its glow, while that can be claimed. */
  boxClaim = node(Node);
  imageStamp = node(Node);

  override onAwake(): void {
    // The id is read at the tap and not when the handler is set, so it belongs to the row shown at
    // that moment.
    this.onClick(this.boxClaim, () =>
      ServiceCenter.playerService.reciveSysytemOpenAward(this.data.cfgData.id),
    );
  }

  override updateItem(): void {
    const { cfgService, functionOpenService: functions } = ServiceCenter;
    const { id, icon, name, des, reward } = this.data.cfgData;
    const claimed = isClaimed(id);
    const canClaim = functions.canClaimPreview(id);
    this.imageIcon.skin = icon;
    this.labelName.text = name;
    this.labelTitle.text = des;
    this.labelCondition.text = claimed ? '' : functions.closedText(id);
    this.labelCondition.color = onPaper.bad;
    // Overrides the text and colour set just above, so a claimable row never shows its gate.
    if (canClaim) {
      this.labelCondition.text = LANG('function.tapToClaim');
      this.labelCondition.color = onPaper.good;
    }
    this.imageReady.visible = canClaim;
    this.boxClaim.active = canClaim;
    this.imageStamp.visible = claimed;
    // Only the first item of the reward is shown; a reward without one leaves the box hidden.
    const item = cfgService.recoveryContainer.getRewardDefine(reward)?.cfgData.show?.[0];
    this.boxReward.visible = !claimed && item !== undefined;
    if (item) this.rewardIcon.updataView(item);
  }
}
