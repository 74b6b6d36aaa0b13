/*
 * Joins the parts of the cross-server sect war into one feature and answers the query for its
 * present state. The timetable opens and closes a war for each server, and between those moments
 * logins and ticks let it catch up with the clock. All parts work on the war that warOf returns;
 * recordOf turns it into what a client sees.
 */
import { msgJuezhanlingxiao as msg } from '@/generated/messages';
import { serverOf } from '../../gate/servers';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { runsAround, serverDays } from '../../kit/timetable';
import { attackRequests } from '../../war/attack';
import { beginWar, catchUpWithWar, endWar } from '../../war/calendar';
import { cityRequests } from '../../war/city';
import { bossRecord, bossRequests } from '../../war/guardian';
import { guardRequests } from '../../war/guards';
import { hallRequests } from '../../war/hall';
import { islandRecord } from '../../war/islands';
import { raidRecord, raidRequests } from '../../war/raids';
import { warCommand } from '../../war/steps';
import { hallRecord } from '../../war/throne';
import { nameOf, WAR_DAYS, WAR_EVENT, warOf } from '../../war/war';

/**
 * After a day of truce the next war begins, so that latecomers meet one too. Of wars that nobody saw only the last one
 * is fought: one takes a tenth of a second, and a year has seventeen.
 */
const timetable = serverDays(3, WAR_DAYS, WAR_DAYS + 1);

/** The cross-server sect war. */
export default feature({
  requests: [
    answer(msg.CSJuezhanlingxiaoQuery, recordOf),
    ...cityRequests,
    ...raidRequests,
    ...attackRequests,
    ...guardRequests,
    ...bossRequests,
    ...hallRequests,
  ],

  events: () => [
    {
      name: WAR_EVENT,
      when: timetable,
      onOpen(server, run) {
        // A run that is not the latest one due by now is already over; beginWar is told so by its
        // third argument.
        const { latest } = runsAround(timetable, serverOf(server.turn, server.sid)!.openTime, run.openTime);
        beginWar(server, run, run.openTime !== latest?.openTime);
      },
      onClose: endWar,
    },
  ],

  gm: { war: warCommand },

  onLogin: role => catchUpWithWar(role),

  onTick(turn) {
    // The set keeps it to one call for each server, however many of its players are online.
    for (const sid of new Set(turn.onlinePlayers().map(role => role.sid))) catchUpWithWar({ turn, sid });
  },
});

/**
 * Without an open war the reply holds just the lasting facts: whether there ever was a war, the
 * own island and the hall's holder. An empty occupyAttack says no more than that the hall is being
 * fought for.
 */
function recordOf(role: Role) {
  const war = warOf(role);
  const known = {
    isOpened: war.openTime > 0,
    mainSid: nameOf(role, role.sid),
    lingxiaoOccupy: hallRecord(role),
  };
  if (!war.isOpen) return known;
  return {
    ...known,
    isOpen: true,
    endTime: war.endTime,
    islands: war.islands.map(island => islandRecord(role, island)),
    masses: war.raids.map(raid => raidRecord(role, raid)),
    occupyAttack: war.hallFight && {},
    isSignup: war.isSignup,
    isDefned: war.guards.includes(role.uid),
    logs: war.logs,
    bossBriefly: war.boss && bossRecord(war.boss),
    robNum: war.raidsWon,
    beRobSids: war.plundered.map(sid => nameOf(role, sid)),
  };
}
