/*
 * Lays out all chapters on a wide scroll that starts at the present one. `prepare` stocks the pool
 * with a node for each row, `onEnable` takes and places them, and `onDisable` returns them.
 */
import { PoolSign } from '@/core/const/PoolSign';
import { MainCopyEvents } from '@/core/events/adventure/MainCopyEvents';
import { GamePool } from '@/core/GamePool';
import { Node, node, Panel, prefab } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PooledNodes } from '../material/PooledNodes';
import { ChapterPrefabScript } from './ChapterPrefabScript';

const chapterRows = () => ServiceCenter.cfgService.copyContainer.getAllStoryChapters();

/** The scroll of all chapters, on which the player moves on to the next. */
export class MainCopyChapterViewScript extends ViewScriptBase {
  panelMap = node(Panel);
  boxBigMap = node(Node);
  pictureLayer = node(Node);
  nameLayer = node(Node);
  chapterPrefab = prefab();

  readonly #chapters = new PooledNodes(ChapterPrefabScript);

  protected override prepare(): Promise<void> {
    return GamePool.shared.stock(PoolSign.ChapterPrefab, chapterRows().length, () =>
      this.chapterPrefab.create(),
    );
  }

  override onEnable(): void {
    // A claimed reward can change which chapter is open, so all of them are drawn again.
    this.listen(ServiceCenter.mainCopyService, MainCopyEvents.ClamRewards, () => {
      for (const chapter of this.#chapters.all) chapter.updateView();
    });
    for (const row of chapterRows()) {
      const chapter = this.#chapters.take(PoolSign.ChapterPrefab, this.chapterPrefab);
      chapter.initChapterDefine(row);
      chapter.initContainer(this.pictureLayer, this.nameLayer);
    }
  }

  override onStart(): void {
    const x = ServiceCenter.mainCopyService.mainCopyInfo.getCurrentChapterDefine()?.cfgData.pos.x ?? 0;
    const { width } = this.panelMap;
    // Centres the chapter but stops at the edges: with a panel of 600 on a map of 3000, x 1000
    // scrolls to 700, x 100 to 0 and x 2900 to 2400.
    this.panelMap.scrollTo(Math.min(Math.max(x - width / 2, 0), this.boxBigMap.width - width), 0);
  }

  override onDisable(): void {
    // The names must be back under their nodes before these go to the pool.
    for (const chapter of this.#chapters.all) chapter.takeNameBack();
    this.#chapters.giveBack();
  }

  /** By chapter; who can't go there, or is there already, is led back. */
  override getGuideNode(index: number): Node | undefined {
    // An index without a chapter also leads to the close button.
    const chapter = this.#chapters.all.find(({ row }) => row.cfgData.id === index);
    return chapter?.isOnward ? chapter.node : this.btnClose;
  }
}
