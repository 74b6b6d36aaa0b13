/*
 * Holds the seven cfgWudaohui tables, each as one map from which its lookup by key and, for most,
 * its full list are built. Two methods also read the player's live claims, one to order the flower
 * rewards and one to pick the next daily reward.
 */
import { CfgContainer } from '../CfgContainer';
import { allOf, byKey } from '../CfgTable';
import { doneLast } from '../doneLast';
import {
  WudaohuiFlowerDefine,
  WudaohuiPopularDailyDefine,
  WudaohuiPopularDefine,
  WudaohuiPopularRewardDefine,
  WudaohuiScoreDefine,
  WudaohuiTaotaiDefine,
  WudaohuiYuxuanDefine,
} from '../rows/wudaohui';

/** The weekly tournament. */
export class WudaohuiContainer extends CfgContainer {
  /**
   * Field initializers run from top to bottom, so each map must stand above the accessors built
   * from it.
   */
  readonly yuxuanMap = this.table('cfgWudaohuiYuxuan', WudaohuiYuxuanDefine);
  readonly getYuxaunDefine = byKey(this.yuxuanMap);
  readonly getYuxaunDefines = allOf(this.yuxuanMap);

  readonly taotaiMap = this.table('cfgWudaohuiTaotai', WudaohuiTaotaiDefine);
  readonly getTaotaiDefine = byKey(this.taotaiMap);
  readonly getTaotaiDefines = allOf(this.taotaiMap);

  readonly popularMap = this.table('cfgWudaohuiPopular', WudaohuiPopularDefine);
  readonly getPopularDefine = byKey(this.popularMap);
  readonly getPopularDefines = allOf(this.popularMap);

  readonly flowerMap = this.table('cfgWudaohuiFlower', WudaohuiFlowerDefine);
  readonly getFlowerDefine = byKey(this.flowerMap);

  readonly scoreMap = this.table('cfgWudaohuiScore', WudaohuiScoreDefine);
  readonly getScoreDefine = byKey(this.scoreMap);
  readonly getScoreDefines = allOf(this.scoreMap);

  readonly popularRewardMap = this.table('cfgWudaohuiPopularReward', WudaohuiPopularRewardDefine);
  readonly getPopularRewardDefine = byKey(this.popularRewardMap);
  readonly getPopularRewardDefines = allOf(this.popularRewardMap);

  readonly popularDailyMap = this.table('cfgWudaohuiPopularDaily', WudaohuiPopularDailyDefine);
  readonly getPopularDailyDefine = byKey(this.popularDailyMap);
  readonly getPopularDailyDefines = allOf(this.popularDailyMap);

  /** Those not yet claimed first. */
  getFlowerDefines(): WudaohuiFlowerDefine[] {
    // Without live claim data nothing counts as claimed, and the rows keep their order. With rows
    // 1, 2, 3 and 1 claimed, the result is 2, 3, 1.
    const claimed = this.cfg.live.flowerClaims()?.flowerGotIds ?? [];
    return doneLast(this.flowerMap.values(), ({ id }) => claimed.includes(id));
  }

  /** The next of today's rewards that more flowers would earn. */
  getNextTodayFlowerDefine(givenToday: number): WudaohuiPopularDailyDefine | undefined {
    const claimed = this.cfg.live.flowerClaims()?.todayFlowerGotIds ?? [];
    // The id doubles as the flower count, compared strictly: with rows 5, 10, 20 and 10 given, the
    // result is 20. The first match wins, so this relies on ascending rows.
    return this.popularDailyMap
      .values()
      .find(({ cfgData: { id } }) => id > givenToday && !claimed.includes(id));
  }
}
