/*
 * Celebrates a new hero: a looping ring of light, the title, the model, a band with the name
 * between two pictures, the stars and a closing hint with a time. The order is also the drawing
 * order, so the light stays behind the model and the name band lies over its feet.
 */
import { Box, HBox, Image, ink, Model, piece, RimText, Script, Stars } from '@content/kit';

/**
 * The light hangs on a box without size at 360, the middle of the 720-wide view. The lower band is
 * 8 higher than the hint's row and starts 4 above it, which frames the text evenly.
 */
export default (
  <Box size={[720, 900]} centered touch="none" script="game/module/common/CommonGetHeroViewScript">
    <Box id="boxMain" inset={0}>
      <Box at={[360, 420, 0, 0]}>
        <Script
          of="framework/avatar/MovieClipScript"
          skin="dragonbone/common/guangquan.sk"
          group="getHero"
          loop
        />
      </Box>
      <Image id="imageTitle" size={[560, 160]} centerX={0} y={0} />
      <Model at={[360, 630]} scale={1.35} />
      <Image skin={piece('band-tip')} size={[680, 76]} centerX={0} y={672}>
        <HBox inset={0} gap={14} align="center" justify="center">
          <Image id="imageQue" />
          <RimText id="labelName" literal fontSize={36} color={ink.heading} />
          <Image id="imgKid" />
        </HBox>
      </Image>
      <Stars id="hboxStars" star={36} gap={4} left={0} right={0} y={762} />
      <Image skin={piece('band-tip')} size={[380, 40]} centerX={0} y={826} />
      <HBox at={[0, 830, 720, 32]} gap={12} align="center" justify="center">
        <RimText text="点击空白处关闭" bold={false} color={ink.quietOnLacquer} />
        <RimText id="labelTime" color={ink.heading} />
      </HBox>
    </Box>
  </Box>
);
