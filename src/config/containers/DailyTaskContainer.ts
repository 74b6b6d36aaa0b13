/*
 * Gives two ways into each of its tables: the whole table, for callers that go through it, and a
 * lookup by key for a single row.
 */
import { CfgContainer } from '../CfgContainer';
import { byKey } from '../CfgTable';
import {
  DailyTaskBoxDefine,
  DailyTaskDefine,
  DailyTaskRetrieveDefine,
  DailyTaskTimeDefine,
  StrongerDefine,
} from '../rows/task';

/** Daily tasks and the ways to grow stronger. */
export class DailyTaskContainer extends CfgContainer {
  readonly dailyTaskMap = this.table('cfgDailyTask', DailyTaskDefine);
  /**
   * Returns the table itself, not a copy, so whatever a caller does to it is seen by everyone
   * else. As an arrow function it keeps its `this` when passed on as a callback.
   */
  readonly getDailyTaskMap = () => this.dailyTaskMap;
  readonly getDailyTaskMapDefine = byKey(this.dailyTaskMap);

  readonly dailyTaskBoxMap = this.table('cfgDailyTaskBox', DailyTaskBoxDefine);
  readonly getDailyTaskBoxMap = () => this.dailyTaskBoxMap;
  readonly getDailyTaskBoxMapDefine = byKey(this.dailyTaskBoxMap);

  readonly dailyTaskTimeMap = this.table('cfgDailyTaskTime', DailyTaskTimeDefine);
  readonly getDailyTaskTimeMap = () => this.dailyTaskTimeMap;
  readonly getDailyTaskTimeMapDefine = byKey(this.dailyTaskTimeMap);

  readonly dailyTaskRetrieveMap = this.table('cfgDailyTaskRetrieve', DailyTaskRetrieveDefine);
  readonly getDailyTaskRetrieveMap = () => this.dailyTaskRetrieveMap;
  readonly getDailyTaskRetrieveMapDefine = byKey(this.dailyTaskRetrieveMap);

  /**
   * Not a daily task table, but it follows the same pattern of table, whole-table getter and
   * lookup by key.
   */
  readonly strongerMap = this.table('cfgStronger', StrongerDefine);
  readonly getStrongerMap = () => this.strongerMap;
  readonly getStrongerMapDefine = byKey(this.strongerMap);
}
