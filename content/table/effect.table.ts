/*
 * Turns each skill clip into an effect row; a `loop` or `sides` key sets its flag by mere
 * presence.
 */
import { SKILL_CLIPS } from '@content/art/figure/cast';
import { defineTables } from './defineTables';

export default defineTables({
  cfgEffect: SKILL_CLIPS.map(clip => ({
    id: clip.id,
    res: clip.id,
    isLoop: 'loop' in clip ? 1 : 0,
    camp: 'sides' in clip ? 1 : 0,
  })),
});
