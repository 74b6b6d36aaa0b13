import { readFileSync } from 'node:fs';
import { setImmediate as breathe } from 'node:timers/promises';
import { Ground, playerVo } from '@test/support/elements';
import { startEngine } from '@test/support/game';
import { ASSETS } from '@tools/project';
import type { CfgDefine } from '@/config/CfgDefine';
import { clock, loader, setAtlasMap, stage } from '@/engine';
import type { SceneElementRuntime } from '@/game/module/map/runtime/SceneElementRuntime';
import { ServiceCenter } from '@/services/ServiceCenter';
import { BareCopy } from './BareCopy';
import type { BenchCase } from './bench';
import { paintlessRenderer } from './paintlessRenderer';

const FIGURES = 60;
const FRAME_MS = 1000 / 60;
const STREET = 640;

/** Every figure has wings, weapon, spirit, title and sect, and every second rides. */
function dressed(index: number) {
  const { userContainer: user, spiritContainer } = ServiceCenter.cfgService;
  const pick = (table: { values(): readonly CfgDefine[] }) =>
    Number(table.values()[index % table.values().length].key);
  return playerVo({
    nick: `道友${index}`,
    pos: { x: index % 10, y: 3 + (index % 16) },
    armourSkin: pick(user.userClothesMap),
    weaponSkin: pick(user.userWeaponMap),
    wingSkin: pick(user.wingSkinMap),
    mountSkin: index % 2 ? pick(user.mountSkinMap) : 0,
    spiritId: pick(spiritContainer.spiritMap),
    titleId: pick(user.titleMap),
    sectName: '青云门',
  });
}

function pace(element: SceneElementRuntime): void {
  element.elementBehaviorScript.moveTo(element.x < STREET ? STREET : 0, element.y, undefined, () =>
    pace(element),
  );
}

export default [
  {
    name: 'figures: 60 players in full dress walking, a frame',
    goal: 1.1,
    async prepare() {
      await startEngine();
      // The crowd has left the map of its own atlas.
      setAtlasMap(JSON.parse(readFileSync(`${ASSETS}/fileconfig.json`, 'utf8')));
      ServiceCenter.cfgService.fill(name => JSON.parse(readFileSync(`${ASSETS}/cfg/${name}.json`, 'utf8')));
      const ground = stage.addChild(await Ground.create());
      const elements = Array.from({ length: FIGURES }, (_, index) => ground.put(dressed(index)));
      for (const element of elements) pace(element);
      do {
        clock.step();
        await breathe();
      } while (loader.busy);
      clock.step();
      const bare = new BareCopy(
        elements.map(one => [one.shadow, one.avatarMiddle, one.avatarEffect, one.avatarName]),
      );
      const renderer = await paintlessRenderer();
      return {
        ours() {
          clock.step(FRAME_MS);
          renderer.render(stage);
        },
        reference() {
          for (const figure of bare.root.children) figure.x = (figure.x + 3) % STREET;
          bare.step(FRAME_MS);
          renderer.render(bare.root);
        },
        finish() {
          for (const element of elements) element.recover();
          ground.destroy();
          bare.root.destroy({ children: true });
        },
      };
    },
  },
] satisfies BenchCase[];
