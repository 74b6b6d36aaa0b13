/*
 * Lets a player fight the bosses of his VIP level alone, with no state of its own: a boss is dead
 * when the counter named by its row has no times left. Winning spends that counter, and the daily
 * reset revives the boss. The list is pushed to the player on a new day and after progress in his
 * VIP level.
 */
import type { VipBossDefine } from '@/config/rows/boss';
import { TaskType } from '@/core/const/TaskType';
import { msgVipboss } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { fight } from '../../battle/fight';
import { fightersOf, monstersOf } from '../../battle/fighters';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { grantReward } from '../../ledger/grant';
import { vipOf } from '../../ledger/level';
import { did } from '../../ledger/progress';
import { spendTimes, timesLeft } from '../../ledger/times';

/** The bosses of a player's VIP level and of the one below, each to be beaten once a day. A lost fight costs nothing. */
export default feature({
  requests: [
    answer(msgVipboss.CSVipbossQuery, role => ({ allBoss: recordsOf(role) })),

    answer(msgVipboss.CSVipbossBattle, (role, { bossId }) => {
      const row = bossesOf(role).find(({ cfgData }) => cfgData.id === bossId) ?? refuse(ResultCode.NotFound);
      const { num, role: monster, power, reward } = row.cfgData;
      // Checked before the fight, since the counter is spent only after a win.
      if (recordOf(role, row).isDead) refuse(ResultCode.NoTimesLeft);
      const boss = monstersOf(role.tables, { monsters: [monster], power, hasBoss: true });
      const { battle, isWon } = fight(role.tables, fightersOf(role), boss);
      if (isWon) {
        spendTimes(role, num);
        did(role, TaskType.VipBossKill);
      }
      // The record is read again after the spending, so a beaten boss is already dead in the
      // answer.
      return { boss: recordOf(role, row), battle, awards: isWon ? grantReward(role, reward) : [] };
    }),
  ],

  // At the end of the turn the counters have been reset too.
  onNewDay: role => role.atEnd(announce),

  onProgress(role, { kind }) {
    if (kind === TaskType.Vip) role.atEnd(announce);
  },
});

/**
 * At VIP 1 this gives the bosses of levels 0 and 1; those of lower levels drop out as the level
 * rises.
 */
function bossesOf(role: Role): VipBossDefine[] {
  return [vipOf(role) - 1, vipOf(role)].flatMap(vip => role.tables.bossContainer.getVipBossList(vip));
}

/**
 * Life hangs on `num` alone, so two rows with the same counter would die together.
 */
function recordOf(role: Role, { cfgData: { id, num } }: VipBossDefine) {
  return { id, isDead: timesLeft(role, num) === 0 };
}

const recordsOf = (role: Role) => bossesOf(role).map(row => recordOf(role, row));

function announce(role: Role): void {
  role.push(msgVipboss.SCVipbossBornNotify, { newBoss: recordsOf(role) });
}
