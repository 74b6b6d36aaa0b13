/*
 * Gives the windows one face for two kinds of wearer, a hero's seat and the pets, and sends each
 * read or action to the service in charge of that kind. It holds nothing but the kind and the
 * seat; patterns, totals, power and face are worked out anew on each access, so an instance
 * doesn't go stale.
 */
import { powerOf } from '@/config/rows/properties';
import { patternTotals } from '@/services/pattern/patternRules';
import type { UserPattern } from '@/services/pattern/UserPattern';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { Face } from '../HeroFaceScript';

export enum UserOrPet {
  User = 1,
  Pet = 2,
}

/** A seat's hero or the pets, as the pattern windows see them. */
export class PatternWearer {
  /**
   * An omitted or undefined seat becomes 0. For the pets the seat is never read.
   */
  constructor(
    readonly userOrPet: UserOrPet,
    readonly seat = 0,
  ) {}

  /** By slot. */
  get worn(): UserPattern[] {
    const { battleListService, petService, patternService } = ServiceCenter;
    const uids = this.#isPet
      ? petService.getPatternUids()
      : battleListService.getFighterInfoByIndex(this.seat)?.patternUids;
    // A seat without a fighter gives an empty list, and a uid the pattern service doesn't know is
    // dropped, so the result can be shorter than the uid list.
    return uids?.flatMap(uid => patternService.getPatternByUid(uid) ?? []) ?? [];
  }

  get totals() {
    return patternTotals(ServiceCenter.cfgService.materialContainer, this.worn);
  }

  /** The world's own formula: its figure comes only with a change of patterns, and is stale after a strengthening. */
  get power(): number {
    return powerOf(this.totals);
  }

  get face(): Face {
    const { battleListService, heroService, petService } = ServiceCenter;
    const bearer = this.#isPet
      ? petService.getUserPetByUid(petService.getPutOnPetUid())
      : heroService.getUserHeroByUid(battleListService.getHeroUid(this.seat));
    // With no hero or pet found, both pictures are undefined.
    return { icon: bearer?.iconPath, frame: bearer?.qualityIconPath };
  }

  putOn(uid: number): Promise<unknown> {
    const { battleListService, petService } = ServiceCenter;
    return this.#isPet ? petService.petPatternPuton(uid) : battleListService.putOnPattern(this.seat, uid);
  }

  takeOff(uid: number): Promise<unknown> {
    const { battleListService, petService } = ServiceCenter;
    return this.#isPet ? petService.petPatternTakeoff(uid) : battleListService.takeOffPattern(this.seat, uid);
  }

  get #isPet(): boolean {
    return this.userOrPet === UserOrPet.Pet;
  }
}
