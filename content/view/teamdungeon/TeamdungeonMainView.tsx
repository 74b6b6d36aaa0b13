/*
 * Builds the team dungeon window as one column: a row of levels, a row of dungeons, a panel of
 * drops and remaining runs, and a lower area with two faces. One face lists the teams that can be
 * joined, the other shows the three seats of a room and its controls. Both start hidden, so the
 * window shows neither until one is chosen. The tick boxes and the seats carry scripts of their
 * own, apart from the script of the window.
 */
import {
  Box,
  CheckBox,
  DarkButton,
  Glass,
  GoldButton,
  HBox,
  Image,
  ink,
  Note,
  PAGE_WIDTH,
  Paper,
  PaperNote,
  PaperText,
  Portrait,
  type PropsOf,
  piece,
  RewardGrid,
  RimText,
  Text,
  VirtualList,
  Window,
} from '@content/kit';
import { COPY_CELL, LEVEL_CELL, TEAM_ROW } from './cells';

/**
 * Shared by boxTeams and boxTeam, which replace one another in the same place. It ends at 566 +
 * 534 = 1100, the height of the box around the column, so moving its top means changing its height
 * too.
 */
const LOWER = [0, 566, PAGE_WIDTH, 534] as const;
/**
 * Gives the large buttons on both faces the same plate and baseline, so they don't jump when the
 * faces change. The side is set at each button.
 */
const BUTTON = { plate: 'l', bottom: 4 } as const;

/** A tick box whose words count down. */
const Option = ({ id, caption = '', ...box }: { caption?: string } & PropsOf<typeof Box>) => (
  <Box id={id} size={[290, 48]} y={372} script="game/module/teamdungeon/sub/TeamOptionScript" {...box}>
    <CheckBox id="check" caption={caption || '　'.repeat(10)} />
    <Text id="labelWords" fontSize={22} x={46} centerY={0} touch="none" />
  </Box>
);

/**
 * Builds one seat. Seats are 212 wide at a pitch of 222, which leaves gaps of 10 and ends the
 * third at 444 + 212 = 656. The invitation lies beneath boxMember, so it can be seen while that
 * sheet is hidden. The captain's tag exists on seat 0 alone, which means the captain has to be
 * bound to the first seat.
 */
const member = (index: number) => (
  <Box id="members" at={[222 * index, 0, 212, 360]} script="game/module/teamdungeon/sub/TeamMemberScript">
    <Glass inset={0}>
      <Image skin={piece('tb_add')} size={[56, 56]} centerX={0} y={120} alpha={0.5} />
      <Note text="等待道友加入" centerX={0} y={196} />
    </Glass>
    <Paper id="boxMember" inset={0}>
      <Portrait id="imageHead" at={[39, 34]} scale={1.2} />
      {index === 0 && (
        <Image skin={piece('tag-ink')} size={[84, 32]} centerX={0} y={12}>
          <RimText text="队长" fontSize={20} stroke={0} color={ink.title} centered />
        </Image>
      )}
      <PaperText id="labelName" fontSize={26} bold at={[12, 180, 188, 36]} align="center" shrink />
      <PaperNote id="labelLevel" fontSize={22} centerX={0} y={218} />
      <HBox at={[0, 250, 212, 32]} gap={6} align="center" justify="center">
        <PaperNote text="战力" />
        <PaperText id="labelPower" bold color={ink.accentOnPaper} />
      </HBox>
      <DarkButton id="btnRemove" plate="s" caption="请离" centerX={0} bottom={14} />
    </Paper>
  </Box>
);

/**
 * An Option without a caption gets ten wide spaces, which give its tick box a width under
 * labelWords; that label takes no touch, so it doesn't block the box. In the room, boxLeader
 * covers the whole area, btnExit included, hence its touch "through". Its btnStart and
 * labelWaiting stand in the same lower right corner, which works while one of them is hidden.
 */
export default (
  <Window title="组队副本" script="game/module/teamdungeon/TeamdungeonMainView">
    <Box at={[18, 58, PAGE_WIDTH, 1100]}>
      <VirtualList
        id="levels"
        item="prefab/teamdungeon/TeamLevelItem"
        cell={LEVEL_CELL}
        gap={[6, 0]}
        horizontal
        at={[0, 0, PAGE_WIDTH, 64]}
      />
      <VirtualList
        id="copies"
        item="prefab/teamdungeon/TeamdungeonCopyItem"
        cell={COPY_CELL}
        gap={[10, 0]}
        horizontal
        at={[0, 72, PAGE_WIDTH + 1, 302]}
      />
      <Glass at={[0, 384, PAGE_WIDTH, 172]}>
        <Text text="几率掉落" fontSize={22} bold color={ink.heading} at={[18, 36]} />
        <RewardGrid
          id="drops"
          line="horizontal"
          cell={78}
          gap={[9, 0]}
          showName={false}
          at={[120, 12, 530, 78]}
        />
        <HBox x={18} y={98} gap={8} align="center">
          <Text text="剩余副本次数" fontSize={22} />
          <Text id="labelLeft" bold />
        </HBox>
        <Note id="labelTips" fontSize={18} at={[18, 134, 624, 26]} valign="middle" shrink />
      </Glass>
      <Box id="boxTeams" at={LOWER} visible={false}>
        <VirtualList
          id="teams"
          item="prefab/teamdungeon/TeamMessage"
          cell={TEAM_ROW}
          gap={[0, 8]}
          select="none"
          empty="暂无队伍信息"
          at={[0, 0, PAGE_WIDTH, 360]}
        />
        <Option id="autoJoin" right={0} />
        <DarkButton id="btnCreate" caption="创建队伍" left={36} {...BUTTON} />
        <GoldButton id="btnQuickJoin" caption="快速加入" right={36} {...BUTTON} />
      </Box>
      <Box id="boxTeam" at={LOWER} visible={false}>
        {[0, 1, 2].map(member)}
        <DarkButton id="btnExit" caption="退出房间" left={36} {...BUTTON} />
        <Note id="labelWaiting" text="等待队长开启副本" fontSize={24} right={70} bottom={36} />
        <Box id="boxLeader" inset={0} touch="through">
          <Option id="fullStart" caption="满员自动开启副本" left={40} />
          <Option id="autoStart" right={0} />
          <GoldButton id="btnStart" caption="开始挑战" right={36} {...BUTTON} />
        </Box>
      </Box>
    </Box>
  </Window>
);
