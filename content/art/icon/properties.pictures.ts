/*
 * Draws the small signs of properties, the currencies and the pale shapes in empty slots. The
 * property signs are built once into a map by key, so that the list at the end can publish them
 * and also point further paths at the same pieces through `alias`. Currencies and slots are made
 * directly from glyph names and numbered from 1.
 */
import type { Stuff } from '../pen/colours';
import { alias, type Picture, picture, piece } from '../picture';
import { sign } from '../ui/medal';
import { solid } from './paint';

export const about = 'Signs of properties and currencies, and of empty slots';

/** Properties that strike are warm, those that ward are cool. */
export const properties: Record<string, [glyph: string, stuff: Stuff]> = {
  hpmax: ['hearts', 'ruby'],
  att: ['broadsword', 'gold'],
  def: ['shield', 'sapphire'],
  speed: ['wingfoot', 'jade'],
  cure: ['lotus', 'leaf'],
  crit: ['punch-blast', 'fire'],
  acrit: ['punch-blast', 'water'],
  crithurt: ['claw-slashes', 'fire'],
  acrithurt: ['claw-slashes', 'water'],
  hurt: ['small-fire', 'fire'],
  ahurt: ['bell-shield', 'water'],
  hit: ['bullseye', 'gold'],
  ahit: ['whirlwind', 'jade'],
  pvphurt: ['crossed-swords', 'fire'],
  pvpahurt: ['crossed-swords', 'water'],
  pvehurt: ['wolf-head', 'fire'],
  pveahurt: ['wolf-head', 'water'],
  crit2: ['heavy-lightning', 'amethyst'],
  acrit2: ['heavy-lightning', 'water'],
  crithurt2: ['saber-slash', 'amethyst'],
  acrithurt2: ['saber-slash', 'water'],
};

/**
 * Keys must match those of `properties`: the aliases below look up `hpmax`, `att`, `def` and
 * `speed` here, and the `!` would hide a renamed one from the type checker.
 */
const signs = new Map(
  Object.entries(properties).map(([key, [glyph, stuff]]) => [
    key,
    piece(`gp_${key}`, [32, 32], () => solid({ glyph, stuff }, 16, 15, 28)),
  ]),
);

const currency = (number: number, glyph: string, stuff: Stuff) =>
  picture(`atlas/main/tb_huobi${number}.png`, [40, 40], () => solid({ glyph, stuff }, 20, 19, 35));

/** The pale shape of what belongs in a slot, for the parts from 1 on. */
const slots = (prefix: string, glyphs: string[]) =>
  glyphs.map((glyph, i) =>
    picture(`atlas/general/${prefix}${i + 1}.png`, [96, 96], () => sign(glyph, 48, 48, 62, '#7FA6A3')),
  );

/**
 * The part number is appended to the prefix as text, so `tb_eq200` yields `tb_eq2001` to
 * `tb_eq2004`. The first eight slots follow the order of parts used for the equipment icons, from
 * helmet to armour.
 */
export const pictures: Picture[] = [
  ...signs.values(),
  ...['hpmax', 'att', 'def'].map(key => alias(`atlas/common/${key}.png`, signs.get(key)!)),
  alias('atlas/common/gp_4.png', signs.get('speed')!),
  currency(1, 'cash', 'bronze'),
  currency(2, 'ingot', 'gold'),
  currency(3, 'cut-diamond', 'water'),
  ...slots('tb_eq', ['guan', 'jian', 'gem-pendant', 'bracers', 'ring', 'leather-boot', 'belt', 'hanfu']),
  ...slots('tb_eq200', ['feathered-wing', 'feather', 'ring', 'yupei']),
  ...slots('tb_eq300', ['saddle', 'whip', 'stirrup', 'horse-head']),
  picture('atlas/general2/tb_fabao0.png', [96, 96], () => sign('gourd', 48, 48, 62, '#7FA6A3')),
];
