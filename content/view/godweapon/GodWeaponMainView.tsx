/*
 * Builds the window of the three god weapons, one tab each. The tabs are given no pages, so all of
 * them share the one stage and the rows below it. Four skill places surround the weapon, and under
 * the stage come progress, values and the fodder with the upgrade button.
 */
import {
  Box,
  FaceLight,
  GoldButton,
  Image,
  ItemIcon,
  ink,
  Note,
  PAGE_WIDTH,
  ProgressBar,
  PropertyRows,
  piece,
  RedDot,
  RimText,
  SkillIcon,
  Stage,
  TabWindow,
  Text,
} from '@content/kit';
import { FigurePart } from '@content/prefab/common/figurePart';
import { LoadGroup } from '@/core/const/LoadGroup';

/**
 * Shared by the sealed picture and the model, so that one takes exactly the place of the other.
 */
const MIDDLE = [PAGE_WIDTH / 2, 230] as const;

/**
 * The caption is left empty because name and level are two labels of their own. Their ids repeat
 * in each tab, so they are matched by tab order.
 */
const tabOf = (index: number) => ({
  caption: '',
  redId: 100291 + index,
  extra: [
    <Text id="tabNames" fontSize={24} bold centerX={0} y={9} />,
    <Text id="tabLevels" fontSize={18} centerX={0} y={38} />,
  ],
});

/**
 * Even places stand on the left and odd ones on the right, 0 and 1 in the upper row. Place 3 is
 * thus right and low, and 132 is its size of 96 plus the margin of 36. The name tag hangs just
 * below the icon.
 */
const SkillPlace = ({ index }: { index: number }) => (
  <SkillIcon
    id="places"
    size={[96, 96]}
    at={[index % 2 ? PAGE_WIDTH - 132 : 36, index < 2 ? 60 : 250]}
    script="game/module/godweapon/GodWeaponPlaceScript"
  >
    <Box id="boxUnlearnt" inset={5} fill="#0B171C99">
      <RimText text="(未学习)" fontSize={18} centered />
    </Box>
    <RimText id="labelSkillLevel" fontSize={20} right={8} bottom={5} />
    <Image skin={piece('tag-ink')} size={[116, 30]} centerX={0} bottom={-34}>
      <Text id="labelSkillName" fontSize={20} bold centered />
    </Image>
    <RedDot redId={100294 + index} />
  </SkillIcon>
);

/**
 * A step of 102 leaves 14 between cells, so the third runs from 210 to 298.
 */
const FodderCell = ({ index }: { index: number }) => (
  <Box
    id="fodder"
    size={[88, 88]}
    at={[6 + index * 102, 44]}
    script="game/module/godweapon/GodWeaponSelectMaterialScript"
  >
    <ItemIcon id="item" size={[88, 88]} tooltip={false} showGlow={false} showName={false} />
    <FaceLight />
  </Box>
);

/**
 * The redId values form one run: 100291 to 100293 for the tabs, 100294 to 100297 for the skills
 * and 100298 for the button. A fourth tab would collide with the first skill. imageTop lies over
 * boxFeed without being its child, so it can be shown while the box is hidden.
 */
export default (
  <TabWindow title="神兵" script="game/module/godweapon/GodWeaponMainScript" tabs={[0, 1, 2].map(tabOf)}>
    <Stage picture="bg_shenbing.jpg" height={620} power>
      <Image id="imageSealed" size={[360, 360]} anchor={[0.5, 0.5]} at={MIDDLE} />
      <FigurePart id="model" group={LoadGroup.GodWeaponModelShow} action="mc" at={MIDDLE} />
      {[0, 1, 2, 3].map(index => (
        <SkillPlace index={index} />
      ))}
      <Image skin={piece('band-tip')} size={[520, 38]} centerX={0} y={560}>
        <Note text="到达一定阶数可消耗指定道具解封技能" color={ink.onLacquer} centered />
      </Image>
    </Stage>
    <Text id="labelProgress" fontSize={22} bold color={ink.heading} at={[8, 638]} />
    <ProgressBar id="bar" labelId="labelExp" width={540} height={30} at={[110, 636]} />
    <Text id="labelGain" fontSize={22} bold color={ink.heading} at={[8, 682]} />
    <PropertyRows id="values" rows={2} y={716} />
    <Box id="boxFeed" at={[0, 850, PAGE_WIDTH, 170]}>
      <Text id="labelFodder" fontSize={22} bold color={ink.heading} x={8} />
      {[0, 1, 2].map(index => (
        <FodderCell index={index} />
      ))}
      <GoldButton id="btnUpgrade" plate="l" caption="解封神兵" right={24} y={44}>
        <RedDot redId={100298} right={4} top={-6} />
      </GoldButton>
    </Box>
    <Image id="imageTop" skin="atlas/godweapon/stamp-top.png" centerX={0} y={880} />
  </TabWindow>
);
