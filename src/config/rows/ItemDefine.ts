import { CfgDefine, type Declared, withColumns } from '../CfgDefine';
import { type Columns, map, num, opt, ref, type Shape, text } from '../column';
import { itemIcon, qualityBackdrop, qualityFrame } from './paths';

/** What item views read of a row, whatever the item's kind. */
export interface ItemData {
  id: number;
  name: string;
  icon: number | string;
  type: number;
  qual: number;
  sort?: number;
  max?: number;
  des?: string;
  /** Where the item comes from: jump id to weight, 10 and more being recommended. */
  jump?: Record<number, number>;
  stype?: number;
  star?: number;
  wear?: number;
  wearLv?: number;
  grow?: number[];
}

/** The row of an item of any kind. */
export class ItemDefine<Data extends ItemData = ItemData> extends CfgDefine<Data> {
  get iconPath(): string {
    return itemIcon(this.cfgData.icon);
  }

  get iconDiPath(): string {
    return qualityBackdrop(this.cfgData.qual);
  }

  get qualityIconPath(): string {
    return qualityFrame(this.cfgData.qual);
  }

  get iconLargePath(): string {
    return '';
  }

  get iconMediumPath(): string {
    return '';
  }
}

/** An item whose icon stands in its frame without a backdrop. */
class BareItemDefine extends ItemDefine {
  override get iconDiPath(): string {
    return '';
  }
}

export const itemColumns = {
  id: num,
  name: text,
  icon: num,
  type: num,
  qual: num,
  sort: opt(num),
  max: opt(num),
  des: opt(text),
  jump: opt(map(ref('cfgJump'), num)),
};

type ItemRow<C extends Columns, Name extends keyof Shape<C>> = Declared<
  ItemDefine<Extract<Shape<C>, ItemData>>,
  C,
  Name
>;

/** As `row`, for the table of an item kind. */
export function itemRow<C extends Columns, Name extends keyof Shape<C> & string = never>(
  columns: C,
  ...accessors: Name[]
) {
  return withColumns(class extends ItemDefine {}, columns, accessors) as ItemRow<C, Name>;
}

/** As `itemRow`, for a kind whose icons have no backdrop. */
export function bareItemRow<C extends Columns, Name extends keyof Shape<C> & string = never>(
  columns: C,
  ...accessors: Name[]
) {
  return withColumns(class extends BareItemDefine {}, columns, accessors) as ItemRow<C, Name>;
}
