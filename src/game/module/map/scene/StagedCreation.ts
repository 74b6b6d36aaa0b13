import type { MapDefine } from '@/config/rows/map';
import type { Point } from '@/core/util/MathUtil';
import { timers } from '@/engine';
import type { msgScene } from '@/generated/messages';
import { isOwnUid, type SceneElements } from './SceneElements';

const FRAMES_AN_ELEMENT = 2;
/** How many cells a phone shows to each side of the role. */
const SIGHT = { x: 7, y: 13 };

const isInView = (cell?: Point, role?: Point) =>
  cell && role && Math.abs(cell.x - role.x) <= SIGHT.x && Math.abs(cell.y - role.y) <= SIGHT.y;

interface Step {
  at: Point | undefined;
  /** The id of an NPC's row. */
  npc?: number;
  create(): void;
}

/** Fills a map without a stutter: the role at once, then one NPC or player after the other. */
export class StagedCreation {
  readonly #createRole: () => void;
  /** What is still to be made: fixed NPCs, the server's NPCs, other players; of all, those in view first. */
  readonly #steps: Step[];
  #isFinished = false;

  constructor(
    elements: SceneElements,
    { cfgMap, entered }: { cfgMap: MapDefine; entered: msgScene.SCSceneEnter },
    private readonly onFinished: () => void,
  ) {
    const own = entered.players.find(record => isOwnUid(record.uid));
    this.#createRole = () => own && elements.createPlayer(own);
    const steps: Step[] = [
      ...cfgMap.npcs.map(npc => ({ at: npc, npc: npc.id, create: () => elements.createNpc(npc.id, npc) })),
      ...entered.npcs.map(record => ({
        at: record.pos,
        npc: record.npcCid,
        create: () => elements.createSpecialNpc(record),
      })),
      ...entered.players
        .filter(record => !isOwnUid(record.uid))
        .map(record => ({ at: record.pos, create: () => elements.createPlayer(record) })),
    ];
    const isFar = ({ at }: Step) => Number(!isInView(at, own?.pos));
    this.#steps = steps.sort((a, b) => isFar(a) - isFar(b));
  }

  get isFinished(): boolean {
    return this.#isFinished;
  }

  start(): void {
    console.log('initRole');
    this.#createRole();
    this.resume();
  }

  /** Has an NPC that is still to come appear at once, for a player who is on his way to it. */
  bringForward(npcId: number): void {
    const index = this.#steps.findIndex(({ npc }) => npc === npcId);
    if (index >= 0) this.#steps.splice(index, 1)[0].create();
  }

  pause(): void {
    timers.clearAll(this);
  }

  resume(): void {
    timers.everyFrames(this, FRAMES_AN_ELEMENT, this.#createNext);
  }

  #createNext(): void {
    const next = this.#steps.shift();
    if (next) {
      next.create();
      return;
    }
    this.pause();
    this.#isFinished = true;
    this.onFinished();
  }
}
