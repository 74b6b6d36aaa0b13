/*
 * Holds an intro clip at the screen's centre, inactive until something switches it on.
 */
import { Box, Screen, Script } from '@content/kit';

export default (
  <Screen script="game/module/battle/CoreBattleUIScript">
    <Box id="boxIntro" size={[0, 0]} centered active={false} touch="none">
      <Script of="framework/avatar/MovieClipScript" />
    </Box>
  </Screen>
);
