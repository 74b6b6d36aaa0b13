/*
 * Builds the dot tree under 500101, where 500103 and 500104 each light from their own events as
 * well as from one child, 500106 and 500107.
 */
import { BossFunction } from '@/core/const/contest/boss';
import { defineTables } from '../defineTables';
import { dots, gated, On, over, run } from './dots';

/**
 * Shared by 500102 to 500105; the two lowest dots listen to the activation change alone.
 */
const CHANGES = [On.MaterialChanged, On.TimesChange, On.BossActivationChange];

/** Bosses to challenge, and reminders that are not seen yet. */
export default defineTables({
  cfgRedBall: [
    ...gated(BossFunction.Vip, over(500101, run(500102, 4))),
    ...dots(500102, CHANGES),
    ...gated(BossFunction.World, over(500103, [500106], CHANGES)),
    ...gated(BossFunction.Mingyu, over(500104, [500107], CHANGES)),
    ...dots(500105, CHANGES),
    ...dots([500106, 500107], [On.BossActivationChange]),
  ],
});
