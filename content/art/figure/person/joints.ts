/*
 * Turns a list of slots into a plan: the slots, a rig of the joints they need, and the pendulum
 * settings for hanging parts. The joint table is fixed for all people; a rear view moves one
 * ponytail joint, and head size scales the joints from the head upwards. The neck is the fixed
 * point of that scaling, and layers.ts scales the pictures about the same point.
 */
import { pendulums } from '../movement/hanging';
import { type Rig, rigOf } from '../movement/Movement';
import type { Plan, Slot } from '../skeleton/Model';

/** Joints that all people share, feet at 0 0. Weapons and wings drawn apart fit every body only while these stay. */
const JOINTS = rigOf({
  hip: '3 -106 root',
  legF: '17 -92 hip',
  legN: '-13 -90 hip',
  shinF: '38 -88 hip',
  shinN: '17 -82 hip',
  skirtB: '3 -112 hip',
  skirtF: '14 -112 hip',
  skirtN: '-4 -112 hip',
  tails: '3 -112 hip',
  chest: '3 -112 hip',
  wingF: '11 -140 chest',
  wingN: '-5 -140 chest',
  cape1: '3 -162 chest',
  cape2: '3 -92 cape1',
  scarf: '4 -166 chest',
  armF: '26 -153 chest',
  foreF: '41 -131 armF',
  slvF: '41 -131 foreF',
  handF: '49 -75 foreF',
  scarfF: '52 -100 slvF',
  head: '4 -176 chest',
  hair1: '3 -214 head',
  hair2: '3 -150 hair1',
  tail1: '0 -288 head',
  tail2: '-76 -218 tail1',
  ribbon: '4 -288 head',
  lockF: '48 -224 head',
  lockN: '-38 -226 head',
  armN: '-21 -153 chest',
  foreN: '-36 -131 armN',
  slvN: '-36 -131 foreN',
  handN: '-44 -75 foreN',
  scarfN: '-47 -100 slvN',
  weapon: '-44 -75 handN',
  trail: '6 -128 chest',
});

/** From behind a ponytail hangs down the back. */
const REAR_JOINTS: Rig = { ...JOINTS, tail2: { x: -9, y: -200, parent: 'tail1' } };

const HANGING = pendulums({
  hair1: '0.85 210 13 260 0.25 16',
  hair2: '0.25 90 7 130 1 34',
  tail1: '0.5 95 7 130 0.8 40',
  tail2: '0.3 70 5.5 90 1.2 50',
  ribbon: '0.2 80 5 110 0.9 45',
  lockN: '0.35 120 7 110 0.7 36',
  lockF: '0.35 120 7 110 0.5 36',
  tails: '0.1 100 6 100 0.9 45',
  cape1: '0.55 130 9 190 0.7 30',
  cape2: '0.2 70 6.5 120 1.1 45',
  scarf: '0.4 60 5 200 0.4 16',
  scarfN: '0.1 60 5 90 1.2 60',
  scarfF: '0.1 60 5 90 1.2 60',
  slvN: '0.78 170 10 110 0.35 34',
  slvF: '0.78 170 10 110 0.35 34',
  skirtN: '0.45 150 10 150 0.5 40 1',
  skirtF: '0.45 150 10 150 0.35 40 -1',
  skirtB: '0.45 120 9 150 0.5 30',
  shinN: '0.6 110 9 220 0.4 16',
  shinF: '0.6 90 8 220 0.6 16',
});

export const NECK: [x: number, y: number] = [JOINTS.head.x, JOINTS.head.y];

/** A bone with all that carry it. */
const lineage = (bone?: string): string[] => (bone ? [bone, ...lineage(JOINTS[bone].parent)] : []);

/**
 * True for the head and whatever hangs from it, however deep: tail2 leads through tail1 to head.
 * The bone must be in JOINTS, or looking up its parent throws.
 */
export const isOnHead = (bone: string) => lineage(bone).includes('head');

/** Slots on the joints of people; the rig keeps only joints that carry something. */
export function onJoints(slots: Slot[], rear: boolean, headSize = 1): Plan {
  // Ancestors are included, so a kept joint never loses its parent. JOINTS serves the rear view
  // too, because tail2 has the same parent there.
  const needed = new Set(slots.flatMap(({ bone }) => lineage(bone)));
  const [neckX, neckY] = NECK;
  const rig: Rig = {};
  for (const [name, { x, y, parent }] of Object.entries(rear ? REAR_JOINTS : JOINTS)) {
    // Joints on the head move towards the neck by the head size. With 0.885, hair1 goes from 3
    // -214 to about 3.1 -209.6, while the head joint, being the neck itself, stays put.
    const scale = isOnHead(name) ? headSize : 1;
    if (needed.has(name))
      rig[name] = { x: neckX + (x - neckX) * scale, y: neckY + (y - neckY) * scale, parent };
  }
  return { slots, rig, hanging: HANGING, feet: { legN: [-13, -3], legF: [17, -5] } };
}
