/*
 * The row for changing a fabao piece: the shared row of the pet pieces with a grade added over it.
 */
import { RimText } from '@content/kit';
import { PieceRow } from '../pet/PetEquipChangeItem';

/**
 * Right alignment ends the grade at x = 106 however many digits it has.
 */
export default (
  <PieceRow script="game/module/fabao/FabaoEquipChangeItemScript">
    <RimText id="labelGrade" fontSize={18} at={[56, 23]} width={50} align="right" />
  </PieceRow>
);
