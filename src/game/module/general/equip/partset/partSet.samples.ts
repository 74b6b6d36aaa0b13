import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';

const { General } = LocationIds;

const none = () => ({});
const onSeat = (id: number) => () => ({ id });
const THREE_WEEKS = 21 * 24 * 3600 * 1000;

/** The leiming set opens three weeks after the server, and the client's clock follows only at a login. */
const late = {
  gm: ['time +21d'],
  args() {
    ServiceCenter.playerService.userInfo.serverOpenTime -= THREE_WEEKS;
    return {};
  },
};

export default {
  [General.GeneralLxEquipMainView]: { grown: none, bare: { as: 'lv30', args: none } },
  [General.GeneralLmEquipMainView]: { grown: late },
  [General.GeneralLxEquipSuitView]: { complete: onSeat(0), bare: onSeat(1) },
  [General.GeneralLmEquipSuitView]: { begun: onSeat(0) },
  [General.GeneralLxSkillInfo]: {
    active: () => ({ id: 9006002, visib: true }),
    top: () => ({ id: 9007015, visib: true }),
    asleep: () => ({ id: 9007001, visib: false }),
  },
} satisfies WindowSamples;
