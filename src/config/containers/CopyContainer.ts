/*
 * Binds the tables of story, dungeons, towers and events to their row classes, and derives lookups
 * by key and full lists from them. Each accessor is built from a table field while the instance is
 * being constructed, so the table has to be declared above it. Finding the experience dungeon for
 * a level is the one accessor with logic of its own, and it works on the full list of layers.
 */
import { CfgContainer } from '../CfgContainer';
import { allOf, byKey } from '../CfgTable';
import {
  DailyDungeonDefine,
  ExpDungeonDefine,
  ExpStageDefine,
  GongChengDefine,
  GongChengLevelDefine,
  GongChengRankDefine,
  LonggongBlessingDefine,
  LonggongDefine,
  StoryChapterDefine,
  StoryStageDefine,
  XtqjRewardDefine,
  XuanwudaoDefine,
  YezhanDefine,
} from '../rows/copy';
import { ImmortalDefine, StarTowerDefine, SumeruExchangeDefine, SumeruTowerDefine } from '../rows/tower';

/** Story, dungeons, towers and field events. */
export class CopyContainer extends CfgContainer {
  readonly storyChapterMap = this.table('cfgStoryChapter', StoryChapterDefine);
  readonly getAllStoryChapters = allOf(this.storyChapterMap);
  readonly getStoryChapterDefine = byKey(this.storyChapterMap);

  /**
   * The field says state where the table and row class say stage; both mean the same rows, so
   * search for either word when tracing a use.
   */
  readonly storyStateMap = this.table('cfgStoryStage', StoryStageDefine);
  readonly getStroyStateDefine = byKey(this.storyStateMap);

  readonly longgongMap = this.table('cfgLonggong', LonggongDefine);
  readonly getLongGongDefine = byKey(this.longgongMap);

  /**
   * Filled from `cfgXtqjReward`, a name that the field does not show. `getAllRewardDefines` covers
   * the rows of this table only, not the rewards of other dungeons.
   */
  readonly westRewardMap = this.table('cfgXtqjReward', XtqjRewardDefine);
  readonly getWestRewardDefine = byKey(this.westRewardMap);
  readonly getAllRewardDefines = allOf(this.westRewardMap);

  readonly dailyDungeonMap = this.table('cfgDailyDungeon', DailyDungeonDefine);
  readonly getDailyDungeonDefine = byKey(this.dailyDungeonMap);
  readonly getAllDailyDungeonDefines = allOf(this.dailyDungeonMap);

  readonly expDungeonMap = this.table('cfgExpDungeon', ExpDungeonDefine);
  readonly getExpDungeonDefine = byKey(this.expDungeonMap);
  /**
   * `getExpDungeonAt` searches this list from its end, so the rows must stand in rising order of
   * level. With layers at 10, 20 and 30, level 25 gets the layer of 20, and level 5 gets
   * `undefined`.
   */
  readonly getAllExpDungeonDefines = allOf(this.expDungeonMap);
  /** The highest layer that a level opens. */
  readonly getExpDungeonAt = (level: number) =>
    this.getAllExpDungeonDefines().findLast(layer => layer.cfgData.level <= level);

  readonly expStageMap = this.table('cfgExpStage', ExpStageDefine);
  readonly getExpStageDefine = byKey(this.expStageMap);

  readonly yeZhanMap = this.table('cfgYezhan', YezhanDefine);
  readonly getYeZhanDefine = byKey(this.yeZhanMap);
  readonly getYeZhanDefines = allOf(this.yeZhanMap);

  readonly xuanWuDaoMap = this.table('cfgXuanwudao', XuanwudaoDefine);
  readonly getXuanWuDaoDefine = byKey(this.xuanWuDaoMap);
  readonly getXuanWuDaoDefines = allOf(this.xuanWuDaoMap);

  /**
   * The rows come from `cfgImmortal` and `ImmortalDefine`, so a change to that table shows up
   * under the tower accessors here.
   */
  readonly tongTianTowerMap = this.table('cfgImmortal', ImmortalDefine);
  readonly getTongTianTowerDefine = byKey(this.tongTianTowerMap);
  readonly getAllTongTianDefines = allOf(this.tongTianTowerMap);

  readonly starTowerMap = this.table('cfgStarTower', StarTowerDefine);
  readonly getStarTowerDefine = byKey(this.starTowerMap);
  readonly getAllStarToweDefine = allOf(this.starTowerMap);

  /**
   * No accessor is derived from this table, so code that needs a row reads it through the field
   * itself.
   */
  readonly gongchengMap = this.table('cfgGongCheng', GongChengDefine);

  readonly gongchengLevelMap = this.table('cfgGongChengLevel', GongChengLevelDefine);
  readonly getGongchengLevelDefine = byKey(this.gongchengLevelMap);

  readonly gongchengRankMap = this.table('cfgGongChengRank', GongChengRankDefine);
  readonly getGongchengRankDefines = allOf(this.gongchengRankMap);

  readonly longgongBlessingMap = this.table('cfgLonggongBlessing', LonggongBlessingDefine);
  readonly getLongGongBlessingDefine = byKey(this.longgongBlessingMap);

  readonly sumeruTowerMap = this.table('cfgSumeruTower', SumeruTowerDefine);
  readonly getSumeruTowerDefine = byKey(this.sumeruTowerMap);
  readonly getSumeruTowerDefines = allOf(this.sumeruTowerMap);

  readonly sumeruExchangeMap = this.table('cfgSumeruExchange', SumeruExchangeDefine);
  readonly getSumeruTowerExchangeDefine = byKey(this.sumeruExchangeMap);
  readonly getSumeruTowerExchangeDefines = allOf(this.sumeruExchangeMap);
}
