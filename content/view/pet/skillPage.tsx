/*
 * Lays out the skill learning page: the row of the pet's skill slots on top, a paged shelf of
 * books at the lower left, and the chosen book with its chance and the study button at the right.
 * The page script oversees the whole, the shelf has a pager script and each book page a script of
 * its own.
 */
import {
  Box,
  GoldButton,
  HBox,
  Heading,
  ink,
  Lacquer,
  Note,
  Page,
  Panel,
  Paper,
  PaperText,
  RedDot,
  RuleButton,
  Text,
} from '@content/kit';
import { PetBook, PetSkillSlot } from '@content/prefab/pet/PetSkillBoxPrefab';
import { Arrow, PetTopInfo } from '@content/prefab/pet/PetTopInfoPrefab';
import { PET_SKILL_SLOTS, PetRule } from '@/core/const/lineup/pet';

/**
 * The distance from one slot to the next, gap included.
 */
const SLOT = 104;
/**
 * The step between books, used both for the grid and for the size of the shelf, so pages and shelf
 * keep the same width of 318.
 */
const BOOK = 106;

/**
 * Nine cells fill three rows of three, left to right. Cell 5 has column 2 and row 1, so it lies at
 * 7 + 212 = 219 and 7 + 106 = 113.
 */
const bookPage = (
  <Box id="pages" size={[3 * BOOK, 3 * BOOK]} script="game/module/pet/PetSkillPagePrefabScript">
    {Array.from({ length: 9 }, (_, cell) => (
      <PetBook id="cells" at={[7 + BOOK * (cell % 3), 7 + BOOK * Math.floor(cell / 3)]} />
    ))}
  </Box>
);

/**
 * The slot strip is 104 for each slot plus 12: five slots make 532, just the width of the panel,
 * and more make it overflow sideways. The three book pages are given no position, so they start on
 * the same spot, and boxDots starts empty.
 */
export const skillPage = (
  <Page script="game/module/pet/PetSkillViewScript">
    <PetTopInfo arrows>
      <RuleButton ruleId={PetRule.Skills} at={[600, 60]} />
    </PetTopInfo>
    <Lacquer at={[0, 498, 656, 124]}>
      <Panel id="slotRow" axis="horizontal" at={[62, 2, 532, 120]}>
        <Box size={[PET_SKILL_SLOTS * SLOT + 12, 120]}>
          {Array.from({ length: PET_SKILL_SLOTS }, (_, slot) => (
            <PetSkillSlot id="slots" at={[10 + slot * SLOT, 16]} />
          ))}
        </Box>
      </Panel>
      <Arrow id="btnRowStart" to="left" at={[34, 62]} />
      <Arrow id="btnRowEnd" to="right" at={[622, 62]} />
    </Lacquer>
    <Heading text="技能书" at={[12, 630]} width={632} />
    <Lacquer at={[0, 668, 334, 352]}>
      <Box
        id="shelf"
        at={[8, 6, 3 * BOOK, 3 * BOOK]}
        clip
        touch="catch"
        script="game/module/pet/BookPagerScript"
      >
        <Box id="boxPages" size={[0, 0]}>
          {[bookPage, bookPage, bookPage]}
        </Box>
      </Box>
      <HBox id="boxDots" left={0} right={0} bottom={9} height={20} gap={8} justify="center" />
    </Lacquer>
    <Paper at={[342, 668, 314, 196]}>
      <Box id="boxChosen" inset={0}>
        <PetBook id="chosenBook" at={[16, 52]} />
        <PaperText id="labelChosen" fontSize={20} at={[120, 14, 180, 168]} valign="middle" leading={6} wrap />
      </Box>
    </Paper>
    <Text
      id="labelChance"
      fontSize={22}
      color={ink.heading}
      at={[342, 868, 314, 32]}
      align="center"
      valign="middle"
    />
    <GoldButton id="btnStudy" plate="l" caption="学习" at={[367, 904]}>
      <RedDot redId={200106} right={8} top={-2} />
    </GoldButton>
    <Note text="学习消耗一本技能书" fontSize={18} at={[342, 996, 314, 24]} align="center" />
  </Page>
);
