/*
 * Draws and animates an eight-legged spider. LEGS is the one source for the legs: the drawings,
 * the joints in spiderRig and the turning direction in allLegs are all read from it, and a leg's
 * index links its slots, its joints and its tracks. The legs, bulb and head hang from a body joint
 * that has no drawing of its own. Leg motion is written once as a track and spread over all eight
 * legs by crouch or SKITTER.
 */
import { dark, light, lineOf } from '../drawing/colour';
import { gem } from '../drawing/ornaments';
import type { Paint, Pen } from '../drawing/Pen';
import { ellipse, loop, points, rows, strip } from '../drawing/points';
import type { Actions, Bones, Track } from '../movement/Action';
import { type Rig, rigOf } from '../movement/Movement';
import { revalue } from '../movement/track';
import type { Plan, Slot } from '../skeleton/Model';
import { type Glance, headSlot, inPlace, limb } from '../skeleton/slots';
import { embers, HEAVY, hide } from './features';

export interface Spider {
  shell: string;
  glow: string;
  eye: string;
}

/** Hip, knee and foot of the four far and then the four near legs, each side from back to front. */
const LEGS = [
  '-2 -62, -74 -118, -108 -8',
  '8 -64, -44 -126, -70 -18',
  '22 -64, 62 -126, 96 -22',
  '30 -62, 88 -108, 128 -12',
  '-2 -54, -64 -92, -92 2',
  '8 -50, -34 -86, -46 6',
  '22 -50, 52 -86, 66 6',
  '30 -54, 82 -88, 108 2',
].map(points);

/**
 * Indices 0 to 3 are the far legs and get a darker shell. The slot names have to match the joints
 * that spiderRig makes and the bones that allLegs fills.
 */
function legSlots(spider: Spider, i: number): Slot[] {
  const [hip, knee, foot] = LEGS[i];
  const colour = i < 4 ? dark(spider.shell, 0.3) : spider.shell;
  // The third number is the width. The middle point is raised by 6 to arch the thigh: leg 0 runs
  // from -2 -62 over -38 -96 to -74 -118.
  const thigh = `${hip.x} ${hip.y} 14, ${(hip.x + knee.x) / 2} ${(hip.y + knee.y) / 2 - 6} 15, ${knee.x} ${knee.y} 11`;
  // At half height the shin is already 68 percent of the way out, so it bows outwards before
  // tapering to a point: leg 0 passes -97.12 -63.
  const shin = `${knee.x} ${knee.y} 12, ${knee.x + (foot.x - knee.x) * 0.68} ${(knee.y + foot.y) / 2} 10, ${foot.x} ${foot.y} 0`;
  const venom: Paint = {
    from: [knee.x, knee.y],
    to: [foot.x, foot.y],
    stops: [colour, dark(colour, 0.2), spider.glow],
  };
  // The shin comes first, so the thigh lies over it at the knee. The points are already figure
  // coordinates, hence inPlace instead of limb.
  return [
    inPlace(`shin${i}`, pen =>
      pen.form(strip(shin), venom, HEAVY).form(ellipse(knee.x, knee.y, 7.5), light(colour, 0.12), 2.4),
    ),
    inPlace(`leg${i}`, pen => pen.form(strip(thigh), hide(colour, knee.y, hip.y), HEAVY)),
  ];
}

function bulb(pen: Pen, spider: Spider): void {
  pen.form(
    loop('18 6, 8 -34, -24 -60, -62 -54, -84 -24, -76 12, -44 30, -8 26'),
    {
      from: [-30, -60],
      to: [-30, 30],
      stops: [light(spider.shell, 0.25), spider.shell, dark(spider.shell, 0.35)],
    },
    HEAVY,
    () => {
      pen.form(
        loop('-38 -46, -22 -34, -30 -20, -20 -4, -38 8, -56 -4, -46 -20, -54 -34'),
        spider.glow,
        { width: 2.6, line: light(spider.glow, 0.3) },
        () => pen.fill(loop('-38 -40, -30 -32, -38 -22, -46 -32'), '#fff', 0.7),
      );
      for (const [x, y] of rows('-70 -20, -64 4, -10 -20, -8 6'))
        pen.ink(`${x - 4} ${y - 6}, ${x} ${y}, ${x - 2} ${y + 8}`, 3, lineOf(spider.shell, 0.3));
    },
  );
}

function head(pen: Pen, spider: Spider, { rear, shut }: Glance): void {
  pen.form(
    loop('-34 2, -30 -22, -6 -34, 24 -30, 40 -12, 38 10, 20 24, -12 22'),
    hide(spider.shell, -34, 24),
    HEAVY,
  );
  // These two horns point upwards and show in both views, so they come before the rear return.
  for (const line of ['-14 -30 9, -22 -48 7, -14 -62 0', '18 -30 9, 30 -46 7, 26 -62 0'])
    pen.form(strip(line), spider.glow, 2.6);
  if (rear) return;
  embers(pen, { x: 10, y: -6, gap: 30, colour: spider.eye, shut });
  // With the eyes shut the list is empty and the four small gems are left out; the main pair is
  // passed shut and handled by embers.
  for (const [x, y, radius] of shut ? [] : rows('-16 -18 4, 2 -22 4.4, 20 -21 4, 33 -16 3.2'))
    gem(pen, [x, y], radius, spider.eye);
  for (const line of ['2 14 10, 0 28 8, 10 40 0', '22 14 9, 28 28 7, 20 40 0'])
    pen.form(strip(line), '#f3ead6', 2.6);
}

function spiderRig(): Rig {
  const rig = rigOf({ body: '4 -62 root', bulb: '-20 -70 body', head: '34 -58 body' });
  // Each shin hangs from its own thigh, so turning a thigh carries the whole leg. The foot gets no
  // joint, because it is just the end of the shin.
  for (const [i, [hip, knee]] of LEGS.entries()) {
    rig[`leg${i}`] = { x: hip.x, y: hip.y, parent: 'body' };
    rig[`shin${i}`] = { x: knee.x, y: knee.y, parent: `leg${i}` };
  }
  return rig;
}

export function spiderPlan(spider: Spider, rear: boolean): Plan {
  const far = [0, 1, 2, 3].flatMap(i => legSlots(spider, i));
  const near = [4, 5, 6, 7].flatMap(i => legSlots(spider, i));
  const belly = limb('bulb', pen => bulb(pen, spider));
  const face = headSlot(rear, (pen, glance) => head(pen, spider, glance));
  // From the front the bulb sits between far and near legs and the face is on top. From behind
  // this turns round: the face is at the very back and the bulb covers the legs.
  return { slots: rear ? [face, ...far, ...near, belly] : [...far, belly, ...near, face], rig: spiderRig() };
}

/** Turns of thigh and shin for every leg; `raising` is the way a leg turns to lift its foot. */
function allLegs(turns: (raising: number, i: number) => [thigh: Track, shin: Track]): Bones {
  const bones: Bones = {};
  for (const [i, [hip, , foot]] of LEGS.entries()) {
    // A foot left of its hip gives 1, otherwise -1. Leg 0 ends at -108 from a hip at -2 and gets
    // 1; leg 3 ends at 128 from 30 and gets -1. One track can thus lift the legs on both sides.
    const [thigh, shin] = turns(foot.x < hip.x ? 1 : -1, i);
    bones[`leg${i}`] = { r: thigh };
    bones[`shin${i}`] = { r: shin };
  }
  return bones;
}

/**
 * The shin turns back by slightly more than the thigh turns. A value of 10 gives thigh 10 and shin
 * -11 on the left, so the shin, carried by the thigh, ends up only 1 off its old slant while the
 * knee rises.
 */
const crouch = (track: Track) =>
  allLegs(raising => [revalue(track, turn => turn * raising), revalue(track, turn => -1.1 * turn * raising)]);

/** Four legs step while the other four stand. */
const SKITTER = allLegs((raising, i) => {
  // Legs 0, 3, 5 and 6 start at 11 and the rest at -11, which puts two far and two near legs in
  // each group. Both swap ends at 6 and are back at 12, the length of move; change one and the
  // other has to follow.
  const swing = [0, 3, 5, 6].includes(i) ? 11 : -11;
  const thigh = `0 ${swing}, 3 ${raising * 7}, 6 ${-swing}, 9 ${swing > 0 ? 0 : raising * 7}, 12 ${swing}`;
  // The shin swings against the thigh at 0.8 of its size: a thigh at 11 has its shin at -8.8.
  return [thigh, revalue('0 -0.8, 6 0.8, 12 -0.8', share => share * swing)];
});

/**
 * The body's y and the crouch value share their sign where both are set, since a positive y sinks
 * the body and the legs must fold: in stand, 5 goes with 2.4, and in catt the leap to -24 goes
 * with -14. In satt, leg3 and leg7 are the foremost pair, and their negative turns lift the feet.
 * The events fall on key poses, hit at 7 with the body thrust forward to 52 and cast at 11 with
 * the bulb at its widest.
 */
export const SPIDER_ACTIONS: Actions = {
  stand: {
    length: 48,
    loop: true,
    face: '0 normal, 34 blink, 36 normal',
    bones: {
      body: { y: '0 0, 24 5, 48 0' },
      bulb: { r: '0 -2, 24 3, 48 -2', sy: '0 1, 24 1.04, 48 1' },
      head: { r: '0 3, 24 -3, 48 3' },
      ...crouch('0 0, 24 2.4, 48 0'),
    },
  },
  move: {
    length: 12,
    loop: true,
    face: '0 normal',
    bones: { body: { y: '0 0, 3 -3, 6 0, 9 -3, 12 0' }, bulb: { r: '0 4, 6 -2, 12 4' }, ...SKITTER },
  },
  catt: {
    length: 20,
    face: '0 normal',
    events: { 7: 'hit' },
    bones: {
      body: {
        f: '0 0, 4 -18, 7 52, 11 46, 20 0',
        y: '0 0, 4 12, 6 -24, 8 6, 20 0',
        r: '0 0, 4 -8, 7 14, 20 0',
      },
      head: { r: '0 0, 4 -18, 7 24, 11 10, 20 0' },
      bulb: { r: '0 0, 4 12, 7 -16, 20 0' },
      ...crouch('0 0, 4 8, 6 -14, 8 4, 20 0'),
    },
  },
  satt: {
    length: 28,
    face: '0 normal',
    events: { 11: 'cast' },
    bones: {
      body: { y: '0 0, 6 12, 11 -16, 19 -13, 28 0', r: '0 0, 6 6, 11 -18, 19 -15, 28 0' },
      bulb: { sx: '0 1, 6 0.88, 11 1.16, 19 1.08, 28 1', sy: '0 1, 6 0.88, 11 1.16, 19 1.08, 28 1' },
      leg3: { r: '0 0, 11 -46, 14 -36, 19 -44, 28 0' },
      leg7: { r: '0 0, 11 -56, 14 -44, 19 -54, 28 0' },
      shin7: { r: '0 0, 11 30, 19 26, 28 0' },
    },
  },
  hit: {
    length: 14,
    face: '0 blink, 11 normal',
    bones: {
      body: { f: '0 0, 2 -22, 14 0', r: '0 0, 2 -10, 14 0' },
      head: { r: '0 0, 2 -20, 14 0' },
      ...crouch('0 0, 2 10, 14 0'),
    },
  },
  down: {
    length: 26,
    face: '0 blink',
    bones: {
      body: { y: '0 0, 4 -18, 13 34, 26 34', r: '0 0, 4 -12, 13 6, 26 6' },
      head: { r: '0 0, 13 18, 26 16' },
      ...crouch('0 0, 4 -10, 14 34, 17 28, 26 32'),
    },
  },
};
