/*
 * Lays out the wishing window from top to bottom: a festive stage with the time line, a sheet of
 * possible prizes, the log of past wins, and the price over the wish button. It is a static
 * description without handlers; the window's script reaches the parts through their ids. Labels
 * such as labelTime, labelMore and labelLeft carry no text here and depend on being filled at run
 * time.
 */
import {
  Box,
  CostPill,
  FeastTitle,
  GoldButton,
  HBox,
  ink,
  PAGE_WIDTH,
  Paper,
  PaperText,
  RewardGrid,
  RimText,
  Stage,
  Text,
  Window,
} from '@content/kit';
import { DrawLog } from '../draws';

/**
 * boxHint and labelAtLimit lie on the same strip under the log, so they are alternatives and would
 * overprint if both showed. The log ends at 772 + 144 = 916 and the strip starts at 922. The prize
 * grid has room for eight cells across, 8 * 72 + 7 * 6 = 618 of 626.
 */
export default (
  <Window title="节日快乐" script="game/module/activity/act33/Activity33MianScript">
    <Box at={[18, 58, PAGE_WIDTH, 1100]}>
      <Stage picture="bg_festival.png" height={520} foot={150}>
        <FeastTitle text="许一个愿 得一份福" centerX={0} bottom={56} />
        <RimText id="labelTime" centerX={0} bottom={18} />
      </Stage>
      <Paper at={[0, 530, PAGE_WIDTH, 232]}>
        <PaperText text="许愿必得其一" bold color={ink.accentOnPaper} at={[22, 16]} />
        <Box id="btnOdds" size={[130, 52]} right={8} y={6}>
          <PaperText text="概率说明" fontSize={22} color={ink.goodOnPaper} underline centered />
        </Box>
        <RewardGrid
          id="rewards"
          cell={72}
          gap={[6, 8]}
          showName={false}
          showGlow={false}
          at={[19, 60, 626, 156]}
        />
      </Paper>
      <DrawLog item="prefab/activity/act33/Act33Item" y={772} height={144} />
      <HBox id="boxHint" at={[0, 922, PAGE_WIDTH, 36]} align="center" justify="center">
        <Text text="今日再充值" fontSize={22} />
        <Text id="labelMore" bold color={ink.goodOnLacquer} />
        <Text text="可增加1次许愿次数" fontSize={22} />
      </HBox>
      <Text
        id="labelAtLimit"
        text="今日许愿次数已达上限"
        fontSize={22}
        color={ink.heading}
        centerX={0}
        y={928}
      />
      <CostPill id="cost" size={[220, 40]} centerX={0} y={964} />
      <GoldButton id="btnWish" plate="l" caption="许 愿" centerX={0} bottom={0} />
      <Text id="labelLeft" fontSize={22} x={478} bottom={34} />
    </Box>
  </Window>
);
