import { MountLookType } from '@/core/const/adventure/map';
import type { Point } from '@/core/util/MathUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

interface Worn {
  wingSkin: number;
  mountSkin: number;
  weaponSkin: number;
  spiritId: number;
}

/** What a figure wears beside its clothes; an avatar of 0 is none. */
export abstract class Outfit {
  wingAvatarId = 0;
  mountAvatarId = 0;
  spriteAvatarId = 0;
  weaponAvatarId = 0;
  weaponManner: string | undefined;
  mountLookType = MountLookType.None;
  /** Where they sit on a rider: on the map facing up, then down; in a battle as a defender, then as an attacker. */
  wingMountPos: readonly Point[] = [];
  weaponMountPos: readonly Point[] = [];

  hasMount(): boolean {
    return this.mountAvatarId > 0;
  }

  /** A skin that the tables don't know is left off. */
  protected wear({ wingSkin, mountSkin, weaponSkin, spiritId }: Worn): void {
    const { userContainer, spiritContainer } = ServiceCenter.cfgService;
    const wing = userContainer.getWingSkinDefine(wingSkin)?.cfgData;
    const mount = userContainer.getMountSkinDefine(mountSkin)?.cfgData;
    const weapon = userContainer.getUserWeaponDefine(weaponSkin)?.cfgData;
    this.wingAvatarId = wing?.res ?? 0;
    this.wingMountPos = wing?.mountPos ?? [];
    this.mountAvatarId = mount?.res ?? 0;
    this.mountLookType = mount?.avatarType ?? MountLookType.None;
    this.weaponAvatarId = weapon?.res ?? 0;
    this.weaponManner = weapon?.manner;
    this.weaponMountPos = weapon?.mountPos ?? [];
    this.spriteAvatarId = spiritContainer.getSpiritById(spiritId)?.avatar ?? 0;
  }
}
