/*
 * Lays out a daily activity as a banner card: name, ranking link, time, remaining count, reward
 * icons and the buttons for rules and entry.
 */
import {
  Box,
  FeastTitle,
  GoldButton,
  HBox,
  Image,
  ink,
  MedalButton,
  piece,
  RedDot,
  RewardGrid,
  RimText,
  TopBanner,
} from '@content/kit';

/**
 * btnAdd is 52 by 48 around a picture of 36, so its touch area is larger than what is seen. The
 * rewards end at x 426 and the entry button starts at 432, so widening the grid would run under
 * the button.
 */
export default (
  <TopBanner
    picture="pic_huodong1.png"
    pictureId="imagePicture"
    height={266}
    script="game/module/activity/dailyact/DailyActivityItemScript"
  >
    <FeastTitle id="labelName" fontSize={50} strokeColor={ink.rim} at={[24, 14]} />
    <RimText
      id="labelRank"
      text="排名奖励"
      color={ink.goodOnLacquer}
      underline
      valign="middle"
      at={[250, 24, 110, 48]}
    />
    <RimText id="labelTime" at={[28, 86]} />
    <HBox at={[28, 116, 380, 48]} align="center">
      <RimText id="labelTitle" />
      <RimText id="labelCount" color={ink.goodOnLacquer} />
      <Box id="btnAdd" size={[52, 48]}>
        <Image skin={piece('btn-add')} size={[36, 36]} centered />
      </Box>
    </HBox>
    <RewardGrid
      id="rewards"
      line="horizontal"
      cell={74}
      gap={[10, 0]}
      showName={false}
      showCount={false}
      at={[26, 174, 400, 74]}
    />
    <MedalButton id="btnRule" skin={piece('medal-rules')} caption="说明" scale={0.9} at={[612, 54]} />
    <GoldButton id="btnGo" caption="马上前往" x={432} bottom={10}>
      <RedDot id="imageRed" right={0} top={-6} />
    </GoldButton>
  </TopBanner>
);
