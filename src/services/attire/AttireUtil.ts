/*
 * Answers questions about looks, suits, titles and spare fragments by combining config rows with
 * what the services hold. It keeps no state, so each call reads the present records. The attire
 * service uses its suit counts, and the title order here in turn asks that service what can be
 * activated.
 */
import type { TitleDefine, UserSuitDefine } from '@/config/rows/attire';
import { BASE_KEYS, type PropertyKey, powerOf } from '@/config/rows/properties';
import { byName } from '@/core/byName';
import { GameConst } from '@/core/const/GameConst';
import { type ItemRef, MaterialType } from '@/core/const/items';
import { FragmentKind } from '@/core/const/lineup/attire';
import { AppearanceType } from '@/core/const/views';
import { MaterialUtil } from '../bag/MaterialUtil';
import { ServiceCenter } from '../ServiceCenter';
import { type LookKind, lookTables, piecesOfSuit, type SuitPiece } from './looks';

/** One unit of a fragment that can be decomposed. */
export type SpareFragment = ItemRef & { as: FragmentKind };

/**
 * Limits the units taken from one stack and also the whole list.
 */
const MOST_SPARES = 15;

const tablesOf = (kind: LookKind) => lookTables(kind, ServiceCenter.cfgService);
const lead = () => ServiceCenter.playerService.userInfo.leadid;
const attire = () => ServiceCenter.attireService.getAttireInfo();

function topLevel(kind: LookKind): number {
  // The last row without a cost1 marks the top, and its level is the part of the id after the
  // dash: "12-30" gives 30. If there is no such row, the result is 0.
  const top = tablesOf(kind)
    .levels()
    .findLast(row => !row.cfgData.cost1);
  return Number(top?.cfgData.id.split('-')[1] ?? 0);
}

/** What the attire service and its windows both count and rate. */
export class AttireUtil {
  /**
   * Having no cost marks a look as a default one; an id without a row gives true as well.
   */
  static isDefineCloths = (id?: number): boolean => !tablesOf('clothes').look(id)?.cfgData.cost;
  static isDefineWeapon = (id?: number): boolean => !tablesOf('weapon').look(id)?.cfgData.cost;
  /**
   * A level without a row also counts as the highest.
   */
  static clothsIsMax = (id: number, level: number): boolean =>
    !tablesOf('clothes').level(id, level)?.cfgData.cost1;
  static weaponIsMax = (id: number, level: number): boolean =>
    !tablesOf('weapon').level(id, level)?.cfgData.cost1;
  static getClothesMaxLevel = (): number => topLevel('clothes');
  static getWeaponMaxLevel = (): number => topLevel('weapon');

  static getSuitPieces(suit: UserSuitDefine): SuitPiece[] {
    return piecesOfSuit(suit, lead());
  }

  static getSuitNum(suit: UserSuitDefine): number {
    return AttireUtil.getSuitPieces(suit).length;
  }

  static getHasSuitNum(suit: UserSuitDefine): number {
    // ownsPiece can be passed bare because it doesn't use `this`.
    return AttireUtil.getSuitPieces(suit).filter(AttireUtil.ownsPiece).length;
  }

  static ownsPiece({ type, id }: SuitPiece): boolean {
    switch (type) {
      case AppearanceType.Weapon:
        // Being a key is enough, so the level stored under the id doesn't matter.
        return id in attire().weaponDict;
      case AppearanceType.Clothes:
        return id in attire().armourDict;
      case AppearanceType.Mount:
        return ServiceCenter.mountService.skinIds.includes(id);
      case AppearanceType.Wing:
        return ServiceCenter.wingService.skinIds.includes(id);
      case AppearanceType.Spirit:
        return ServiceCenter.spiritService.getSpirits().some(spirit => spirit.id === id);
    }
  }

  /** The spare fragments of activated looks: of those at their top level, or of the others. */
  static getRecommendFashions(isAtTop: boolean): SpareFragment[] {
    const units = ServiceCenter.fashionService.getUserMaterials().flatMap(({ materialId: id, count }) => {
      const t = MaterialType.Fashion;
      // Whatever is not a weapon fragment is treated as clothes.
      const isWeapon = MaterialUtil.getMaterialCfg({ t, id })?.cfgData.stype === FragmentKind.Weapon;
      const [kind, as] = isWeapon
        ? (['weapon', FragmentKind.Weapon] as const)
        : (['clothes', FragmentKind.Clothes] as const);
      // Finds the look that this fragment belongs to, among those listed for the player's
      // character.
      const look = tablesOf(kind)
        .listed(lead())
        .find(row => row.cfgData.item === id)?.cfgData.id;
      const level = look && attire().levelOf(kind, look);
      // Leaves out fragments whose look is not listed or not activated. The first `!` binds before
      // the comparison: a look with a cost1 left gives false, which passes only when isAtTop is
      // false.
      if (!level || !tablesOf(kind).level(look, level)?.cfgData.cost1 !== isAtTop) return [];
      // One entry for each unit, each with a count of 1. Stacks of 4 and 20 give 4 and 15 entries,
      // and the final cut keeps 4 and 11.
      return Array.from({ length: Math.min(count, MOST_SPARES) }, () => ({ id, t, n: 1, as }));
    });
    return units.slice(0, MOST_SPARES);
  }

  static getPower(values: readonly (number | undefined)[], keys: readonly PropertyKey[]): number {
    // Values and keys are paired by position, and a missing or negative value counts as 0: [5, -2]
    // with three keys gives 5, 0, 0.
    return powerOf(Object.fromEntries(keys.map((key, index) => [key, Math.max(values[index] ?? 0, 0)])));
  }

  static getSpiritMaxLevelPower(spiritId: number): number {
    const grades = ServiceCenter.cfgService.spiritContainer.getGradesOf(spiritId);
    const gains = grades.flatMap(({ baseprop, extraProp, prop }) => [baseprop, extraProp, prop]);
    const worths = gains.flatMap(gain =>
      BASE_KEYS.map(key => (gain?.[key] ?? 0) * GameConst.common_power_const[key]),
    );
    // Rounds down once, after adding, so that fractions count together: 0.6 and 0.6 make 1, not 0.
    return Math.floor(worths.reduce((sum, worth) => sum + worth, 0));
  }

  /** The source of the lowest id. */
  static getSource(item: ItemRef): number | undefined {
    // JavaScript lists integer keys in ascending order, so the first is the lowest: keys 30 and 4
    // give 4.
    const [first] = Object.keys(MaterialUtil.getMaterialCfg(item)?.cfgData.jump ?? {});
    return first === undefined ? undefined : Number(first);
  }

  static jumpSourceName(item: ItemRef): void {
    const source = AttireUtil.getSource(item);
    if (source !== undefined) byName('CommonViewUtil')?.jumpToView(source);
  }

  /** The owned ones, then those that can be activated, then the others. */
  static getTitleDefines(): TitleDefine[] {
    const { attireService, cfgService } = ServiceCenter;
    const group = ({ cfgData: { id } }: TitleDefine) =>
      attireService.getTitleInfo().owns(id) ? 0 : attireService.checkTitleActiateRedInfo(id) ? 1 : 2;
    // Sorts a copy, so the config's own list keeps its order. Within a group the row's `sort`
    // decides.
    return cfgService.userContainer
      .getTitleDefines()
      .toSorted((a, b) => group(a) - group(b) || a.cfgData.sort - b.cfgData.sort);
  }
}
