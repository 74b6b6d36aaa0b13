/*
 * Lays out the panel for raising a spirit: a strip of heads to choose from, the stage with the
 * figure, its skills and values, and a foot with the actions. The foot has three forms, for
 * upgrading, activating and a spirit that is fully grown, and they lie in the same place. None is
 * hidden here, so the script has to show one at a time.
 */
import {
  AutoBuy,
  Box,
  CostPill,
  footOf,
  Glass,
  GoldButton,
  GradeSkills,
  IconButton,
  Image,
  ItemIcon,
  ink,
  PAGE_WIDTH,
  ProgressBar,
  PropertyRows,
  RimText,
  RuleButton,
  Stage,
  VirtualList,
} from '@content/kit';
import { ActivationCost, OwnDot } from '@content/prefab/attire/pieces';
import { FigurePart } from '@content/prefab/common/figurePart';
import { LoadGroup } from '@/core/const/LoadGroup';

/**
 * Used for the stage and for the figure's feet, so a new height moves both.
 */
const STAGE_HEIGHT = 500;
/**
 * Shared by the three forms of the foot, which keeps them in one spot; it ends at 1090 of the
 * panel's 1096.
 */
const FOOT = { at: [0, 940, PAGE_WIDTH, 150] } as const;
/**
 * The same item square for both costs, so it doesn't jump when the foot changes form.
 */
const ICON = { size: [84, 84], at: [40, 18], showCount: false, onLacquer: true, nameRoom: 24 } as const;

/**
 * The parts are placed by hand: heads to 126, the stage from 130 to 630, skills at 638 and values
 * at 758. The bar and its caption share `boxProgress` and can be hidden in one go; the bar starts
 * at 100 and ends at 596, the box's full width. `boxCrit` has no size and marks a point on the
 * stage.
 */
export const levelUp = (
  <Box id="levelUp" at={[18, 58, PAGE_WIDTH, 1096]} script="game/module/spirit/SpiritShengJieView">
    <VirtualList
      id="heads"
      item="prefab/spirit/SpiritHeadImg"
      sign="SpiritHeadItem"
      cell={[104, 104]}
      horizontal
      gap={[14, 14]}
      margin={[8, 8]}
      shift={8}
      at={[0, 0, PAGE_WIDTH, 126]}
    />
    <Stage picture="bg_jingling.jpg" height={STAGE_HEIGHT} y={130} power>
      <FigurePart
        id="model"
        group={LoadGroup.AvataModelShow}
        at={[PAGE_WIDTH / 2, footOf(STAGE_HEIGHT) - 16]}
        scale={1.2}
      />
      <Image id="imageGrade" anchor={[0.5, 0.5]} at={[66, 44]} />
      <Glass at={[34, 78, 64, 110]}>
        <RimText id="labelName" fontSize={30} color={ink.heading} leading={4} align="center" centered />
      </Glass>
      <RuleButton ruleId={1028} at={[PAGE_WIDTH - 62, 70]} />
      <IconButton id="btnPutOn" size={[80, 90]} at={[PAGE_WIDTH - 62, 180]}>
        <Image id="imagePutOn" at={[4, 0, 72, 74]} />
        <RimText id="labelPutOn" fontSize={20} centerX={0} bottom={0} />
      </IconButton>
      <Box id="boxProgress" at={[30, 448, 596, 30]}>
        <RimText text="升阶进度" centerY={0} />
        <ProgressBar id="bar" labelId="labelExp" width={496} height={30} x={100} />
      </Box>
      <Box id="boxCrit" at={[PAGE_WIDTH / 2 + 150, 330, 0, 0]} />
    </Stage>
    <GradeSkills y={638} />
    <PropertyRows id="values" y={758} />
    <Box id="pageUpgrade" {...FOOT}>
      <ItemIcon id="iconSweet" {...ICON} />
      <CostPill id="sweetCost" withOwned centerX={0} />
      <GoldButton id="btnUpgrade" plate="l" caption="一键进阶" centerX={0} y={50}>
        <OwnDot id="imageCanUpgrade" right={4} />
      </GoldButton>
      <AutoBuy id="autoBuy" at={[470, 36]} />
    </Box>
    <Box id="pageActivate" {...FOOT}>
      <ItemIcon id="iconUnlock" {...ICON} />
      <ActivationCost id="activation" width={350} centerX={0} y={-2} />
      <GoldButton id="btnActivate" plate="l" caption="激活" centerX={0} y={50}>
        <OwnDot id="imageCanActivate" right={4} />
      </GoldButton>
    </Box>
    <Box id="pageFull" {...FOOT}>
      <Image skin="atlas/spirit/stamp-full.png" centered />
    </Box>
  </Box>
);
