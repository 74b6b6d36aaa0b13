import { BossServiceEvents } from '@/core/events/contest/BossServiceEvents';
import type { Digits, Node } from '@/engine';
import { BossUtil } from '@/services/boss/BossUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { BossPageBase } from './BossPageBase';
import { VipBossItemScript } from './VipBossItemScript';

/** The two bosses each of two VIP levels. */
export class VipBossScript extends BossPageBase {
  levels: Digits[] = [];
  cells: Node[] = [];

  protected fill(): void {
    this.listen(ServiceCenter.bossService, BossServiceEvents.RefeshVipBossInfo, this.#draw);
    this.#draw();
  }

  getGuideNode(cell: number): Node | undefined {
    return this.cells[cell]?.getComponent(VipBossItemScript)?.btnBattle;
  }

  #draw(): void {
    const rows = BossUtil.getVipBossList();
    for (const [index, vip] of BossUtil.getShowVipBossVips().entries()) this.levels[index].value = vip;
    for (const [index, cell] of this.cells.entries()) cell.getComponent(VipBossItemScript)!.show(rows[index]);
  }
}
