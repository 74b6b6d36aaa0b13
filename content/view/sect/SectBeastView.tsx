/*
 * Lays out the sect beast window: a row of beasts to choose from, a stage with the chosen one, its
 * properties, and a lower part that differs for an active and a sleeping beast. The window script
 * fills the parts by id, and the beasts in the row come from an item prefab.
 */
import {
  Box,
  GoldButton,
  HBox,
  Image,
  ink,
  MedalButton,
  Note,
  PAGE_WIDTH,
  ProgressBar,
  PropertyRows,
  piece,
  RedDot,
  RewardGrid,
  RimText,
  SkillIcon,
  Stage,
  Text,
  VirtualList,
  Window,
} from '@content/kit';
import { sectPicture, sectScript } from './pieces';

/**
 * Shared by the two lower boxes so that they cover exactly the same ground; as const keeps it a
 * tuple of four numbers.
 */
const PART = [18, 826, PAGE_WIDTH, 330] as const;

/**
 * Three cells of 108 with gaps of 24 take 372 of the list's 374. The pointer starts under the
 * first cell, its middle at 200 + 14 = 214, equal to 160 + 54, and fills the 16 between the list's
 * end at 170 and the stage at 186. Moving the list or the stage means moving it too. boxActivated
 * and boxAsleep must not be shown together. Their red dots have an id and no redId, unlike dots
 * bound to a number.
 */
export default (
  <Window title="宗门神兽" script={sectScript('SectBeastScript')}>
    <VirtualList
      id="beasts"
      item="prefab/sect/SectBeastItem"
      cell={[108, 108]}
      gap={[24, 0]}
      horizontal
      at={[160, 62, 374, 108]}
    />
    <Stage picture="bg_shensou.jpg" height={440} at={[18, 186]}>
      <Image id="imageBeast" at={[158, 10, 340, 340]} />
      <RimText id="labelName" fontSize={34} stroke={3} color={ink.title} centerX={0} y={352} />
      <RimText text="神兽属性、技能对宗门成员的所有上阵单位生效" fontSize={20} centerX={0} bottom={12} />
      <SkillIcon id="skill" size={[88, 88]} at={[22, 22]}>
        <RimText text="神兽技能" fontSize={20} centerX={0} bottom={-28} />
      </SkillIcon>
      <MedalButton id="btnGuard" skin={sectPicture('medal-guard')} caption="守护" at={[590, 66]}>
        <RimText id="labelGuard" fontSize={20} color={ink.goodOnLacquer} centerX={0} bottom={-28} />
      </MedalButton>
    </Stage>
    <Image id="imagePointer" skin={sectPicture('pic_pointer')} at={[200, 170, 28, 16]} />
    <PropertyRows id="properties" at={[18, 640]} />
    <Box id="boxActivated" at={PART}>
      <Text id="labelCaption" text="升阶进度" color={ink.heading} at={[20, 8]} />
      <ProgressBar id="bar" labelId="labelExp" width={504} height={28} at={[132, 10]} />
      <Text text="捐献材料" color={ink.heading} at={[20, 98]} />
      <RewardGrid id="fruits" line="horizontal" gap={[48, 0]} onLacquer at={[136, 66, 420, 124]} />
      <GoldButton id="btnDonate" plate="l" caption="一键捐献" centerX={0} bottom={16}>
        <RedDot id="imageDonateRed" right={4} top={-4} />
      </GoldButton>
    </Box>
    <Box id="boxAsleep" at={PART}>
      <Text text="激活神兽获得守护加成" fontSize={30} bold color={ink.heading} centerX={0} y={40} />
      <Note text="由门主或副门主以宗门资金激活" centerX={0} y={92} />
      <Image skin={piece('pill')} size={[360, 40]} centerX={0} y={168}>
        <HBox inset={0} gap={10} align="center" justify="center">
          <Text text="消耗" color={ink.quietOnLacquer} />
          <Text text="宗门资金" />
          <Text id="labelCost" bold />
        </HBox>
      </Image>
      <GoldButton id="btnActivate" plate="l" caption="激活" centerX={0} bottom={16}>
        <RedDot id="imageActivateRed" right={4} top={-4} />
      </GoldButton>
    </Box>
  </Window>
);
