/*
 * Ranks the sects by damage dealt to a boss, with the player's own sect in a fixed line at the
 * bottom.
 */
import { Box, Glass, HBox, ink, PAGE_WIDTH, Popup, RANK_ROW, Text, VirtualList } from '@content/kit';

/**
 * Each key is the caption itself and its value the x within the heading strip. Strip and list both
 * begin 18 from the popup's edge, so the columns share that origin.
 */
const HEADS = { 排名: 34, 宗门名称: 112, 参与人数: 348, 输出伤害: 544 };
/**
 * `as const` keeps 'center' a literal type; as a plain string it would not fit a narrower `align`.
 */
const line = { gap: 6, align: 'center', centerY: 0 } as const;
const value = { bold: true, color: ink.heading };

/**
 * The strip ends at 104 and the list starts at 112. Below, the list stops 104 from the edge, 12
 * above the glass, which reaches 20 + 72 = 92.
 */
export default (
  <Popup title="伤害排名" size={[692, 760]} script="game/module/boss/SectBossHurtRankScript">
    <Box at={[18, 60, PAGE_WIDTH, 44]} fill="#0B171C80">
      {Object.entries(HEADS).map(([text, x]) => (
        <Text text={text} fontSize={22} x={x} centerY={0} {...value} />
      ))}
    </Box>
    <VirtualList
      id="list"
      item="prefab/boss/SectBossHurtItem"
      cell={RANK_ROW}
      gap={[0, 8]}
      select="none"
      empty="还没有宗门出手"
      inset={[112, 18, 104, 18]}
    />
    <Glass left={18} right={18} bottom={20} height={72}>
      <HBox x={22} {...line}>
        <Text text="我的宗门参与" />
        <Text id="labelJoin" {...value} />
        <Text text="人" />
      </HBox>
      <HBox right={22} {...line}>
        <Text text="输出伤害：" />
        <Text id="labelHurt" {...value} />
      </HBox>
    </Glass>
  </Popup>
);
