/*
 * Builds a series card in layers: a background with no skin set here, two shades, a frame, then
 * the texts. What can be played sits together in boxOffered, so one switch shows or hides it.
 */
import { Box, GoldButton, HBox, Image, ink, Markup, piece, RedDot, RimText } from '@content/kit';
import { Drops, SERIES_CARD } from '@content/view/boss/parts';

/**
 * labelSoon at y 140 falls on the attempts line, which spans y 126 to 166, so the two print over
 * each other if both show.
 */
export default (
  <Box size={SERIES_CARD} script="game/module/boss/ShenyuBossItemScript">
    <Image id="imageBg" inset={0} />
    <Image skin={piece('shade-left')} left={0} top={0} bottom={0} width={440} />
    <Image skin={piece('shade-foot')} left={0} right={0} bottom={0} height={130} />
    <Image skin={piece('picture-frame')} inset={-1} />
    <RimText id="labelName" fontSize={40} stroke={3} at={[26, 22]} />
    <RimText id="labelSoon" text="敬请期待" fontSize={32} color={ink.quietOnLacquer} at={[28, 140]} />
    <Box id="boxOffered" inset={0} touch="through">
      <Markup id="htmlDes" fontSize={22} width={400} at={[28, 86]} />
      <HBox x={28} y={126} height={40} gap={8} align="center">
        <RimText text="剩余次数:" />
        <RimText id="labelTimes" fontSize={28} color={ink.title} />
      </HBox>
      <Drops id="drops" at={[26, 206, 420, 82]} />
      <GoldButton id="btnGo" caption="前往击杀" right={22} bottom={22}>
        <RedDot id="redDot" right={0} top={-6} />
      </GoldButton>
    </Box>
  </Box>
);
