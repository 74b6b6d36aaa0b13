import type { Containers } from '@/config/Containers';
import { type ItemRef, MaterialType } from '@/core/const/items';

export const SKILL_PLACES = [1, 2, 3, 4];

/** The rows of one god weapon, for the client and the world. */
export function godWeaponRows({ growUpContainer: rows }: Pick<Containers, 'growUpContainer'>, id: number) {
  const weapon = rows.getShenbingDefine(id);
  return {
    weapon,
    /** One of each kind, in rising id. */
    fodder: Object.keys(weapon?.cfgData.cost ?? {}).map(
      (key): ItemRef => ({ t: MaterialType.Props, id: Number(key), n: 1 }),
    ),
    level: (level: number) => rows.getShenbingUpGradeDefine(`${id}-${level}`)?.cfgData,
    skill: (place: number, level: number) => rows.getShenbingSkillDefine(`${id}-${place}-${level}`)?.cfgData,
  };
}
