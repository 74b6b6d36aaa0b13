/*
 * Draws a row for one piece of equipment, with icon, name, score, two values and an action at the
 * right. The row is exported as a component so other prefabs can add children or override its box,
 * while the default export is the plain row with a script. The button and the worn plate occupy
 * the same spot, and both values share the ids "imageSign" and "labelValue".
 */
import {
  Box,
  GoldButton,
  HBox,
  Image,
  ink,
  PaperNote,
  PaperText,
  type PropsOf,
  piece,
  Row,
} from '@content/kit';
import { EquipIcon } from '../equip/pieces';

/** For a `PieceRowBase`. */
export const PieceRow = ({ children, ...box }: PropsOf<typeof Box>) => (
  <Box size={[608, 132]} {...box}>
    <Row id="imageRow" inset={[0, 0, -4, 0]} />
    <EquipIcon at={[18, 18]} />
    <HBox at={[130, 14]} height={36} gap={12} align="center">
      <PaperText id="labelEquipName" fontSize={26} bold />
      <PaperNote id="labelWearLevel" />
    </HBox>
    <HBox at={[130, 50]} height={32} gap={6} align="center">
      <PaperNote text="评分:" fontSize={22} />
      <PaperText id="labelScore" bold color={ink.accentOnPaper} />
    </HBox>
    {[128, 290].map(x => [
      <Image id="imageSign" at={[x, 87, 28, 28]} />,
      <PaperText id="labelValue" fontSize={22} at={[x + 32, 85, 126, 32]} valign="middle" shrink />,
    ])}
    <GoldButton id="button" caption="装备" width={140} right={14} centerY={2} />
    <Image id="boxWorn" skin={piece('btn-grey-m')} size={[140, 70]} right={14} centerY={2}>
      <PaperText text="已装备" fontSize={26} bold color={ink.onLacquer} centerX={0} centerY={-3} />
    </Image>
    {children}
  </Box>
);

export default <PieceRow script="game/module/pet/PetEquipChangeItemScript" />;
