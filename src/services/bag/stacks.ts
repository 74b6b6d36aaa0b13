import type { JewelDefine } from '@/config/rows/equip';
import type { FashionDefine, Item2Define, Item3Define, Item4Define } from '@/config/rows/item';
import { MaterialType } from '@/core/const/items';
import { UserMaterial } from './UserMaterial';

/** The one kind of stack that stays in the bag at count 0. */
export class UserResource extends UserMaterial<Item2Define> {}
export class UserProps extends UserMaterial<Item3Define> {}
export class UserGift extends UserMaterial<Item4Define> {}
export class UserJewel extends UserMaterial<JewelDefine> {}
export class UserFashion extends UserMaterial<FashionDefine> {}

/** The five kinds that the bag carries. */
export const stackClasses: Readonly<Record<number, (new () => UserMaterial) | undefined>> = {
  [MaterialType.Resource]: UserResource,
  [MaterialType.Props]: UserProps,
  [MaterialType.Gift]: UserGift,
  [MaterialType.Jewel]: UserJewel,
  [MaterialType.Fashion]: UserFashion,
};
