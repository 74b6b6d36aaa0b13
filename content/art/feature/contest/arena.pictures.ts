/*
 * Lists the arena's pictures as pairs of an output path and a drawing function that returns SVG
 * text. The height and feet of the terraces come from the view's own places module, so the painted
 * ground and the window share one set of numbers. Figures and scenery are strings joined with +,
 * and what is joined later is painted on top.
 */
import { ARENA_FEET, ARENA_HEIGHT } from '../../../view/arena/places';
import { drum, flagPole } from '../../land/furniture';
import { linear } from '../../pen/paint';
import { mirrored, path, place } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, hero } from '../../place/actors';
import { banner, type Motif, terraces } from '../../place/scenery';
import { badge } from '../../ui/medal';

export const about = 'The arena: its terraces, the ribbons of the ranks, and the banners of its ladder';

/**
 * Exported because the tournament banners use the same backdrop. The drum is joined outside
 * mirrored, so it is drawn once, after the poles and over them.
 */
export const drumAndFlags: Motif = () => mirrored(place(70, 0, flagPole(''), 'scale(.9)')) + drum();

/**
 * Both ends are notched inwards by 10: the right edge goes from 146 to 136 and the left from 2 to
 * 12. The margin of 2 leaves room for half of the 1.5 stroke.
 */
const ribbon = (file: string, light: string, dark: string) =>
  picture(`atlas/jjc/${file}.png`, [148, 34], () =>
    path('M2 2H146L136 17L146 32H2L12 17Z', linear([light, dark]), { stroke: '#F2CF68', width: 1.5 }),
  );

/**
 * The side figures come first and the larger middle one last, so it overlaps them and stands in
 * front.
 */
const theBest: Motif = () =>
  actor(hero(2008), { x: -88, y: -8, size: 0.88 }) +
  actor(hero(2029), { x: 88, y: -8, size: 0.88 }) +
  actor(hero(2016), { y: 6, size: 0.96 });
const champion: Motif = () => actor(hero(2013), { size: 0.78, does: 'invokes' });

export const pictures: Picture[] = [
  terraces('pic_jjc.jpg', 'dawn', ARENA_HEIGHT, ARENA_FEET, () => mirrored(place(104, 0, flagPole('')))),
  banner('bg_jjc_rank.jpg', 'dawn', theBest, 220, { afar: drumAndFlags }),
  banner('bg_jjc_feats.jpg', 'dusk', champion, 220, { afar: drumAndFlags }),
  ribbon('pic_rankbg', '#B8402F', '#7A1F18'),
  ribbon('pic_rankbg2', '#2F7FB8', '#1A4470'),
  badge('atlas/jjc/medal-ladder.png', 'podium-winner'),
  badge('atlas/jjc/medal-shop.png', 'shop'),
];
