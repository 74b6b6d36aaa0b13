/*
 * Declares the single team dungeon dialog, with both its id and its funId taken from the
 * teamdungeon constants.
 */
import { TEAM_FUNCTION, TEAM_WINDOW } from '@/core/const/adventure/teamdungeon';
import { defineTables } from '../../defineTables';
import { dialog } from '../location';

export default defineTables({
  cfgLocation: [
    dialog(TEAM_WINDOW, 'teamdungeon/TeamdungeonMainView', { funId: TEAM_FUNCTION, sound: 'hit.mp3' }),
  ],
});
