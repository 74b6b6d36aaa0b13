/*
 * Assembles the tower window from three tabs, each a page with its own script. The pages follow
 * one plan, from top to bottom: a stage with the floors, the rewards, a strip of notes or sweep
 * controls, and the great button. The shared pieces come from ./parts, so a change there moves
 * more than one tab. Ids such as btnStart, rewards and labelFloor recur on several pages and have
 * to be looked up within their own page.
 */
import {
  Box,
  DarkButton,
  Glass,
  GoldButton,
  Image,
  ItemIcon,
  ink,
  MedalButton,
  Note,
  Page,
  PaperText,
  piece,
  RimText,
  Row,
  Stage,
  TabWindow,
  Text,
} from '@content/kit';
import { TowerFunction } from '@/core/const/adventure/tower';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import {
  ACTION,
  AdvisedPower,
  AutoChallenge,
  FloorStage,
  Rewards,
  STAGE_HEIGHT,
  Strip,
  SweepTerms,
} from './parts';

/**
 * Upper right corner of the stage, kept the same for the medal buttons of the two tabs that use
 * FloorStage.
 */
const SIDE_DOOR = [596, 64] as const;

/**
 * btnStart, btnPassed and btnCurrent all take the place given by ACTION, so the page script has to
 * leave one of them visible. The sweep terms fill 250 to 480, between the preview button, which
 * ends at 214, and the sweep button at the right.
 */
const tongTian = (
  <Page script="game/module/tower/TongTianTowerEnterScript">
    <FloorStage picture="bg_tongtianta.jpg" item="prefab/tower/TongTianTowerItem">
      <MedalButton id="btnRank" skin="atlas/tower/tb_rank.png" caption="排行" at={SIDE_DOOR} />
    </FloorStage>
    <Rewards title="通关奖励" />
    <Strip>
      <DarkButton id="btnPreview" plate="s" caption="查看扫荡奖励" width={200} x={14} centerY={0} />
      <SweepTerms x={250} width={230} />
      <DarkButton id="btnSweep" plate="s" caption="扫荡" width={140} right={14} centerY={0} />
    </Strip>
    <GoldButton id="btnStart" caption="开始战斗" {...ACTION} />
    <GoldButton id="btnPassed" caption="已通关" grey {...ACTION} />
    <DarkButton id="btnCurrent" caption="回到当前" {...ACTION} />
    <AutoChallenge />
  </Page>
);

/**
 * Builds one row of the leader board. Places count from 0 but the rank pictures from 1, so place 0
 * shows tb_rank1. The rows start at 4, 62 and 120, and the last ends at 176, just above labelRank
 * at 180.
 */
const leader = (place: number) => (
  <Box id="leaders" at={[8, 4 + 58 * place, 180, 56]} script="game/module/tower/sub/StarLeaderScript">
    <Image skin={`atlas/jjc/tb_rank${place + 1}.png`} at={[0, 6, 42, 46]} />
    <Text id="labelName" fontSize={20} bold at={[48, 4, 130, 26]} valign="middle" shrink />
    <Text id="labelGrade" fontSize={18} color={ink.heading} at={[48, 31]} />
  </Box>
);

/** They climb the tower, the first at its foot. */
const slot = (index: number) => (
  <Box id="slots" at={[468, 366 - 92 * index, 176, 72]} script="game/module/tower/sub/StarSlotScript">
    <Row inset={[0, 0, -3, 0]} />
    <Row id="imageSelect" state="ready" inset={[0, 0, -3, 0]} />
    <Row id="imagePass" state="done" inset={[0, 0, -3, 0]} />
    <PaperText id="labelFloor" bold at={[16, 0, 104, 72]} valign="middle" shrink />
    <Image id="imageTick" skin={piece('check-on')} size={[36, 36]} right={14} centerY={0} />
    <Image id="imageLock" skin={piece('lock')} right={18} centerY={0} />
    <Image id="imageHere" skin="atlas/battle/tb_kaizhan.png" size={[52, 52]} right={6} centerY={0} />
  </Box>
);

/**
 * Unlike its neighbours, this tab has no scrolling floor list: four fixed slots stand in its
 * place. Their y falls by 92 with the index (366, 274, 182, 90), so slots[0] is the lowest and
 * floors must be bound from the bottom up. In a slot the tick, the lock and the battle mark
 * overlap at the right edge, and the script has to pick among them. Rewards gets no title here,
 * which leaves labelRewardTitle for the script to fill.
 */
const star = (
  <Page script="game/module/tower/StarTowerEnterScript">
    <Stage picture="bg_zhaixinglou.jpg" height={STAGE_HEIGHT}>
      <Glass id="boxRank" at={[10, 10, 196, 228]}>
        {[0, 1, 2].map(leader)}
        <Text
          id="labelRank"
          text="查看排行"
          fontSize={22}
          color={ink.goodOnLacquer}
          underline
          at={[0, 180, 196, 44]}
          align="center"
          valign="middle"
        />
      </Glass>
      <Glass at={[10, 440, 168, 184]}>
        <Text
          id="labelMilestone"
          fontSize={20}
          bold
          color={ink.heading}
          at={[6, 10, 156, 28]}
          align="center"
          shrink
        />
        <ItemIcon id="milestone" onLacquer nameRoom={30} centerX={0} y={46} />
      </Glass>
      {[0, 1, 2, 3].map(slot)}
      <AdvisedPower />
    </Stage>
    <Rewards />
    <Strip>
      <Note text="每层皆有天赋晶石，每二十层另有珍宝" fontSize={22} centered />
    </Strip>
    <GoldButton id="btnStart" caption="挑 战" {...ACTION} />
    <GoldButton id="btnPassed" caption="已通关" grey {...ACTION} />
    <AutoChallenge />
  </Page>
);

/**
 * One button, btnAct, serves this tab in all its states. It has no caption here, so the script
 * must supply one. There is no separate sweep button and no AutoChallenge, while the sweep terms
 * still show at the right of the strip.
 */
const sumeru = (
  <Page script="game/module/tower/SumeruTowerEnterScript">
    <FloorStage picture="bg_xumita.jpg" item="prefab/tower/SumeruItem">
      <MedalButton id="btnShop" skin="atlas/tower/tb_runes.png" caption="战纹商店" at={SIDE_DOOR} />
    </FloorStage>
    <Rewards title="今日奖励" />
    <Strip>
      <RimText
        text="扫荡可得已通关最高层的今日奖励"
        bold={false}
        stroke={0}
        color={ink.quietOnLacquer}
        x={22}
        centerY={0}
      />
      <SweepTerms right={14} width={220} />
    </Strip>
    <GoldButton id="btnAct" {...ACTION} />
  </Page>
);

/**
 * The first two tabs name a funcId and the third has none. Tab order is the order of this array,
 * so anything that opens a tab by its index depends on it.
 */
export default (
  <TabWindow
    title="通天塔"
    trigger={GuideTrigger.TriggerTowerTabChange}
    script="game/module/tower/TowerMainScript"
    tabs={[
      { caption: '通天塔', title: '通天塔', funcId: TowerFunction.TongTian, page: tongTian },
      { caption: '摘星楼', title: '摘星楼', funcId: TowerFunction.Star, page: star },
      { caption: '须弥塔', title: '须弥塔', page: sumeru },
    ]}
  />
);
