/*
 * Shows one talent on a card: progress, cooldown and rage beside the icon, then the effects by
 * level, then what an upgrade needs. GeneralTalentItemInfo fills the ids.
 */
import {
  Box,
  CARD_TEXT_WIDTH,
  Card,
  GoldButton,
  HBox,
  Heading,
  Image,
  ink,
  Markup,
  SkillIcon,
  Text,
  VBox,
} from '@content/kit';

/**
 * One condition on a single line: the markup does not wrap, because the row is fixed at 34 high
 * and a second line would not fit.
 */
const Need = ({ caption, id, boxId }: { caption: string; id: string; boxId?: string }) => (
  <HBox id={boxId} size={[CARD_TEXT_WIDTH, 34]} gap={16} align="center">
    <Text text={caption} color={ink.quietOnLacquer} />
    <Markup id={id} wrap={false} />
  </HBox>
);

/**
 * Conditions and button share `boxNeeds`, so hiding that box removes them together; `boxFull`
 * stands apart with the full-level picture. The box of 86 around the button keeps space above it
 * within the column.
 */
export default (
  <Card
    id="GeneralTalentInfo"
    script="game/module/general/talent/GeneralTalentItemInfo"
    closable
    picture={<SkillIcon size={[104, 104]} centered />}
    facts={[
      <Text id="labelProgress" color={ink.heading} bold />,
      <HBox gap={20}>
        <Text id="labelCooldown" fontSize={22} />
        <Text id="labelRage" fontSize={22} />
      </HBox>,
    ]}
  >
    <Text id="labelDes" width={CARD_TEXT_WIDTH} wrap />
    <Heading text="各级效果" width={CARD_TEXT_WIDTH} />
    <Markup id="textLevels" width={CARD_TEXT_WIDTH} fontSize={22} leading={10} />
    <VBox id="boxNeeds" width={CARD_TEXT_WIDTH} gap={6}>
      <Heading text="升级条件" width={CARD_TEXT_WIDTH} />
      <Need caption="前置天赋" id="textPre" />
      <Need caption="角色等级" id="textLevel" />
      <Need caption="天赋晶石" id="textPoints" />
      <Box size={[CARD_TEXT_WIDTH, 86]}>
        <GoldButton id="btnUpgrade" caption="升 级" width={220} centerX={0} bottom={0} />
      </Box>
    </VBox>
    <Box id="boxFull" size={[CARD_TEXT_WIDTH, 76]}>
      <Image skin="atlas/general/tb_manji.png" centered />
    </Box>
  </Card>
);
