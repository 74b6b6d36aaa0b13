/*
 * Declares the single yezhan dialog, with its id and funId both from the yezhan constants.
 */
import { FIELD_FUNCTION, FIELD_WINDOW } from '@/core/const/contest/yezhan';
import { defineTables } from '../../defineTables';
import { dialog } from '../location';

export default defineTables({
  cfgLocation: [dialog(FIELD_WINDOW, 'yezhan/YeZhanView', { funId: FIELD_FUNCTION, sound: 'hit.mp3' })],
});
