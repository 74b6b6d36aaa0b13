/*
 * Lays out one boss row with a hidden drawer that splits the drops into certain ones and chance
 * ones. The right side of the row has three faces in one place: an opening text, the fight button
 * with its join note, and the revival countdown. None of them starts hidden here, so their
 * visibility is left to the script.
 */
import {
  Box,
  Countdown,
  Glass,
  GoldButton,
  Image,
  ink,
  PaperNote,
  PaperText,
  Portrait,
  ProgressBar,
  RedDot,
  Row,
  Text,
} from '@content/kit';
import { BOSS_ROW, Drops } from '@content/view/boss/parts';

/**
 * Keeps the texts of all three faces centred in the same strip.
 */
const side = { width: 190, right: 8, align: 'center' } as const;

/**
 * boxAlive lets touches through because it holds a button; boxDead has nothing to press and takes
 * none.
 */
export default (
  <Box size={BOSS_ROW} script="game/module/boss/WorldBossItemScript">
    <Glass id="boxDrawer" at={[6, BOSS_ROW[1], 644, 160]} touch="catch" visible={false}>
      <Text text="必掉奖励" fontSize={22} color={ink.heading} at={[20, 14]} />
      <Drops id="sureDrops" at={[20, 52, 190, 88]} />
      <Box fill="#E8BA5A59" at={[222, 20, 2, 120]} />
      <Text text="概率掉落" fontSize={22} color={ink.heading} at={[240, 14]} />
      <Drops id="luckyDrops" at={[240, 52, 386, 88]} />
    </Glass>
    <Box id="handle" size={BOSS_ROW}>
      <Row inset={[0, 0, -4, 0]} />
      <Portrait id="imageIcon" at={[16, 13]} />
      <PaperText id="labelName" fontSize={28} bold at={[142, 16, 240, 40]} valign="middle" shrink />
      <PaperNote id="labelLevel" fontSize={22} at={[142, 58]} />
      <Image id="imageArrow" skin="atlas/boss/tb_drawer.png" anchor={[0.5, 0.5]} at={[420, 105]} />
      <PaperText id="labelOpen" bold color={ink.badOnPaper} leading={6} centerY={0} {...side} />
      <Box id="boxAlive" inset={0} touch="through">
        <ProgressBar id="bar" colour="red" labelId="labelHp" width={242} height={26} x={142} y={92} />
        <PaperNote id="labelJoin" y={16} {...side} />
        <GoldButton id="btnBattle" caption="挑战" width={160} right={22} y={52}>
          <RedDot id="redDot" right={0} top={-6} />
        </GoldButton>
      </Box>
      <Box id="boxDead" inset={0} touch="none">
        <PaperNote text="复活倒计时" fontSize={22} y={36} {...side} />
        <Countdown id="labelReborn" fontSize={28} stroke={0} color={ink.badOnPaper} y={68} {...side} />
      </Box>
    </Box>
  </Box>
);
