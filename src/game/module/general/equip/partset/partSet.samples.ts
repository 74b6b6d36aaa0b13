/*
 * Names the cases in which the windows of the two part sets can be opened as samples, with the
 * arguments for each.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { daysLater } from '@/game/view/daysLater';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { General } = LocationIds;

const none = () => ({});
/**
 * Gives back a function and not the arguments themselves, so a new object is made at each call.
 */
const onSeat = (id: number) => () => ({ id });

export default {
  [General.GeneralLxEquipMainView]: { grown: none, bare: { as: 'lv30', args: none } },
  [General.GeneralLmEquipMainView]: { grown: daysLater(21, {}) },
  [General.GeneralLxEquipSuitView]: { complete: onSeat(0), bare: onSeat(1) },
  [General.GeneralLmEquipSuitView]: { begun: onSeat(0) },
  [General.GeneralLxSkillInfo]: {
    active: () => ({ id: 9006002, visib: true }),
    top: () => ({ id: 9007015, visib: true }),
    asleep: () => ({ id: 9007001, visib: false }),
  },
} satisfies WindowSamples;
