/*
 * Writes one line of a draw's log, the player's name and what he won. A subclass words the prize
 * in describe and may choose colours; updateItem fills in the defaults and sets both labels.
 */
import type { ItemRef } from '@/core/const/items';
import { onLacquer } from '@/core/const/palette';
import { Label, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { nameOf } from '@/game/view/shortage';
import type { msgActivity } from '@/generated/messages';

/**
 * Three of an item called Pill read "Pill*3" here and "3Pill" in the form below.
 */
export const nameAndCount = (item: ItemRef) => `${nameOf(item)}*${item.n}`;
export const countAndName = (item: ItemRef) => `${item.n}${nameOf(item)}`;

/** A line of a draw's log: a kind only words its prize. */
export abstract class LogItemBase extends ListItemBase<msgActivity.DrawLog> {
  labelName = node(Label);
  labelPrize = node(Label);

  protected abstract describe(line: msgActivity.DrawLog): {
    prize: string;
    prizeColor?: string;
    nameColor?: string;
  };

  override updateItem(): void {
    // A default steps in where describe leaves a colour out or undefined.
    const { prize, prizeColor = onLacquer.accent, nameColor = onLacquer.name } = this.describe(this.data);
    Object.assign(this.labelName, { text: this.data.nick, color: nameColor });
    Object.assign(this.labelPrize, { text: prize, color: prizeColor });
  }
}
