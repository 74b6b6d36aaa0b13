/*
 * Looks up a rule by its id when the popup opens and fills in title and text, or closes the popup
 * at once if the table has no such rule.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { Label, Node, node, RichText } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

export interface RuleTipsArgs {
  ruleId: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.CommonRuleTipsView]: RuleTipsArgs;
  }
}

/** Longer rules scroll; the line that this height cuts in half tells so. */
const MOST_HEIGHT = 740;

/** The rules of a feature. */
export class CommonRuleTipsScript extends ViewScriptBase<RuleTipsArgs> {
  labelTitle = node(Label);
  panelText = node(Node);
  richText = node(RichText);

  override onEnable(): void {
    const rule = ServiceCenter.cfgService.coreContainer.getRuleTipsDefine(this.args.ruleId)?.cfgData;
    if (!rule) {
      this.close();
      return;
    }
    // An empty title leaves the label with the text it already has.
    if (rule.title) this.labelTitle.text = rule.title;
    this.richText.text = rule.content;
    // Read after the text is set, since the height follows from it: 500 stays 500, 900 becomes
    // 740.
    this.panelText.height = Math.min(this.richText.height, MOST_HEIGHT);
  }
}
