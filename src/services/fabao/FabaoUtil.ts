/*
 * Fetches a seat's treasure record and the config rows afresh at each call and leaves the
 * reckoning to fabaoRules. No state is kept here, so an answer holds only for the record as it
 * stands.
 */
import { powerOf } from '@/config/rows/properties';
import { ServiceCenter } from '../ServiceCenter';
import { isSkillInForce, levelProperties, skillStep, treasureOf, treasureProperties } from './fabaoRules';

const rows = () => ServiceCenter.cfgService.materialContainer;
const recordOf = (seat: number) => ServiceCenter.fabaoService.getFabaoSeatInfoBySeatId(seat);

/** The rules of treasures, asked by seat. */
export class FabaoUtil {
  static getFabaoUpgradePropMap(level: number, exp: number) {
    return levelProperties(rows(), level, exp);
  }

  static getFabaoPower(seat: number): number {
    const { pieces, fabaoId, level, exp } = recordOf(seat);
    // Without a fabaoId the level passed is 0, whatever level the record holds.
    return powerOf(treasureProperties(rows(), pieces, fabaoId ? level : 0, exp));
  }

  static getFabaoSkillId(seat: number): number | undefined {
    return skillStep(rows(), recordOf(seat).fabaoId, recordOf(seat).pieces);
  }

  static fabaoSkillIsActive(seat: number): boolean {
    return isSkillInForce(recordOf(seat).pieces);
  }

  static isCanActivateFabao(seat: number): boolean {
    return treasureOf(recordOf(seat).pieces) !== undefined;
  }
}
