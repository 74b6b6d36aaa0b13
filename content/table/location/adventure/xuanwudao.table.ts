/*
 * Declares the xuanwudao dialog and its map screen.
 */
import { ISLAND_FUNCTION } from '@/core/const/adventure/xuanwudao';
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog, mapScreen } from '../location';

const { XuanWuDao } = LocationIds;

/**
 * mainUIShowArea is a positional list of ten entries with 0 at index 2 alone, so adding or
 * dropping an entry shifts the meaning of those after it.
 */
export default defineTables({
  cfgLocation: [
    dialog(XuanWuDao.XuanWuDaoView, 'xuanwudao/XuanWuDaoView', { funId: ISLAND_FUNCTION }),
    mapScreen(XuanWuDao.XuanWuDaoMapUIView, 'xuanwudao/XuanWuDaoMapUIView', {
      typeParam: { mainUIShowArea: [1, 1, 0, 1, 1, 1, 1, 1, 1, 1] },
    }),
  ],
});
