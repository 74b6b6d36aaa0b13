/*
 * Shows a newly opened function as a framed icon with its name over a darkened screen.
 * FunctionOpenScript is handed the named nodes through `fieldsFor`, so the ids below and the names
 * in that list must stay the same.
 */
import { Box, Image, ink, Note, piece, RimText, Screen, Script } from '@content/kit';
import { fieldsFor, mainPicture } from '../main/pieces';

/**
 * The mask reaches 160 past the screen on two opposite sides. ImageMove starts hidden and is a
 * sibling of BoxMain, so hiding or scaling BoxMain leaves it alone.
 */
export default (
  <Screen id="FunctionOpenView">
    <Script
      of="game/module/functionopen/FunctionOpenScript"
      {...fieldsFor('BoxMask', 'BoxMain', 'ImageIcon', 'ImageWz', 'ImageMove')}
    />
    <Box id="BoxMask" fill="#000000A6" inset={[-160, 0, -160, 0]}>
      <Note text="点击任意处继续" fontSize={22} centerX={0} centerY={170} />
    </Box>
    <Box id="BoxMain" size={[320, 300]} anchor={[0.5, 0.5]} centerX={0} centerY={-40} touch="none">
      <Image skin={mainPicture('pic_xgn1')} inset={0} />
      <Image skin={piece('fx-rays')} size={[280, 280]} centerX={0} centerY={-8} />
      <Box size={[0, 0]} left={6} y={112}>
        <Image skin={mainPicture('pic_xgn2')} scaleX={-1} />
      </Box>
      <Box size={[0, 0]} right={6} y={112}>
        <Image skin={mainPicture('pic_xgn2')} />
      </Box>
      <Image id="ImageIcon" size={[110, 110]} scale={1.2} anchor={[0.5, 0.5]} centerX={0} centerY={-8} />
      <Image id="ImageWz" skin={mainPicture('wz_xgn')} anchor={[0.5, 0.5]} centerX={0} y={0} />
      <RimText id="labelName" fontSize={32} color={ink.title} centerX={0} bottom={30} />
    </Box>
    <Image id="ImageMove" size={[96, 96]} anchor={[0.5, 0.5]} touch="none" visible={false} />
  </Screen>
);
