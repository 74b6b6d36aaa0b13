/*
 * Builds the common part of a copy's tab from the record that a subclass supplies. A refresh
 * writes the rule text and the reward preview, and a tap on the challenge button opens the map
 * screen.
 */
import type { CopyPreview } from '@/core/const/adventure/copy';
import { Node, node, RichText } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../material/MaterialListScript';
import { CopyPageBase } from './CopyPageBase';

/** The tab of a copy that is one place: its rules, what it brings, and the way in. */
export abstract class CopyEntryBase extends CopyPageBase {
  textRule = node(RichText);
  rewards = node(MaterialListScript);
  btnChallenge = node(Node);

  /**
   * Subclass fields are set after the base constructor has run, so this may be read in onAwake or
   * later, not in a field initializer here.
   */
  protected abstract readonly copy: { ruleId: number; preview: CopyPreview; mapScreen: number };

  override onAwake(): void {
    this.onClick(this.btnChallenge, () => LocationUtil.shared.showLocationView(this.copy.mapScreen));
  }

  refreshView(): void {
    this.textRule.text =
      ServiceCenter.cfgService.coreContainer.getRuleTipsDefine(this.copy.ruleId)?.cfgData.content ?? '';
    this.rewards.updateReward(this.copy.preview);
  }

  getGuideNode(): Node {
    return this.btnChallenge;
  }
}
