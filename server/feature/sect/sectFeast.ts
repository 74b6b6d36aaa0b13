/*
 * Serves the sect's shared feast: a member pays for a dish, which is served to the sect's feast,
 * and boxes open as the feast's score grows. The score belongs to the sect, while the list of
 * claimed boxes belongs to the role and is emptied on a new day.
 */
import { TimesId } from '@/core/const/TimesId';
import { msgSect } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../../kit/feature';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { rewardItems } from '../../ledger/grant';
import { pay } from '../../ledger/pay';
import { grantForSect, requireSect } from '../../ledger/sect/sects';
import { spendTimes } from '../../ledger/times';
import { feastOf, partyRecordOf, serve } from '../../sects/feast';

/** Today's, in whatever sect they were claimed. */
const claimed = roleState('sectFeast', () => ({ partyGotIds: [] as number[] }));

/** The daily feast of peaches, and the boxes that all guests fill together. */
export default feature({
  requests: [
    answer(msgSect.CSSectpartyQuery, role => ({
      party: partyRecordOf(role.turn, requireSect(role)),
      ...claimed(role),
    })),

    answer(msgSect.CSSectpartyEat, (role, { partyId }) => {
      requireSect(role);
      // The dish is looked up before anything is spent, so an unknown id costs neither a try nor
      // the price.
      const dish = role.tables.sectContainer.getSectPartyDefine(partyId) ?? refuse(ResultCode.NotFound);
      spendTimes(role, TimesId.Sectparty);
      pay(role, [dish.cfgData.cost]);
      serve(role, dish);
    }),

    answer(msgSect.CSSectpartyClaim, (role, { partyboxId }) => {
      const box = role.tables.sectContainer.getSectPartyBoxDefine(partyboxId) ?? refuse(ResultCode.NotFound);
      // A box's id is also the score it asks for: box 300 opens once the feast stands at 300.
      if (feastOf(role.turn, requireSect(role)).score < partyboxId) refuse(ResultCode.ConditionNotMet);
      const { partyGotIds } = claimed(role);
      if (partyGotIds.includes(partyboxId)) refuse(ResultCode.AlreadyClaimed);
      // Noted on the role's own list, which the check above reads, so a second request for the
      // same box is refused.
      partyGotIds.push(partyboxId);
      return { partyGotIds, awards: grantForSect(role, rewardItems(role, box.cfgData.reward)) };
    }),
  ],

  onNewDay(role) {
    claimed(role).partyGotIds = [];
  },
});
