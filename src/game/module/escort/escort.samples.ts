/*
 * Gives the escort windows sample arguments, with the commands that bring about the state to be
 * shown. Samples build on idle or robbed by spreading them and replacing what differs.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import type { EscortInfo } from '@/services/escort/EscortInfo';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Sect } = LocationIds;
const OPEN = 'activity 10401';

/** Asks for the road first, as the entrance does. */
const asked =
  <Args>(argsOf: (info: EscortInfo) => Args) =>
  async () => {
    // The query must have come back before argsOf runs, as the arguments are read from the info it
    // fills.
    await ServiceCenter.escortService.escortQuery();
    return argsOf(ServiceCenter.escortService.getEscortInfo());
  };

const idle = { gm: [OPEN], args: asked(() => ({})) };
/**
 * This gm replaces the spread one as a whole, so OPEN has to be named again.
 */
const robbed = { ...idle, as: 'lv30', gm: [OPEN, 'escort 3 600 1'] } as const;

export default {
  [Sect.EscortMainView]: { robbed, arrived: { ...idle, gm: [OPEN, 'escort 5 0'] } },
  [Sect.EscortUpgradeView]: { idle },
  [Sect.EscortCarListView]: { idle },
  [Sect.EscortCarInfoView]: {
    idle: { ...idle, args: asked(info => ({ uid: info.getCarInfos()[0]?.uid })) },
    refused: () => ({ uid: '0' }),
  },
  [Sect.EscortLogView]: { robbed, empty: idle },
  [Sect.EscortHelpView]: { robbed: { ...robbed, args: asked(info => ({ logInfo: info.getLogs()[0] })) } },
  [Sect.EscortBattleFailView]: {
    robbed: { ...robbed, args: asked(info => ({ rivalUid: info.getLogs()[0]?.uid })) },
    alone: () => ({}),
  },
} satisfies WindowSamples;
