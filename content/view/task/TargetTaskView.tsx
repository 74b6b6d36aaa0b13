/*
 * Lays out a strip near the lower left that shows one task: a status line, a description and two
 * reward frames, with three looping animations above them. The strip starts hidden and the
 * animations inactive, so neither appears until something switches it on.
 */
import { Box, Glass, Image, ink, piece, RimText, Screen, Script, Text } from '@content/kit';

/**
 * The right part is measured back from this width. The frames start at 440 - 139 = 301 and 440 -
 * 73 = 367, the description runs from 16 to 294 and so ends before them, and the round light at
 * 440 - 108 = 332 is the middle of the first frame.
 */
const WIDTH = 440;
const HEIGHT = 82;

/** The lights of a finished task: along both edges, and around its first reward. */
const EFFECTS = [
  ['guangtiao2', 150, 2],
  ['guangtiao', 150, HEIGHT - 3],
  ['yuanxing', WIDTH - 108, HEIGHT / 2],
] as const;

/**
 * The repeated ids follow the order of their arrays, so the third arrayMC is the light around the
 * first reward. Those boxes have no size: their position alone places the animation.
 */
export default (
  <Screen id="TargetTaskView" script="game/module/task/TargetTaskMainScript">
    <Box id="boxMain" size={[WIDTH, HEIGHT]} left={96} bottom={228} visible={false}>
      <Glass id="imageTouch" inset={0}>
        <Image skin={piece('tag-jade')} at={[12, 10, 64, 28]}>
          <Text text="主线" fontSize={18} bold centered />
        </Image>
        <Text id="labTaskStatus" fontSize={20} bold color={ink.heading} at={[86, 12]} />
        <Text id="labTaskDes" fontSize={22} bold shrink at={[16, 44, WIDTH - 162, 28]} />
        {[WIDTH - 139, WIDTH - 73].map(x => (
          <Image id="arrayAwardsItem" skin={piece('frame-0')} at={[x, 10, 62, 62]}>
            <Image id="ImageIcon" inset={4} />
            <RimText id="LabelNum" fontSize={18} right={3} bottom={2} />
          </Image>
        ))}
      </Glass>
      {EFFECTS.map(([name, x, y]) => (
        <Box id="arrayMC" at={[x, y, 0, 0]} touch="none" active={false}>
          <Script of="framework/avatar/MovieClipScript" skin={`dragonbone/common/${name}.sk`} loop />
        </Box>
      ))}
    </Box>
  </Screen>
);
