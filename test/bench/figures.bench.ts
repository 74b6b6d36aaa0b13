import { readFileSync } from 'node:fs';
import { setImmediate as breathe } from 'node:timers/promises';
import { Ground, playerVo } from '@test/support/elements';
import { startEngine } from '@test/support/game';
import { ASSETS } from '@tools/project';
import { Container, Sprite, Text } from 'pixi.js';
import type { CfgDefine } from '@/config/CfgDefine';
import { clock, Image, loader, Node, Skeleton, stage } from '@/engine';
import { BoneChannel } from '@/engine/skeleton/Rig';
import type { SceneElementRuntime } from '@/game/module/map/runtime/SceneElementRuntime';
import { ServiceCenter } from '@/services/ServiceCenter';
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

/** The same pictures and texts in the renderer's own containers, with the bones that move turned by hand. */
class BareCopy {
  readonly root = new Container();
  readonly #bones: Container[] = [];
  #time = 0;

  constructor(elements: SceneElementRuntime[]) {
    for (const element of elements) {
      const figure = this.root.addChild(new Container({ x: element.x, y: element.y }));
      for (const layer of [element.shadow, element.avatarMiddle, element.avatarEffect, element.avatarName]) {
        this.#copy(layer, figure);
      }
    }
  }

  step(): void {
    this.#time = (this.#time + FRAME_MS) % 1000;
    for (const figure of this.root.children) figure.x = (figure.x + 3) % STREET;
    for (const bone of this.#bones) bone.angle = (20 * this.#time) / 1000;
  }

  #copy(from: Container, figure: Container): void {
    if (!from.visible) return;
    if (from instanceof Skeleton) this.#copySkeleton(from, figure);
    else if (from instanceof Image) figure.addChild(new Sprite({ texture: from.texture, roundPixels: true }));
    else if (from instanceof Text) figure.addChild(new Text({ text: from.text, style: from.style.clone() }));
    else if (from instanceof Node) for (const child of from.children) this.#copy(child, figure);
  }

  #copySkeleton({ template, action }: Skeleton, figure: Container): void {
    const { rig } = template!;
    const bones: Container[] = [];
    for (const { parent } of rig.bones)
      bones.push((bones[parent] ?? figure).addChild(new Container({ x: 3 })));
    for (const { bone, displays, additive } of rig.slots) {
      const texture = displays[0]?.texture;
      if (texture)
        bones[bone].addChild(new Sprite({ texture, anchor: 0.5, blendMode: additive ? 'add' : 'inherit' }));
    }
    const moved = new Set(
      rig.action(action)!.tracks.map(track => Math.floor(track.channel / BoneChannel.Count)),
    );
    this.#bones.push(...bones.filter((_, index) => moved.has(index)));
  }
}

export default [
  {
    name: 'figures: 60 players in full dress walking, a frame',
    goal: 1.1,
    async prepare() {
      await startEngine();
      ServiceCenter.cfgService.fill(name => JSON.parse(readFileSync(`${ASSETS}/cfg/${name}.json`, 'utf8')));
      const ground = stage.addChild(await Ground.create());
      const elements = Array.from({ length: FIGURES }, (_, index) => ground.put(dressed(index)));
      for (const element of elements) pace(element);
      do {
        clock.step();
        await breathe();
      } while (loader.busy);
      clock.step();
      const bare = new BareCopy(elements);
      const renderer = await paintlessRenderer();
      return {
        ours() {
          clock.step(FRAME_MS);
          renderer.render(stage);
        },
        reference() {
          bare.step();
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
