/*
 * Draws every skeleton source once at load and keeps the results by path, then holds them against
 * what the game needs. The first group looks up movies by file and name for each cast member. The
 * second walks through all drawings and checks paths, atlas densities, parts, bones and key times.
 * The last compares weapons with bodies, whose arm keys must be equal for a weapon to stay in the
 * hand. Most checks gather the offenders in a list and expect it to be empty, so a failure names
 * them.
 */
import { describe, expect, it } from 'vitest';
import {
  CLOTHES,
  HEROES,
  MONSTERS,
  MOUNTS,
  PETS,
  SKILL_CLIPS,
  SPIRITS,
  TOWNSFOLK,
  WEAPONS,
  WINGS,
} from './cast';
import { skeletons as creatures } from './creatures.skeletons';
import { skeletons as effects } from './effects.skeletons';
import { strikeOf } from './gear/wielding';
import { skeletons as gear } from './gear.skeletons';
import { WEAPON_LOOKS } from './looks/gear';
import { skeletons as mounts } from './mounts.skeletons';
import { skeletons as people } from './people.skeletons';
import { skeletons as placeholder } from './placeholder.skeletons';
import { skeletons as skills } from './skills.skeletons';
import type { AnimationData } from './source';
import { skeletons as treasures } from './treasures.skeletons';

const sources = [
  ...people,
  ...creatures,
  ...gear,
  ...mounts,
  ...placeholder,
  ...effects,
  ...skills,
  ...treasures,
];
/**
 * Two sources with one path would leave a single entry here, the later one, which is why the map's
 * size is compared with the number of sources below.
 */
const drawings = new Map(sources.map(({ path, draw }) => [path, draw()]));

/**
 * An unknown file gives an empty list, so it is reported as lacking its movies and does not throw.
 * Only the first armature is read.
 */
const moviesOf = (file: string) =>
  drawings.get(`dragonbone/${file}.sk`)?.skeleton.armature[0].animation ?? [];
/**
 * May still be undefined in spite of the assertion: the test for missing movies relies on that,
 * while the other callers read the result at once and throw.
 */
const movie = (file: string, name: string) => moviesOf(file).find(animation => animation.name === name)!;

const STAND = ['stand'];
const WALK = ['move_1', 'move_2'];
const FIGHT = ['stand', 'move', 'catt', 'satt', 'hit', 'down'];

/** Movies by the start of the file's name. */
type Asked = Record<string, string[]>;

/**
 * The id is appended to each key, so 'avatar/avatar_' leads to 'avatar/avatar_def_1002' for battle
 * and, through the bare prefix, to 'avatar/avatar_1002' for walking.
 */
const body = (prefix: string): Asked => ({
  [`${prefix}stand_def_`]: STAND,
  [`${prefix}stand_atk_`]: STAND,
  [prefix]: WALK,
  [`${prefix}def_`]: FIGHT,
  [`${prefix}atk_`]: FIGHT,
});
/**
 * Unlike a body, a mount keeps its battle movies in the standing files and is not asked for
 * separate def and atk files.
 */
const mountPiece = (prefix: string): Asked => ({
  [`${prefix}stand_def_`]: FIGHT,
  [`${prefix}stand_atk_`]: FIGHT,
  [prefix]: WALK,
});

describe('what the game asks for', () => {
  // Wings have no entry under the bare prefix, so no walking file is demanded of them.
  const wing = {
    'wing/wing_stand_def_': STAND,
    'wing/wing_stand_atk_': STAND,
    'wing/wing_def_': FIGHT,
    'wing/wing_atk_': FIGHT,
  };

  it.each<[string, readonly { id: number }[], Asked]>([
    [
      'bodies',
      [...CLOTHES, ...HEROES, ...TOWNSFOLK, ...MONSTERS, ...PETS],
      { ...body('avatar/avatar_'), 'show/show_': STAND },
    ],
    ['riders', CLOTHES, { ...body('avatar/avatar_mount_'), 'show/show_mount_': STAND }],
    ['weapons', WEAPONS, { ...body('weapon/weapon_'), 'show/show_weapon_': STAND, 'show/show_': STAND }],
    ['wings', WINGS, { ...wing, 'show/show_wing_': STAND }],
    [
      'mounts',
      MOUNTS,
      { ...mountPiece('mount/mount_body_'), 'show/show_mount_body_': STAND, 'show/show_mount_head_': STAND },
    ],
    ['heads of mounts', MOUNTS.filter(({ pieces }) => pieces === 2), mountPiece('mount/mount_head_')],
    ['spirits', SPIRITS, { 'avatar/avatar_': ['stand_1', 'stand_2', ...WALK], 'show/show_': STAND }],
    ['the stand-in', [{ id: 0 }], { 'avatar/avatar_': [...FIGHT, ...WALK, 'stand_1'] }],
    ['skills', SKILL_CLIPS, { 'skill/smc_': ['mc'] }],
  ])('is there for all %s', (_, members, asked) => {
    // Gathers all gaps before judging, each as file and movie: a lost fall of body 1002 reads
    // 'avatar/avatar_def_1002: down'.
    const missing = members.flatMap(({ id }) =>
      Object.entries(asked).flatMap(([prefix, names]) =>
        names.filter(name => !movie(prefix + id, name)).map(name => `${prefix}${id}: ${name}`),
      ),
    );
    expect(missing).toEqual([]);
  });

  it('loops the clips of lasting states and no others', () => {
    // A playTimes of 0 means endless play. The expected list asks whether a clip has a 'loop' key
    // at all, whatever its value.
    const looping = SKILL_CLIPS.filter(({ id }) => movie(`skill/smc_${id}`, 'mc').playTimes === 0);
    expect(looping).toEqual(SKILL_CLIPS.filter(clip => 'loop' in clip));
  });
});

type Key = { duration: number };

/**
 * Flattens all timelines of a movie into one list. Slots may be absent, and so may each kind of
 * track, hence the default and the filter.
 */
const tracksOf = ({ bone, slot = [] }: AnimationData): Key[][] =>
  [
    ...bone.flatMap(keys => [keys.translateFrame, keys.rotateFrame, keys.scaleFrame]),
    ...slot.flatMap(keys => [keys.displayFrame, keys.colorFrame]),
  ].filter(track => track !== undefined);

describe('every skeleton', () => {
  const failing = (isSound: (path: string) => boolean) => [...drawings.keys()].filter(path => !isSound(path));
  const armatureOf = (path: string) => drawings.get(path)!.skeleton.armature[0];

  it('has a path of its own, and one density with all that share its atlas', () => {
    // The map ends up with the last density seen for each atlas, so any source that differs from
    // it is listed: with 1, 2, 2 the first one is. Sources without an atlas are passed over.
    const densities = new Map(sources.map(({ atlas, density }) => [atlas, density]));
    expect(drawings.size).toBe(sources.length);
    expect(sources.filter(({ atlas, density }) => atlas && densities.get(atlas) !== density)).toEqual([]);
  });

  it('shows parts that are drawn, on bones that exist', () => {
    const isSound = (path: string) => {
      const { bone, slot, skin } = armatureOf(path);
      // A display whose name has no part gives undefined here, and the width comparison below then
      // fails without throwing. A width of NaN fails in the same way.
      const shown = skin[0].slot.flatMap(({ display }) =>
        display.map(({ name }) => drawings.get(path)!.parts[name]),
      );
      return (
        slot.every(({ parent }) => bone.some(({ name }) => name === parent)) &&
        shown.every(part => part?.width > 0 && !/NaN|undefined/.test(part.svg(1)))
      );
    };
    expect(failing(isSound)).toEqual([]);
  });

  it('holds only numbers, and keys that stay in order within their movie', () => {
    // Each key holds the time until the next one, so the durations must add up to the movie's
    // length: 30, 30 and 0 fit a movie of 60, while 30 and 40 do not.
    const fits = (track: Key[], length: number) =>
      track.every(({ duration }) => Number.isInteger(duration) && duration >= 0) &&
      track.reduce((sum, { duration }) => sum + duration, 0) === length;
    // JSON writes NaN and Infinity as null, so a search of the text finds a bad number at any
    // depth.
    const isSound = (path: string) =>
      !JSON.stringify(armatureOf(path)).includes('null') &&
      armatureOf(path).animation.every(played =>
        tracksOf(played).every(track => fits(track, played.duration)),
      );
    expect(failing(isSound)).toEqual([]);
  });
});

describe('movement', () => {
  // Weapon 8004 goes through all battle actions, and every weapon through its own strike. A spear
  // gives 'catt_thrust'; a sword's 'catt_cut' is cut down to 'catt', the name of the plain strike.
  it.each([
    ...FIGHT.map(action => [8004, action] as const),
    ...WEAPONS.map(({ id }) => [id, `catt_${strikeOf(WEAPON_LOOKS[id])}`.replace('_cut', '')] as const),
  ])('keeps the arm of weapon %i in step with those of walkers and riders in "%s"', (id, action) => {
    // The order of the bones counts too, since the lists are compared item by item.
    const arm = (file: string) =>
      movie(file, action).bone.filter(({ name }) => ['hip', 'chest', 'armN', 'foreN'].includes(name));
    expect(arm(`weapon/weapon_def_${id}`)).toEqual(arm('avatar/avatar_def_1002'));
    if (action !== 'move')
      expect(arm(`weapon/weapon_atk_${id}`)).toEqual(arm('avatar/avatar_mount_atk_1011'));
  });

  it('keys an even spin in steps short enough that a player turns the right way', () => {
    // The last key is left out before the steps are measured.
    const turns = movie('common/jiazai', 'mc').bone.flatMap(({ rotateFrame }) =>
      rotateFrame ? [rotateFrame.slice(0, -1)] : [],
    );
    // The slice starts at the second key, so index i in the full list is the key before it.
    const steps = turns.flatMap(keys => keys.slice(1).map(({ rotate }, i) => rotate - keys[i].rotate));
    // Without this the next line would pass on an empty list, whose maximum is -Infinity.
    expect(steps.length).toBeGreaterThan(0);
    expect(Math.max(...steps)).toBeLessThan(180);
  });
});
