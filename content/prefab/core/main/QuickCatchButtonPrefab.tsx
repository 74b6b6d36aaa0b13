/*
 * Draws a quick button as a stack, with a looping effect at its centre and a time text above its
 * top edge.
 */
import { Box, Image, RimText, Script } from '@content/kit';
import { fieldsFor } from '@content/view/main/pieces';

/**
 * The icon is 6 in from each side, so ImageBg, drawn after it, frames it.
 */
export default (
  <Box size={[88, 100]}>
    <Script
      of="game/module/main/QuickButtonPrefabScript"
      {...fieldsFor('ImageBg', 'ImageIcon', 'ImageType', 'LabelSubTime', 'BoxMC')}
    />
    <Image id="imageField" skin="atlas/common/pic_pz3b.png" size={[88, 88]} />
    <Image id="ImageIcon" at={[6, 6, 76, 76]} />
    <Image id="ImageBg" skin="atlas/common/pic_pz3a.png" size={[88, 88]} />
    <Box id="BoxMC" at={[44, 44]}>
      <Script of="framework/avatar/MovieClipScript" skin="dragonbone/common/orangetx.sk" loop />
    </Box>
    <Image id="ImageType" centerX={0} y={68} />
    <RimText id="LabelSubTime" fontSize={18} centerX={0} y={-24} />
  </Box>
);
