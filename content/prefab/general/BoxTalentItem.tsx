/*
 * One talent in the tree of a general: a skill icon with mask and level, two lines of words, a
 * mark, and the link to the talent above.
 */
import { Box, Image, Lacquer, RimText, SkillIcon } from '@content/kit';

/**
 * Both lines are 26 high but only 24 apart, so their boxes overlap by 2.
 */
const line = { left: 6, right: 6, height: 26, align: 'center', valign: 'middle', shrink: true } as const;

/**
 * The link is anchored at its lower end, so it rises 64 above the item; its middle, 78 + 5, is
 * half of 166.
 */
export default (
  <Box id="BoxTalentItem" size={[166, 140]} script="game/module/general/talent/GeneralTalentItemScript">
    <Box id="boxLink" at={[78, 0, 10, 64]} anchor={[0, 1]} touch="none">
      <Image skin="atlas/general/talent-link.png" inset={0} />
      <Image id="imageLinkLit" skin="atlas/general/talent-link-lit.png" inset={0} />
    </Box>
    <Lacquer inset={[0, 6, 0, 6]} />
    <SkillIcon size={[72, 72]} centerX={0} y={10}>
      <Box id="boxMask" inset={3} fill="#0B171CA6" />
      <RimText id="labelLevel" fontSize={20} right={5} bottom={1} />
    </SkillIcon>
    <RimText id="labelName" fontSize={20} y={82} {...line} />
    <RimText id="labelTip" fontSize={18} bold={false} y={106} {...line} />
    <Image id="imageMark" right={-8} y={-6} />
  </Box>
);
