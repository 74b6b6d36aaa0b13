/*
 * Presents the result of a summon: a stage with rays and rings behind a grid for the summoned
 * heroes, and below it the buttons to confirm or summon again. The script receives the item prefab
 * and the spacings and has `boxItems` to fill.
 */
import { Box, DarkButton, Image, Popup, piece, prefab, Script, Stage } from '@content/kit';
import { CallButtons } from './buttons';

const SKY = 640;
/**
 * Both the script and the size of `boxItems` use these spacings. Five columns and two rows give
 * 484 by 224, which the scale of 1.25 shows as 605 by 280.
 */
const [CELL, ACROSS, DOWN] = [84, 16, 56];
const middle = { at: [328, SKY / 2], anchor: [0.5, 0.5] } as const;

/**
 * `boxEffect` has no size, so it takes only the position from `middle`; it starts inactive and
 * lies above the items.
 */
export default (
  <Popup id="CallSuccessView" title="仙缘已至" close={false} size={[692, 890]}>
    <Script
      of="game/module/call/CallSuccessScript"
      itemPrefab={prefab('prefab/call/CallHeroItem')}
      hSpacing={ACROSS}
      vSpacing={DOWN}
    />
    <Stage picture="bg_summoned.jpg" at={[18, 58]} height={SKY}>
      <Image id="imageRays" skin={piece('fx-rays')} size={[620, 620]} alpha={0.35} {...middle} />
      <Image id="imageRings" skin="atlas/mall/pic_fazhen.png" size={[600, 600]} {...middle} />
      <Box id="boxItems" size={[5 * CELL + 4 * ACROSS, 2 * CELL + DOWN]} scale={1.25} {...middle} />
      <Box
        id="boxEffect"
        at={[...middle.at, 0, 0]}
        active={false}
        script="framework/avatar/MovieClipScript"
      />
    </Stage>
    <Box id="boxButtons" at={[18, 720, 656, 146]}>
      <DarkButton id="btnOk" caption="确定" x={20} y={46} />
      <CallButtons gold x={234} width={402} />
    </Box>
  </Popup>
);
