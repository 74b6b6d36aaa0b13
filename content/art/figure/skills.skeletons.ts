/*
 * Turns the skill clips of the cast into skeleton sources. A clip gives one file without a side in
 * its name and, if it has a sides key, two more for atk and def; these all name one atlas by the
 * clip's id.
 */
import { type IdOf, SKILL_CLIPS } from './cast';
import type { Camp } from './effect/aiming';
import { artClips } from './effect/arts';
import { blowClips } from './effect/blows';
import { effectTemplate } from './effect/clip';
import { strikingClips } from './effect/skills';
import { STATE_CLIPS } from './effect/states';
import type { SkeletonSource } from './source';

export const about = 'Skills and lasting states in battle, drawn around the feet of a fighter';

const SIZE = 0.9;

const clipsOn = (camp: Camp) => ({
  ...strikingClips(camp),
  ...blowClips(camp),
  ...artClips(camp),
  ...STATE_CLIPS,
});
const CLIPS = { atk: clipsOn('atk'), def: clipsOn('def') };

function skillTemplate(id: IdOf<typeof SKILL_CLIPS>, camp?: Camp): SkeletonSource {
  // Without a camp the atk drawing serves, though the file's name then holds no side.
  const mc = { ...CLIPS[camp ?? 'atk'][id], matt: true };
  return {
    ...effectTemplate(`skill/smc_${camp ? `${camp}_` : ''}${id}`, { mc }, SIZE),
    atlas: `skill_${id}`,
  };
}

export const skeletons: SkeletonSource[] = SKILL_CLIPS.flatMap(clip => [
  skillTemplate(clip.id),
  ...('sides' in clip ? [skillTemplate(clip.id, 'atk'), skillTemplate(clip.id, 'def')] : []),
]);
