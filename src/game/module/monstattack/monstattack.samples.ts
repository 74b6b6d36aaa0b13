/*
 * Sample openings for the siege's two windows, keyed by location id. `satisfies` checks them
 * against WindowSamples while the object keeps its own narrower type.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { MonsterAttack } = LocationIds;

export default {
  [MonsterAttack.MonsterAttackMapUIView]: {
    open: { as: 'lv30', gm: ['event act10201 20'] },
    refusedClosed: { as: 'lv30' },
  },
  [MonsterAttack.MonsterAttackBattleFailView]: {
    lost: () => ({ des: LANG('gongcheng.failDes', '赤炎鬼王', 128_400), money: 1136, second: 600 }),
  },
} satisfies WindowSamples;
