/*
 * Declares the rows for the copy, expcopy, treasure and west views, split between map screens,
 * dialogs and popups. The copy dialog takes funId and args.tab from the Material entries of two
 * separate constants, which belong together.
 */
import { CopyFunction, CopyTab } from '@/core/const/adventure/copy';
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog, mapScreen, popup, WITHOUT_MAIN_UI } from '../location';

const { ExpCopy, MaterialCopy, Treasure, West } = LocationIds;

/**
 * Where a row adds a key such as isShowBossTips: false, it spreads WITHOUT_MAIN_UI into a new
 * object first, so the shared constant stays unchanged and the later key wins.
 */
export default defineTables({
  cfgLocation: [
    dialog(MaterialCopy.CopyMainView, 'copy/CopyMainView', {
      funId: CopyFunction.Material,
      args: { tab: CopyTab.Material },
    }),
    mapScreen(ExpCopy.ExpCopyMapUIView, 'expcopy/ExpCopyMapUIView', {
      typeParam: { ...WITHOUT_MAIN_UI, disabledMainCityBtn: true },
    }),
    dialog(ExpCopy.ExpCopyBattleSucView, 'expcopy/ExpCopyBattleSucView'),
    mapScreen(Treasure.TreasureMapUIView, 'treasure/TreasureMapUIView', { typeParam: WITHOUT_MAIN_UI }),
    dialog(Treasure.TreasureWishSelectView, 'treasure/TreasureWishSelectView'),
    popup(Treasure.TreasureWishPreviewView, 'treasure/TreasureWishPreviewView'),
    popup(Treasure.TreasureReliveView, 'treasure/TreasureReliveView'),
    mapScreen(West.WestMapUIView, 'west/WestMapUIView', {
      typeParam: { ...WITHOUT_MAIN_UI, isShowBossTips: false },
    }),
  ],
});
