/*
 * Offers gifts by level in two tiers, a common one and one that needs the zhufu card. Each tier
 * has its own list of claimed ids, and a claim passes the tier's index to choose between them.
 */
import { ActType, WelfareDeed } from '@/core/const/activity/activity';
import { msgActivity } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ActivityKind } from '../../activities/ActivityKind';
import { prizes } from '../../activities/prizes';
import { feature } from '../../kit/feature';
import { refuse } from '../../kit/refuse';
import { levelOf } from '../../ledger/level';
import { did } from '../../ledger/progress';
import { cards } from '../../ledger/trade/cards';

const gifts = new ActivityKind(ActType.ActType13, {
  start: () => ({ gotIds: [] as number[], gotZhufuIds: [] as number[] }),
  record: act13 => ({ act13 }),
  prizes({ gotIds, gotZhufuIds }, role, actId) {
    const rows = role.tables.activityContainer.getAct13Defines(actId);
    const isReached = ({ level }: { level: number }) => level <= levelOf(role);
    // Without the card the second tier has no rows at all, so nothing in it can be due.
    const blessed = cards(role).zhufu ? rows : [];
    return [
      prizes(rows, gotIds, isReached),
      prizes(blessed, gotZhufuIds, isReached, row => row.eternalreward),
    ];
  },
});

/** A gift at every tenth level, and a second one for who holds the blessing. One claim takes all that is due. */
export default feature({
  activities: [gifts],

  requests: [
    gifts.answer(msgActivity.CSActivityAct13Claims, (role, { gotIds, gotZhufuIds }, { actId, act13Id }) => {
      // The order must match the two lists in prizes, as the index is the tier: 0 for gotIds, 1
      // for gotZhufuIds.
      const tiers = cards(role).zhufu ? [gotIds, gotZhufuIds] : [gotIds];
      // Someone who claimed a gift before getting the card has only tier 1 due, and is paid just
      // the second reward. With both tiers claimed nothing is due, and the request is refused.
      const due = [...tiers.keys()].filter(tier => !tiers[tier].includes(act13Id));
      if (due.length === 0) refuse(ResultCode.AlreadyClaimed);
      did(role, WelfareDeed.LevelGiftClaim);
      return { awards: due.flatMap(tier => gifts.claim(role, actId, act13Id, tier).awards) };
    }),
  ],
});
