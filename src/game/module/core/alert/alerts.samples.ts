/*
 * Supplies sample arguments for three alert windows, each in a full, an empty and a long case.
 * Each sample is a function, so every call gives a fresh object.
 */
import { ClientDataKey } from '@/core/const/ClientDataKey';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { AlertStyle } from '@/core/const/views';
import type { WindowSamples } from '@/game/view/ViewArgs';

const gold = (n: number) => ({ t: MaterialType.Resource, id: ResourceId.Gold, n });
const ticket = (n: number) => ({ t: MaterialType.Props, id: 120000032, n });
/**
 * Four repeats of a message with a coloured span make the layout break lines around markup.
 */
const LONG =
  `离开后本层的<span style='color:#C8372B'>祝福与奖励</span>都将失去，已经阵亡的伙伴也不会复活。`.repeat(4);

export default {
  [LocationIds.Core.AlertView]: {
    full: () => ({ des: '是否消耗200元宝,增加一次竞技场次数?', m: gold(200) }),
    // With no m the price box is hidden, and this style also hides the cancel button.
    empty: () => ({ des: '', style: AlertStyle.SingleButton }),
    long: () => ({ des: LONG, m: gold(9_999_999_999) }),
  },
  [LocationIds.Core.AlertNoTipsView]: {
    full: () => ({
      des: '元宝不足，是否用钻石购买？(1钻石可兑换2元宝)',
      tipsKey: ClientDataKey.YuanBaoNotEnough,
    }),
    empty: () => ({ des: '' }),
    long: () => ({ des: LONG, m: gold(9_999_999_999) }),
  },
  [LocationIds.Core.AlertMaterialView]: {
    full: () => ({
      des: '是否消耗80元宝购买并使用?<br/>(今日可购买5次)',
      showMaterial: ticket(1),
      costMaterial: gold(80),
    }),
    // A need of 0 exercises the lower bound of 1 in the stock text.
    empty: () => ({ des: '', showMaterial: ticket(0) }),
    long: () => ({ des: LONG, showMaterial: gold(9_999_999_999), costMaterial: gold(9_999_999_999) }),
  },
} satisfies WindowSamples;
