/*
 * Provides three of the panels that equipPage stacks: strengthening, advancing and washing. Each
 * is a page with its own script, and a shared button height keeps the main button from jumping
 * when the tab changes. A shared picture with words fills a panel when the chosen piece does not
 * qualify.
 */
import {
  Box,
  bigPicture,
  CostPill,
  GoldButton,
  HBox,
  Image,
  ItemIcon,
  ink,
  PAGE_WIDTH,
  Page,
  Paper,
  PaperNote,
  PaperText,
  PropertyRows,
  piece,
  RedDot,
} from '@content/kit';
import { Effect, EquipIcon } from '@content/prefab/equip/pieces';
import { WashPanel } from '@content/prefab/equip/washPanel';

/**
 * The cost line of strengthening is placed from this too: 354 - 46 = 308, and with a height of 40
 * it ends 6 above the button.
 */
const BUTTON_TOP = 354;

/**
 * Returns a plain array, so the caller supplies the sheet around it and gives only the wording.
 */
const nothingHere = (words: string) => [
  <Image skin={bigPicture('bg_none.png')} size={[280, 220]} centerX={0} y={56} />,
  <PaperText text={words} fontSize={26} bold centerX={0} y={310} />,
];

/**
 * The strengthening button has a click cooldown of 300, while the advance button has none.
 */
export const strengthenPanel = (
  <Page id="strengthenPanel" script="game/module/pet/equip/PetEquipStrengScript">
    <Paper size={[PAGE_WIDTH, 160]}>
      <EquipIcon id="strengthenIcon" side={112} at={[32, 24]} />
      <PaperText id="labelPieceName" fontSize={30} bold at={[168, 32]} />
      <PaperText id="labelPart" color={ink.quietOnPaper} at={[168, 88]} />
      <PaperText id="labelPartLevel" fontSize={44} bold color={ink.accentOnPaper} right={40} y={26} />
    </Paper>
    <PropertyRows id="strengthenRows" rows={2} y={170} />
    <Box id="boxStrengthenCost" size={[320, 40]} centerX={0} y={BUTTON_TOP - 46}>
      <CostPill id="strengthenCost" withOwned />
    </Box>
    <GoldButton
      id="btnStrengthen"
      plate="l"
      caption="一键强化"
      clickCooldown={300}
      centerX={0}
      y={BUTTON_TOP}
    >
      <RedDot redId={200119} right={4} top={-6} />
    </GoldButton>
    <Image id="imageStrongest" skin="atlas/general/tb_wanmei.png" right={150} y={30} />
  </Page>
);

/**
 * A function and not a constant, so each of the three calls yields a slot element of its own. The
 * slots share the id costSlots and are told apart by order.
 */
const costSlot = () => (
  <Box id="costSlots" size={[96, 124]} script="game/module/pet/equip/AdvanceSlotScript">
    <Image skin={piece('frame-0')} size={[96, 96]} />
    <Image id="imageFodder" at={[5, 5, 86, 86]} />
    <Image id="imageFodderFrame" size={[96, 96]} />
    <PaperText id="labelChosen" fontSize={22} bold centerX={0} y={98} />
    <RedDot id="imageEnough" />
  </Box>
);

/**
 * Hides count and name; the advance panel writes its own labelFormScores under each icon.
 */
const Form = ({ id, x }: { id: string; x: number }) => (
  <ItemIcon id={id} size={[112, 112]} at={[x, 22]} showCount={false} showName={false} />
);

/**
 * boxAdvance, boxNoAdvance and boxMostStars share one area, so showing two at once would draw one
 * over the other. The score labels are centred under the icons: for x 132 the label runs from 92
 * to 284, with its middle at 188, which is also 132 + 56. The effect box has no size and sits at
 * 188, 78, the middle of formNow, so moving that icon means moving the box as well.
 */
export const advancePanel = (
  <Page id="advancePanel" script="game/module/pet/equip/PetEquipJinJieScript">
    <Box id="boxAdvance" inset={0}>
      <Paper size={[PAGE_WIDTH, 340]}>
        <Form id="formNow" x={132} />
        <Image skin={piece('arrow-next')} centerX={0} y={62} />
        <Form id="formNext" x={412} />
        {[132, 412].map(x => (
          <PaperNote id="labelFormScores" at={[x - 40, 140]} width={192} align="center" />
        ))}
        <Image skin={piece('stripe')} at={[12, 178, PAGE_WIDTH - 24, 150]} />
        <PaperText text="消耗:" bold at={[40, 226]} />
        <HBox left={0} right={0} y={194} height={124} gap={32} justify="center">
          {[costSlot(), costSlot(), costSlot()]}
        </HBox>
      </Paper>
      <GoldButton id="btnAdvance" plate="l" caption="进阶" centerX={0} y={BUTTON_TOP} />
    </Box>
    <Paper id="boxNoAdvance" inset={[0, 0, 10, 0]}>
      {nothingHere('橙色及以上品质的装备才可以进行装备进阶')}
    </Paper>
    <Paper id="boxMostStars" inset={[0, 0, 10, 0]}>
      <Image skin={piece('fx-rays')} size={[320, 320]} centerX={0} y={14} />
      <ItemIcon id="formLast" size={[132, 132]} centerX={0} y={108} showCount={false} showName={false} />
      <PaperText text="已达星级上限" fontSize={26} bold centerX={0} y={310} />
    </Paper>
    <Box at={[188, 78, 0, 0]}>
      <Effect id="effectAdvance" file="tupo" />
    </Box>
  </Page>
);

/**
 * The words for an unfit piece go in as children of the shared wash panel.
 */
export const washPanel = (
  <Page id="washPage" script="game/module/pet/equip/PetEquipWashScript">
    <WashPanel verb="洗炼">{nothingHere('橙色及以上品质的装备才可以进行装备洗炼')}</WashPanel>
  </Page>
);
