/*
 * Lays out the popup shown before a stage: its guardians, the rewards, the advised power and the
 * button to fight.
 */
import { GoldButton, HBox, Heading, ink, Popup, RewardGrid, Text, VirtualList } from '@content/kit';

/**
 * The title has an id, by which the script can reach it. The list is 536 wide, exactly five heads
 * of 96 with four gaps of 14. Caption and power share a centred row, so they stay together
 * whatever the number's length.
 */
export default (
  <Popup
    title="第1关"
    titleId="labelTitle"
    anyWords
    size={[620, 620]}
    script="game/module/soaring/SoaringStageScript"
  >
    <Heading text="守关妖魔" at={[32, 66]} width={556} />
    <VirtualList
      id="panelMaster"
      item="prefab/soaring/SoaringBossHead"
      cell={[96, 98]}
      gap={[14, 0]}
      horizontal
      select="none"
      size={[536, 100]}
      centerX={0}
      y={114}
    />
    <Heading text="通关奖励" at={[32, 236]} width={556} />
    <RewardGrid id="panelReward" line="horizontal" gap={[40, 0]} middle onLacquer at={[32, 284, 556, 96]} />
    <HBox left={0} right={0} y={438} height={44} gap={4} align="center" justify="center">
      <Text text="推荐战力：" />
      <Text id="labelPower" fontSize={30} bold color={ink.heading} />
    </HBox>
    <GoldButton id="btnBattle" plate="l" caption="战 斗" centerX={0} bottom={26} />
  </Popup>
);
