/*
 * Describes a skill without its level; below the text a row with two labels states a limit, the
 * second in the colour for bad news.
 */
import { HBox, ink, Markup, Text } from '@content/kit';
import { SKILL_TEXT, SkillCard } from './skillCard';

export default (
  <SkillCard
    ids={{ icon: 'imgIcon', name: 'labSkillName', kind: 'labSkillType' }}
    script="game/module/common/CommonSkillLookUp2Script"
  >
    <Markup id="htmlDivDes" {...SKILL_TEXT} />
    <HBox id="boxLimit" height={44} gap={4} align="end">
      <Text id="labLimit" bold />
      <Text id="labLimitDes" color={ink.badOnLacquer} bold />
    </HBox>
  </SkillCard>
);
