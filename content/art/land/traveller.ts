/*
 * Builds one figure from fixed outlines, with the ground near y = 0 and the body rising into
 * negative y. The parts share these coordinates and are joined from back to front, so their order
 * decides what covers what: sash ends, robe, head, then the sword across the back.
 */
import { cinnabar, gold2, gold3, ink8 } from '../pen/colours';
import { linear } from '../pen/paint';
import { ellipse, line, path, place, rect } from '../pen/svg';

const fold = '#A9C7BE';
const hair = '#13262C';

/**
 * Both ribbons begin inside the outline of the robe, which is painted later and hides their roots.
 */
const sashEnds = () =>
  path(
    'M10-106C44-100 62-118 96-104C108-99 118-110 134-108C118-92 100-92 86-95C60-101 44-86 12-98Z',
    cinnabar,
  ) + path('M8-102C34-88 52-92 74-78C86-71 96-78 108-74C94-62 80-66 68-70C46-80 30-78 8-94Z', '#B93324');

function robe(): string {
  // The gradient spans each shape's own box, so body and sleeves each run from light to dark. Only
  // the middle stop names its place, 0.55; the outer two fall to 0 and 1 by their index.
  const silk = linear(['#FDFBF2', ['#EFF1E6', 1, 0.55], '#BFD6CC']);
  // Folds are partly transparent, so the silk beneath still shades them.
  const folded = (data: string) => path(data, fold, { opacity: 0.72 });
  return (
    path(
      'M-14-150C-19-130-14-114-12-104C-22-72-31-34-37-6C-24 2-8-3 6 2C26 8 50 2 74-10C48-42 24-76 14-104C18-122 22-138 18-150C8-157-6-157-14-150Z',
      silk,
    ) +
    folded('M14-104C24-76 48-42 74-10C60-3 46 1 32 3C24-30 14-66 6-102Z') +
    folded('M-4-102C-8-66-12-34-16-2L-8-1C-4-34-2-66 0-102ZM6-102C12-70 16-36 22 4L12 3C8-34 6-70 2-102Z') +
    path('M18-150C36-140 52-124 74-116C70-100 54-86 38-84C30-96 20-116 12-134Z', silk) +
    folded(
      'M20-140C38-126 54-114 74-116C70-100 54-86 38-84C34-90 30-98 26-106C34-104 50-106 56-110C40-114 28-128 20-140Z',
    ) +
    path('M-13-150C-30-138-40-114-48-90C-40-80-28-78-18-82C-14-100-12-118-8-134Z', silk) +
    folded('M-48-90C-40-80-28-78-18-82C-17-88-16-94-15-100C-24-90-38-90-46-95Z') +
    path('M-14-112C-6-108 8-108 16-112L15-101C6-97-6-97-13-101Z', cinnabar) +
    line('M-14-112C-6-108 8-108 16-112', gold2, 1.6)
  );
}

/**
 * The hair goes over the face and leaves a strip of skin on the left; the gold band comes last,
 * over the foot of the topknot.
 */
const head = () =>
  path('M-10-156C-6-150 8-150 12-156L9-166H-7Z', '#E9EEE2') +
  ellipse(-5, -171, 9, 11, '#F3D3B4') +
  path(
    'M1-187C14-187 18-175 16-163C24-152 44-146 66-152C52-138 36-134 26-126C32-120 42-116 54-118C34-104 14-110 8-126C3-140 0-150-3-158C-6-165-4-172-9-176C-9-183-6-187 1-187Z',
    hair,
  ) +
  path('M14-163C22-148 34-142 50-143C36-138 26-140 18-146Z', '#3B5A62') +
  ellipse(3, -191, 6.5, 6, hair) +
  path('M-4-187C0-184 7-184 11-187L10-183C6-180 1-180-3-183Z', gold3);

/**
 * Drawn upright with the hilt at (0, 0), which is the point it turns about when placed. Its lower
 * end at (0, 108) lands near (32, -89) after the turn of -31 degrees and the move to (-24, -182).
 */
const sword = () =>
  path('M-2.5 0H2.5L2 20H-2ZM-7 20H7V24H-7Z', gold2) +
  rect(-3.4, 24, 6.8, 84, linear(['#3A6E72', ink8], 'right')) +
  line('M-3.4 34h6.8M-3.4 92h6.8', gold2, 2.5) +
  line('M0 0C-4-8-12-8-14-2C-18 6-14 12-18 20', cinnabar, 2);

/** The wanderer of the title picture, seen from behind with the wind from the left; 200 high. */
export const traveller = () => sashEnds() + robe() + head() + place(-24, -182, sword(), 'rotate(-31)');
