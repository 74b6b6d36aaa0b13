/*
 * Draws a bag cell for the list's current mode and spreads its parts over shared layers. The list
 * sets data and style, updateItem derives the marks from them, and setSelected adds the selection.
 * Parts that were lent to the layers are taken back when the cell is recovered.
 */
import { Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { HeroFaceScript } from '../general/HeroFaceScript';
import { LentParts } from '../material/LentParts';

/** What a tap on the bag does; the list's item style. */
export enum BagMode {
  Browse = 0,
  Lineup = 1,
  Decompose = 2,
}

/** A cell of the partner bag: a partner by its uid, or empty. */
export class PartnerPackItemScript extends ListItemBase<number | undefined> {
  boxAway = node(Node);
  imageFighting = node(Node);
  boxTick = node(Node);
  imageTick = node(Node);
  imageRed = node(Node);
  imageSelect = node(Node);

  #lent: LentParts | undefined;

  get #face(): HeroFaceScript {
    return this.node.getComponent(HeroFaceScript)!;
  }

  override updateItem(): void {
    const { heroService, battleListService } = ServiceCenter;
    const hero = heroService.getUserHeroByUid(this.data);
    // An empty cell gets no mode, so the mode tests below all fail; this is also why hero! holds
    // behind them.
    const mode = hero ? this.itemStyle : undefined;
    const isAway = mode === BagMode.Decompose && heroService.isAway(hero!.uid);
    this.#face.show(hero?.define, hero?.level);
    this.imageFighting.visible =
      mode === BagMode.Browse && !!battleListService.getBattleUnitInfoByHeroUid(hero!.uid);
    this.imageRed.visible = mode === BagMode.Browse && heroService.isCheckAwake(hero!.uid);
    this.boxAway.visible = isAway;
    this.boxTick.visible = mode === BagMode.Decompose && !isAway;
    // Browsing allows no selection, and neither does an empty cell or, while decomposing, a
    // partner who is away.
    this.selectEnabled = mode === BagMode.Lineup || this.boxTick.visible;
    // Cells are reused for other data, so the selection marks must be set anew too.
    this.setSelected(this.getSelected());
  }

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.imageTick.visible = selected;
    this.imageSelect.visible = selected && this.itemStyle === BagMode.Lineup;
  }

  /** Like parts of all cells lie in one layer, and so are drawn together. */
  override setRenderContainers(layers: readonly Node[]): void {
    super.setRenderContainers(layers);
    const face = this.#face;
    const parts = [
      [face.imageGround],
      [face.imageIcon],
      [face.imageFrame, this.imageSelect],
      [this.boxAway, this.imageFighting, this.boxTick],
      [face.hboxStars, face.imageLevel],
      [face.labelLevel],
      [this.imageRed],
    ];
    // Made once for a cell and kept, so that what was lent can be taken back.
    this.#lent ??= new LentParts(this.node);
    // Groups and layers are matched by index, from the ground up to the red dot. More layers than
    // the seven groups would spread undefined and throw.
    for (const [index, layer] of layers.entries()) this.#lent.lend(layer, ...parts[index]);
  }

  override recover(): void {
    this.#lent?.takeBack();
    super.recover();
  }
}
