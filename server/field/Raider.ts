import { MapPathUtil } from '@/core/map/MapPathUtil';
import { pick } from '../kit/random';
import type { NpcUnit, PlayerUnit, Scene } from '../scene/Scene';
import { type Doing, Stroller } from '../scene/Stroller';

const FIGHT_SECONDS = 3;
/** In cells. */
const REACH = 6;

/** A robot on an event's map, which goes for the foes there. */
export class Raider extends Stroller<PlayerUnit> {
  #struck: number | undefined;

  constructor(
    scene: Scene,
    unit: PlayerUnit,
    private readonly foes: ReadonlyMap<number, NpcUnit>,
  ) {
    super(scene, unit);
  }

  /** A second passes; tells the key of the foe that it has struck in it. */
  act(): number | undefined {
    this.#struck = undefined;
    this.tick();
    return this.#struck;
  }

  protected *nextDoing(): Doing {
    yield* this.linger(1, 12);
    const [key, npc] = pick([...this.foes]) ?? [];
    if (key === undefined || !npc) return;
    const isFar = MapPathUtil.logicDistanc(npc.pos, this.unit.pos) > REACH;
    if (isFar || Math.random() < 0.3) yield* this.walkTo(this.scene.roomNear(npc.pos));
    if (!this.foes.has(key)) return;
    this.scene.fight(this.unit, npc);
    this.#struck = key;
    yield FIGHT_SECONDS;
  }
}
