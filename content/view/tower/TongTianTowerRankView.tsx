/*
 * Shows a ranking list above a fixed bar with the player's own rank and progress, whose values are
 * left empty for the script. The list stops 104 from the bottom, which clears the bar (20 + 72 =
 * 92) by 12.
 */
import { Glass, HBox, ink, RANK_ROW, Text, VirtualList, Window } from '@content/kit';

/**
 * Keeps the left and right groups of the bar on one centre line.
 */
const line = { gap: 6, align: 'center', centerY: 0 } as const;
const value = { bold: true, color: ink.heading };

export default (
  <Window title="排行榜" height={1020} centerY={0} script="game/module/tower/TongTianTowerRankScript">
    <VirtualList
      id="ranks"
      item="prefab/tower/TongTianTowerRankItem"
      cell={RANK_ROW}
      gap={[0, 8]}
      inset={[62, 18, 104, 18]}
    />
    <Glass left={18} right={18} bottom={20} height={72}>
      <HBox x={22} {...line}>
        <Text text="我的排名:" />
        <Text id="labelRank" {...value} />
      </HBox>
      <HBox right={22} {...line}>
        <Text id="labelCaption" text="我的通关进度:" />
        <Text id="labelScore" {...value} />
      </HBox>
    </Glass>
  </Window>
);
