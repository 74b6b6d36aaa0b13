/*
 * Pays the holders of two cards when they claim. Both requests go through `claim`, which refuses a
 * role without the card or with nothing due and then stamps the time; only after that are the
 * card's fields read and the reward granted, so the reply shows the new state.
 */
import { ResourceId } from '@/core/const/items';
import { msgPlayer } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../kit/feature';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { announceCard, type CardName, canClaim, cardFields, cards, giveCard } from '../ledger/cards';
import { grant, resource } from '../ledger/grant';

const DAILY_REWARD = [resource(ResourceId.Gold, 300)];

/** The supreme card and the blessing card, with what each pays its holder. */
export default feature({
  requests: [
    answer(msgPlayer.CSPlayerZhizunClaim, role => {
      claim(role, 'zhizun');
      return { zhizun: cardFields(role).zhizun, awards: grant(role, DAILY_REWARD) };
    }),

    answer(msgPlayer.CSPlayerZhufuClaim, role => {
      claim(role, 'zhufu');
      // Without such a row the claim still counts, but pays nothing.
      const weeklyReward = role.tables.vipTaskContainer.getEternal()?.zhaohuan ?? [];
      return { zhufu: cardFields(role).zhufu, awards: grant(role, weeklyReward) };
    }),
  ],

  loginFields: cardFields,

  onNewDay(role) {
    // Tells a holder about his card again each new day; a role without one hears nothing.
    if (cards(role).zhizun) announceCard(role, 'zhizun');
  },

  onPrepare(role, account) {
    if (account !== 'rich') return;
    giveCard(role, 'zhizun');
    giveCard(role, 'zhufu');
  },
});

function claim(role: Role, name: CardName): void {
  const card = cards(role)[name] ?? refuse(ResultCode.ConditionNotMet);
  // Must be asked before the time is stamped below.
  if (!canClaim(role, name)) refuse(ResultCode.AlreadyClaimed);
  card.claimedTime = role.now;
}
