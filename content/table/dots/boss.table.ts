import { defineTables } from '../defineTables';
import { dots, gated, On, over, run } from './dots';

const CHANGES = [On.MaterialChanged, On.TimesChange, On.BossActivationChange];

/** Bosses to challenge, and reminders that are not seen yet. */
export default defineTables({
  cfgRedBall: [
    ...over(500101, run(500102, 4)),
    ...dots(500102, CHANGES),
    ...gated(7100021, over(500103, [500106], CHANGES)),
    ...gated(7100022, over(500104, [500107], CHANGES)),
    ...dots(500105, CHANGES),
    ...dots([500106, 500107], [On.BossActivationChange]),
  ],
});
