/*
 * Builds the closing screen of the opening story, with fixed lines of text over a dark ground and
 * a name below them.
 */
import { Box, Image, ink, Label, Note, piece, Screen, Text, VBox } from '@content/kit';
import { SkipLabel } from './skipLabel';

/**
 * The last line breaks off at a dash and is completed by labelName underneath, so new lines belong
 * before it.
 */
const LINES = [
  '那一战，天倾西北，仙城几成焦土。',
  '魔气被封入五指山下，',
  '仗剑之人却也散尽修为，坠入凡尘。',
  '五百年后，封印松动，妖气再起。',
  '山下有一位少年醒来，名叫——',
];

/**
 * The ground reaches 160 past the screen at top and bottom.
 */
export default (
  <Screen script="game/module/guide/CGEndViewScript">
    <Box id="boxBg" fill={ink.rim} inset={[-160, 0, -160, 0]} />
    <Image skin={piece('fx-glow')} size={[900, 900]} centered alpha={0.12} />
    <VBox id="boxLines" width={680} gap={44} align="center" centered>
      {LINES.map(text => (
        <Text text={text} fontSize={32} />
      ))}
      <Label id="labelName" fontSize={56} bold color={ink.heading} />
    </VBox>
    <Note id="labelClose" text="点击屏幕，踏上仙途" fontSize={24} centerX={0} bottom={120} />
    <SkipLabel />
  </Screen>
);
