/*
 * Draws one cell of the bag list, for an owned thing or for an empty place. An update first takes
 * the cell's parts back from the list's layers, then sets icon, tick box and marks, and at last
 * lends the parts out again. The cell style decides whether it can be ticked. Recovering the cell
 * also takes the parts back, so that nothing of it stays in a layer.
 */
import { FabaoEquipDefine } from '@/config/rows/fabao';
import { MaterialType, Quality } from '@/core/const/items';
import { Image, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { waitsForUse } from '@/services/bag/contents';
import type { UserMaterial } from '@/services/bag/UserMaterial';
import { wearLevelText } from '../equip/EquipSimpleIconScript';
import { LentParts } from '../material/LentParts';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

export enum CellStyle {
  Plain = 0,
  Smelt = 1,
}

/** A cell of the bag, empty or not. Its parts are drawn in the list's layers, so that equal ones make one batch. */
export class PackageItemScript extends ListItemBase<UserMaterial | undefined> {
  imageTickBox = node(Node);
  imageTick = node(Node);
  imagePart = node(Image);
  imageAuction = node(Node);
  imageRed = node(Node);

  #lent: LentParts | undefined;

  override setSelected(selected: boolean): void {
    // A selection can exist in the plain style too, but its tick is drawn just while smelting.
    super.setSelected(selected);
    this.imageTick.visible = selected && this.itemStyle === CellStyle.Smelt;
  }

  override updateItem(): void {
    const owned = this.data;
    // The parts have to be home before they are lent anew, as the next loan replaces the record of
    // this one.
    this.#takeBack();
    if (owned) this.#showOwned(owned);
    else this.#icon.showEmpty();
    // Empty cells can't be ticked even while smelting.
    this.selectEnabled = owned !== undefined && this.itemStyle === CellStyle.Smelt;
    this.imageTickBox.visible = this.selectEnabled;
    this.imagePart.skin = owned?.define instanceof FabaoEquipDefine ? owned.define.stypeIconPath : '';
    this.imageAuction.visible = owned?.materialType === MaterialType.Market;
    this.imageRed.visible = owned !== undefined && waitsForUse(owned);
    // Cells are updated for other data or another style, so the tick is worked out again from the
    // current selection.
    this.setSelected(this.getSelected());
    this.#lend();
  }

  override recover(): void {
    super.recover();
    this.#takeBack();
    this.#icon.recover();
  }

  get #icon(): MaterialIconSimpleScript {
    return this.node.getComponent(MaterialIconSimpleScript)!;
  }

  /**
   * A defined wear level marks equipment: it shows that level in the name label in place of a
   * number.
   */
  #showOwned({ materialType: t, materialId: id, count: n, define }: UserMaterial): void {
    const icon = this.#icon;
    const isEquipment = define.cfgData.wearLv !== undefined;
    icon.isShowNum = !isEquipment;
    icon.setIsShowEffect(define.cfgData.qual >= Quality.Orange);
    icon.updataView({ t, id, n }, true);
    icon.levelLabel!.visible = false;
    if (isEquipment) icon.nameLabel!.text = wearLevelText(define);
  }

  #lend(): void {
    const { bgDi, bg, icon, hboxStars, effect, numLabel, nameLabel } = this.#icon;
    // The position in this array is the layer's index in the list, so a part's place decides what
    // it is drawn with. The list may have at most seven layers, since spreading a missing entry
    // would throw.
    const layers = [
      [bgDi],
      [bg],
      [icon],
      [this.imageTickBox],
      [this.imagePart, this.imageAuction, hboxStars],
      [effect?.node, this.imageRed],
      [numLabel, nameLabel],
    ];
    this.#lent = new LentParts(this.node);
    for (const [index, layer] of this.renderContainers.entries()) this.#lent.lend(layer, ...layers[index]);
  }

  /**
   * May be called twice in a row, as the loan is forgotten once it is taken back.
   */
  #takeBack(): void {
    this.#lent?.takeBack();
    this.#lent = undefined;
  }
}
