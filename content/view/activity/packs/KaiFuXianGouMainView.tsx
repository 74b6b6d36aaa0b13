/*
 * Lays out a limited sale: a banner with the time left over a scrolling list of offers.
 */
import { FeastBanner, PAGE_WIDTH, VirtualList, WIDE_CLAIM_ROW, Window } from '@content/kit';

/**
 * Here timed is given a text, the caption of the countdown, where other windows merely switch it
 * on.
 */
export default (
  <Window title="开服限购" script="game/module/activity/packs/KaifuXGMainView">
    <FeastBanner
      picture="banner_xiangou.jpg"
      title="开服钜惠"
      note={'新服专享，每份只此一次，\n错过不再有！'}
      timed="剩余时间："
      at={[18, 58]}
    />
    <VirtualList
      id="rows"
      item="prefab/activity/packs/KaifuXGItem"
      cell={WIDE_CLAIM_ROW}
      select="none"
      at={[18, 328, PAGE_WIDTH, 830]}
    />
  </Window>
);
