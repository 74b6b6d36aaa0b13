/*
 * One entry of the escort log: time and story on paper to the left, a verdict picture in the
 * middle, and two buttons at the right.
 */
import { Box, DarkButton, GoldButton, Image, ink, Markup, PaperNote, Row } from '@content/kit';
import { escortPicture, escortScript, LOG_ROW } from '@content/view/escort/parts';

/**
 * The two pictures have the same centre and would cover each other if both were shown. The buttons
 * stand one above the other, at y 16 and 80.
 */
export default (
  <Box size={LOG_ROW} script={escortScript('sub/EscortLogItem')}>
    <Row inset={[0, 0, -4, 0]} />
    <PaperNote id="labelTime" at={[26, 18]} />
    <Markup id="htmlTxt" color={ink.onPaper} at={[26, 56]} width={380} />
    <Image id="imageRobbed" skin={escortPicture('wz_jieduocg')} centerX={204} centerY={0} />
    <Image id="imageSeized" skin={escortPicture('wz_yiduohui')} centerX={204} centerY={0} />
    <GoldButton id="btnSeize" plate="s" caption="夺回奖励" width={150} right={22} y={16} />
    <DarkButton id="btnHelp" plate="s" caption="喊人帮忙" width={150} right={22} y={80} />
  </Box>
);
