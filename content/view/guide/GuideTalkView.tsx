/*
 * Builds the dialogue screen with a speaker on the left and one on the right, over an area for
 * touches.
 */
import { Box, Image, Lacquer, Paper, PaperNote, PaperText, piece, Screen, Text } from '@content/kit';
import { SkipLabel } from './skipLabel';

/**
 * The computed key places portrait and name tag from the given edge, and the rest is the same for
 * both.
 */
const Side = ({ edge }: { edge: 'left' | 'right' }) => (
  <Box id="sides" size={[720, 560]}>
    <Image id="portraits" size={[340, 340]} y={0} {...{ [edge]: 10 }} />
    <Lacquer at={[16, 330, 688, 230]} />
    <Paper at={[32, 346, 656, 194]}>
      <PaperText id="words" fontSize={26} leading={8} wrap at={[30, 38]} width={596} />
      <PaperNote id="times" right={24} bottom={16} />
    </Paper>
    <Image skin={piece('tag-jade')} size={[220, 48]} y={310} {...{ [edge]: 70 }}>
      <Text id="names" fontSize={26} bold centered />
    </Image>
  </Box>
);

/**
 * The two sides lie on the same spot with the same ids, left first. Their parent takes no touches,
 * so these reach boxTouch below.
 */
export default (
  <Screen script="game/module/guide/GuideTalkViewScript">
    <Box id="boxTouch" inset={0} />
    <Box size={[720, 560]} centerX={0} bottom={60} touch="none">
      <Side edge="left" />
      <Side edge="right" />
    </Box>
    <SkipLabel />
  </Screen>
);
