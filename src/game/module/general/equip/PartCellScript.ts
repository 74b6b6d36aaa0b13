import { EquipPart, type ItemRef } from '@/core/const/items';
import { Image, Label, Node, node, Script } from '@/engine';
import { partSymbol } from '../../equip/EquipSimpleIconScript';
import { playOnce } from '../../kit/playOnce';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';

/** A part of a seat in the window of god equipment or of a set: its piece, or its pale shape. */
export class PartCellScript extends Script {
  item = node(MaterialIconSimpleScript);
  imageSymbol = node(Image);
  imageMarker = node(Node);
  boxLevel = node(Node);
  labelCellLevel = node(Label);
  imageRed = node(Node);
  effectCell = node(Node);

  part = EquipPart.Helmet;

  show(item: ItemRef | undefined, level = '', isRed = false): void {
    if (item) this.item.updataView(item);
    else this.item.showEmpty();
    this.imageSymbol.skin = item ? '' : partSymbol(this.part);
    this.boxLevel.visible = level !== '';
    this.labelCellLevel.text = level;
    this.imageRed.visible = isRed;
  }

  playEffect(done?: () => void): void {
    playOnce(this.effectCell, done);
  }
}
