import { readFileSync } from 'node:fs';
import { setImmediate as breathe } from 'node:timers/promises';
import { monsterId } from '@content/table/battle/monster.table';
import { PARTNERS } from '@content/table/lineup/heroIds';
import { boosted } from '@server/battle/Fighter';
import { fight } from '@server/battle/fight';
import { monstersOf } from '@server/battle/fighters';
import { startEngine } from '@test/support/game';
import { ASSETS } from '@tools/project';
import { vi } from 'vitest';
import { clock, createView, loader, type Node, stage } from '@/engine';
import { BattleMainScript } from '@/game/module/battle/BattleMainScript';
import { msgBattle } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { BareCopy } from './BareCopy';
import type { BenchCase } from './bench';
import { paintlessRenderer } from './paintlessRenderer';

const FRAME_MS = 1000 / 60;
const STILLS = 100;
const FRAMES_A_STILL = 30;
/** By then the first buffs lie on the fighters. */
const LEAD_IN_MS = 10_000;
const FOES = [
  '赤炎鬼王',
  '山魈',
  '石灵',
  '提灯鬼',
  '碧毒蛛',
  '青鳞蛇妖',
  '山贼',
  '苍狼',
  '毕方',
  '孽龙',
] as const;

/** So tough that nobody falls in all its sixty rounds. */
function endlessFight(): msgBattle.Battle {
  const tables = ServiceCenter.cfgService.cfg;
  const side = (monsters: number[]) =>
    boosted(monstersOf(tables, { monsters, power: 1e6 }), { hpmax: 10_000 });
  const heroes = PARTNERS.slice(-10).map(({ id }) => id);
  const { battle } = fight(tables, side(heroes), side(FOES.map(name => monsterId(name))), { seed: 'bench' });
  return msgBattle.Battle.create(battle);
}

async function openUnderWay(battle: msgBattle.Battle): Promise<Node> {
  const view = (await createView('view/battle/BattleScene.scene'))!;
  view.getComponent(BattleMainScript)!.setParam({ battle, isPlayMusic: false }, () => {});
  stage.addChild(view);
  for (let frame = 0; frame < 10 || loader.busy; frame++) {
    clock.step(0);
    await breathe();
  }
  clock.pass(LEAD_IN_MS);
  return view;
}

export default [
  {
    name: 'battle: 20 fighters, blows and numbers, a frame',
    goal: 1.1,
    async prepare() {
      const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
      await startEngine();
      ServiceCenter.cfgService.fill(name => JSON.parse(readFileSync(`${ASSETS}/cfg/${name}.json`, 'utf8')));
      const record = endlessFight();
      // The copies need the pictures that a closing battle releases.
      const release = vi.spyOn(loader, 'release').mockImplementation(() => {});
      // Effects and buffs come and go, so the reference shows a copy of the moment that the battle has come to.
      const rehearsal = await openUnderWay(record);
      const stills = Array.from({ length: STILLS }, () => {
        clock.pass(FRAMES_A_STILL * FRAME_MS);
        return new BareCopy([[rehearsal]]);
      });
      rehearsal.destroy();
      const view = await openUnderWay(record);
      let frame = 0;
      const renderer = await paintlessRenderer();
      for (const { root } of stills) renderer.render(root);
      return {
        ours() {
          frame += 1;
          clock.step(FRAME_MS);
          renderer.render(stage);
        },
        reference() {
          const bare = stills[Math.floor(frame / FRAMES_A_STILL) % STILLS];
          bare.step(FRAME_MS);
          renderer.render(bare.root);
        },
        finish() {
          for (const spy of [warn, release]) spy.mockRestore();
          view.destroy();
          for (const { root } of stills) root.destroy({ children: true });
        },
      };
    },
  },
] satisfies BenchCase[];
