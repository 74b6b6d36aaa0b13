/*
 * Lays out the treasure hunt, one page that its three tabs share. The turntable and the log sit
 * together in the box "hunt" under a script of their own, while the window's script has the purse,
 * the refresh and the draw buttons. Between wheel and log lies a glass panel with the luck bar and
 * its milestones.
 */
import {
  Box,
  Countdown,
  DarkButton,
  Glass,
  HBox,
  Image,
  ItemIcon,
  ink,
  MedalButton,
  PAGE_WIDTH,
  ProgressBar,
  Purse,
  RedDot,
  RimText,
  RuleButton,
  Script,
  Stage,
  TabWindow,
  Text,
} from '@content/kit';
import { Effect } from '@content/prefab/equip/pieces';
import { HUNT_GATES, HUNT_RULE } from '@/core/const/activity/draws';
import { LoadGroup } from '@/core/const/LoadGroup';
import { DrawButtons, DrawLog, Turntable } from '../draws';
import { WHEEL, WHEEL_SLOTS } from '../turntables';

/**
 * Given to both the bar and the box around it, so milestones placed in that box use the same scale
 * as the bar.
 */
const BAR_WIDTH = 580;

/**
 * Gates are matched to captions by index, so the captions must keep the order of HUNT_GATES.
 */
const tabs = ['幸运探宝', '凌霄探宝', '九天探宝'].map((caption, index) => ({
  caption,
  funcId: HUNT_GATES[index],
  extra: <RedDot id="tabDots" right={0} top={-4} />,
}));

/**
 * It has no position of its own: all five start at the same spot and have to be spread along the
 * bar at run time. The prize takes no touch, so a tap goes to the milestone. boxGlow is a point at
 * the middle of the 68 wide icon and starts inactive.
 */
const Milestone = () => (
  <Box id="milestones" size={[68, 92]} script="game/module/activity/tanbao/ActTanBaoLuckyScript">
    <ItemIcon id="prize" size={[68, 68]} showName={false} showGlow={false} tooltip={false} touch="none" />
    <Box id="boxGlow" at={[34, 34, 0, 0]} active={false} touch="none">
      <Script
        of="framework/avatar/MovieClipScript"
        skin="dragonbone/common/yuanxing.sk"
        group={LoadGroup.CommonEffect}
        loop
      />
    </Box>
    <RimText id="labelNeed" fontSize={20} centerX={0} bottom={-2} />
  </Box>
);

/**
 * The log's y counts from the top of the stage, and 768 is well past its height of 592: that puts
 * the log under the glass panel, which ends at 760, while it remains within "hunt". labelFree and
 * boxPaid are the two faces of btnRefresh. DrawButtons gets no dots here, so redOne and redTen
 * don't exist in this window.
 */
export default (
  <TabWindow title="探宝" tabs={tabs} script="game/module/activity/tanbao/ActTanBaoMainScript">
    <Stage picture="bg_tanbao1.png" pictureId="imageBg" height={WHEEL.height}>
      <Box id="hunt" inset={0} touch="through" script="game/module/activity/tanbao/ActTanBaoTurntableScript">
        <Turntable id="turntable" slots={WHEEL_SLOTS} />
        <DrawLog item="prefab/activity/tanbao/ActTanBaoLogItem" y={768} height={112} />
      </Box>
      <Effect id="effectRefresh" file="tanbao" />
      <Purse id="purse" width={160} x={10} y={10} />
      <MedalButton id="btnShop" skin="atlas/strong/tb_shop.png" caption="商店" at={[606, 56]} />
      <MedalButton id="btnOdds" skin="atlas/activity/tb_odds.png" caption="概率" at={[50, 536]} />
      <RuleButton ruleId={HUNT_RULE} at={[606, 536]} />
    </Stage>
    <Glass at={[0, 600, PAGE_WIDTH, 160]}>
      <Text id="labelLucky" bold color={ink.heading} at={[18, 12, 176, 36]} valign="middle" shrink />
      <HBox at={[196, 12, 260, 36]} align="center" justify="end">
        <Text text="下次免费刷新：" fontSize={20} color={ink.quietOnLacquer} />
        <Countdown id="freeIn" fontSize={20} stroke={0} />
      </HBox>
      <DarkButton id="btnRefresh" plate="s" width={176} right={12} y={6}>
        <Text
          id="labelFree"
          text="免费刷新"
          fontSize={22}
          bold
          color={ink.goodOnLacquer}
          centerX={0}
          centerY={-2}
        />
        <HBox id="boxPaid" inset={[0, 0, 4, 0]} gap={2} align="center" justify="center">
          <Image id="imageRefreshCost" size={[34, 34]} />
          <Text id="labelRefreshCost" fontSize={22} bold />
          <Text text=" 刷新" fontSize={22} bold color={ink.title} />
        </HBox>
      </DarkButton>
      <Box at={[22, 64, BAR_WIDTH, 92]}>
        <ProgressBar id="bar" colour="gold" width={BAR_WIDTH} y={24} />
        {Array.from({ length: 5 }, Milestone)}
      </Box>
    </Glass>
    <DrawButtons verb="探宝" bottom={0} />
  </TabWindow>
);
