/*
 * Turns a role's card into the fields that a map shows of a player, in the same way for people and
 * robots.
 */
import type { msgScene } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';
import type { Role } from '../kit/Role';

/**
 * Its fields can be left out, as when a visitor changes nothing but its armour skin.
 */
export type Figure = Fields<msgScene.Player>;

/** How a player or a robot looks on a map. */
export function figureOf(role: Role): Figure & { uid: string } {
  const { nick, power, armourSkin, weaponSkin, wing, mount, spirit, title, label, pet, sect } = role.card;
  // Worn when the card names no armour; `||` below lets an id of 0 fall back to it as well.
  const startingClothes = role.tables.userContainer.userClothesMap.first({ lead: role.leadid, isshow: 0 });
  return {
    uid: role.uid,
    nick,
    power,
    label,
    weaponSkin,
    armourSkin: armourSkin || startingClothes?.cfgData.id,
    wingSkin: wing?.skinShow,
    mountSkin: mount?.skinShow,
    spiritId: spirit?.id,
    titleId: title,
    petId: pet?.id,
    petGrow: pet?.grow,
    petNick: pet?.nick,
    sectName: sect?.name,
    sectJob: sect?.job,
  };
}
