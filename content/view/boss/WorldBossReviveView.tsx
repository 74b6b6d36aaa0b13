/*
 * Lists the bosses with a setting for being reminded of their revival, under headings drawn on the
 * foot of the banner.
 */
import { ink, PAGE_WIDTH, Popup, RimText, TopBanner, VirtualList } from '@content/kit';
import { REMINDER_COLUMNS, REMINDER_ROW } from './parts';

/**
 * The object pairs each caption with a key of `REMINDER_COLUMNS`, which supplies the position; `as
 * const` keeps those keys exact enough for the lookup. The list ends at 290 + 732 = 1022 in a
 * popup 1062 high.
 */
export default (
  <Popup
    id="WorldBossReviveView"
    title="BOSS提醒"
    size={[692, 1062]}
    script="game/module/boss/WorldBossReviveScript"
  >
    <TopBanner picture="bg_boss_bell.jpg" foot x={18} y={58}>
      {Object.entries({ BOSS: 'name', 等级: 'level', 复活时提醒: 'bell' } as const).map(([text, column]) => (
        <RimText text={text} color={ink.heading} align="center" bottom={12} {...REMINDER_COLUMNS[column]} />
      ))}
    </TopBanner>
    <VirtualList
      id="tipsListNode"
      item="prefab/boss/WorldBossReviveItem"
      cell={REMINDER_ROW}
      select="none"
      margin={[0, 6]}
      at={[18, 290, PAGE_WIDTH, 732]}
    />
  </Popup>
);
