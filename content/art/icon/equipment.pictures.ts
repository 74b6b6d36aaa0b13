/*
 * Builds the item icons for equipment out of silhouettes, each filled with a body stuff. The table
 * of parts gives every part three cuts, and `suit` picks one cut by fineness, lays the trim stuff
 * inside its outline and numbers the eight results after a base. The six makes and the two sets
 * all go through `suit`, while `gear` serves the simpler pieces, which have no trim and no
 * sparkle.
 */
import type { Stuff } from '../pen/colours';
import type { Picture } from '../picture';
import { band, item, of } from './paint';

export const about =
  'Equipment by part and quality, the two great sets, and the gear of mounts, wings and pets';

/** A silhouette with the outline of its trim. */
type Cut = [glyph: string, trim: string];

/**
 * The lower left triangle of the 512-unit box, where the trim colours a hilt apart from its blade.
 */
const hilt = 'M0 270L242 512H0Z';
const middle = (half: number) => `M${256 - half} 0h${2 * half}V512H${256 - half}Z`;

/** Helmet, weapon, necklace, wrister, ring, boots, belt and armour, each plain, fine and splendid. */
const parts: [Cut, Cut, Cut][] = [
  [
    ['guan', band(270, 512)],
    ['guan', band(0, 270)],
    ['jewel-crown', middle(56)],
  ],
  [
    ['jian', hilt],
    ['broadsword', hilt],
    ['relic-blade', hilt],
  ],
  [
    ['yupei', band(320, 512)],
    ['gem-pendant', band(0, 200)],
    ['gem-necklace', band(0, 130)],
  ],
  [
    ['bracer', band(380, 512)],
    ['bracers', band(0, 170)],
    ['gauntlet', band(0, 230)],
  ],
  [
    ['ring', middle(50)],
    ['big-diamond-ring', band(190, 512)],
    ['power-ring', 'M0 0H170L330 512H0Z'],
  ],
  [
    ['leather-boot', band(0, 190)],
    ['boots', band(400, 512)],
    ['wingfoot', 'M0 0H290V290H0Z'],
  ],
  [
    ['belt', 'M190 250H340V400H190Z'],
    ['belt', 'M190 250H340V400H190Z'],
    ['belt-armor', middle(70)],
  ],
  [
    ['hanfu', band(296, 340)],
    ['hanfu', band(296, 340)],
    ['lamellar', `M0 0H150V250H0ZM362 0H512V250H362Z`],
  ],
];

/** Body and trim of the qualities from white to red. */
const makes: [body: Stuff, trim: Stuff][] = [
  ['cloth', 'wood'],
  ['bone', 'bronze'],
  ['steel', 'sapphire'],
  ['jade', 'gold'],
  ['gold', 'ruby'],
  ['night', 'gold'],
];

/** The eight parts in one make, under the icon numbers after `base`. */
const suit = (base: number, fineness: number, [body, trim]: [Stuff, Stuff], splendour: number) =>
  parts.map((cuts, i) => {
    // Fineness must be 0, 1 or 2, as each part has just three cuts.
    const [glyph, outline] = cuts[fineness]!;
    // Numbers start one after the base, so base 2010 gives 2011 to 2018 in the order of `parts`.
    // Reordering the parts would move pictures to other items.
    return item(base + i + 1, of(glyph, body, [trim, outline]), splendour);
  });

const gear = (base: number, pieces: [glyph: string, stuff: Stuff][]) =>
  pieces.map(([glyph, stuff], i) => item(base + i + 1, of(glyph, stuff)));

/**
 * Two neighbouring makes share a cut, and sparkle starts at the fourth. Jade, at index 3, gets
 * base 2040, fineness 1 and splendour 1; night, at index 5, gets base 2060, fineness 2 and
 * splendour 3. The first set fills 301 to 308, so the second can begin at 309 from base 308.
 */
export const pictures: Picture[] = [
  ...makes.flatMap((make, i) => suit(2010 + i * 10, Math.floor(i / 2), make, Math.max(0, i - 2))),
  ...suit(300, 2, ['water', 'gold'], 3),
  ...suit(308, 2, ['amethyst', 'steel'], 3),
  ...gear(3100, [
    ['saddle', 'wood'],
    ['whip', 'bronze'],
    ['stirrup', 'steel'],
    ['horse-head', 'bronze'],
  ]),
  ...gear(3200, [
    ['feathered-wing', 'bone'],
    ['feather', 'fire'],
    ['ring', 'jade'],
    ['yupei', 'water'],
  ]),
  ...gear(3300, [
    ['tiger-head', 'steel'],
    ['scale-mail', 'jade'],
    ['claw-slashes', 'steel'],
    ['prayer-beads', 'gold'],
  ]),
  ...gear(3400, [
    ['seal', 'gold'],
    ['talisman', 'paper'],
    ['crystal-ball', 'amethyst'],
    ['yupei', 'gold'],
  ]),
];
