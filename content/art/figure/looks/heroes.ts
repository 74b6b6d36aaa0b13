/*
 * Describes each hero as a complete character: a composed look, the weapon carried, and where
 * wanted a stance and a size. The look comes from man or woman plus dress, joined by lookOf with
 * the extras, while the weapon is a plain object in the same form as the weapon table uses.
 * Everything is built once at load and then read by id. Nothing is drawn here, so a change to an
 * entry alters only the description that the drawing code receives.
 */
import type { HEROES, IdOf } from '../cast';
import { SKIN } from '../person/palettes';
import type { Character } from '../person/person';
import { dress, lookOf, man, woman } from '../person/wardrobe';

/**
 * Stance and size are optional, and 2001 sets neither, leaving both to the code that reads the
 * record. Sizes that are given stay close to 1, from 0.92 for 2002 and 2009 to 1.05 for 2008 and
 * 2016. Weapon colours are written out per hero and are not linked to the weapon table: 2014
 * repeats the blade and glow of weapon 8008 without its gem, so recolouring one leaves the other
 * as it was. A capeColour is given only together with cape, as in 2014, whereas 2003 turns the
 * cape on without naming a colour.
 */
export const HERO_LOOKS: Record<IdOf<typeof HEROES>, Character> = {
  2001: {
    look: lookOf(
      man('square', ['rebel', 'chestnut'], ['bright', 'amber']),
      dress('amber', ['cross', 'short', 'bracer'], 'plain'),
      { skin: SKIN.tanned, smile: true, belt: 'cord' },
    ),
    weapon: { kind: 'staff', gem: '#f0a83a', glow: '#ffc04a' },
  },
  2002: {
    look: lookOf(
      woman('round', ['maiden', 'chestnut'], ['apricot', 'jade']),
      dress('lotus', ['cross', 'short', 'wide'], 'dots'),
      { smile: true, belt: 'cord' },
    ),
    weapon: { kind: 'staff' },
    size: 0.92,
  },
  2003: {
    look: lookOf(
      man('firm', ['wanderer', 'blue'], ['calm', 'blue']),
      dress('sky', ['high', 'long', 'wide'], 'meander'),
      { cape: true, ribbon: '#2d5590', brocade: 'waves', weft: '#ffffff' },
    ),
    weapon: { kind: 'sword' },
  },
  2004: {
    look: lookOf(
      woman('round', ['swallow', 'ink'], ['apricot', 'amber']),
      dress('amber', ['round', 'short', 'bracer'], 'diamonds'),
      { skin: SKIN.tanned, smile: true, ribbon: '#d8433c', belt: 'plates' },
    ),
    weapon: { kind: 'bow' },
    stance: 'ready',
    size: 0.94,
  },
  2005: {
    look: lookOf(
      woman('heart', ['lady', 'plum'], ['phoenix', 'red']),
      dress('flame', ['cross', 'petal', 'butterfly'], 'waves'),
      { mark: 'flame', bloom: '#ffd27a' },
    ),
    weapon: { kind: 'parasol' },
  },
  2006: {
    look: lookOf(
      man('lean', ['hermit', 'white'], ['calm', 'grey']),
      dress('slate', ['cross', 'long', 'cuffed'], 'meander'),
      { skin: SKIN.warm, beard: true, belt: 'cord' },
    ),
    weapon: { kind: 'whisk' },
  },
  2007: {
    look: lookOf(
      woman('oval', ['willow', 'blue'], ['gentle', 'blue']),
      dress('sky', ['cross', 'long', 'wide'], 'waves'),
      { bloom: '#ffffff', mantle: 'cloud', brocade: 'waves', weft: '#ffffff' },
    ),
    weapon: { kind: 'flute' },
    stance: 'gentle',
  },
  2008: {
    look: lookOf(
      man('square', ['rebel', 'ash'], ['sword', 'red']),
      dress('blood', ['high', 'split', 'cuffed'], 'diamonds'),
      { cape: true, belt: 'plates' },
    ),
    weapon: { kind: 'saber', glow: '#ff6a5a', blade: '#e0a0a4' },
    stance: 'ready',
    size: 1.05,
  },
  2009: {
    look: lookOf(
      woman('round', ['maiden', 'gold'], ['bright', 'blue']),
      dress('teal', ['round', 'short', 'cuffed'], 'clouds'),
      { silkShoes: true },
    ),
    weapon: { kind: 'spear' },
    stance: 'ready',
    size: 0.92,
  },
  2010: {
    look: lookOf(
      man('square', ['blade', 'teal'], ['sword', 'jade']),
      dress('pine', ['vest', 'split', 'bracer'], 'waves'),
      { pauldron: true, ribbon: '#d9b25c', belt: 'plates' },
    ),
    weapon: { kind: 'bow', wood: '#6a4a38' },
    stance: 'proud',
    size: 1.04,
  },
  2011: {
    look: lookOf(
      woman('round', ['willow', 'rose'], ['apricot', 'rose']),
      dress('wisteria', ['bodice', 'petal', 'gauze'], 'dots'),
      { scarf: '#e6dafa', smile: true },
    ),
    weapon: { kind: 'staff', gem: '#c58aff', glow: '#d8a8ff' },
  },
  2012: {
    look: lookOf(
      man('lean', ['prince', 'ink'], ['phoenix', 'gold']),
      dress('wisteria', ['cross', 'petal', 'wide'], 'waves'),
      { mantle: 'fur' },
    ),
    weapon: { kind: 'flute', wood: '#efe8da', glow: '#c58aff' },
  },
  2013: {
    look: lookOf(
      woman('heart', ['heroine', 'ink'], ['phoenix', 'violet']),
      dress('ink', ['armor', 'petal', 'bracer'], 'meander'),
      { pauldron: true, metal: '#d9dfec', cape: true, belt: 'plates' },
    ),
    weapon: { kind: 'sword', glow: '#ff7a8a' },
    stance: 'ready',
  },
  2014: {
    look: lookOf(
      man('firm', ['sovereign', 'ink'], ['sword', 'amber']),
      dress('gold', ['armor', 'split', 'bracer'], 'meander'),
      { skin: SKIN.warm, pauldron: true, cape: true, capeColour: '#b4472f', belt: 'plates' },
    ),
    weapon: { kind: 'sword', blade: '#f3d98a', glow: '#ffd24a' },
    stance: 'proud',
    size: 1.04,
  },
  2015: {
    look: lookOf(
      woman('oval', ['empress', 'teal'], ['gentle', 'jade']),
      dress('jade', ['bodice', 'gown', 'gauze'], 'waves'),
      { scarf: '#bdeee2', mark: 'dot', metal: '#d9dfec', brocade: 'waves', weft: '#ffffff' },
    ),
    weapon: { kind: 'fan', glow: '#7fe8d8' },
    stance: 'gentle',
  },
  2016: {
    look: lookOf(
      man('lean', ['demon', 'white'], ['sword', 'blue']),
      dress('snow', ['armor', 'gauze', 'bracer'], 'waves'),
      { pauldron: true, cape: true, capeColour: '#3a62b0', mark: 'slit', markColour: '#5f9bd8' },
    ),
    weapon: { kind: 'spear', glow: '#8fc8ff', wood: '#2d5590' },
    stance: 'ready',
    size: 1.05,
  },
  2017: {
    look: lookOf(
      man('square', ['drifter', 'brown'], ['bright', 'grey']),
      dress('bamboo', ['vest', 'short', 'bracer'], 'plain'),
      { skin: SKIN.brown, smile: true, belt: 'cord' },
    ),
    weapon: { kind: 'flute', wood: '#7fae5b' },
  },
  2018: {
    look: lookOf(
      woman('round', ['swallow', 'brown'], ['gentle', 'jade']),
      dress('bamboo', ['cross', 'short', 'cuffed'], 'dots'),
      { skin: SKIN.warm, smile: true, ribbon: '#f09a8f', belt: 'cord' },
    ),
    weapon: { kind: 'spear', wood: '#8a5a36' },
    stance: 'ready',
  },
  2019: {
    look: lookOf(
      man('lean', ['swordsman', 'ink'], ['calm', 'amber']),
      dress('snow', ['round', 'long', 'wide'], 'plain'),
      { belt: 'cord', ribbon: '#6b86b8' },
    ),
    weapon: { kind: 'fan' },
    stance: 'gentle',
  },
  2020: {
    look: lookOf(
      man('square', ['swordsman', 'ash'], ['sword', 'grey']),
      dress('slate', ['armor', 'split', 'bracer'], 'diamonds'),
      { skin: SKIN.tanned, beard: true, pauldron: true, belt: 'plates' },
    ),
    weapon: { kind: 'saber' },
    stance: 'proud',
  },
  2021: {
    look: lookOf(
      woman('heart', ['fox', 'red'], ['fox', 'gold']),
      dress('lotus', ['bodice', 'short', 'butterfly'], 'clouds'),
      { smile: true, mantle: 'fur', silkShoes: true },
    ),
    weapon: { kind: 'fan', glow: '#ffb13d' },
  },
  2022: {
    look: lookOf(
      man('firm', ['wanderer', 'brown'], ['calm', 'jade']),
      dress('bamboo', ['cross', 'long', 'wide'], 'waves'),
      { smile: true, brocade: 'bamboo', weft: '#45743f' },
    ),
    weapon: { kind: 'staff', gem: '#7fe0bb', glow: '#b9f0a0' },
    stance: 'gentle',
  },
  2023: {
    look: lookOf(
      woman('oval', ['heroine', 'brown'], ['phoenix', 'amber']),
      dress('flame', ['armor', 'split', 'bracer'], 'meander'),
      { pauldron: true, cape: true, capeColour: '#f0a04b', belt: 'plates' },
    ),
    weapon: { kind: 'spear', glow: '#ffb13d' },
    stance: 'proud',
  },
  2024: {
    look: lookOf(
      man('lean', ['prince', 'silver'], ['fox', 'violet']),
      dress('night', ['high', 'long', 'wide'], 'dots'),
      { cape: true, mark: 'dot', markColour: '#8d7cd0' },
    ),
    weapon: { kind: 'fan', glow: '#bfe6ff' },
  },
  2025: {
    look: lookOf(
      woman('oval', ['fairy', 'silver'], ['gentle', 'grey']),
      dress('snow', ['cross', 'gown', 'gauze'], 'clouds'),
      { scarf: '#dff3ff', bloom: '#a7e7ff', mark: 'dot', markColour: '#6b86b8' },
    ),
    weapon: { kind: 'parasol', glow: '#a7e7ff' },
  },
  2026: {
    look: lookOf(
      woman('heart', ['empress', 'red'], ['phoenix', 'gold']),
      dress('gold', ['bodice', 'gown', 'butterfly'], 'clouds'),
      { scarf: '#ff9a6a', mark: 'flame', brocade: 'flowers', weft: '#d8433c' },
    ),
    weapon: { kind: 'bow', wood: '#b4472f', glow: '#ff8a3a' },
    stance: 'ready',
  },
  2027: {
    look: lookOf(
      man('firm', ['crane', 'white'], ['calm', 'gold']),
      dress('jade', ['cross', 'long', 'wide'], 'clouds'),
      { beard: true, mantle: 'cloud', cape: true, brocade: 'clouds', weft: '#f2d88c' },
    ),
    weapon: { kind: 'whisk', glow: '#ffe9a8' },
  },
  2028: {
    look: lookOf(
      man('firm', ['demon', 'plum'], ['fox', 'red']),
      dress('ink', ['high', 'petal', 'wide'], 'diamonds'),
      { mantle: 'fur', cape: true, capeColour: '#5b3566', mark: 'slit' },
    ),
    weapon: { kind: 'saber', blade: '#b9a0e0', glow: '#a060ff' },
    stance: 'proud',
  },
  2029: {
    look: lookOf(
      woman('oval', ['fairy', 'plum'], ['phoenix', 'violet']),
      dress('wisteria', ['bodice', 'gown', 'butterfly'], 'clouds'),
      { scarf: '#fff1c4', mark: 'dot', mantle: 'cloud', brocade: 'clouds', weft: '#f2d88c' },
    ),
    weapon: { kind: 'sword', glow: '#ffe9a8' },
    stance: 'proud',
  },
};
