/*
 * Fills one block of the suit popup: a heading with the skill's name, the suit level with a tally
 * of the counted parts, the part names and one effect line per suit. Whoever places the block must
 * set `suits` before calling `show`, which asks the `PartSet` for the rest. The flag `next` is
 * handed on to the set, so the same block can tell of the present level or of the next one.
 */
import { BASE_KEYS } from '@/config/rows/properties';
import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Label, node, nodes, Script } from '@/engine';
import { type PartSet, TOP_GRADE } from '@/services/partset/PartSet';
import { ServiceCenter } from '@/services/ServiceCenter';
import { levelText } from './SetStripScript';

/** By suit, from 1. */
const PREFIXES = [
  'general.lingxiao.twosuit',
  'general.lingxiao.twosuit',
  'general.lingxiao.foursuit',
  'general.lingxiao.sixsuit',
];

const skillOf = (id: number | undefined) =>
  ServiceCenter.cfgService.battleContainer.getSkillDefine(id)?.cfgData;

/** The suits that share their parts: which pieces count, and what each suit gives. */
export class SuitBlockScript extends Script {
  labelSuit = node(Label);
  labelCount = node(Label);
  labelPart = nodes(Label);
  labelEffect = nodes(Label);

  /** The last one has the skill that names the block. */
  suits: number[] = [];

  show(set: PartSet, next: boolean): void {
    // `suits` must not be empty here: its last entry decides the parts, the level and the heading
    // of the whole block.
    const last = this.suits.at(-1)!;
    const [parts, counted] = [set.suitParts(last), set.countedParts(last, next)];
    const light = (label: Label, isLit: boolean) => {
      label.color = isLit ? onPaper.good : onPaper.quiet;
    };
    this.labelSuit.text = LANG(
      'general.lingxiao.suitactive',
      skillOf(set.suitEffect(last, next).skill)!.name,
    );
    this.labelCount.text = `${levelText(set.suitLevel(last, next))}（${counted.length}/${parts.length}）`;
    for (const [index, part] of parts.entries()) light(this.labelPart[index], counted.includes(part));
    for (const [index, suit] of this.suits.entries()) {
      // A suit that is complete now and already stands at `TOP_GRADE` has no next effect to
      // describe, so these two questions are put to the set without `next`.
      const isAtTop = next && set.isSuitComplete(suit) && set.suitLevel(suit) === TOP_GRADE;
      // Suits count from 1, so suit 3 takes `PREFIXES[2]`.
      this.labelEffect[index].text =
        LANG(PREFIXES[suit - 1]) +
        (isAtTop ? LANG('common.maxlevel') : effectText(set.suitEffect(suit, next)));
      light(this.labelEffect[index], set.isSuitComplete(suit, next));
    }
  }
}

/**
 * A skill's description wins over the property list, which is the fallback. Properties that are
 * zero or absent are left out; the others read like `攻击+7054 防御+3527`.
 */
function effectText(effect: ReturnType<PartSet['suitEffect']>): string {
  const values = BASE_KEYS.filter(key => effect[key]).map(key => `${LANG(key)}+${effect[key]}`);
  return skillOf(effect.skill)?.des ?? values.join(' ');
}
