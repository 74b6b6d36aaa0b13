/*
 * Draws one selectable head with a state picture below it. The in-use and locked pictures share
 * one place, so at most one should show; the selection frame starts hidden.
 */
import { Box, Image, Portrait, piece, Row } from '@content/kit';
import { mainPicture } from '@content/view/main/pieces';

export default (
  <Box script="game/module/main/UserHeadSelectItemScript" size={[136, 148]}>
    <Row inset={0} />
    <Portrait id="imageHead" at={[12, 16]} />
    <Image id="imageUsing" skin={mainPicture('wz_syz')} centerX={0} y={106} />
    <Image id="imageLocked" skin={mainPicture('wz_whd')} centerX={0} y={106} />
    <Image id="imageSelect" skin="atlas/common/pic_select2.png" inset={[-2, -2, 0, -2]} visible={false}>
      <Image skin={piece('check-on')} size={[44, 44]} right={0} top={0} />
    </Image>
  </Box>
);
