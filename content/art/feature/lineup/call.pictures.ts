/*
 * Paints summoning and its book: banners with heroes before their scenery, the night sky, the
 * magic circle, and the buttons and words of the panels. Sky and circle are computed from plain
 * arithmetic without random numbers, so every run gives the same picture. Small helpers bind the
 * atlas folder and the shared look, and the list at the end calls them. Text that needs a number
 * at run time leaves a gap for it.
 */
import { flagPole, tent } from '../../land/furniture';
import { cottage, hall, pagoda } from '../../land/house';
import { imperial } from '../../land/roof';
import { broadTree } from '../../land/tree';
import { gold1, gold2, ink9 } from '../../pen/colours';
import { lettering } from '../../pen/letters';
import { radial } from '../../pen/paint';
import { brushLine, circle, d, path, place, rect, repeat, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, hero } from '../../place/actors';
import { banner, type Motif, nothing, stage } from '../../place/scenery';
import { badge, medal } from '../../ui/medal';

export const about = 'Summoning and its book';

const mall = (name: string) => `atlas/mall/${name}.png`;

/** Words of the senior panel, each run around its own middle; the count is written into the gap. */
const promise = (name: string, ...runs: [middle: number, text: string][]) =>
  picture(mall(name), [340, 36], () =>
    runs
      .map(([x, text]) => lettering(x, 27, text, { size: 24, fill: gold1, rim: ink9, rimWidth: 4 }))
      .join(''),
  );

/**
 * The chevron is drawn over the medal, whose centre is (36, 34). The two paths passed in mirror
 * each other about x = 36, with their tips at 27 and 45, so a new one should keep to that axis.
 */
const pager = (name: string, chevron: string) =>
  picture(mall(name), [72, 74], () => medal(36, 34, 33) + brushLine(chevron, gold2, 5));

function nightSky(): string {
  // Scatters the stars by a fixed rule; the squared terms break up the even rows that a plain
  // multiple would give. For i = 1, x is 405.4 + 31 = 436.4, y is 263 + 7 = 270, the radius 1.2
  // and the opacity 0.44. The remainders keep each centre inside 656 by 640.
  const star = (i: number) =>
    circle((i * 0.618 * 656 + 31 * i * i) % 656, (i * 263 + 7 * i * i) % 640, 0.8 + (i % 4) * 0.4, gold1, {
      opacity: 0.3 + (i % 5) * 0.14,
    });
  // The sky goes first, since it is opaque and would hide any star drawn before it.
  return (
    rect(0, 0, 656, 640, radial(['#4A3F86', ['#24224F', 1, 0.55], '#11132B'], { reach: 0.72 })) +
    repeat(110, star)
  );
}

/** Rings with the eight trigrams between them, around (0, 0). */
function summoningCircle(): string {
  // Shared by rings, bars and squares; those that need another width or strength spread it and
  // override just that.
  const look = { stroke: gold2, width: 1.2, strokeOpacity: 0.6 };
  // A broken bar is 13 + 6 + 13 = 32 long, the same as a whole one, so both reach from -16 to 16
  // and stack evenly.
  const bar = (y: number, isBroken: boolean) =>
    path(isBroken ? d`M-16 ${y}h13m6 0h13` : d`M-16 ${y}h32`, 'none', {
      ...look,
      width: 3,
      strokeOpacity: 0.8,
    });
  // The three lowest bits of i choose the bars, and a set bit breaks one. For i = 5, binary 101,
  // the first and third are broken and the second is whole. They lie at -178, -171 and -164,
  // around the middle of the band between the rings of 152 and 190.
  const trigram = (i: number) => repeat(3, line => bar(-178 + 7 * line, Boolean((i >> line) & 1)));
  // Its corners lie 152 from the centre, so they touch the inner ring. Change that radius and
  // these four numbers must follow.
  const square = path('M0-152L152 0L0 152L-152 0Z', 'none', { ...look, strokeOpacity: 0.25 });
  // Rotates around (0, 0), which is why all parts are drawn about that point and moved into the
  // picture at the very end.
  const turned = (degrees: number, body: string) => place(0, 0, body, `rotate(${degrees})`);
  // Trigrams stand every 45 degrees, with a dot halfway between neighbours at 22.5. The second
  // square, turned by 45, makes an eight-pointed star with the first.
  return (
    [196, 190, 152].map(radius => circle(0, 0, radius, 'none', look)).join('') +
    repeat(8, i => turned(45 * i, trigram(i)) + turned(45 * i + 22.5, circle(0, -171, 3, gold2))) +
    square +
    turned(45, square)
  );
}

const immortal: Motif = () => actor(hero(2029), { x: 10, size: 0.94, does: 'hails' });

/**
 * The left figure is larger, lower and drawn last, so it seems nearer.
 */
const villagers: Motif = () =>
  actor(hero(2018), { x: 76, y: -4, size: 0.9 }) + actor(hero(2017), { x: -20, y: 4, size: 0.96 });
const cottages: Motif = () => place(-140, 0, broadTree(), scaled(1.2)) + place(20, 0, cottage(), scaled(0.9));

/**
 * Drawn from back to front: the outer pair at y = -14, the inner pair at -4, and the single figure
 * in the middle at 8 last. Another order would let those behind cover those in front.
 */
const gathering: Motif = () =>
  actor(hero(2024), { x: -104, y: -14, size: 0.84 }) +
  actor(hero(2025), { x: 108, y: -14, size: 0.84 }) +
  actor(hero(2005), { x: 50, y: -4, size: 0.9 }) +
  actor(hero(2012), { x: -54, y: -4, size: 0.9 }) +
  actor(hero(2027), { y: 8 });

const comrades: Motif = () =>
  actor(hero(2010), { x: -98, y: -8, size: 0.9, does: 'conjures' }) +
  actor(hero(2023), { x: 76, y: -8, size: 0.9 }) +
  actor(hero(2020), { x: -10, y: 6, size: 0.94 });
const camp: Motif = () =>
  place(-130, 0, tent('#C9A45A'), scaled(1.1)) + place(120, 0, flagPole('阵'), scaled(0.9));

/**
 * The circle is moved to (200, 200) in a picture of 400, so its outer ring of 196 just fits with
 * its stroke. The sky passes as a bare function because it needs no placing.
 */
export const pictures: Picture[] = [
  stage('bg_zaohuan.jpg', 'jade', nothing, 440),
  banner('bg_gaoji.jpg', 'dusk', immortal, 280, { afar: () => pagoda(5, imperial) }),
  banner('bg_youqing.jpg', 'dawn', villagers, 280, { afar: cottages }),
  banner('bg_handbook.jpg', 'jade', gathering, 220, { afar: () => hall({ half: 130 }) }),
  banner('bg_lineups.jpg', 'azure', comrades, 220, { afar: camp }),
  picture('texture/bigImage/bg_summoned.jpg', [656, 640], nightSky),
  picture(mall('pic_fazhen'), [400, 400], () => place(200, 200, summoningCircle())),

  badge(mall('medal-book'), 'scroll-unfurled'),
  badge(mall('medal-lineups'), 'crossed-swords'),
  badge(mall('medal-search'), 'magnifying-glass'),
  pager('btn-left', 'M41 20L27 34L41 48'),
  pager('btn-right', 'M31 20L45 34L31 48'),
  promise('wz_ssrk', [120, '首次召唤必得SR伙伴']),
  promise('wz_nci', [43, '再召唤'], [222, '次，下次必得SSR']),
  promise('wz_bcbc', [126, '本次召唤必得SSR伙伴']),
  picture(
    mall('pic_weihuode'),
    [102, 102],
    () =>
      rect(0, 0, 102, 102, ink9, { opacity: 0.4 }) +
      lettering(51, 92, '未结识', { size: 20, fill: '#DDE3E0', rim: ink9, rimWidth: 4 }),
  ),
];
