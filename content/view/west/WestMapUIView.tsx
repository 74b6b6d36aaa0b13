/*
 * Lays out the overlay of the west map: the prize of a stage at the upper left, the stage number,
 * power and rewards beside it, and the start and auto buttons near the bottom. The prize panel has
 * its own script, and the script of the screen serves the rest.
 */
import {
  Box,
  Digits,
  Glass,
  HBox,
  IconButton,
  Image,
  ink,
  Model,
  piece,
  RewardGrid,
  RimText,
  Screen,
  Script,
  Text,
} from '@content/kit';

/**
 * Shared by the stage title and the power line. As a row, the title closes up around its number,
 * whether that has one digit or several.
 */
const line = { gap: 6, align: 'center', justify: 'center' } as const;

/**
 * The prize can appear as a model or as a picture. imageItem is centred on (100, 108), since 44 +
 * 56 = 100 and 52 + 56 = 108, the same point as the looping light, so they must move together. The
 * light's box has no size and serves as an anchor.
 */
const prize = (
  <Glass id="prize" at={[0, 0, 200, 240]} script="game/module/west/WestPrizeScript">
    <Box at={[100, 108, 0, 0]} scale={1.3} touch="none">
      <Script of="framework/avatar/MovieClipScript" skin="dragonbone/common/mubiao.sk" loop />
    </Box>
    <Model at={[100, 190]} scale={0.76} />
    <Image id="imageItem" at={[44, 52, 112, 112]} />
    <RimText id="labelStage" color={ink.title} centerX={0} bottom={8} />
  </Glass>
);

/**
 * btnAuto is a panel made to look like a tick box. The empty box is always drawn and imageTick
 * lies exactly over it, so showing or hiding imageTick is enough to switch the look.
 */
export default (
  <Screen id="WestMapUIView" script="game/module/west/WestMapUIViewScript">
    <Box size={[704, 240]} centerX={0} top={140}>
      {prize}
      <Glass at={[208, 0, 496, 240]}>
        <HBox x={20} y={8} height={64} {...line}>
          <RimText text="第" fontSize={34} color={ink.title} />
          <Digits id="fontStage" skin={piece('digits-power')} />
          <RimText text="关" fontSize={34} color={ink.title} />
        </HBox>
        <Text id="labelCount" bold color={ink.heading} right={20} y={26} />
        <HBox x={20} y={78} {...line}>
          <Text text="推荐战力:" fontSize={22} />
          <Text id="labelPower" bold color={ink.heading} />
        </HBox>
        <Text text="奖励:" fontSize={22} at={[20, 160]} />
        <RewardGrid
          id="rewards"
          line="horizontal"
          cell={88}
          gap={[10, 0]}
          showName={false}
          at={[86, 130, 400, 88]}
        />
      </Glass>
    </Box>
    <Box id="boxButtons" size={[560, 170]} centerX={0} bottom={200} touch="through">
      <IconButton id="btnStart" skin="atlas/battle/tb_kaizhan.png" at={[280, 68, 132, 132]} />
      <Glass id="btnAuto" at={[376, 40, 176, 56]}>
        <Image skin={piece('check-off')} at={[14, 9, 38, 38]} />
        <Image id="imageTick" skin={piece('check-on')} at={[14, 9, 38, 38]} />
        <Text text="自动挑战" x={62} centerY={0} />
      </Glass>
    </Box>
  </Screen>
);
