/*
 * Shows a brief card for a piece of equipment: level and score as the facts of `Tooltip`, and its
 * base properties on a sheet below.
 */
import { CARD_TEXT_WIDTH, Fact, Heading, Nested, Sheet } from '@content/kit';
import PropertyLines from '../../prefab/equip/EquipPropertyItem';
import { Tooltip } from './tooltip';

export default (
  <Tooltip
    facts={[<Fact id="labelLevel" caption="等级：" />, <Fact id="labelScore" caption="评分：" />]}
    script="game/module/material/MaterialEquipSimpleInfoScript"
  >
    <Heading text="基础属性" width={CARD_TEXT_WIDTH} />
    <Sheet width={CARD_TEXT_WIDTH}>
      <Nested of={PropertyLines} id="boxProperty" />
    </Sheet>
  </Tooltip>
);
