/*
 * Shows one owned pattern and offers to wear it, take it off or strengthen it. The first two go
 * through a PatternWearer rebuilt from the opening arguments, the third opens the strengthening
 * window with the same pattern. The services' change and strengthen events bring the outcome back
 * through one draw, which reads the pattern as it stands at that moment.
 */
import { propertyText } from '@/config/rows/properties';
import { LocationIds } from '@/core/const/LocationIds';
import { PatternServiceEvents as Events } from '@/core/events/equipment/PatternServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { mainValue, SUIT_TIERS } from '@/services/pattern/patternRules';
import type { UserPattern } from '@/services/pattern/UserPattern';
import { ServiceCenter } from '@/services/ServiceCenter';
import { nameColorOf } from '../../material/itemLooks';
import { PatternItemScript } from './PatternItemScript';
import { PatternWearer, type UserOrPet } from './PatternWearer';
import { secondLines, suitSkills, titleOf } from './patternLooks';

export interface PatternInfoArgs {
  data: UserPattern;
  from: UserOrPet;
  seat?: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.General.PatternInfoView]: PatternInfoArgs;
  }
}

/** The card of an owned pattern. */
export class PatternInfoScript extends ViewScriptBase<PatternInfoArgs> {
  cell = node(PatternItemScript);
  imageHead = node(Image);
  labelName = node(Label);
  labelMain = node(Label);
  boxSeconds = node(Node);
  labelSeconds = node(Label);
  labelSuit = node(Label);
  btnPutOn = node(Node);
  btnTakeOff = node(Node);
  btnStrengthen = node(Node);

  override onEnable(): void {
    const { battleListService, petService, patternService } = ServiceCenter;
    const { data } = this.args;
    this.onClick(this.btnPutOn, () => this.#wearer.putOn(data.uid));
    this.onClick(this.btnTakeOff, () => this.#wearer.takeOff(data.uid));
    this.onClick(this.btnStrengthen, () =>
      LocationUtil.shared.showLocationView(LocationIds.General.PatternStrengthView, data),
    );
    // Seats and pets announce their changes through different services, so both are heard,
    // whichever wearer the card was opened for.
    for (const wearers of [battleListService, petService])
      this.listen(wearers, Events.PatternChangeEvent, this.#draw);
    this.listen(patternService, Events.PatternStreEvent, this.#draw);
    this.#draw();
  }

  protected override guideNodes() {
    return { 0: this.btnPutOn };
  }

  get #wearer(): PatternWearer {
    return new PatternWearer(this.args.from, this.args.seat);
  }

  #draw(): void {
    const { data } = this.args;
    // Level 0 gives the base value: a pattern at +5 still shows its unraised figure here, and the
    // level appears in the title.
    const { key, value } = mainValue(data.define, 0);
    const { name, des } = suitSkills(data.define.cfgData.suit)[0].cfgData;
    this.cell.show(data);
    this.imageHead.skin = `atlas/common/card-head-${data.define.cfgData.qual}.png`;
    this.labelName.text = titleOf(data);
    this.labelName.color = nameColorOf(data.define, true);
    this.labelMain.text = `${LANG(key)}+${propertyText(key, value)}`;
    this.boxSeconds.visible = data.secondPros.length > 0;
    this.labelSeconds.text = secondLines(data)
      .map(line => line.name + line.now)
      .join('\n');
    this.labelSuit.text = `${name}(${SUIT_TIERS[0]}):${des}`;
    // The comparison is by object identity. The worn list comes out of patternService, so data has
    // to be the very instance held there; a copy would count as not worn and bring up the wrong
    // button.
    this.btnTakeOff.visible = this.#wearer.worn.includes(data);
    this.btnPutOn.visible = !this.btnTakeOff.visible;
  }
}
