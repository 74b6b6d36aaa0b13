/*
 * Turns the id of a hero, pet, mount or piece of attire into a skeleton and plays it on the body
 * clip. The update methods differ in where they look the id up, and all of them end in #show,
 * which sets the part, its action and its scale. A lookup that finds nothing passes undefined down
 * the same path.
 */
import { showSkeleton } from '@/config/rows/paths';
import { MountLookType } from '@/core/const/adventure/map';
import { node, Script } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { showPart } from '@/game/avatar/showPart';
import { ServiceCenter } from '@/services/ServiceCenter';

interface Creature {
  cfgData: { scale: number };
  getShowAvatarRes(): string;
  getShowAvatarAciton(): string;
}

/** One thing on show by itself: a hero, a pet, a mount or a piece of attire. An unknown id shows nothing. */
export class SystemRankShowPrefabScript extends Script {
  boxMountBody = node(MovieClipScript);
  boxMountHead = node(MovieClipScript);

  updateHero(heroId: number | undefined): void {
    this.#showCreature(ServiceCenter.cfgService.materialContainer.getHeroDefine(heroId));
  }

  updatePet(petId: number | undefined): void {
    this.#showCreature(ServiceCenter.cfgService.materialContainer.getPetInfoById(petId));
  }

  updateMount(skinId: number | undefined): void {
    const mount = looks().getMountSkinDefine(skinId);
    this.#show(mount?.showBodyRes);
    // Comes after #show, which empties the head clip; the other way round the head would be lost
    // at once.
    if (mount?.cfgData.avatarType === MountLookType.HeadBody) showPart(this.boxMountHead, mount.showHeadRes);
  }

  updateWing(skinId: number | undefined): void {
    this.#show(looks().getWingSkinDefine(skinId)?.showRes);
  }

  updateSprite(spiritId: number | undefined): void {
    this.#show(ServiceCenter.cfgService.spiritContainer.getSpiritById(spiritId)?.showAvatar);
  }

  /** As it is held. */
  updateWeapon(weaponId: number): void {
    const weapon = looks().getUserWeaponDefine(weaponId);
    this.#show(weapon && showSkeleton(`weapon_${weapon.cfgData.res}`));
  }

  /** As it floats by itself. */
  updateShowWeapon(weaponId: number): void {
    // Undefined both for an unknown id and for a weapon without such a look, so one test covers
    // the two.
    const show = looks().getUserWeaponDefine(weaponId)?.cfgData.show;
    this.#show(show === undefined ? undefined : showSkeleton(show));
  }

  updateClothes(clothesId: number): void {
    const clothes = looks().getUserClothesDefine(clothesId);
    this.#show(clothes && showSkeleton(clothes.cfgData.res));
  }

  /**
   * For a missing creature the action and scale are undefined too, and the defaults of #show,
   * 'stand' and 1, take over.
   */
  #showCreature(creature: Creature | undefined): void {
    this.#show(creature?.getShowAvatarRes(), creature?.getShowAvatarAciton(), creature?.cfgData.scale);
  }

  #show(skeleton: string | undefined, action = 'stand', scale = 1): void {
    // Clears the head that an earlier mount may have left, as the other kinds use the body alone.
    showPart(this.boxMountHead, undefined);
    showPart(this.boxMountBody, skeleton);
    this.boxMountBody.changeAction(action);
    this.boxMountBody.node.scale.set(scale);
  }
}

/**
 * A function, so the container is looked up at each call and not while the module loads.
 */
const looks = () => ServiceCenter.cfgService.userContainer;
