/*
 * Binds the tables of levels, rebirths, talents, wings, mounts, weapons, clothes, titles and heads
 * to their row classes. Lookups by key, full lists and id lists are built from each table as the
 * fields are set, so a table must stand above them. The id lists made with a condition split
 * wings, mounts and skins into groups. The methods at the end search by columns instead: by a
 * range of levels, or by item and `lead` for weapons and clothes.
 */
import { CfgContainer } from '../CfgContainer';
import { allOf, byKey, idsOf } from '../CfgTable';
import {
  TitleDefine,
  UserClothesDefine,
  UserClothesUpgradeDefine,
  UserSuitDefine,
  UserWeaponDefine,
  UserWeaponUpgradeDefine,
} from '../rows/attire';
import { VeinDefine } from '../rows/meridian';
import { MountDefine, MountSkinDefine, WingDefine, WingSkinDefine } from '../rows/mount';
import { Title2Define, UserHeadDefine, UserlvDefine, UserrebornDefine, UserTalentDefine } from '../rows/user';

/**
 * Value of the `type` column in both skin tables. A skin with neither this value nor `BOUGHT_SKIN`
 * appears in none of the four skin lists.
 */
const GRADE_SKIN = 1;
const BOUGHT_SKIN = 2;

/** The player's levels, rebirths and talents, and all that the player wears or rides. */
export class UserContainer extends CfgContainer {
  readonly userrebornMap = this.table('cfgUserreborn', UserrebornDefine);
  readonly getUserRebornInfo = byKey(this.userrebornMap);
  readonly getAllRebornDefines = allOf(this.userrebornMap);
  /**
   * Only the ids; `getAllRebornDefines` gives the rows themselves.
   */
  readonly getUserRebornList = idsOf(this.userrebornMap);

  readonly userlvMap = this.table('cfgUserlv', UserlvDefine);
  readonly getUserLvInfo = byKey(this.userlvMap);

  readonly userTalentMap = this.table('cfgUserTalent', UserTalentDefine);
  readonly getUserTalentInfo = byKey(this.userTalentMap);
  readonly getAllUserTalentDefines = allOf(this.userTalentMap);
  readonly getTalentIdList = idsOf(this.userTalentMap);

  readonly wingMap = this.table('cfgWing', WingDefine);
  readonly getWingDefine = byKey(this.wingMap);
  readonly getWingMapList = idsOf(this.wingMap);
  /**
   * Tests whether the column is present, not its value, so a row with `skill` set to 0 or null
   * still counts. `getWingMapList` has the ids of all wings.
   */
  readonly getWingList = idsOf(this.wingMap, row => 'skill' in row);

  readonly wingSkinMap = this.table('cfgWingSkin', WingSkinDefine);
  readonly getWingSkinDefine = byKey(this.wingSkinMap);
  readonly getWingSkinList = idsOf(this.wingSkinMap, row => row.type === BOUGHT_SKIN);
  /**
   * The counterpart of `getWingSkinList`: the same table, with the other value of `type`.
   */
  readonly getJSkinWingList = idsOf(this.wingSkinMap, row => row.type === GRADE_SKIN);

  readonly mountMap = this.table('cfgMount', MountDefine);
  readonly getMountDefine = byKey(this.mountMap);
  readonly getMountAllList = idsOf(this.mountMap);
  /**
   * Depends on the presence of `skill`, as `getWingList` does.
   */
  readonly getMountSkillList = idsOf(this.mountMap, row => 'skill' in row);

  readonly mountSkinMap = this.table('cfgMountSkin', MountSkinDefine);
  readonly getMountSkinDefine = byKey(this.mountSkinMap);
  readonly getMountOSKinList = idsOf(this.mountSkinMap, row => row.type === BOUGHT_SKIN);
  readonly getMountJSkinList = idsOf(this.mountSkinMap, row => row.type === GRADE_SKIN);

  readonly veinMap = this.table('cfgVein', VeinDefine);
  readonly getVeinInfoById = byKey(this.veinMap);

  readonly userWeaponMap = this.table('cfgUserWeapon', UserWeaponDefine);
  readonly getUserWeaponDefine = byKey(this.userWeaponMap);

  readonly userClothesMap = this.table('cfgUserClothes', UserClothesDefine);
  /**
   * Finds hidden clothes too, those whose `isshow` is not 1, which the clothes methods at the end
   * leave out. `getWornClothes` asks here first, so a hidden piece can still be shown as worn.
   */
  readonly getUserClothesDefine = byKey(this.userClothesMap);
  /** Who has chosen no clothes wears the first of their sex. */
  readonly getWornClothes = ({ armourSkin, leadid }: { armourSkin?: number; leadid?: number }) =>
    this.getUserClothesDefine(armourSkin) ?? this.userClothesMap.first({ lead: leadid });

  readonly titleMap = this.table('cfgTitle', TitleDefine);
  readonly getTitleDefine = byKey(this.titleMap);
  readonly getTitleDefines = allOf(this.titleMap);

  readonly headMap = this.table('cfgUserHead', UserHeadDefine);
  readonly getUserHeadDefine = byKey(this.headMap);
  readonly getAllUserHeadDefines = allOf(this.headMap);

  readonly userWeaponUpgradeMap = this.table('cfgUserWeaponUpgrade', UserWeaponUpgradeDefine);
  readonly getUserWeaponUpgradeDefine = byKey(this.userWeaponUpgradeMap);
  readonly getUserWeaponUpgradeDefines = allOf(this.userWeaponUpgradeMap);

  readonly userClothesUpgradeMap = this.table('cfgUserClothesUpgrade', UserClothesUpgradeDefine);
  readonly getUserClothesUpgradeDefine = byKey(this.userClothesUpgradeMap);
  readonly getUserClothesUpgradeDefines = allOf(this.userClothesUpgradeMap);

  readonly userSuitMap = this.table('cfgUserSuit', UserSuitDefine);
  readonly getUserSuitDefine = byKey(this.userSuitMap);
  readonly getUserSuitDefines = allOf(this.userSuitMap);

  readonly labelMap = this.table('cfgTitle2', Title2Define);
  readonly getLabelDefine = byKey(this.labelMap);

  /** The row whose range holds a player's level. */
  getRebornOfLevel(level: number): UserrebornDefine | undefined {
    // Both ends belong to the range: a row from 1 to 80 holds level 80, and 81 needs the next row.
    // If ranges overlap, the first row wins; a level outside all of them gives undefined.
    return this.getAllRebornDefines().find(({ cfgData }) => cfgData.minlv <= level && level <= cfgData.maxlv);
  }

  /** The weapon looks of one sex; the default ones, which cost nothing, only with `all`. */
  getUserWeaponDefines(lead: number, all = false): UserWeaponDefine[] {
    // The loose comparison treats a `cost` of null and a missing one alike. A cost of 0 is still a
    // cost and keeps the row in.
    return this.userWeaponMap.where({ lead }).filter(row => all || row.cfgData.cost != null);
  }

  /**
   * Needs `lead` as well, since one item can stand for a look of each sex.
   */
  getUserWeaponDefineByItemId(item: number, lead: number): UserWeaponDefine | undefined {
    return this.userWeaponMap.first({ item, lead });
  }

  /**
   * Works like `getUserWeaponDefines`, but `all` brings back only the rows without a cost; hidden
   * clothes stay out either way.
   */
  getUserClothesDefines(lead: number, all = false): UserClothesDefine[] {
    return this.userClothesMap.where({ lead, isshow: 1 }).filter(row => all || row.cfgData.cost != null);
  }

  /**
   * Skips hidden clothes, so an item whose only matching row is hidden gives undefined.
   */
  getUserClothesDefineByItemId(item: number, lead: number): UserClothesDefine | undefined {
    return this.userClothesMap.first({ item, lead, isshow: 1 });
  }
}
