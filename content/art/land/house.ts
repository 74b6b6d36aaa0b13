/*
 * Builds halls, towers, gates, shops and walls from a small kit of podium, storey, railing, roof
 * and lantern. Each builder stacks those parts upward through negative y and nests them with
 * place, so a part is drawn around its own foot and knows nothing of its height in the building.
 * Materials are handed down through the calls, which lets one argument recolour a whole house.
 * Joining order matters throughout, since roofs, beams and boards hide the raw edges of what was
 * painted before them.
 */
import { cinnabar, gold2, ink7, ink9, mix, paper1 } from '../pen/colours';
import { lettering } from '../pen/letters';
import { linear, radial } from '../pen/paint';
import { circle, d, ellipse, line, mirrored, path, place, rect, repeat } from '../pen/svg';
import { homely, type Materials, type Roof, roof, timber } from './roof';

/* Houses are seen from the front and a little from above; (0, 0) is the middle of the foot. */

/** A red lantern that hangs from (x, y). */
export const lantern = (x: number, y: number, size = 1) =>
  place(
    x,
    y,
    circle(
      0,
      16,
      20,
      radial([
        ['#FFD48A', 0.55],
        ['#FFD48A', 0],
      ]),
    ) +
      line('M0 0V7', '#3A2622', 1.5) +
      ellipse(0, 16, 9, 10, linear(['#FF8A5E', '#D23C2A'])) +
      ellipse(0, 16, 4, 10, 'none', { stroke: '#FFC48A', width: 0.8, strokeOpacity: 0.7 }) +
      line('M-5 6.500H5M-5 25.500H5M0 26V35', gold2, 2),
    `scale(${size})`,
  );

/** Lacquer board with a name, centred on (0, y). */
const nameBoard = (y: number, name: string, size: number) =>
  rect(
    -size * (name.length * 0.56 + 0.3),
    y - size * 0.72,
    size * (name.length * 1.12 + 0.6),
    size * 1.44,
    ink7,
    { stroke: gold2, width: size / 12 },
  ) + lettering(0, y + size * 0.36, name, { size, fill: gold2, gap: size / 9 });

/**
 * Runs from top down to y 0. The height is -top, so top must be negative.
 */
const pillar = (x: number, top: number, width: number, made: Materials) =>
  rect(x - width / 2, top, width, -top, linear([made.wood, made.wood, made.darkWood], 'right'));

const stairs = (half: number, height: number, made: Materials) =>
  repeat(5, i => {
    // From the back step to the front one, each lower and a little wider. At height 24 the tops
    // lie at -25, -19, -13, -7 and -1, and each step reaches 1.2 further to both sides.
    const [reach, top] = [half + i * height * 0.05, (i / 4 - 1) * height - 1];
    return (
      rect(-reach, top, 2 * reach, height / 4, made.stone) +
      rect(-reach, top + height / 7, 2 * reach, height / 9, made.stoneSide)
    );
  });

/** Stone platform with steps; what stands on it has its foot 1.45 heights up. */
const podium = (half: number, height: number, made: Materials) =>
  path(d`M${-half} 0l4 ${height * 0.4}H${half * 1.1}l${half * 0.05} ${-height * 2}H0Z`, ink9, {
    opacity: 0.16,
  }) +
  path(
    d`M${-half} ${-height}L${-half * 0.96} ${-height * 2.2}H${half * 0.96}L${half} ${-height}Z`,
    made.stone,
  ) +
  rect(-half, -height, 2 * half, height, linear([made.stoneSide, made.stoneShade])) +
  rect(-half - 2, -height - 1, 2 * half + 4, height * 0.22, made.stone) +
  stairs(half * 0.22, height, made);

interface Storey {
  half: number;
  height: number;
  /**
   * An odd number gives a door in the middle bay. With an even number the middle falls between two
   * bays, so each bay gets a window.
   */
  bays: number;
}

/** Pillars, latticed windows, a lit door in the middle and the painted beam over them. */
function storey({ half, height, bays }: Storey, made: Materials): string {
  // A bay keeps 0.16 of its width free on both sides for the pillars. With half 105 and 3 bays a
  // bay is 70 wide, and its first opening runs from -93.8 for 47.6.
  const step = (2 * half) / bays;
  const bay = (i: number) => {
    const [x, width, top] = [-half + step * (i + 0.16), step * 0.68, -height * 0.72];
    // The door fills the full opening and returns early, so it gets neither panel nor lattice.
    if (i === (bays - 1) / 2) return rect(x, top, width, -top, linear(['#3A2018', '#E0A653']));
    // Four uprights cut the window into fifths. The three crossbars lie 0.11 of the height apart,
    // a quarter of the 0.44 that the glowing pane takes up.
    const bars =
      repeat(4, n => d`M${x + (width * (n + 1)) / 5} ${top}v${height * 0.44}`) +
      repeat(3, n => d`M${x} ${top + height * 0.11 * (n + 1)}h${width}`);
    return (
      rect(x, top, width, -top, mix(made.wood, made.darkWood, 0.6)) +
      rect(x + width * 0.06, top, width * 0.88, height * 0.44, linear(['#A9713A', '#F6D590'])) +
      line(bars, made.darkWood, height * 0.022)
    );
  };
  // Pillars come after the bays and number one more, so both ends and every joint between bays are
  // covered. The beam then hides the pillar tops; its lower edge at 0.78 of the height stays just
  // above the openings at 0.72.
  return (
    rect(-half, -height, 2 * half, height, linear([mix(made.darkWood, ink9, 0.55), made.wall, made.wall])) +
    repeat(bays, bay) +
    repeat(bays + 1, i => pillar(-half + i * step, -height, height * 0.12, made)) +
    rect(-half * 1.03, -height, half * 2.06, height * 0.22, made.beam) +
    line(d`M${-half} ${-height * 0.83}H${half}`, made.gold, height * 0.03, {
      dash: d`${height * 0.12} ${height * 0.07}`,
    })
  );
}

/**
 * Three thin lines make the rails. The posts are a single very thick line whose short dashes stand
 * upright: at height 20 it is 23 thick, with dashes 3.2 long and gaps of 14.
 */
const railing = (half: number, height: number, made: Materials) =>
  line(
    d`M${-half} ${-height}H${half}M${-half} ${-height * 0.4}H${half}M${-half} 0H${half}`,
    made.wood,
    height * 0.18,
  ) +
  line(d`M${-half} ${-height / 2}H${half + 2}`, made.darkWood, height * 1.15, {
    dash: d`${height * 0.16} ${height * 0.7}`,
  });

/** A roof whose eave hangs a little over the top of a wall. */
const roofOn = (wallTop: number, shape: Roof, made: Materials) =>
  place(0, wallTop - shape.height * 0.92, roof(shape, made));

export interface Hall {
  /** Half the width of the body. */
  half: number;
  /**
   * One sweeping roof, or two with a band of attic between them; two is the default.
   */
  eaves?: 1 | 2;
  /**
   * Also decides where the lanterns hang; use at least 3 to keep the pair apart.
   */
  bays?: number;
  /**
   * Left out or empty, no board is drawn.
   */
  name?: string;
  made?: Materials;
}

export function hall({ half, eaves = 2, bays = 5, name, made = timber }: Hall): string {
  // Walls are lower under two roofs, which need the height themselves.
  const wall = half * (eaves === 2 ? 0.44 : 0.58);
  const base = half * 0.15;
  // A y value from which the attic band, the upper roof and the board are measured. With half 100
  // the wall is 44 high and this is -70.
  const attic = -wall - half * 0.26;
  // Lower roof, attic band, upper roof, in that order: the band covers the top of the lower roof,
  // and the upper roof covers the top of the band.
  const roofs =
    eaves === 1
      ? roofOn(-wall, { eave: half * 1.34, ridge: half * 0.68, height: half * 0.56 }, made)
      : roofOn(-wall, { eave: half * 1.38, ridge: half * 0.86, height: half * 0.3 }, made) +
        rect(-half * 0.78, attic - half * 0.24, half * 1.56, half * 0.25, made.darkWood) +
        rect(-half * 0.78, attic - half * 0.08, half * 1.56, half * 0.045, made.beam) +
        roofOn(attic - half * 0.16, { eave: half * 1.14, ridge: half * 0.56, height: half * 0.48 }, made);
  // Lettering stops shrinking at size 22, which applies to halls with half below 200.
  const board = name
    ? nameBoard(eaves === 2 ? attic - half * 0.03 : -wall * 0.95, name, Math.max(22, half * 0.11))
    : '';
  // Lanterns hang at the second pillar from each end. With half 200 and 5 bays the body reaches
  // 192, and 192 * (1 - 2/5) puts them at 115.2. Halls with half of 100 or less go without.
  const lights = half > 100 ? mirrored(lantern(half * 0.96 * (1 - 2 / bays), -wall * 0.8, wall / 85)) : '';
  // Lifting by 1.45 times the base sets the wall on the podium's upper surface, as the podium
  // expects.
  return (
    podium(half * 1.22, base, made) +
    place(0, -base * 1.45, storey({ half: half * 0.96, height: wall, bays }, made) + lights + roofs + board)
  );
}

/**
 * Three rings shrink from 9 to 4.6 as they climb, painted over the rod so that it seems to pass
 * through them.
 */
const spire = (y: number, size: number, made: Materials) =>
  place(
    0,
    y,
    path('M-2 2V-30L0-46L2-30V2Z', made.gold) +
      repeat(3, i => ellipse(0, -3 - i * 10, 9 - i * 2.2, 4.5, made.gold, { stroke: made.ridge, width: 1 })),
    `scale(${size})`,
  );

/** A tower of ever smaller storeys; 300 wide. */
export function pagoda(storeys: number, made: Materials = timber): string {
  // Foot of the current storey, starting on a podium 24 high and moving up with each pass.
  let y = -34;
  let body = podium(150, 24, made);
  for (let i = 0; i < storeys; i++) {
    // Each storey is 12 narrower per side. The ninth still has a half of 9, but a tenth would fall
    // below zero.
    const half = 105 - i * 12;
    const height = i ? 62 : 100;
    // The top storey takes a tall roof that narrows almost to a point, where the spire will stand.
    const last = i === storeys - 1;
    const shape = { eave: half + 56, ridge: last ? 2 : half - 10, height: last ? 84 : 42 };
    // Built from the bottom up, so each storey covers the ridge of the roof below. Railings start
    // with the second storey, as the first stands on the podium.
    body += place(
      0,
      y,
      storey({ half, height, bays: 3 }, made) +
        (i ? railing(half + 10, 16, made) : '') +
        roofOn(-height, shape, made) +
        mirrored(lantern(half + 50, -height - 4, 0.8)),
    );
    // Uses 0.85 of the roof's height where roofOn uses 0.92, so the next foot sinks slightly
    // behind the ridge line and leaves no gap. The second storey starts at -34 - 100 - 35.7 =
    // -169.7.
    y -= height + shape.height * 0.85;
  }
  return body + spire(y, 1.5, made);
}

/** Four pillars under a pointed roof; 220 wide. */
export const pavilion = (made: Materials = timber) =>
  podium(112, 16, made) +
  place(
    0,
    -22,
    place(0, -14, mirrored(pillar(52, -100, 9, made)) + railing(80, 26, made)) +
      ellipse(0, -28, 26, 9, made.stone) +
      rect(-7, -22, 14, 18, made.stoneSide) +
      mirrored(pillar(84, -122, 12, made) + place(62, 0, railing(20, 26, made))) +
      rect(-90, -122, 180, 20, made.beam) +
      roofOn(-120, { eave: 142, ridge: 2, height: 104 }, made) +
      spire(-214, 0.9, made),
  );

/** Street gate with three openings; the posts stand at ±120 and ±250. */
export function archway(name: string, made: Materials = timber): string {
  // The stone block is joined after the pillar and wraps its lowest 40 units.
  const post = (x: number, top: number) =>
    pillar(x, top, 24, made) + path(d`M${x - 24} 4l5-44h38l5 44Z`, linear([made.stone, made.stoneShade]));
  const beam = (x: number, y: number, width: number) =>
    rect(x, y, width, 26, made.beam) + line(d`M${x} ${y + 13}h${width}`, made.gold, 3, { dash: '14 8' });
  // Only the right side is described here. The inner post comes last so that it covers the end of
  // the side beam and the edge of the small roof.
  const wing =
    post(250, -220) +
    beam(120, -214, 146) +
    place(190, 0, roofOn(-216, { eave: 112, ridge: 60, height: 56 }, made)) +
    lantern(186, -188, 1.4) +
    post(120, -290);
  // The board, 36 in size, spans about -278 to -226. It bridges the gap between the two middle
  // beams and must therefore follow them.
  return (
    ellipse(10, 4, 290, 18, ink9, { opacity: 0.14 }) +
    mirrored(wing) +
    beam(-140, -240, 280) +
    beam(-140, -296, 280) +
    roofOn(-298, { eave: 196, ridge: 104, height: 84 }, made) +
    nameBoard(-252, name, 36)
  );
}

/** A long cloth with a word on it, hanging from (x, y). */
export function banner(x: number, y: number, word: string, colour = cinnabar): string {
  // Space for the letters, 30 each, plus a margin. Two letters give 82: the notch of the hem lies
  // there and its two tails 12 lower.
  const length = word.length * 30 + 22;
  // Letters are placed one below another, since the cloth is read from top to bottom.
  const letters = [...word].map((letter, i) =>
    lettering(0, 34 + i * 30, letter, { size: 28, face: 'brush', fill: paper1 }),
  );
  return place(
    x,
    y,
    path(d`M-18 2H18V${length + 12}L0 ${length}L-18 ${length + 12}Z`, colour, { stroke: gold2, width: 2 }) +
      line('M-23 2H23', '#3A2622', 4) +
      letters.join(''),
  );
}

/** A shop of two storeys with a balcony and its banner; 300 wide. */
export const shop = (name: string, cloth: string, made: Materials = homely) =>
  podium(160, 12, made) +
  place(
    0,
    -17,
    storey({ half: 140, height: 112, bays: 3 }, made) +
      roofOn(-112, { eave: 182, ridge: 124, height: 42 }, made) +
      place(0, -148, storey({ half: 116, height: 78, bays: 5 }, made) + railing(128, 22, made)) +
      roofOn(-226, { eave: 168, ridge: 100, height: 78 }, made) +
      nameBoard(-116, name, 24) +
      mirrored(lantern(47, -88, 1.1)) +
      banner(-168, -110, name.slice(0, 1), cloth),
  );

/** A low house with white walls and round windows; 260 wide. */
export const cottage = (made: Materials = homely) =>
  podium(140, 10, made) +
  place(
    0,
    -14,
    rect(-124, -104, 248, 104, linear([made.stoneShade, [made.wall, 1, 0.35], made.wall])) +
      rect(-124, -20, 248, 20, made.stoneSide) +
      rect(-28, -80, 56, 80, made.wood, { stroke: made.darkWood, width: 5 }) +
      line('M0-80V0', made.darkWood, 2) +
      mirrored(
        circle(78, -54, 21, '#F6D590', { stroke: made.darkWood, width: 4 }) +
          line('M58-60H98M58-48H98M72-74V-34M84-74V-34', made.darkWood, 2) +
          rect(35, -76, 9, 54, cinnabar) +
          circle(7, -38, 3, gold2),
      ) +
      roofOn(-102, { eave: 158, ridge: 116, height: 84 }, made),
  );

/** A stretch of white wall under a tile coping, from -half to half. */
export const gardenWall = (half: number, made: Materials = timber) =>
  rect(-half + 6, 0, 2 * half, 12, ink9, { opacity: 0.14 }) +
  rect(-half, -96, 2 * half, 96, linear([made.stoneSide, [made.wall, 1, 0.35], made.wall])) +
  rect(-half, -22, 2 * half, 22, made.stoneSide) +
  repeat(Math.floor(half / 80), i => {
    // Centres each ornament in an equal slice of the wall. With half 200 there are two slices, 200
    // wide, and the ornaments stand at -100 and 100. Below 80 there are none, so this division
    // does not run.
    const x = -half + ((i + 0.5) * 2 * half) / Math.floor(half / 80);
    return place(
      x,
      -52,
      path('M-18 0L-9-16H9L18 0L9 16H-9Z', made.beam, { stroke: made.stoneShade, width: 3 }) +
        line('M-9-16L9 16M9-16L-9 16M-18 0H18', made.wall, 1.6),
    );
  }) +
  roofOn(-94, { eave: half + 14, ridge: half, height: 26 }, made);
