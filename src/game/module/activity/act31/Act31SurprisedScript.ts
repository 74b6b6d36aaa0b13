/*
 * Fills the carnival's task list from the activity's config and shows how many tokens the player
 * has earned from it so far. The entries and the total both depend on actId, so draw works the sum
 * out afresh rather than keeping it. The lucky button changes no tab itself: it sends Act31ClickGo
 * from this node, and the carnival's main view answers by showing its turntable.
 */
import type { Act31SurpriseDefine } from '@/config/rows/activityTypes';
import { MaterialType, ResourceId } from '@/core/const/items';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ActivityListBase } from '../ActivityListBase';
import { completionsOf, tokensOf } from './Act31SurprisedItem';

/** Where the carnival's tokens drop. */
export class Act31SurprisedScript extends ActivityListBase<Act31SurpriseDefine> {
  bannerNote = node(Label);
  labelNote = node(Label);
  imageToken = node(Image);
  labelEarned = node(Label);
  btnLucky = node(Node);

  override onAwake(): void {
    this.imageToken.skin = MaterialUtil.getMaterialCfg({
      t: MaterialType.Props,
      id: ResourceId.Act31Loot,
    })?.iconPath;
    this.bannerNote.text = LANG('activity.act31dec3');
    this.labelNote.text = LANG('activity.act31dec4');
    this.onClick(this.btnLucky, () => this.node.send(ActivityServiceEvents.Act31ClickGo));
  }

  protected entries(): Act31SurpriseDefine[] {
    return ServiceCenter.cfgService.activityContainer.getAct31SurpriseDefines(this.actId);
  }

  protected override draw(): void {
    super.draw();
    // Tokens per completion times completions, added up: a task worth 2 tokens done 3 times and
    // one worth 5 done once give 6 + 5 = 11. Without tasks it is 0.
    this.labelEarned.text = this.entries().reduce(
      (sum, task) => sum + tokensOf(task).n * completionsOf(task),
      0,
    );
  }
}
