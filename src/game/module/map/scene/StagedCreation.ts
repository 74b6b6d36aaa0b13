import type { MapDefine } from '@/config/rows/map';
import { timers } from '@/engine';
import type { msgScene } from '@/generated/messages';
import { isOwnUid, type SceneElements } from './SceneElements';

const FRAMES_AN_ELEMENT = 2;

/** Fills a map without a stutter: the role at once, then one NPC or player after the other. */
export class StagedCreation {
  readonly #createRole: () => void;
  /** What is still to be made: fixed NPCs, the server's NPCs, other players. */
  readonly #steps: (() => void)[];
  #isFinished = false;

  constructor(
    elements: SceneElements,
    { cfgMap, entered }: { cfgMap: MapDefine; entered: msgScene.SCSceneEnter },
    private readonly onFinished: () => void,
  ) {
    const own = entered.players.find(record => isOwnUid(record.uid));
    this.#createRole = () => own && elements.createPlayer(own);
    this.#steps = [
      ...cfgMap.npcs.map(npc => () => elements.createNpc(npc.id, npc)),
      ...entered.npcs.map(record => () => elements.createSpecialNpc(record)),
      ...entered.players
        .filter(record => !isOwnUid(record.uid))
        .map(record => () => elements.createPlayer(record)),
    ];
  }

  get isFinished(): boolean {
    return this.#isFinished;
  }

  start(): void {
    console.log('initRole');
    this.#createRole();
    this.resume();
  }

  pause(): void {
    timers.clearAll(this);
  }

  resume(): void {
    timers.everyFrames(this, FRAMES_AN_ELEMENT, this.#createNext);
  }

  #createNext(): void {
    const create = this.#steps.shift();
    if (create) {
      create();
      return;
    }
    this.pause();
    this.#isFinished = true;
    this.onFinished();
  }
}
