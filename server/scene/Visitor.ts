import { ChatChannel } from '@/core/const/social/social';
import { type Cell, MapPathUtil } from '@/core/map/MapPathUtil';
import { msgChat } from '@/generated/messages';
import { pick } from '../kit/random';
import { greeting, REMARKS } from '../robots/talk';
import type { Figure } from './figureOf';
import type { PlayerUnit, Scene } from './Scene';
import { type Doing, Stroller } from './Stroller';

/** A robot with what it can put on. */
export interface Guest {
  figure: Figure & { uid: string };
  clothes: number[];
  mounts: number[];
}

/** What a visitor knows of the crowd that it belongs to. */
export interface Company {
  readonly visitors: readonly Visitor[];
  /** Where visitors come and go. */
  readonly gate: Cell;
  readonly now: number;
  nextPlace(): Cell;
  /** Takes the visitor off the map and lets another in. */
  replace(visitor: Visitor): void;
}

const FIGHT_SECONDS = 3;
/** In cells: how far one goes for a fight. */
const CHALLENGE_RANGE = 9;
const POWER_OF_A_WIN = 1.001;

/** A robot on a shared map, which behaves as players do. */
export class Visitor extends Stroller<PlayerUnit> {
  constructor(
    scene: Scene,
    readonly guest: Guest,
    private readonly company: Company,
    pos: Cell,
  ) {
    super(scene, scene.addPlayer(guest.figure, pos));
  }

  /** Greets a newcomer, comes by where they stand, and goes on. */
  *passBy(place: Cell): Doing {
    // The newcomer's screen is still filling.
    yield 1;
    this.#say(greeting());
    yield* this.walkTo(this.scene.roomNear(place));
    yield* this.#stroll();
  }

  protected *nextDoing(): Doing {
    yield* this.linger(2, 9);
    const chance = Math.random();
    if (chance < 0.7) yield* this.#stroll();
    else if (chance < 0.78) yield* this.#fight();
    else if (chance < 0.86) yield* this.#mountOrDismount();
    else if (chance < 0.91) this.scene.redress(this.unit, { armourSkin: pick(this.guest.clothes) });
    else if (chance < 0.98) this.#say(REMARKS[ChatChannel.World]());
    else yield* this.#goHome();
  }

  #stroll(): Doing {
    return this.walkTo(this.company.nextPlace());
  }

  *#mountOrDismount(): Doing {
    this.scene.redress(this.unit, { mountSkin: this.unit.mountSkin ? 0 : pick(this.guest.mounts) });
    yield 1;
    yield* this.#stroll();
  }

  *#fight(): Doing {
    const isNear = (other: Visitor) =>
      MapPathUtil.logicDistanc(other.unit.pos, this.unit.pos) <= CHALLENGE_RANGE;
    const rival = this.company.visitors.find(other => other.isIdle && isNear(other));
    if (!rival) return;
    let isOver = false;
    rival.begin(waitUntil(() => isOver));
    yield* this.walkTo(this.scene.roomNear(rival.unit.pos));
    this.scene.fight(this.unit, rival.unit);
    yield FIGHT_SECONDS;
    const winner = pick([this.unit, rival.unit]);
    this.scene.setPower(winner, Math.ceil((winner.power ?? 0) * POWER_OF_A_WIN));
    isOver = true;
  }

  #say(txt: string): void {
    const { uid, nick } = this.unit;
    const line = { type: ChatChannel.World, time: this.company.now, txt };
    this.scene.tell(msgChat.SCChatNotify, { ...line, uid, nick, sid: this.scene.sid });
  }

  *#goHome(): Doing {
    yield* this.walkTo(this.company.gate);
    this.company.replace(this);
  }
}

function* waitUntil(holds: () => boolean): Doing {
  while (!holds()) yield 1;
}
