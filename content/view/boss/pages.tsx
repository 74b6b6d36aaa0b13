/*
 * Builds the pages of the boss window: four fixed VIP cells on two shelves, a general list page
 * for bosses told apart by type, the shenyu series and the sect bosses. The VIP page wires its
 * cells to a script by reference, and each cell also has its own script. The others leave the rows
 * to prefabs in a list and hold only the banner, counters and notes around it.
 */
import {
  Box,
  Countdown,
  Digits,
  Glass,
  GoldButton,
  HBox,
  IconButton,
  ink,
  MedalButton,
  Note,
  PAGE_WIDTH,
  Page,
  PaperNote,
  PaperText,
  Portrait,
  piece,
  RedDot,
  RewardGrid,
  RimText,
  Row,
  RuleButton,
  refs,
  Script,
  Text,
  TopBanner,
  VirtualList,
} from '@content/kit';
import type { BossType } from '@/core/const/contest/boss';
import { SECT_BOSS_RULE } from '@/core/const/sect/sectBoss';
import { BOSS_ROW, Link, SERIES_CARD } from './parts';

/**
 * Distance from one VIP shelf to the next, used for both the headings and the cells so that they
 * stay together.
 */
const VIP_SHELF = 398;

/**
 * The remainder picks the column and the shift the shelf: index 3 stands at x 333 and y 284 + 398
 * = 682. `btnBattle` and `labelDes` share the bottom of the cell, so the text replaces the button
 * in some states.
 */
const VipCell = ({ index }: { index: number }) => (
  <Box
    id={`vipCell${index}`}
    at={[(index % 2) * 333, 284 + VIP_SHELF * (index >> 1), 323, 340]}
    script="game/module/boss/VipBossItemScript"
  >
    <Row inset={[0, 0, -4, 0]} />
    <Portrait id="imageIcon" at={[16, 16]} scale={1.15} />
    <PaperText
      id="labelName"
      fontSize={30}
      bold
      at={[154, 28, 156, 42]}
      align="center"
      valign="middle"
      shrink
    />
    <IconButton id="btnReward" skin="atlas/maincopy/tb_w_box.png" at={[232, 110]} />
    <RewardGrid
      id="rewards"
      line="horizontal"
      cell={88}
      gap={[20, 0]}
      showName={false}
      middle
      at={[10, 156, 303, 88]}
    />
    <GoldButton id="btnBattle" caption="挑 战" centerX={0} bottom={16} />
    <PaperNote id="labelDes" fontSize={24} bold centerX={0} bottom={38} />
  </Box>
);

/**
 * The names in `refs` must match the ids built from the indexes below, and their order is the
 * order the script receives. A third shelf needs new names there, not just longer arrays. Each
 * heading is 50 high and ends 4 above its cells: 230 + 50 = 280 against 284.
 */
export const vipPage = (
  <Page>
    <Script
      of="game/module/boss/VipBossScript"
      levels={refs('fontVip0', 'fontVip1')}
      cells={refs('vipCell0', 'vipCell1', 'vipCell2', 'vipCell3')}
    />
    <TopBanner
      picture="bg_vipboss.jpg"
      title="独享掉落"
      note="无人争抢，每日可各击杀一次。等级越高，掉落越好"
    />
    {[0, 1].map(shelf => (
      <HBox
        left={0}
        right={0}
        y={230 + VIP_SHELF * shelf}
        height={50}
        gap={6}
        align="center"
        justify="center"
      >
        <RimText text="VIP" fontSize={32} color={ink.title} />
        <Digits id={`fontVip${shelf}`} skin={piece('digits-power')} scale={0.7} />
        <RimText text="专属BOSS" fontSize={26} color={ink.heading} />
      </HBox>
    ))}
    {[0, 1, 2, 3].map(index => (
      <VipCell index={index} />
    ))}
  </Page>
);

/**
 * One layout serves several boss types, since the script learns from `bossType` which one it
 * handles. The ids are the same in each use, so the script has to look them up within its own
 * page.
 */
export const ListPage = ({
  kind,
  picture,
  title,
  redId,
}: {
  /**
   * Passed on to the script unchanged; picture and title do not follow from it and must be chosen
   * to match.
   */
  kind: BossType;
  picture: string;
  title: string;
  /**
   * Drives the dot on the reminder button, not the one on the tab.
   */
  redId: number;
}) => (
  <Page>
    <Script of="game/module/boss/WorldBossScript" bossType={kind} />
    <TopBanner picture={picture} title={title}>
      <HBox x={28} y={92} height={56} gap={8} align="center">
        <RimText text="挑战次数:" fontSize={26} />
        <RimText id="labelTimes" fontSize={30} color={ink.title} />
      </HBox>
      <IconButton id="btnAdd" skin={piece('btn-add')} size={[48, 48]} at={[250, 120]} />
      <Countdown id="labelRecover" at={[28, 160]} />
      <MedalButton id="btnRemind" skin="atlas/boss/tb_remind.png" caption="复活提醒" at={[318, 150]}>
        <RedDot redId={redId} right={0} top={0} />
      </MedalButton>
    </TopBanner>
    <VirtualList id="list" item="prefab/boss/WorldBossItem" cell={BOSS_ROW} at={[0, 230, PAGE_WIDTH, 756]} />
    <Note id="labelBottom" centerX={0} bottom={4} />
  </Page>
);

/**
 * Without a banner, the list can start at 66, and it ends at 66 + 958 = 1024. The cards cannot be
 * selected as a whole.
 */
export const shenyuPage = (
  <Page script="game/module/boss/ShenyuBossScript">
    <Glass at={[0, 0, PAGE_WIDTH, 56]}>
      <Text id="labelTop" fontSize={22} color={ink.heading} x={20} centerY={0} />
      <Link id="labelCard" size={[130, 56]} right={8} align="center" valign="middle" />
    </Glass>
    <VirtualList
      id="list"
      item="prefab/boss/ShenyuBossItem"
      cell={SERIES_CARD}
      select="none"
      at={[0, 66, PAGE_WIDTH, 958]}
    />
  </Page>
);

/**
 * Keeps the list and the bottom note where `ListPage` has them, from 230 to 986. The number of
 * members needed is filled into `labelNeed`, between two pieces of fixed text.
 */
export const sectPage = (
  <Page script="game/module/boss/SectBossScript">
    <TopBanner picture="bg_sectboss.jpg" title="同门共伐">
      <RimText text="宗门奖励获取需要参与人数：" at={[28, 96]} />
      <HBox x={28} y={134} height={44} gap={6} align="center">
        <RimText id="labelNeed" fontSize={32} color={ink.title} />
        <RimText text="以上" />
      </HBox>
      <RuleButton ruleId={SECT_BOSS_RULE} right={14} top={12} />
    </TopBanner>
    <VirtualList id="list" item="prefab/boss/SectBossItem" cell={BOSS_ROW} at={[0, 230, PAGE_WIDTH, 756]} />
    <Note id="labelBottom" centerX={0} bottom={4} />
  </Page>
);
