import { TimesId } from '@/core/const/TimesId';
import { msgSect } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../../kit/feature';
import { refuse } from '../../kit/refuse';
import { pay } from '../../ledger/pay';
import { grantForSect, requireSect } from '../../ledger/sect/sects';
import { spendTimes } from '../../ledger/times';
import { boxesFor, claimedOn, feastOf, serve } from '../../sects/feast';

/** The daily feast of peaches, and the boxes that all guests fill together. */
export default feature({
  requests: [
    answer(msgSect.CSSectpartyQuery, role => {
      const { day, ...party } = feastOf(role.turn, requireSect(role));
      return { party, partyGotIds: claimedOn(role, day).partyGotIds };
    }),

    answer(msgSect.CSSectpartyEat, (role, { partyId }) => {
      requireSect(role);
      const dish = role.tables.sectContainer.getSectPartyDefine(partyId) ?? refuse(ResultCode.NotFound);
      spendTimes(role, TimesId.Sectparty);
      pay(role, [dish.cfgData.cost]);
      serve(role, dish);
    }),

    answer(msgSect.CSSectpartyClaim, (role, { partyboxId }) => {
      const feast = feastOf(role.turn, requireSect(role));
      const reply = boxesFor(role, feast).claim(role, partyboxId, grantForSect);
      return { ...reply, partyGotIds: claimedOn(role, feast.day).partyGotIds };
    }),
  ],
});
