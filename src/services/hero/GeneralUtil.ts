import { GameConst } from '@/core/const/GameConst';
import { ServiceCenter } from '../ServiceCenter';

/** The figures that growth windows show before the server confirms them. */
export class GeneralUtil {
  /** Not rounded. */
  static calculatePower(hpmax: number, att: number, def: number): number {
    const weights = GameConst.common_power_const;
    return hpmax * weights.hpmax + att * weights.att + def * weights.def;
  }

  /** The rebirths behind the player, told by the range that holds the level. */
  static getCurrentReBornNum(): number {
    const { level } = ServiceCenter.playerService.userInfo;
    const rows = ServiceCenter.cfgService.userContainer.getAllRebornDefines().map(row => row.cfgData);
    return rows.findLast(row => row.minlv <= level && level <= row.maxlv)?.id ?? 0;
  }
}
