/*
 * Crosses three kinds of dungeon with ten levels into thirty copies, each with its own row and
 * three reward packages. A kind brings a loot function, a lord and folk; the position of the level
 * in `LEVELS`, the tier, decides how good the loot and how strong the monsters are. The ids of a
 * copy all derive from one code, which ties the dungeon rows to their rewards. The chat line, the
 * refusals and the daily task of the mode are added at the end.
 */
import { TEAM_CALL, TEAM_FUNCTION, TeamRefusal } from '@/core/const/adventure/teamdungeon';
import { type ItemRef, MaterialType, Quality } from '@/core/const/items';
import { TimesId } from '@/core/const/TimesId';
import { RIDE_PARTS, type RideKind, ridePieceId } from '@/services/mount/RideRules';
import { coins, gift, props, range, rewardOf, rounded } from '../amounts';
import { type MonsterName, monsterId } from '../battle/monster.table';
import { incomeAt, powerAt } from '../curve';
import { defineTables } from '../defineTables';
import { JumpId, PropsId } from '../ids';
import { petPiece } from '../lineup/petIds';
import { PIECE_GRADES, ridePouch } from '../lineup/rides';
import { chatLine, Heard, link, stressed } from '../social/chatLines';
import { dailyTasks } from './dailyTasks';

/**
 * The index of a level is the tier, which also picks from `PIECE_GRADES`, so a further level needs
 * a grade to match it. The levels themselves are part of the ids of copies and rewards, and
 * changing one renames its rows.
 */
const LEVELS = [30, 50, 70, 90, 110, 125, 140, 155, 170, 185];
/** A little more than one player of the level has: alone it is hard, in company easy. */
const MIGHT = 1.1;

/** A later clear always pays `materials`, and now and then one of `gear`. */
type Loot = (tier: number) => { prize: ItemRef; gear: ItemRef[]; materials: ItemRef[] };

/**
 * Takes the ride first and the tier later, so that `KINDS` can hold a ready function for each
 * ride. The prize goes through the four parts in turn, tier 4 starting again with the first, while
 * the feed grows from 6 at tier 0 to 24 at tier 9.
 */
const rideLoot =
  (ride: RideKind, t: MaterialType, feed: PropsId): Loot =>
  tier => ({
    prize: {
      t,
      id: ridePieceId(ride, {
        qual: Quality.Orange,
        star: 1,
        part: RIDE_PARTS[tier % 4],
        grade: PIECE_GRADES[tier],
      }),
      n: 1,
    },
    gear: [gift(ridePouch(ride, PIECE_GRADES[tier]))],
    materials: [props(feed, 6 + 2 * tier)],
  });

/**
 * Offers four pieces as gear where a ride offers a single pouch, and that difference decides below
 * whether a later clear pays coins. Each of the two pills comes once at tiers 0 to 2, twice from
 * tier 3, and four times at tier 9.
 */
const petLoot: Loot = tier => ({
  prize: petPiece(Quality.Orange, 1 + (tier % 4), LEVELS[tier]),
  gear: range(1, 4).map(part => petPiece(Quality.Purple, part, LEVELS[tier])),
  materials: [PropsId.WuxingPill, PropsId.GenguPill].map(pill => props(pill, 1 + Math.floor(tier / 3))),
});

/**
 * The order fixes the `type` of a kind, counted from 1, and the thousands of its ids, so a new
 * kind goes last.
 */
const KINDS: [name: string, loot: Loot, lord: MonsterName, ...folk: MonsterName[]][] = [
  [
    '坐骑副本',
    rideLoot('mount', MaterialType.MountEquip, PropsId.MountFeed),
    '墨麒麟',
    '苍狼',
    '熊罴怪',
    '苍狼',
    '老鼋',
    '山魈',
  ],
  [
    '神翼副本',
    rideLoot('wing', MaterialType.WingEquip, PropsId.WingFeather),
    '毕方',
    '天兵',
    '提灯鬼',
    '天兵',
    '提灯鬼',
    '石灵',
  ],
  ['宠物副本', petLoot, '九尾妖后', '野狐精', '泼猴', '野狐精', '青鳞蛇妖', '碧毒蛛'],
];

const copies = KINDS.flatMap(([name, loot, lord, ...folk], index) =>
  LEVELS.map((level, tier) => {
    // The second kind at level 110 has code 2110, hence row 12110, group 1062110 and first reward
    // 16102110. Codes stay apart as long as levels are below 1000.
    const code = 1000 * (index + 1) + level;
    // Tiers 0 to 3 give quality 2, tiers 4 to 7 quality 3 and the last two quality 4; the lord
    // stands one above its folk.
    const qual = 2 + Math.floor(tier / 4);
    const { prize, gear, materials } = loot(tier);
    const purse = coins(rounded(incomeAt(level, 8).coins, 2));
    // In order: the first clear with its prize and threefold materials, the later clears, and what
    // is shown. The destructuring below relies on this order. Coins join the later clears only
    // where the gear is a single item, so the pet dungeon, with four pieces, goes without them.
    const packages = [
      rewardOf(16100000 + code, prize, ...materials.map(item => ({ ...item, n: 3 * item.n })), purse),
      rewardOf(16200000 + code, ...gear, ...materials, ...(gear.length > 1 ? [] : [purse])),
      rewardOf(16000000 + code, ...materials, purse),
    ];
    const [firstreward, reward, show] = packages.map(({ id }) => id);
    const monsters = [monsterId(lord, qual + 1), ...folk.map(monster => monsterId(monster, qual))];
    const power = rounded(MIGHT * powerAt(level));
    const row = { id: 10000 + code, name, level, type: index + 1, group: 1060000 + code };
    return { packages, row: { ...row, firstreward, reward, show, monsters, power } };
  }),
);

export default defineTables({
  cfgTeamDungeon: copies.map(({ row }) => row),
  cfgReward: copies.flatMap(({ packages }) => packages),
  cfgChat: [
    chatLine(
      TEAM_CALL,
      Heard.World,
      `{p0}创建了${stressed('{p1}级{p2}')}。${link('zuduifuben', '【马上加入】')}`,
    ),
  ],
  cfgErrorCode: [
    { key: 'TEAMDUNGEON_NO_TEAM', code: TeamRefusal.NoTeam, desc: '没有可加入的队伍' },
    { key: 'TEAMDUNGEON_FULL', code: TeamRefusal.Full, desc: '队伍已满' },
    { key: 'TEAMDUNGEON_IN_TEAM', code: TeamRefusal.InTeam, desc: '已在队伍中' },
    { key: 'TEAMDUNGEON_NOT_IN_TEAM', code: TeamRefusal.NotInTeam, desc: '不在队伍中' },
    { key: 'TEAMDUNGEON_NOT_LEADER', code: TeamRefusal.NotLeader, desc: '只有队长可以这样做' },
  ],
  ...dailyTasks({
    id: 12,
    name: '组队副本',
    way: JumpId.TeamDungeon,
    open: TEAM_FUNCTION,
    counts: { frequency: TimesId.Teamdungeon },
    active: 2,
    max: 9,
    retrieve: { id: 7, cost: 3 },
    des: '与道友结伴闯关，赢取坐骑、翅膀与宠物的装备。',
    yields: [
      gift(ridePouch('mount', PIECE_GRADES[0])),
      gift(ridePouch('wing', PIECE_GRADES[0])),
      props(PropsId.WuxingPill, 1),
    ],
  }),
});
