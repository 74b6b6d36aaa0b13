/*
 * Presents one shenyu boss at a time: its model on a stage with name, revival countdown and
 * reminder, a strip of icons to choose from, the possible drops and the button to fight. The
 * window's title goes through `labelTitle`, so the script can change it with the choice.
 */
import {
  Box,
  Countdown,
  Glass,
  GoldButton,
  Heading,
  IconButton,
  ink,
  Markup,
  MedalButton,
  Model,
  PAGE_WIDTH,
  piece,
  RedDot,
  RimText,
  Stage,
  Text,
  VirtualList,
  Window,
} from '@content/kit';
import { Drops } from './parts';

/**
 * The blocks follow each other by fixed numbers: the stage ends at 58 + 600 = 658, the icon strip
 * runs from 668 to 818, the drops from 876 to 972, and the last glass starts at 1002. The icon
 * list is 552 wide, less than five cells of 112, so a fifth boss already needs scrolling; the
 * arrows stand outside it at 24 and 632.
 */
export default (
  <Window
    id="ShenyuBossMainView"
    title="神域BOSS"
    titleId="labelTitle"
    anyWords
    script="game/module/boss/ShenyuBossMainScript"
  >
    <Stage picture="bg_shenyuboss.jpg" height={600} x={18} y={58}>
      <Model at={[PAGE_WIDTH / 2, 420]} scale={0.95} />
      <Glass at={[20, 24, 64, 220]}>
        <RimText id="labelName" fontSize={32} color={ink.title} leading={4} centered />
      </Glass>
      <MedalButton id="btnHelp" skin={piece('medal-rules')} caption="说明" at={[600, 66]} />
      <MedalButton id="btnRemind" skin="atlas/boss/tb_remind.png" caption="提醒设置" at={[600, 170]}>
        <RedDot id="imageReviveRed" right={0} top={0} />
      </MedalButton>
      <Countdown id="labelReborn" fontSize={32} color={ink.badOnLacquer} centerX={0} bottom={84} />
      <Glass size={[240, 48]} centerX={0} bottom={22}>
        <Text id="labelJoin" centered />
      </Glass>
    </Stage>
    <Box at={[18, 668, PAGE_WIDTH, 150]}>
      <VirtualList
        id="list"
        item="prefab/boss/ShenyuBossIcon"
        cell={[112, 146]}
        horizontal
        margin={[6, 6]}
        shift={2}
        at={[52, 0, 552, 150]}
      />
      <IconButton id="btnLeft" skin={piece('arrow-left')} at={[24, 62]} />
      <IconButton id="btnRight" skin={piece('arrow-right')} at={[632, 62]} />
    </Box>
    <Heading text="BOSS掉落" at={[28, 830]} width={636} />
    <Drops id="drops" middle at={[28, 876, 636, 96]} />
    <Glass at={[18, 1002, PAGE_WIDTH, 150]}>
      <Markup id="htmlDes" width={300} x={28} y={40} leading={10} />
      <Text id="labelTimes" width={264} align="center" right={28} y={12} />
      <GoldButton id="btnBattle" plate="l" caption="挑 战" right={28} bottom={10}>
        <RedDot id="redDot" right={6} top={0} />
      </GoldButton>
    </Glass>
  </Window>
);
