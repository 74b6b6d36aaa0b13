/*
 * Declares the cfgLocation rows of three competition dialogs, pairing ids with view paths; of the
 * three, just the first passes a sound.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog } from '../location';

const { Competition } = LocationIds;

export default defineTables({
  cfgLocation: [
    dialog(Competition.CompetititonView, 'competition/CompetitionView', { sound: 'hit.mp3' }),
    dialog(Competition.CompetitionRankView, 'competition/CompetitionRankView'),
    dialog(Competition.CompetitionRewardView, 'competition/CompetitionRewardView'),
  ],
});
