/*
 * Draws a part cell for a given seat by asking the service for the worn god piece and the red
 * mark, and leaves the drawing to the inherited `show`. `itemOf` makes a plain item reference from
 * an equipment row.
 */
import type { EquipDefine } from '@/config/rows/equip';
import { type ItemRef, MaterialType } from '@/core/const/items';
import { ServiceCenter } from '@/services/ServiceCenter';
import { wearLevelText } from '../../../equip/EquipSimpleIconScript';
import { PartCellScript } from '../PartCellScript';

export const itemOf = ({ cfgData }: EquipDefine): ItemRef => ({
  t: MaterialType.Equip,
  id: cfgData.id,
  n: 1,
});

/** A part with the god piece that it wears; any other piece leaves it bare. */
export class GeneralSZIconInfo extends PartCellScript {
  updateView(seat: number): void {
    const { equipService } = ServiceCenter;
    const piece = equipService.getWornGodEquip(seat, this.part);
    // The first argument is a uid if a piece is worn and the part number if not; the last argument
    // says which of the two it is.
    const isRed = equipService.isCheckItemShenZhuang(piece?.uid ?? this.part, seat, piece !== undefined);
    this.show(piece && itemOf(piece.define), piece && wearLevelText(piece.define), isRed);
  }
}
