import { Node, node, Panel, prefab, Script } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type IconLayers, MaterialIconSimpleScript, type ShownItem } from './MaterialIconSimpleScript';
import { PooledNodes } from './PooledNodes';

/** Under the last row of a scrolling content, for its names. */
const FOOTROOM = 60;

/** Lays item icons out in a row, a column or a grid, and draws them part by part through shared layers. */
export class MaterialListScript extends Script implements IconLayers {
  materialPrefab = prefab();
  containerBox = node(Node);
  bgDiBox = node(Node);
  bgBox = node(Node);
  iconBox = node(Node);
  labelBox = node(Node);
  effectBox = node(Node);
  /** Made when the cells first overflow, unless the description names one. */
  panel: Panel | undefined;

  cellWidth = 90;
  cellHeight = 90;
  hSpacing = 10;
  vSpacing = 10;
  direction = 'vertical';
  isGrid = false;
  isSlide = false;
  gridVerSlide = true;
  /** Centres a row or a grid both ways, a column in height. */
  isCenterY = false;
  isShowEffect = true;
  isShowName = true;
  isShowNum = true;
  isOnLacquer = false;
  sign = 'MaterialList.cell';

  readonly #cells = new PooledNodes(MaterialIconSimpleScript);

  /** Shows what a row of the reward table shows. */
  updateReward(rewardId: number): void {
    this.updataMaterials(ServiceCenter.cfgService.recoveryContainer.getShownItems(rewardId));
  }

  updataMaterials(items: readonly ShownItem[]): void {
    const cells = this.#cells.all;
    for (const cell of cells) {
      cell.recover();
      cell.node.visible = false;
    }
    const { isShowEffect, isShowName, isShowNum, isOnLacquer } = this;
    const columns = this.#columnsFor(items.length);
    items.forEach((value, index) => {
      const cell = cells[index] ?? this.#addCell();
      cell.node.visible = true;
      cell.node.x = (index % columns) * (this.cellWidth + this.hSpacing);
      cell.node.y = Math.floor(index / columns) * (this.cellHeight + this.vSpacing);
      cell.updataListView({ value, isShowEffect, isShowName, isShowNum, isOnLacquer }, this);
    });
    this.containerBox.setSize(
      lengthOf(Math.min(items.length, columns), this.cellWidth, this.hSpacing),
      lengthOf(Math.ceil(items.length / columns), this.cellHeight, this.vSpacing),
    );
    if (this.isCenterY) this.#centre();
    if (this.isSlide) this.#slide();
  }

  /** Gives every cell back to the pool. */
  clear(): void {
    for (const cell of this.#cells.all) cell.recover();
    this.#cells.giveBack();
    this.containerBox.setSize(0, 0);
  }

  override onDisable(): void {
    this.clear();
  }

  get #isRow(): boolean {
    return !this.isGrid && this.direction === 'horizontal';
  }

  #columnsFor(count: number): number {
    if (!this.isGrid) return this.#isRow ? Math.max(count, 1) : 1;
    // A cell that would end on the very edge wraps too.
    return Math.max(1, Math.ceil((this.node.width - this.cellWidth) / (this.cellWidth + this.hSpacing)));
  }

  #addCell(): MaterialIconSimpleScript {
    const cell = this.#cells.take(`${this.sign}${this.cellHeight}${this.cellWidth}`, this.materialPrefab);
    cell.node.setSize(this.cellWidth, this.cellHeight);
    this.containerBox.addChild(cell.node);
    return cell;
  }

  #centre(): void {
    const content = this.containerBox;
    content.y = Math.max(0, (this.node.height - content.height) / 2);
    if (this.isGrid || this.#isRow) content.x = Math.max(0, (this.node.width - content.width) / 2);
  }

  #slide(): void {
    const content = this.containerBox;
    const sideways = this.isGrid ? !this.gridVerSlide : this.#isRow;
    const overflows = sideways ? content.width > this.node.width : content.height > this.node.height;
    if (!overflows) {
      // A panel would cut off the names under a content that just fits.
      this.node.addChild(content);
      return;
    }
    this.panel ??= this.node.addChild(Object.assign(new Panel(), { left: 0, right: 0, top: 0, bottom: 0 }));
    this.panel.axis = sideways ? 'horizontal' : 'vertical';
    content.height += FOOTROOM;
    this.panel.addChild(content);
  }
}

function lengthOf(cells: number, size: number, gap: number): number {
  return Math.max(0, cells * (size + gap) - gap);
}
