/*
 * Builds the table of battle effects: the capture effect under its fixed id, then the other skill
 * clips under their own ids. A clip that loops is shown on a fighter, others on the field.
 */
import { SKILL_CLIPS } from '@content/art/figure/cast';
import { BattleCamp } from '@/core/const/battle/battle';
import { defineTables } from '../defineTables';

enum Show {
  OnField = 1,
  OnFighter = 2,
}

/** The capture scene knows its effect by this id. */
const CAPTURE = { id: 10006, res: 1001, show: Show.OnFighter };

export default defineTables({
  cfgEffect: [
    CAPTURE,
    ...SKILL_CLIPS.filter(({ id }) => id !== CAPTURE.res).map(clip => ({
      id: clip.id,
      res: clip.id,
      show: 'loop' in clip ? Show.OnFighter : Show.OnField,
      isLoop: 'loop' in clip ? 1 : undefined,
      camp: 'sides' in clip ? [BattleCamp.Attacker, BattleCamp.Definder] : undefined,
    })),
  ],
});
