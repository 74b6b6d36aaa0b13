/*
 * Lays out the pet equipment page: four slots drawn around the pet, a tab bar, and a stack of
 * panels that the bar switches. The bar finds the stack by its id, and tabs and panels match by
 * position. The slot script runs once for each slot, the page script once for the whole.
 */
import { Box, Image, ink, PAGE_WIDTH, Page, piece, RedDot, RimText, TabBar, ViewStack } from '@content/kit';
import { PetJewelPanel } from '@content/prefab/equip/jewels';
import { Effect, EquipIcon } from '@content/prefab/equip/pieces';
import { PET_STAGE_HEIGHT, PetTopInfo } from '@content/prefab/pet/PetTopInfoPrefab';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { advancePanel, strengthenPanel, washPanel } from './equipPanels';

/**
 * Passed as funcId to the jewel tab alone; the other three tabs have no such condition.
 */
const JEWEL_FUNCTION = 3002015;
/**
 * Tied to the stage height, so the tab bar and the panels under it move together if the stage
 * grows.
 */
const TABS_TOP = PET_STAGE_HEIGHT + 8;

/** Helmet, necklace, armour and claws: where each lies, and its place among the red dots. */
const SLOTS = [
  [26, 92, 0],
  [530, 92, 2],
  [26, 262, 1],
  [530, 262, 3],
];

/**
 * The third number is added to both dot bases and differs from the array index: the second slot
 * has 2, giving 200133 and 200113, and the third has 1, giving 200132 and 200112. Reordering SLOTS
 * changes the order of the slots but keeps each dot with its piece.
 */
const slots = SLOTS.map(([x, y, dot]) => (
  <Box id="slots" at={[x, y, 100, 100]} script="game/module/pet/equip/PetEquipSlotScript">
    <EquipIcon id="slotIcon" side={100} />
    <Image id="imageChosen" skin={piece('frame-select')} size={[124, 124]} centered touch="none" />
    <RimText id="labelSlotLevel" fontSize={20} color={ink.heading} x={8} y={5} />
    <RimText id="labelSlotWear" fontSize={20} centerX={0} y={108} />
    <RedDot redId={200131 + dot} skin={piece('btn-add')} size={[40, 40]} right={-4} top={64} />
    <RedDot redId={200111 + dot} />
    <Effect id="effectStrike" file="qianghua" />
  </Box>
));

/**
 * Keep the stack's children in the order of the tabs.
 */
export const equipPage = (
  <Page script="game/module/pet/equip/PetEquipMainScript">
    <PetTopInfo>{slots}</PetTopInfo>
    <TabBar
      id="equipTabs"
      stack="equipPanels"
      trigger={GuideTrigger.TriggerPetEquipTabChange}
      tabs={[
        { caption: '强化', redId: 200115 },
        { caption: '进阶', redId: 200116 },
        { caption: '洗炼', redId: 200117 },
        { caption: '宝石', redId: 200118, funcId: JEWEL_FUNCTION },
      ]}
      width={PAGE_WIDTH}
      y={TABS_TOP}
    />
    <ViewStack id="equipPanels" at={[0, TABS_TOP + 72, PAGE_WIDTH, 448]}>
      {strengthenPanel}
      {advancePanel}
      {washPanel}
      <Page>
        <PetJewelPanel y={64} size={[PAGE_WIDTH, 378]} />
      </Page>
    </ViewStack>
  </Page>
);
