/*
 * Builds the jewel holes of an equipment part. JewelIcon draws one jewel with its level,
 * JewelHoles repeats it across the holes above a button that fills them all, and PetJewelPanel
 * sets that up for pets. The scripts and red dot ids come from the caller, so other kinds of
 * equipment can use the same layout.
 */
import {
  Box,
  GoldButton,
  Image,
  ItemIcon,
  PAGE_WIDTH,
  Paper,
  PaperText,
  type PropsOf,
  piece,
  RedDot,
  RimText,
} from '@content/kit';
import { HOLES } from '@/services/jewel/jewelRules';
import { Effect } from './pieces';

type BoxProps = PropsOf<typeof Box>;

/**
 * Holes start at 0, 222 and 444, so the last ends at 656. The height plus 102 for the button gives
 * the panel its 320.
 */
const HOLE = { width: 212, height: 218, gap: 10 };

/** A script binds it with `node(JewelIconSimpleScript)`. */
export const JewelIcon = ({
  side = 96,
  showName = false,
  ...box
}: { side?: number; showName?: boolean } & BoxProps) => (
  <Box id="jewelIcon" size={[side, side]} script="game/module/jewel/JewelIconSimpleScript" {...box}>
    <ItemIcon id="item" size={[side, side]} showName={showName} showCount={false} onLacquer touch="none" />
    <RimText id="labelJewelLevel" fontSize={20} right={8} bottom={5} />
  </Box>
);

/**
 * The label's own properties are spread last, so a caller can override the defaults here.
 */
const Words = (label: PropsOf<typeof PaperText>) => (
  <PaperText left={14} right={14} height={34} align="center" valign="middle" bold shrink {...label} />
);

interface HolesProps extends BoxProps {
  /** Of each hole. */
  holeScript: string;
  /**
   * The bare file name: 'tupo' loads dragonbone/common/tupo.sk.
   */
  effect: string;
  /**
   * The ids of the holes must follow one another, since the hole's index is added: from 200124,
   * hole 2 gets 200126.
   */
  firstRedId: number;
  oneKeyRedId: number;
}

/** The three holes of a part, over the button that fills all holes. */
export const JewelHoles = ({ holeScript, effect, firstRedId, oneKeyRedId, ...box }: HolesProps) => (
  <Box size={[PAGE_WIDTH, HOLE.height + 102]} {...box}>
    {HOLES.map(hole => (
      <Box id="holes" at={[hole * (HOLE.width + HOLE.gap), 0, HOLE.width, HOLE.height]} script={holeScript}>
        <Paper inset={0} />
        <Image skin="atlas/common/pic_iconbg_0.png" size={[104, 104]} centerX={0} y={22}>
          <JewelIcon side={104} />
          <Image id="imageAdd" skin={piece('tb_add')} centered />
          <Image id="imageLock" skin={piece('lock')} size={[42, 48]} centered />
          <RedDot id="imageRed" redId={firstRedId + hole} />
          <Effect id="effectSet" file={effect} />
        </Image>
        <Words id="labelTitle" y={134} />
        <Words id="labelDetail" y={166} fontSize={22} />
      </Box>
    ))}
    <GoldButton id="btnOneKey" plate="l" caption="一键镶嵌" centerX={0} bottom={0}>
      <RedDot redId={oneKeyRedId} right={4} top={-6} />
    </GoldButton>
  </Box>
);

/** The jewels of the pets' chosen part, 320 high; a script binds it with `node(PetEquipJewelScript)`. */
export const PetJewelPanel = (box: BoxProps) => (
  <JewelHoles
    id="jewelPanel"
    script="game/module/jewel/PetEquipJewelScript"
    holeScript="game/module/jewel/JewelHoleScript"
    effect="tupo"
    firstRedId={200124}
    oneKeyRedId={200123}
    {...box}
  />
);
