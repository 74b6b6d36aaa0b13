/*
 * Draws one row of a jewel list and, on a tap of its button, sets that jewel into a hole and
 * closes the list. The row's data carries both the jewel and the place from which the list was
 * opened, which decides the hole.
 */
import { propertyIcon } from '@/config/rows/properties';
import { JewelOpenFrom } from '@/core/const/equipment/jewel';
import { LocationIds } from '@/core/const/LocationIds';
import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { JewelChoice } from '@/services/jewel/JewelService';
import { chosenHole } from '../jewel/chosenHole';
import { JewelIconSimpleScript } from '../jewel/JewelIconSimpleScript';
import { gainText, keyOf } from '../jewel/jewelGain';

/** A jewel to choose, with the button that sets it. */
export class ForgeJewelChangeItemScript extends ListItemBase<JewelChoice> {
  jewelIcon = node(JewelIconSimpleScript);
  labelName = node(Label);
  labelCount = node(Label);
  imageSign = node(Image);
  labelGain = node(Label);
  button = node(Node);

  override onAwake(): void {
    // Bound once on awake, while the row's data is read only at the tap; a row filled with another
    // jewel therefore sets the one it shows now.
    this.onClick(this.button, this.#putOn);
  }

  override updateItem(): void {
    const { define, count } = this.data.jewelInfo;
    const jewel = define.cfgData;
    this.jewelIcon.updataView(jewel.id);
    this.labelName.text = jewel.name;
    this.labelName.color = onPaper.quality[jewel.qual];
    this.labelCount.text = `${LANG('common.numdes')}：${count}`;
    this.imageSign.skin = propertyIcon(keyOf(jewel));
    this.labelGain.text = gainText(jewel);
  }

  #putOn(): void {
    const { jewelInfo, openType } = this.data;
    // True only for a list opened from a pet; any other origin leads to the other kind of hole.
    // The list closes at once, without waiting for the outcome.
    chosenHole(openType === JewelOpenFrom.PetOpen).putOn(jewelInfo.materialId);
    LocationUtil.shared.removeLocationView(LocationIds.Forge.ForgeJewelChangeView);
  }
}
