import { Box, Image, ink, RimText } from '@content/kit';

export default (
  <Box size={[0, 0]} touch="none" script="game/module/battle/effect/BattleSkillLabel">
    <Image skin="atlas/battle/pic_skillname.png" size={[240, 46]} centered />
    <RimText id="labSkillName" fontSize={26} color={ink.title} centered />
  </Box>
);
