import type { SumeruTowerDefine } from '@/config/rows/tower';
import { Node, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { FloorItemBase } from './FloorItemBase';

/** A floor of the sumeru tower; those out of reach lie in the dark. */
export class SumeruItem extends FloorItemBase<SumeruTowerDefine> {
  boxMask = node(Node);

  override updateItem(): void {
    const { id: current, isEnd } = ServiceCenter.sumeruTowerService;
    const { id, role } = this.data.cfgData;
    this.showFloor(id, role, { current, isEnd });
    this.boxMask.visible = id > current;
  }
}
