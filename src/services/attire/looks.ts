/** What the client and the world both know of looks and suits. */
import type { Containers } from '@/config/Containers';
import type { UserClothesDefine, UserSuitDefine, UserWeaponDefine } from '@/config/rows/attire';
import { AppearanceType } from '@/core/const/views';

/** Weapon looks and clothes are activated, raised and worn alike. */
export type LookKind = 'weapon' | 'clothes';
export type LookDefine = UserWeaponDefine | UserClothesDefine;

export interface SuitPiece {
  type: AppearanceType;
  id: number;
}

export function lookTables(kind: LookKind, { userContainer: user }: Pick<Containers, 'userContainer'>) {
  const isWeapon = kind === 'weapon';
  const levelRow = isWeapon ? user.getUserWeaponUpgradeDefine : user.getUserClothesUpgradeDefine;
  return {
    look: (id: number | undefined): LookDefine | undefined =>
      isWeapon ? user.getUserWeaponDefine(id) : user.getUserClothesDefine(id),
    /** Those that a character of this sex can activate. */
    listed: (lead: number): LookDefine[] =>
      isWeapon ? user.getUserWeaponDefines(lead) : user.getUserClothesDefines(lead),
    level: (id: number, level: number) => levelRow(`${id}-${level}`),
    levels: isWeapon ? user.getUserWeaponUpgradeDefines : user.getUserClothesUpgradeDefines,
  };
}

/** In the order of their slots. */
export function piecesOfSuit({ cfgData }: UserSuitDefine, lead: number): SuitPiece[] {
  const slots = [
    [AppearanceType.Weapon, cfgData.weapon[lead]],
    [AppearanceType.Clothes, cfgData.clothes?.[lead]],
    [AppearanceType.Mount, cfgData.mount],
    [AppearanceType.Wing, cfgData.wing],
    [AppearanceType.Spirit, cfgData.spirit],
  ] as const;
  return slots.flatMap(([type, id]) => (id ? { type, id } : []));
}
