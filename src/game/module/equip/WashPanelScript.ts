/*
 * Draws the wash lines of one piece next to a fresh roll, with locks, price and buttons, and
 * leaves washing and keeping to a host that must be set before the first piece is shown. `show`
 * starts over for a piece, redraws and then takes a roll that has not been seen yet. A wash
 * changes nothing on screen by itself: its result waits on the piece until `takeRoll` fetches it.
 * The drawing methods all work from the piece, lock and roll fields.
 */
import type { ItemDefine } from '@/config/rows/ItemDefine';
import type { ItemRef } from '@/core/const/items';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, nodes, Script, tweens } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { listenToBag } from '@/services/bag/listenToBag';
import type { WashedPiece, WashLine } from '@/services/equip/WashedPiece';
import { MaterialCostScript } from '../material/MaterialCostScript';
import { WashLineScript } from './WashLineScript';
import { isPerfect, MOST_LINES, mostLocks, rateLines, type WashFace } from './washLines';

export type Washable = WashedPiece<ItemDefine & { cfgData: { washCost?: ItemRef[] } }>;

/** The page that a panel works for. Its service tells it when to call `takeRoll`, and when `dropRoll`. */
export interface WashHost {
  face: WashFace;
  help: string;
  wash(uid: number, lockIdxs: readonly number[]): Promise<unknown>;
  keep(uid: number): Promise<unknown>;
  onLockToggled?(): void;
}

const LINE_FADE_MS = 160;
const LINE_STAGGER_MS = 60;

/** Washing one piece of any kind: its lines and their locks, a roll beside them, the price and the buttons. */
export class WashPanelScript extends Script {
  boxUnwashable = node(Node);
  boxWashable = node(Node);
  ownLines = nodes(WashLineScript, MOST_LINES);
  rolledLines = nodes(WashLineScript, MOST_LINES);
  btnLock = nodes(Node, MOST_LINES);
  imageLock = nodes(Image, MOST_LINES);
  imageArrow = nodes(Image, MOST_LINES);
  labelRollTitle = node(Label);
  labelHelp = node(Label);
  imagePerfect = node(Node);
  boxActions = node(Node);
  washCost = node(MaterialCostScript);
  btnWash = node(Node);
  btnWashAgain = node(Node);
  btnKeep = node(Node);

  /** Set by the page before it shows a piece. */
  host!: WashHost;

  #piece: Washable | null = null;
  /**
   * Indexes of locked lines in the order of locking, not sorted. Where the face remembers locks,
   * this is the piece's own array, so it has to be edited in place.
   */
  #locks: number[] = [];
  #roll: readonly WashLine[] | undefined;

  override onEnable(): void {
    for (const [index, button] of this.btnLock.entries()) this.onFirstClick(button, this.#toggleLock, index);
    this.onClick(this.btnWash, this.#wash);
    this.onClick(this.btnWashAgain, this.#wash);
    this.onClick(this.btnKeep, () => this.host.keep(this.#piece!.uid));
    listenToBag(this, this.#drawCost);
  }

  show(piece: Washable | null): void {
    if (piece?.uid !== this.#piece?.uid) this.attendAnew();
    this.#piece = piece;
    this.#roll = undefined;
    const locks = piece?.washLockIdxs ?? [];
    // The copy keeps toggles off the piece's record for faces that don't remember them; the next
    // `show` then goes back to the saved locks.
    this.#locks = this.host.face.remembersLocks ? locks : [...locks];
    this.#draw();
    this.takeRoll();
  }

  /** Shows what a wash has brought. Behind another tab it waits for the player. */
  takeRoll(): void {
    const piece = this.#piece;
    // A roll that arrives while the panel is hidden stays on the piece, so a later call can still
    // show it. Once shown it is cleared there and lives on in `#roll` alone.
    if (!piece?.unseenRoll || !this.node.isShown) return;
    this.#showRoll(piece.unseenRoll);
    piece.unseenRoll = undefined;
  }

  /** Once it has been kept. */
  dropRoll(): void {
    if (this.#piece) this.show(this.#piece);
  }

  #showRoll(lines: readonly WashLine[]): void {
    this.#roll = lines;
    this.#draw();
    for (const [index, { node: line }] of this.rolledLines.entries()) {
      // Washing again can bring a roll while the last fade still runs, so that one is ended first.
      // The fifth line starts after 4 * 60 = 240 ms and is done at 400 ms.
      tweens.finish(line);
      tweens.from(line, { alpha: 0 }, LINE_FADE_MS, { delay: index * LINE_STAGGER_MS });
    }
  }

  #draw(): void {
    const piece = this.#piece;
    this.boxWashable.visible = Boolean(piece?.wash.length);
    this.boxUnwashable.visible = !this.boxWashable.visible;
    if (!piece?.wash.length) return;
    const { face, help } = this.host;
    const own = rateLines(piece);
    // The empty array matters: given undefined, `rateLines` falls back to the piece's own lines,
    // and they would appear as a roll.
    const rolled = rateLines(piece, this.#roll ?? []);
    const hasRoll = rolled.length > 0;
    const perfect = !hasRoll && isPerfect(face, own);
    this.imageArrow.forEach((arrow, index) => {
      this.ownLines[index].show(own[index], face.marksMax);
      this.rolledLines[index].show(rolled[index], face.marksMax);
      // Places are compared, not values, since the two lines may have different properties. From
      // 0.3 to 0.5 the gain is 0.2 and the arrow shows; with a line missing on either side it is 0
      // and the arrow hides.
      const gain = own[index] && rolled[index] ? rolled[index].place - own[index].place : 0;
      arrow.visible = gain !== 0;
      arrow.skin = gain > 0 ? 'atlas/common/tb_jt2.png' : 'atlas/common/tb_jt3.png';
    });
    this.labelRollTitle.text = LANG(hasRoll || perfect ? face.titles.roll : face.titles.rules);
    this.labelHelp.text = help;
    this.labelHelp.visible = !hasRoll && !perfect;
    this.imagePerfect.visible = perfect;
    // A roll on display makes `perfect` false, so the buttons stay reachable for keeping it even
    // where perfect pieces aren't washed.
    this.boxActions.visible = !perfect || face.washesPerfect;
    this.btnWash.visible = !hasRoll;
    this.btnWashAgain.visible = this.btnKeep.visible = hasRoll;
    this.#drawLocks();
  }

  #drawLocks(): void {
    const lineCount = this.#piece!.wash.length;
    const hasRoom = this.#locks.length < mostLocks(this.host.face, lineCount);
    this.btnLock.forEach((button, index) => {
      const isLocked = this.#locks.includes(index);
      // At the limit only locked lines keep their button, so a lock can still be opened. With
      // three lines and enough prices the limit is two, and the third button hides.
      button.visible = index < lineCount && (isLocked || hasRoom);
      this.imageLock[index].skin = isLocked ? 'atlas/main/tb_rock1.png' : 'atlas/main/tb_rock0.png';
    });
    this.#drawCost();
  }

  #drawCost(): void {
    const cost = this.#cost;
    if (cost) this.washCost.updateMaterial(cost);
  }

  get #cost(): ItemRef | undefined {
    const cost = this.#piece?.define.cfgData.washCost?.[0];
    // A new object is built so that the surcharge never ends up in the config row. Zero locks need
    // an entry among the surcharges as well.
    return cost && { ...cost, n: cost.n + this.host.face.surcharges[this.#locks.length] };
  }

  #toggleLock(index: number): void {
    if (this.#locks.includes(index)) this.#locks.splice(this.#locks.indexOf(index), 1);
    else this.#locks.push(index);
    this.#drawLocks();
    this.host.onLockToggled?.();
  }

  async #wash(): Promise<void> {
    const [piece, cost] = [this.#piece!, this.#cost];
    if (!cost || !CommonViewUtil.verifyMaterialEnough(cost)) return;
    await this.host.wash(piece.uid, this.#locks);
  }
}
