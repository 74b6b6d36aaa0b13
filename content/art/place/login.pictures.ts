/*
 * Puts together the pictures of the login screens: three backdrops, the logo, two large gold
 * buttons, three badges and the lights for the state of a server. The backdrops are stacks of
 * layers that share one painted world and differ in hour and in what stands in front. The rest is
 * drawn piece by piece, each under the path by which the game asks for it.
 */
import { broadTree, pine } from '../land/tree';
import { gold2, gold5, gold6 } from '../pen/colours';
import { lettering } from '../pen/letters';
import { linear } from '../pen/paint';
import { brushLine, circle, faded, line, mirrored, place } from '../pen/svg';
import { type Picture, picture } from '../picture';
import { plate } from '../ui/button';
import { badge } from '../ui/medal';
import { seal } from '../ui/sign';
import {
  backdrop,
  cranes,
  distance,
  foreground,
  hours,
  lookout,
  nearClouds,
  outposts,
  palace,
  terrace,
} from './vista';

export const about = 'The login road: backdrops, the name of the game, its great buttons';

/**
 * Each backdrop hands a single hour to all its layers that take one; mixing them would put night
 * clouds before a morning sky.
 */
const { sunrise, night, morning } = hours;

/**
 * The layers go from far to near, since each covers what was painted before it.
 */
const title = () =>
  distance(sunrise) +
  outposts(sunrise) +
  palace(sunrise) +
  cranes(590, 396) +
  cranes(-240, 300) +
  nearClouds(sunrise) +
  lookout() +
  foreground();

const loading = () =>
  distance(night) + outposts(night) + palace(night) + cranes(470, 400) + nearClouds(night) + foreground();

/**
 * The palace is left out here, and the trees come before the terrace so that its floor can cover
 * their feet.
 */
const createRole = () =>
  distance(morning) +
  outposts(morning) +
  cranes(620, 210) +
  nearClouds(morning) +
  place(128, 800, broadTree(), 'scale(1.7)') +
  place(596, 800, pine(), 'scale(1.7)') +
  terrace() +
  foreground();

function logo(): string {
  // Used twice: first as a dark, faded copy 7 lower with a wider rim, which makes the shadow, then
  // in bright colours on top.
  const name = (y: number, fill: string, rim: string, rimWidth: number) =>
    lettering(330, y, 'Vantreth', { size: 172, face: 'brush', fill, rim, rimWidth });
  return (
    faded(0.55, name(167, '#0B2229', '#0B2229', 12)) +
    name(160, linear(['#FFFFFF', ['#FFF6DC', 1, 0.55], '#F3CE85']), '#17363E', 9) +
    seal(590, 92, 34, '修真') +
    lettering(330, 246, '踏云登山  执剑听风', { size: 30, face: 'brush', fill: '#FBF3DA', gap: 7 }) +
    line('M78 237H150M510 237H582', gold2, 1.5)
  );
}

/** The one gold button of a login screen, its words written with the brush. */
function greatPlate(name: string, words: string): Picture {
  const curl = brushLine('M0 8a11 11 0 1 1 11-8M4 3a6 6 0 1 1 4-6M-2 12C-10 13-14 9-20 11', gold5, 2.2, {
    strokeOpacity: 0.55,
  });
  // The plate runs from 3 to 343, so its middle is 173, half the picture's width; curls and words
  // are both centred there.
  return picture(
    `atlas/login/${name}.png`,
    [346, 104],
    () =>
      plate(3, 1, 340, 96, 'gold') +
      place(173, 48, mirrored(place(-138, 0, curl))) +
      lettering(173, 65, words, { size: 52, face: 'brush', fill: gold6, gap: 4 }),
  );
}

/**
 * The ring reaches 15 from the centre, its radius of 14 plus half its stroke, which leaves 1 free
 * at each edge.
 */
const serverLight = (name: string, colour: string) =>
  picture(
    `atlas/login/state-${name}.png`,
    [32, 32],
    () =>
      circle(16, 16, 9, colour) +
      circle(16, 16, 14, 'none', { stroke: colour, strokeOpacity: 0.5, width: 2 }),
  );

export const pictures: Picture[] = [
  backdrop('bg_login', 1.5, title),
  backdrop('bg_loading', 1, loading),
  backdrop('bg_create', 1, createRole),
  picture('atlas/login/logo.png', [660, 264], logo),
  greatPlate('btn-start', '开始游戏'),
  greatPlate('btn-enter', '进入游戏'),
  badge('atlas/login/btn-notice.png', 'scroll-unfurled'),
  badge('atlas/login/btn-account.png', 'self'),
  badge('atlas/login/btn-dice.png', 'perspective-dice-six-faces-five'),
  serverLight('green', '#58C46B'),
  serverLight('yellow', '#F2B544'),
  serverLight('red', '#E2432E'),
  serverLight('grey', '#8B9A99'),
];
