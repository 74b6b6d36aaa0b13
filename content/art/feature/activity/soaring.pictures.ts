/*
 * The pictures of the pass are drawn in three ways: scenes handed to banner and stage, a framed
 * void that joins a scenery with cracks, and small icons made by two helpers. The gate and the
 * token bearer are each used twice with different settings, so a change to either shows in two
 * pictures. The helpers produce pairs that differ only in their arguments, which keeps the two of
 * a pair in the same place and size.
 */
import { solid } from '../../icon/paint';
import { cloudBank } from '../../land/cloud';
import { hall } from '../../land/house';
import { imperial } from '../../land/roof';
import { gold1, gold2, ink9 } from '../../pen/colours';
import { circle, path, place, repeat, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, player } from '../../place/actors';
import { banner, framed, type Motif, scenery, seedOf, sized, stage } from '../../place/scenery';
import { type MedalLook, mark, medal } from '../../ui/medal';

export const about = 'The soaring pass: its gate of heaven, its card and the road through the void';

/**
 * The clouds come after the hall and so cover its foot. They begin at -140 and are 260 wide, which
 * centres them on the hall's x of -10.
 */
const heavensGate = () =>
  place(-10, -14, hall({ half: 120, name: '南天门', made: imperial }), scaled(0.6)) +
  cloudBank(-140, -40, 260, { height: 50 });

/**
 * Used both as the file name and as the source of the scenery's seed, so a new name can also
 * change how the scenery falls out.
 */
const VOID = 'bg_xukong.jpg';
/**
 * Goes to both framed and scenery; one constant keeps the drawn sky as high as its frame.
 */
const VOID_HEIGHT = 696;

/** The sky breaks around (0, 0). */
const cracks = () =>
  [
    'M0 0L46 -38 60 -96 124 -128 150 -214',
    'M60 -96L36 -150 58 -206',
    'M0 0L-58 -20 -92 -78 -168 -92 -214 -168',
    'M-92 -78L-78 -140 -112 -196',
    'M0 0L70 18 118 -8 196 22 290 -4',
    'M118 -8L168 -60 236 -72',
    'M0 0L-64 34 -132 22 -190 62 -292 48',
    'M0 0L22 56 -4 104 26 152',
  ]
    .map(line => path(line, 'none', { stroke: '#FFF3D6', width: 3, strokeOpacity: 0.55 }))
    .join('');

/**
 * Painted upwards from the cloud: medal next, mark last. Medal and mark share the centre (66, 46),
 * half of the width of 132, and must be moved together.
 */
const point = (file: string, look: MedalLook, glyph: string) =>
  picture(
    `atlas/vip/${file}.png`,
    [132, 116],
    () => cloudBank(6, 62, 120, { height: 40 }) + medal(66, 46, 40, look) + mark(glyph, 66, 46, 48),
  );

/**
 * The centres run 10, 30 and so on to 110. The ends lie 10 from the edges, half of the spacing of
 * 20, so strips laid end to end keep an even row.
 */
const steps = (file: string, colour: string) =>
  picture(`atlas/vip/${file}.png`, [120, 16], () =>
    repeat(6, step => circle(10 + 20 * step, 8, 5.5, colour, { stroke: ink9, width: 2 })),
  );

/**
 * Drawn at its own size on the banner and enlarged by 1.2 on the card's stage.
 */
const tokenBearer: Motif = () =>
  solid({ glyph: 'token', stuff: 'amethyst' }, 102, -128, 84) +
  actor(player(1012, { wings: 7012 }), { x: -24, size: 0.92, does: 'hails' });

/**
 * The cracks are drawn around (0, 0) and moved to (328, 260), the same 328 that scenery is given.
 * Their points reach from -292 to 290, so on the picture they run from 36 to 618 across. They
 * follow the scenery in the text because they must lie on top of it.
 */
export const pictures: Picture[] = [
  banner('bg_feisheng.jpg', 'azure', heavensGate, 240),
  banner('bg_feisheng2.jpg', 'dawn', heavensGate, 240),
  banner('bg_feishengling.jpg', 'dusk', tokenBearer),
  framed(
    VOID,
    VOID_HEIGHT,
    () => scenery('dusk', VOID_HEIGHT, 328, seedOf(VOID)) + place(328, 260, cracks()),
  ),
  stage('bg_feishengka.jpg', 'dusk', sized(1.2, tokenBearer), 480, () => hall({ half: 130, made: imperial })),
  picture('atlas/vip/tb_feishengling.png', [64, 64], () =>
    solid({ glyph: 'token', stuff: 'amethyst' }, 32, 32, 58),
  ),
  point('pic_guan0', 'lacquer', 'pagoda'),
  point('pic_guan1', 'feast', 'crossed-swords'),
  steps('pic_fsline0', gold1),
  steps('pic_fsline1', gold2),
];
