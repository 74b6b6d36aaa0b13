/*
 * Supplies the shared windows with a face for the mount and one for the wings: services, window
 * ids, text keys and small functions. A window reads everything that differs from its `face`, so
 * it needs no branch on which ride it shows. A new difference belongs in `RideFace`, where the
 * type makes both constants supply it.
 */
import { ClientDataKey } from '@/core/const/ClientDataKey';
import { LocationIds } from '@/core/const/LocationIds';
import { SkillShowSource } from '@/core/const/views';
import { ForgeUtil } from '@/services/forge/ForgeUtil';
import type { RideEquipService } from '@/services/mount/RideEquipService';
import type { RideService } from '@/services/mount/RideService';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { SystemRankShowPrefabScript } from '../../rank/SystemRankShowPrefabScript';

const { General } = LocationIds;

/** All in which the windows of the mount and those of the wings differ. */
export interface RideFace {
  readonly ride: RideService;
  readonly equips: RideEquipService;
  autoBuyKey: ClientDataKey;
  skillSource: SkillShowSource;
  skinsView: number;
  equipView: number;
  /** The argument of that window which names the grade. */
  gradeArg: 'mId' | 'wId';
  /** Keys of texts. */
  equipClosed: string;
  equipSkill: string;
  /** Tells the popup of the equipment skill whose it is. */
  skillType: 1 | 2;
  /**
   * Takes no argument, so the answer has to come from the player's present state.
   */
  isAtTheCap(): boolean;
  bareSymbol(position: number): string;
  /**
   * Changes the figure that is passed in; the face itself keeps nothing of it.
   */
  show(figure: SystemRankShowPrefabScript, skinId: number): void;
}

export const MOUNT: RideFace = {
  // A getter, so the service is looked up at each use. A plain value would be read while this
  // module loads and kept from then on.
  get ride() {
    return ServiceCenter.mountService;
  },
  get equips() {
    return ServiceCenter.mountEquipService;
  },
  autoBuyKey: ClientDataKey.MountAutoBuy,
  skillSource: SkillShowSource.Mount,
  skinsView: General.GeneralMountHuanHua,
  equipView: General.GeneralMountEquipView,
  gradeArg: 'mId',
  equipClosed: 'general.mountequip.noopen',
  equipSkill: 'general.mountequip.skill',
  skillType: 2,
  isAtTheCap: ForgeUtil.mountEquipStrenIsMaxLevel,
  // The position is put into the file name: 2 gives `tb_eq3002.png` here and `tb_eq2002.png` for
  // the wings.
  bareSymbol: position => `atlas/general/tb_eq300${position}.png`,
  show: (figure, skinId) => figure.updateMount(skinId),
};

export const WING: RideFace = {
  // Looked up at each use, as for the mount.
  get ride() {
    return ServiceCenter.wingService;
  },
  get equips() {
    return ServiceCenter.wingEquipService;
  },
  autoBuyKey: ClientDataKey.WingAutoBuy,
  skillSource: SkillShowSource.Wing,
  skinsView: General.GeneralWingHuanHua,
  equipView: General.GeneralWingEquip,
  gradeArg: 'wId',
  equipClosed: 'general.wingequip.noopen',
  equipSkill: 'general.wingequip.skill',
  skillType: 1,
  isAtTheCap: ForgeUtil.wingEquipStrenIsMaxLevel,
  bareSymbol: position => `atlas/general/tb_eq200${position}.png`,
  show: (figure, skinId) => figure.updateWing(skinId),
};
