/*
 * Lays out the level reward page; the banner has no fixed note, and textTips takes rich text in
 * that place.
 */
import { ActivityPage, ink, Markup } from '@content/kit';

export default (
  <ActivityPage
    script="game/module/activity/welfare/LevelRewardScript"
    banner={{ picture: 'banner_dengji.jpg', title: '步步高升' }}
    item="prefab/activity/welfare/LevelRewardItem"
  >
    <Markup id="textTips" at={[28, 104]} width={365} fontSize={22} bold stroke={2} strokeColor={ink.rim} />
  </ActivityPage>
);
