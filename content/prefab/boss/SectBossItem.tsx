/*
 * Lays out one boss row with a drawer hidden beneath it. The handle fills the row with the
 * portrait, health bar and fight time, while the drawer holds the drops, the damage ranking link
 * and the enter button. A single script on the root serves both halves.
 */
import {
  Box,
  Glass,
  GoldButton,
  Image,
  ink,
  Note,
  PaperNote,
  PaperText,
  Portrait,
  ProgressBar,
  RewardGrid,
  Row,
  Text,
} from '@content/kit';
import { BOSS_ROW, Link } from '@content/view/boss/parts';

/**
 * Shared by the heading and the time below it, so both centre in one strip.
 */
const side = { width: 200, right: 12, align: 'center' } as const;

/**
 * The drawer's y is the row height, so it opens right below the row and outside the root's own
 * size.
 */
export default (
  <Box size={BOSS_ROW} script="game/module/boss/SectBossItemScript">
    <Glass id="boxDrawer" at={[6, BOSS_ROW[1], 644, 321]} touch="catch" visible={false}>
      <Text text="掉落物品" color={ink.heading} at={[24, 18]} />
      <Note text="(所有掉落全部进行拍卖)" at={[132, 22]} />
      <RewardGrid id="drops" line="horizontal" gap={[26, 0]} onLacquer at={[30, 64, 600, 124]} />
      <Link id="labelRank" text="宗门伤害排行" size={[170, 64]} x={24} bottom={28} valign="middle" />
      <GoldButton id="btnJoin" caption="进入" width={220} centerX={0} bottom={26} />
    </Glass>
    <Box id="handle" size={BOSS_ROW}>
      <Row inset={[0, 0, -4, 0]} />
      <Portrait id="imageIcon" at={[16, 13]} />
      <PaperText id="labelName" fontSize={28} bold at={[142, 16, 240, 40]} valign="middle" shrink />
      <PaperNote id="labelJoin" fontSize={22} at={[142, 58]} />
      <ProgressBar id="bar" colour="red" labelId="labelHp" width={242} height={26} x={142} y={92} />
      <Image id="imageArrow" skin="atlas/boss/tb_drawer.png" anchor={[0.5, 0.5]} at={[420, 105]} />
      <PaperNote text="战斗时间" fontSize={22} y={36} {...side} />
      <PaperText id="labelTime" fontSize={28} bold color={ink.accentOnPaper} y={68} {...side} />
    </Box>
  </Box>
);
