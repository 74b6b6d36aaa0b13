/*
 * Generates the 81 stages of the western journey, in rounds of nine, from a straight line of
 * levels. Every stage registers two rewards, for the first clear and for each clear, and announces
 * the prize of the stage that ends its round. Foes come from the chapters of the story in turn.
 * The collected reward rows are exported with the map, the foe's figure and the rules.
 */
import { CopyMap, CopyNpc, CopyPreview } from '@/core/const/adventure/copy';
import { NpcType } from '@/core/const/adventure/map';
import { RuleTipsId } from '@/core/const/battle/battle';
import { type ItemRef, MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { coins, ingots, props, range, rounded } from '../amounts';
import { monsterId } from '../battle/monster.table';
import { incomeAt, powerAt } from '../curve';
import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { PARTNERS } from '../lineup/heroIds';
import { marked, Rewards, rules } from '../shared';
import { backdrop, field } from './map.table';
import { CHAPTERS } from './storyChapters';

/** Nine times nine hardships; every ninth has a prize. */
const STAGES = 81;
/**
 * `PRIZES` needs one entry for each round, nine at present, as stages find theirs by the number of
 * the round.
 */
const ROUND = 9;
/** The copy opens near level 77, so a newcomer gets some twenty stages far. */
const LEVELS = { first: 45, last: 180 };
const MIGHT = 0.9;
const MODEL_SCALE = 0.6;

/**
 * `place` counts from 0 among the partners of that quality, so the order of `PARTNERS` decides who
 * is given. Too few of them would stop the table from loading, because `.id` is read at once.
 */
const partner = (qual: number, place: number): ItemRef => ({
  t: MaterialType.Hero,
  id: PARTNERS.filter(row => row.qual === qual)[place].id,
  n: 1,
});
const pet = (id: number): ItemRef => ({ t: MaterialType.Pet, id, n: 1 });

/** For the first clear of every ninth stage. */
const PRIZES = [
  partner(4, 0),
  pet(160100601),
  props(PropsId.SummonCharm, 10),
  partner(4, 3),
  pet(160100901),
  partner(5, 0),
  props(PropsId.GodFragment, 30),
  pet(160101001),
  partner(5, 3),
];
/** For every clear of it. */
const scrollsOf = (round: number) => props(PropsId.MindScroll, 10 + 2 * round);

const rewards = new Rewards(LocationIds.West.WestMapUIView);

function stageOf(id: number) {
  // Stage 1 has level 45, stage 41 level 112.5 and stage 81 level 180.
  const level = LEVELS.first + ((LEVELS.last - LEVELS.first) * (id - 1)) / (STAGES - 1);
  const round = Math.ceil(id / ROUND);
  // The last stage of the round: stage 10 is in round 2, so it points to stage 18 and the second
  // prize.
  const stage = round * ROUND;
  const prize = PRIZES[round - 1];
  const [, , lord, ...folk] = CHAPTERS[(id - 1) % CHAPTERS.length];
  // Quality rises every 27 stages: 2 up to stage 27, 3 up to 54, then 4, with the lord one higher.
  // The chapters start over at stage 37.
  const qual = 2 + Math.floor((3 * (id - 1)) / STAGES);
  return {
    id,
    firstReward: rewards.add(...(id === stage ? [prize, ingots(100)] : [ingots(20)])),
    reward: rewards.add(
      id === stage ? scrollsOf(round) : props(PropsId.MindScroll, 2 + Math.floor(round / 2)),
      coins(rounded(incomeAt(level, 20).coins, 2)),
    ),
    notice1: { ...prize, stage, scale: MODEL_SCALE },
    notice2: { ...scrollsOf(round), stage },
    monsters: [monsterId(lord, qual + 1), ...folk.map(name => monsterId(name, qual))],
    power: rounded(MIGHT * powerAt(level)),
  };
}

const stages = range(1, STAGES).map(stageOf);

/**
 * `rewards.rows` is read after `stageOf` has run for all stages, and so holds two rewards for
 * each.
 */
export default defineTables({
  cfgXtqjReward: stages,
  cfgReward: [
    ...rewards.rows,
    {
      id: CopyPreview.West,
      show: [PRIZES[8], PRIZES[7], PRIZES[5], props(PropsId.MindScroll, 1), ingots(1)],
    },
  ],
  cfgMap: [field(CopyMap.West, '西行古道', 'pilgrimsWay', { ...backdrop, bron: [{ x: 21, y: 23 }] })],
  cfgNpc: [{ id: CopyNpc.WestFoe, type: NpcType.Placed, scale: 1.25, direction: 1 }],
  cfgRuleTips: [
    {
      id: RuleTipsId.West,
      title: '西天取经',
      content: rules(
        `西行路上共有${marked(`${STAGES}难`)}，逐关挑战，次数不限。`,
        '战败不会损失进度，提升战力后可再来。',
        `每过一关都可获得${marked('心法残卷')}与金币。`,
        `首次通关另有奖励，每${ROUND}关必得${marked('伙伴、宠物或珍宝')}。`,
        `进度于${marked('每周一5点')}重置，之后可重新闯关，再领过关奖励。`,
      ),
    },
  ],
});
