/*
 * Draws a row for choosing a pet: face, name, level, score and button.
 */
import { GoldButton, PaperNote, PaperText, Row } from '@content/kit';
import { PetFace } from '@content/view/pet/pieces';

/**
 * Level and score share one line, so the level has 84 units, from 130 to 214, before it meets the
 * score.
 */
export default (
  <Row id="PetSelectItem" size={[580, 124]} script="game/module/pet/merge/PetSelectItemScript">
    <PetFace at={[16, 14]} />
    <PaperText id="labelName" bold fontSize={26} at={[130, 22]} />
    <PaperNote id="labelLevel" fontSize={22} at={[130, 68]} />
    <PaperNote id="labelScore" fontSize={22} at={[214, 68]} />
    <GoldButton id="btnChoose" caption="选 择" width={150} right={16} centerY={0} />
  </Row>
);
