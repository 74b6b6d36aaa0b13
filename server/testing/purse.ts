import { msgBag } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../kit/feature';
import { refuse } from '../kit/refuse';
import { roleState, serverState } from '../kit/state';

export const purse = roleState('test purse', () => ({ coins: 1_000_000 }));
export const till = serverState('test till', () => ({ coins: 0 }));

/** A feature for tests of the kit itself: opening gifts moves their number in coins from the purse to the till. */
export const purseFeature = feature({
  requests: [
    answer(msgBag.CSBagGift, (role, { num, selectKey }) => {
      purse(role).coins -= num;
      till(role).coins += num;
      role.push(msgBag.SCBagChange, { items: [{ n: purse(role).coins }] });
      if (purse(role).coins < 0) refuse(ResultCode.NotEnoughItems);
      return { awards: Array.from({ length: selectKey }, () => ({ t: 2, id: 1, n: 1 })) };
    }),
  ],
});
