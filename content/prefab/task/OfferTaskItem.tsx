/*
 * Draws one offer task with its reward, name, stars and state. The parts for different states lie
 * on top of one another, so the script has to show the fitting ones.
 */
import {
  Box,
  CLAIM_ROW,
  Countdown,
  DarkButton,
  GoldButton,
  ItemIcon,
  ink,
  PaperText,
  ProgressBar,
  RedDot,
  Row,
  Stars,
} from '@content/kit';

/**
 * Placement shared by the dispatch and claim buttons, so one replaces the other without a shift;
 * the duration and the progress box likewise both start at 120, 72.
 */
const action = { width: 140, right: 14, centerY: 2 };

export default (
  <Box size={CLAIM_ROW} script="game/module/task/OfferTaskItemScript">
    <Row inset={[0, 0, -4, 0]} />
    <ItemIcon id="reward" size={[82, 82]} x={20} centerY={0} showName={false} showGlow={false} />
    <PaperText id="labelName" fontSize={28} bold at={[120, 20]} />
    <Stars id="stars" star={28} at={[250, 24]} justify="start" visible />
    <PaperText id="labelDuration" fontSize={22} color={ink.quietOnPaper} at={[120, 72]} />
    <Box id="boxProgress" at={[120, 72, 350, 26]}>
      <ProgressBar id="bar" width={350} height={26} />
      <Countdown id="countdown" fontSize={18} color={ink.onLacquer} centered />
    </Box>
    <DarkButton id="btnDispatch" caption="派 遣" {...action} />
    <GoldButton id="btnClaim" caption="领 取" {...action}>
      <RedDot id="imageRed" right={0} top={-6} />
    </GoldButton>
  </Box>
);
