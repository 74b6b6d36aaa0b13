/*
 * Describes the townsfolk as characters in the same form as the heroes, built by the same wardrobe
 * helpers and read by id. Each look is composed once at load from a person, a garment and extras.
 * Weapon, stance and size are added only where a character needs them.
 */
import type { IdOf, TOWNSFOLK } from '../cast';
import { SKIN } from '../person/palettes';
import type { Character } from '../person/person';
import { dress, lookOf, man, woman } from '../person/wardrobe';

/**
 * Ids begin at 3002; the look for 3001 is kept in the clothes table, as a bare Look without weapon
 * or size. A weapon is optional in a Character: 3004, 3005 and 3008 carry none, so code that reads
 * these records must cope with its absence. Sizes spread wider than among the heroes, from 0.8 for
 * 3009 to 1.08 for 3012. Stance and size are independent of each other: 3006 is enlarged to 1.06
 * with no stance, while 3010 and 3011 have a stance and no size. Colours are literals, so the gold
 * blade of 3012 does not follow a change to weapon 8008.
 */
export const TOWNSFOLK_LOOKS: Record<IdOf<typeof TOWNSFOLK>, Character> = {
  3002: {
    look: lookOf(
      man('square', ['hermit', 'white'], ['calm', 'grey']),
      dress('amber', ['cross', 'long', 'wide'], 'plain'),
      { skin: SKIN.tanned, beard: true, belt: 'cord' },
    ),
    weapon: { kind: 'staff' },
    size: 0.94,
  },
  3003: {
    look: lookOf(
      man('round', ['hermit', 'ink'], ['calm', 'amber']),
      dress('flame', ['round', 'long', 'cuffed'], 'diamonds'),
      { smile: true, belt: 'plates', brocade: 'clouds' },
    ),
    weapon: { kind: 'fan', silk: '#c9782e' },
    stance: 'gentle',
  },
  3004: {
    look: lookOf(
      man('square', ['rebel', 'ink'], ['sword', 'amber']),
      dress('slate', ['vest', 'short', 'bracer'], 'plain'),
      { skin: SKIN.brown, smile: true, belt: 'plates' },
    ),
    stance: 'proud',
    size: 1.06,
  },
  3005: {
    look: lookOf(
      woman('round', ['willow', 'brown'], ['gentle', 'jade']),
      dress('bamboo', ['cross', 'long', 'cuffed'], 'dots'),
      { smile: true, brocade: 'bamboo', weft: '#45743f', belt: 'cord' },
    ),
    stance: 'gentle',
  },
  3006: {
    look: lookOf(
      man('square', ['crane', 'ink'], ['sword', 'grey']),
      dress('gold', ['armor', 'split', 'bracer'], 'meander'),
      { skin: SKIN.warm, pauldron: true, cape: true, capeColour: '#b4472f' },
    ),
    weapon: { kind: 'spear' },
    size: 1.06,
  },
  3007: {
    look: lookOf(
      woman('oval', ['fairy', 'plum'], ['gentle', 'violet']),
      dress('sky', ['bodice', 'gown', 'wide'], 'clouds'),
      { scarf: '#fff1c4', mark: 'dot', smile: true },
    ),
    weapon: { kind: 'whisk' },
  },
  3008: {
    look: lookOf(
      man('lean', ['drifter', 'ash'], ['calm', 'grey']),
      dress('pine', ['cross', 'short', 'cuffed'], 'plain'),
      { skin: SKIN.brown, beard: true, belt: 'cord' },
    ),
    size: 0.96,
  },
  3009: {
    look: lookOf(
      woman('round', ['maiden', 'ink'], ['bright', 'amber']),
      dress('jade', ['cross', 'short', 'wide'], 'plain'),
      { smile: true, mark: 'dot', silkShoes: true },
    ),
    weapon: { kind: 'whisk' },
    size: 0.8,
  },
  3010: {
    look: lookOf(
      woman('heart', ['swallow', 'brown'], ['phoenix', 'amber']),
      dress('pine', ['high', 'split', 'bracer'], 'diamonds'),
      { skin: SKIN.warm, cape: true, belt: 'plates' },
    ),
    weapon: { kind: 'saber' },
    stance: 'proud',
  },
  3011: {
    look: lookOf(
      man('square', ['rebel', 'red'], ['sword', 'gold']),
      dress('ink', ['vest', 'short', 'bracer'], 'plain'),
      { skin: SKIN.brown, mantle: 'fur', belt: 'cord' },
    ),
    weapon: { kind: 'saber' },
    stance: 'ready',
  },
  3012: {
    look: lookOf(
      man('square', ['emperor', 'ash'], ['calm', 'amber']),
      dress('gold', ['cross', 'long', 'wide'], 'meander'),
      { beard: true, mantle: 'cloud', cape: true, capeColour: '#b4472f', brocade: 'clouds', weft: '#b4472f' },
    ),
    weapon: { kind: 'sword', blade: '#f3d98a', glow: '#ffd24a' },
    stance: 'proud',
    size: 1.08,
  },
};
