/*
 * Paints the pet windows and the icons of what pets learn, carry and receive. Icon numbers come
 * from functions in the pet table, so pictures and game data agree on them. Books and pearls wrap
 * a sign in a common shape, and greater kinds get richer colours, a rim or sparkles. An art gives
 * four pictures, since it has a normal and a great form, each shown both as an item and as a
 * skill.
 */
import {
  artIcon,
  CORES,
  coreIcon,
  GREAT_CORES,
  PET_ARTS,
  PetGift,
  petGiftIcon,
} from '../../../table/lineup/petIds';
import { band, iconSize, item, itemPath, of, skillIcon, solid, sparkle, type Thing } from '../../icon/paint';
import { gold1, gold3, ink9, stuffs } from '../../pen/colours';
import { linear, radial } from '../../pen/paint';
import { circle, rect } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { nothing, stage } from '../../place/scenery';
import { badge, sign as paleSign } from '../../ui/medal';
import { padlock } from '../../ui/sign';
import { tagged } from '../../ui/title';

export const about = 'The pet windows, and the books, inner cores and gifts of pets';

const pet = (name: string) => `atlas/pet/${name}.png`;
/**
 * Used with the same icon number as itemPath, so an item and its skill differ in folder and
 * drawing, not in number.
 */
const skillPath = (icon: number) => `texture/icon/skill/Icon_${icon}.png`;

/**
 * The last number is the splendour handed on to item, from 0 for plain gifts to 3 for the divine
 * egg and the great cores. The gift itself gives the icon number, so the order of the rows is
 * free.
 */
const GIFTS: [gift: PetGift, thing: Thing, splendour: number][] = [
  [PetGift.Egg, of('cosmic-egg', 'jade'), 0],
  [PetGift.RareEgg, of('cosmic-egg', 'gold'), 2],
  [PetGift.DivineEgg, of('cosmic-egg', 'ruby'), 3],
  [PetGift.Care, of('swap-bag', 'water', ['gold', band(0, 170)]), 0],
  [PetGift.Books, of('book-pile', 'sapphire'), 0],
  [PetGift.GreatBooks, of('book-pile', 'gold'), 2],
  [PetGift.Cores, of('locked-chest', 'amethyst'), 1],
  [PetGift.GreatCores, of('locked-chest', 'fire'), 3],
];

/**
 * Three layers: the cover, a paper disc and the sign upon it. Disc and sign are centred near x =
 * 51, 5 to the right of the cover's middle. The disc gives the sign a light ground, whatever the
 * colour of the book.
 */
const book = (sign: Thing, isGreat: boolean) =>
  solid(of('stitchedBook', isGreat ? 'ruby' : 'sapphire'), 46, 47, 82) +
  circle(51, 46, 23, stuffs.paper[0], { stroke: isGreat ? gold3 : ink9, width: 2 }) +
  solid(sign, 51, 45, 36);

/**
 * The sign's stuff colours the pearl, so the sign itself is redrawn in bone; in its own stuff it
 * would hardly stand out. Spreading the sign makes a new object and leaves the one passed in as it
 * was.
 */
const pearl = (sign: Thing) =>
  circle(48, 48, 36, radial([...stuffs[sign.stuff]]), { stroke: ink9, width: 3 }) +
  solid({ ...sign, stuff: 'bone' }, 48, 47, 44);

/**
 * Meant to follow a skill icon in the string, so that the frame and its sparkle lie on top. The
 * fill is none, or it would cover the icon.
 */
const greatRim = () =>
  rect(5, 5, 86, 86, 'none', { radius: 8, stroke: gold1, width: 4 }) + sparkle(80, 17, 12);

/**
 * The padlock of pic_p_lock is enlarged by a group of its own, so its offset of (4, 3) is doubled
 * as well and lands at (8, 6). The equipment signs are numbered from 1 in the order of their
 * glyphs.
 */
export const pictures: Picture[] = [
  stage('bg_pet.jpg', 'jade', nothing, 490),
  stage('bg_pet_merge.jpg', 'dusk', nothing, 560),

  badge(pet('medal-properties'), 'magnifying-glass'),
  badge(pet('medal-release'), 'open-gate'),
  badge(pet('medal-pills'), 'gourd'),
  badge(pet('medal-patterns'), 'rune-stone'),
  badge(pet('medal-forget'), 'broom'),
  badge(pet('btn-rename'), 'quill-ink'),
  tagged(pet('wz_tiansheng'), '天生', 'gold'),
  tagged(pet('wz_yixuexi'), '已学习', 'jade'),
  tagged(pet('wz_xuexi'), '可学习', 'jade'),
  tagged(pet('wz_lock_hc'), '合宠'),
  tagged(pet('wz_lock_by'), '变异', 'rose'),
  picture(pet('pic_p_lock'), [44, 48], () => `<g transform="scale(2)">${padlock(4, 3)}</g>`),
  picture(pet('core-ground'), [96, 96], () => circle(48, 48, 47, linear(['#93D2BC', '#2F8C7D']))),
  picture(pet('pic_mask'), [84, 84], () => rect(0, 0, 84, 84, ink9, { radius: 6, opacity: 0.55 })),
  picture(pet('tb_locked'), [36, 36], () => solid(of('padlock', 'gold'), 18, 17, 32)),
  picture(pet('tb_unlocked'), [36, 36], () => solid(of('padlock-open', 'steel'), 18, 17, 32)),

  ...['tiger-head', 'scale-mail', 'claw-slashes', 'prayer-beads'].map((glyph, index) =>
    picture(pet(`tb_eq${index + 1}`), [96, 96], () => paleSign(glyph, 48, 48, 62, '#7FA6A3')),
  ),
  picture(pet('tb_eq_any'), [96, 96], () => solid(of('paw-print', 'bone'), 48, 47, 60)),

  ...GIFTS.map(([gift, thing, splendour]) => item(petGiftIcon(gift), thing, splendour)),
  ...PET_ARTS.flatMap(([, , glyph, stuff], index) =>
    [false, true].flatMap(isGreat => {
      // Arts count from 1, hence index + 1, while coreIcon below takes the index as it is. The
      // first art asks for artIcon(1, false) and then artIcon(1, true).
      const [icon, sign] = [artIcon(index + 1, isGreat), of(glyph, stuff)];
      // A great art shows its rank in two ways: the book turns ruby with a gold rim, and the skill
      // icon gets the frame. The empty string keeps the joining valid for a normal one.
      return [
        picture(itemPath(icon), iconSize, () => book(sign, isGreat)),
        picture(skillPath(icon), iconSize, () => skillIcon(sign) + (isGreat ? greatRim() : '')),
      ];
    }),
  ),
  ...CORES.flatMap(([, glyph, stuff], index) => {
    const [icon, sign] = [coreIcon(index), of(glyph, stuff)];
    // GREAT_CORES is the boundary: cores before it are great, and those from it onwards end here
    // with a single plain pearl and no skill icon. So great ones must come first in CORES. flatMap
    // takes a lone picture as well as an array.
    if (index >= GREAT_CORES) return picture(itemPath(icon), iconSize, () => pearl(sign));
    // A great core adds two sparkles to its pearl and also gets a skill icon under the same
    // number.
    return [
      picture(itemPath(icon), iconSize, () => pearl(sign) + sparkle(77, 19, 11) + sparkle(17, 74, 7)),
      picture(skillPath(icon), iconSize, () => skillIcon(sign)),
    ];
  }),
];
