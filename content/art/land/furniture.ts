/*
 * Draws the furnishings of streets and courts, from lamp posts to a bridge, as strings of shapes
 * around a local origin that a caller can place. Pieces are joined from back to front, so the
 * order of the sums decides what covers what. Shared gradients and a stone footing keep the
 * objects alike, while lanterns, banners and roofs come from the house and roof modules. The
 * numbers within one object depend on each other, as where a rope ends and a bucket begins.
 */
import { cinnabar, gold2, gold3, ink9, mix, paper1 } from '../pen/colours';
import { linear, radial } from '../pen/paint';
import { brushLine, circle, d, ellipse, line, mirrored, path, place, rect, repeat } from '../pen/svg';
import { banner, lantern } from './house';
import { roof, timber } from './roof';

/* What stands in streets and courts, each on (0, 0), sized for figures of 150. */

const post = '#3A2622';
/**
 * Taken from the timber set once, so these objects keep their materials even when houses beside
 * them are built with another set.
 */
const { stone, stoneSide, stoneShade, wood, darkWood } = timber;
/**
 * Shaded sideways from light to dark, which makes flat outlines look round; bronze below is shaded
 * from top to bottom instead.
 */
const carved = () => linear([stone, stoneSide, stoneShade], 'right');
/**
 * A stop is either a bare colour or a colour with its opacity and, where given, its offset along
 * the gradient.
 */
const bronze = () => linear(['#C5D9B2', ['#7DA78E', 1, 0.35], ['#3F6F65', 1, 0.75], '#274E4B']);
/**
 * Rises to y -14, while the poles that use it end at -10. It must be joined after the pole so that
 * the overlap hides the pole's lower end.
 */
const footing = () => path('M-13 3L-9-14H9L13 3Z', carved());

/**
 * The lantern hangs at (32, -142), a point on the crossbar; move the two together.
 */
export const lampPost = () =>
  rect(-3.5, -150, 7, 140, post) +
  brushLine('M-8-142H38M0-120Q6-140 22-142', post, 5) +
  footing() +
  lantern(32, -142, 1.7);

/**
 * The glow comes after the lamp box, so it tints the stone, but before the window and the roof,
 * which stay crisp on top of it.
 */
export const stoneLantern = () =>
  path('M-20 4L-15-10H-7V-38H-17V-46H17V-38H7V-10H15L20 4Z', carved()) +
  rect(-13, -68, 26, 22, stoneSide) +
  circle(
    0,
    -57,
    30,
    radial([
      ['#FFD48A', 0.5],
      ['#FFD48A', 0],
    ]),
  ) +
  rect(-8, -65, 16, 16, '#FFE2A0') +
  path('M-27-72Q-10-72 0-88Q10-72 27-72L20-65H-20Z', carved()) +
  circle(0, -90, 4.5, stone);

/**
 * The banner grows by 30 for each letter. Five letters reach 5 * 30 + 22 + 12 = 184 below its top
 * at -186, just clear of the ground; a sixth would go past it.
 */
export const flagPole = (word: string, colour = cinnabar) =>
  rect(-3, -200, 6, 190, post) +
  path('M0-222L6-200H-6Z', gold3) +
  line('M0-188H50', post, 4) +
  banner(27, -186, word, colour) +
  footing();

/** Carved pillar with a cloud through its head. */
export const column = () =>
  path('M-30 6V-14H-22V-28H22V-14H30V6Z', carved()) +
  rect(-14, -200, 28, 172, linear(['#FBF8EA', stone, stoneSide], 'right')) +
  line(
    repeat(5, i => d`M-14 ${-44 - i * 28}q14 2 28-16`),
    gold3,
    3,
  ) +
  path('M-44-170Q-36-188-22-182Q-8-196 8-184Q24-192 30-180Q42-182 50-174Q20-166-44-170Z', paper1, {
    stroke: gold3,
    width: 2,
  }) +
  ellipse(0, -202, 22, 7, stone) +
  circle(0, -216, 11, linear([gold2, '#C08A38']));

/**
 * Legs and handles are painted before the bowl so that their ends disappear behind it. The sticks
 * rise from the top of the rim at -80, and the smoke begins just above the tallest tip.
 */
export const burner = () =>
  path('M-38-14L-45 4H-32L-25-14ZM38-14L45 4H32L25-14ZM-6-10V8H6V-10Z', '#3B5A50') +
  line('M-50-78V-98C-50-108-38-108-38-98V-78M50-78V-98C50-108 38-108 38-98V-78', '#6E9C86', 8) +
  path('M-54-70H54C58-35 38-6 0-6S-58-35-54-70Z', bronze()) +
  rect(-61, -80, 122, 13, '#A9CBA8', { radius: 3 }) +
  brushLine('M-42-48C-29-58-16-38 0-48S29-58 42-48', gold3, 3.6) +
  line('M-10-80V-104M0-80V-110M10-80V-104', '#A24534', 2.5) +
  brushLine('M-2-114C-16-136 12-146-2-170C-10-188 14-194 6-214', '#F7F7EC', 10, { strokeOpacity: 0.45 });

/** The furnace of the forge, 200 wide. */
export function furnace(): string {
  const inked = { stroke: '#0E2426', width: 4 };
  const metal = linear([gold2, gold3, '#9A6A28']);
  const patina = linear(['#173F3E', ['#5FA78C', 1, 0.26], ['#2B7064', 1, 0.56], '#0F2C2E'], 'right');
  // Nine studs from x -80 to 80, on the middle line of the rim that spans y -126 to -110.
  const stud = (i: number) => circle(-80 + i * 20, -118, 2.6, '#7A5120');
  // Stroked twice, 15 wide in the dark colour and then 7 wide in gold. That leaves 4 of dark on
  // each side, the same as the outline of the other parts.
  const handle = 'M94-126V-146C94-160 72-160 72-146V-126';
  const fire =
    'M-62 6C-66-8-58-20-50-26C-50-16-46-12-42-14C-46-32-34-44-28-52L20-56C26-44 30-36 28-28C34-30 38-34 38-40C50-28 58-8 58 6Z';
  // The hot heart shares the base line of the larger flame. Its tip at y -38 lies behind the bowl,
  // whose underside reaches -34 in the middle.
  const core =
    'M-44 6C-46-4-40-12-34-16C-33-8-30-6-26-8C-28-22-16-30-10-36C-9-26-4-22 0-24C2-30 2-34 4-38C12-28 16-18 14-10C20-12 24-16 26-20C36-12 40-2 40 6Z';
  // Fire first, then legs and bowl in front of it. The bowl's outline is painted a second time
  // with a gradient that is clear down to 60 percent and orange at the bottom, so firelight seems
  // to touch the underside.
  return (
    ellipse(0, 4, 112, 20, ink9, { opacity: 0.35 }) +
    ellipse(
      0,
      -6,
      104,
      46,
      radial([
        ['#FF8A2B', 0.75],
        ['#FF8A2B', 0],
      ]),
    ) +
    path(fire, linear(['#FFD35C', '#FF8A2B', '#D8391C'])) +
    path(core, '#FFEBA4', { opacity: 0.8 }) +
    mirrored(
      path('M74-70C92-40 92-14 80 6H60C66-14 60-34 48-52Z', patina, inked) +
        line(handle, inked.stroke, 15) +
        line(handle, gold3, 7),
    ) +
    path('M-92-112C-98-64-66-34 0-34S98-64 92-112Z', patina, inked) +
    path(
      'M-92-112C-98-64-66-34 0-34S98-64 92-112Z',
      linear([
        ['#FF8A2B', 0],
        ['#FF8A2B', 0, 0.6],
        ['#FF8A2B', 0.6],
      ]),
    ) +
    brushLine(
      'M-78-92C-60-104-46-80-28-92S8-104 28-92S60-80 78-92M-66-66C-44-54-20-48 0-48S44-54 66-66',
      gold2,
      3.4,
    ) +
    circle(0, -76, 19, metal, inked) +
    circle(0, -76, 12.5, radial(['#FFF9D8', '#FFC457', '#D8391C'])) +
    rect(-100, -126, 200, 16, metal, inked) +
    repeat(9, stud) +
    path('M-62-128C-58-158-30-172 0-172S58-158 62-128Z', patina, inked) +
    line('M-46-136C-40-152-22-160 0-160S40-152 46-136', gold2, 2.6) +
    circle(0, -180, 11, metal, inked)
  );
}

/**
 * The foot stands on (x, y). The red lid comes after the body and covers its flat upper edge at
 * -40.
 */
const jar = (x: number, y: number, clay: string) =>
  place(
    x,
    y,
    path(
      'M-10-40C-28-32-26-8-13 0H13C26-8 28-32 10-40Z',
      linear([mix(clay, '#FFFFFF', 0.3), clay, mix(clay, ink9, 0.4)], 'right'),
    ) +
      rect(-11, -47, 22, 9, cinnabar, { radius: 3 }) +
      path('M0-30L9-20L0-10L-9-20Z', '#F3D9A4'),
  );

/**
 * Joined by rising y, so the jar nearest the viewer overlaps the two behind it.
 */
export const jars = () => jar(-16, -8, '#8A5A3C') + jar(20, -4, '#6E4A3A') + jar(-2, 8, '#A06A44');

/** Market stall under a striped awning, with heaps of wares. */
export function stall(cloth: string, wares: readonly string[]): string {
  // Six stripes are 24 wide at the top and 32 at the bottom, so the awning spreads from -72..72 to
  // -96..96, and each ends in a rounded scallop. Even stripes take the cloth colour. Changing the
  // number of stripes means changing these widths and starting points too.
  const stripe = (i: number) =>
    path(d`M${-72 + i * 24} -158h24L${-64 + i * 32} -116q0 14-16 14t-16-14Z`, i % 2 ? paper1 : cloth);
  // Heaps stand 50 apart from x -50, so three wares fill the counter and a fourth would sit at
  // 100, beyond its edge at 84. The basket is added after the four balls and hides their lower
  // parts.
  const heap = (colour: string, i: number) =>
    place(
      -50 + i * 50,
      -54,
      [
        [-11, -4],
        [11, -4],
        [0, -14],
        [0, -2],
      ]
        .map(([x, y]) => circle(x!, y!, 8, colour, { stroke: mix(colour, ink9, 0.3), width: 1 }))
        .join('') + path('M-23-2H23L17 10H-17Z', '#C99A5A'),
    );
  // The awning comes after posts and wares, so it covers the tops of the posts.
  return (
    mirrored(rect(76, -120, 6, 120, darkWood)) +
    rect(-84, -66, 168, 26, '#B98552') +
    rect(-84, -40, 168, 40, linear(['#8A5A36', '#5E3A26'])) +
    path('M-44-40H44V-12L0-4L-44-12Z', cloth, { stroke: gold2, width: 1.5 }) +
    wares.map(heap).join('') +
    repeat(6, stripe) +
    path('M-96-116H96Q96-102 80-102H-80Q-96-102-96-116Z', ink9, { opacity: 0.1 }) +
    brushLine('M-76-158H76', darkWood, 5)
  );
}

/**
 * The ellipse at the rim has the same radii, 42 and 16, as the arc at the foot, which makes the
 * wall read as a cylinder. The rope ends at -62, exactly where the bucket starts.
 */
export const well = () =>
  path('M-42-34V-6A42 16 0 0 0 42-6V-34Z', carved()) +
  ellipse(0, -34, 42, 16, stone) +
  ellipse(0, -34, 31, 10, '#2C5C60') +
  mirrored(rect(38, -112, 7, 84, wood)) +
  line('M-40-84H40', darkWood, 7) +
  line('M0-84V-62', '#C99A5A', 2) +
  path('M-9-62H9L7-46H-7Z', '#8A5A36') +
  place(0, -140, roof({ eave: 66, ridge: 34, height: 34 }));

/**
 * The ring of studs is a dashed circle: dashes of only 0.1 with round caps show up as dots as wide
 * as the stroke.
 */
export const drum = () =>
  brushLine('M-38 0L22-70M38 0L-22-70M-30-12H30', darkWood, 8) +
  circle(0, -82, 44, linear(['#E2603E', '#A02C1E'])) +
  circle(0, -82, 39, 'none', { stroke: gold2, width: 3.4, dash: '.1 10', cap: 'round' }) +
  circle(0, -82, 33, linear([paper1, '#E4D2AA'])) +
  brushLine('M-16-78a16 16 0 1 1 30 4a11 11 0 1 1-18-10a6 6 0 1 1 8 6', cinnabar, 3.4);

/** A temple bell under its own roof. */
export const bell = () =>
  mirrored(rect(66, -176, 9, 176, darkWood) + rect(60, -8, 21, 10, stoneSide)) +
  line('M-84-150H84', darkWood, 8) +
  line('M0-150V-136', gold3, 5) +
  path('M-15-138C-42-132-42-98-46-70L-56-34Q0-24 56-34L46-70C42-98 42-132 15-138Z', bronze(), {
    stroke: '#173F3E',
    width: 3,
  }) +
  line('M-42-106Q0-98 42-106M-48-62Q0-52 48-62', gold3, 3) +
  repeat(9, i => circle(((i % 3) - 1) * 22, -122 + Math.floor(i / 3) * 7, 2.4, gold2)) +
  path('M-58-38Q0-26 58-38L60-28Q0-16-60-28Z', '#C5D9B2', { stroke: '#173F3E', width: 2 }) +
  circle(0, -80, 11, 'none', { stroke: gold2, width: 3 }) +
  place(0, -214, roof({ eave: 104, ridge: 52, height: 48 }));

/** A rope of lanterns between two poles that stand `reach` to each side. */
export const lanternRope = (reach: number) =>
  mirrored(place(reach, 0, rect(-4, -250, 8, 240, darkWood) + circle(0, -252, 7, gold3) + footing())) +
  line(d`M${-reach} -240Q0 -180 ${reach} -240`, post, 2) +
  repeat(5, i => lantern(((i - 2) * reach) / 3, -210 - 30 * ((i - 2) / 3) ** 2, 1.3));

/** A stone bridge from -half to half; its deck is 110 deep around y = 0 and rises in the middle. */
export function bridge(half: number): string {
  // A quadratic curve climbs to half the height of its control point, so the 56 here lifts the
  // middle by 28.
  const arc = (y: number) => d`M${-half} ${y}Q0 ${y - 56} ${half} ${y}`;
  // The same curve run from right to left, so that an arc followed by this closes into a band.
  const back = (y: number) => d`L${half} ${y}Q0 ${y - 56} ${-half} ${y}Z`;
  // Height of that curve above its ends at a given x. It is exact because the control point lies
  // midway; posts and joints rely on it to follow the deck, so 28 must stay half of 56.
  const rise = (x: number) => 28 * (1 - (x / half) ** 2);
  const rail = (y: number) =>
    line(arc(y - 28) + arc(y - 12), wood, 5) +
    repeat(7, i => {
      // Seven posts from end to end. With half 150 the second stands at x -100, where the deck has
      // risen 28 * (1 - 4/9), about 15.6.
      const x = (i / 3 - 1) * half;
      return rect(x - 5, y - rise(x) - 38, 10, 40, darkWood) + circle(x, y - rise(x) - 41, 6, gold3);
    });
  // Each joint starts on the far edge at -50 and drops 110 to the near edge at 60, the two edges
  // the deck is drawn with.
  const joints = repeat(15, i => d`M${(i / 7 - 1) * half} ${-50 - rise((i / 7 - 1) * half)}v110`);
  // The far rail follows the deck and the near rail comes last, so the walkway lies between them.
  // The opening below peaks at y 48 and the near edge of the deck at 32, which leaves 16 of stone
  // over the arch.
  return (
    ellipse(0, 104, half * 0.7, 22, ink9, { opacity: 0.16 }) +
    path(d`${arc(60)}V96H${half * 0.5}Q0 0 ${-half * 0.5} 96H${-half}Z`, linear([stoneSide, stoneShade])) +
    path(arc(-50) + back(60), '#EDEBD8') +
    line(joints, stoneSide, 2) +
    rail(-46) +
    rail(60)
  );
}

/**
 * The pole ends at (76, -66), the point from which the lantern hangs.
 */
export const boat = () =>
  ellipse(0, 6, 84, 12, '#E6F6EE', { opacity: 0.35 }) +
  path('M-84-26Q0-12 84-28Q60 6 30 6H-36Q-66 4-84-26Z', linear(['#9A6A40', '#5E3A26'])) +
  path('M-32-18C-32-62 34-62 34-18Z', linear(['#D9BC80', '#A07C48'])) +
  line('M-16-18Q-16-44-8-50M2-18V-51M19-18Q19-42 12-49', '#7A5A30', 2) +
  line('M58-22L64-66H76', post, 3) +
  lantern(76, -66, 0.8);

/**
 * The lower edge of the roof cloth sags to y -54 in the middle, where the doorway has its tip.
 * Changing one without the other opens a gap or an overlap.
 */
export const tent = (cloth: string) =>
  path('M-96 0L-84-70L0-136L84-70L96 0Q0 20-96 0Z', linear([paper1, '#D9C29A'], 'right')) +
  path('M-92-64L0-140L92-64Q0-44-92-64Z', linear([mix(cloth, '#FFFFFF', 0.25), cloth], 'right'), {
    stroke: gold2,
    width: 3,
  }) +
  path('M-24 10Q-8-16 0-54Q8-16 24 10Z', darkWood) +
  line('M0-138V-172', post, 3) +
  path('M0-172L30-163L0-154Z', cinnabar);
