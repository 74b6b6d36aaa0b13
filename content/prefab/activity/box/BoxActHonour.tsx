/*
 * Lays out the chapter-clear reward page: a fixed banner above rows built from ActHonourItem.
 */
import { ActivityPage } from '@content/kit';

export default (
  <ActivityPage
    script="game/module/activity/welfare/ActivityHonourScript"
    banner={{
      picture: 'banner_rongyao.jpg',
      title: '荣耀之路',
      note: '一山一关皆是修行，\n每通关一章，便有一份厚礼。',
    }}
    item="prefab/activity/welfare/ActHonourItem"
  />
);
