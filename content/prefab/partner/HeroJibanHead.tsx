/*
 * A hero's face in a bond, with the name below it.
 */
import { HeroFace, PaperText } from '@content/kit';

/**
 * The name is 108 wide, 6 more than the face on either side.
 */
export default (
  <HeroFace size={[96, 96]} script="game/module/partner/HeroJibanHeadScript">
    <PaperText
      id="labelHeroName"
      fontSize={20}
      bold
      at={[-6, 98, 108, 28]}
      align="center"
      valign="middle"
      shrink
    />
  </HeroFace>
);
