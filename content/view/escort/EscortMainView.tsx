/*
 * Shows the road with its cars, and under it the battle reports, the goods of the load with what
 * was lost, the time left and the button to claim. Two scripts share the view: EscortMain sits on
 * the window, and EscortCarMap sits on the road and is handed the DartCar prefab. The blocks are
 * placed by hand with 10 between them: reports from 630 to 818, rewards from 828 to 956, countdown
 * from 966.
 */
import {
  Box,
  Countdown,
  Glass,
  GoldButton,
  HBox,
  Image,
  ink,
  MedalButton,
  MessageList,
  PAGE_WIDTH,
  Paper,
  PaperText,
  piece,
  prefab,
  RimText,
  RuleButton,
  Script,
  Stage,
  Text,
  Window,
} from '@content/kit';
import { ESCORT } from '@/core/const/sect/escort';
import { escortPicture, escortScript, Load } from './parts';

/**
 * A layer is 446 high because the road is the stage's 620 less its insets of 170 and 4, so a new
 * stage height needs a new layer height too. The labels come last and lie on top. The captions of
 * imageEscort and labelNoTimes share the foot of the page and would overlap if both were visible.
 */
export default (
  <Window title="三界行镖" script={escortScript('EscortMain')}>
    <Box at={[18, 58, PAGE_WIDTH, 1100]}>
      <Stage picture="bg_biaolu.jpg" height={620}>
        <Box id="road" inset={[170, 4, 4, 4]} clip>
          <Script of={escortScript('EscortCarMap')} dartCarPrefab={prefab('prefab/escort/DartCar')} />
          {['imageMap', 'boxCarImage', 'boxCarMovie', 'boxCarLabel'].map(id => (
            <Box id={id} at={[0, 0, PAGE_WIDTH - 8, 446]} touch="through" />
          ))}
        </Box>
        <Glass at={[12, 14, 232, 48]}>
          <HBox centered gap={2} align="center">
            <Text text="剩余劫镖次数：" />
            <Text id="labelRobTimes" bold color={ink.heading} />
          </HBox>
        </Glass>
        <RuleButton ruleId={ESCORT.rule} caption="玩法说明" right={14} top={12} />
      </Stage>
      <Glass at={[0, 630, PAGE_WIDTH, 188]}>
        <Text text="战报：" bold color={ink.heading} at={[20, 12]} />
        <MessageList
          id="reports"
          item="prefab/escort/EscortBattleLogItem"
          gap={6}
          inset={[14, 16, 12, 100]}
        />
      </Glass>
      <Paper at={[0, 828, PAGE_WIDTH, 128]}>
        <PaperText text="奖励" fontSize={28} bold x={36} centerY={0} />
        <Load at={[186, 22]} />
        <Image id="imageLoss" skin={piece('pill')} size={[140, 44]} right={24} centerY={0}>
          <HBox centered gap={4} align="center">
            <Text text="被劫" fontSize={22} />
            <Text id="labelLoss" fontSize={22} bold color={ink.badOnLacquer} />
          </HBox>
        </Image>
      </Paper>
      <Countdown id="runTime" stroke={0} centerX={0} y={966} />
      <GoldButton id="imageEscort" plate="l" caption="领取奖励" centerX={0} bottom={4} />
      <RimText id="labelNoTimes" text="今日行镖次数已用完" fontSize={28} centerX={0} bottom={46} />
      <MedalButton
        id="btnCarList"
        skin={escortPicture('medal-cars')}
        caption="查看镖车"
        left={40}
        bottom={10}
      />
      <MedalButton id="btnLog" skin={escortPicture('medal-log')} caption="记录" right={40} bottom={10} />
    </Box>
  </Window>
);
