/** Where a seat stands on its vein and in an art, with the price of the next step; none at the top. */
import type { XinfaDefine } from '@/config/rows/meridian';
import { ServiceCenter } from '../ServiceCenter';
import { FIRST_VEIN } from './meridianRules';

const recordOf = (seat: number) => ServiceCenter.battleListService.getFighterInfoByIndex(seat);

export function veinState(seat: number) {
  const { userContainer } = ServiceCenter.cfgService;
  const vein = recordOf(seat)?.vein;
  // A seat without a vein reads the same row as a seat standing on the first point, and so gets
  // the same price; isActive tells the two apart.
  const row = userContainer.getVeinInfoById(vein ?? FIRST_VEIN)!.cfgData;
  const next = userContainer.getVeinInfoById(row.next)?.cfgData;
  return {
    isActive: vein !== undefined,
    row,
    next,
    points: vein ? row.level : 0,
    price: next && row.cost?.[0],
  };
}

export function artState(seat: number, art: XinfaDefine) {
  const { materialContainer } = ServiceCenter.cfgService;
  // No entry means the seat hasn't learned the art. The art's own `pro` and `skill` rows then
  // stand in, and the price is its unlock cost instead of the row's.
  const entry = recordOf(seat)?.xinfaDict[art.cfgData.id];
  const row = materialContainer.getXinfaProDefine(entry?.proId ?? art.cfgData.pro)!;
  const next = materialContainer.getXinfaProDefine(row.cfgData.next);
  const skill = materialContainer.getXinfaSkillDefine(entry?.skillId ?? art.cfgData.skill)!.cfgData;
  // The skill has a price only with an entry and a next skill, so an art that isn't learned can't
  // light the skill's dot.
  return {
    entry,
    row,
    next,
    price: next && (entry ? row.cfgData.cost?.[0] : art.unlock),
    skill,
    skillPrice: entry && skill.next ? skill.cost?.[0] : undefined,
  };
}
