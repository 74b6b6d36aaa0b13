/*
 * Draws one entry of the main screen, with its icon, red dot, name and an effect.
 */
import { Box, Image, RedDot, RimText, Script } from '@content/kit';
import { fieldsFor } from '@content/view/main/pieces';

/**
 * The script sits on the icon, not the root, so the siblings it uses are passed to it by name.
 */
export default (
  <Box>
    <Image
      id="ImageIcon"
      runtime="framework/runTime/SceleImageRunTime"
      anchor={[0.5, 0.5]}
      at={[44, 41, 80, 82]}
    >
      <Script of="game/module/main/MainEnterScript" {...fieldsFor('ImageRedBall', 'LabelName', 'SpriteMC')} />
    </Image>
    <RedDot id="ImageRedBall" at={[55, -1]} right={undefined} top={undefined} />
    <RimText id="LabelName" fontSize={18} color="#B8F5C0" anchor={[0.5, 0.5]} at={[44, 81]} />
    <Box id="SpriteMC" script="framework/avatar/MovieClipScript" at={[44, 35]} />
  </Box>
);
