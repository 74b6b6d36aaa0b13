import { ResPath } from '@/core/const/ResPath';
import { row } from '../CfgDefine';
import { type Column, each, map, num, opt, text } from '../column';
import { items, reward } from './common';
import { itemColumns, itemRow } from './ItemDefine';

/** A resource: its `icon` is a path below the textures. */
export class Item2Define extends itemRow({ ...itemColumns, icon: text }) {
  override get iconPath(): string {
    return `${ResPath.TextureBase}${this.cfgData.icon}.png`;
  }
}

export class Item3Define extends itemRow(itemColumns) {}

const choices = map(num, reward);

/** A reward package, or for a gift to choose from the packages by choice key. */
const giftContent: Column<number | Record<number, number>> = {
  follow(value, field, visit) {
    if (typeof value === 'number') reward.follow(value, field, visit);
    else choices.follow(value, field, visit);
  },
};

/** The `stype` of a gift: it gives its whole package, the package that is chosen, or one entry by chance. */
export enum GiftKind {
  Whole = 1,
  Choice = 2,
  Chance = 3,
}

export class Item4Define extends itemRow({ ...itemColumns, stype: num, reward: giftContent }) {}

export class FashionDefine extends itemRow({ ...itemColumns, stype: num }) {}

/** A lot of the market: `itemnum` of the item `item` of kind `stype`. */
export class MarketDefine extends itemRow(
  { ...itemColumns, ...each(['item', 'stype', 'itemnum', 'price', 'floor'], num) },
  'id',
  'type',
  'qual',
  'name',
  'stype',
  'price',
  'floor',
  'item',
  'itemnum',
) {
  static override readonly columns: Column<MarketDefine['cfgData']> = {
    follow: (lot, field, visit) => {
      super.columns.follow(lot, field, visit);
      visit('item', { to: 'item', kind: lot.stype, id: lot.item });
    },
  };

  override get iconPath(): string {
    return this.cfg.materialContainer.getItemOfAnyKind(this.stype, this.item)?.iconPath ?? '';
  }
}

/** A reward package: `show` is what views display, `reward` what is given. */
export class RewardDefine extends row({ id: num, show: opt(items), reward: opt(items) }, 'reward') {}

/** What taking the item `id` apart returns. */
export class RecoveryDefine extends row({ id: num, type: num, reward }) {}

/** `cost` of the fragment `id` merge into one reward. */
export class FusionDefine extends row({ id: num, cost: num, reward }) {}
