/*
 * Brings suit pieces from different config tables into one shape: name, icon, activating item and
 * power. `factsOf` picks the table by type; weapons and clothes go through `lookFacts`, mounts and
 * wings through `skinFacts`, and spirits are handled in place. An id without a row gives
 * undefined, so callers must expect that or be sure of their piece.
 */
import { itemIcon } from '@/config/rows/paths';
import { type Properties, powerOf } from '@/config/rows/properties';
import type { ItemRef } from '@/core/const/items';
import { AppearanceType } from '@/core/const/views';
import { AttireUtil } from '@/services/attire/AttireUtil';
import { type LookKind, lookTables, type SuitPiece } from '@/services/attire/looks';
import { ServiceCenter } from '@/services/ServiceCenter';

export interface PieceFacts {
  name: string;
  iconPath: string;
  /** The item that activates it. */
  cost?: ItemRef;
  /** For one seat, at its highest level. */
  power: number;
}

/** A piece of a suit, of whichever of the five kinds; none for an unknown one. */
export function factsOf({ type, id }: SuitPiece): PieceFacts | undefined {
  const { userContainer, spiritContainer } = ServiceCenter.cfgService;
  switch (type) {
    case AppearanceType.Weapon:
      return lookFacts('weapon', id, AttireUtil.getWeaponMaxLevel());
    case AppearanceType.Clothes:
      return lookFacts('clothes', id, AttireUtil.getClothesMaxLevel());
    case AppearanceType.Mount:
      // A missing row passes through as undefined, which `skinFacts` hands back.
      return skinFacts(userContainer.getMountSkinDefine(id)?.cfgData);
    case AppearanceType.Wing:
      return skinFacts(userContainer.getWingSkinDefine(id)?.cfgData);
    case AppearanceType.Spirit: {
      const spirit = spiritContainer.getSpiritById(id);
      // Worked out before the row is checked; for an unknown spirit the result is dropped.
      const power = AttireUtil.getSpiritMaxLevelPower(id);
      return (
        spirit && { name: spirit.cfgData.name, iconPath: spirit.iconPath, cost: spirit.unlock?.[0], power }
      );
    }
  }
}

function lookFacts(kind: LookKind, id: number, topLevel: number): PieceFacts | undefined {
  const tables = lookTables(kind, ServiceCenter.cfgService);
  const look = tables.look(id);
  // Without a row for the top level, `powerOf` gets an object with no properties.
  const power = powerOf(tables.level(id, topLevel)?.cfgData ?? {});
  // Only the first item of the cost is kept.
  return look && { name: look.cfgData.name, iconPath: look.iconPath, cost: look.cfgData.cost?.[0], power };
}

function skinFacts(
  skin?: { name: string; icon: number; cost?: ItemRef[] } & Properties,
): PieceFacts | undefined {
  // Skins are read without a level, so their power comes straight from the properties of the row.
  return (
    skin && { name: skin.name, iconPath: itemIcon(skin.icon), cost: skin.cost?.[0], power: powerOf(skin) }
  );
}
