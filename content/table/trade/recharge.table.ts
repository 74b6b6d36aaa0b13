/*
 * Holds the small tables around paid products: what the ingot pack pays, what two lasting
 * purchases include, and the refusal and mail for buying something twice.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { INGOT_PACK, PAID_TWICE_MAIL, RechargeRefusal } from '@/core/const/trade/vip';
import { ingots, props } from '../amounts';
import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { Rewards } from '../shared';
import { param } from '../social/mail.table';

/**
 * Collects reward rows as they are added. Properties are evaluated from top to bottom, so
 * `cfgReward` must stay below the entry that calls `add`.
 */
const rewards = new Rewards(LocationIds.Recharge.RechargeView);

/** The products themselves come from the server. */
export default defineTables({
  cfgAct37: [{ id: INGOT_PACK, actid: 22301, days: 7, reward: rewards.add(ingots(200)) }],
  cfgZhizun: [{ id: 1, longgong: 1, shenyu: 1 }],
  cfgEternal: [{ id: 1, zhaohuan: [props(PropsId.SummonCharm, 5)], expdungeon: 1 }],
  cfgErrorCode: [{ key: 'RECHARGE_BOUGHT', code: RechargeRefusal.AlreadyBought, desc: '已经购买过了' }],
  cfgMail: [
    {
      id: PAID_TWICE_MAIL,
      title: '重复支付返还',
      body: `道友已拥有${param(0)}，又为它多付了一次款。这笔款项已按原价折成钻石，随信奉还，请查收。`,
    },
  ],
  cfgReward: rewards.rows,
});
