import { ActType, WelfareDeed } from '@/core/const/activity/activity';
import { msgActivity } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ActivityKind } from '../../activities/ActivityKind';
import { claimPrize, rowAmong } from '../../activities/shapes';
import { feature } from '../../kit/feature';
import { refuse } from '../../kit/refuse';
import { levelOf } from '../../ledger/level';
import { did } from '../../ledger/progress';
import { cards } from '../../ledger/trade/cards';

const gifts = new ActivityKind(ActType.ActType13, {
  start: () => ({ gotIds: [] as number[], gotZhufuIds: [] as number[] }),
  record: act13 => ({ act13 }),
});

/** A gift at every tenth level, and a second one for who holds the blessing. One claim takes all that is due. */
export default feature({
  activities: [gifts],

  requests: [
    gifts.answer(msgActivity.CSActivityAct13Claims, (role, { gotIds, gotZhufuIds }, { actId, act13Id }) => {
      const row = rowAmong(role.tables.activityContainer.getAct13Defines(actId), act13Id);
      const tiers = [{ reward: row.reward, got: gotIds }];
      if (cards(role).zhufu) tiers.push({ reward: row.eternalreward, got: gotZhufuIds });
      const due = tiers.filter(({ got }) => !got.includes(row.id));
      if (due.length === 0) refuse(ResultCode.AlreadyClaimed);
      const isReached = levelOf(role) >= row.level;
      did(role, WelfareDeed.LevelGiftClaim);
      return {
        awards: due.flatMap(
          ({ reward, got }) => claimPrize(role, { id: row.id, reward }, got, isReached).awards,
        ),
      };
    }),
  ],
});
