import { PoolSign } from '@/core/const/PoolSign';
import { GamePool } from '@/core/GamePool';
import { Box, type Template, timers } from '@/engine';
import { BattleRunElememtScript } from '../element/BattleRunElememtScript';
import type { BattleHandler } from '../replay/BattleHandler';

/** From the middle of one head to that of the next: ten of a camp fit side by side. */
const HEAD_STEP = 48;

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
    timers.everyFrames(this, 1, this.#lineUp);
    this.#lineUp();
  }

  /** Sends those who still run back to their pool. */
  clear(): void {
    timers.clear(this, this.#lineUp);
    for (const runner of this.#runners) runner.recover();
  }

  get #runners(): BattleRunElememtScript[] {
    return this.nodes[3].nodes.flatMap(node => node.getComponent(BattleRunElememtScript) ?? []);
  }

  /** Heads that would cover each other stand in line, in the order of the race. */
  #lineUp(): void {
    const runners = this.#runners.sort((one, other) => other.node.x - one.node.x);
    for (const isAttacker of [true, false]) {
      const line = runners.filter(runner => runner.getBattleVo()?.isAttacker === isAttacker);
      let room = Number.POSITIVE_INFINITY;
      for (const [index, runner] of line.entries()) {
        const behind = line.length - 1 - index;
        const x = Math.max(behind * HEAD_STEP, Math.min(runner.node.x, room));
        runner.spriteIcon.x = x;
        room = x - HEAD_STEP;
      }
    }
  }
}
