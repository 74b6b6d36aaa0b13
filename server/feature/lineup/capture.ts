/*
 * Lets heroes appear along the story map and be caught there. A story fight may call `stirUp`,
 * which draws the hero and the outcome, stores the prey in the `hunt` state and shows it in the
 * scene. A capture then takes two requests: the first remembers the prey and returns a battle
 * whose result is the stored outcome, the second takes the price, removes the prey and grants the
 * hero if it was caught. The state is the authority, and the scene's NPCs are brought in line with
 * it whenever the list changes or the scene is entered.
 */
import { HeroKind } from '@/config/rows/hero';
import { ActType, CAPTURE_FUNCTION } from '@/core/const/activity/activity';
import { PreyNpc } from '@/core/const/adventure/map';
import { BattleResult } from '@/core/const/battle/battle';
import { GameConst } from '@/core/const/GameConst';
import { MaterialType, Quality } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { TimesId } from '@/core/const/TimesId';
import { msgStory } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ActivityKind } from '../../activities/ActivityKind';
import { FRONT_ROW } from '../../battle/Fighter';
import { fight } from '../../battle/fight';
import { fightersOf, monstersOf } from '../../battle/fighters';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { pick } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { isFunctionOpen } from '../../ledger/functions';
import { gmNumbers } from '../../ledger/gmNumbers';
import { grant } from '../../ledger/grant';
import { needRoomFor } from '../../ledger/lineup/heroes';
import { pay } from '../../ledger/pay';
import { powerOfRole } from '../../ledger/power';
import { did } from '../../ledger/progress';
import { spendTimes, timesLeft } from '../../ledger/times';
import type { Scene } from '../../scene/Scene';
import { onSceneEntered } from '../../scene/Scenes';
import { isStoryScene, roadsideOf, storySceneOf } from '../../story/storyScene';

interface Prey {
  /**
   * Counts up from 1 with each appearance and is not reused after a prey is gone, so an old index
   * can't point at a newcomer.
   */
  idx: number;
  heroCid: number;
  /** Drawn as it appears, so that giving up and trying again gains nothing. */
  isCaught: boolean;
}

/**
 * Tested in `onProgress`, not in `stirUp`, so other callers must mind the limit themselves.
 */
const MOST_PREY = 3;
/** That a won fight of the story stirs somebody up. */
const CHANCE_A_FIGHT = 0.08;
const CHANCE_OF_BLUE = 0.3;
/**
 * Needs an entry for each quality that `stirUp` can draw. A roll of 0.7 holds a green hero but
 * loses a blue one.
 */
const CHANCE_TO_HOLD: Record<number, number> = { [Quality.Green]: 0.85, [Quality.Blue]: 0.6 };

/** `trying` is the index of the prey whose capture was begun last. */
const hunt = roleState('capture', (): { prey: Prey[]; appeared: number; trying?: number } => ({
  prey: [],
  appeared: 0,
}));

/** Heroes who turn up on the story map, to be caught with a net. */
export default feature({
  activities: [new ActivityKind(ActType.ActType1)],

  requests: [
    answer(msgStory.CSSceneGrabQuery, role => ({ grabDict: grabDictOf(role) })),

    answer(msgStory.CSSceneGrab, (role, { npcUid }) => {
      // An unknown NPC, or one that is no prey, gives an undefined index, which `preyOf` refuses
      // as not found.
      const npc = storySceneOf(role)?.npcs.find(other => other.npcUid === npcUid);
      const { idx, heroCid, isCaught } = preyOf(role, npc?.grabIdx);
      needRoomFor(role, 1);
      hunt(role).trying = idx;
      const foe = monstersOf(role.tables, { monsters: [heroCid], power: powerOfRole(role) });
      const [lead] = fightersOf(role);
      // Only the first of the role's fighters takes part, moved to the first place of the front
      // row. The foe is built with the role's own power, and the battle's result is replaced below
      // by the outcome that was drawn earlier.
      const { battle } = fight(role.tables, [{ ...lead, place: FRONT_ROW[0] }], foe, { rounds: 0 });
      return { battle: { ...battle, result: isCaught ? BattleResult.Win : BattleResult.Lose } };
    }),

    // Who gives up sends nothing, so the try is paid for only here.
    answer(msgStory.CSSceneGrabEnd, role => {
      const state = hunt(role);
      const prey = preyOf(role, state.trying);
      // Asked again because the free room may have changed since the capture was begun.
      needRoomFor(role, 1);
      payForTry(role);
      // The prey leaves whether it was caught or not. `trying` keeps its index, but a repeated end
      // request finds no such prey and is refused before anything is paid or granted.
      state.prey = state.prey.filter(other => other !== prey);
      did(role, TaskType.HeroCapture);
      const awards = prey.isCaught ? grant(role, [{ t: MaterialType.Hero, id: prey.heroCid, n: 1 }]) : [];
      showPrey(role);
      return { awards, grabDict: grabDictOf(role) };
    }),
  ],

  gm: {
    prey: {
      param: '1',
      desc: '主线地图上只留一位可捕捉的伙伴：1 必定抓到，0 必定逃走',
      run(role, param) {
        // Emptying the list is enough, since `stirUp` ends by removing the NPCs that no longer
        // have an entry.
        hunt(role).prey = [];
        stirUp(role, gmNumbers(param)[0] === 1);
        return '伙伴已出现';
      },
    },
  },

  onPrepare(role, account) {
    if (account !== 'new') stirUp(role, true);
  },

  onProgress(role, { kind }) {
    // Progress of other kinds is ignored, and before the function opens a fight doesn't even use
    // up the certain first prey.
    if (kind !== TaskType.StoryFight || !isFunctionOpen(role, CAPTURE_FUNCTION)) return;
    const { prey, appeared } = hunt(role);
    // The first is waited for by a task, and never gets away.
    if (appeared === 0) stirUp(role, true);
    else if (prey.length < MOST_PREY && Math.random() < CHANCE_A_FIGHT) stirUp(role);
  },
});

// A scene knows nothing of prey that appeared while the role was elsewhere, so they are placed on
// entry.
onSceneEntered((role, scene) => isStoryScene(role, scene) && placePrey(role, scene));

function preyOf(role: Role, idx: number | undefined): Prey {
  return hunt(role).prey.find(prey => prey.idx === idx) ?? refuse(ResultCode.NotFound);
}

function grabDictOf(role: Role): Record<number, number> {
  // Maps index to hero. The same shape goes to the client and serves `placePrey` as a lookup.
  return Object.fromEntries(hunt(role).prey.map(({ idx, heroCid }) => [idx, heroCid]));
}

/**
 * Free tries go first; after them a try costs one unit of the goods in the shop row.
 */
function payForTry(role: Role): void {
  const { goods } = role.tables.shopContainer.getSystemShopDefine(GameConst.zhuoyao_buyid)!.goodsDefine;
  if (timesLeft(role, TimesId.GrabFree) > 0) spendTimes(role, TimesId.GrabFree);
  else pay(role, [{ ...goods, n: 1 }]);
}

function stirUp(role: Role, isCaught?: boolean): void {
  const state = hunt(role);
  // The first prey is green without a roll; later ones are blue three times in ten on average.
  const qual = state.appeared > 0 && Math.random() < CHANCE_OF_BLUE ? Quality.Blue : Quality.Green;
  const forms = role.tables.materialContainer.heroMap.where({ stype: HeroKind.Partner, qual });
  const { id } = pick(forms.map(form => form.cfgData).filter(form => form.id === form.same));
  // An outcome passed in wins over the chance, and `false` counts as passed in because only
  // undefined falls through. The index is raised before use, so the first prey gets 1 and stands
  // at roadside place 0.
  state.prey.push({
    idx: ++state.appeared,
    heroCid: id,
    isCaught: isCaught ?? Math.random() < CHANCE_TO_HOLD[qual],
  });
  showPrey(role);
  role.push(msgStory.SCSceneGrabChange, { grabDict: grabDictOf(role) });
}

function showPrey(role: Role): void {
  const scene = storySceneOf(role);
  // Without a story scene there is nothing to draw; the entry hook above will place the prey
  // later.
  if (scene) placePrey(role, scene);
  scene?.flush(role.turn);
}

/** Brings the scene in line with the list. */
function placePrey(role: Role, scene: Scene): void {
  const grabDict = grabDictOf(role);
  // A list of its own, so removing NPCs from the scene doesn't disturb the loop.
  const standing = scene.npcs.filter(npc => npc.npcCid === PreyNpc.Hero);
  for (const npc of standing) if (!grabDict[npc.grabIdx!]) scene.removeNpc(npc);
  for (const { idx, heroCid } of hunt(role).prey) {
    // Prey already standing are left alone, which makes repeated calls harmless: nobody is placed
    // twice or moved.
    if (standing.some(npc => npc.grabIdx === idx)) continue;
    scene.addNpc(PreyNpc.Hero, roadsideOf(scene, idx - 1), { grabIdx: idx, heroCid, uid: role.uid });
  }
}
