/*
 * Draws one chapter of the scroll and, when tapped, either leads onto its map or tells why it
 * can't. Its look follows from comparing the row's id with the present chapter's. The scroll sets
 * the row first, then puts picture and name into their layers, and takes the name back before the
 * node returns to the pool.
 */
import type { StoryChapterDefine } from '@/config/rows/copy';
import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, Script } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SynchroPosScript } from '../map/element/SynchroPosScript';

const { Copy } = LocationIds;

/** One chapter on the scroll. Its name stands in a layer above all pictures. */
export class ChapterPrefabScript extends Script {
  imageChapter = node(Image);
  spriteName = node(Node);
  labelName = node(Label);
  labelLevel = node(Label);
  imagePassed = node(Node);
  imageNew = node(Node);
  boxEffect = node(Node);
  imageHeroFrame = node(Image);
  imageHero = node(Image);

  row!: StoryChapterDefine;

  initChapterDefine(row: StoryChapterDefine): void {
    this.row = row;
    this.node.position.copyFrom(row.cfgData.pos);
  }

  /**
   * Call it after `initChapterDefine`, since `onEnable` reads the row.
   */
  initContainer(pictureLayer: Node, nameLayer: Node): void {
    pictureLayer.addChild(this.node);
    nameLayer.addChild(this.spriteName);
    this.node.getComponent(SynchroPosScript)!.initScript();
  }

  /** Before it goes back to the pool. */
  takeNameBack(): void {
    // Otherwise the name would stay behind in the name layer, away from its pooled node.
    this.node.addChild(this.spriteName);
  }

  override onAwake(): void {
    this.onClick(this.imageChapter, this.#onTap);
  }

  override onEnable(): void {
    this.updateView();
  }

  updateView(): void {
    const { id, name, level } = this.row.cfgData;
    const { mainCopyService, playerService, heroService } = ServiceCenter;
    const current = mainCopyService.mainCopyInfo.chapterId;
    const hero = id === current ? heroService.getDefaultHero()?.define : undefined;
    this.imageChapter.skin = this.row.iconPath;
    // With chapter 5 present and 6 newly open, 4 is marked as passed, 5 shows the hero, 6 is new
    // and in colour, and 7 is grey.
    this.imageChapter.grey = id > current && !this.#isNewlyOpen;
    this.labelName.text = name;
    // The level is shown only while the player is below it, so a later chapter can be grey without
    // one.
    const isBeyond = id > current && playerService.userInfo.level < level;
    this.labelLevel.text = isBeyond ? `${level}${LANG('common.level')}` : '';
    this.imagePassed.visible = id < current;
    this.imageNew.visible = this.#isNewlyOpen;
    this.boxEffect.active = this.#isNewlyOpen;
    this.imageHeroFrame.visible = hero !== undefined;
    if (!hero) return;
    this.imageHeroFrame.skin = hero.qualityIconPath;
    this.imageHero.skin = hero.iconPath;
  }

  /** Whether a tap leads onto its map. */
  get isOnward(): boolean {
    const isPresent = this.row.cfgData.id === ServiceCenter.mainCopyService.mainCopyInfo.chapterId;
    // The present chapter counts only while its map isn't open; from that map, a tap on it just
    // brings a tip.
    return this.#isNewlyOpen || (isPresent && !LocationUtil.shared.isLoctionOpen(Copy.MainCopyMapUI));
  }

  get #isNewlyOpen(): boolean {
    const story = ServiceCenter.mainCopyService;
    return (
      story.mainCopyInfo.getCurrentChapterDefine()?.cfgData.nest === this.row.cfgData.id &&
      story.isNewChapterOpen()
    );
  }

  /**
   * Asked only when `isOnward` is false, so an equal id means that the chapter's map is already
   * open.
   */
  get #objection(): string {
    const { id, level } = this.row.cfgData;
    const current = ServiceCenter.mainCopyService.mainCopyInfo.chapterId;
    if (id === current) return '正在探索中......';
    return id < current ? LANG('copy.passed') : LANG('copy.needconditon', level);
  }

  async #onTap(): Promise<void> {
    if (!this.isOnward) {
      Tips.shared.showTips(this.#objection);
      return;
    }
    const locations = LocationUtil.shared;
    locations.switchBattleUI();
    // If the switch fails, the scroll stays open for another try.
    if (await locations.switchMapUI(Copy.MainCopyMapUI, { chapterId: this.row.cfgData.id }))
      locations.removeLocationView(Copy.MainCopyChapterView);
  }
}
