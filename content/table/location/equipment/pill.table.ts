/*
 * Declares two DanYao popups, one General and one Pet; only the General row carries a funId.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { popup } from '../location';

export default defineTables({
  cfgLocation: [
    popup(LocationIds.General.DanYaoMainView, 'general/GeneralDanYaoMainView', { funId: 2000021 }),
    popup(LocationIds.Pet.PetDanYaoMainView, 'pet/PetDanYaoMainView'),
  ],
});
