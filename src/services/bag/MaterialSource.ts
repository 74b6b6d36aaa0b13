import type { ItemDefine } from '@/config/rows/ItemDefine';

/** What the service of every item kind answers. */
export interface MaterialSource<Define extends ItemDefine = ItemDefine> {
  readonly materialType: number;
  getMaterialById(id: number): Define | undefined;
  /** How many the player owns. */
  getUserCountById(id: number): number;
}
