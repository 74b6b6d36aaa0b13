/*
 * Shows a passive skill with its level and present effect, followed by the next level's effect and
 * condition or the note that it is at full level.
 */
import {
  Card,
  Fact,
  Heading,
  ink,
  Markup,
  SkillIcon,
  Text,
  VBox,
  CARD_TEXT_WIDTH as width,
} from '@content/kit';

/**
 * boxNext holds all that concerns the next level, its heading included, so hiding that one box
 * removes the whole block.
 */
export default (
  <Card
    id="GeneralFabaoSkillView"
    script="game/module/fabao/GeneralFabaoSkillScript"
    picture={<SkillIcon size={[104, 104]} centered />}
    facts={[<Fact id="labelLevel" caption="等级：" />, <Text text="类型：被动" color={ink.quietOnLacquer} />]}
  >
    <Heading text="技能效果" width={width} />
    <Markup id="textNow" width={width} />
    <VBox id="boxNext" width={width} gap={12}>
      <Heading text="下级效果" width={width} />
      <Markup id="textNext" width={width} color={ink.goodOnLacquer} />
      <Text id="labelConditionTitle" fontSize={22} bold color={ink.heading} />
      <Text id="labelCondition" width={width} wrap />
    </VBox>
    <Text id="labelFull" text="已满级" width={width} align="center" bold color={ink.heading} />
  </Card>
);
