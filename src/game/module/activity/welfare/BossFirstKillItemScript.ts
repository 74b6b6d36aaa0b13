/*
 * Draws a boss in the row of choices, with a dot while either of its two rewards can be claimed.
 */
import type { Act20Define } from '@/config/rows/activityTypes';
import { Image, Node, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChoiceItemBase } from '../../kit/ChoiceItemBase';

/** The head of a boss; blank where its row names none. */
export class BossFirstKillItemScript extends ChoiceItemBase<Act20Define> {
  imageFrame = node(Node);
  imageIcon = node(Image);
  imageRed = node(Node);

  override updateItem(): void {
    const { activityService, cfgService } = ServiceCenter;
    const { id, actid, boss } = this.data.cfgData;
    const foe = cfgService.bossContainer.getMingyuBossInfoById(boss);
    this.imageFrame.visible = !!foe;
    this.imageIcon.skin = foe?.iconPath;
    // The boss is checked first, so a row whose boss is not found stays without a dot.
    this.imageRed.visible =
      !!foe && (activityService.isSelfGet(id, actid) || activityService.isAllSerGet(id, actid));
  }
}
