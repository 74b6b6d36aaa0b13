/*
 * Works out power and property figures from the config rows and the player's present state,
 * storing nothing itself. Most power figures collect a set of properties and weigh it with
 * powerOf. Wings and mounts run through the same grade formulas and differ only in the row lookup
 * passed in. The choice of a god piece goes through playerAsBuyer, which presents the player in
 * the form that the formulas expect.
 */
import type { EquipDefine } from '@/config/rows/equip';
import { qualityFrame } from '@/config/rows/paths';
import {
  BASE_AND_SPEED_KEYS,
  BASE_KEYS,
  type BaseKey,
  powerOf,
  propertyIcon,
} from '@/config/rows/properties';
import { GameConst } from '@/core/const/GameConst';
import { LANG } from '@/core/text/LANG';
import { MaterialUtil } from '../bag/MaterialUtil';
import { ServiceCenter } from '../ServiceCenter';
import {
  type GodBuyer,
  godActivationTarget,
  godPiecesOf,
  godUpgradeTarget,
  gradeProperties,
  gradeSum,
  wornProperties,
} from './formulas';

/**
 * A function rather than a constant, so the container is looked up at each use and not while the
 * module loads.
 */
const materials = () => ServiceCenter.cfgService.materialContainer;
const user = () => ServiceCenter.cfgService.userContainer;

/** The figures that growth windows show before the server confirms them. */
export class GeneralUtil {
  /** By place among life, attack, defence and speed. */
  static getValueName(index: number): string {
    return LANG(BASE_AND_SPEED_KEYS[index]);
  }

  static getBaseProSkins(index: number): string {
    // An index that BASE_KEYS does not hold falls back to the icon of property 4.
    return propertyIcon(BASE_KEYS[index] ?? '4');
  }

  static getHeroCommonQua(quality: number): string {
    return qualityFrame(quality);
  }

  static getEquipCommonQua(quality: number): string {
    return qualityFrame(quality);
  }

  /** Stands for any hero in a cost slot. */
  static getHeroCommonIcon(): string {
    return 'texture/icon/head/Hero_Common_1.png';
  }

  static getEquipCommonIcon(): string {
    return 'texture/icon/head/Hero_Common_2.png';
  }

  static calculateHeroPowerByMidAndLevel(id: number, level: number): number {
    // A hero without a row is weighed as an empty set of properties instead of failing.
    return powerOf(materials().getHeroDefine(id)?.propertiesAt(level) ?? {});
  }

  /** Not rounded. */
  static calculateHeroBaseProp(base: number, growth: number, level: number): number {
    // Level 1 is the base itself, so growth counts one time less than the level: base 100, growth
    // 5 and level 10 give 100 + 5 * 9 = 145.
    return base + growth * (level - 1);
  }

  /** Not rounded. */
  static calculatePower(hpmax: number, att: number, def: number): number {
    const weights = GameConst.common_power_const;
    return hpmax * weights.hpmax + att * weights.att + def * weights.def;
  }

  /**
   * Takes the unique number of a piece the player owns, where getMaterailIdEquipPower takes the id
   * of a config row. Only the row's own properties count, not the wash.
   */
  static getMaterialEquipPower(equipUid: number): number {
    return powerOf(ServiceCenter.equipService.getUserMaterialByUnique(equipUid)?.define.cfgData ?? {});
  }

  static getMaterailIdEquipPower(equipId: number): number {
    return powerOf(materials().getEquipInfoById(equipId)?.cfgData ?? {});
  }

  /** The power of the god piece on a part, without the seat's stage bonuses; 0 for any other piece. */
  static getBattleEquipPower(seat: number, part: number): number {
    const { info, piece } = wornOn(seat, part);
    // An empty seat, an empty part and an ordinary piece all end here.
    if (!info || !piece?.define.cfgData.isGod) return 0;
    return powerOf(wornProperties(ServiceCenter.cfgService, piece.define, info, piece.wash));
  }

  static calculateWingAddProValue(level: number, exp: number, key: BaseKey): number {
    // The lookup is passed as a bare function, which loses its container as `this`; getWingDefine
    // has to work without it. The same holds for every grade lookup below.
    return gradeProperties(user().getWingDefine, level, exp)[key];
  }

  static calculateMountAddProValue(level: number, exp: number, key: BaseKey): number {
    return gradeProperties(user().getMountDefine, level, exp)[key];
  }

  static calculateWingPower(): number {
    // Uses the player's own wing, unlike calculateWingAddProValue, which takes any level and
    // experience.
    const { level, exp } = ServiceCenter.wingService;
    return powerOf(gradeProperties(user().getWingDefine, level, exp));
  }

  static calculateMountPower(): number {
    const { level, exp } = ServiceCenter.mountService;
    return powerOf(gradeProperties(user().getMountDefine, level, exp));
  }

  /** What the grades up to `level` add once it is completed, without the base. */
  static calculateWingAimProValue(level: number, key: BaseKey): number {
    // Rounded up after summing, not grade by grade: 10.2 shows as 11. The base sums in
    // getWingBaseRroVaule stay unrounded.
    return Math.ceil(gradeSum(user().getWingDefine, level, key, ['prop', 'extraProp']));
  }

  static calculateMountAimProValue(level: number, key: BaseKey): number {
    return Math.ceil(gradeSum(user().getMountDefine, level, key, ['prop', 'extraProp']));
  }

  static getWingBaseRroVaule(level: number, key: BaseKey): number {
    return gradeSum(user().getWingDefine, level, key, ['baseprop']);
  }

  static getMountBaseRroVaule(level: number, key: BaseKey): number {
    return gradeSum(user().getMountDefine, level, key, ['baseprop']);
  }

  /** Of a wing skin. */
  static calculateSkinPower(skinId: number): number {
    return powerOf(user().getWingSkinDefine(skinId)?.cfgData ?? {});
  }

  static calculateMountSkinPower(skinId: number): number {
    return powerOf(user().getMountSkinDefine(skinId)?.cfgData ?? {});
  }

  /** The rebirths behind a player, told by the range that holds the level. */
  static getPlayerReborn(level: number): number {
    // The id of the matching row serves as the count; a level outside every range gives 0.
    return user().getRebornOfLevel(level)?.cfgData.id ?? 0;
  }

  static getCurrentReBornNum(): number {
    return GeneralUtil.getPlayerReborn(ServiceCenter.playerService.userInfo.level);
  }

  static getEquipGodList(part: number): EquipDefine[] {
    return godPiecesOf(ServiceCenter.cfgService, part);
  }

  /** None only when there is no better piece. */
  static getNextLevelEquipId(equipId: number, part: number): number | undefined {
    // An id without a row gives undefined before any target is sought.
    const current = materials().getEquipInfoById(equipId);
    return current && godUpgradeTarget(playerAsBuyer(), current, part);
  }

  static getShenZhuangIdByNotAct(seat: number, part: number): number | undefined {
    // With nothing worn on the part, the formula receives undefined as the present piece.
    return godActivationTarget(playerAsBuyer(), part, wornOn(seat, part).piece?.define);
  }
}

/**
 * Always returns an object, so callers can destructure it even when the seat is empty; then info
 * is undefined, and the piece is looked up with an undefined number.
 */
function wornOn(seat: number, part: number) {
  const info = ServiceCenter.battleListService.getFighterInfoByIndex(seat)?.getEquipPartInfo(part);
  return { info, piece: ServiceCenter.equipService.getUserMaterialByUnique(info?.equipUid) };
}

/**
 * The level is copied at the time of the call, while countOf is the function itself and counts
 * materials only when a formula asks.
 */
function playerAsBuyer(): GodBuyer {
  const { cfgService, playerService } = ServiceCenter;
  return { tables: cfgService, level: playerService.userInfo.level, countOf: MaterialUtil.getMeterialCount };
}
