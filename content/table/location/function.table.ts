/*
 * Declares the function open and function preview windows.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { LocationType } from '@/core/const/views';
import { defineTables } from '../defineTables';
import { popup } from './location';

const { FunctionOpenView, FunctionPreviewMainView } = LocationIds.Function;

/**
 * FunctionOpenView is written out by hand with LocationType.Alert, so its name, type and path are
 * all set here and not by a helper.
 */
export default defineTables({
  cfgLocation: [
    {
      id: FunctionOpenView,
      name: 'function.functionOpenView',
      type: LocationType.Alert,
      path: 'function/FunctionOpenView',
    },
    popup(FunctionPreviewMainView, 'function/FunctionPreviewMainView', { sound: 'hit.mp3' }),
  ],
});
