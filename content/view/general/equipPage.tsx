/*
 * Builds the equipment tab: a stage with the hero's figure and the equipment slots, a sliding row
 * of ways to grow stronger, and the main buttons below. One table, WAYS, feeds both the buttons of
 * the row and the view ids given to its script, while EQUIP_PARTS decides the slots. Each slot
 * carries its own script and learns its part from a property.
 */
import {
  Box,
  DarkButton,
  FunctionGate,
  footOf,
  Glass,
  GoldButton,
  HBox,
  IconButton,
  Image,
  MedalButton,
  Nested,
  PAGE_WIDTH,
  Page,
  Panel,
  piece,
  RedDot,
  RimText,
  Script,
  Stage,
} from '@content/kit';
import Figure from '@content/prefab/common/CommonPlayerShowPrefab';
import { Effect, EquipIcon } from '@content/prefab/equip/pieces';
import { EQUIP_PARTS, type EquipPart } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { PATTERN_FUN_ID } from '@/services/pattern/patternRules';

const { Attire, General, Spirit } = LocationIds;

const STAGE_HEIGHT = 660;
const SLOT = 104;
/**
 * Distance between the centres of two buttons in the row; the visible width is five of these, 540.
 */
const WAY_STEP = 108;

/**
 * Order matters twice: it places the buttons, and it gives GrowthRowScript the view ids in the
 * same sequence, so button n and view id n match. An entry may leave out the last number, as the
 * final one does, and its red dot then gets no id.
 */
const WAYS: [caption: string, picture: string, viewId: number, funcId: number, redId?: number][] = [
  ['神装', 'shenzhuang', General.GeneralShenZhuangView, 2000022, 100206],
  ['凌霄', 'lingxiao', General.GeneralLxEquipMainView, 2000019, 100213],
  ['雷鸣', 'leiming', General.GeneralLmEquipMainView, 2000020, 100214],
  ['经脉', 'jingmai', General.GeneralMeridiansView, 2000014, 100207],
  ['法宝', 'fabao', General.GeneralFabaoView, 2000017, 100215],
  ['神兵', 'shenbing', General.GodWeaponView, 2000018, 100212],
  ['精灵', 'jingling', Spirit.SpiritMainView, 2000016, 100210],
  ['装扮', 'zhuangban', Attire.AttireMainView, 2000023, 100211],
  ['战纹', 'zhanwen', General.PatternMainView, PATTERN_FUN_ID],
];

/** Four down the left, four down the right. */
function Slot({ part }: { part: EquipPart }) {
  // Parts count from 1, places from 0. Part 6 gives index 5: right column, second row, y = 84 +
  // 136 = 220, with red ids 101235 and 100235. There is room for eight: index 8 would fall on the
  // place of part 5 and take red id 100238, which the pills button uses.
  const index = part - 1;
  return (
    <Box id="slots" at={[index < 4 ? 18 : PAGE_WIDTH - 18 - SLOT, 84 + (index % 4) * 136, SLOT, SLOT]}>
      <Script of="game/module/general/equip/GeneralEquipIconScript" equipPart={part} />
      <EquipIcon side={SLOT} />
      <Box id="boxLevels" inset={0}>
        <RimText id="labelStrengthen" fontSize={20} right={9} top={6} />
        <Image id="imageForge" skin="atlas/main/tb_zzds.png" at={[-8, -8, 42, 43]} />
        <RimText id="labelForge" fontSize={20} at={[-8, 12]} width={42} align="center" />
        <Image skin={piece('tag-ink')} size={[84, 28]} centerX={0} bottom={-14}>
          <RimText id="labelWear" fontSize={18} stroke={0} centered />
        </Image>
      </Box>
      <Image id="imageAdd" skin="atlas/common/tb_add.png" centered visible={false}>
        <Script of="game/module/core/redball/RedBallScript" redId={101230 + index} />
        <Image skin="atlas/common/tb_reddot.png" size={[28, 28]} right={-36} top={-36} />
      </Image>
      <RedDot id="imageBetter" redId={100230 + index} />
      <Effect id="effectChange" file="zbshuaxin" />
    </Box>
  );
}

/**
 * `side` makes up the ids `btnLeft` and `imageRedLeft` as well as the picture name, in lower case,
 * so its spelling matters beyond this function. The red dot starts hidden.
 */
const Arrow = ({ side, x }: { side: 'Left' | 'Right'; x: number }) => (
  <IconButton id={`btn${side}`} size={[56, 100]} at={[x, 60]}>
    <Image skin={piece(`arrow-${side.toLowerCase()}`)} centered />
    <Image id={`imageRed${side}`} skin="atlas/common/tb_reddot.png" right={4} top={10} visible={false} />
  </IconButton>
);

/**
 * The inner box is as wide as all the ways, 9 * 108 = 972, while the panel shows 540 of it; the
 * rest is reached by sliding. Half a step is added so that each button sits in the middle of its
 * share: the first at 54, the last at 918.
 */
const growthRow = (
  <Glass id="growthRow" at={[0, STAGE_HEIGHT + 12, PAGE_WIDTH, 120]}>
    <Script of="game/module/general/equip/GrowthRowScript" viewIds={WAYS.map(way => way[2])} />
    <Panel id="panelRow" axis="horizontal" wheel={false} at={[58, 0, 5 * WAY_STEP, 120]}>
      <Box size={[WAYS.length * WAY_STEP, 120]}>
        {WAYS.map(([caption, picture, , funcId, redId], index) => (
          <MedalButton
            id="buttons"
            caption={caption}
            skin={`atlas/general/tb_${picture}.png`}
            at={[(index + 0.5) * WAY_STEP, 61]}
          >
            <FunctionGate funcId={funcId} />
            <RedDot id="ImageRedBall" redId={redId} right={-4} top={-4} />
          </MedalButton>
        ))}
      </Box>
    </Panel>
    <Arrow side="Left" x={30} />
    <Arrow side="Right" x={PAGE_WIDTH - 30} />
  </Glass>
);

/**
 * `btnUpgrade` and `btnRebirth` have the same place, so one must be hidden while the other shows.
 * The figure stands on `footOf(STAGE_HEIGHT)` and moves with the stage, but the buttons under the
 * row have fixed heights and must be moved by hand.
 */
export const equipPage = (
  <Page script="game/module/general/GeneralEquipScript">
    <Stage picture="bg_juese.jpg" height={STAGE_HEIGHT} power>
      <Nested of={Figure} id="figure" at={[PAGE_WIDTH / 2, footOf(STAGE_HEIGHT)]} />
      <Image skin={piece('band-tip')} size={[400, 48]} centerX={0} y={16}>
        <HBox inset={0} gap={8} align="center" justify="center">
          <Image id="imageHeroRank" />
          <RimText id="labelHeroName" fontSize={28} />
        </HBox>
      </Image>
      {EQUIP_PARTS.map(part => (
        <Slot part={part} />
      ))}
      <DarkButton id="btnUpgrade" caption="升 级" centerX={0} y={560}>
        <RedDot redId={100240} right={0} top={-6} />
      </DarkButton>
      <DarkButton id="btnRebirth" caption="转 生" centerX={0} y={560}>
        <RedDot redId={100239} right={0} top={-6} />
      </DarkButton>
    </Stage>
    {growthRow}
    <MedalButton id="btnPills" caption="丹药" skin="atlas/general/tb_danyao.png" at={[78, 848]}>
      <FunctionGate funcId={2000021} />
      <RedDot redId={100238} right={-4} top={-4} />
    </MedalButton>
    <GoldButton id="btnOneKey" plate="l" caption="一键装备" centerX={0} y={802}>
      <RedDot redId={101238} right={4} top={-6} />
    </GoldButton>
    <MedalButton
      id="btnProperties"
      caption="属性"
      skin="atlas/general/tb_shuxing.png"
      at={[PAGE_WIDTH - 78, 848]}
    />
  </Page>
);
