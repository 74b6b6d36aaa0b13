import { type HeroDefine, HeroKind } from '@/config/rows/hero';
import { MaterialType } from '@/core/const/items';
import { HeroServiceEvents } from '@/core/events/lineup/HeroServiceEvents';
import { OwnedItemService } from '../bag/OwnedItemService';
import { ServiceCenter } from '../ServiceCenter';
import { LEAD_UID, PARTNER_SEATS } from '../seat/seats';
import { candidatesOf, type MixProgress, progressOf } from './recipes';
import { UserHero } from './UserHero';

/** The part of the hero service that knows who is there: on which seat, away on a bounty, or fit for a recipe. */
export abstract class HeroRoster extends OwnedItemService<UserHero> {
  readonly materialType = MaterialType.Hero;
  protected readonly changeEvent = HeroServiceEvents.HeroMaterialUpdate;

  getUserHeroByUid(uid: number | undefined): UserHero | null {
    return this.getUserMaterialByUnique(uid);
  }

  getUserHeroByMaterialId(id: number): UserHero[] {
    return this.getUserMaterials().filter(hero => hero.materialId === id);
  }

  /** The best first, and among equals the oldest. */
  getAllUserHeroList(): number[] {
    return this.#sorted().map(hero => hero.uid);
  }

  getNotMainHeroList(): number[] {
    return this.getAllUserHeroList().filter(uid => uid !== LEAD_UID);
  }

  getUserHerosOffLine(): number[] {
    return this.#unseated().map(hero => hero.uid);
  }

  /** The hero of the first seat that is taken: as a rule the player's own character. */
  getDefaultHero(): UserHero | null {
    return this.getUserHeroByUid(seatedUids()[0]);
  }

  /** The partners, the seated ones first; of every quality when that is 0. */
  getUserHerosByQua(quality = 0): number[] {
    const seated = this.#seated().filter(hero => hero.uid !== LEAD_UID);
    const others = this.#unseated().filter(hero => hero.define.cfgData.stype === HeroKind.Partner);
    return [...seated, ...others]
      .filter(hero => quality === 0 || hero.define.cfgData.qual === quality)
      .map(hero => hero.uid);
  }

  /** Whether a partner has been sent on a bounty, and so can't be given up. */
  isAway(uid: number): boolean {
    return ServiceCenter.taskService.getTaskOnlineHeroUids().includes(uid);
  }

  /** Whether a seat is empty although a partner could take it. */
  isHasPuOnHero(seat: number): boolean {
    if (!PARTNER_SEATS.includes(seat) || ServiceCenter.battleListService.isHaveHeroBySeatId(seat))
      return false;
    return this.#seatable().length > 0;
  }

  /** Whether a better partner could take a seat over. */
  isChangeHero(seat: number): boolean {
    const hero = this.getUserHeroByUid(ServiceCenter.battleListService.getHeroUid(seat));
    if (!hero || !PARTNER_SEATS.includes(seat)) return false;
    const { qual, star } = hero.define.cfgData;
    return this.#seatable().some(
      ({ define: { cfgData } }) => (cfgData.qual - qual || cfgData.star - star) > 0,
    );
  }

  /** The candidates of each entry of a form's recipe; `uid` is the hero to awaken, and absent for a merge. */
  getMixCostUids(id: number, uid?: number): number[][] {
    return candidatesOf(recipeOf(id), this.#sorted(), seatedUids(), uid);
  }

  getMixCostProgress(id: number, uid?: number): MixProgress {
    const recipe = recipeOf(id);
    return progressOf(recipe, candidatesOf(recipe, this.#present(), seatedUids(), uid));
  }

  isMixCostOk(id: number, uid?: number): boolean {
    const { min, max } = this.getMixCostProgress(id, uid);
    return min >= max;
  }

  /** The forms that merge into a quality, or into any when that is 0: complete recipes first, then begun ones. */
  getAllMergeHeros(quality = 0): number[] {
    const [owned, seated] = [this.#present(), seatedUids()];
    const readiness = ({ recipe }: HeroDefine) => {
      const { min, max } = progressOf(recipe, candidatesOf(recipe, owned, seated));
      return min >= max ? 2 : Math.sign(min);
    };
    return ServiceCenter.cfgService.materialContainer
      .getAllHeroDefines()
      .filter(form => form.canMerge && (quality === 0 || form.nextForm?.cfgData.qual === quality))
      .map(form => ({ form, readiness: readiness(form) }))
      .sort((a, b) => b.readiness - a.readiness || bySort(a.form, b.form))
      .map(({ form }) => form.cfgData.id);
  }

  isCheckHeTi(): boolean {
    // Every recipe begins with the form itself, so only those of owned forms can be complete.
    const forms = new Set(this.getUserMaterials().map(hero => hero.define));
    return [...forms].some(form => form.canMerge && this.isMixCostOk(form.cfgData.id));
  }

  isCheckAwake(uid: number | undefined): boolean {
    const hero = this.getUserHeroByUid(uid);
    return !!hero?.define.canAwaken && this.isMixCostOk(hero.materialId, uid);
  }

  protected createItem(): UserHero {
    return new UserHero();
  }

  #sorted(): UserHero[] {
    return this.getUserMaterials().sort((a, b) => bySort(a.define, b.define));
  }

  /** Those who are away on bounties can't be given up. */
  #present(): UserHero[] {
    const away = ServiceCenter.taskService.getTaskOnlineHeroUids();
    return this.#sorted().filter(({ uid }) => !away.includes(uid));
  }

  #seated(): UserHero[] {
    return seatedUids().flatMap(uid => this.getUserHeroByUid(uid) ?? []);
  }

  #unseated(): UserHero[] {
    const seated = seatedUids();
    return this.#sorted().filter(hero => !seated.includes(hero.uid));
  }

  /** Only one of a family may be seated. */
  #seatable(): UserHero[] {
    const families = this.#seated().map(hero => hero.same);
    return this.getUserMaterials().filter(hero => !families.includes(hero.same));
  }
}

function seatedUids(): number[] {
  return ServiceCenter.battleListService.getOnlineHeros();
}

function recipeOf(id: number): HeroDefine['recipe'] {
  return ServiceCenter.cfgService.materialContainer.getHeroDefine(id)?.recipe ?? [];
}

function bySort(a: HeroDefine, b: HeroDefine): number {
  return (b.cfgData.sort ?? 0) - (a.cfgData.sort ?? 0);
}
