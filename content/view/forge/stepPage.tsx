/*
 * Shows eight pieces in a ring with the power in their midst, and below them the properties, the
 * cost and the button for one step. One page serves three tabs, so btnStep has no caption here and
 * the stage picture has an id. imageFire starts at alpha 0 and imageSpark has no position, so
 * neither shows properly until a script sets them.
 */
import {
  Box,
  CostPill,
  GoldButton,
  IconButton,
  Image,
  ink,
  PAGE_WIDTH,
  Page,
  Power,
  PropertyRows,
  piece,
  RedDot,
  RimText,
  Stage,
  Text,
} from '@content/kit';
import { Effect } from '@content/prefab/equip/pieces';

/**
 * Makes the points in RING the middles of the cells and not their corners.
 */
const MIDDLE = [0.5, 0.5] as const;

/**
 * From the stage's axis and top, clockwise. The tip that counts the power up lies across the middle of the screen
 * during a walk, so no cell stands between 340 and 410.
 */
const RING = [
  [0, 68],
  [168, 112],
  [262, 270],
  [168, 462],
  [0, 488],
  [-168, 462],
  [-262, 270],
  [-168, 112],
];

/**
 * The eight cells share their ids, and their order in RING, from the top, tells them apart. A cell
 * reaches 50 either side of its middle: the one at 270 ends at 320, or 330 with its tag, and the
 * one at 462 begins at 412, which keeps 340 to 410 free. The marker comes before the part's
 * picture, so its glow lies behind the piece, and the effect comes last to play over it.
 */
const Cell = ({ at }: { at: [number, number] }) => (
  <Box id="cells" at={at} size={[100, 100]} anchor={MIDDLE} script="game/module/forge/ForgeCellScript">
    <Image skin={piece('socket')} />
    <Box id="imageMarker" inset={0}>
      <Image skin={piece('fx-glow')} size={[210, 210]} centered />
      <Image skin={piece('socket-on')} at={[-6, -6]} />
    </Box>
    <Image id="imagePart" size={[88, 88]} centerX={0} y={0} />
    <Image id="imageTag" size={[78, 28]} centerX={0} bottom={-10}>
      <Text id="labelLevel" fontSize={22} bold centered />
    </Image>
    <Effect id="effect" file="qianghua" />
  </Box>
);

/** Strengthening, refining and forging. */
export const stepPage = (
  <Page script="game/module/forge/EquipStreScript">
    <Stage picture="bg_qianghua.png" pictureId="imageStage">
      <Image id="imageFire" skin={piece('fx-glow')} at={[328, 305, 130, 130]} anchor={MIDDLE} alpha={0} />
      <Image skin={piece('band-tip')} size={[236, 44]} centerX={0} y={138} alpha={0.85} />
      <Power left={0} right={0} y={136} />
      {RING.map(([x, y]) => (
        <Cell at={[PAGE_WIDTH / 2 + x, y]} />
      ))}
      <Image id="imageSpark" skin={piece('fx-glow')} size={[90, 90]} anchor={MIDDLE}>
        <Image skin={piece('fx-spark')} size={[56, 56]} centered />
      </Image>
      <Box at={[328, 250, 0, 0]} scale={1.4}>
        <Effect id="effectStage" file="duanzaojihuo" />
      </Box>
    </Stage>
    <PropertyRows id="values" y={572} />
    <Box id="boxCost" size={[320, 40]} centerX={0} y={754}>
      <CostPill id="stepCost" withOwned />
    </Box>
    <GoldButton id="btnStep" plate="l" centerX={0} y={802}>
      <RedDot redId={100111} right={4} top={-6} />
    </GoldButton>
    <IconButton id="btnStage" size={[120, 126]} at={[78, 822]}>
      <Image id="imageStageIcon" size={[88, 90]} centerX={0} />
      <RimText id="labelStage" fontSize={24} color={ink.heading} centerX={0} y={66} />
      <Text id="labelProgress" fontSize={22} centerX={0} bottom={0} />
    </IconButton>
  </Page>
);
