import { GameConst } from '../GameConst';

export const MONSTER_ATTACK_MAP = 19001;
export const MONSTER_ATTACK_RULE = 1017;
export const MONSTER_ATTACK_MAIL = 830001000;
export const MonsterAttackNpc = { Monster: 18001, Leader: 18002 } as const;

/** The percent by which a player's damage so far raises his attack: a share for each threshold reached. */
export function monsterAttackFury(thresholds: readonly number[], hurt: number): number {
  return Math.round(100 * GameConst.gongcheng_buff.att * thresholds.filter(from => hurt >= from).length);
}
