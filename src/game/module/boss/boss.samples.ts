import { BossType, DropMark, type FieldKind } from '@/core/const/contest/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { BossUtil, dropsOf } from '@/services/boss/BossUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Boss } = LocationIds;
const { WorldBoss, MingYuBoss, ShenYuBoss } = BossType;
const FIRST = { bossType: WorldBoss, bossId: 10000 } as const;
const MIDWAY = ['boss 1 10000 0', 'boss 1 10100 37', 'boss 3 10000 0', 'times 28 2'];
/** The event begins anew, as another sample may have killed its boss. */
const SECT_BOSS_UP = ['event act10601 0', 'event act10601 20', 'sectboss 1 64'];

const rowOf = (kind: BossType) => ServiceCenter.cfgService.bossContainer.getBossInfoById(kind, 10000)!;
const deadFor = (seconds: number) => () => ({
  name: '<b>青衫客',
  reviveTime: ServerTimeUtil.now() + seconds * 1000,
  costMaterial: rowOf(WorldBoss).cost,
  bossType: WorldBoss,
});
const spoilsOf = (bossType: BossType) => () => ({
  label: '领取奖励',
  skillUid: ServiceCenter.playerService.userInfo.uid,
  bossType,
  dataList: dropsOf(rowOf(bossType).allReward, DropMark.Kill).map(drop => ({ ...drop, isShowName: true })),
});
const fieldOf = (bossType: FieldKind, bossId: number, order = 'times 28 0') => ({
  gm: [order],
  args: () => ({ bossType, bossId }),
});

export default {
  [Boss.BossMainView]: {
    vip: { as: 'lv30' },
    world: { gm: MIDWAY, args: () => ({ tab: WorldBoss }) },
    mingyu: { as: 'lv30', args: () => ({ tab: MingYuBoss }) },
    shenyu: () => ({ tab: ShenYuBoss }),
    sect: { gm: SECT_BOSS_UP, args: () => ({ tab: BossType.SectBoss }) },
  },
  [Boss.BossShenyuMainView]: {
    lingxiao: { gm: MIDWAY, args: () => ({ id: 1 }) },
    tooLow: { as: 'lv30', args: () => ({ id: 2 }) },
    refusedSeries: () => ({ id: 9 }),
  },
  [Boss.BossMapUIView]: {
    world: fieldOf(WorldBoss, 10900),
    mingyu: fieldOf(MingYuBoss, 10300),
    withoutAttempts: {
      as: 'lv30',
      gm: ['level 50', 'times 28 5'],
      args: () => ({ bossType: WorldBoss, bossId: 10200 }),
    },
    lingxiao: fieldOf(ShenYuBoss, 10600, 'time +2d'),
    shenjing: fieldOf(ShenYuBoss, 20200, 'time +21d'),
    refusedDead: { gm: MIDWAY, args: () => FIRST },
  },
  [Boss.SectBossMapUIView]: {
    up: { as: 'lv30', gm: SECT_BOSS_UP, args: () => ({ bossId: 1, actId: 10601 }) },
    refusedUnknown: () => ({ bossId: 9, actId: 10601 }),
  },
  [Boss.SectBossHurtRankView]: {
    midway: { gm: SECT_BOSS_UP, args: () => ({ bossId: 1 }) },
    empty: () => ({ bossId: 2 }),
  },
  [Boss.SectBossRewardView]: {
    fallen: { gm: [...SECT_BOSS_UP, 'sectboss 1 0'], args: () => ({ label: '确定' }) },
  },
  [Boss.WorldBossReviveView]: {
    world: () => {
      for (const id of [10000, 10300]) BossUtil.setBossLocalStorageDefine(WorldBoss, id, 1);
      return { bossType: WorldBoss };
    },
    locked: { as: 'lv30', args: () => ({ bossType: WorldBoss }) },
    series: () => ({ bossType: ShenYuBoss, shenyuBossType: 2 }),
  },
  [Boss.BossTipsView]: { world: () => FIRST },
  [Boss.BossInspireView]: { world: () => FIRST },
  [Boss.BossRewardView]: { world: spoilsOf(WorldBoss), mingyu: spoilsOf(MingYuBoss) },
  [Boss.BossReviveView]: {
    seconds: deadFor(500),
    clock: deadFor(7000),
    uses: () => ({ name: '青衫客', timesId: TimesId.JuezhanlingxiaoCityRelive }),
  },
} satisfies WindowSamples;
