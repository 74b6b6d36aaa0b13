/*
 * Lets the player pick one fallen unit and revive it, or says that nobody has fallen. boxRelive
 * and boxNobody cover nearly the same area and neither starts hidden, so the script has to show
 * one and hide the other.
 */
import { Box, EmptyNote, GoldButton, HBox, ink, Paper, Popup, Text, VirtualList } from '@content/kit';

/**
 * The row of the fallen is 520 wide, which fits five cells exactly: 5 * 96 + 4 * 10.
 */
export default (
  <Popup title="复活" size={[600, 440]} script="game/module/treasure/TreasureReliveViewScript">
    <Box id="boxRelive" inset={[62, 20, 110, 20]}>
      <Text text="点击头像选择阵亡单位" centerX={0} y={10} />
      <Paper at={[0, 56, 560, 144]}>
        <VirtualList
          id="fallen"
          item="prefab/treasure/TreasureReliveHeroPrefab"
          cell={[96, 96]}
          gap={[10, 0]}
          horizontal
          select="single"
          at={[20, 24, 520, 96]}
        />
      </Paper>
      <HBox left={0} right={0} y={216} gap={8} justify="center">
        <Text text="剩余复活次数:" />
        <Text id="labelTimes" bold color={ink.goodOnLacquer} />
      </HBox>
    </Box>
    <Box id="boxNobody" inset={[56, 20, 116, 20]}>
      <EmptyNote text="暂无死亡成员" />
    </Box>
    <GoldButton id="btnRelive" caption="复活" centerX={0} bottom={28} />
  </Popup>
);
