/** Who holds the Lingxiao hall, and what that brings. */

import { TitleId } from '@/core/const/lineup/attire';
import { WarLine, WarLog, WarMail, WarReward } from '@/core/const/sect/jzlx';
import type { Server } from '../kit/state';
import { rewardItems } from '../ledger/grant';
import { giveTitle } from '../ledger/lineup/titles';
import { membersOf, type Sect, sectsOn } from '../ledger/sect/sects';
import { sendMail } from '../ledger/social/mail';
import { masterOf } from '../sects/register';
import { holderOf, type Moment, nameOf, note, proclaim, warOf } from './war';

export function hallRecord(server: Server) {
  const { hall } = warOf(server);
  return hall && { ...hall, sid: nameOf(server, hall.sid) };
}

/** The strongest sect of another server. */
export const championOf = ({ turn }: Server, sid: string) => sectsOn({ turn, sid })[0];

/** The caller tells the players, since the notice depends on how the hall was won. */
export function enthrone(at: Moment, sect: Sect): void {
  const war = warOf(at);
  const master = at.turn.role(masterOf(sect)?.uid ?? '');
  war.hall = { ...holderOf(sect), sid: sect.sid };
  war.progress[sect.sid] = 100;
  proclaim(at, WarLine.HallTaken, [nameOf(at, sect.sid), sect.name]);
  if (sect.sid !== at.sid) return;
  note(at, WarLog.HallTaken, sect.name, master?.nick ?? '');
  if (master) giveTitle(master, TitleId.LordOfLingxiao);
}

/** At the war's end; the master's title then runs anew. */
export function rewardVictors(server: Server): void {
  const sect = sectsOn(server).find(({ uid }) => uid === warOf(server).hall?.sectUid);
  if (!sect) return;
  for (const member of membersOf(server.turn, sect)) {
    sendMail(member, {
      id: WarMail.Victory,
      params: [sect.name],
      awards: rewardItems(member, WarReward.Victory),
    });
    if (member.uid === masterOf(sect)?.uid) giveTitle(member, TitleId.LordOfLingxiao);
  }
}
