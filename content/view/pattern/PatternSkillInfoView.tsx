/*
 * Shows the skill of a suit with its stars and two tiers of effect. Both tier texts share the id
 * `labelTier`, so their order tells them apart.
 */
import { CARD_TEXT_WIDTH, Card, Fact, Heading, SkillIcon, Text } from '@content/kit';

export default (
  <Card
    id="PatternSkillInfoView"
    script="game/module/general/pattern/PatternSkillInfoScript"
    picture={<SkillIcon size={[104, 104]} centered />}
    facts={<Fact id="labelStars" caption="套装星数：" />}
  >
    <Heading text="技能效果" width={CARD_TEXT_WIDTH} />
    {[0, 1].map(() => (
      <Text id="labelTier" width={CARD_TEXT_WIDTH} leading={6} wrap />
    ))}
  </Card>
);
