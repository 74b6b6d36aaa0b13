/*
 * Sets up the battle screen: a dimmed field with the fighters, a bar on which runners show the
 * order of turns, the round counter and a skip button. The bar and the counter are handed to
 * `BattleField` as children and so lie behind the fighters, while the skip button comes after the
 * field and stays on top.
 */
import { Box, Digits, Image, ink, prefab, RimText, ref, Screen, Script } from '@content/kit';
import { BattleField } from './field';

/**
 * Size of the bar's picture and the stretch of it that runners use: from 14 to 546, which is 532
 * of the 562.
 */
const TRACK = { width: 562, height: 32, start: 14, end: 546 };

/** Clear of the main interface, and on no map does a button lie there that leaves, fights or costs something. */
const SKIP = { left: 112, bottom: 312 };

/**
 * A line without height at the middle of the bar, y 16. The three lanes cover the same stretch, so
 * they differ only in which is drawn over the other.
 */
const Lane = ({ id }: { id: string }) => (
  <Box id={id} at={[TRACK.start, TRACK.height / 2, TRACK.end - TRACK.start, 0]} />
);

/**
 * The names given to `ref` must match the ids further down, such as `RunBar` and `FontClip`;
 * rename both together.
 */
export default (
  <Screen id="BattleScene">
    <Script of="game/module/battle/BattleMainScript" />
    <Script
      of="game/module/battle/BattleUIScript"
      runBarRunTime={ref('RunBar')}
      clipRound={ref('FontClip')}
      breakButton={ref('ImageBreak')}
      runElementPrefab={prefab('prefab/battle/RunElement')}
    />
    <BattleField dim={0.7}>
      <Box id="boxRace" size={[720, 96]} centerX={0} touch="none">
        <Box
          id="RunBar"
          at={[132, 20, TRACK.width, TRACK.height]}
          runtime="game/module/battle/runtime/BattleRunBarRuntime"
        >
          <Image skin="atlas/battle/pic_paotiao.png" />
          <Lane id="Down" />
          <Lane id="Middle" />
          <Lane id="Up" />
        </Box>
        <Box id="boxRound" at={[8, 0, 112, 72]}>
          <RimText text="回合" fontSize={20} color={ink.heading} centerX={0} y={0} />
          <Digits id="FontClip" skin="atlas/font/font_04.png" centerX={0} y={24} />
        </Box>
      </Box>
    </BattleField>
    <Box id="UI" width={720} top={0} bottom={0} centerX={0} touch="through">
      <Image
        id="ImageBreak"
        skin="atlas/battle/tb_tiaoguo.png"
        runtime="framework/runTime/SceleImageRunTime"
        anchor={[0.5, 0.5]}
        left={SKIP.left}
        bottom={SKIP.bottom}
      />
    </Box>
  </Screen>
);
