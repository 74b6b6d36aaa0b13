/*
 * Builds the large figure of a player from separate clips for clothes, mount, wing, weapon and
 * spirit. A whole player can be passed in or fetched by uid; either way the parts are drawn by the
 * same update methods that callers may use singly. The remembered player links them: whether that
 * player has a mount changes the skeleton of the clothes and the place of wing, weapon and spirit.
 * A hero is drawn in the clothes clip alone.
 */
import { showSkeleton } from '@/config/rows/paths';
import { MountLookType } from '@/core/const/adventure/map';
import { Gender } from '@/core/const/login';
import { node, Script } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { showPart } from '@/game/avatar/showPart';
import type { PlayerFlags, PlayerInfo } from '@/services/player/PlayerInfo';
import { ServiceCenter } from '@/services/ServiceCenter';

/** What must be known of a player to show the figure. */
export const LOOKS: PlayerFlags = {
  spirit: true,
  weaponSkin: true,
  mount: true,
  wing: true,
  title: true,
  armourSkin: true,
  leadid: true,
};

const RIDER_WING_Y = -50;
const RIDER_WEAPON = { y: -40, womanX: -10 };
const SPIRIT = { x: -100, y: -160, riderY: -200, scale: 0.6 };

/**
 * The large figure of windows: a whole player, a hero, or single parts to try on.
 * A part's `riding` places it as on a rider, for a player who has no mount yet.
 */
export class CommonPlayerShowPrefabScript extends Script {
  boxWing = node(MovieClipScript);
  boxMountBody = node(MovieClipScript);
  boxClothesBody = node(MovieClipScript);
  boxMountHead = node(MovieClipScript);
  boxWeapon = node(MovieClipScript);
  boxSprite = node(MovieClipScript);
  boxTitle = node(MovieClipScript);

  #player: PlayerInfo | undefined;
  /** Whose answer is waited for; none once something else has been shown. */
  #askedUid: string | undefined;
  /**
   * Set on disable, so that an answer coming later draws nothing.
   */
  #closed = false;

  override onDisable(): void {
    this.#closed = true;
  }

  /** Asks the server afresh; `shown` runs when the figure is set. */
  updatePlayerByUid(uid: string, shown?: () => void): void {
    this.#askedUid = uid;
    // An answer is dropped if it is empty, if the figure is gone or was disabled, or if another
    // uid has been asked for since. Asking for A and then for B leaves B in #askedUid, so a late
    // answer for A draws nothing.
    const show = (player: PlayerInfo | undefined) => {
      if (!player || this.destroyed || this.#closed || uid !== this.#askedUid) return;
      this.updatePlayer(player);
      shown?.();
    };
    ServiceCenter.playerService.queryPlayer(uid, LOOKS, show, true);
  }

  updatePlayer(player: PlayerInfo): void {
    const { mount, wing, weaponSkin, spirit } = player;
    const armourSkin = this.#looks.getWornClothes(player)?.cfgData.id;
    // Must be stored before the parts are updated, since #rides and the gender check of the weapon
    // read it.
    this.#player = player;
    this.#hideGear();
    if (armourSkin) {
      // updateHero may have left a hero's scale on this clip.
      this.boxClothesBody.node.scale.set(1);
      this.updateClothes(armourSkin);
    }
    if (mount?.skinShow) this.updateMount(mount.skinShow);
    if (wing?.skinShow) this.updateWing(wing.skinShow);
    if (weaponSkin) this.updateWeapon(weaponSkin);
    if (spirit?.id) this.updateSprite(spirit.id);
  }

  updateHero(heroId: number): void {
    const hero = ServiceCenter.cfgService.materialContainer.getHeroDefine(heroId);
    // Makes a pending player answer fail its uid check, so it can't replace the hero.
    this.#askedUid = undefined;
    this.#hideGear();
    showPart(this.boxClothesBody, hero?.getShowAvatarRes());
    if (!hero) return;
    this.boxClothesBody.changeAction(hero.getShowAvatarAciton());
    this.boxClothesBody.node.scale.set(hero.cfgData.scale);
  }

  updateClothes(clothesId: number, riding = false): void {
    const clothes = this.#looks.getUserClothesDefine(clothesId);
    // The rider's pose has its own skeleton: a `res` of 7 gives the name mount_7 when riding and
    // plain 7 on foot.
    const pose = riding || this.#rides ? 'mount_' : '';
    showPart(this.boxClothesBody, clothes && showSkeleton(pose + clothes.cfgData.res));
  }

  updateMount(skinId: number): void {
    const mount = this.#looks.getMountSkinDefine(skinId);
    showPart(this.boxMountBody, mount?.showBodyRes);
    showPart(
      this.boxMountHead,
      mount?.cfgData.avatarType === MountLookType.HeadBody ? mount.showHeadRes : undefined,
    );
  }

  updateWing(skinId: number, riding = false): void {
    showPart(this.boxWing, this.#looks.getWingSkinDefine(skinId)?.showRes);
    this.boxWing.node.y = riding || this.#rides ? RIDER_WING_Y : 0;
  }

  /** `lead` counts only with `riding`; else the shown player's does. */
  updateWeapon(weaponId: number, lead?: Gender, riding = false): void {
    const weapon = this.#looks.getUserWeaponDefine(weaponId);
    // When riding, a man's weapon lands at (0, -40) and a woman's at (-10, -40). A lead left
    // undefined is not Male and so takes the woman's place; on foot both use (0, 0).
    const isMan = (riding ? lead : this.#player?.leadid) === Gender.Male;
    showPart(this.boxWeapon, weapon && showSkeleton(`weapon_${weapon.cfgData.res}`));
    if (riding || this.#rides)
      this.boxWeapon.node.position.set(isMan ? 0 : RIDER_WEAPON.womanX, RIDER_WEAPON.y);
    else this.boxWeapon.node.position.set(0, 0);
  }

  updateSprite(spiritId: number, riding = false): void {
    showPart(this.boxSprite, ServiceCenter.cfgService.spiritContainer.getSpiritById(spiritId)?.showAvatar);
    this.boxSprite.node.position.set(SPIRIT.x, riding || this.#rides ? SPIRIT.riderY : SPIRIT.y);
    this.boxSprite.node.scale.set(SPIRIT.scale);
  }

  get #looks() {
    return ServiceCenter.cfgService.userContainer;
  }

  get #rides(): boolean {
    return Boolean(this.#player?.mount?.skinShow);
  }

  /**
   * Without this, gear of the figure shown before would stay on one that lacks such a part. The
   * clothes clip is not in the list; the callers deal with it themselves.
   */
  #hideGear(): void {
    const gear = [
      this.boxWing,
      this.boxMountBody,
      this.boxMountHead,
      this.boxWeapon,
      this.boxSprite,
      this.boxTitle,
    ];
    for (const part of gear) part.node.visible = false;
  }
}
