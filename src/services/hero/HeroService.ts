import { MaterialType } from '@/core/const/items';
import { HeroServiceEvents } from '@/core/events/HeroServiceEvents';
import { msgHero } from '@/generated/messages';
import { OwnedItemService } from '../bag/OwnedItemService';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { UserHero } from './UserHero';

/** The player's own character (uid 0) and the partners, with talents and bonds. */
export class HeroService extends OwnedItemService<UserHero> {
  readonly materialType = MaterialType.Hero;
  protected readonly changeEvent = HeroServiceEvents.HeroMaterialUpdate;
  readonly #growth = this.perLogin(() => ({
    talentDict: {} as Readonly<Record<number, number>>,
    jibanIds: [] as readonly number[],
  }));

  override init(): void {
    super.init();
    this.onNotice('SCHeroChange', ({ heros }) => this.update(heros));
    this.startQuery(msgHero.CSHeroQuery, {}, reply => {
      this.#growth.talentDict = reply.talentDict;
      this.#growth.jibanIds = reply.jibanIds;
      this.fill(reply.heros);
    });
  }

  getUserHeroByUid(uid: number | undefined): UserHero | null {
    return this.getUserMaterialByUnique(uid);
  }

  /** The hero of the first seat that is taken: as a rule the player's own character. */
  getDefaultHero(): UserHero | null {
    return this.getUserHeroByUid(ServiceCenter.battleListService.getOnlineHeros()[0]);
  }

  /** The level of a talent; 0 when it was never raised. */
  getUserHeroTalentDict(talentId: number): number {
    return this.#growth.talentDict[talentId] ?? 0;
  }

  getJibanIds(): readonly number[] {
    return this.#growth.jibanIds;
  }

  protected createItem(): UserHero {
    return new UserHero();
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    heroService: HeroService;
  }
}
registerService('heroService', HeroService, { place: 9, priority: 8 });
