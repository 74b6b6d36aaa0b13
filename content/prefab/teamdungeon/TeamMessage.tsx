/*
 * Draws a team that is looking for members, with its leader portrait, name, count and a join
 * button.
 */
import { Box, DarkButton, ink, PaperNote, PaperText, Portrait, Row } from '@content/kit';
import { TEAM_ROW } from '@content/view/teamdungeon/cells';

/**
 * The count ends 196 from the right and the button reaches 158, which leaves 38 between them.
 */
export default (
  <Box size={TEAM_ROW} script="game/module/teamdungeon/sub/TeamdungeonTeamItemScript">
    <Row inset={[0, 0, -4, 0]} />
    <Portrait id="imageHead" at={[20, 11]} scale={0.72} />
    <PaperText id="labelName" fontSize={26} bold at={[118, 18, 240, 36]} valign="middle" shrink />
    <PaperNote text="正在招募道友" at={[118, 58]} />
    <PaperText id="labelCount" fontSize={30} bold color={ink.accentOnPaper} right={196} centerY={0} />
    <DarkButton id="btnJoin" caption="加入" width={140} right={18} centerY={2} />
  </Box>
);
