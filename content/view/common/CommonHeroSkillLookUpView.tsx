/*
 * Describes a hero's skill together with its level; under the text an empty column waits for the
 * steps made from the `SkillStep` prefab.
 */
import { Markup, prefab, Script, VBox } from '@content/kit';
import { SKILL_TEXT, SkillCard } from './skillCard';

export default (
  <SkillCard
    ids={{ icon: 'imgIcon', name: 'labelName', kind: 'labelType' }}
    withLevel
    scripts={
      <Script
        of="game/module/common/CommonHeroSkillLookUpScript"
        stepPrefab={prefab('prefab/common/SkillStep')}
      />
    }
  >
    <Markup id="desHtml" {...SKILL_TEXT} />
    <VBox id="boxNest" gap={12} />
  </SkillCard>
);
