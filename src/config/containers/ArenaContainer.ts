/*
 * Binds two arena tables to their row classes and finds rewards by id or by the band a rank falls
 * in.
 */
import { CfgContainer } from '../CfgContainer';
import { byKey, listOf } from '../CfgTable';
import { ArenaAchievementDefine, ArenaRankDefine } from '../rows/arena';

/** Rewards of the arena. */
export class ArenaContainer extends CfgContainer {
  readonly rankRewardMap = this.table('cfgArenaRank', ArenaRankDefine);
  readonly getRankRewardById = byKey(this.rankRewardMap);

  readonly achievementMap = this.table('cfgArenaAchievement', ArenaAchievementDefine);
  readonly getAchievementById = byKey(this.achievementMap);
  readonly getAchievements = listOf(this.achievementMap);

  /** The open last band takes every rank that no other holds. */
  getRankRewardByRank(rank: number): ArenaRankDefine | undefined {
    // The first match in table order wins, so an open band placed early would hide those after it;
    // with bands 1–3 and 4–10, rank 4 gets the second.
    return this.rankRewardMap
      .values()
      .find(({ cfgData: { min, max } }) => max == null || (min <= rank && rank <= max));
  }
}
