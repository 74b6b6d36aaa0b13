/*
 * Binds five config tables to their row classes. The three VIP tables can be had whole or by key,
 * while the two card tables are read through methods that always fetch the same key.
 */
import { CfgContainer } from '../CfgContainer';
import { byKey } from '../CfgTable';
import { EternalDefine, VipDefine, VipRightDefine, VipTaskDefine, ZhizunDefine } from '../rows/vip';

/** Each card has one row. */
const CARD_KEY = 1;

/** VIP levels and the two cards. */
export class VipTaskContainer extends CfgContainer {
  readonly vipTaskMap = this.table('cfgVipTask', VipTaskDefine);
  readonly getAllVipTasMap = () => this.vipTaskMap;
  readonly getVipTaskDefine = byKey(this.vipTaskMap);

  readonly vipRightMap = this.table('cfgVipRight', VipRightDefine);
  readonly getAllVipRightMap = () => this.vipRightMap;
  readonly getVipRightDefine = byKey(this.vipRightMap);

  readonly vipMap = this.table('cfgVip', VipDefine);
  readonly getAllVipMap = () => this.vipMap;
  readonly getVipMapDefine = byKey(this.vipMap);

  readonly zhiZunMap = this.table('cfgZhizun', ZhizunDefine);

  readonly eternalMap = this.table('cfgEternal', EternalDefine);

  /**
   * Takes no argument because the key is fixed; undefined if that row is missing.
   */
  getZhiZun(): ZhizunDefine | undefined {
    return this.zhiZunMap.get(CARD_KEY);
  }

  /**
   * Uses the same key as `getZhiZun`, but in its own table, so the two cards do not collide.
   */
  getEternal(): EternalDefine | undefined {
    return this.eternalMap.get(CARD_KEY);
  }
}
