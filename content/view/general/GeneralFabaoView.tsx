/*
 * Builds the treasure window: hero heads on top, a stage with the treasure and its four slots, and
 * three tabs for upgrading, composing and washing. The stage holds both a sleeping picture and an
 * awake box, and an activation sheet lies where the tabs would be. GeneralFabaoScript runs the
 * window, while the slots have a script of their own, FabaoEquipListScript, on the box around
 * them.
 */
import {
  Box,
  bigPicture,
  GoldButton,
  HBox,
  Image,
  ink,
  Model,
  PAGE_WIDTH,
  Paper,
  PaperNote,
  PaperText,
  Power,
  piece,
  RedDot,
  RimText,
  RuleButton,
  Script,
  SkillIcon,
  Stage,
  TabWindow,
} from '@content/kit';
import { Effect } from '@content/prefab/equip/pieces';
import { FabaoCell } from '@content/prefab/fabao/cell';
import { HEADS_HEIGHT, HeroHeadList } from '@content/prefab/general/HeroHeadList';
import { TREASURES } from '@content/table/equipment/fabao.table';
import { LocationIds } from '@/core/const/LocationIds';
import { composePage, upgradePage, washPage } from '../fabao/pages';

const STAGE_HEIGHT = 440;
/**
 * Tabs start 12 below the stage. The activation sheet uses the same value, so the two stay in the
 * same place when a height changes.
 */
const PAGE_TOP = HEADS_HEIGHT + STAGE_HEIGHT + 12;
/**
 * Shared by the sleeping picture and the awake model, so the treasure keeps its place when one
 * gives way to the other.
 */
const HEART = [PAGE_WIDTH / 2, 196] as const;

/** Heaven and earth above, the other two below. */
const Slot = ({ name, index }: { name: string; index: number }) => (
  <Image
    id="slots"
    skin="atlas/common/pic_iconbg_0.png"
    at={[index % 2 ? 520 : 32, index < 2 ? 32 : 168, 104, 104]}
  >
    <Image skin={`atlas/general2/wz_${name}0.png`} at={[2, 2, 36, 36]} />
    <Image skin={piece('tb_add')} size={[44, 44]} centered alpha={0.8} />
    <FabaoCell id="cells" />
    <Image id="imageChosen" skin={piece('frame-select')} inset={-8} touch="none" />
    <RedDot id="imageRed" redId={100311 + index} />
    <RedDot id="imageRed" redId={100601 + index} />
  </Image>
);

/**
 * The order of the four names sets both place and red dots: index 2, `xuan`, lands at [32, 168]
 * with dots 100313 and 100603. `slotList` spans the whole stage and comes after the skill button,
 * hence its touch of `through`.
 */
const stage = (
  <Stage picture="bg_fabao.jpg" y={HEADS_HEIGHT} height={STAGE_HEIGHT}>
    <Image id="imageAsleep" skin={bigPicture('fabao.png')} size={[300, 300]} anchor={[0.5, 0.5]} at={HEART} />
    <Box id="boxAwake" inset={0}>
      <Model at={HEART} />
      <Image skin={piece('band-tip')} size={[340, 48]} centerX={0} y={12}>
        <HBox inset={0} gap={10} align="center" justify="center">
          <RimText id="labelTreasure" fontSize={28} color={ink.title} />
          <Image id="imageGrade" />
        </HBox>
      </Image>
      <SkillIcon id="btnSkill" at={[528, 304, 88, 88]}>
        <RimText id="labelSkillLevel" fontSize={18} right={6} bottom={4} />
        <RimText id="labelSkillName" fontSize={20} centerX={0} bottom={-30} />
      </SkillIcon>
    </Box>
    <Power left={0} right={0} y={356} />
    <Box id="slotList" inset={0} touch="through">
      <Script of="game/module/fabao/FabaoEquipListScript" />
      {['tian', 'di', 'xuan', 'huang'].map((name, index) => (
        <Slot name={name} index={index} />
      ))}
    </Box>
    <RuleButton ruleId={LocationIds.General.GeneralFabaoView} at={[84, 366]} />
    <Effect id="effectActivate" file="jihuo" />
  </Stage>
);

/** It reaches down over the place of the tabs, which are hidden meanwhile. */
const activation = (
  <Box id="boxActivate" at={[0, PAGE_TOP, PAGE_WIDTH, 520]}>
    <Paper size={[PAGE_WIDTH, 390]} />
    <PaperText id="labelActivate" bold color={ink.accentOnPaper} centerX={0} y={26} />
    {TREASURES.map(([name, , , skill], index) => (
      <Image skin={piece('stripe')} at={[12, 78 + 100 * index, PAGE_WIDTH - 24, 92]}>
        <Image skin={`texture/icon/skill/Icon_${3401 + index}.png`} at={[20, 8, 76, 76]} />
        <PaperText text={name} fontSize={26} bold at={[114, 12]} />
        <PaperNote text={`由四件${name.slice(0, 2)}部件激活，附带技能「${skill}」`} at={[114, 52]} />
      </Image>
    ))}
    <GoldButton id="btnActivate" plate="l" caption="激 活" centerX={0} y={410}>
      <RedDot id="imageRed" redId={100405} right={4} top={-6} />
    </GoldButton>
  </Box>
);

/**
 * Children are laid in order, so the activation sheet comes after the stage. Its rows follow
 * TREASURES by index, which also picks the skill icon from 3401 up, so reordering the table
 * changes the icons. Rows are 100 apart: the third ends at 78 + 200 + 92 = 370, inside the paper's
 * 390, and a fourth would run into the button at 410.
 */
export default (
  <TabWindow
    id="GeneralFabaoView"
    script="game/module/fabao/GeneralFabaoScript"
    title="法宝"
    pageTop={PAGE_TOP}
    tabs={[
      { caption: '升级', redId: 100315, page: upgradePage },
      { caption: '合成', redId: 100316, page: composePage },
      { caption: '洗炼', redId: 100317, page: washPage },
    ]}
  >
    <HeroHeadList redIds={[100401, 100402, 100403, 100404]} />
    {stage}
    {activation}
  </TabWindow>
);
