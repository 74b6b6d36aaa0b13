import { PoolSign } from '@/core/const/PoolSign';
import { GamePool } from '@/core/GamePool';
import { Box, type Template } from '@/engine';
import { BattleRunElememtScript } from '../element/BattleRunElememtScript';
import type { BattleHandler } from '../replay/BattleHandler';

/** The bar along which the heads of the fighters race. Its children: the track, then a lower, a middle and an upper layer. */
export class BattleRunBarRuntime extends Box {
  initParam(prefab: Template, driver: BattleHandler): void {
    const [, , icons, upper] = this.nodes;
    for (const element of Object.values(driver.getBattleElementDic())) {
      const node = GamePool.shared.getItemByCreateFun(PoolSign.BattleRunElement, () => prefab.create());
      const runner = node.getComponent(BattleRunElememtScript)!;
      runner.initBattleVo(element.getBattleVo());
      runner.initRunAway(driver.getBattleInfo()?.runway ?? 0);
      runner.initContainer(icons, upper);
    }
  }

  /** Sends those who still run back to their pool. */
  clear(): void {
    for (const node of this.nodes[3].nodes) node.getComponent(BattleRunElememtScript)?.recover();
  }
}
