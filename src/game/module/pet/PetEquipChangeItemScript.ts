import { BASE_KEYS, propertyIcon } from '@/config/rows/properties';
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, nodes } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { LocationUtil } from '@/game/view/LocationUtil';
import { EquipSimpleIconScript } from '../equip/EquipSimpleIconScript';
import { type WearerArgs, wearerOf } from '../equip/Wearer';
import { ROW_SKINS } from '../kit/claims';

export interface EquipChoice extends WearerArgs {
  uid: number;
}

/** A piece to choose, with the button that puts it on. */
export class PetEquipChangeItemScript extends ListItemBase<EquipChoice> {
  imageRow = node(Image);
  equipIcon = node(EquipSimpleIconScript);
  labelScore = node(Label);
  imageSign = nodes(Image);
  labelValue = nodes(Label);
  button = node(Node);
  boxWorn = node(Node);

  override onAwake(): void {
    this.onClick(this.button, this.#putOn);
  }

  override updateItem(): void {
    const wearer = wearerOf(this.data);
    const piece = wearer.piece(this.data.uid);
    if (!piece) return;
    const row = piece.define.cfgData;
    const keys = BASE_KEYS.filter(key => row[key]);
    this.equipIcon.updateView(piece);
    this.labelScore.text = Math.ceil(row.wear);
    this.labelValue.forEach((label, index) => {
      const key = keys[index];
      label.text = key ? `${LANG(key)}:${row[key]}` : '';
      this.imageSign[index].skin = key && propertyIcon(key);
    });
    this.boxWorn.visible = wearer.isWorn(piece.uid);
    this.button.visible = !this.boxWorn.visible;
    this.imageRow.skin = ROW_SKINS[this.boxWorn.visible ? 'ready' : 'open'];
  }

  #putOn(): void {
    wearerOf(this.data).putOn(this.data.uid);
    LocationUtil.shared.removeLocationView(LocationIds.Pet.PetEquipChangeView);
  }
}
