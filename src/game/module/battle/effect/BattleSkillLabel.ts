import { Label, node } from '@/engine';
import { PooledLabel } from './PooledLabel';

/** The name of the skill that a fighter uses. */
export class BattleSkillLabel extends PooledLabel {
  labSkillName = node(Label);

  setText(text: string): void {
    this.labSkillName.text = text;
  }
}
