import { mapRes } from '@content/map/places';
import { EquipPart, type ItemRef, MaterialType, Quality, ResourceId } from '@/core/const/items';
import { coins, ingots, range, resource, rounded } from '../amounts';
import { monsterId } from '../battle/monster.table';
import { expToComplete, incomeAt, levelOfChapter, levelOfStage, powerAt, stagesOfChapter } from '../curve';
import { defineTables } from '../defineTables';
import { equipId, SEAT_PARTS } from '../equipment/equipParts';
import { WEAR_LEVELS } from '../equipment/pieces';
import { CHAPTERS, placeOfChapter, STORY_MAPS } from './storyChapters';

/** The share of the way from one stage's level to the next that its boss pays; tasks and idle fights bring the rest. */
const BOSS_EXP = 0.25;
/** By chapter, the last for all later ones: in how many of a hundred idle fights a piece of equipment drops. */
const DROPS = [50, 25, 12];
/** A boss pays as many idle fights' coins and essence. */
const BOSS_WORTH = 15;
/** Of the power that is expected at their stage. The first chapter's bosses rise from `firstBoss`. */
const MIGHT = { idle: 0.25, firstBoss: 0.55, boss: 0.9, lastBoss: 1.05 };
const PARTS = [
  EquipPart.Weapon,
  ...SEAT_PARTS.map(({ part }) => part).filter(part => part !== EquipPart.Weapon),
];

/** The experience that leads from level 1 to a level with its fraction. */
function expUpTo(level: number): number {
  const whole = Math.floor(level);
  return range(1, whole).reduce((sum, done) => sum + expToComplete(done) * Math.min(1, level - done), 0);
}

function spoils({ exp, coins: money, heroExp }: ReturnType<typeof incomeAt>): ItemRef[] {
  return [resource(ResourceId.Exp, exp), coins(money), resource(ResourceId.HeroExp, heroExp)];
}

function stageOf(chapter: number, n: number) {
  const count = stagesOfChapter(chapter);
  const isLast = n === count;
  const level = levelOfStage(chapter, n);
  const nextLevel = levelOfStage(chapter, n + 1);
  const [reward, bossReward] = [11000000, 12000000].map(first => first + chapter * 1000 + n);

  // The first chapter's bosses hand over a whole suit, the weapon first; later every fifth has a fine piece.
  const wearLv = WEAR_LEVELS.findLast(from => from <= nextLevel) ?? 1;
  const piece = (qual: Quality, turn: number) => [
    { t: MaterialType.Equip, id: equipId(qual, PARTS[turn % PARTS.length], wearLv), n: 1 },
  ];
  const prizes = [
    chapter === 1 ? piece(Quality.Green, n - 1) : [],
    chapter > 1 && n % 5 === 0 ? piece(isLast ? Quality.Purple : Quality.Blue, 6 * chapter + n / 5) : [],
    isLast ? [ingots(100)] : [],
  ].flat();

  const rising = MIGHT.firstBoss + ((MIGHT.boss - MIGHT.firstBoss) * (n - 1)) / (count - 1);
  const usual = isLast ? MIGHT.lastBoss : MIGHT.boss;
  const exp = rounded(BOSS_EXP * (expUpTo(nextLevel) - expUpTo(level)));
  return {
    row: {
      id: 10000000 + chapter * 10000 + n,
      kill: chapter <= 6 ? 1 : 2,
      reward,
      bossReward,
      power: rounded(MIGHT.idle * powerAt(level)),
      bossPower: rounded((chapter === 1 ? rising : usual) * powerAt(level)),
    },
    rewards: [
      { id: reward, reward: spoils(incomeAt(level)) },
      { id: bossReward, reward: [...spoils({ ...incomeAt(level, BOSS_WORTH), exp }), ...prizes] },
    ],
  };
}

const chapters = CHAPTERS.map(([name, land, lord, ...folk], index) => {
  const id = index + 1;
  const stages = range(1, stagesOfChapter(id)).map(n => stageOf(id, n));
  const qual = 2 + Math.floor(index / 12);
  return {
    stages,
    row: {
      id,
      name,
      title: `第${id}章`,
      map: STORY_MAPS[land].id,
      icon: String(mapRes[land]),
      pos: placeOfChapter(index),
      stage: stages.map(({ row }) => row.id),
      nest: id < CHAPTERS.length ? id + 1 : 0,
      level: levelOfChapter(id),
      monsters: folk.map(monster => monsterId(monster, qual)),
      lord: monsterId(lord, qual + 1),
      drop: DROPS[index] ?? DROPS.at(-1)!,
    },
  };
});

const stages = chapters.flatMap(chapter => chapter.stages);

export default defineTables({
  cfgStoryChapter: chapters.map(({ row }) => row),
  cfgStoryStage: stages.map(({ row }) => row),
  cfgReward: stages.flatMap(({ rewards }) => rewards),
});
