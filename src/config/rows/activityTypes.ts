import type { ActivityId } from '@/core/const/activity/activity';
import type { ItemRef } from '@/core/const/items';
import { row } from '../CfgDefine';
import { type Column, each, item, list, map, num, opt, ref, shape, text } from '../column';
import { counter, funId, hero, items, jumpSteps, reward, rewardRow, task } from './common';
import { LabelDefine } from './user';

const actid: Column<ActivityId> = ref('cfgActivity');
/** A reward within one activity. */
const prize = { ...rewardRow, actid };
const recharge = num;
/** What the server sells a row's product for, and gives; it tells both with the product. */
const product = { recharge, rmb: num, goods: items };
const drawPrices = { id: num, cost1: items, cost10: items };
/** Keyed by a pool and a running number; `prob` is a text such as "0.95%". */
const odds = { id: text, name: text, prob: text, item };

// First charge and the soaring pass
export class Act7Define extends row({ ...prize, day: num }) {}
export class Act8ResDefine extends row({ id: num, rechargeid: recharge, show: reward, inistage: num }) {}
/** Level 0 pays nothing. */
export class Act8RewardDefine extends row({
  id: num,
  actid,
  level: num,
  exp: num,
  reward: opt(reward),
  upgrade: opt(reward),
}) {}
export class Act8TaskDefine extends row({
  ...prize,
  type: num,
  ...task,
  open: opt(funId),
  des: text,
  guide: opt(jumpSteps),
}) {}
export class Act8StageDefine extends row({ ...prize, stage: num, group: ref('cfgGroup'), pwoer: num }) {}
export class Act8TitleDefine extends LabelDefine {}

// Sign-in, seven-day login, level gifts, daily deals
export class Act11Define extends row({ ...prize, round: num, times: num, cumulative: opt(reward) }) {}
export class Act12Define extends row({ ...prize, day: num }) {}
export class Act13Define extends row({ ...prize, level: num, eternalreward: reward }) {}
export class Act14Define extends row({
  id: num,
  actid,
  name: text,
  ...product,
  times: num,
  label: num,
  reset: opt(num),
  sort: opt(num),
  price: opt(list(num)),
}) {}

// Treasure hunts
export class Act15Define extends row({
  id: num,
  actid,
  name: text,
  cost: list(shape({ num, cost: item })),
  lucky: num,
  maxlucky: num,
  refresh: items,
  time: num,
}) {}
export class Act15LuckyDefine extends row({ ...prize, id: text, lucky: num }) {}
export class Act15RewardDefine extends row({ id: text, actid, times: num, reward: map(reward, num) }) {}
export class Act15ExplainDefine extends row(odds) {}

// Summon counts, limited buys, star tower, fund, boss first kills, task pages, value packs, money tree
export class Act16Define extends row({ ...prize, times: num }) {}
export class Act17Define extends row({ ...prize, name: text, cost: items }) {}
export class Act18Define extends row({ ...prize, type: num, floor: num }) {}
export class Act19Define extends row({ ...prize, day: num }) {}
export class Act20Define extends row({
  id: num,
  actid,
  boss: num,
  server: reward,
  personal: reward,
  guide: opt(jumpSteps),
}) {}
export class Act21Define extends row({ ...rewardRow, des: text }) {}
export class Act21TaskDefine extends row({
  ...prize,
  sort: num,
  /** Missing for the login on the next day, which the server doesn't count. */
  ...each(['taskType', 'taskMax'], opt(num)),
  taskDes: text,
  guide: opt(jumpSteps),
}) {}
export class Act22Define extends row({ ...rewardRow, name1: text, name2: text, ...product, cost: items }) {}
export class Act23Define extends row({
  id: text,
  actid,
  num,
  crit: map(num, num),
  coin: num,
  cost: opt(item),
}) {
  /** What this shake yields, before luck. */
  coinsAt(level: number): number {
    return Math.floor(
      (this.cfg.userContainer.getUserLvInfo(level)?.cfgData.coinLevel ?? 0) * this.cfgData.coin,
    );
  }
}

// Glory tasks, rebates, investments, limited packs, one-diamond gifts, previews
export class Act24Define extends row({ ...prize, ...task, taskDes: text }) {}
export class Act25Define extends row({ ...prize, id: text, day: num, money: num, showreward: opt(items) }) {}
export class Act26Define extends row({ ...prize, type: num, condition: num, showreward: opt(items) }) {}
export class Act27Define extends row({
  id: num,
  name: text,
  res: text,
  des: text,
  ...task,
  /** In seconds. */
  time: num,
  buylimit: num,
  ...product,
}) {}
export class Act28Define extends row({ ...prize, id: text, order: num, rmb: num, cost: items }) {}
export class Act29Define extends row({ id: num, actid, jumpid: ref('cfgJump') }) {}
export class Act30Define extends row({ ...prize, rmb: num }) {}

class TurntableSlotDefine extends row({ ...prize, order: num, weight: num, color: opt(num) }) {
  /** The one item that the slot displays, not the id of its package. */
  get reward(): ItemRef | undefined {
    return this.cfg.recoveryContainer.getShownItems(this.cfgData.reward)[0];
  }
}

// Weekend carnival
export class Act31GiftDefine extends row({ ...prize, day: num }) {}
export class Act31CostDefine extends row(drawPrices) {}
export class Act31TurntableDefine extends TurntableSlotDefine {}
export class Act31SurpriseDefine extends row({
  ...prize,
  order: num,
  icon: text,
  ...task,
  title: text,
  des: text,
  jump: opt(ref('cfgJump')),
  times: num,
}) {}

// Sharing, festival draws, custom gifts
export class Act32Define extends row({ ...rewardRow, times: counter, cd: num }) {}
export class Act33Define extends row({ ...prize, times: num, rmb: num, cost: items, prob: num }) {}
export class Act33ExplainDefine extends row(odds) {}
export class Act34Define extends row({ ...rewardRow, rmb: num, optional: list(reward), free: opt(reward) }) {}

// Opening feast
export class Act35Define extends row(drawPrices) {}
export class Act35TurntableDefine extends TurntableSlotDefine {}
export class Act35OnlineDefine extends row({ ...prize, time: num }) {}
export class Act35RechargeDefine extends row({
  ...prize,
  name: text,
  max: num,
  cost: items,
}) {}
export class Act35CostDefine extends row({ ...prize, cost: num, jump: opt(ref('cfgJump')) }) {}

// Fortune draws, ingot packs
export class Act36Define extends row({ ...prize, num, cost: items, notice: opt(num), show: num }) {}
export class Act37Define extends row({ ...prize, days: num }) {}

// The limited pages, which one list shows alike
export class LimitedDefine extends row(
  {
    ...prize,
    ...each(['day', 'type', 'num', 'limit', 'rmb', 'times', 'recharge'], opt(num)),
    cost: opt(item),
    name: opt(text),
  },
  'id',
  'reward',
) {
  get actId(): ActivityId {
    return this.cfgData.actid;
  }
}

export class Act38Define extends LimitedDefine {}
export class Act39RewardDefine extends LimitedDefine {}
export class Act40Define extends LimitedDefine {}
export class Act41Define extends LimitedDefine {}
export class Act42Define extends LimitedDefine {}
export class Act43NumDefine extends LimitedDefine {}
export class Act39Define extends row({ id: num, role: hero, frequency: counter, show: items }) {}
export class Act43Define extends row({ id: num, tanbao: num, res: text, des: text }) {}

// Flash sales, discount shop, promotion
/** `rmb` and `reward` are the server's, which tells them with the product. */
export class Act44Define extends row({ ...prize, name: text, recharge, limit: num, rmb: num }) {}
export class Act44ResDefine extends row({ id: num, name: text, res: text }) {}

/** Its two prices are offered crossed: `cost` is the former price, struck through, and `prize` the one paid. */
export class Act45Define extends row(
  {
    id: num,
    actid,
    ...each(['goods', 'prize', 'cost'], item),
    discount: num,
    limit: num,
    ...each(['taskType', 'taskMax'], opt(num)),
    taskParams: opt(list(num)),
    des: opt(text),
  },
  'goods',
) {
  get cost(): ItemRef {
    return this.cfgData.prize;
  }

  get prize(): ItemRef {
    return this.cfgData.cost;
  }

  /** The progress that its condition asks for; 0 where it has none. */
  get needed(): number {
    return this.cfgData.taskParams?.[0] ?? this.cfgData.taskMax ?? 0;
  }
}

export class Act46Define extends row(rewardRow) {}
