/*
 * Provides named opening arguments for each pattern window, as functions, so that patterns are
 * read from the service when a sample is used and not on import.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';
import { UserOrPet } from './PatternWearer';

const { General, Pet } = LocationIds;

/**
 * The first and last entries of one list: with a single owned pattern both are the same, with none
 * both are undefined.
 */
const best = () => ServiceCenter.patternService.getPatternByType(0)[0];
const least = () => ServiceCenter.patternService.getPatternByType(0).at(-1)!;
const none = () => ({});

export default {
  [General.PatternMainView]: { worn: none, bare: { as: 'new', args: none } },
  [Pet.PetPatternView]: { worn: none },
  [General.PatternInfoView]: {
    worn: () => ({ data: best(), from: UserOrPet.User, seat: 0 }),
    spare: () => ({ data: least(), from: UserOrPet.Pet }),
  },
  [General.PatternStrengthView]: { grown: best, fresh: least },
  [General.PatternSkillInfoView]: { active: () => ({ suitId: 101, active: true, star: 11 }) },
  [General.PatternDecomposeView]: { full: none },
} satisfies WindowSamples;
