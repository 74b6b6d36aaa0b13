/*
 * Pops up a small card with a boss's portrait and a button to challenge it. The card catches
 * touches so they don't reach what lies below, and the close button sticks out 18 beyond its
 * corner.
 */
import { Box, CloseButton, GoldButton, ink, Lacquer, Portrait, RimText, Script } from '@content/kit';

export default (
  <Box
    id="BossTips"
    size={[170, 226]}
    centerX={-110}
    bottom={388}
    touch="catch"
    script="game/module/boss/BossTipsScript"
  >
    <Script of="game/module/guide/AboveGuideScript" />
    <Lacquer inset={[0, 0, -4, 0]} />
    <Portrait id="bossIcon" centerX={0} y={12} />
    <RimText id="bossName" color={ink.heading} stroke={0} centerX={0} y={128} />
    <GoldButton id="battleButton" plate="s" caption="挑战" centerX={0} bottom={12} />
    <CloseButton id="closeImage" right={-18} top={-18} />
  </Box>
);
