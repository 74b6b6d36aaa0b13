/*
 * Lays out a full ranking: column captions, a list that scrolls, and a strip below it with the
 * player's own place and value. Labels without text here are left for the script to fill.
 */
import { HBox, ink, Lacquer, PAGE_WIDTH, RANK_ROW, Text, VirtualList, Window } from '@content/kit';

const header = { color: ink.heading, bold: true, y: 64 };

/**
 * The list runs from 104 to 1068 and the strip starts at 1078, so a change to the list's height
 * must move the strip too.
 */
export default (
  <Window
    title="竞赛排行"
    titleId="labelTitle"
    anyWords
    close="imgClose"
    script="game/module/competition/CompetitionRankView"
  >
    <Text text="排行" x={50} {...header} />
    <Text text="角色名称" x={130} {...header} />
    <Text id="labelCommonTips" right={42} {...header} />
    <VirtualList
      id="rows"
      item="prefab/competition/CompetitionRankItemView"
      sign="KaiFuMatchRankItem"
      cell={RANK_ROW}
      select="none"
      empty="虚位以待"
      at={[18, 104, PAGE_WIDTH, 964]}
    />
    <Lacquer at={[18, 1078, PAGE_WIDTH, 78]}>
      <HBox x={24} top={0} bottom={0} align="center">
        <Text text="我的排名：" />
        <Text id="labelRank" bold color={ink.heading} />
      </HBox>
      <HBox right={24} top={0} bottom={0} align="center">
        <Text id="labelMyTips" />
        <Text id="labelMyValue" bold color={ink.heading} />
      </HBox>
    </Lacquer>
  </Window>
);
