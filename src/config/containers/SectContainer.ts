/*
 * Binds the sect and escort tables to their row classes, each with a lookup by key. Tables that
 * callers walk through as a whole also have a list field made with `allOf`. Each lookup or list is
 * built from the table field above it, so that order has to be kept. The only method draws the ids
 * out of the guard box table.
 */
import { CfgContainer } from '../CfgContainer';
import { allOf, byKey } from '../CfgTable';
import {
  CropsBeastDefine,
  CropsBeastUpgradeDefine,
  CropsBoxDefine,
  CropsDefine,
  CropsGuareBoxDefine,
  CropsGuareDefine,
  CropsPartyBoxDefine,
  CropsPartyDefine,
  CropsTaskDefine,
  CropsTaskDesDefine,
  EscortDefine,
  EscortReportDefine,
  SectPowerDefine,
} from '../rows/sect';

/** The sect and its escorts. */
export class SectContainer extends CfgContainer {
  /**
   * The fields say `sect` where the table names say `Crops`. The string selects the table, so
   * renaming a field is harmless to the data, but renaming the string is not.
   */
  readonly sectMap = this.table('cfgCrops', CropsDefine);
  readonly getSectDefine = byKey(this.sectMap);

  readonly sectPowerMap = this.table('cfgCropsPower', SectPowerDefine);
  readonly getSectPowerDefine = byKey(this.sectPowerMap);
  readonly getSectPowerDefines = allOf(this.sectPowerMap);

  readonly sectPartyMap = this.table('cfgCropsParty', CropsPartyDefine);
  readonly getSectPartyDefine = byKey(this.sectPartyMap);
  readonly getSectPartyDefines = allOf(this.sectPartyMap);

  readonly sectPartyBoxMap = this.table('cfgCropsPartyBox', CropsPartyBoxDefine);
  readonly getSectPartyBoxDefine = byKey(this.sectPartyBoxMap);
  readonly getSectPartyBoxDefines = allOf(this.sectPartyBoxMap);

  readonly sectBeastMap = this.table('cfgCropsBeast', CropsBeastDefine);
  readonly getSectBeastDefine = byKey(this.sectBeastMap);
  readonly getSectBeastDefines = allOf(this.sectBeastMap);

  readonly sectBeastUpgradeMap = this.table('cfgCropsBeastUpgrade', CropsBeastUpgradeDefine);
  readonly getSectBeastUpgradeDefine = byKey(this.sectBeastUpgradeMap);
  readonly getSectBeastUpgradeDefines = allOf(this.sectBeastUpgradeMap);

  readonly sectBoxMap = this.table('cfgCropsBox', CropsBoxDefine);
  readonly getSectBoxDefine = byKey(this.sectBoxMap);

  readonly sectTaskMap = this.table('cfgCropsTask', CropsTaskDefine);
  readonly getSectTaskDefine = byKey(this.sectTaskMap);

  readonly sectTaskDesMap = this.table('cfgCropsTaskDes', CropsTaskDesDefine);
  readonly getSectTaskDesDefine = byKey(this.sectTaskDesMap);

  /**
   * `Guare` is the spelling in the table name and in the row class, while the fields say `Guard`;
   * a search for one will miss the other.
   */
  readonly sectGuardMap = this.table('cfgCropsGuare', CropsGuareDefine);
  readonly getSectGuardDefine = byKey(this.sectGuardMap);
  readonly getSectGuardDefines = allOf(this.sectGuardMap);

  readonly sectGuardBoxMap = this.table('cfgCropsGuareBox', CropsGuareBoxDefine);
  readonly getSectGuardBoxDefine = byKey(this.sectGuardBoxMap);
  readonly getSectGuardBoxDefines = allOf(this.sectGuardBoxMap);

  readonly escortMap = this.table('cfgEscort', EscortDefine);
  readonly getEscortDefine = byKey(this.escortMap);
  readonly getEscortDefines = allOf(this.escortMap);

  readonly escortReportMap = this.table('cfgEscortReport', EscortReportDefine);
  readonly getEscortReportDefine = byKey(this.escortReportMap);

  /**
   * Reads `id` from the data of each row, so the ids come as numbers and in the order of the
   * table. Use it when the rows themselves are not needed; `getSectGuardBoxDefines` gives those.
   */
  getSectGuardBoxIds(): number[] {
    return this.sectGuardBoxMap.values().map(row => row.cfgData.id);
  }
}
