/*
 * Lets a role fight for materials in copies and sweep those it has won before. Battle and Saodang
 * both go through openCopy, which finds the copy and checks its gate, and through reap, which
 * takes the try and gives the reward. passIds is the one state kept here: a won battle adds to it
 * and a sweep asks for it.
 */
import type { DailyDungeonDefine } from '@/config/rows/copy';
import { ResourceId } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { msgDailydungeon } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { fight } from '../../battle/fight';
import { fightersOf, monstersOf } from '../../battle/fighters';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { requireFunction } from '../../ledger/functions';
import { grantReward, resource } from '../../ledger/grant';
import { pay } from '../../ledger/pay';
import { did } from '../../ledger/progress';
import { counterOf, spendTimes, timesLeft } from '../../ledger/times';

const PREPARED = { new: [], lv30: [1], rich: [1, 2, 3, 4] };

const copies = roleState('materialCopy', () => ({ passIds: [] as number[] }));

/** The material copies: won once, swept ever after. A lost fight costs nothing. */
export default feature({
  requests: [
    answer(msgDailydungeon.CSDailydungeonQuery, role => copies(role)),

    answer(msgDailydungeon.CSDailydungeonBattle, (role, { id }) => {
      const copy = openCopy(role, id);
      const { passIds } = copies(role);
      // Looked at before the fight because the try itself is taken afterwards, by reap, and just
      // for a win. No free try and two paid ones left is enough.
      if (timesLeft(role, copy.cfgData.free) + timesLeft(role, copy.cfgData.pay) === 0)
        refuse(ResultCode.NoTimesLeft);
      const foes = monstersOf(role.tables, { ...copy.cfgData, hasBoss: true });
      const { battle, isWon } = fight(role.tables, fightersOf(role), foes);
      // A copy may be fought again after it is won, so the id is kept from being listed twice.
      if (isWon && !passIds.includes(id)) passIds.push(id);
      return { passIds, battle, awards: isWon ? reap(role, copy) : [] };
    }),

    answer(msgDailydungeon.CSDailydungeonSaodang, (role, { id }) => {
      const copy = openCopy(role, id);
      if (!copies(role).passIds.includes(id)) refuse(ResultCode.ConditionNotMet);
      return { awards: reap(role, copy) };
    }),
  ],

  onPrepare(role, account) {
    // A copy of the list, since Battle pushes into passIds and would otherwise change PREPARED for
    // later accounts.
    copies(role).passIds = [...PREPARED[account]];
  },
});

function openCopy(role: Role, id: number): DailyDungeonDefine {
  const copy = role.tables.copyContainer.getDailyDungeonDefine(id) ?? refuse(ResultCode.NotFound);
  requireFunction(role, copy.cfgData.funopen);
  return copy;
}

/** Takes the free try or else a paid one, and gives the reward. */
function reap(role: Role, copy: DailyDungeonDefine) {
  const { free, pay: paid, reward } = copy.cfgData;
  if (timesLeft(role, free) > 0) {
    spendTimes(role, free);
  } else {
    // Read ahead of spendTimes, so the price goes by the counter as it stood before this try.
    const price = copy.getCost(counterOf(role, paid).num);
    spendTimes(role, paid);
    pay(role, [resource(ResourceId.Gold, price)]);
  }
  did(role, TaskType.MaterialCopy);
  return grantReward(role, reward);
}
