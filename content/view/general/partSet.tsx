/** The windows of the lingxiao and the leiming set. */
import {
  Box,
  DarkButton,
  footOf,
  Glass,
  GrowingPopup,
  HBox,
  Heading,
  Image,
  ink,
  MedalButton,
  Nested,
  PAGE_WIDTH,
  Page,
  PaperText,
  piece,
  RedDot,
  RimText,
  Script,
  Sheet,
  SkillIcon,
  Stage,
  Stars,
  TabWindow,
  Text,
  VBox,
} from '@content/kit';
import Figure from '@content/prefab/common/CommonPlayerShowPrefab';
import { Effect } from '@content/prefab/equip/pieces';
import { HEADS_HEIGHT, HeroHeadList } from '@content/prefab/general/HeroHeadList';
import { PartCell, partPlaces, StepSheet } from '@content/prefab/general/partCells';
import { range } from '@content/table/amounts';
import { SEAT_PARTS, SUIT_PARTS } from '@content/table/equipment/equipParts';
import type { SetKind } from '@/services/partset/PartSet';

/**
 * Common prefix of the script paths below, so moving the folder means changing this one line.
 */
const SCRIPTS = 'game/module/general/equip/partset';
/**
 * The strip starts 8 under the stage, at 476, and ends at 564, which leaves 8 before the StepSheet
 * at 572. The strip follows this height, but the sheet and the buttons in Panel have fixed places
 * and must be moved by hand.
 */
const STAGE_HEIGHT = 468;
/**
 * Side of one entry. With a gap of 6, five of them take 5 * 66 + 4 * 6 = 354, which is the width
 * given to boxEntries.
 */
const ENTRY = 66;
/**
 * Narrower than the 600 of the sheet around it. Effect texts take 528 of it, starting at 12, so 12
 * stay free on either side.
 */
const SUIT_WIDTH = 552;

/**
 * What differs between the two kinds. The redId values follow one another seat by seat: lingxiao's
 * four seats take 100330 to 100333 and leiming starts right after, so a further seat would run
 * into the other set. With subParts at 0 the strip has no entries. The grade is a function because
 * it is drawn in several places and each needs an element of its own.
 */
const LOOKS = {
  lingxiao: {
    title: '凌霄',
    firstRedId: 100330,
    subParts: 0,
    // One picture that sticks out over the top left corner of the cell. Its id differs from the
    // one leiming uses, so a script shared by both kinds has to cope with either.
    grade: () => <Image id="imageGrade" at={[-10, -12, 40, 40]} />,
  },
  leiming: {
    title: '雷鸣',
    firstRedId: 100334,
    subParts: 4,
    // A row across the full width of the cell, raised 14 above its top edge, with the stars
    // overlapping by 5.
    grade: () => <Stars id="hboxGrade" star={21} gap={-5} left={0} right={0} top={-14} />,
  },
};

/**
 * Returns a bare array, so the places count from whichever box takes it in. Strip calls it twice,
 * once at its left edge and once inside boxAdvanced, and the ids therefore occur twice in one
 * strip.
 */
const Face = ({ kind }: { kind: SetKind }) => [
  <PartCell id="faces" of={`${SCRIPTS}/SetCellScript`} side={68} at={[14, 11]}>
    {LOOKS[kind].grade()}
  </PartCell>,
  <RimText
    id="labelHeading"
    fontSize={24}
    stroke={0}
    color={ink.heading}
    at={[94, 12, 190, 34]}
    valign="middle"
    shrink
  />,
  <Text id="labelDetail" fontSize={22} at={[94, 46, 190, 30]} valign="middle" shrink />,
];

/** Entry 0 is the piece itself. */
const Entry = ({ index }: { index: number }) => (
  <Box id="entries" at={[index * (ENTRY + 6), 0, ENTRY, ENTRY]}>
    <Image id="imageEntryMarker" skin={piece('frame-select')} inset={-8} touch="none" />
    <Image skin={piece('frame-0')} inset={0} />
    <Image id="imageEntry" skin={index ? `atlas/general/tb_leiming${index}.png` : undefined} inset={5} />
    <RimText id="labelEntry" fontSize={18} centerX={0} bottom={0} />
    <Effect id="effectEntry" file="jihuo" />
  </Box>
);

/**
 * From x 288 on, boxEntries covers the same ground as boxAdvanced, which starts at 350, so the two
 * cannot be read when shown together. For a kind without sub parts boxEntries is not built at all,
 * and code that looks it up must allow for that.
 */
const Strip = ({ kind }: { kind: SetKind }) => (
  <Glass id="strip" at={[0, STAGE_HEIGHT + 8, PAGE_WIDTH, 88]} script={`${SCRIPTS}/SetStripScript`}>
    <Box size={[290, 88]}>{Face({ kind })}</Box>
    <Box id="boxAdvanced" at={[350, 0, 300, 88]}>
      <Image skin={piece('arrow-next')} x={-58} centerY={0} />
      {Face({ kind })}
    </Box>
    <DarkButton id="btnObtain" plate="s" caption="获得装备" width={150} right={18} centerY={0} />
    {LOOKS[kind].subParts > 0 && (
      <Box id="boxEntries" at={[288, 11, 5 * ENTRY + 24, ENTRY]}>
        {range(0, LOOKS[kind].subParts).map(index => (
          <Entry index={index} />
        ))}
      </Box>
    )}
  </Glass>
);

/**
 * The figure comes first, so the cells and the hint lie over it. Figure and cells both get their
 * places from STAGE_HEIGHT and move with it. The kind also names the pictures, as in
 * bg_leiming.jpg and tb_leiming.png, so a new kind needs both files besides its entry in LOOKS.
 */
const Panel = ({ kind }: { kind: SetKind }) => (
  <Page id="panel">
    <Script of={`${SCRIPTS}/SetPanelScript`} kind={kind} />
    <Stage picture={`bg_${kind}.jpg`} height={STAGE_HEIGHT} power>
      <Nested of={Figure} id="figure" at={[PAGE_WIDTH / 2, footOf(STAGE_HEIGHT)]} scale={0.75} />
      {partPlaces(STAGE_HEIGHT).map(place => (
        <PartCell id="cells" of={`${SCRIPTS}/SetCellScript`} {...place}>
          {LOOKS[kind].grade()}
        </PartCell>
      ))}
      <Image id="boxHint" skin={piece('band-tip')} size={[420, 40]} centerX={0} bottom={12}>
        <RimText id="labelHint" color={ink.badOnLacquer} centered />
      </Image>
    </Stage>
    <Strip kind={kind} />
    <StepSheet y={572} />
    <MedalButton id="btnSuit" skin={`atlas/general/tb_${kind}.png`} caption="套装属性" at={[72, 836]} />
    <Box id="btnSkill" at={[PAGE_WIDTH - 112, 786, 80, 104]}>
      <SkillIcon size={[80, 80]} />
      <Box at={[0, 76, 80, 28]}>
        <RimText id="labelSkill" fontSize={20} centerX={0} />
      </Box>
    </Box>
  </Page>
);

/**
 * Only the first tab is given a page here. The tab dots share one id and carry no redId, unlike
 * the hero heads, which get one redId per seat counted up from firstRedId. The page starts at
 * HEADS_HEIGHT to leave room for those heads above it.
 */
export const SetWindow = ({ id, kind }: { id: string; kind: SetKind }) => (
  <TabWindow
    id={id}
    script={`${SCRIPTS}/SetMainViewScript`}
    title={LOOKS[kind].title}
    pageTop={HEADS_HEIGHT}
    tabs={['打造', '淬炼', '进阶'].map((caption, index) => ({
      caption,
      extra: <RedDot id="imageTabRed" right={0} top={-4} />,
      page: index === 0 ? <Panel kind={kind} /> : undefined,
    }))}
  >
    <HeroHeadList redIds={range(0, 3).map(seat => LOOKS[kind].firstRedId + seat)} />
  </TabWindow>
);

/**
 * Builds one name per part and one effect text per suit, so suits [2, 3, 4] make three labelEffect
 * in that order, and the script receives the same array to match them. Parts count from 1: part 1
 * reads SEAT_PARTS[0], while a part 0 would find nothing and fail on its name.
 */
const SuitBlock = ({ id, suits, parts }: { id: string; suits: number[]; parts: readonly number[] }) => (
  <VBox id={id} width={SUIT_WIDTH} gap={8}>
    <Script of={`${SCRIPTS}/SuitBlockScript`} suits={suits} />
    <Image skin={piece('stripe')} size={[SUIT_WIDTH, 40]}>
      <PaperText id="labelSuit" bold color={ink.accentOnPaper} x={12} centerY={0} />
      <PaperText id="labelCount" fontSize={22} bold right={4} centerY={0} />
    </Image>
    <HBox x={12} height={30} gap={28}>
      {parts.map(part => (
        <PaperText id="labelPart" text={SEAT_PARTS[part - 1].name} fontSize={22} bold />
      ))}
    </HBox>
    {suits.map(() => (
      <PaperText id="labelEffect" fontSize={22} x={12} width={SUIT_WIDTH - 24} leading={4} wrap />
    ))}
  </VBox>
);

/**
 * Both blocks take the same id, the pair first and the six second, so their order is what tells
 * them apart. The section's own id is optional and needed only where the section is addressed as a
 * whole.
 */
const SuitSection = ({ id, title, blocks }: { id?: string; title: string; blocks: string }) => (
  <VBox id={id} width={600} gap={8}>
    <Heading text={title} width={600} />
    <Sheet width={600}>
      <SuitBlock id={blocks} suits={[1]} parts={SUIT_PARTS.pair} />
      <SuitBlock id={blocks} suits={[2, 3, 4]} parts={SUIT_PARTS.six} />
    </Sheet>
  </VBox>
);

/**
 * The two sections are built alike and differ in their block ids, blocksNow and blocksNext. Only
 * the second has an id of its own, so it can be reached together with its heading.
 */
export const SuitPopup = ({ id, kind }: { id: string; kind: SetKind }) => (
  <GrowingPopup
    id={id}
    width={640}
    title={`${LOOKS[kind].title}套装`}
    scripts={<Script of={`${SCRIPTS}/SetSuitViewScript`} kind={kind} />}
  >
    <SuitSection title="当前效果" blocks="blocksNow" />
    <SuitSection id="boxNext" title="下级效果" blocks="blocksNext" />
  </GrowingPopup>
);
