/*
 * Shows one choosable piece as a cell with its name. Its data is a bare uid, so each update looks
 * the definition up; if none is found, the name is empty.
 */
import { Label, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChoiceItemBase } from '../kit/ChoiceItemBase';
import { FabaoEquipItemScript } from './FabaoEquipItemScript';

/** A piece that may be used up, by its uid. */
export class FabaoEquipSelectItemScript extends ChoiceItemBase<number> {
  cell = node(FabaoEquipItemScript);
  labelPiece = node(Label);

  override updateItem(): void {
    const define = ServiceCenter.fabaoEquipService.getFabaoEquipInfoByUid(this.data)?.define;
    this.cell.show(define);
    this.labelPiece.text = define?.cfgData.name ?? '';
  }
}
