/*
 * Draws the common part of a change-list row and leaves to subclasses what `putOn` does. They hand
 * their piece to `showPiece`, which also settles whether the row offers the button or the worn
 * mark.
 */
import type { ItemDefine } from '@/config/rows/ItemDefine';
import { BASE_KEYS, type Properties, propertyIcon } from '@/config/rows/properties';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, nodes } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { UserMaterial } from '@/services/bag/UserMaterial';
import { ROW_SKINS } from '../kit/claims';
import { EquipSimpleIconScript } from './EquipSimpleIconScript';

/** A row of a change list: a piece of any kind, with the button that puts it on. */
export abstract class PieceRowBase<Data> extends ListItemBase<Data> {
  imageRow = node(Image);
  equipIcon = node(EquipSimpleIconScript);
  labelScore = node(Label);
  /**
   * Paired with `labelValue` by index, so there must be at least as many signs as labels.
   */
  imageSign = nodes(Image);
  labelValue = nodes(Label);
  button = node(Node);
  boxWorn = node(Node);

  protected abstract putOn(): void;

  override onAwake(): void {
    this.onClick(this.button, this.putOn);
  }

  protected showPiece(
    piece: UserMaterial<ItemDefine & { cfgData: Properties & { wear: number } }>,
    isWorn: boolean,
  ): void {
    const row = piece.define.cfgData;
    // Drops values that are 0 or missing, so the rest close up without gaps.
    const keys = BASE_KEYS.filter(key => row[key]);
    this.equipIcon.updateView(piece);
    this.labelScore.text = Math.ceil(row.wear);
    // Runs over the labels, not the keys: with two values and four labels the last two are
    // emptied, which wipes what an earlier piece left. Values beyond the last label are not shown.
    this.labelValue.forEach((label, index) => {
      const key = keys[index];
      label.text = key ? `${LANG(key)}:${row[key]}` : '';
      this.imageSign[index].skin = key && propertyIcon(key);
    });
    this.boxWorn.visible = isWorn;
    this.button.visible = !isWorn;
    this.imageRow.skin = ROW_SKINS[isWorn ? 'ready' : 'open'];
  }
}
