/*
 * Binds seven config tables to their row classes and gives most of them a lookup by key. The other
 * three tables have no lookup field and are read through the methods at the end, which pick one
 * fixed row or the rows of one city.
 */
import { CfgContainer } from '../CfgContainer';
import { allOf, byKey } from '../CfgTable';
import {
  JZLXBOSSDefine,
  JZLXCityDefine,
  JZLXCityScoreDefine,
  JZLXFlourishDefine,
  JZLXLingxiaoDefine,
  JZLXLingxiaoScoreDefine,
  JZLXNoticeDefine,
} from '../rows/jzlx';

/**
 * Key of the one `cfgJZLXLingxiao` row that `getLxCityDefine` reads.
 */
const CENTRAL_HALL = 6;

/** The cross-server sect war. */
export class JZLXContainer extends CfgContainer {
  readonly flourishMap = this.table('cfgJZLXFlourish', JZLXFlourishDefine);
  readonly getFlourishDefine = byKey(this.flourishMap);
  readonly getFlourishDefines = allOf(this.flourishMap);

  readonly cityMap = this.table('cfgJZLXCity', JZLXCityDefine);
  readonly getCityDefine = byKey(this.cityMap);
  /**
   * Gives the table itself, not a list of its rows.
   */
  readonly getCityMap = () => this.cityMap;

  readonly scoreMap = this.table('cfgJZLXLingxiaoScore', JZLXLingxiaoScoreDefine);
  readonly getScoreDefine = byKey(this.scoreMap);
  readonly getScoreDefines = allOf(this.scoreMap);

  readonly lxMap = this.table('cfgJZLXLingxiao', JZLXLingxiaoDefine);

  readonly noticeMap = this.table('cfgJZLXNotice', JZLXNoticeDefine);
  readonly getJZLXNoticeDefine = byKey(this.noticeMap);

  readonly jzlxBossMap = this.table('cfgJZLXBOSS', JZLXBOSSDefine);

  readonly jzlxCityScoreMap = this.table('cfgJZLXCityScore', JZLXCityScoreDefine);

  /**
   * Undefined when the table has no row with key 6.
   */
  getLxCityDefine(): JZLXLingxiaoDefine | undefined {
    return this.lxMap.get(CENTRAL_HALL);
  }

  /**
   * Filters on the `city` column, since several rows can belong to one city.
   */
  getJZLXBossRankRewardDefines(city: number): JZLXBOSSDefine[] {
    return this.jzlxBossMap.where({ city });
  }

  /**
   * Same filter on `city`, over the city score table.
   */
  getJZLXCityScoreDefines(city: number): JZLXCityScoreDefine[] {
    return this.jzlxCityScoreMap.where({ city });
  }
}
