import { ink, Popup, Text, VirtualList } from '@content/kit';

const head = { y: 62, bold: true, color: ink.heading, align: 'center' } as const;

export default (
  <Popup
    id="WorldBossReviveView"
    title="BOSS提醒"
    size={[620, 860]}
    script="game/module/boss/WorldBossReviveScript"
  >
    <Text text="BOSS" x={100} width={140} {...head} />
    <Text text="等级" x={290} width={110} {...head} />
    <Text text="复活时提醒" x={420} width={180} {...head} />
    <VirtualList
      id="tipsListNode"
      item="prefab/boss/WorldBossReviveItem"
      cell={[580, 88]}
      select="none"
      at={[20, 104, 580, 730]}
    />
  </Popup>
);
