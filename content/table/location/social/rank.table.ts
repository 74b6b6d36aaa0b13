/*
 * Registers the one ranking window, a dialog with a sound and no function id.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog } from '../location';

export default defineTables({
  cfgLocation: [dialog(LocationIds.Rank.SystemRankView, 'rank/SystemRankView', { sound: 'hit.mp3' })],
});
