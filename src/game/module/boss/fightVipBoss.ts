/*
 * Asks the boss service for a battle and, once the answer arrives, takes the boss window away and
 * shows the fight in its place. When the fight ends, the player is led back to where it began.
 */
import { BossType, VAULT_MAP } from '@/core/const/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/neighbours';
import { ServiceCenter } from '@/services/ServiceCenter';
import { showFight } from '../battle/showFight';

const { Boss, MainCity } = LocationIds;

/** The fight outlives the window, so the main screen owns it. A win leads back into the window. */
export function fightVipBoss(bossId: number): void {
  ServiceCenter.bossService.vipbossBattle(bossId, ({ battle, awards }) => {
    const locations = LocationUtil.shared;
    const owner = mainScreen();
    // Read before the fight takes over the screen. From the city, the city map is switched to
    // first and a win reopens the window afterwards; elsewhere a win reopens it directly.
    const isInCity = locations.isLoctionOpen(MainCity.MainCityMapView);
    const onOver = (isWon: boolean) => {
      const reopen = () => isWon && locations.showLocationView(Boss.BossMainView, { tab: BossType.VipBoss });
      if (isInCity) locations.switchMapUI(MainCity.MainCityMapView, undefined, reopen);
      else reopen();
    };
    locations.removeLocationView(Boss.BossMainView);
    if (owner) showFight(owner, { battle, awards, map: VAULT_MAP, onOver });
  });
}
