import { Box, Image, ink, RimText } from '@content/kit';

/** It stands on its origin, and so clear of the bars below. */
export default (
  <Box size={[0, 0]} touch="none" script="game/module/battle/effect/BattleSkillLabel">
    <Image skin="atlas/battle/pic_skillname.png" size={[168, 36]} centerX={-20} bottom={0}>
      <RimText id="labSkillName" font="Serif" fontSize={24} color={ink.title} centered />
    </Image>
  </Box>
);
