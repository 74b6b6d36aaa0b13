import {
  Box,
  HBox,
  Heading,
  HeroFace,
  ink,
  PAGE_WIDTH,
  RedDot,
  RimText,
  SkillSlot,
  Text,
} from '@content/kit';

/** For a row or column: the skills of a form, all but the normal attack. */
export const skillSlots = Array.from({ length: 5 }, () => <SkillSlot id="skillSlots" />);

/** The entries of a recipe under their heading, 190 high. */
export const CostSlots = ({ heading, y }: { heading: string; y: number }) => (
  <Box at={[18, y, PAGE_WIDTH, 190]}>
    <Heading text={heading} left={12} right={12} />
    <HBox at={[0, 48, PAGE_WIDTH, 140]} gap={40} justify="center">
      {Array.from({ length: 4 }, () => (
        <Box id="costSlots" size={[104, 140]} script="game/module/partner/PartnerCostItemScript">
          <HeroFace id="face">
            <RimText id="labelPick" text="选择" fontSize={26} color={ink.title} centered />
            <RedDot id="imageRed" />
          </HeroFace>
          <Text id="labelChosen" bold centerX={0} bottom={0} />
        </Box>
      ))}
    </HBox>
  </Box>
);

/** Takes every touch while the offerings fly. */
export const RiteMask = () => <Box id="boxRite" inset={-60} touch="catch" visible={false} />;
