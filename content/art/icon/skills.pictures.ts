/*
 * Draws the skill icons, each a glyph in some stuff over a ground of the same stuff. The table is
 * keyed by the first number of a run, and a skill's number is that key plus its position in the
 * run. The entries therefore carry no numbers of their own, and their order is what ties a picture
 * to its skill.
 */
import type { Stuff } from '../pen/colours';
import { type Picture, picture } from '../picture';
import { iconSize, of, skillIcon } from './paint';

export const about = 'Skills of heroes, pets, mounts and wings';

/** Runs of icon numbers, by their first. */
const skills: Record<number, [glyph: string, stuff: Stuff][]> = {
  1: [
    ['saber-slash', 'steel'],
    ['spinning-sword', 'water'],
    ['fangs', 'amethyst'],
  ],
  101: [
    ['punch-blast', 'bronze'],
    ['ringing-bell', 'jade'],
    ['wave-crest', 'water'],
    ['high-shot', 'gold'],
    ['flowers', 'plum'],
    ['heavy-lightning', 'amethyst'],
    ['flute', 'sapphire'],
    ['saber-slash', 'ruby'],
    ['trident', 'fire'],
    ['arrow-cluster', 'leaf'],
    ['sprout', 'leaf'],
    ['ghost', 'night'],
    ['snowflake-2', 'water'],
    ['sword-array', 'gold'],
    ['lotus', 'water'],
    ['dragon-head', 'sapphire'],
    ['bull', 'wood'],
    ['harpoon-trident', 'water'],
    ['scroll-unfurled', 'paper'],
    ['bordered-shield', 'steel'],
    ['fox-head', 'fire'],
    ['herbs-bundle', 'leaf'],
    ['flying-flag', 'ruby'],
    ['star-swirl', 'night'],
    ['snowing', 'sapphire'],
    ['condor-emblem', 'fire'],
    ['yin-yang', 'gold'],
    ['scythe', 'amethyst'],
    ['winged-sword', 'gold'],
  ],
  201: [
    ['bell-shield', 'gold'],
    ['pointy-sword', 'steel'],
    ['mountains', 'bronze'],
    ['bullseye', 'fire'],
    ['feather', 'jade'],
    ['bamboo', 'leaf'],
  ],
  301: [
    ['small-fire', 'fire'],
    ['claw-slashes', 'bronze'],
    ['wolf-head', 'night'],
    ['stone-block', 'wood'],
    ['turtle', 'water'],
    ['claw-slashes', 'jade'],
    ['burning-meteor', 'fire'],
    ['magic-swirl', 'amethyst'],
    ['big-wave', 'water'],
    ['lightning-storm', 'jade'],
    ['herbs-bundle', 'plum'],
    ['snowflake-2', 'sapphire'],
    ['feather', 'plum'],
    ['heavy-lightning', 'amethyst'],
    ['punch-blast', 'steel'],
    ['horseshoe', 'fire'],
    ['feathered-wing', 'jade'],
    ['tiger-head', 'night'],
    ['turtle', 'night'],
    ['dragon-head', 'ruby'],
  ],
  401: [
    ['horse-head', 'ruby'],
    ['horseshoe', 'bronze'],
    ['lamellar', 'steel'],
    ['heavy-lightning', 'gold'],
    ['flying-flag', 'fire'],
    ['tiger-head', 'gold'],
  ],
  411: [
    ['feather', 'leaf'],
    ['feathered-wing', 'fire'],
    ['fluffy-cloud', 'sapphire'],
    ['rolling-energy', 'jade'],
    ['tornado', 'water'],
    ['angel-wings', 'gold'],
  ],
};

/**
 * `Number(first)` matters because object keys are strings: `'101' + 2` would give 1012, while the
 * sum gives 103, the wave crest. Adding a skill at the end of a run is harmless to the others, but
 * inserting one in the middle shifts all that follow it. The run from 401 holds six and may grow
 * to ten before it meets the one from 411.
 */
export const pictures: Picture[] = Object.entries(skills).flatMap(([first, run]) =>
  run.map(([glyph, stuff], i) =>
    picture(`texture/icon/skill/Icon_${Number(first) + i}.png`, iconSize, () => skillIcon(of(glyph, stuff))),
  ),
);
