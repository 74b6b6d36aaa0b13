/*
 * Draws a pet's head cell with frame, badges, level and name.
 */
import { Box, Image, piece, RedDot, RimText } from '@content/kit';

/**
 * The 112 selection frame reaches 8 beyond the 96 frame on each side. The red dot gets undefined
 * for right and top so that "at" alone places it.
 */
export default (
  <Box id="PetUpgradeItem" size={[104, 126]} script="game/module/pet/PetUpgradeItemScript" touch="catch">
    <Image id="imageGround" skin={piece('frame-0')} at={[4, 0, 96, 96]} />
    <Image id="imageIcon" at={[9, 5, 86, 86]} />
    <Image id="imageFrame" at={[4, 0, 96, 96]} />
    <Image id="imageSelect" skin={piece('frame-select')} at={[-4, -8, 112, 112]} visible={false} />
    <Image id="imageDeployed" skin="atlas/general/tb_zhan.png" at={[4, 2]} />
    <RedDot id="imageRed" right={undefined} top={undefined} at={[80, -6]} />
    <RimText id="labelLevel" fontSize={18} at={[8, 68, 84, 24]} align="right" />
    <RimText id="labelName" fontSize={20} at={[-2, 100, 108, 26]} align="center" valign="middle" shrink />
  </Box>
);
