/** Elements of a map without the map. */
import { PoolSign } from '@/core/const/PoolSign';
import { GamePool } from '@/core/GamePool';
import { Box, loader, type Template } from '@/engine';
import { SceneElementVo } from '@/game/module/map/element/SceneElementVo';
import type { ElementContainers, SceneElementRuntime } from '@/game/module/map/runtime/SceneElementRuntime';
import { msgScene } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';

export const playerVo = (fields: Fields<msgScene.Player> = {}) =>
  new SceneElementVo().parsePlayer(msgScene.Player.create({ uid: 'guest', nick: '云中客', ...fields }));

/** The six containers of a map; add it to a stage. */
export class Ground extends Box {
  static async create(): Promise<Ground> {
    return new Ground((await loader.load<Template>('prefab/scene/SceneElement.prefab'))!);
  }

  readonly containers: ElementContainers = {
    shadow: this.#addLayer(),
    down: this.#addLayer(),
    middle: this.#addLayer(),
    up: this.#addLayer(),
    name: this.#addLayer(),
    effect: this.#addLayer(),
  };

  private constructor(private readonly prefab: Template) {
    super();
    this.setSize(720, 1278);
  }

  put(vo: SceneElementVo): SceneElementRuntime {
    const create = () => this.prefab.create() as SceneElementRuntime;
    const element = GamePool.shared.getItemByCreateFun(PoolSign.SceneElement, create);
    element.setElementVo(vo);
    element.initContainer(this.containers);
    return element;
  }

  #addLayer(): Box {
    const layer = this.addChild(new Box());
    layer.setSize(0, 0);
    return layer;
  }
}
