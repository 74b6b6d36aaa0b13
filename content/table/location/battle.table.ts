/*
 * Declares the catch-fail popup, whose row gives a scriptName module apart from its view path and
 * also passes a sound.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../defineTables';
import { popup } from './location';

export default defineTables({
  cfgLocation: [
    popup(LocationIds.Battle.CoreCatchFailView, 'battle/CoreCatchFailView', {
      scriptName: 'game/module/battle/CoreCatchFailViewScript',
      sound: 'zylost.mp3',
    }),
  ],
});
