/*
 * Binds the tables of items, heroes, pets, treasures, mounts, wings and patterns to their row
 * classes, and adds lookups by key and full lists. On top of these sits a lookup by material kind:
 * two private records map a kind to its table, `getMaterialMap` reads the first, `getMaterial` and
 * `getMaterialByQuality` build on it, and `getItemOfAnyKind` falls back to the second. The
 * remaining methods filter a single table by a column. The fields are set from top to bottom, so
 * each table must stand above the lookups and records that use it.
 */
import { MaterialType } from '@/core/const/items';
import { CfgContainer } from '../CfgContainer';
import { allOf, byKey, type CfgTable, listOf } from '../CfgTable';
import { EquipDefine, JewelDefine, PetEquipJewelDefine } from '../rows/equip';
import {
  FabaoDefine,
  FabaoEquipDefine,
  FabaoSkillDefine,
  FabaoUpgradeDefine,
  FabaoWashDefine,
} from '../rows/fabao';
import { HeroActivateDefine, HeroDefine, HeroExpDefine, HeroMaxLvDefine, JiBanDefine } from '../rows/hero';
import type { ItemDefine } from '../rows/ItemDefine';
import { FashionDefine, Item2Define, Item3Define, Item4Define, MarketDefine } from '../rows/item';
import { XinfaDefine, XinfaProDefine, XinfaSkillsDefine } from '../rows/meridian';
import {
  MountEquipDefine,
  MountEquipSkillDefine,
  MountEquipStrengCostDefine,
  MountEquipStrengDefine,
  WingEquipDefine,
  WingEquipSkillDefine,
  WingEquipStrengCostDefine,
  WingEquipStrengDefine,
} from '../rows/mount';
import {
  PatternDefine,
  PatternSeconeproDefine,
  PatternStrengDefine,
  PatternSuitDefine,
} from '../rows/pattern';
import {
  PetDefine,
  PetEquipDefine,
  PetEquipStrengDefine,
  PetEquipWashDefine,
  PetEuqipStrengCostDefine,
  PetGenguDefine,
  PetNeidanCostDefine,
  PetNeidanDefine,
  PetSkillDefine,
  PetUpgradeDefine,
  PetWuxingDefine,
} from '../rows/pet';

/** Names a magic-treasure piece by its id, or else by quality, star and wear level. */
export interface FabaoEquipQuery {
  /**
   * Wins over the other fields when it is set and not 0; they are then ignored.
   */
  id?: number;
  qual?: number;
  star?: number;
  /**
   * Compared with the `wearLv` column, which has another name in the table.
   */
  level?: number;
}

/** Items of every kind, and the growth of heroes, pets, treasures and their equipment. */
export class MaterialContainer extends CfgContainer {
  readonly heroMap = this.table('cfgHero', HeroDefine);
  readonly getHeroDefine = byKey(this.heroMap);
  readonly getAllHeroDefines = allOf(this.heroMap);

  readonly resourceMap = this.table('cfgItem2', Item2Define);
  readonly getResourceById = byKey(this.resourceMap);

  readonly itemMap = this.table('cfgItem3', Item3Define);
  readonly getItemById = byKey(this.itemMap);

  readonly equipMap = this.table('cfgEquip', EquipDefine);
  readonly getEquipInfoById = byKey(this.equipMap);
  /**
   * A row without `isGod` counts as 0 and is left out.
   */
  readonly getEquipGodList = listOf(this.equipMap, row => (row.isGod ?? 0) > 0);

  readonly jewelMap = this.table('cfgJewel', JewelDefine);
  readonly getJewelInfoById = byKey(this.jewelMap);

  readonly heroMaxLvMap = this.table('cfgHeroMaxLv', HeroMaxLvDefine);
  readonly getHeroMaxLv = byKey(this.heroMaxLvMap);
  /**
   * Only the `max` value of each row, in the order of the rows, for callers that need the caps
   * without the rows around them.
   */
  readonly getHeroMaxList = this.heroMaxLvMap.derived(rows => rows.map(row => row.cfgData.max));

  readonly heroExpMap = this.table('cfgHeroExp', HeroExpDefine);
  readonly getHeroExp = byKey(this.heroExpMap);

  readonly petMap = this.table('cfgPet', PetDefine);
  readonly getPetInfoById = byKey(this.petMap);

  readonly petUpgradeMap = this.table('cfgPetUpgrade', PetUpgradeDefine);
  readonly getPetUpgradeInfoByLevel = byKey(this.petUpgradeMap);

  readonly petSKillMap = this.table('cfgPetSkills', PetSkillDefine);
  readonly getPetSkillDefine = byKey(this.petSKillMap);
  readonly getAllPetSkillDefines = allOf(this.petSKillMap);

  readonly petGenguMap = this.table('cfgPetGengu', PetGenguDefine);
  readonly getPetGenguDefine = byKey(this.petGenguMap);

  readonly petWuxingMap = this.table('cfgPetWuxing', PetWuxingDefine);
  readonly getPetWuxingDefine = byKey(this.petWuxingMap);

  readonly petEquipMap = this.table('cfgPetEquip', PetEquipDefine);
  readonly getPetEquipDefine = byKey(this.petEquipMap);

  /**
   * The spelling `Euqip` is part of the table name passed to `table`. Changing it here alone would
   * ask for a different table.
   */
  readonly petEquipStrengCostMap = this.table('cfgPetEuqipStrengCost', PetEuqipStrengCostDefine);
  readonly getPetEquipStrengCostDefine = byKey(this.petEquipStrengCostMap);

  readonly petEquipWashMap = this.table('cfgPetEquipWash', PetEquipWashDefine);
  readonly getPetEquipWashDefine = byKey(this.petEquipWashMap);

  readonly petEquipStrengBaseMap = this.table('cfgPetEquipStreng', PetEquipStrengDefine);
  readonly getPetEquipStrengDefine = byKey(this.petEquipStrengBaseMap);

  readonly xinfaMap = this.table('cfgXinfa', XinfaDefine);
  readonly getXinfaDefine = byKey(this.xinfaMap);
  readonly getXinfaDefines = allOf(this.xinfaMap);

  readonly xinfaProMap = this.table('cfgXinfaPro', XinfaProDefine);
  readonly getXinfaProDefine = byKey(this.xinfaProMap);

  readonly xinfaSkillMap = this.table('cfgXinfaSkills', XinfaSkillsDefine);
  readonly getXinfaSkillDefine = byKey(this.xinfaSkillMap);

  readonly fabaoMap = this.table('cfgFabao', FabaoDefine);
  readonly getFabaoDefine = byKey(this.fabaoMap);

  readonly fabaoUpgradeMap = this.table('cfgFabaoUpgrade', FabaoUpgradeDefine);
  readonly getFabaoUpgradeDefine = byKey(this.fabaoUpgradeMap);
  readonly getFabaoUpgradeDefines = allOf(this.fabaoUpgradeMap);

  readonly fabaoEquipMap = this.table('cfgFabaoEquip', FabaoEquipDefine);
  readonly getFabaoEqupDefine = byKey(this.fabaoEquipMap);

  readonly fabaoWashMap = this.table('cfgFabaoWash', FabaoWashDefine);
  readonly getFabaoWashDefine = byKey(this.fabaoWashMap);

  readonly fabaoSkillMap = this.table('cfgFabaoSkill', FabaoSkillDefine);
  readonly getFabaoSkillDefine = byKey(this.fabaoSkillMap);
  readonly getFabaoSkillDefines = allOf(this.fabaoSkillMap);

  readonly petNeidanMap = this.table('cfgPetNeidan', PetNeidanDefine);
  readonly getPetNeidanDefine = byKey(this.petNeidanMap);
  readonly getAllNeidanDefines = allOf(this.petNeidanMap);

  readonly wingEquipMap = this.table('cfgWingEquip', WingEquipDefine);
  readonly getWingEquipDefine = byKey(this.wingEquipMap);

  readonly wingEquipStrengCostMap = this.table('cfgWingEquipStrengCost', WingEquipStrengCostDefine);
  readonly getWingEquipStrengCostDefine = byKey(this.wingEquipStrengCostMap);

  readonly wingEquipStrengMap = this.table('cfgWingEquipStreng', WingEquipStrengDefine);
  readonly getWingEquipStrengDefine = byKey(this.wingEquipStrengMap);

  readonly wingEquipSkillMap = this.table('cfgWingEquipSkill', WingEquipSkillDefine);
  /**
   * Unlike the `getAll` fields made with `allOf`, this one returns the table itself, so callers
   * must treat the result as a table. `getAllMountEquipSkill` does the same.
   */
  readonly getAllWingEquipSkillDefines = () => this.wingEquipSkillMap;
  readonly getWingEquipSkillDefine = byKey(this.wingEquipSkillMap);

  readonly petNeidanCostMap = this.table('cfgPetNeidanCost', PetNeidanCostDefine);
  readonly getPetNeidanCostDefine = byKey(this.petNeidanCostMap);

  readonly petEquipJewelMap = this.table('cfgPetEquipJewel', PetEquipJewelDefine);
  readonly getPetEquipJewel = byKey(this.petEquipJewelMap);

  readonly mountEquipMap = this.table('cfgMountEquip', MountEquipDefine);
  readonly getMountEquipDefine = byKey(this.mountEquipMap);

  readonly mountEquipStrengCostMap = this.table('cfgMountEquipStrengCost', MountEquipStrengCostDefine);
  readonly getMountEquipStrengCost = byKey(this.mountEquipStrengCostMap);

  readonly mountEquipSkillMap = this.table('cfgMountEquipSkill', MountEquipSkillDefine);
  readonly getMountEquipSkill = byKey(this.mountEquipSkillMap);
  readonly getAllMountEquipSkill = () => this.mountEquipSkillMap;

  readonly mountEquipStrengMap = this.table('cfgMountEquipStreng', MountEquipStrengDefine);
  readonly getMoutEquipStreng = byKey(this.mountEquipStrengMap);

  /**
   * Gifts live in `cfgItem4`, beside resources in `cfgItem2`, props in `cfgItem3` and market lots
   * in `cfgItem5`. Each has its own table, so an id means something only together with its kind.
   */
  readonly giftMap = this.table('cfgItem4', Item4Define);
  readonly getGigtDefine = byKey(this.giftMap);

  readonly marketMap = this.table('cfgItem5', MarketDefine);
  readonly getAllMarketDefines = allOf(this.marketMap);
  readonly getMarketDefine = byKey(this.marketMap);

  /**
   * Has no lookup field of its own; within this class it is reached by kind, as
   * `MaterialType.Fashion`.
   */
  readonly fashionMap = this.table('cfgFashion', FashionDefine);

  readonly heroJibanMap = this.table('cfgJiBan', JiBanDefine);
  readonly getHeroJibanDefine = byKey(this.heroJibanMap);
  readonly getAllHeroJibanDefines = allOf(this.heroJibanMap);

  readonly heroActivateMap = this.table('cfgHeroActivate', HeroActivateDefine);
  readonly getHeroActivate = byKey(this.heroActivateMap);

  readonly patternMap = this.table('cfgPattern', PatternDefine);
  readonly getPatternDefines = allOf(this.patternMap);
  readonly getPatternDefine = byKey(this.patternMap);

  readonly patternSeconeproMap = this.table('cfgPatternSeconepro', PatternSeconeproDefine);
  readonly getPatternSeconeproDefines = allOf(this.patternSeconeproMap);
  readonly getPatternSeconeproDefine = byKey(this.patternSeconeproMap);

  readonly patternSuitMap = this.table('cfgPatternSuit', PatternSuitDefine);
  readonly getPatternSuitDefines = allOf(this.patternSuitMap);
  readonly getPatternSUitDefine = byKey(this.patternSuitMap);

  readonly patternStrengMap = this.table('cfgPatternStreng', PatternStrengDefine);
  readonly getPatternStrengDefines = allOf(this.patternStrengMap);
  readonly getPatternStrengDefine = byKey(this.patternStrengMap);

  /**
   * Leads from a kind to the table that holds its rows. It must stay below all the table fields it
   * reads, which would still be undefined further up. A new kind that `getMaterial` should find
   * needs an entry here; one placed in `#tableOfOtherKind` is seen by `getItemOfAnyKind` alone.
   */
  readonly #tableOfKind: Partial<Record<number, CfgTable<ItemDefine>>> = {
    [MaterialType.Resource]: this.resourceMap,
    [MaterialType.Props]: this.itemMap,
    [MaterialType.Gift]: this.giftMap,
    [MaterialType.Equip]: this.equipMap,
    [MaterialType.Hero]: this.heroMap,
    [MaterialType.Jewel]: this.jewelMap,
    [MaterialType.Pet]: this.petMap,
    [MaterialType.PetEquip]: this.petEquipMap,
    [MaterialType.FabaoEquip]: this.fabaoEquipMap,
    [MaterialType.Fashion]: this.fashionMap,
    [MaterialType.Pattern]: this.patternMap,
  };

  /** The kinds that the lookups by kind leave out. */
  readonly #tableOfOtherKind: Partial<Record<number, CfgTable<ItemDefine>>> = {
    [MaterialType.WingEquip]: this.wingEquipMap,
    [MaterialType.MountEquip]: this.mountEquipMap,
    [MaterialType.Market]: this.marketMap,
  };

  /**
   * Undefined for a kind without an entry in `#tableOfKind`, which includes wing equipment, mount
   * equipment and market lots. Callers have to handle that before they query the table.
   */
  getMaterialMap(kind: number): CfgTable<ItemDefine> | undefined {
    return this.#tableOfKind[kind];
  }

  /**
   * An unknown kind and an unknown id both give undefined, so the result does not tell which of
   * the two was missing.
   */
  getMaterial(kind: number, id: number): ItemDefine | undefined {
    return this.getMaterialMap(kind)?.get(id);
  }

  /** As `getMaterial`, but it also finds wing and mount equipment and market lots. */
  getItemOfAnyKind(kind: number, id: number): ItemDefine | undefined {
    // The second record is consulted only when the first lookup finds nothing. For a kind held in
    // the first record, a missing id still ends as undefined, because the second has no entry for
    // that kind.
    return this.getMaterial(kind, id) ?? this.#tableOfOtherKind[kind]?.get(id);
  }

  /** In display order; every row of the kind when no quality is given. */
  getMaterialByQuality(kind: number, qual?: number): ItemDefine[] {
    // An empty condition keeps every row, whereas `{ qual: undefined }` would name a column to
    // compare. A kind without a table gives an empty array instead of undefined, so the sort below
    // always has something to work on.
    const rows = this.getMaterialMap(kind)?.where(qual === undefined ? {} : { qual }) ?? [];
    // Rows without `sort` count as 0, and equal values fall back to the id, which keeps the order
    // fixed. Rows with sort 2 and id 5, no sort and id 9, and sort 2 and id 3 come out as ids 9,
    // 3, 5. The sort happens in place, so `where` has to return an array that nobody else holds.
    return rows.sort(({ cfgData: a }, { cfgData: b }) => (a.sort ?? 0) - (b.sort ?? 0) || a.id - b.id);
  }

  /** A hero's first form without stars. */
  getHeroDefineBySame(same: number): HeroDefine | undefined {
    // Forms of one hero share `same`, so the star is needed to single out a row; undefined if no
    // row has star 0.
    return this.heroMap.first({ same, star: 0 });
  }

  /**
   * Takes the number of rows as the highest level. That holds while the table has exactly one row
   * for each level from 1 up; a row for level 0 or a gap in the levels would make the count differ
   * from the top level.
   */
  getMaxGenguLevel(): number {
    return this.petGenguMap.size;
  }

  /**
   * Counts rows like `getMaxGenguLevel` and needs the same numbering from 1 without gaps.
   */
  getMaxWuxingLevel(): number {
    return this.petWuxingMap.size;
  }

  /** The row that answers each query, at the query's position. */
  searchFabaoEquip(queries: readonly FabaoEquipQuery[]): (FabaoEquipDefine | undefined)[] {
    // An id of 0 is treated like a missing one and leads to the search by columns. That search
    // takes the first row that fits, while an id goes straight to its key. A query without an
    // answer leaves undefined in its place, so the result is as long as `queries` and can be
    // matched to it by index.
    return queries.map(({ id, qual, star, level }) =>
      id ? this.fabaoEquipMap.get(id) : this.fabaoEquipMap.first({ qual, star, wearLv: level }),
    );
  }

  /**
   * Several rows can carry one label, so this filters instead of using the key.
   */
  getHeroJibanDefinesByLabel(label: number): JiBanDefine[] {
    return this.heroJibanMap.where({ label });
  }

  /**
   * One skill for each row of the suit, in the order of the rows. Repeated values are kept, so the
   * length equals the number of matching rows.
   */
  getPatternSkillBySuitId(suitId: number): number[] {
    return this.patternSuitMap.where({ suitId }).map(row => row.skill);
  }
}
