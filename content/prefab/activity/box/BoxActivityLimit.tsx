/*
 * Lays out a timed event page that can show two kinds of row, ActivityLimitItem through the page
 * itself and ActivityLimitOfferItem through its own list, with a purse over the banner.
 */
import { ActivityPage, Purse, UNDER_FEAST_BANNER, VirtualList, WIDE_CLAIM_ROW } from '@content/kit';

/**
 * The banner picture has an id, so the script can reach and replace it.
 */
export default (
  <ActivityPage
    script="game/module/activity/limited/ActivityLimitScript"
    banner={{ picture: 'bg_xxhl.jpg', pictureId: 'imageBanner', title: '', note: '', timed: true }}
    item="prefab/activity/limited/ActivityLimitItem"
  >
    <VirtualList
      id="offers"
      item="prefab/activity/limited/ActivityLimitOfferItem"
      cell={WIDE_CLAIM_ROW}
      select="none"
      inset={[UNDER_FEAST_BANNER, 0, 0, 0]}
    />
    <Purse id="purse" link="获取" right={18} y={200} />
  </ActivityPage>
);
