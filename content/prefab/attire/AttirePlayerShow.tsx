/*
 * Lays out the dressing preview: a stage that holds a player figure and an exhibit on the same
 * ground point, with a title picture and a name plate.
 */
import { Box, footOf, Glass, Image, ink, Nested, PAGE_WIDTH, RimText, Stage } from '@content/kit';
import Player from '../common/CommonPlayerShowPrefab';
import Exhibit from '../rank/SystemRankShowPrefab';

/**
 * Shared by both figures, so they stand on the same spot.
 */
const FEET = [PAGE_WIDTH / 2, footOf(560)] as const;

/**
 * The player's box has no size, so the scale of 0.9 shrinks the figure towards its feet.
 */
export default (
  <Stage
    picture="bg_shizhuang.jpg"
    pictureId="imageBack"
    power
    script="game/module/attire/AttirePlayerShowScript"
  >
    <Box at={FEET} size={[0, 0]} scale={0.9}>
      <Nested of={Player} id="player" />
    </Box>
    <Nested of={Exhibit} id="exhibit" at={FEET} />
    <Image id="imageTitle" size={[278, 65]} centerX={0} y={10} />
    <Glass id="boxName" at={[28, 28, 64, 190]}>
      <RimText id="labelName" fontSize={30} color={ink.heading} leading={4} align="center" centered />
    </Glass>
  </Stage>
);
