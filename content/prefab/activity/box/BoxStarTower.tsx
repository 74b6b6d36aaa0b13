/*
 * Lays out the tower event page with the top prize displayed on the banner. Its rows reuse
 * CallActItem, so a change to that prefab also affects the summon page.
 */
import { ActivityPage, ItemIcon, ink, RimText } from '@content/kit';

export default (
  <ActivityPage
    script="game/module/activity/welfare/StarTowerAct"
    banner={{ picture: 'banner_zhaixing.jpg', title: '登楼摘星', timed: true }}
    item="prefab/activity/welfare/CallActItem"
  >
    <ItemIcon id="champion" at={[28, 102, 84, 84]} showName={false} />
    <RimText text="登顶大奖" fontSize={28} color={ink.title} at={[124, 106]} />
    <RimText id="labelTips" fontSize={20} at={[124, 150]} />
  </ActivityPage>
);
