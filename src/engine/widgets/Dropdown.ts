/*
 * Shows the chosen label and, on a click, builds a list of all labels directly on the stage. A
 * cover as large as the stage carries the list and folds it when clicked; a row folds it too and
 * sets the index, which updates the caption and sends the change. The list is built anew at each
 * unfolding, from the labels and colours of that moment.
 */
import { Node } from '../Node';
import { defineNodeKind } from '../nodeKinds';
import { stage } from '../stage/stage';
import { Label } from '../text/Label';
import { Box } from './Box';
import { Button } from './Button';
import { Panel } from './Panel';

const INDENT = 12;

/** A button that shows the chosen one of its labels and unfolds them all. It sends "change" with the index. */
export class Dropdown extends Button {
  /** More labels than this, or than the stage has room for, are scrolled. */
  visibleRows = 6;
  listFill = '#fff8e6';
  listColor = '#4a3018';

  #labels: readonly string[] = [];
  #selectedIndex = -1;
  #cover: Node | undefined;

  constructor() {
    super();
    this.onClick(this, this.#unfold);
  }

  get labels(): readonly string[] {
    return this.#labels;
  }
  set labels(labels: readonly string[]) {
    this.#labels = labels;
    // Without a label at the index, as with the initial -1, the present caption stays.
    this.caption = this.selectedLabel ?? this.caption;
  }

  get selectedIndex(): number {
    return this.#selectedIndex;
  }
  set selectedIndex(index: number) {
    if (index === this.#selectedIndex) return;
    // Stored before sending, so that a listener already reads the new index.
    this.#selectedIndex = index;
    this.caption = this.selectedLabel ?? '';
    this.send('change', index);
  }

  get selectedLabel(): string | undefined {
    return this.#labels[this.#selectedIndex];
  }

  /** The list lies on the stage itself, above every window and outside every clip. */
  #unfold(): void {
    const cover = new Node();
    cover.setSize(stage.width, stage.height);
    cover.onClick(this, this.#fold);
    const rowHeight = this.captionSize * 2;
    const list = cover.addChild(new Panel());
    list.fill = this.listFill;
    for (const index of this.#labels.keys()) list.addChild(this.#row(index, rowHeight));
    const rows = Math.min(this.visibleRows, this.#labels.length);
    const corner = this.toGlobal({ x: 0, y: this.height });
    // The limit is the room below the button or half the stage, whichever is larger. On a stage
    // 600 high with the corner at 500, six rows of 40 need 240, which is under 300; the list is
    // then moved up to 360 to fit.
    list.setSize(this.width, Math.min(rows * rowHeight, Math.max(stage.height - corner.y, stage.height / 2)));
    list.position.set(corner.x, Math.min(corner.y, stage.height - list.height));
    this.#cover = stage.addChild(cover);
  }

  #row(index: number, height: number): Node {
    const row = new Box();
    row.setSize(this.width, height);
    row.y = index * height;
    if (index === this.#selectedIndex) row.fill = '#00000020';
    const look = {
      fontSize: this.captionSize,
      color: this.listColor,
      shrink: true,
      text: this.#labels[index],
    };
    row.addChild(Object.assign(new Label(), look, { left: INDENT, right: INDENT, centerY: 0 }));
    row.onClick(this, () => {
      // Folds first, so that the list is gone when listeners of the change run.
      this.#fold();
      this.selectedIndex = index;
    });
    return row;
  }

  #fold(): void {
    this.#cover?.destroy();
    this.#cover = undefined;
  }

  override destroy(): void {
    // The cover is a child of the stage, not of this node, so it would outlive the button.
    this.#fold();
    super.destroy();
  }
}

defineNodeKind('Dropdown', Dropdown);
