/*
 * Names two states of the team window, lobby and locked, as samples.
 */
import { TEAM_WINDOW } from '@/core/const/adventure/teamdungeon';
import type { WindowSamples } from '@/game/view/ViewArgs';

export default {
  [TEAM_WINDOW]: { lobby: () => ({}), locked: { as: 'new', gm: ['times 60 9'] } },
} satisfies WindowSamples;
