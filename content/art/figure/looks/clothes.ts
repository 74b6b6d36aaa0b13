/*
 * Composes one finished look per outfit id, as data that other code can look up. Each entry builds
 * a person with man or woman and a garment with dress, then lookOf joins the two with an object of
 * extras. The calls run once, when the module loads, so readers of the same id share one Look
 * object. The cast list is imported only as a type and leaves no import behind at run time.
 */
import type { CLOTHES, IdOf } from '../cast';
import type { Look } from '../person/Look';
import { SKIN } from '../person/palettes';
import { dress, lookOf, man, woman } from '../person/wardrobe';

/**
 * With literal ids from IdOf, Record makes a missing or unknown id a compile error, so an outfit
 * added to the cast needs an entry here too. Extras are optional one by one: 1021 sets just a
 * belt. Colours that refine another extra go with it: weft appears here only beside brocade, and
 * markColour only beside mark, while 1014 has a brocade and leaves its weft unset.
 */
export const CLOTHES_LOOKS: Record<IdOf<typeof CLOTHES>, Look> = {
  1001: lookOf(
    man('square', ['swordsman', 'ink'], ['sword', 'blue']),
    dress('jade', ['cross', 'long', 'wide'], 'clouds'),
    { ribbon: '#2c7d76', brocade: 'clouds', weft: '#2c7d76' },
  ),
  1002: lookOf(
    woman('oval', ['fairy', 'ink'], ['apricot', 'violet']),
    dress('plum', ['bodice', 'gown', 'gauze'], 'dots'),
    { mark: 'lotus', scarf: '#f6c3d6', brocade: 'flowers', weft: '#b8486f' },
  ),
  1011: lookOf(
    man('square', ['blade', 'brown'], ['bright', 'amber']),
    dress('flame', ['armor', 'split', 'bracer'], 'meander'),
    { cape: true, pauldron: true, skin: SKIN.warm },
  ),
  1012: lookOf(
    man('lean', ['prince', 'silver'], ['calm', 'violet']),
    dress('night', ['vest', 'gauze', 'butterfly'], 'clouds'),
    { mark: 'slit', markColour: '#8fd3ff', brocade: 'waves', weft: '#b9c6ec' },
  ),
  1013: lookOf(
    man('firm', ['drifter', 'ink'], ['bright', 'grey']),
    dress('bamboo', ['cross', 'gauze', 'wide'], 'plain'),
    { skin: SKIN.warm, smile: true, brocade: 'bamboo', weft: '#45743f' },
  ),
  1014: lookOf(
    man('lean', ['demon', 'plum'], ['sword', 'red']),
    dress('ink', ['cross', 'gauze', 'butterfly'], 'waves'),
    { mark: 'flame', cape: true, capeColour: '#5a1f33', brocade: 'clouds' },
  ),
  1021: lookOf(
    woman('heart', ['heroine', 'red'], ['fox', 'gold']),
    dress('teal', ['high', 'split', 'bracer'], 'diamonds'),
    { belt: 'plates' },
  ),
  1022: lookOf(
    woman('oval', ['fairy', 'silver'], ['phoenix', 'blue']),
    dress('snow', ['vest', 'gauze', 'butterfly'], 'clouds'),
    { mark: 'dot', markColour: '#5f9bd8', scarf: '#cfe6fb', brocade: 'clouds', weft: '#6b86b8' },
  ),
  1023: lookOf(
    woman('heart', ['fox', 'white'], ['fox', 'red']),
    dress('lotus', ['cross', 'petal', 'gauze'], 'clouds'),
    { mark: 'flame', mantle: 'fur' },
  ),
  1024: lookOf(
    woman('oval', ['empress', 'brown'], ['phoenix', 'jade']),
    dress('gold', ['cross', 'gauze', 'butterfly'], 'clouds'),
    { mantle: 'cloud', mark: 'lotus', brocade: 'flowers', weft: '#c0503a' },
  ),
  3001: lookOf(
    man('firm', ['wanderer', 'brown'], ['bright', 'amber']),
    dress('slate', ['cross', 'short', 'bracer'], 'plain'),
    { skin: SKIN.warm, belt: 'cord' },
  ),
};
