/*
 * Compares a piece of equipment with its next step, among part cells on a stage, with the step
 * sheet and a decompose button below. The window and the panel inside it have separate scripts,
 * and so do both pieces and the part cells; the heads sit outside the panel.
 */
import {
  Box,
  HBox,
  Image,
  ItemIcon,
  ink,
  MedalButton,
  PAGE_WIDTH,
  piece,
  RedDot,
  RimText,
  Stage,
  Window,
} from '@content/kit';
import { HEADS_HEIGHT, HeroHeadList } from '@content/prefab/general/HeroHeadList';
import { PartCell, partPlaces, StepSheet } from '@content/prefab/general/partCells';

const SCRIPTS = 'game/module/general/equip/shenzhuang';
/**
 * Also given to `partPlaces` and used to set the step sheet 12 lower, so the cells and the sheet
 * follow a change of height.
 */
const STAGE_HEIGHT = 684;

/**
 * Drawn twice, as `pieceNow` and `pieceNext`, each with its own GodPieceScript, so the inner ids
 * repeat. The rays are centred on the icon: -61 + 125 = 64, half of 128. Resizing the icon means
 * moving them too.
 */
const Piece = ({ id }: { id: string }) => (
  <Box id={id} size={[170, 226]} script={`${SCRIPTS}/GodPieceScript`}>
    <Image skin={piece('fx-rays')} size={[250, 250]} centerX={0} y={-61} />
    <ItemIcon id="item" size={[128, 128]} centerX={0} showName={false} showCount={false} touch="none" />
    <RimText id="labelLevel" right={32} y={94} />
    <Image skin={piece('band-tip')} size={[196, 76]} centerX={0} y={140}>
      <RimText id="labelName" fontSize={24} color={ink.heading} centerX={0} y={6} />
      <RimText id="labelPower" centerX={0} y={40} />
    </Image>
  </Box>
);

/**
 * The panel is 968 high and its lowest label ends at 898 + 56 = 954, so the sheet between them has
 * little room to grow.
 */
export default (
  <Window id="GeneralShenZhuangView" title="神装" script={`${SCRIPTS}/GeneralEquipShenZhuangMain`}>
    <HeroHeadList at={[18, 58]} redIds={[100326, 100327, 100328, 100329]} />
    <Box
      id="panel"
      at={[18, 58 + HEADS_HEIGHT, PAGE_WIDTH, 968]}
      script={`${SCRIPTS}/GeneralShenZhuangScript`}
    >
      <Stage picture="bg_shenzhuang.jpg" height={STAGE_HEIGHT} power>
        <HBox at={[0, 210, PAGE_WIDTH, 226]} justify="center">
          <Piece id="pieceNow" />
          <Image id="imageArrow" skin={piece('arrow-next')} y={50} />
          <Piece id="pieceNext" />
        </HBox>
        {partPlaces(STAGE_HEIGHT).map(place => (
          <PartCell id="cells" of={`${SCRIPTS}/GeneralSZIconInfo`} {...place} />
        ))}
      </Stage>
      <StepSheet rows={2} y={STAGE_HEIGHT + 12}>
        <RedDot id="imageStepRed" right={4} top={-6} />
      </StepSheet>
      <RimText
        id="labelGain"
        fontSize={22}
        stroke={0}
        at={[474, 898, 178, 56]}
        align="center"
        valign="middle"
        shrink
      />
      <MedalButton id="btnDecompose" skin="atlas/general/tb_fenjie.png" caption="获得红装碎片" at={[72, 910]}>
        <RedDot id="imageSpareRed" right={-4} top={-4} />
      </MedalButton>
    </Box>
  </Window>
);
