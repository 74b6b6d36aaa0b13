import { Script } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';

/** Shows a feature's rules when its node is tapped. */
export class RuleButtonScript extends Script {
  /** A window whose tabs have different rules changes it. */
  ruleId = 0;

  override onAwake(): void {
    this.onClick(this.node, () => CommonViewUtil.showRuleTipsView(this.ruleId));
  }
}
