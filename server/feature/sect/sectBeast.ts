/*
 * Answers the requests to list, activate, feed and post a sect's beasts, and adds the guard
 * beast's level row and skill to a member's lineup. The beasts belong to the sect, while the
 * fruits come out of the asking member's own stock and earn that member devotion. Beasts are named
 * by id and looked up in the asker's sect, so one of another sect is simply not found.
 */
import { GameConst } from '@/core/const/GameConst';
import { MaterialType } from '@/core/const/items';
import { SectFunction } from '@/core/const/sect/sect';
import { msgSect } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { requireFunction } from '../../ledger/functions';
import { countOf, pay } from '../../ledger/pay';
import { addLineupShare } from '../../ledger/power';
import { addDevote, requireSect, sectOf } from '../../ledger/sect/sects';
import { activateBeast, feedBeast, guardOf, levelRowOf, putOnGuard } from '../../sects/beasts';
import type { Beast } from '../../sects/register';

addLineupShare({
  gains(role) {
    const guard = guardOf(sectOf(role));
    return guard ? [levelRowOf(role.turn, guard)] : [];
  },
  skills(role) {
    const row = role.tables.sectContainer.getSectBeastDefine(sectOf(role)?.guardId);
    return row && [row.cfgData.skill];
  },
});

/** The beasts of a sect: the one on guard strengthens every member. */
export default feature({
  requests: [
    answer(msgSect.CSSectbeastQuery, role => {
      const { beasts, guardId } = requireSect(role);
      return { beasts, putonBeastId: guardId };
    }),

    answer(msgSect.CSSectbeastActivate, (role, { beastId }) => {
      const sect = requireSect(role, 'beast');
      requireFunction(role, SectFunction.Beasts);
      return { beast: activateBeast(role.turn, sect, beastId) };
    }),

    answer(msgSect.CSSectbeastUpgrade, (role, { beastId }) => {
      const beast = askedBeast(role, beastId);
      // An exp of 0 in the level row marks the top. This is a function because feeding moves the
      // beast on, and the loop below has to look at its new row.
      const isAtTop = () => levelRowOf(role.turn, beast).exp === 0;
      if (isAtTop()) refuse(ResultCode.AtTheLimit);
      // Integer-like keys are listed in ascending order, so the fruits with the lowest ids are
      // eaten first.
      const fruits = Object.keys(GameConst.crops_beast_exp).map(id => ({
        t: MaterialType.Props,
        id: Number(id),
        n: 1,
      }));
      if (fruits.every(fruit => countOf(role, fruit) === 0)) refuse(ResultCode.NotEnoughItems);
      for (const fruit of fruits) {
        const exp = GameConst.crops_beast_exp[fruit.id];
        // Level by level, so that none is taken for a beast that has reached the top.
        while (!isAtTop() && countOf(role, fruit) > 0) {
          // Rounded up so that the last fruit completes the level: with 250 lacking and 100 a
          // fruit, 3 are taken, or fewer if the role holds fewer.
          const lacking = levelRowOf(role.turn, beast).exp - beast.exp;
          const given = Math.min(countOf(role, fruit), Math.ceil(lacking / exp));
          pay(role, [fruit], given);
          feedBeast(role.turn, requireSect(role), beast, given * exp);
          addDevote(role, given * GameConst.crops_beast_contribute[fruit.id]);
        }
      }
      return { beast };
    }),

    answer(msgSect.CSSectbeastPuton, (role, { beastId }) => {
      putOnGuard(role.turn, requireSect(role, 'beast'), askedBeast(role, beastId));
      return { putonBeastId: beastId };
    }),
  ],
});

function askedBeast(role: Role, beastId: number): Beast {
  return requireSect(role).beasts.find(({ id }) => id === beastId) ?? refuse(ResultCode.NotFound);
}
