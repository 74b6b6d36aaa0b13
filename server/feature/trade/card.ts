/*
 * Sells two lasting cards and pays their holders. The products are registered as the module loads;
 * a paid order gives the card, and the claim requests then pay its reward. Both requests pass
 * through claim, which checks the holder and records the time before anything is granted.
 */
import { MaterialType, ResourceId } from '@/core/const/items';
import { RechargeType } from '@/core/const/trade/shop';
import { FOREVER_TITLE_ITEM } from '@/core/const/trade/vip';
import { msgPlayer } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { grant, resource } from '../../ledger/grant';
import { announceCard, type CardName, canClaim, cardFields, cards, giveCard } from '../../ledger/trade/cards';
import { addProducts, type Product } from '../../ledger/trade/orders';

const DAILY_REWARD = [resource(ResourceId.Gold, 300)];

/**
 * The card itself is the mark of the sale: once the role holds it, the product is no longer
 * offered. Spread into a product, it supplies both the check and the delivery.
 */
const soldOnce = (card: CardName): Pick<Product, 'isOffered' | 'onPaid'> => ({
  isOffered: role => !cards(role)[card],
  onPaid: role => giveCard(role, card),
});

addProducts(() => [
  {
    rechargeId: 7,
    type: RechargeType.ZhizunCard,
    name: '至尊卡',
    rmb: 128,
    reward: [resource(ResourceId.Diamond, 1280)],
    ...soldOnce('zhizun'),
  },
  {
    rechargeId: 8,
    type: RechargeType.YongHeng,
    name: '永恒祝福',
    rmb: 68,
    reward: [{ t: MaterialType.Props, id: FOREVER_TITLE_ITEM, n: 1 }, resource(ResourceId.Diamond, 680)],
    ...soldOnce('zhufu'),
  },
]);

/** The supreme card and the blessing card, with what each pays its holder. */
export default feature({
  requests: [
    answer(msgPlayer.CSPlayerZhizunClaim, role => {
      claim(role, 'zhizun');
      // The card's fields are read after the claim, so the answer already carries the new state.
      return { zhizun: cardFields(role).zhizun, awards: grant(role, DAILY_REWARD) };
    }),

    answer(msgPlayer.CSPlayerZhufuClaim, role => {
      claim(role, 'zhufu');
      // If the table has no such row, the reward is an empty list instead of an error.
      const weeklyReward = role.tables.vipTaskContainer.getEternal()?.zhaohuan ?? [];
      return { zhufu: cardFields(role).zhufu, awards: grant(role, weeklyReward) };
    }),
  ],

  loginFields: cardFields,

  onNewDay(role) {
    // A new day changes what can be claimed without any request, so the holder's client is told.
    if (cards(role).zhizun) announceCard(role, 'zhizun');
  },

  onPrepare(role, account) {
    // Only this account starts with both cards; they are given directly, without an order.
    if (account !== 'rich') return;
    giveCard(role, 'zhizun');
    giveCard(role, 'zhufu');
  },
});

function claim(role: Role, name: CardName): void {
  // Without the card the condition is not met; with it, a claim made too early counts as already
  // claimed. The time is written to the role's own card, from which the next check has to work.
  const card = cards(role)[name] ?? refuse(ResultCode.ConditionNotMet);
  if (!canClaim(role, name)) refuse(ResultCode.AlreadyClaimed);
  card.claimedTime = role.now;
}
