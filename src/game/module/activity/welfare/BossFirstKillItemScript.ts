import type { Act20Define } from '@/config/rows/activityTypes';
import { Image, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { ServiceCenter } from '@/services/ServiceCenter';

/** The head of a boss; blank where its row names none. */
export class BossFirstKillItemScript extends ListItemBase<Act20Define> {
  imageFrame = node(Node);
  imageIcon = node(Image);
  imageSelect = node(Node);
  imageRed = node(Node);

  override updateItem(): void {
    const { activityService, cfgService } = ServiceCenter;
    const { id, actid, boss } = this.data.cfgData;
    const foe = cfgService.bossContainer.getMingyuBossInfoById(boss);
    this.imageFrame.visible = !!foe;
    this.imageIcon.skin = foe?.iconPath;
    this.imageRed.visible =
      !!foe && (activityService.isSelfGet(id, actid) || activityService.isAllSerGet(id, actid));
  }

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.imageSelect.visible = selected;
  }
}
