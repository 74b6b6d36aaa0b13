/*
 * Draws a spirit's head in layers, from ground, icon and frame up to a flash effect.
 */
import { Box, FaceLight, Image, piece } from '@content/kit';
import { LoadGroup } from '@/core/const/LoadGroup';
import { OwnDot } from '../attire/pieces';
import { FigurePart } from '../common/figurePart';
import { Effect } from '../equip/pieces';

/**
 * Order matters: the dark box with its lock covers the glow, while grade, worn tag and dot come
 * later and stay bright. The grade is centred at y 98 of 104, so it hangs over the edge.
 */
export default (
  <Box size={[104, 104]} script="game/module/spirit/SpiritHeadItem">
    <Image id="imageGround" inset={0} />
    <Image id="imageIcon" inset={5} />
    <Image id="imageFrame" inset={0} />
    <FigurePart id="glow" group={LoadGroup.CommonEffect} action="mc" at={[52, 52]} scale={1.27} />
    <Box id="boxDark" inset={4} fill="#0B171C8C">
      <Image skin={piece('lock')} right={4} bottom={4} />
    </Box>
    <FaceLight />
    <Image id="imageGrade" anchor={[0.5, 0.5]} at={[52, 98]} />
    <Image id="imageWorn" skin="atlas/spirit/tag-worn.png" at={[-4, -2]} />
    <OwnDot />
    <Effect id="effectFlash" file="zbshuaxin" />
  </Box>
);
