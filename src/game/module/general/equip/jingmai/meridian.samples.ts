/*
 * Describes sample openings of the meridians window and the art skill window, each with its
 * arguments and the console commands to run first. Most build on a server some days old, and the
 * top samples also fetch the seat anew.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { daysLater } from '@/game/view/daysLater';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { msgSeat } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ServiceCenter } from '@/services/ServiceCenter';

const { General } = LocationIds;

/** The mental arts open on the server's fourth day. */
const late = <Args>(args: Args) => daysLater(3, args);

/** The console tells the client of nothing that it changes. */
const atTheTop = <Args>(args: Args) => ({
  gm: [...late(args).gm, 'meridians 200'],
  async args() {
    // A failed query becomes undefined, and the window then opens with the seat as the client
    // already knows it.
    const reply = await NetManager.asyncRequest(msgSeat.CSSeatQuery).catch(() => undefined);
    if (reply) ServiceCenter.battleListService.applySeat(reply.data.seats[0]);
    return late(args).args();
  },
});

export default {
  [General.GeneralMeridiansView]: {
    grown: late({}),
    bare: { as: 'new', args: () => ({}) },
    top: atTheTop({}),
  },
  [General.GeneralXinfaSkillView]: {
    active: late({ seatId: 0, xinfaId: 1 }),
    locked: late({ seatId: 0, xinfaId: 6 }),
    top: atTheTop({ seatId: 0, xinfaId: 1 }),
  },
} satisfies WindowSamples;
