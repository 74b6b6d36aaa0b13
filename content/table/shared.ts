/**
 * For the tables that many features fill. Where the code names no id, a feature counts from the id of one of its own
 * windows, which no other feature has: a rule takes that id itself, and all other rows one of the thousand of `ownId`.
 */
import type { ItemRef } from '@/core/const/items';
import { onPaper, tinted } from '@/core/const/palette';
import { rewardOf } from './amounts';
import type { RawRows } from './defineTables';

const IDS_A_WINDOW = 1000;

export function ownId(viewId: number, serial: number): number {
  if (serial >= IDS_A_WINDOW) throw new Error(`Window ${viewId} has no more than ${IDS_A_WINDOW} ids`);
  return viewId * IDS_A_WINDOW + serial;
}

/** Numbers a feature's reward packages as they are written: `reward: rewards.add(…)`, and last `cfgReward: rewards.rows`. */
export class Rewards {
  readonly rows: RawRows['cfgReward'][] = [];

  constructor(private readonly viewId: number) {}

  add(...items: ItemRef[]): number {
    const row = rewardOf(ownId(this.viewId, this.rows.length), ...items);
    this.rows.push(row);
    return row.id;
  }
}

/** The `content` of a rule. */
export const rules = (...lines: string[]) =>
  lines.map((line, index) => `${index + 1}. ${line}`).join('<br/>');

/** Words of a rule that stand out. */
export const marked = (text: string) => tinted(text, onPaper.good);
