/*
 * Runs a staged dungeon that pays experience: Enter begins a run or takes up an open one, Battle
 * fights the pack of the current stage, and Claim or Leave closes a run that has ended. The role
 * state holds a single run and the best stage index per layer, and the requests, the scene hook
 * and the GM command all work on it. begin and Battle both pay through clearStage, which goes by
 * run.stageIdx, so the index moves on after the payment. placeFoes reads the same run to put the
 * next pack on the map.
 */
import { ActType } from '@/core/const/activity/activity';
import { CopyFunction, CopyNpc } from '@/core/const/adventure/copy';
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { TimesId } from '@/core/const/TimesId';
import { msgExpdungeon } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { runFor } from '../../activities/runs';
import { fight } from '../../battle/fight';
import { fightersOf, monstersOf } from '../../battle/fighters';
import { dayOf } from '../../kit/calendar';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { requireFunction } from '../../ledger/functions';
import { gmNumbers } from '../../ledger/gmNumbers';
import { awardsOf, grant, rewardItems } from '../../ledger/grant';
import { levelOf } from '../../ledger/level';
import { pay } from '../../ledger/pay';
import { spendTimes } from '../../ledger/times';
import type { Scene } from '../../scene/Scene';
import { onSceneEntered, scenes } from '../../scene/Scenes';

const COUNTDOWN_MS = 5000;
/** A run begins so many stages under the best one; those before are paid without a fight. */
const RUN_UP = 4;
/**
 * Counted from one: indexes 4, 9 and 14 bring a token, as (4 + 1) % 5 is 0.
 */
const STAGES_A_TOKEN = 5;
/** What the spirit raises and the second claim doubles. */
const GROWTH: number[] = [ResourceId.Exp, ResourceId.HeroExp];
/** The packs stand at these cells in turn, their members side by side. */
const CAMPS = [
  { x: 18, y: 22 },
  { x: 23, y: 19 },
  { x: 17, y: 19 },
  { x: 23, y: 23 },
  { x: 20, y: 17 },
];

interface Run {
  id: number;
  /**
   * Zero-based place in the layer's stage list. A stage that is lost, or is the last, leaves it
   * where it is.
   */
  stageIdx: number;
  /**
   * What the run has paid so far, including the stages begin skips; the second claim is worked out
   * from it.
   */
  awards: ItemRef[];
  day: number;
  refTime: number;
  isFirst: boolean;
  isPass?: boolean;
  /** One that has ended offers its second claim until that is taken or declined. */
  state: 'open' | 'ended' | 'settled';
}

/**
 * topDict maps a layer's id to the highest stage index cleared. begin reads a missing entry as 0,
 * the same as a layer with just its first stage won.
 */
const copy = roleState('expCopy', (): { topDict: Record<number, number>; run?: Run } => ({ topDict: {} }));

/** The experience copy. Every stage pays as it is won, and a run that was broken off can be taken up on the same day. */
export default feature({
  requests: [
    answer(msgExpdungeon.CSExpdungeonQuery, role => {
      const { topDict, run } = copy(role);
      const ended = run?.state === 'ended' ? run : undefined;
      return {
        topDict,
        openId: openRun(role)?.id,
        ended: ended && recordOf(role, ended),
        isFirst: ended?.isFirst,
        isPass: ended?.isPass,
      };
    }),

    answer(msgExpdungeon.CSExpdungeonEnter, (role, { expdungeonId: id }) => {
      requireFunction(role, CopyFunction.Exp);
      if (id !== layerOf(role)?.id) refuse(ResultCode.ConditionNotMet);
      // Has to be read before begin, which replaces the run whose day is compared. With no earlier
      // run the day is undefined, so that counts as the first.
      const isFirst = copy(role).run?.day !== dayOf(role.now);
      const run = openRun(role) ?? begin(role, id, isFirst);
      run.refTime = role.now + COUNTDOWN_MS;
      return { expdungeon: recordOf(role, run), isFirst: run.isFirst };
    }),

    answer(msgExpdungeon.CSExpdungeonBattle, (role, { npcUid }) => {
      const run = runIn(role, 'open');
      // Stays false when the role is in no scene, since the callback then doesn't run.
      let isThere = false;
      scenes(role.turn).withPerson(role, ({ npcs }) => {
        isThere = npcs.some(npc => npc.npcUid === npcUid && npc.npcCid === CopyNpc.ExpFoe);
      });
      if (!isThere) refuse(ResultCode.NotFound);

      const { battle, isWon } = fight(
        role.tables,
        fightersOf(role),
        monstersOf(role.tables, stageOf(role, run)),
      );
      const isPass = isWon && run.stageIdx === rowOf(role, run).stage.length - 1;
      // clearStage pays for run.stageIdx, so it must come before the index moves on.
      const awards = isWon ? clearStage(role, run) : [];
      const isEnd = isPass || !isWon;
      run.isPass = isPass;
      // A loss at index 0 has paid nothing that could be doubled, so the run is settled at once. A
      // loss at index 3 leaves three paid stages and the offer of a second claim.
      if (!isEnd) run.stageIdx++;
      else run.state = run.stageIdx > 0 ? 'ended' : 'settled';
      // After a win this sets up the next pack, or empties the map if the run is over. After a
      // loss the foes are left standing.
      scenes(role.turn).withPerson(role, scene => isWon && placeFoes(role, scene));
      return { expdungeon: recordOf(role, run), battle, awards, isPass, isEnd };
    }),

    answer(msgExpdungeon.CSExpdungeonClaim, role => {
      const run = runIn(role, 'ended');
      // Stands before the change of state: if pay throws, the run is still 'ended'.
      if (!run.isFirst) pay(role, rowOf(role, run).doublecost.slice(0, 1));
      run.state = 'settled';
      // With 1200 Exp and 2 tokens in run.awards, another 1200 Exp is granted and no token. The
      // spirit's bonus is already in that sum.
      return {
        awards: grant(
          role,
          run.awards.filter(({ id }) => GROWTH.includes(id)),
        ),
      };
    }),

    answer(msgExpdungeon.CSExpdungeonLeave, role => {
      const { run } = copy(role);
      if (run?.state === 'ended') run.state = 'settled';
    }),
  ],

  gm: {
    expcopy: {
      param: '12',
      desc: '设置经验副本当前层的最高通关数：关',
      run(role, param) {
        const layer = layerOf(role) ?? refuse(ResultCode.LevelTooLow);
        const [stage] = gmNumbers(param);
        if (!layer.stage[stage - 1]) refuse(ResultCode.NotFound);
        // Stage 12 is stored as index 11, so the next run starts at index 7 with seven stages
        // paid.
        copy(role).topDict[layer.id] = stage - 1;
        return `${layer.name}最高通关第${stage}关`;
      },
    },
  },

  onPrepare(role, account) {
    if (account === 'rich') copy(role).topDict = { 1: 19, 2: 17 };
  },
});

onSceneEntered((role, scene) => {
  const { run } = copy(role);
  // For a run that is over, placeFoes just empties the map.
  if (run && scene.map.cfgData.id === rowOf(role, run).map) placeFoes(role, scene);
});

function layerOf(role: Role) {
  return role.tables.copyContainer.getExpDungeonAt(levelOf(role))?.cfgData;
}

/** It goes on in its layer also when its own experience has lifted the player into the next. */
function openRun(role: Role): Run | undefined {
  const { run } = copy(role);
  return run?.state === 'open' && run.day === dayOf(role.now) ? run : undefined;
}

function rowOf(role: Role, run: Run) {
  return role.tables.copyContainer.getExpDungeonDefine(run.id)!.cfgData;
}

function stageOf(role: Role, run: Run) {
  return role.tables.copyContainer.getExpStageDefine(rowOf(role, run).stage[run.stageIdx])!.cfgData;
}

function runIn(role: Role, state: Run['state']): Run {
  const { run } = copy(role);
  return run?.state === state ? run : refuse(ResultCode.ConditionNotMet);
}

function recordOf(role: Role, { id, stageIdx, refTime, awards }: Run) {
  return { id, stageIdx, refTime, awards, topStageIdx: copy(role).topDict[id] };
}

function begin(role: Role, id: number, isFirst: boolean): Run {
  // The try is spent here and not in Enter, so taking up an open run costs none.
  spendTimes(role, TimesId.Exdungeon);
  const run: Run = { id, isFirst, stageIdx: 0, awards: [], day: dayOf(role.now), refTime: 0, state: 'open' };
  const top = copy(role).topDict[id] ?? 0;
  // Top 0 starts at 0, top 3 at 1 rather than -1, and top 19 at 15, with indexes 0 to 14 paid
  // here. run.stageIdx itself is the counter because clearStage reads it.
  for (const start = Math.min(top, Math.max(1, top - RUN_UP)); run.stageIdx < start; run.stageIdx++)
    clearStage(role, run);
  copy(role).run = run;
  return run;
}

/**
 * Pays the stage at run.stageIdx and returns what that stage gave. With a bonus of 0.2, 1000 Exp
 * become 1200, while items outside GROWTH keep their number.
 */
function clearStage(role: Role, run: Run): ItemRef[] {
  const { topDict } = copy(role);
  const factor = 1 + spiritBonus(role);
  const items = rewardItems(role, stageOf(role, run).reward).map(item =>
    GROWTH.includes(item.id) ? { ...item, n: Math.round(item.n * factor) } : item,
  );
  if ((run.stageIdx + 1) % STAGES_A_TOKEN === 0 && isTurntableOpen(role))
    items.push({ t: MaterialType.Props, id: ResourceId.Act31Loot, n: 1 });
  // A run starts below the record, so a lower index must not overwrite it.
  topDict[run.id] = Math.max(topDict[run.id] ?? 0, run.stageIdx);
  run.awards = awardsOf(role, [...run.awards, ...items]);
  return grant(role, items);
}

/**
 * A fraction that the caller adds to 1; where the spirit's id and grade find no row it is 0.
 */
function spiritBonus({ card: { spirit }, tables }: Role): number {
  return tables.spiritContainer.getSpiritGradeDefine(`${spirit?.id}-${spirit?.grade}`)?.cfgData.exp ?? 0;
}

function isTurntableOpen(role: Role): boolean {
  const rows = role.tables.activityContainer.activityMap.where({ type: ActType.ActType31 });
  return rows.some(row => runFor(role, row.cfgData.id));
}

function placeFoes(role: Role, scene: Scene): void {
  const { run } = copy(role);
  scene.removeNpcs();
  if (run?.state !== 'open') return;
  // Index 7 stands at CAMPS[2], as 7 % 5 is 2.
  const camp = CAMPS[run.stageIdx % CAMPS.length];
  for (const heroCid of stageOf(role, run).monsters)
    scene.addNpc(CopyNpc.ExpFoe, scene.roomNear(camp), { heroCid });
}
