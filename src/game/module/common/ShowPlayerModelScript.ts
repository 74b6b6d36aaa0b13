/*
 * Puts a player together from separate clips for body, weapon, wings, mount and spirit, with a
 * title and a click area on top. A call to updataview asks for the player, and the answer leads to
 * #build, which picks the files and places the parts. Title and click area need the size of the
 * body, so they wait in #measureBody until the body's clip is shown. The remembered uid ties the
 * answer to the latest request.
 */
import { AvatarPart, MountLookType } from '@/core/const/adventure/map';
import { Box, Image, type Node, node, Script } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { mapAvatarInfo } from '@/game/avatar/AvatarInfo';
import { showPart } from '@/game/avatar/showPart';
import type { PlayerInfo } from '@/services/player/PlayerInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { LOOKS } from './CommonPlayerShowPrefabScript';

/** Containers that several models share, so that all wings lie below all bodies, and so on. */
export type ModelContainers = Record<'body' | 'wing' | 'mountBody' | 'weapon' | 'spirit' | 'mountHead', Node>;

/** How much higher these stand on a rider. */
const RIDER_LIFT = { weapon: 20, wing: 40, title: 20 };

/** A player at the size of the map, facing the viewer, with the title above. It can be clicked. */
export class ShowPlayerModelScript extends Script {
  avatarWing = node(MovieClipScript);
  avatarMountBody = node(MovieClipScript);
  avatarModel = node(MovieClipScript);
  avatarMountHead = node(MovieClipScript);
  avatarSprite = node(MovieClipScript);
  avatarWeapon = node(MovieClipScript);
  imageTitleIcon = node(Image);

  #uid = '';
  #onClick: (() => void) | undefined;
  #clickArea: Box | undefined;
  /** Where these stand on a player who doesn't ride. */
  #baseY: { weapon: number; wing: number } | undefined;

  /** The parts keep their places on the screen. */
  initContainer({ body, wing, mountBody, weapon, spirit, mountHead }: ModelContainers): void {
    this.avatarModel.node.moveTo(body);
    this.avatarWing.node.moveTo(wing);
    this.avatarMountBody.node.moveTo(mountBody);
    this.avatarWeapon.node.moveTo(weapon);
    this.avatarSprite.node.moveTo(spirit);
    this.avatarMountHead.node.moveTo(mountHead);
  }

  /** Asks for the player's looks and shows them. */
  updataview(uid: string, onClick?: () => void): void {
    this.#uid = uid;
    this.#onClick = onClick;
    ServiceCenter.playerService.queryPlayer(uid, LOOKS, player => {
      // The answer may come after the script is destroyed or after another player was asked for;
      // both are ignored.
      if (player && !this.destroyed && uid === this.#uid) this.#build(player);
    });
  }

  override onDisable(): void {
    this.#dropClickArea();
  }

  #build(player: PlayerInfo): void {
    const { userContainer, spiritContainer } = ServiceCenter.cfgService;
    const mount = userContainer.getMountSkinDefine(player.mount?.skinShow)?.cfgData;
    // A mount without an avatarType counts as Stand, no mount as None. This look goes into the
    // file of every part, not just the mount's.
    const mountLook = mount ? (mount.avatarType ?? MountLookType.Stand) : MountLookType.None;
    const fileOf = (part: AvatarPart, figure: number | undefined) =>
      figure === undefined ? undefined : mapAvatarInfo(part, figure, mountLook).avatarRes;

    const body = userContainer.getWornClothes(player)?.cfgData.res;
    const weapon = userContainer.getUserWeaponDefine(player.weaponSkin)?.cfgData.res;
    const wing = userContainer.getWingSkinDefine(player.wing?.skinShow)?.cfgData.res;
    const spirit = spiritContainer.getSpiritById(player.spirit?.id)?.avatar;
    // Only a HeadBody mount has a head of its own; otherwise the head gets no file.
    const head = mountLook === MountLookType.HeadBody ? mount?.res : undefined;
    showPart(this.avatarModel, fileOf(AvatarPart.Body, body));
    showPart(this.avatarWeapon, fileOf(AvatarPart.Weapon, weapon));
    showPart(this.avatarMountBody, fileOf(AvatarPart.MountBody, mount?.res));
    showPart(this.avatarMountHead, fileOf(AvatarPart.MountHead, head));
    showPart(this.avatarSprite, fileOf(AvatarPart.Sprite, spirit));
    showPart(this.avatarWing, fileOf(AvatarPart.Wind, wing));

    // Taken once, so that lifts don't add up over several builds: a weapon at -30 goes to -50 on a
    // rider, and to -50 again the next time, not to -70.
    this.#baseY ??= { weapon: this.avatarWeapon.node.y, wing: this.avatarWing.node.y };
    this.avatarWeapon.node.y = this.#baseY.weapon - (mount ? RIDER_LIFT.weapon : 0);
    this.avatarWing.node.y = this.#baseY.wing - (mount ? RIDER_LIFT.wing : 0);

    this.imageTitleIcon.skin = userContainer.getTitleDefine(player.titleId)?.res;
    // Hidden until the body is measured, or it would show at the height of the previous look.
    this.imageTitleIcon.visible = false;
    this.#dropClickArea();
    this.avatarModel.getMovieClip()?.whenShown(() => this.#measureBody(mount ? RIDER_LIFT.title : 0));
  }

  #measureBody(titleLift: number): void {
    const body = this.avatarModel.node.contentBounds;
    // Anchored at the middle of its lower edge, so the area reaches upwards from the node's
    // origin.
    const area = Object.assign(new Box(), { anchorX: 0.5, anchorY: 1 });
    area.setSize(body.width, body.height);
    // Reads the callback at the click, so a later updataview replaces it.
    area.onClick(this, () => this.#onClick?.());
    this.#clickArea = this.node.addChild(area);
    // Up is negative: over a body 150 high the title stands at -150, on a rider at -170.
    this.imageTitleIcon.y = -body.height - titleLift;
    this.imageTitleIcon.visible = true;
  }

  #dropClickArea(): void {
    this.#clickArea?.destroy();
    this.#clickArea = undefined;
  }
}
