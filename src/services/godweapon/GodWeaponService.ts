/*
 * Mirrors the player's god weapons as the server last reported them, sends the upgrade requests
 * and judges whether an upgrade is within reach. Both upgrade replies carry a whole weapon, which
 * goes through updateWeapon into the record before the event is dispatched, so listeners read the
 * new state. The two checks change nothing: they join the record with the rows of godWeaponRows
 * and the materials held.
 */
import { GodWeaponEventNames as Events } from '@/core/events/lineup/GodWeaponEventNames';
import { msgShenbing } from '@/generated/messages';
import { MaterialUtil } from '../bag/MaterialUtil';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { godWeaponRows } from './rules';

/** The three god weapons, and which of them their window showed last. */
export class GodWeaponService extends ServiceBase {
  readonly #record = this.startRecord(msgShenbing.CSShenbingQuery);
  readonly #window = this.perLogin((): { tab?: number } => ({}));

  getAllWeapons(): readonly msgShenbing.Shenbing[] {
    return this.#record.value.shenbings;
  }

  getWeapon(id: number): msgShenbing.Shenbing | undefined {
    return this.getAllWeapons().find(weapon => weapon.id === id);
  }

  updateWeapon(weapon: msgShenbing.Shenbing): void {
    // Builds a new list with the weapon in the place of the one that has its id. An id that is not
    // in the list changes nothing, so this cannot add a weapon.
    this.#record.value.shenbings = this.getAllWeapons().map(other =>
      other.id === weapon.id ? weapon : other,
    );
  }

  setTabSelect(tab: number): void {
    this.#window.tab = tab;
  }

  /**
   * Undefined until a tab has been set; callers choose their own default.
   */
  getTabSelect(): number | undefined {
    return this.#window.tab;
  }

  weaponUpgrade(shenbingId: number, firstItemId: number) {
    const keep = ({ shenbing }: msgShenbing.SCShenbingUpgrade) => {
      // Must be read before updateWeapon, which overwrites the level compared here. A record at 4
      // and a reply at 5 give true, 4 and 4 give false.
      const hasRisen = shenbing.level > (this.getWeapon(shenbingId)?.level ?? 0);
      this.updateWeapon(shenbing);
      this.dispatchEvent(Events.WeaponUpgrade, hasRisen);
    };
    return this.ask(msgShenbing.CSShenbingUpgrade, { shenbingId, firstItemId }, keep, [
      'god weapon',
      shenbingId,
    ]);
  }

  skillUpgrade(shenbingId: number, skillPlace: number) {
    return this.ask(msgShenbing.CSShenbingSkillUpgrade, { shenbingId, skillPlace }, ({ shenbing }) => {
      this.updateWeapon(shenbing);
      this.dispatchEvent(Events.SkillUpgrade);
    });
  }

  /** 0 for a skill that is not learnt. */
  getSkillLevel(id: number, place: number): number {
    return this.getWeapon(id)?.skillLevelDict[place] ?? 0;
  }

  checkUpgradeBtnRed(id: number): boolean {
    const weapon = this.getWeapon(id);
    const { level, fodder } = godWeaponRows(ServiceCenter.cfgService, id);
    // Weapon 2 at level 9 looks for the row "2-10"; without a next row there is no dot, whatever
    // is held. One piece of any fodder kind is enough.
    return (
      !!weapon && !!level(weapon.level + 1) && fodder.some(item => MaterialUtil.getMeterialCount(item) > 0)
    );
  }

  checkSkillItem(id: number, place: number): boolean {
    // A skill not yet learnt counts as level 0, so place 3 of weapon 2 asks for the row "2-3-1".
    const next = godWeaponRows(ServiceCenter.cfgService, id).skill(place, this.getSkillLevel(id, place) + 1);
    return (
      !!next && (this.getWeapon(id)?.level ?? 0) >= next.unlock && MaterialUtil.hasMaterialCount(next.cost)
    );
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    godWeaponService: GodWeaponService;
  }
}
registerService('godWeaponService', GodWeaponService, { place: 40 });
