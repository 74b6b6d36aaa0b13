import { Script } from './element';
import { Box, Image, type PropsOf } from './elements';
import { Stars } from './items';
import type { Children } from './jsx-runtime';
import { ink, piece } from './look';
import { PaperText, RimText } from './texts';

type BoxProps = PropsOf<typeof Box>;

/**
 * A hero's head in the frame of its quality; a script binds it with `node(HeroFaceScript)`. The stars lie on the
 * hair and the level hangs 14 below the foot, so that nothing covers the face.
 */
export const HeroFace = ({ children, ...box }: BoxProps) => (
  <Box width={104} height={104} {...box}>
    <Script of="game/module/general/HeroFaceScript" />
    <Image id="imageGround" skin={piece('frame-0')} inset={0} />
    <Image id="imageIcon" inset={5} />
    <Image id="imageFrame" inset={0} />
    {children}
    <Stars id="hboxStars" star={24} left={0} right={0} top={8} />
    <Image id="imageLevel" skin={piece('tag-ink')} size={[76, 26]} centerX={0} bottom={-14} visible={false} />
    <RimText
      id="labelLevel"
      fontSize={19}
      color={ink.title}
      stroke={0}
      centerX={0}
      bottom={-14}
      size={[76, 26]}
      align="center"
      valign="middle"
    />
  </Box>
);

/** The light around a chosen `HeroFace`. */
export const FaceLight = ({ children }: { children?: Children }) => (
  <Image id="imageSelect" skin={piece('frame-select')} inset={-8} touch="none" visible={false}>
    {children}
  </Image>
);

/** A lineup seat: its hero, or why it has none. A script binds it with `node(PartnerMainSeatInfo)`. */
export const SeatFace = ({ children, ...box }: BoxProps) => (
  <HeroFace {...box}>
    <Script of="game/module/partner/PartnerMainSeatInfo" />
    <Image id="imageLock" skin={piece('lock')} centerX={0} y={22} visible={false} />
    <Image id="imageAdd" skin={piece('tb_add')} size={[48, 48]} centered visible={false} />
    <RimText id="labelOpen" fontSize={18} centerX={0} bottom={14} />
    {children}
  </HeroFace>
);

/** A skill of a hero, with its name under it; a script binds it with `node(HeroSkillSlotScript)`. */
export const SkillSlot = ({ onPaper, ...box }: { onPaper?: boolean } & BoxProps) => {
  const Name = onPaper ? PaperText : RimText;
  return (
    <Box size={[88, 116]} script="game/module/partner/HeroSkillSlotScript" {...box}>
      <SkillIcon size={[88, 88]}>
        <RimText id="labelLevel" fontSize={18} right={6} bottom={3} />
      </SkillIcon>
      <Name id="labelName" fontSize={20} at={[-14, 90, 116, 26]} align="center" valign="middle" shrink />
    </Box>
  );
};

/** The picture of a skill, "imageSkill", in its frame. */
export const SkillIcon = ({ children, ...box }: BoxProps) => (
  <Box {...box}>
    <Image skin={piece('pic_jineng')} inset={0} />
    <Image id="imageSkill" inset={5} />
    {children}
  </Box>
);
