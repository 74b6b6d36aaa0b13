/*
 * Shows one jewel as a card, with its present and next property, a description and buttons to take
 * it off or upgrade it.
 */
import {
  CARD_TEXT_WIDTH,
  Card,
  DarkButton,
  Fact,
  GoldButton,
  HBox,
  PaperText,
  RedDot,
  Sheet,
} from '@content/kit';
import { JewelIcon } from '@content/prefab/equip/jewels';

/**
 * The red dot has the same id as the one in ForgeJewelUpgradeView, so both buttons follow one
 * state.
 */
export default (
  <Card
    id="ForgeJewelInfoView"
    script="game/module/forge/ForgeJewelInfoScript"
    picture={<JewelIcon side={112} />}
    facts={[<Fact id="labelNow" caption="当前属性：" />, <Fact id="labelNext" caption="下级属性：" />]}
  >
    <Sheet id="boxDes" width={CARD_TEXT_WIDTH}>
      <PaperText id="labelDes" width={CARD_TEXT_WIDTH - 48} leading={6} wrap />
    </Sheet>
    <HBox id="boxButtons" size={[CARD_TEXT_WIDTH, 70]} gap={44} justify="center">
      <DarkButton id="btnTakeOff" caption="卸下" />
      <GoldButton id="btnUpgrade" caption="升级">
        <RedDot redId={100135} right={0} top={-6} />
      </GoldButton>
    </HBox>
  </Card>
);
