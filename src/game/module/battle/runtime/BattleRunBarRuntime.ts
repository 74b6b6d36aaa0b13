import { PoolSign } from '@/core/const/PoolSign';
import { GamePool } from '@/core/GamePool';
import { Box, type Template } from '@/engine';
import { BattleRunElememtScript } from '../element/BattleRunElememtScript';
import type { BattleHandler } from '../replay/BattleHandler';

/** Heads of one camp that run at about the same pace run side by side. */
const LANES = 3;

/** The bar along which the heads of the fighters race. Its children: the track, then a lower, a middle and an upper layer. */
export class BattleRunBarRuntime extends Box {
  initParam(prefab: Template, driver: BattleHandler): void {
    const [, , icons, upper] = this.nodes;
    const lanes = { own: 0, foe: 0 };
    const fighters = Object.values(driver.getBattleElementDic()).map(element => element.getBattleVo());
    for (const vo of fighters.sort((one, other) => one.runSpeed - other.runSpeed)) {
      const node = GamePool.shared.getItemByCreateFun(PoolSign.BattleRunElement, () => prefab.create());
      const runner = node.getComponent(BattleRunElememtScript)!;
      runner.initBattleVo(vo, lanes[vo.isAttacker ? 'own' : 'foe']++ % LANES);
      runner.initRunAway(driver.getBattleInfo()?.runway ?? 0);
      runner.initContainer(icons, upper);
    }
  }

  /** Sends those who still run back to their pool. */
  clear(): void {
    for (const node of this.nodes[3].nodes) node.getComponent(BattleRunElememtScript)?.recover();
  }
}
