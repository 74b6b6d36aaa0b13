/*
 * Lays out the feast's draw window: a stage with a countdown and a board of fourteen slots, the
 * log of wins below it, and the buttons for one or ten draws at the foot. Slot positions come from
 * boardSlots, measured up from the foot of the stage.
 */
import {
  Box,
  Countdown,
  FeastTitle,
  Image,
  MedalButton,
  PAGE_WIDTH,
  piece,
  RedDot,
  RuleButton,
  Stage,
  Window,
} from '@content/kit';
import { FEAST_RULE } from '@/core/const/activity/draws';
import { DrawButtons, DrawLog, Turntable } from '../draws';
import { boardSlots, FEAST_STAGE } from '../turntables';

/**
 * FEAST_STAGE sets the stage height, the slots and the top of the log together, so change it in
 * one place. With 730 the first slot is centred at (96, 284), and the log runs from 740 to 948, 16
 * above the 136 high buttons.
 */
export default (
  <Window title="开服盛宴" script="game/module/activity/act35/Act35MainScript">
    <Box at={[18, 58, PAGE_WIDTH, 1100]}>
      <Stage picture="bg_kaifusd.jpg" height={FEAST_STAGE}>
        <FeastTitle text="普天同庆" fontSize={72} centerX={0} y={62} />
        <Image skin={piece('pill')} size={[340, 40]} centerX={0} y={150}>
          <Countdown id="countdown" pattern="活动倒计时：{p0}" fontSize={20} stroke={0} centered />
        </Image>
        <RuleButton ruleId={FEAST_RULE} at={[56, 146]} />
        <MedalButton id="btnTasks" skin="atlas/activity/tb_feast_tasks.png" caption="任务" at={[600, 146]}>
          <RedDot id="redTasks" right={-2} top={-4} />
        </MedalButton>
        <Turntable id="turntable" slots={boardSlots(FEAST_STAGE)} />
      </Stage>
      <DrawLog item="prefab/activity/act35/Act35LogItem" y={FEAST_STAGE + 10} height={208} />
      <DrawButtons verb="寻宝" dots bottom={0} />
    </Box>
  </Window>
);
