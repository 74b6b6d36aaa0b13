import type { Cell } from '@/core/map/MapPathUtil';
import { pick } from '../kit/random';
import type { NpcUnit, Scene } from './Scene';
import { type Doing, Stroller } from './Stroller';

/** An NPC who goes about the city and says something wherever it stops. */
export class Townsman extends Stroller<NpcUnit> {
  constructor(
    scene: Scene,
    unit: NpcUnit,
    private readonly habits: { dialogueIds: number[]; nextPlace(): Cell },
  ) {
    super(scene, unit);
  }

  protected *nextDoing(): Doing {
    yield* this.linger(1, 4);
    this.scene.say(this.unit, pick(this.habits.dialogueIds));
    yield* this.linger(4, 8);
    yield* this.walkTo(this.habits.nextPlace());
  }
}
