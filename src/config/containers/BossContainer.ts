/*
 * Binds the boss tables and serves their rows by id, as lists or by kind. The world and Mingyu
 * lists pass through one sorter, which asks the live state for the strongest boss and moves it to
 * the front. Shenyu bosses are picked by series instead and skip that sorter. These three kinds
 * share one lookup by kind and id, while VIP and sect bosses have accessors of their own.
 */
import { BossType } from '@/core/const/contest/boss';
import { CfgContainer } from '../CfgContainer';
import { allOf, byKey, listOf } from '../CfgTable';
import {
  CropsBossDefine,
  CropsBossRewardDefine,
  type FieldBossDefine,
  MingyuBossDefine,
  ShenyuBossDefine,
  ShenyuBossSeriesDefine,
  VipBossDefine,
  WorldBossDefine,
} from '../rows/boss';

/** Bosses of every kind. */
export class BossContainer extends CfgContainer {
  readonly vipBossMap = this.table('cfgVipBoss', VipBossDefine);
  readonly getVipBossInfoById = byKey(this.vipBossMap);

  readonly worldBossMap = this.table('cfgWorldBoss', WorldBossDefine);
  readonly getWorldBossInfoById = byKey(this.worldBossMap);

  readonly mingyuBossMap = this.table('cfgMingyuBoss', MingyuBossDefine);
  readonly getMingyuBossInfoById = byKey(this.mingyuBossMap);

  readonly shenyuBossMap = this.table('cfgShenyuBoss', ShenyuBossDefine);
  readonly getShenyuBossInfoById = byKey(this.shenyuBossMap);

  readonly shenyuBossSeriesMap = this.table('cfgShenyuBossSeries', ShenyuBossSeriesDefine);
  readonly getShenyuBossSeriesInfoById = byKey(this.shenyuBossSeriesMap);
  readonly getShenyuBossSeriesArr = listOf(this.shenyuBossSeriesMap);

  readonly sectBossMap = this.table('cfgCropsBoss', CropsBossDefine);
  readonly getSectBossDefine = byKey(this.sectBossMap);
  readonly getSectBossDefines = allOf(this.sectBossMap);

  readonly sectBossRewardMap = this.table('cfgCropsBossReward', CropsBossRewardDefine);
  readonly getSectBossRewardDefine = byKey(this.sectBossRewardMap);
  readonly getSectBossRewardDefines = allOf(this.sectBossRewardMap);

  /**
   * These stay below the tables they read, because class fields are initialised from top to
   * bottom.
   */
  readonly #worldBosses = listOf(this.worldBossMap);
  readonly #mingyuBosses = listOf(this.mingyuBossMap);
  readonly #shenyuBosses = listOf(this.shenyuBossMap);

  getVipBossList(vip: number): VipBossDefine[] {
    return this.vipBossMap.where({ vip });
  }

  /**
   * The result is the shared list that the sorter reorders, not a fresh copy, so a caller that
   * changes it also changes what later calls return.
   */
  getWorldBossArr(): WorldBossDefine[] {
    return this.#strongestFirst(this.#worldBosses(), BossType.WorldBoss);
  }

  getMingyuBossArr(): MingyuBossDefine[] {
    return this.#strongestFirst(this.#mingyuBosses(), BossType.MingYuBoss);
  }

  getShenyuBossArrById(series: number): ShenyuBossDefine[] | undefined {
    // `filter` builds a new array, so reordering the result leaves the shared list alone. A series
    // without bosses gives `undefined`, not an empty array.
    const bosses = this.#shenyuBosses().filter(boss => boss.type === series);
    return bosses.length ? bosses : undefined;
  }

  /**
   * An id counts only within the table of its kind, so the kind must come along with it; any kind
   * but these three gives `undefined`.
   */
  getBossInfoById(kind: number, id: number): FieldBossDefine | undefined {
    if (kind === BossType.WorldBoss) return this.worldBossMap.get(id);
    if (kind === BossType.MingYuBoss) return this.mingyuBossMap.get(id);
    if (kind === BossType.ShenYuBoss) return this.shenyuBossMap.get(id);
    return undefined;
  }

  /** Reorders in place, so a list keeps its last order while the player can fight none of its bosses. */
  #strongestFirst<Boss extends FieldBossDefine>(bosses: Boss[], kind: number): Boss[] {
    const strongest = this.cfg.live.strongestBoss(kind);
    if (strongest === undefined) return bosses;
    // The −1 puts the strongest first as long as ids are not negative: ids 3, 1, 2 with 2
    // strongest rank as 3, 1, −1 and come out as 2, 1, 3. If the strongest id is not in the list,
    // plain id order results.
    const rank = ({ cfgData: { id } }: Boss) => (id === strongest ? -1 : id);
    return bosses.sort((a, b) => rank(a) - rank(b));
  }
}
