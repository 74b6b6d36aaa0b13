/*
 * Shows the skins of one ride, which `face` supplies, and keeps the chosen one's id in `#skinId`,
 * from which the details are drawn. Enabling fills the list, sets the select handler and chooses
 * the first skin; a later selection goes through `#choose` to the figure and the details. The two
 * buttons only make requests of the ride. The window itself is redrawn through `#drawAll` when the
 * ride's events or a change of the bag come in, so the list and the details stay in step.
 */
import { givenKeys, LINEUP_FACTOR } from '@/config/rows/properties';
import { onLacquer, tinted } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { upright } from '@/core/text/upright';
import { Digits, Label, Node, node, RichText } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { listenToBag } from '@/services/bag/listenToBag';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { PropertyRowsScript } from '../../kit/PropertyRowsScript';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';
import { SystemRankShowPrefabScript } from '../../rank/SystemRankShowPrefabScript';
import type { SkinEntry } from '../wing/GeneralWingShowItem';
import type { RideFace } from './rideFaces';

/** All skins of the mount or the wings: each can be looked at, a bought one activated, an owned one shown. */
export abstract class RideSkinsBase extends ViewScriptBase {
  figure = node(SystemRankShowPrefabScript);
  labelSkinName = node(Label);
  fontPower = node(Digits);
  labelOwnedCount = node(Label);
  labelOwnedPower = node(Label);
  values = node(PropertyRowsScript);
  skins = node(CustomListScript<SkinEntry>);
  boxCost = node(Node);
  iconCost = node(MaterialIconSimpleScript);
  labelCostName = node(Label);
  textCost = node(RichText);
  labelGrade = node(Label);
  btnActivate = node(Node);
  btnShow = node(Node);
  imageShown = node(Node);

  protected abstract readonly face: RideFace;

  /**
   * Holds 0 until `onEnable` chooses a skin. `#skin` asserts that a row exists for this id, so it
   * must be read after that.
   */
  #skinId = 0;

  override onAwake(): void {
    this.onClick(this.btnActivate, this.#activate);
    this.onClick(this.btnShow, () => this.face.ride.showSkin(this.#skinId));
  }

  override onEnable(): void {
    const { ride } = this.face;
    const entries = ride.rules.skins.map(skin => ({ ride, skinId: skin.cfgData.id }));
    this.listen(ride, ride.events.skinActive, this.#drawAll);
    this.listen(ride, ride.events.skinShow, this.#drawAll);
    listenToBag(this, this.#drawAll);
    this.skins.setParam(entries);
    this.skins.setSelectHandler((_, { skinId }) => this.#choose(skinId));
    this.skins.selectItem(0, false);
    // The first skin is chosen without waiting for a tap, so `rules.skins` must have at least one
    // entry.
    this.#choose(entries[0].skinId);
    // The skin that lit the dot may lie below the fold.
    const ready = entries.findIndex(({ skinId }) => ride.canActivate(skinId));
    if (ready >= 0) this.skins.scrollToItem(ready);
  }

  get #skin() {
    return this.face.ride.rules.facts.skin(this.#skinId)!.cfgData;
  }

  #choose(skinId: number): void {
    this.#skinId = skinId;
    this.face.show(this.figure, skinId);
    this.#drawDetails();
  }

  #drawAll(): void {
    this.#drawDetails();
    this.skins.updateItems();
  }

  #drawDetails(): void {
    const { rules, skinIds, skinShow } = this.face.ride;
    const skin = this.#skin;
    const isOwned = skinIds.includes(skin.id);
    // An owned skin has no price here, and a skin without a `cost` gives undefined too; both hide
    // the cost box and the button to activate.
    const cost = isOwned ? undefined : skin.cost?.[0];
    this.labelSkinName.text = upright(skin.name);
    this.values.showGains(skin, givenKeys(skin));
    this.fontPower.value = LINEUP_FACTOR * rules.skinsPower([skin.id]);
    // Owned ids without a skin row are left out: ids 1, 2 and 99, with rows for 1 and 2 among ten
    // skins, give 2/10.
    this.labelOwnedCount.text = `${skinIds.filter(id => rules.facts.skin(id)).length}/${rules.skins.length}`;
    this.labelOwnedPower.text = rules.skinsPower(skinIds);
    this.btnShow.visible = isOwned && skin.id !== skinShow;
    this.imageShown.visible = isOwned && skin.id === skinShow;

    // A skin that isn't owned may belong to a grade: the first grade row naming it is shown, and
    // without one the label is blank.
    const grade = isOwned ? undefined : rules.facts.grades.values().find(row => row.cfgData.skin === skin.id);
    this.labelGrade.text = grade ? LANG('general.skin.grade', grade.cfgData.id) : '';
    this.boxCost.visible = this.btnActivate.visible = cost !== undefined;
    if (!cost) return;
    const owned = MaterialUtil.getMeterialCount(cost);
    this.iconCost.updataView(cost);
    this.labelCostName.text = skin.name;
    this.labelCostName.color = onLacquer.quality[MaterialUtil.getMaterialCfg(cost)!.cfgData.qual];
    // Having just enough counts as good: 2 of 2 gets the good colour, 1 of 2 the bad one.
    this.textCost.text = `${tinted(owned, owned < cost.n ? onLacquer.bad : onLacquer.good)}/${cost.n}`;
  }

  async #activate(): Promise<void> {
    // The whole cost list is checked here, not only its first entry, and a shortfall sends
    // nothing.
    if (CommonViewUtil.verifyMaterialEnough(this.#skin.cost!))
      await this.face.ride.activateSkin(this.#skinId);
  }
}
