/*
 * Lays the stage controls over the map: the chapter sign, the boss box with two kill bars, and a
 * button to the next map, which starts hidden in the boss button's corner. Both bars share one id,
 * as do their labels and the two ready effects, so an id alone does not tell them apart.
 */
import {
  Box,
  GoldButton,
  IconButton,
  Image,
  Nested,
  ProgressBar,
  type PropsOf,
  RedDot,
  Screen,
  Script,
} from '@content/kit';
import ChapterSign from '@content/prefab/maincopy/BoxChapterInfo';

/**
 * Has no size and takes no touches, so it never blocks the button it decorates. Place and scale
 * come from the caller.
 */
const Ready = (box: PropsOf<typeof Box>) => (
  <Box id="readyEffects" size={[0, 0]} touch="none" {...box}>
    <Script of="framework/avatar/MovieClipScript" skin="dragonbone/common/zidong.sk" loop />
  </Box>
);

export default (
  <Screen id="MainCopyMapUIView" script="game/module/maincopy/MainCopyMapUIScript">
    <Nested of={ChapterSign} id="chapterInfo" right={4} top={62} />
    <Screen id="boxBoss">
      <Box size={[120, 28]} right={140} top={90} touch="none">
        <ProgressBar id="killBars" labelId="killLabels" colour="gold" width={100} at={[20, 3]} />
        <Image skin="atlas/maincopy/tb_boss.png" at={[0, -1, 30, 30]} />
        <Ready x={15} y={14} scale={0.32} />
      </Box>
      <Box size={[140, 212]} right={8} bottom={226}>
        <Ready x={70} y={56} scale={1.15} />
        <IconButton id="imageBoss" skin="atlas/main/pic_boss.png" at={[70, 60, 116, 120]} />
        <ProgressBar id="killBars" labelId="killLabels" colour="red" width={120} at={[10, 126]} />
        <GoldButton id="btnAuto" plate="s" caption="自动战斗" width={140} x={0} bottom={0} />
      </Box>
    </Screen>
    <Box id="boxPass" size={[200, 70]} right={10} bottom={230} visible={false}>
      <GoldButton id="btnNextMap" caption="前往新地图" width={200}>
        <RedDot redId={100001} />
      </GoldButton>
    </Box>
  </Screen>
);
