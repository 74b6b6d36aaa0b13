/*
 * Extends the kit's skill icon with a dark mask and a star count; both star parts come after the
 * mask, so it does not dim them.
 */
import { Box, Image, RimText, SkillIcon } from '@content/kit';

export default (
  <SkillIcon
    id="PatternSkillItem"
    size={[88, 88]}
    script="game/module/general/pattern/PatternSkillItemScript"
    touch="catch"
  >
    <Box id="boxMask" fill="#0B171C99" inset={5} />
    <Image skin="atlas/general/tb_star9.png" at={[36, 60]} />
    <RimText id="labelStars" fontSize={20} at={[58, 58]} />
  </SkillIcon>
);
