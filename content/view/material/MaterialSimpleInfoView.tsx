import { CARD_TEXT_WIDTH, Fact, Heading, ink, Text, VBox } from '@content/kit';
import { Tooltip } from './tooltip';

const PARAGRAPH = { width: CARD_TEXT_WIDTH, wrap: true, leading: 8 };

export default (
  <Tooltip
    facts={<Fact id="labelCount" caption="拥有:" boxId="boxOwned" />}
    script="game/module/material/MaterialSimpleInfoScript"
  >
    <Heading text="物品描述" width={CARD_TEXT_WIDTH} />
    <Text id="labelDes" {...PARAGRAPH} />
    <VBox id="boxSources" gap={12}>
      <Heading text="获得途径" width={CARD_TEXT_WIDTH} />
      <Text id="labelSources" color={ink.quietOnLacquer} {...PARAGRAPH} />
    </VBox>
  </Tooltip>
);
