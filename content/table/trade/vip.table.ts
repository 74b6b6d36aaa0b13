/*
 * Builds the VIP level rows, the rights listed for each level above 0, and the NPC that opens the
 * VIP talk view. The numbers of a level are computed once, and the sentences about daily counts
 * are then read back from that same row, so a changed formula changes both the column and its
 * text. The finished rows are also compared with their predecessors to mark what a level newly
 * brings.
 */
import { NpcType } from '@/core/const/adventure/map';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { IMMORTAL_NPC, VIP_SECT_TASK_STARS } from '@/core/const/trade/vip';
import { PARTNER_SEATS, vipOfSeat } from '@/services/seat/seats';
import { range } from '../amounts';
import { defineTables, type RawRows } from '../defineTables';
import { GRANTED } from '../lineup/title.table';
import { marked } from '../shared';

type Level = RawRows['cfgVip'];

const ALL_BOXES_AT = 3;
const SECOND_HOLE_AT = 10;

/**
 * Nine columns share paidTries, which is why rightsOf can quote vein for all the material
 * dungeons; giving one of them its own formula would make that sentence untrue. The floor adds one
 * experience run every four levels: ids 0 to 3 give 2, ids 4 to 7 give 3.
 */
function level(id: number): Level {
  const paidTries = 1 + id;
  return {
    id,
    res: id,
    cropsbox: id === ALL_BOXES_AT ? 1 : 0,
    arena: 10 + id,
    expdungeon: 2 + Math.floor(id / 4),
    xuanwudao: 50 + 5 * id,
    yezhanfree: 10 + id,
    beast: paidTries,
    candy: paidTries,
    feather: paidTries,
    grass: paidTries,
    lingyuan: paidTries,
    moire: paidTries,
    soul: paidTries,
    stone: paidTries,
    vein: paidTries,
  };
}

/** All that a level has, told from the rows that give it. */
function rightsOf({ id, arena, expdungeon, xuanwudao, yezhanfree, vein }: Level): string[] {
  // Counts the seats open at this level; a count of one yields no sentence.
  const partners = PARTNER_SEATS.filter(seat => vipOfSeat(seat) <= id).length;
  // findLast takes the last entry within reach, so GRANTED has to be sorted by rising VIP level
  // for the best title to win. The empty array keeps the destructuring from throwing when no title
  // is reached yet.
  const [title] = GRANTED.findLast(([, vip]) => vip <= id) ?? [];
  return [
    partners > 1 && `可同时上阵${marked(`${partners}位`)}伙伴`,
    title && `获得专属称号${marked(`「${title}」`)}`,
    id >= SECOND_HOLE_AT && `开启每件装备的${marked('第二个宝石孔')}`,
    id >= ALL_BOXES_AT && `可${marked('一键领取')}宗门宝箱`,
    id > 0 && `可挑战${marked(`VIP${id}`)}专属BOSS`,
    id > 0 && `宗门任务${marked(`至少${VIP_SECT_TASK_STARS}星`)}`,
    `竞技场每日免费挑战${marked(`${arena}次`)}`,
    `野战每日免费挑战${marked(`${yezhanfree}次`)}`,
    `各材料副本每日可购买${marked(`${vein}次`)}`,
    `玄武岛每日战斗奖励${marked(`${xuanwudao}次`)}`,
    `经验副本每日可进入${marked(`${expdungeon}次`)}`,
  ].filter(right => typeof right === 'string');
}

/**
 * Starts at 0 so that a row's position equals its id, which the lookup of the previous level by
 * row.id - 1 relies on.
 */
const levels = range(0, GameConst.vip_max).map(level);

/**
 * Level 0 gets no rights of its own but stays in levels as the one level 1 is compared with. A
 * right is new when its exact sentence is missing one level below: the experience dungeon line is
 * new at level 4, where 2 becomes 3, and old at level 5. Numbering follows the filtering, so ids
 * have no gaps.
 */
export default defineTables({
  cfgNpc: [
    {
      id: IMMORTAL_NPC,
      type: NpcType.Base,
      name: '神秘仙人',
      avatar: 2027,
      direction: 2,
      openParam: { loc: LocationIds.Vip.VipTalkView },
      info: { titleRes: 'npc_xianren_title', nameRes: 'npc_xianren_name' },
    },
  ],
  cfgVip: levels,
  cfgVipRight: levels.slice(1).flatMap(row =>
    rightsOf(row).map((des, index) => ({
      id: `${row.id}-${index + 1}`,
      isnew: rightsOf(levels[row.id - 1]).includes(des) ? 0 : 1,
      des,
    })),
  ),
});
