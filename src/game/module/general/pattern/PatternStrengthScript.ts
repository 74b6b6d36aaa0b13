/*
 * Strengthens the pattern given as the window's argument, either one level or automatically as far
 * as the materials go. A press checks the cost and sends the request; the service's strengthen
 * event then redraws the window, as do changes in the bag. The draw takes its figures from the
 * pattern itself, and a missing cost is its sign that the top level is reached.
 */
import { GameConst } from '@/core/const/GameConst';
import type { LocationIds } from '@/core/const/LocationIds';
import { PatternServiceEvents } from '@/core/events/equipment/PatternServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, nodes } from '@/engine';
import { verifyMaterialEnough } from '@/game/view/shortage';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { listenToBag } from '@/services/bag/listenToBag';
import { addsSecondPro, mainValue } from '@/services/pattern/patternRules';
import type { UserPattern } from '@/services/pattern/UserPattern';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PropertyRowsScript } from '../../kit/PropertyRowsScript';
import { playOnce } from '../../kit/playOnce';
import { nameColorOf } from '../../material/itemLooks';
import { MaterialCostScript } from '../../material/MaterialCostScript';
import { PatternItemScript } from './PatternItemScript';
import { secondLines, titleOf } from './patternLooks';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.General.PatternStrengthView]: UserPattern;
  }
}

/** Raises a pattern by one level, or as far as the bag allows. */
export class PatternStrengthScript extends ViewScriptBase<UserPattern> {
  cell = node(PatternItemScript);
  effectRaise = node(Node);
  labelName = node(Label);
  values = node(PropertyRowsScript);
  labelSeconds = node(Label);
  labelAddsSecond = node(Node);
  labelTip = node(Label);
  boxStep = node(Node);
  costs = nodes(MaterialCostScript, 2);
  costsOneKey = nodes(MaterialCostScript, 2);
  btnStrengthen = node(Node);
  btnOneKey = node(Node);
  imageFull = node(Node);

  override onEnable(): void {
    const { patternService } = ServiceCenter;
    this.onClick(this.btnStrengthen, this.#strengthen, false);
    this.onClick(this.btnOneKey, this.#strengthen, true);
    listenToBag(this, this.#draw);
    this.listen(patternService, PatternServiceEvents.PatternStreEvent, this.#draw);
    this.labelTip.text = LANG('pattern.strengtip', GameConst.zhanwen_secondPro_upgrade);
    this.#draw();
  }

  #draw(): void {
    const pattern = this.args;
    const { define, stre } = pattern;
    const cost = pattern.strengthenCost();
    const { key, value } = mainValue(define, stre);
    this.cell.show(pattern);
    this.labelName.text = titleOf(pattern);
    this.labelName.color = nameColorOf(define, true);
    // At the top level cost is undefined and so is next, which leaves no further value to show.
    // Below it the pair gives the gain: 100 now and 120 next make 20.
    this.values.showLines([{ key, now: value, next: cost && mainValue(define, stre + 1).value }]);
    // A pattern without second properties yields an empty string, which falls through to the text
    // for none.
    this.labelSeconds.text =
      secondLines(pattern)
        .map(line => line.name + line.now)
        .join('　') || LANG('common.wu');
    // The level asked about is the next one, because the label announces what the coming step
    // would add.
    this.labelAddsSecond.visible = addsSecondPro(stre + 1);
    this.boxStep.visible = cost !== undefined;
    this.imageFull.visible = cost === undefined;
    // The two loops fill the cells by position, so a cost may have at most two items. At the top
    // level the fallback list is empty and the cells keep their former contents.
    for (const [index, item] of cost?.entries() ?? []) this.costs[index].updateMaterial(item);
    for (const [index, item] of pattern.strengthenCost(true)?.entries() ?? [])
      this.costsOneKey[index].updateMaterial(item);
  }

  async #strengthen(isAuto: boolean): Promise<void> {
    const { uid } = this.args;
    const cost = this.args.strengthenCost(isAuto);
    // The check comes before the request: at the top level nothing happens, and when materials are
    // short the window for missing items opens and nothing is sent.
    if (!cost || !verifyMaterialEnough(cost)) return;
    // The effect waits for the answer and plays only on a truthy result.
    if (await this.whileEnabled(ServiceCenter.patternService.strePattern(uid, isAuto)))
      playOnce(this.effectRaise);
  }
}
