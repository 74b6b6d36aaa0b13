/*
 * Draws one row of the car table from its config and compares it with the player's escort state,
 * which is read afresh on each update. Nothing here listens for a change of car, so the mark moves
 * when the row is updated again.
 */
import type { EscortDefine } from '@/config/rows/sect';
import { Image, Node, node } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../../material/MaterialListScript';

/** One quality of car with its load; the player's own is marked. */
export class EscortUpgradeItemScript extends ListItemBase<EscortDefine> {
  imageBg = node(Image);
  imageName = node(Image);
  imageCurrent = node(Node);
  clip = node(MovieClipScript);
  rewards = node(MaterialListScript);

  override updateItem(): void {
    const { cfgData, namePath, carPath } = this.data;
    // Without a car the right side is undefined, so a row with an id is not marked.
    const isCurrent = cfgData.id === ServiceCenter.escortService.getEscortInfo().car?.id;
    this.imageBg.skin = isCurrent ? 'atlas/common/p9g_y3.png' : 'atlas/common/p9g_w4.png';
    this.imageCurrent.visible = isCurrent;
    this.imageName.skin = namePath;
    this.clip.setSkin(carPath, 'dartCar');
    this.rewards.updateReward(cfgData.reward);
  }
}
