/*
 * Draws the ride's grade, figure, skills and properties, and hands repeated feeding to an
 * `AutoUpgrade`. `onAwake` must come first, since it creates `#auto`, which the other methods use.
 * A tap toggles the run, whose `onChange` sets the caption and the mask; each upgrade event then
 * redraws the tab. The full drawing starts in `refreshGeneral` and on the ride's events, while a
 * change of the bag redraws the feed cost alone. Being hidden, disabled or refreshed ends the run.
 */
import { gradeTitle } from '@/config/rows/paths';
import { BASE_KEYS } from '@/config/rows/properties';
import type { RideUpgrade } from '@/core/events/lineup/MountServiceEvent';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { upright } from '@/core/text/upright';
import { Button, Digits, Image, Label, Node, node, nodes } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { CritEffectUtil } from '@/game/view/CritEffectUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { listenToBag } from '@/services/bag/listenToBag';
import { gradeProperties, gradeSum } from '@/services/hero/formulas';
import { FIRST_EQUIP_GRADE } from '@/services/mount/RideRules';
import { AutoBuyScript } from '../../kit/AutoBuyScript';
import { AutoUpgrade } from '../../kit/AutoUpgrade';
import { GradeSkillScript } from '../../kit/GradeSkillScript';
import { PropertyRowsScript } from '../../kit/PropertyRowsScript';
import { MaterialCostScript } from '../../material/MaterialCostScript';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';
import { SystemRankShowPrefabScript } from '../../rank/SystemRankShowPrefabScript';
import { GeneralBaseScript } from '../GeneralBaseScript';
import type { RideFace } from './rideFaces';

/** The tab of the mount or the wings: grade, skills and properties, and the button that feeds until the next grade. */
export abstract class RideTabBase extends GeneralBaseScript {
  figure = node(SystemRankShowPrefabScript);
  imageGrade = node(Image);
  labelSkinName = node(Label);
  imageShown = node(Node);
  btnShow = node(Node);
  btnSkins = node(Node);
  btnEquip = node(Node);
  fontPower = node(Digits);
  bar = node(CustomProgressBar);
  boxCrit = node(Node);
  effectGrade = node(Node);
  skills = nodes(GradeSkillScript);
  values = node(PropertyRowsScript);
  boxFeed = node(Node);
  iconFeed = node(MaterialIconSimpleScript);
  feedCost = node(MaterialCostScript);
  autoBuy = node(AutoBuyScript);
  imageFull = node(Node);
  boxMask = node(Node);
  btnAuto = node(Button);

  protected abstract readonly face: RideFace;

  #auto!: AutoUpgrade;

  override onAwake(): void {
    const { ride, autoBuyKey } = this.face;
    // The only place that sets the caption and the mask, so the two can't disagree on whether a
    // run is on.
    const onChange = (isRunning: boolean) => {
      this.btnAuto.caption = LANG(isRunning ? 'common.stop' : 'common.autoshengjie');
      this.boxMask.visible = isRunning;
    };
    this.#auto = new AutoUpgrade(this, { fed: () => ride, autoBuy: () => this.autoBuy, onChange });
    // Called by hand once, because no run has started yet and the button needs its idle caption.
    onChange(false);
    this.autoBuy.keepAs(autoBuyKey);
    this.autoBuy.button = this.btnAuto;
    // A quick second tap must not count here: `tapUpgrade` toggles, so it would end the run that
    // the first tap had just begun.
    this.onFirstClick(this.btnAuto, this.tapUpgrade);
    this.onClick(this.btnShow, this.tapShow);
    this.onClick(this.btnSkins, () => LocationUtil.shared.showLocationView(this.face.skinsView));
    this.onClick(this.btnEquip, this.#openEquip);
  }

  override onEnable(): void {
    const { ride } = this.face;
    this.listen(ride, ride.events.skinShow, this.#draw);
    this.listen(ride, ride.events.skinActive, this.#draw);
    this.listen(ride, ride.events.upgrade, ({ data }) => this.#onUpgraded(data));
    listenToBag(this, this.#drawCost);
  }

  override onDisable(): void {
    // Without this a run could go on spending feed after the tab is closed.
    this.#auto.stop();
  }

  /** The ride is the player's and not a seat's; but who turns to a seat has turned away from the run. */
  override refreshGeneral(): void {
    this.#auto.stop();
    this.#draw();
  }

  protected override guideNodes() {
    // During a run the button means stop, so the guide gets no node for it and can't point the
    // player there.
    return { 0: this.btnShow, 1: this.#auto.isRunning ? undefined : this.btnAuto };
  }

  protected tapUpgrade(): void {
    this.#auto.toggle();
  }

  protected tapShow(): Promise<unknown> {
    return this.face.ride.showSkin(this.face.ride.grade.skin);
  }

  #draw(): void {
    // A hidden tab is drawn when it is shown, and loads nothing before.
    if (!this.node.visible) return;
    const { ride } = this.face;
    const { rules, grade, isFull } = ride;
    // A `skinShow` of 0 means that none was chosen, and the skin of the present grade stands in
    // for the figure and the name.
    const skinId = ride.skinShow || grade.skin;
    this.face.show(this.figure, skinId);
    this.labelSkinName.text = upright(rules.facts.skin(skinId)?.cfgData.name ?? '');
    this.imageGrade.skin = gradeTitle(ride.level);
    this.imageShown.visible = ride.skinShow > 0;
    this.btnShow.visible = !this.imageShown.visible;
    this.fontPower.value = rules.power(ride);
    for (const [index, skill] of rules.skillGrades.entries())
      this.skills[index].show(skill, ride.level, this.face.skillSource);

    const now = gradeProperties(rules.facts.grade, ride.level, ride.exp);
    this.values.showLines(
      BASE_KEYS.map(key => {
        // The sum for the whole grade, rounded up: 12.2 becomes +13. At the top there is no next
        // grade, so this value is shown as the present one.
        const aim = `+${Math.ceil(gradeSum(rules.facts.grade, ride.level, key, ['baseprop', 'prop', 'extraProp']))}`;
        return isFull ? { key, now: aim } : { key, now: `+${now[key]}`, next: aim };
      }),
    );
    // A full ride has no next amount to reach, so 0 is passed as the maximum and the bar reads
    // 'max'.
    this.bar.show(ride.exp, isFull ? 0 : grade.max, 'max');
    this.imageFull.visible = isFull;
    this.btnAuto.visible = this.boxFeed.visible = !isFull;
    // The icon depends on the grade alone, so it is set here and not in `#drawCost`, which runs on
    // changes of the bag.
    this.iconFeed.updataView(grade.cost[0]);
    this.#drawCost();
  }

  #drawCost(): void {
    const { grade, isFull } = this.face.ride;
    // Bag changes arrive for a hidden tab as well, and a full ride has nothing left to pay for.
    if (!this.node.visible || isFull) return;
    this.feedCost.updateMaterial(grade.cost[0]);
    this.#auto.showPrice();
  }

  #onUpgraded({ critRate, upgrade }: RideUpgrade): void {
    this.#draw();
    if (critRate > 1) void CritEffectUtil.showCritEffect(this.boxCrit, String(critRate));
    if (upgrade) {
      // Switched off and on again so that the effect starts anew even if it is still active from
      // the last grade.
      this.effectGrade.active = false;
      this.effectGrade.active = true;
    }
    // The answer to a feed can arrive after the tab was hidden; the run ends here instead of
    // sending another.
    if (!this.node.visible) this.#auto.stop();
  }

  #openEquip(): void {
    const { ride, equipView, equipClosed, gradeArg } = this.face;
    // Too low a grade gets a tip and no window. Otherwise the level goes in twice: for the mount
    // at grade 4 the arguments are mId 4 and sId 4.
    if (ride.level < FIRST_EQUIP_GRADE) Tips.shared.showTips(LANG(equipClosed));
    else LocationUtil.shared.showLocationView(equipView, { [gradeArg]: ride.level, sId: ride.level });
  }
}
