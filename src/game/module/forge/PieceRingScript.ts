/*
 * Draws what one seat wears, a cell for each entry of CYCLE, and remembers which position is
 * chosen. An owner calls show with a seat; that fills #pieces, redraws the cells and reports the
 * chosen one through onChosen. A tap on another cell moves only the position and reports again.
 * The middle icon is redrawn when the glide ends, so onChosen runs before the middle shows the new
 * piece.
 */
import { type EquipPart, Quality } from '@/core/const/items';
import { onLacquer } from '@/core/const/palette';
import { BattleListServiceEvents } from '@/core/events/equipment/BattleListServiceEvents';
import { Image, Label, Node, node, nodes, Script, tweens } from '@/engine';
import type { UserEquip } from '@/services/equip/UserEquip';
import { CYCLE } from '@/services/forge/forgeRules';
import { ServiceCenter } from '@/services/ServiceCenter';
import { EquipSimpleIconScript, partSymbol } from '../equip/EquipSimpleIconScript';

const GLIDE_MS = 200;

/** A seat's pieces in a ring; the chosen one glides into its middle. */
export class PieceRingScript extends Script {
  cells = nodes(EquipSimpleIconScript, CYCLE.length);
  imageMarker = node(Node);
  imageGliding = node(Image);
  chosenIcon = node(EquipSimpleIconScript);
  boxName = node(Node);
  labelChosen = node(Label);

  /** Runs whenever another seat, part or piece is the chosen one. */
  onChosen: ((part: EquipPart, piece: UserEquip | null) => void) | undefined;

  #seat: number | undefined;
  /**
   * The last position is chosen at first, and the choice outlives a change of seat, since show
   * leaves it alone.
   */
  #position = CYCLE.length - 1;
  /** What the ring shows, by position. */
  #pieces: (UserEquip | null)[] = [];

  /** Of the chosen part, in the cycle. */
  get position(): number {
    return this.#position;
  }

  override onEnable(): void {
    for (const [position, cell] of this.cells.entries()) this.onClick(cell.node, this.#pick, position);
    // A new piece may put itself on while this window is open.
    this.listen(
      ServiceCenter.battleListService,
      BattleListServiceEvents.EventBattleEquipPutOn,
      this.#followSeat,
    );
  }

  /**
   * The first cell in ring order whose piece has at least one wash entry; undefined if the ring
   * holds none.
   */
  get washableCell(): Node | undefined {
    return this.cells.find((_, position) => this.#pieces[position]?.wash.length)?.node;
  }

  /** Leaves all as it is for the seat that it shows already. */
  show(seat: number): void {
    if (seat === this.#seat) return;
    this.#seat = seat;
    this.#drawRing(seat);
    this.#showChosen();
  }

  #followSeat(): void {
    if (this.#seat === undefined) return;
    // Compared by identity. The ring is redrawn either way, but the glide and onChosen follow only
    // if the chosen position now holds another object.
    const chosen = this.#pieces[this.#position];
    this.#drawRing(this.#seat);
    if (this.#pieces[this.#position] !== chosen) this.#showChosen();
  }

  #drawRing(seat: number): void {
    const record = ServiceCenter.battleListService.getFighterInfoByIndex(seat);
    // This comes before the cells are drawn, because #drawIcon takes its piece from #pieces.
    this.#pieces = CYCLE.map(part => ServiceCenter.equipService.getUserEquipByUid(record?.getEquip(part)));
    for (const [position, cell] of this.cells.entries()) this.#drawIcon(cell, position);
  }

  #drawIcon(icon: EquipSimpleIconScript, position: number): void {
    const piece = this.#pieces[position];
    icon.isShowQualMc = (piece?.define.cfgData.qual ?? 0) >= Quality.Orange;
    if (piece) icon.updateView(piece);
    else icon.showBare(partSymbol(CYCLE[position]));
  }

  #showChosen(): void {
    const [part, piece] = [CYCLE[this.#position], this.#pieces[this.#position]];
    const { x, y } = this.cells[this.#position].node;
    const gliding = this.imageGliding;
    this.imageMarker.position.set(x, y);
    // On a quick second pick the former glide is still under way; without this, two tweens would
    // move the same image.
    tweens.clear(gliding);
    Object.assign(gliding, { x, y, visible: true, skin: piece?.iconPath ?? partSymbol(part) });
    const middle = this.chosenIcon.node;
    tweens.to(gliding, { x: middle.x, y: middle.y }, GLIDE_MS, { done: () => this.#arrive() });
    this.onChosen?.(part, piece);
  }

  #arrive(): void {
    // Reads the position anew instead of keeping the piece from the start of the glide. An empty
    // position hides the name box and leaves the label blank.
    const row = this.#pieces[this.#position]?.define.cfgData;
    this.imageGliding.visible = false;
    this.#drawIcon(this.chosenIcon, this.#position);
    this.boxName.visible = row !== undefined;
    this.labelChosen.text = row?.name ?? '';
    this.labelChosen.color = onLacquer.quality[row?.qual ?? 0];
  }

  #pick(position: number): void {
    if (position === this.#position) return;
    this.#position = position;
    this.#showChosen();
  }
}
