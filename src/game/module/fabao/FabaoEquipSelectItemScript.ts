import { Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { FabaoEquipItemScript } from './FabaoEquipItemScript';

/** A piece that may be used up, by its uid. */
export class FabaoEquipSelectItemScript extends ListItemBase<number> {
  cell = node(FabaoEquipItemScript);
  labelPiece = node(Label);
  imageTick = node(Node);

  override updateItem(): void {
    const define = ServiceCenter.fabaoEquipService.getFabaoEquipInfoByUid(this.data)?.define;
    this.cell.show(define);
    this.labelPiece.text = define?.cfgData.name ?? '';
  }

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.imageTick.visible = selected;
  }
}
