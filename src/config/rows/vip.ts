import { row } from '../CfgDefine';
import { each, num, opt, text } from '../column';
import { funId, items, jumpSteps, reward, task } from './common';

/** The counters whose maximum rises with the VIP level. */
const VIP_LIMITS = [
  'arena',
  'beast',
  'candy',
  'expdungeon',
  'feather',
  'grass',
  'lingyuan',
  'moire',
  'soul',
  'stone',
  'vein',
  'xuanwudao',
  'yezhanfree',
] as const;

export type VipLimit = (typeof VIP_LIMITS)[number];

export class VipDefine extends row(
  { id: num, res: num, cropsbox: opt(num), ...each(VIP_LIMITS, num) },
  'res',
) {}

/** Keyed by the VIP level and a running number: "3-1". */
export class VipRightDefine extends row({ id: text, isnew: num, des: text }, 'id', 'isnew', 'des') {}

export class VipTaskDefine extends row({
  id: num,
  ...task,
  name: text,
  des: text,
  reward,
  guide: opt(jumpSteps),
  open: opt(funId),
}) {}

/** The supreme card: the uses it adds to two counters. */
export class ZhizunDefine extends row({ id: num, longgong: num, shenyu: num }) {}

/** The forever card. */
export class EternalDefine extends row({ id: num, zhaohuan: items, expdungeon: num }, 'id', 'zhaohuan') {}
