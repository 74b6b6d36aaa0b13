/*
 * Lays out the card of a spirit's skill.
 */
import { CARD_TEXT_WIDTH, Card, HBox, Heading, Markup, SkillIcon, Text } from '@content/kit';

/**
 * State and condition share a row box, so the condition starts where the state ends.
 */
export default (
  <Card
    script="game/module/spirit/SpiritSkillInfoView"
    picture={<SkillIcon size={[112, 112]} />}
    facts={<Text text="类型: 精灵技能" />}
  >
    <Heading text="技能效果" width={CARD_TEXT_WIDTH} />
    <Markup id="htmlDes" width={CARD_TEXT_WIDTH} />
    <HBox gap={4}>
      <Text id="labelState" />
      <Text id="labelCondition" />
    </HBox>
  </Card>
);
