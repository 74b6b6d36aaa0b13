/*
 * Builds the tables of a season-long levelling activity: seasons, level rewards, tasks, stages and
 * the monster groups fought there. Tasks and stages pay points, and points raise the level, which
 * pays a free reward and a richer one for holders of the card. Levels are built once and shared by
 * all seasons, while tasks and stages are made for each season from its entry in SEASONS. Ids of
 * rows are offsets from a season's firstId, so the counts within a season must stay inside their
 * blocks.
 */
import {
  LATE_CARD_MAIL,
  LEVELS_A_TITLE,
  SOARING_CARD,
  SOARING_RULE,
  SOARING_STAGES,
} from '@/core/const/activity/soaring';
import { type ItemRef, MaterialType, Quality, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { CHAPTERS } from '../adventure/storyChapters';
import { coins, gift, ingots, props, range, resource, rounded } from '../amounts';
import { monsterId } from '../battle/monster.table';
import { incomeAt, powerAt } from '../curve';
import { defineTables } from '../defineTables';
import { WEAR_LEVELS } from '../equipment/pieces';
import { jewelId, PropsId } from '../ids';
import { PetGift, petPiece, petPieceBox } from '../lineup/petIds';
import playerTables from '../player.table';
import { marked, ownId, Rewards, rules } from '../shared';
import { charms } from './prizes';
import { SOARING_TASKS } from './soaringTasks';

const { SoaringMainView, SoaringStageView } = LocationIds.Soaring;

/** The points of all tasks and stages of a season just pass the top level. The road is met between these player levels. */
const SEASONS = [
  { actid: 20101, taskPoints: 120, road: [20, 125] },
  { actid: 20102, taskPoints: 120, road: [30, 160] },
  { actid: 20103, taskPoints: 150 },
  { actid: 20104, taskPoints: 150 },
].map((season, index) => ({ ...season, firstId: 10_000 + 1000 * index, rechargeid: 100401 + index }));

/**
 * Reaching it takes 10 levels at 100 points and 50 at 200, so 11,000. In a season without a road
 * the 76 tasks at 150 points give 11,400; changing tasks, points or levels upsets this balance.
 */
const TOP_LEVEL = 60;
const STAGE_POINTS = 80;

const rewards = new Rewards(SoaringMainView);
const points = (n: number) => resource(ResourceId.Act8Exp, n);
const jewel = (level: number): ItemRef => ({
  t: MaterialType.Jewel,
  id: jewelId(1 + (level % 3), 3 + Math.floor(level / 20)),
  n: 1,
});

/** The levels between the fifths take turns; what they pay grows by the ten. */
function material(level: number, times: number): ItemRef {
  // At level 12 with times 3 this is 3 * (2 + 1) = 9, which makes 45 refine stones.
  const n = times * (2 + Math.floor(level / 10));
  const turns = [
    props(PropsId.MountFeed, 10 * n),
    props(PropsId.RefineStone, 5 * n),
    props(PropsId.WingFeather, 10 * n),
    props(ResourceId.PetExp, 10 * n),
  ];
  // Levels that 5 divides would look up index -1 and get undefined, so both callers deal with them
  // first. Level 12 has remainder 2 and takes the second entry.
  return turns[(level % 5) - 1];
}

/**
 * Tens are tested before fives because each ten is a multiple of five as well.
 */
function freeReward(level: number): ItemRef[] {
  // The box goes round four kinds: level 30 gives kind 3 with 3 charms, level 50 is back at kind
  // 1.
  if (level % 10 === 0) return [charms(level / 10), gift(petPieceBox(1 + ((level / 10 - 1) % 4)))];
  // Fives that aren't tens pay a jewel; level 25 gives jewelId(2, 4).
  return level % 5 === 0 ? [ingots(50), jewel(level)] : [material(level, 1)];
}

/**
 * Follows the same split as freeReward, with three times the material on ordinary levels.
 */
function cardReward(level: number): ItemRef[] {
  // Levels 30 and 60 give the egg, the other four tens the fragments.
  if (level % 10 === 0)
    return [charms(10), level % 30 === 0 ? gift(PetGift.RareEgg) : props(PropsId.GodFragment, 20)];
  return level % 5 === 0 ? [ingots(200), props(ResourceId.Wash, 20)] : [material(level, 3), ingots(30)];
}

/**
 * Level 0 is only the start, so it has no rewards; spreading false adds nothing. The top level
 * needs no more points, hence exp 0.
 */
const levels = range(0, TOP_LEVEL).map(level => ({
  level,
  exp: level === TOP_LEVEL ? 0 : level < 10 ? 100 : 200,
  ...(level > 0 && { reward: rewards.add(...freeReward(level)), upgrade: rewards.add(...cardReward(level)) }),
}));

/**
 * Adds up what cardReward pays over all levels for one item, matched by id, and so stays right
 * when the rewards change. Charms, for example, come to 6 * 10 = 60, and ingots to 6 * 200 + 48 *
 * 30 = 2640.
 */
const cardTotal = (item: ItemRef): ItemRef => ({
  ...item,
  n: range(1, TOP_LEVEL)
    .flatMap(cardReward)
    .reduce((sum, { id, n }) => sum + (id === item.id ? n : 0), 0),
});

/**
 * The zero counts are only templates that name the item; cardTotal puts in the real sum.
 */
const cardShow = rewards.add(
  points(SOARING_CARD.points),
  ...[ingots(0), charms(0), props(PropsId.GodFragment, 0), gift(PetGift.RareEgg)].map(cardTotal),
);

/** Every fifth stage has a lord at its head, and a piece for the pets. */
function stageOf(season: number, [first, last]: number[], stage: number) {
  // A straight line between the two ends of the road: stage 1 lies at the first level and stage
  // SOARING_STAGES at the last. Levels between may be fractions.
  const level = first + ((last - first) * (stage - 1)) / (SOARING_STAGES - 1);
  const hasLord = stage % 5 === 0;
  // The third entry of a chapter is its lord and those after it the common monsters. The shift by
  // 7 starts the second season at another chapter, and the remainder wraps round at the end of the
  // list.
  const [, , lord, ...folk] = CHAPTERS[(stage - 1 + 7 * season) % CHAPTERS.length];
  // Rises in three equal parts from 2 to 4, so a lord, one higher, reaches 5 at most.
  const qual = 2 + Math.floor((3 * (stage - 1)) / SOARING_STAGES);
  const train = folk.slice(0, stage < 4 ? 3 : 4).map(name => monsterId(name, qual));
  // The lord must come first: the group shows monsters[0], and places are numbered from 1 in this
  // order.
  const monsters = hasLord ? [monsterId(lord, qual + 1), ...train] : train;
  const pwoer = rounded(powerAt(level));
  // Takes the last step not above the level, which is the highest only while WEAR_LEVELS ascends.
  // A road must not begin below its first step.
  const wearLv = WEAR_LEVELS.findLast(from => from <= level)!;
  const prize = hasLord ? petPiece(Quality.Purple, 1 + ((stage / 5 - 1) % 4), wearLv) : ingots(20);
  // A group's properties are only added up for its power, of which a point of life is one.
  const group = {
    id: ownId(SoaringStageView, 100 * season + stage),
    group: Object.fromEntries(monsters.map((id, place) => [place + 1, id])),
    show: hasLord ? monsters[0] : undefined,
    hpmax: rounded(0.9 * pwoer),
  };
  const reward = rewards.add(points(STAGE_POINTS), prize, coins(rounded(incomeAt(level, 30).coins, 2)));
  // Group and row are returned together since the row refers to the group's id, but they end up in
  // different tables.
  return { group, row: { stage, group: group.id, pwoer, reward } };
}

/**
 * A season without a road gives an empty list, which flatMap drops.
 */
const stages = SEASONS.flatMap(({ actid, firstId, road }, season) =>
  road
    ? range(1, SOARING_STAGES).map(stage => ({ actid, id: firstId + stage, ...stageOf(season, road, stage) }))
    : [],
);

/**
 * The tasks of a season share one reward row. A tab has a block of 100 ids: the first task of the
 * first tab in season one is 10,101, so a tab can hold at most 99.
 */
const tasks = SEASONS.flatMap(({ actid, firstId, taskPoints }) => {
  const reward = rewards.add(points(taskPoints));
  return SOARING_TASKS.flatMap((ofType, tab) =>
    ofType.map((task, index) => ({
      id: firstId + 100 * (tab + 1) + index + 1,
      actid,
      type: tab + 1,
      reward,
      ...task,
    })),
  );
});

/**
 * inistage is the id of the season's first stage, or 0 where there is no road.
 */
export default defineTables({
  cfgAct8_res: SEASONS.map(({ actid, rechargeid, road, firstId }) => ({
    id: actid,
    rechargeid,
    show: cardShow,
    inistage: road ? firstId + 1 : 0,
  })),
  cfgAct8_reward: SEASONS.flatMap(({ actid, firstId }) =>
    levels.map(row => ({ id: firstId + row.level, actid, ...row })),
  ),
  cfgAct8_task: tasks,
  cfgAct8_stage: stages.map(({ id, actid, row }) => ({ id, actid, ...row })),
  cfgAct8_title: playerTables.cfgTitle2,
  cfgGroup: stages.map(({ group }) => group),
  cfgReward: rewards.rows,
  cfgRuleTips: [
    {
      id: SOARING_RULE,
      title: '飞升之路',
      content: rules(
        `完成挑战任务可获得${marked('修炼点')}，提升飞升等级，最高${TOP_LEVEL}级。`,
        `每升一级可领一份奖励；激活${marked('飞升令')}后另有进阶奖励，已达到的等级也可补领。`,
        `每${LEVELS_A_TITLE}级晋升一次${marked('称谓')}，称谓显示在名字之前，永久保留。`,
        `设有${marked('破碎虚空')}的赛季共${SOARING_STAGES}关，通关也可获得修炼点，战败没有损失。`,
        `赛季结束后等级、任务与飞升令重置。激活过${marked('飞升令')}的，未领取的等级奖励由邮件补发；未激活的不再补发。`,
      ),
    },
  ],
  cfgMail: [
    {
      id: LATE_CARD_MAIL,
      title: '飞升令奖励',
      body: '道友的飞升令到账时，本赛季已经结束。飞升令的修炼点已计入赛季等级，各级奖励随信奉上，请查收。',
    },
  ],
});
