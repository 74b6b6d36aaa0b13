/*
 * Fills one entry of a skin list, drawing on the ride service for ownership and on the skin's
 * config for its looks. A skin with a cost is shown as that item's icon, one without as its own
 * picture.
 */
import { Quality } from '@/core/const/items';
import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import type { RideService } from '@/services/mount/RideService';
import { ChoiceItemBase } from '../../kit/ChoiceItemBase';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';

export interface SkinEntry {
  ride: RideService;
  skinId: number;
}

/** One skin of the mount or the wings, in the quality of the item that activates it. */
export class GeneralWingShowItem extends ChoiceItemBase<SkinEntry> {
  item = node(MaterialIconSimpleScript);
  boxPlain = node(Node);
  imageLook = node(Image);
  labelName = node(Label);
  labelState = node(Label);
  ImageRed = node(Node);

  override updateItem(): void {
    const { ride, skinId } = this.data;
    const skin = ride.rules.facts.skin(skinId)!;
    // Only the first cost item counts, both for the icon and for the colour of the name.
    const cost = skin.cfgData.cost?.[0];
    const isOwned = ride.skinIds.includes(skinId);
    // Resets the icon on every update, even when it is then hidden for want of a cost.
    this.item.recover();
    this.item.node.visible = cost !== undefined;
    this.boxPlain.visible = cost === undefined;
    if (cost) this.item.updataView(cost);
    else this.imageLook.skin = skin.iconPath;
    this.labelName.text = skin.cfgData.name;
    // The colour follows the quality of the cost item; a skin that costs nothing is given Blue.
    this.labelName.color =
      onPaper.quality[cost ? MaterialUtil.getMaterialCfg(cost)!.cfgData.qual : Quality.Blue];
    this.labelState.text = LANG(isOwned ? 'forge.activate' : 'forge.unActivate');
    this.labelState.color = isOwned ? onPaper.good : onPaper.bad;
    this.ImageRed.visible = ride.canActivate(skinId);
  }
}
