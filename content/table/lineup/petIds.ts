/** What the pets' tables, their pictures and the tables that hand out their items have in common. */
import type { Boosts } from '@/config/rows/skillRules';
import { type ItemRef, MaterialType, type Quality } from '@/core/const/items';
import type { Stuff } from '../../art/pen/colours';

/** By the place in the cast, from 0. */
export const petId = (index: number) => 160100101 + 100 * index;

/** A piece of pet equipment without stars. */
export const petPiece = (qual: Quality, part: number, wearLv: number): ItemRef => ({
  t: MaterialType.PetEquip,
  id: 170000000 + 100000 * qual + 10000 * part + wearLv,
  n: 1,
});

/** The gift from which an orange piece for a part is chosen. */
export const petPieceBox = (part: number) => 130107100 + part;

/** Gifts of pets and their items. */
export enum PetGift {
  Egg = 130107001,
  RareEgg,
  DivineEgg,
  Care,
  Books,
  GreatBooks,
  Cores,
  GreatCores,
}

export const petGiftIcon = (gift: PetGift) => 203000 + (gift % 100);

/** What books teach, by type. A great book's skill is twice as strong. */
export const PET_ARTS: [name: string, boosts: Boosts, glyph: string, stuff: Stuff][] = [
  ['连击', { combo: 20 }, 'claw-slashes', 'ruby'],
  ['反击', { counter: 20 }, 'crossed-swords', 'steel'],
  ['吸血', { leech: 12 }, 'fangs', 'ruby'],
  ['必杀', { crit: 10 }, 'bullseye', 'fire'],
  ['强力', { att: 10 }, 'biceps', 'bronze'],
  ['铁壁', { def: 20 }, 'bordered-shield', 'steel'],
  ['敏捷', { speed: 8 }, 'wingfoot', 'jade'],
  ['再生', { regen: 3 }, 'sprout', 'leaf'],
  ['神佑', { ahurt: 8 }, 'angel-wings', 'gold'],
  ['偷袭', { hurt: 8 }, 'plain-dagger', 'night'],
  ['反震', { counter: 10, def: 10 }, 'spiked-shell', 'bronze'],
  ['招架', { acrit: 12 }, 'shield-reflect', 'sapphire'],
  ['毒牙', { hurt: 4, leech: 6 }, 'snake-bite', 'leaf'],
  ['驱邪', { pvehurt: 12 }, 'talisman', 'gold'],
  ['冥思', { energy: 25 }, 'meditation', 'amethyst'],
  ['慧根', { cure: 10, energy: 10 }, 'lotus', 'plum'],
  ['破甲', { pierce: 15 }, 'broken-shield', 'fire'],
  ['追击', { combo: 10, speed: 4 }, 'paw-print', 'wood'],
  ['怒火', { crithurt: 25 }, 'small-fire', 'fire'],
  ['护主', { hpmax: 6, pvpahurt: 6 }, 'bell-shield', 'gold'],
  ['不屈', { hpmax: 15 }, 'mountains', 'bronze'],
  ['灵动', { dodge: 8 }, 'feather', 'water'],
  ['凝神', { hit: 10, crit: 4 }, 'eye-target', 'sapphire'],
  ['涅槃', { revive: 25 }, 'condor-emblem', 'fire'],
];

export const artIcon = (type: number, isGreat: boolean) => (isGreat ? 203200 : 203100) + type;

/** The six great inner cores, then the eight plain ones. */
export const CORES: [name: string, glyph: string, stuff: Stuff][] = [
  ['攻·狂暴', 'claw-slashes', 'ruby'],
  ['攻·天雷', 'heavy-lightning', 'amethyst'],
  ['攻·焚天', 'small-fire', 'fire'],
  ['辅·回春', 'sprout', 'leaf'],
  ['辅·金钟', 'ringing-bell', 'gold'],
  ['辅·战吼', 'tiger-head', 'sapphire'],
  ['乾天', 'sun', 'gold'],
  ['坤地', 'stone-block', 'clay'],
  ['震雷', 'lightning-storm', 'amethyst'],
  ['巽风', 'tornado', 'jade'],
  ['离火', 'burning-meteor', 'fire'],
  ['坎水', 'big-wave', 'water'],
  ['兑泽', 'lotus', 'plum'],
  ['艮山', 'mountains', 'bronze'],
];

export const GREAT_CORES = 6;

export const coreIcon = (index: number) => 203301 + index;
