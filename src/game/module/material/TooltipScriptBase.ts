/*
 * Gives the item tooltips one shape of arguments and one way to reach their item.
 */
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { ItemCardBase } from './ItemCardBase';

export interface TooltipArgs {
  material: ItemRef;
}

/**
 * Merged into the shared ViewArgs, so the compiler ties each of these location ids to a material
 * argument.
 */
declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Material.MaterialSimpleInfoView]: TooltipArgs;
    [LocationIds.Material.MaterialEquipSimpleInfoView]: TooltipArgs;
    [LocationIds.Material.MaterialPetSimpleInfoView]: TooltipArgs;
  }
}

/** The three item tooltips. */
export abstract class TooltipScriptBase extends ItemCardBase<TooltipArgs> {
  protected get item(): ItemRef {
    return this.args.material;
  }
}
