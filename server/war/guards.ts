/** The guards of the own island, and the raids that they have to beat off. */
import { WarLog, WarRefusal } from '@/core/const/sect/jzlx';
import { msgJuezhanlingxiao as msg } from '@/generated/messages';
import { answer } from '../kit/feature';
import { pick } from '../kit/random';
import { refuse } from '../kit/refuse';
import { guardsOf, islandChanged, islandOf, plunder, powerOfAll, rivalsOf } from './islands';
import { championOf, enthrone, hallRecord } from './throne';
import { type Moment, nameOf, note, requireWar, requireWarrior, tellAll, warOf } from './war';

/** Raiders bring between these shares of their island's power. Equals win now and then, so every guard counts. */
const LUCK = { least: 0.7, most: 1.08 };

export const guardRequests = [
  answer(msg.CSJuezhanlingxiaoMassDefend, role => {
    const { guards } = requireWarrior(role);
    if (islandOf(role).holders.length === 0) refuse(WarRefusal.NoCityHeld);
    if (!guards.includes(role.uid)) guards.push(role.uid);
    islandChanged(role, islandOf(role));
  }),

  answer(msg.CSJuezhanlingxiaoQueryDefend, role => {
    requireWar(role);
    return { uids: guardsOf(role, islandOf(role)).map(({ uid }) => uid) };
  }),
];

/** Another server raids the own island; if it breaks through, it takes the hall too. */
export function beRaided(at: Moment): void {
  const war = warOf(at);
  const own = islandOf(at);
  const raider = pick(rivalsOf(at));
  if (own.holders.length === 0 || war.plundered.includes(at.sid)) return;
  const might = powerOfAll(guardsOf(at, raider)) * (LUCK.least + Math.random() * (LUCK.most - LUCK.least));
  const share = might / powerOfAll(guardsOf(at, own));
  const holdsHall = war.hall?.sid === at.sid;
  if (share < 1) {
    if (holdsHall) war.progress[raider.sid] = Math.floor(100 * share);
    note(at, WarLog.RaidRepelled, nameOf(at, raider.sid));
    return;
  }
  note(at, WarLog.Plundered, nameOf(at, raider.sid), plunder(at, raider, own));
  if (!holdsHall) return;
  war.progress[at.sid] = 0;
  enthrone(at, championOf(at, raider.sid));
  tellAll(at, msg.SCJuezhanlingxiaoOccupyChange, { lingxiaoOccupy: hallRecord(at) });
}
