/*
 * Ties the red dots of the hero windows to the questions that light them and to the events after
 * which they may have changed. The checks keep no state: they ask the hero, player and lineup
 * services anew whenever they run.
 */
import { TaskServiceEventNames } from '@/core/events/adventure/TaskServiceEventNames';
import { HeroServiceEvents } from '@/core/events/lineup/HeroServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';
import { PARTNER_SEATS, vipOfSeat } from '../seat/seats';

function canImproveSeat(seat: number): boolean {
  const { heroService, playerService } = ServiceCenter;
  const isOpen = vipOfSeat(seat) <= playerService.userInfo.vip;
  // The VIP level matters just for filling an empty seat. A seated partner can be replaced
  // regardless, and the two questions exclude each other, since one needs the seat empty and the
  // other needs it taken.
  return (isOpen && heroService.isHasPuOnHero(seat)) || heroService.isChangeHero(seat);
}

function canAwakenAny(): boolean {
  const { heroService } = ServiceCenter;
  // The player's own character isn't in this list.
  return heroService.getUserHerosByQua(0).some(uid => heroService.isCheckAwake(uid));
}

function canRaiseCurrentPartner(): boolean {
  const seat = ServiceCenter.battleListService.currentListIndex;
  // Seat 0 never lights these dots.
  return seat !== 0 && ServiceCenter.playerService.checkUpgradeViewRed(seat);
}

const source = 'heroService';
const kind = RedBallChangeType.HeroChanged;

declareRedDots({
  checks: {
    100240: canRaiseCurrentPartner,
    100241: canRaiseCurrentPartner,
    100501: () => ServiceCenter.heroService.isCheckHeTi(),
    100502: () => ServiceCenter.heroService.isCheckAwake(ServiceCenter.heroService.getAwakeHeroId()),
    // One seat that can be improved is enough.
    100503: () => PARTNER_SEATS.some(canImproveSeat),
    100504: canAwakenAny,
    100511: () => ServiceCenter.heroService.isCheckJibanRed(1),
    100512: () => ServiceCenter.heroService.isCheckJibanRed(2),
  },
  changes: [
    { source, event: HeroServiceEvents.HeroMaterialUpdate, kind },
    { source, event: HeroServiceEvents.HeroJibanActiviteEvent, kind },
    // A party that leaves or comes back changes who can be given up.
    { source: 'taskService', event: TaskServiceEventNames.OfferTaskChange, kind },
  ],
});
