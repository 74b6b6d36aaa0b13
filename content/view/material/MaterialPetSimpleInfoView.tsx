/*
 * Shows a brief card for a pet: its model and power above, its properties and inborn skill below.
 * The values are left to the script.
 */
import {
  Box,
  CARD_TEXT_WIDTH,
  Fact,
  IconButton,
  Image,
  Model,
  Nested,
  Paper,
  PaperText,
  Power,
  piece,
  VBox,
} from '@content/kit';
import { BASE_AND_SPEED_KEYS } from '@/config/rows/properties';
import PropertyItem from '../../prefab/common/PropertyItem';
import { Tooltip } from './tooltip';

/**
 * The keys are used only for their number, one `properties` row for each. The lower box fits four
 * rows: 16 + 4 * 44 + 3 * 5 + 16 = 223, so each further key needs 49 more in height.
 */
export default (
  <Tooltip
    facts={<Fact id="labelScore" caption="评分：" />}
    script="game/module/material/MaterialPetSimpleInfoScript"
  >
    <Box size={[CARD_TEXT_WIDTH, 350]}>
      <Image skin={piece('fx-glow')} size={[380, 320]} centerX={0} y={0} alpha={0.6} />
      <Model at={[CARD_TEXT_WIDTH / 2, 286]} />
      <Power left={0} right={0} bottom={0} />
    </Box>
    <Box size={[CARD_TEXT_WIDTH, 223]}>
      <Paper inset={0} />
      <VBox at={[18, 16]} gap={5}>
        {BASE_AND_SPEED_KEYS.map(() => (
          <Nested of={PropertyItem} id="properties" size={[320, 44]} />
        ))}
      </VBox>
      <Image skin={piece('pic_jineng')} at={[366, 42]} />
      <IconButton id="imageSkill" at={[418, 94, 88, 88]} />
      <PaperText text="天生技能" fontSize={22} bold at={[358, 156, 120, 30]} align="center" />
    </Box>
  </Tooltip>
);
