import { Node, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { FloorItemBase } from './FloorItemBase';

/** A floor of the tongtian tower; swords clash over the one to be fought. */
export class TongTianTowerEnterItemScript extends FloorItemBase<number> {
  boxClash = node(Node);

  override updateItem(): void {
    const { getId: current, isEnd } = ServiceCenter.tongTianTowerService;
    const { heroId } = ServiceCenter.cfgService.copyContainer.getTongTianTowerDefine(this.data)!.cfgData;
    this.showFloor(this.data, heroId, { current, isEnd });
    this.boxClash.active = this.labelNext.visible;
  }
}
