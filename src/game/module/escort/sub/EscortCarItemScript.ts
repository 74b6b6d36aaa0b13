/*
 * Hands its car to the shared face for drawing and sends a robbery for that car's owner when the
 * button is clicked.
 */
import { Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { EscortCarInfo } from '@/services/escort/EscortInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { EscortCarFaceScript } from './EscortCarFaceScript';

/** A car that can be robbed. */
export class EscortCarItemScript extends ListItemBase<EscortCarInfo> {
  face = node(EscortCarFaceScript);
  btnRob = node(Node);

  override onEnable(): void {
    // Reads the data at the click, so a row given another car robs the one it shows now.
    this.onClick(this.btnRob, () => ServiceCenter.escortService.escortRob(this.data.uid));
  }

  override updateItem(): void {
    this.face.show(this.data);
  }
}
