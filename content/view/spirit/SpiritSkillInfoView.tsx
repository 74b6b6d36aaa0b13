import { CARD_TEXT_WIDTH, Card, HBox, Markup, SkillIcon, Text } from '@content/kit';

export default (
  <Card
    script="game/module/spirit/SpiritSkillInfoView"
    picture={<SkillIcon size={[112, 112]} />}
    facts={<Text text="类型: 精灵技能" />}
  >
    <Markup id="htmlDes" width={CARD_TEXT_WIDTH} />
    <HBox gap={4}>
      <Text id="labelState" />
      <Text id="labelCondition" />
    </HBox>
  </Card>
);
