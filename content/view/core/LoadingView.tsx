/*
 * Holds two loading screens in one view, one with a backdrop and a progress bar, the other with an
 * animation.
 */
import { Box, Image, ProgressBar, RimText, Screen, Skeleton } from '@content/kit';

/**
 * The box without size gives the skeleton its origin, 40 above the centre. `boxBg` reaches 60 past
 * the top and bottom.
 */
export default (
  <Screen script="game/module/core/loading/LoadingViewScript">
    <Screen id="boxLoading1">
      <Image id="imageBackdrop" size={[2400, 1720]} centered />
      <ProgressBar id="imageBar" width={560} centerX={0} bottom={150} />
      <RimText id="label" text="正在加载中..." fontSize={24} centerX={0} bottom={100} />
    </Screen>
    <Screen id="boxLoading2">
      <Box id="boxBg" inset={[-60, 0, -60, 0]} />
      <Box size={[0, 0]} centerX={0} centerY={-40}>
        <Skeleton url="dragonbone/common/jiazai.sk" action="mc" />
      </Box>
      <RimText text="正在加载中..." fontSize={24} centerX={6} centerY={66} />
    </Screen>
  </Screen>
);
