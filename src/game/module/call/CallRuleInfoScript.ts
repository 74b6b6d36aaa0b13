/*
 * Shows the rule text and the percentages of both summon kinds, read from the config each time the
 * window is enabled.
 */
import { CallKind } from '@/core/const/lineup/call';
import { Label, node, nodes, RichText } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

const RULE = 1018;

/** The rules of summoning, and the odds of both kinds. */
export class CallRuleInfoScript extends ViewScriptBase {
  richText = node(RichText);
  labelsFriendly = nodes(Label, 5);
  labelsSenior = nodes(Label, 5);

  override onEnable(): void {
    // A missing rule entry leaves the text empty.
    this.richText.text =
      ServiceCenter.cfgService.coreContainer.getRuleTipsDefine(RULE)?.cfgData.content ?? '';
    showOdds(this.labelsFriendly, CallKind.Friendly);
    showOdds(this.labelsSenior, CallKind.Senior);
  }
}

function showOdds(labels: readonly Label[], kind: CallKind): void {
  const { prob } = ServiceCenter.cfgService.activityContainer.getCallDefine(kind)!.cfgData;
  // Label n takes entry n of prob, so the labels must stand in the order of the config, and prob
  // needs an entry for each of them.
  for (const [index, label] of labels.entries()) label.text = `${prob[index]}%`;
}
