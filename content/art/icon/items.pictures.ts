/*
 * Draws item icons for resources, props, pills, gifts and jewels. Helpers fix the silhouette and
 * trim of each family, so that its members differ just by stuff. The table joins an icon number to
 * a thing and an optional splendour, and `item` turns that into a picture. Jewels are computed
 * instead of listed: 10110 plus ten for each kind plus the tier, so the ruby ones run from 10120
 * to 10124, with splendour 0, 0, 1, 2, 3.
 */
import type { Stuff } from '../pen/colours';
import { type Picture, picture } from '../picture';
import { band, iconSize, item, of, solid, type Thing } from './paint';

export const about = 'Resources, props, pills, gifts and jewels';

/**
 * These helpers run while `things` is being built, so they have to be defined above it. This one
 * uses the glyph `elixir`; the glyph called `pill` belongs to `heirloom`.
 */
const pill = (stuff: Stuff) => of('elixir', stuff);
/**
 * Gold covers the lower third of the box, from 340 down to 512.
 */
const heirloom = (stuff: Stuff) => of('pill', stuff, ['gold', band(340, 512)]);
/**
 * Two pieces in one outline: a ruby band across the box from 198 to 238, and a patch at the right
 * edge from 190 to 256.
 */
const gourd = (stuff: Stuff) => of('gourd', stuff, ['ruby', `${band(198, 238)}M320 190H512V256H320Z`]);
const peach = (stuff: Stuff) => of('peach', stuff);
/**
 * Ruby fills just the lowest 72 units.
 */
const talisman = (stuff: Stuff) => of('talisman', stuff, ['ruby', band(440, 512)]);
const token = (stuff: Stuff) => of('token', stuff, ['gold', band(0, 116)]);
const pouch = (stuff: Stuff) => of('swap-bag', stuff, ['gold', band(0, 170)]);
/**
 * The gold is a patch of 130 by 150 units left of the centre, not a band across the chest.
 */
const chest = (stuff: Stuff) => of('locked-chest', stuff, ['gold', 'M110 230H240V380H110Z']);
/**
 * A T-shaped ribbon: the top 160 units, and a strip 68 wide down the centre line, from 222 to 290.
 */
const present = (stuff: Stuff) => of('present', stuff, ['gold', 'M0 0H512V160H290V512H222V160H0Z']);
const shard = (stuff: Stuff) => of('floating-crystal', stuff);

/** By icon number: the thing, and how much it sparkles. */
const things: Record<number, [thing: Thing, splendour?: number]> = {
  2: [of('herbs-bundle', 'leaf')],
  3: [of('feather', 'water')],
  4: [shard('ruby'), 2],
  5: [pill('bronze')],
  6: [of('fishing-net', 'wood')],
  7: [of('round-potion', 'amethyst', ['steel', band(0, 200)])],
  8: [of('round-potion', 'fire', ['steel', band(0, 200)]), 2],
  9: [of('wrapped-sweet', 'plum')],
  10: [pill('jade')],
  11: [of('tied-scroll', 'paper')],
  12: [heirloom('fire'), 2],
  13: [of('ore', 'sapphire')],
  14: [of('metal-bar', 'steel'), 1],
  15: [of('crystal-growth', 'water'), 1],
  16: [of('ore', 'gold'), 2],
  17: [of('ore', 'amethyst'), 2],
  18: [pouch('night'), 1],
  19: [of('porcelain-vase', 'jade'), 1],
  20: [pill('water')],
  21: [pill('amethyst')],
  22: [pill('bone')],
  23: [pill('gold'), 1],
  24: [of('rose', 'ruby', ['leaf', 'M0 150L362 512H0Z'])],
  25: [peach('leaf')],
  26: [peach('ruby')],
  27: [peach('gold'), 1],
  28: [talisman('gold'), 2],
  29: [of('bug-net', 'gold')],
  30: [token('wood')],
  31: [of('topaz', 'plum'), 2],
  32: [token('ruby')],
  33: [token('amethyst'), 1],
  34: [talisman('amethyst'), 2],
  35: [token('sapphire')],
  36: [talisman('jade')],
  37: [token('jade')],
  38: [of('rune-stone', 'night'), 1],
  39: [of('ticket', 'ruby'), 2],
  40: [of('crystal-cluster', 'gold'), 2],
  55: [of('shard-sword', 'water'), 1],
  56: [of('trident', 'fire'), 1],
  57: [of('battle-axe', 'jade'), 1],
  62: [shard('leaf')],
  63: [shard('sapphire')],
  64: [shard('amethyst'), 1],
  65: [shard('fire'), 2],
  70: [of('scroll-unfurled', 'gold')],
  101: [present('ruby')],
  102: [pouch('wood')],
  103: [of('open-treasure-chest', 'gold'), 1],
  104: [gourd('jade')],
  105: [present('sapphire')],
  106: [chest('jade')],
  107: [pouch('jade')],
  108: [chest('sapphire')],
  109: [pouch('amethyst'), 1],
  110: [chest('ruby'), 2],
  201: [of('cash', 'bronze')],
  202: [of('ingot', 'gold'), 1],
  203: [of('cut-diamond', 'water'), 1],
  204: [of('open-book', 'jade')],
  205: [of('crystal-growth', 'amethyst'), 1],
  206: [of('hearts', 'plum')],
  207: [of('saphir', 'night'), 1],
  208: [of('ribbon-medal', 'gold')],
  209: [of('vertical-banner', 'jade')],
  210: [of('spark-spirit', 'water')],
  211: [of('ticket', 'gold')],
  212: [of('yin-yang', 'steel')],
  213: [of('compass', 'gold')],
  214: [of('laurel-crown', 'gold'), 1],
  215: [of('cat', 'gold'), 1],
  216: [of('asian-lantern', 'fire')],
  217: [of('linked-rings', 'ruby')],
  412: [of('topaz', 'plum'), 2],
  300001: [gourd('bronze')],
  300002: [heirloom('ruby')],
  300003: [heirloom('sapphire')],
  300004: [gourd('night'), 2],
  300005: [heirloom('leaf'), 2],
  300006: [heirloom('steel'), 3],
};

/** Jewels of life, attack and defence; the cut grows richer every second level. */
const jewels = (['leaf', 'ruby', 'sapphire'] as const).flatMap((stuff, kind) =>
  ['topaz', 'rupee', 'emerald', 'fire-gem', 'cut-diamond'].map((cut, tier) =>
    item(10110 + kind * 10 + tier, of(cut, stuff), Math.max(0, tier - 1)),
  ),
);

/**
 * Object keys come back as strings, hence `Number`. An entry without splendour passes undefined,
 * and `item` then uses its default of 0. The last picture is no item: it lays a sword over a robe,
 * both shrunk and set off centre, and has no glow.
 */
export const pictures: Picture[] = [
  ...Object.entries(things).map(([number, [thing, splendour]]) => item(Number(number), thing, splendour)),
  ...jewels,
  picture(
    'texture/icon/head/Hero_Common_2.png',
    iconSize,
    () => solid(of('hanfu', 'cloth'), 42, 46, 60) + solid(of('jian', 'steel'), 58, 52, 62),
  ),
];
