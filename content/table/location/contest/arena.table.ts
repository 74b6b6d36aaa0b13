/*
 * Declares the arena main and rank dialogs, with ids destructured from LocationIds.Arena; only the
 * main one carries a funId, ARENA_FUNCTION.
 */
import { ARENA_FUNCTION } from '@/core/const/contest/arena';
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog } from '../location';

const { ArenaMainView, ArenaRankView } = LocationIds.Arena;

export default defineTables({
  cfgLocation: [
    dialog(ArenaMainView, 'arena/ArenaMainView', { funId: ARENA_FUNCTION }),
    dialog(ArenaRankView, 'arena/ArenaRankView'),
  ],
});
