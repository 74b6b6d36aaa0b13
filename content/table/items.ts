import type { GiftKind } from '@/config/rows/item';
import { MaterialType } from '@/core/const/items';
import type { RawRows } from './defineTables';
import { foundAt, type JumpId } from './ids';

interface PropsOptions {
  qual: number;
  des: string;
  from: JumpId[];
  /** Items of one family may share a picture; else each has its own. */
  icon?: number;
}

const FIRST_PROPS_ID = 120000000;

/** The row of an ordinary item. Better items sort first. */
export function propsRow(
  id: number,
  name: string,
  { qual, des, from, icon }: PropsOptions,
): RawRows['cfgItem3'] {
  return {
    id,
    name,
    icon: icon ?? id - FIRST_PROPS_ID,
    type: MaterialType.Props,
    qual,
    sort: 7 - qual,
    max: 99999,
    des,
    jump: foundAt(...from),
  };
}

/** The row of a gift that a feature keeps in its own table. */
export function giftRow(
  id: number,
  name: string,
  stype: GiftKind,
  { from, ...columns }: Required<PropsOptions> & Pick<RawRows['cfgItem4'], 'reward'>,
): RawRows['cfgItem4'] {
  return {
    id,
    name,
    stype,
    type: MaterialType.Gift,
    sort: 50,
    max: 9999,
    jump: foundAt(...from),
    ...columns,
  };
}
