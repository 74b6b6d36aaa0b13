/*
 * Lays out one skill's card, with its level shown and its effect as plain text.
 */
import { Text } from '@content/kit';
import { SKILL_TEXT, SkillCard } from './skillCard';

export default (
  <SkillCard
    ids={{ icon: 'icon', name: 'nameNode', kind: 'typeLabel' }}
    withLevel
    script="game/module/common/CommonSkillLookUpScript"
  >
    <Text id="labelDes" {...SKILL_TEXT} />
  </SkillCard>
);
