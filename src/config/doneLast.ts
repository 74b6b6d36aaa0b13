import type { CfgDefine } from './CfgDefine';

/** Rows in key order, regrouped so that those the player is done with come after the others. */
export function doneLast<Row extends CfgDefine>(
  rows: Row[],
  isDone: (row: Row['cfgData']) => boolean,
  latestDoneFirst = false,
): Row[] {
  const done = rows.filter(row => isDone(row.cfgData));
  return [...rows.filter(row => !isDone(row.cfgData)), ...(latestDoneFirst ? done.reverse() : done)];
}
