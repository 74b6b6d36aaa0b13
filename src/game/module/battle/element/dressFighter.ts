/*
 * Builds one avatar for each part that a fighter's record names and hangs it on the fighter's
 * element. Body, mount, weapon and wings start from the battle default of AvatarInfo, while the
 * spirit has an info of its own that is set to move. Both ways end in the same creation step,
 * which puts in the current play rate. The second exported function reads the avatars back from
 * the element, so it finds files only after the parts have been set.
 */
import { AvatarPart, MountLookType } from '@/core/const/adventure/map';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { AvatarAction, Facing } from '@/core/util/AvatarDirectionUtil';
import type { Point } from '@/core/util/MathUtil';
import { Avatar } from '@/game/avatar/Avatar';
import { type AvatarElement, MountSpriteLift } from '@/game/avatar/AvatarElement';
import { AvatarInfo, mapAvatarInfo } from '@/game/avatar/AvatarInfo';
import { BattleState } from '@/services/battle/BattleState';
import type { BattleElementVo } from './BattleElementVo';

/** Where an attacker's spirit floats; a defender's floats opposite. */
const SPIRIT_PLACE = { x: 50, y: 20 };

/** Gives a fighter the avatars that its record names. Attackers are seen from behind, so their wings come in front. */
export function dressFighter(element: AvatarElement, vo: BattleElementVo): void {
  const body = fighting(vo, AvatarPart.Body, vo.avatarId);
  // Only the body takes the scale of the record here; mount, weapon, wings and spirit are left at
  // theirs.
  body.scale.set(vo.scale);
  element.setAvatarBody(body);

  if (vo.hasMount()) element.setAvatarMountBody(fighting(vo, AvatarPart.MountBody, vo.mountAvatarId));
  if (vo.hasMount() && vo.mountLookType === MountLookType.HeadBody) {
    const head = fighting(vo, AvatarPart.MountHead, vo.mountAvatarId);
    element.setAvatarMountHead(head);
    // An attacker's mount head goes to the very bottom of the lower layer, a defender's to the top
    // of the upper one.
    if (vo.isAttacker) element.avatarBodyLayerDown.addChildAt(head, 0);
    else element.avatarBodyLayerUp.addChild(head);
  }
  if (vo.weaponAvatarId > 0) {
    element.setAvatarWeapon(
      seated(vo, fighting(vo, AvatarPart.Weapon, vo.weaponAvatarId), vo.weaponMountPos),
    );
  }
  if (vo.wingAvatarId > 0) {
    const wings = seated(vo, fighting(vo, AvatarPart.Wind, vo.wingAvatarId), vo.wingMountPos);
    element.setAvatarWind(wings);
    if (vo.isAttacker) element.avatarBodyLayerUp.addChild(wings);
  }
  if (vo.spriteAvatarId > 0) element.setAvatarSprite(spiritOf(vo));
}

/** The files of its blows, which differ from those it stands in. */
export function fightingFilesOf(element: AvatarElement): string[] {
  // A part that isn't set gives undefined, which the flatMap below drops together with empty
  // strings.
  const [body, weapon, wings] = [element.getAvatarBody(), element.getAvatarWeapon(), element.getAvatarWind()];
  return [
    body?.avatarInfo?.getBattlePreRes(),
    weapon?.avatarInfo?.getBattlePreRes(),
    wings?.avatarInfo?.avatarRes.replace('stand_', ''),
  ].flatMap(url => url || []);
}

function fighting(vo: BattleElementVo, part: AvatarPart, id: number): Avatar {
  const info = AvatarInfo.createBattleDefault();
  info.updateAvatarType(vo.getAvatarType());
  info.updateMountLookType(vo.mountLookType);
  info.updateAvatarPart(part);
  info.updateAvatarId(id);
  info.manner = vo.weaponManner;
  return avatarOf(info);
}

/**
 * The pair holds the defender's place first. An attacker's x is mirrored: { x: 10, y: 5 } becomes
 * -10, 5. On foot, or without a place for that side, the gear stays where it is.
 */
function seated(vo: BattleElementVo, gear: Avatar, [defending, attacking]: readonly Point[]): Avatar {
  const place = vo.isAttacker ? attacking : defending;
  if (place && vo.hasMount()) gear.position.set(vo.isAttacker ? -place.x : place.x, place.y);
  return gear;
}

function spiritOf(vo: BattleElementVo): Avatar {
  const info = mapAvatarInfo(AvatarPart.Sprite, vo.spriteAvatarId);
  info.updateActionType(AvatarAction.Move);
  info.setDirection(vo.isAttacker ? Facing.UpLeft : Facing.DownRight);
  const spirit = avatarOf(info);
  const side = vo.isAttacker ? 1 : -1;
  // On foot an attacker's spirit is at 50, 20 and a defender's at -50, -20; a mount takes the lift
  // off y on both sides.
  spirit.position.set(side * SPIRIT_PLACE.x, side * SPIRIT_PLACE.y - (vo.hasMount() ? MountSpriteLift : 0));
  return spirit;
}

function avatarOf(info: AvatarInfo): Avatar {
  info.updateSpeedScale(BattleState.getInstance().battlePlayRate);
  return Avatar.create(DragonBonesRes.shared.defaultTemplet, info);
}
