/*
 * Lists the spirits and draws the chosen one from the player's record. #fill orders the heads and
 * restores the choice, #choose switches to a spirit, and #draw paints the page for it. Events of
 * the spirit service and changes of the bag lead back into these, so a press has no need to draw
 * its own result. The upgrade run works on whichever spirit is chosen, and is therefore stopped
 * before the choice changes and when the page is left.
 */
import { gradeTitle } from '@/config/rows/paths';
import { BASE_KEYS, LINEUP_FACTOR, type Properties } from '@/config/rows/properties';
import type { SpiritDefine } from '@/config/rows/spirit';
import { SkillShowSource } from '@/core/const/views';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { SpiritServiceEvents } from '@/core/events/lineup/SpiritServiceEvents';
import { LANG } from '@/core/text/LANG';
import { upright } from '@/core/text/upright';
import { Button, Digits, Image, Label, Node, node, nodes, Script } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { showPart } from '@/game/avatar/showPart';
import { CritEffectUtil } from '@/game/view/CritEffectUtil';
import { showPropLackPanel } from '@/game/view/shortage';
import { listenToBag } from '@/services/bag/listenToBag';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { spiritGrade, spiritProperties, spiritSkills } from '@/services/spirit/growth';
import { ActivationCostScript } from '../attire/ActivationCostScript';
import { AutoBuyScript } from '../kit/AutoBuyScript';
import { AutoUpgrade, type Fed } from '../kit/AutoUpgrade';
import { GradeSkillScript } from '../kit/GradeSkillScript';
import { PropertyRowsScript } from '../kit/PropertyRowsScript';
import { MaterialCostScript } from '../material/MaterialCostScript';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';
import { SpiritHeadItem } from './SpiritHeadItem';

const spirits = () => ServiceCenter.spiritService;

/** All spirits, and the chosen one on its stage: to be activated, raised, or at its top. */
export class SpiritShengJieView extends Script {
  heads = node(CustomListScript<SpiritDefine>);
  model = node(MovieClipScript);
  imageGrade = node(Image);
  labelName = node(Label);
  fontPower = node(Digits);
  btnPutOn = node(Node);
  imagePutOn = node(Image);
  labelPutOn = node(Label);
  boxProgress = node(Node);
  bar = node(CustomProgressBar);
  boxCrit = node(Node);
  skills = nodes(GradeSkillScript);
  values = node(PropertyRowsScript);
  pageUpgrade = node(Node);
  iconSweet = node(MaterialIconSimpleScript);
  sweetCost = node(MaterialCostScript);
  btnUpgrade = node(Button);
  imageCanUpgrade = node(Node);
  autoBuy = node(AutoBuyScript);
  pageActivate = node(Node);
  iconUnlock = node(MaterialIconSimpleScript);
  activation = node(ActivationCostScript);
  btnActivate = node(Node);
  imageCanActivate = node(Node);
  pageFull = node(Node);

  /**
   * Unset until the first #fill. From then on it is a row of the list itself, which #fill and
   * #onActivated find again by identity.
   */
  #chosen!: SpiritDefine;

  /**
   * The run gets functions instead of values, so that it can read the record and the tick of the
   * moment and not those of its start.
   */
  readonly run = new AutoUpgrade(this, {
    fed: () => this.#fed,
    autoBuy: () => this.autoBuy,
    asksOnce: true,
    onChange: isRunning => {
      this.btnUpgrade.caption = LANG(isRunning ? 'common.stop' : 'common.autoshengjie');
      // The mark depends on the run as well, so it has to change together with the caption.
      this.#drawMark();
    },
  });

  /** From a spirit that the player lacks, and that has none of the buttons: the head of one that he has. */
  get wayBack(): Node | undefined {
    // #draw shows this button exactly for the spirits that are owned, so its visibility answers
    // that question here.
    if (this.btnPutOn.visible) return undefined;
    const owned = this.heads.getDataSource().findIndex(({ id }) => spirits().getSpiritInfoById(id));
    return this.heads.getItemByIndex(owned);
  }

  override onEnable(): void {
    this.autoBuy.button = this.btnUpgrade;
    this.onFirstClick(this.btnUpgrade, this.#pressUpgrade);
    this.onFirstClick(this.btnPutOn, this.#pressPutOn);
    this.onClick(this.btnActivate, () => spirits().spiritActivate(this.#chosen.id));
    // The event carries the critical rate of the step, which #onUpgraded needs for its effect.
    this.listen(spirits(), SpiritServiceEvents.SpiritUpGrade, ({ data }) => this.#onUpgraded(data));
    this.listen(spirits(), SpiritServiceEvents.SpiritActivate, this.#onActivated);
    // Putting on or taking off changes the order of the heads, so a mere redraw would not do.
    this.listen(spirits(), SpiritServiceEvents.SpiritPutOn, this.#fill);
    this.listen(spirits(), SpiritServiceEvents.SpiritTakeOff, this.#fill);
    listenToBag(this, this.#redraw);
    this.heads.setSelectHandler((_, spirit) => this.#choose(spirit));
    this.#fill();
  }

  override onDisable(): void {
    // The run spends materials and must not outlive the page.
    this.run.stop();
  }

  /** The worn spirit stands first. */
  #fill(): void {
    // The worn spirit counts 1 and the others 0. The sort is stable, so the rest keep their order:
    // with 3 worn, 1, 2, 3 becomes 3, 1, 2.
    const isWorn = ({ id }: SpiritDefine) => Number(id === spirits().getPutOnSpirit());
    const rows = ServiceCenter.cfgService.spiritContainer.spiritMap
      .values()
      .toSorted((a, b) => isWorn(b) - isWorn(a));
    // At first nothing is chosen and indexOf gives -1, which becomes 0, the worn spirit if there
    // is one. Later the choice is kept even though its place has changed.
    const index = Math.max(0, rows.indexOf(this.#chosen));
    this.heads.setParam(rows);
    this.heads.scrollToItemMiddle(index, 2);
    this.heads.selectItem(index, false);
    // Called directly, so the page is drawn whether or not the selection above reports back.
    this.#choose(rows[index]);
  }

  #choose(spirit: SpiritDefine): void {
    // #fill chooses the same spirit again after a change of what is worn, and that must not break
    // off its run.
    if (spirit !== this.#chosen) this.run.stop();
    this.#chosen = spirit;
    showPart(this.model, spirit.showAvatar);
    this.labelName.text = upright(spirit.cfgData.name);
    this.#draw();
  }

  /**
   * For changes that leave the order alone. The heads show grades and red marks too, so they are
   * updated with the page.
   */
  #redraw(): void {
    this.heads.updateItems();
    this.#draw();
  }

  #draw(): void {
    const tables = ServiceCenter.cfgService;
    const { id, unlock } = this.#chosen;
    const owned = spirits().getSpiritInfoById(id);
    // A spirit that the player lacks is drawn like one of grade 1 with no exp and no power.
    const { grade = 1, exp = 0, power = 0 } = owned ?? {};
    const { max, cost } = spiritGrade(tables, id, grade)!;
    // The last grade has no exp to fill, so a max of 0 marks the top.
    const isFull = max === 0;
    const isWorn = spirits().getPutOnSpirit() === id;
    this.imageGrade.skin = owned && gradeTitle(grade);
    this.fontPower.value = LINEUP_FACTOR * power;
    this.btnPutOn.visible = !!owned;
    this.imagePutOn.skin = isWorn ? 'atlas/spirit/medal-rest.png' : 'atlas/spirit/medal-go.png';
    this.labelPutOn.text = LANG(isWorn ? 'spirit.takeOff' : 'spirit.putOn');
    // The page needs at least as many skill nodes as the spirit has skills.
    for (const [index, skill] of spiritSkills(tables, id).entries())
      this.skills[index].show(skill, grade, SkillShowSource.Sprite);

    // Without the spirit there are no values yet, so the lines start from +0.
    const now: Properties = owned ? spiritProperties(tables, owned) : {};
    // Reckoned with no exp, as a new grade begins at 0. In the tests a line reads +349 and +697 at
    // grade 1, and +697 is the present value once grade 2 is reached.
    const next = spiritProperties(tables, { id, grade: grade + 1, exp: 0 });
    this.values.showLines(
      BASE_KEYS.map(key => ({ key, now: `+${now[key] ?? 0}`, next: isFull ? undefined : `+${next[key]}` })),
    );
    this.boxProgress.visible = !isFull;
    this.bar.show(exp, max);

    this.pageFull.visible = isFull;
    // A spirit that is neither owned nor has an unlock cost gets neither this page nor the one for
    // activation.
    this.pageUpgrade.visible = !!owned && !isFull;
    this.iconSweet.updataView(cost[0]);
    this.sweetCost.updateMaterial(cost[0]);
    // Held back for a spirit that is not owned, because #fed would find no record of it.
    if (this.pageUpgrade.visible) this.run.showPrice();
    this.#drawMark();
    this.pageActivate.visible = !owned && !!unlock;
    // What follows fills the activation page alone, and it cannot do without an unlock cost.
    if (owned || !unlock) return;
    this.iconUnlock.updataView(unlock[0]);
    this.activation.show(unlock[0], showPropLackPanel);
    this.imageCanActivate.visible = spirits().checkActivate(id);
  }

  #drawMark(): void {
    // During a run the button means stop, so the mark that invites a press is hidden.
    this.imageCanUpgrade.visible = !this.run.isRunning && spirits().checkUpGrade(this.#chosen.id);
  }

  /**
   * Valid only while the chosen spirit is owned, since its record is taken for granted.
   */
  get #fed(): Fed {
    const { id, grade, exp } = spirits().getSpiritInfoById(this.#chosen.id)!;
    return {
      grade: spiritGrade(ServiceCenter.cfgService, id, grade)!,
      exp,
      isFeeding: spirits().isFeeding(id),
      // Bound to the id read above, so the request goes to the spirit whose grade and exp stand
      // beside it.
      upGrade: isBuy => spirits().spiritUpgrade(id, isBuy),
    };
  }

  #pressUpgrade(): void {
    this.run.toggle();
    // The guide hears of each press, including one that stops the run.
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerSpriteShenJieClick);
  }

  #pressPutOn(): Promise<unknown> {
    const { id } = this.#chosen;
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerSpriteChuZhanClick);
    // Nothing is drawn here; the put-on and take-off events refill the list.
    return spirits().getPutOnSpirit() === id ? spirits().spiritTakeOff() : spirits().spiritPutOn(id);
  }

  #onUpgraded(critRate: number): void {
    // A rate of 1 is an ordinary step. The effect is not waited for, so the new values appear at
    // once.
    if (critRate > 1) void CritEffectUtil.showCritEffect(this.boxCrit, String(critRate));
    this.#redraw();
  }

  #onActivated(): void {
    // Comes first, so that the head has lost its darkness before it flashes.
    this.#redraw();
    // The place is looked up in the list's own order, where the worn spirit stands first. If no
    // head node is found there, the flash is left out.
    this.heads
      .getItemByIndex(this.heads.getDataSource().indexOf(this.#chosen))
      ?.getComponent(SpiritHeadItem)
      ?.playEffect();
  }
}
