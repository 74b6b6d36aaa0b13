/*
 * Declares one dialog row, for the general view, and passes no options.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../defineTables';
import { dialog } from './location';

const { General } = LocationIds;

export default defineTables({
  cfgLocation: [dialog(General.GeneralView, 'general/GeneralView')],
});
