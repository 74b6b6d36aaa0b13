/*
 * Builds the window for the equipment of a mount or of wings from one layout. The kind picks the
 * title, the script and the stage picture, and the rest is the same for both. Four slots stand
 * around the figure on the stage, and under it come the chosen piece, the values now and at the
 * next level, and the buttons. Texts and icons that depend on the player have ids but no content
 * here, so they stay blank until something fills them.
 */
import {
  Box,
  CostPill,
  DarkButton,
  FaceLight,
  Glass,
  GoldButton,
  HBox,
  Image,
  ink,
  Note,
  PAGE_WIDTH,
  PropertyRows,
  piece,
  RedDot,
  RimText,
  SkillIcon,
  Text,
  Window,
} from '@content/kit';
import { Effect, EquipIcon } from '@content/prefab/equip/pieces';
import type { RideKind } from '@/services/mount/RideRules';
import { RideStage } from './rideParts';

/**
 * Spread straight into Window, so the keys must be names of its props.
 */
const FACES = {
  mount: { title: '坐骑装备', script: 'game/module/general/mount/GeneralMountEquip' },
  wing: { title: '翅膀装备', script: 'game/module/general/wing/GeneralWingEquip' },
};

/**
 * Side of a slot. The right column is worked out from it, so both columns keep 22 from their edge
 * of the page.
 */
const SLOT = 104;
const [LEFT, RIGHT] = [22, PAGE_WIDTH - 22 - SLOT];

/** Clockwise, as the strengthening goes round. */
const POSITIONS = [
  [LEFT, 110],
  [RIGHT, 110],
  [RIGHT, 330],
  [LEFT, 330],
];

/**
 * The four slots share one id and are told apart by their order in POSITIONS. The wear tag hangs
 * 24 below the slot: for a slot at y 110 it ends at 238, well clear of the next row at 330.
 */
const Slot = ({ x, y }: { x: number; y: number }) => (
  <Box id="slots" at={[x, y, SLOT, SLOT]} script="game/module/general/mount/RideSlotScript">
    <EquipIcon side={SLOT} />
    <FaceLight />
    <RimText id="labelStrengthen" fontSize={20} right={9} top={6} />
    <Image id="imageWear" skin={piece('tag-ink')} size={[72, 28]} centerX={0} bottom={-24}>
      <RimText id="labelWear" fontSize={18} stroke={0} centered />
    </Image>
    <Image id="imageAdd" skin="atlas/common/tb_add.png" centered />
    <Effect id="effect" file="qianghua" />
  </Box>
);

/** The equipment of the mount or the wings. */
export function rideEquip(kind: RideKind) {
  // imageFull is centred on 470, 1092, over the place of btnStrengthen, which starts at 338, 1064
  // once the offset of boxUpgrade is added. It stands outside that box so that it can be seen
  // while the box is hidden.
  return (
    <Window id="RideEquip" {...FACES[kind]}>
      <RideStage picture={`bg_${kind}_equip.jpg`} height={620} at={[18, 58]}>
        <Image skin={piece('band-tip')} size={[340, 54]} centerX={0} y={20}>
          <HBox inset={0} gap={10} align="center" justify="center">
            <Image id="imageGrade" />
            <RimText id="labelGradeName" fontSize={28} color={ink.heading} />
          </HBox>
        </Image>
        {POSITIONS.map(([x, y]) => (
          <Slot x={x} y={y} />
        ))}
        <Glass id="btnSkill" size={[300, 92]} centerX={0} y={516}>
          <SkillIcon at={[12, 8, 76, 76]} />
          <Text id="labelSkillName" bold color={ink.heading} at={[104, 14]} />
          <Text id="labelTier" fontSize={22} at={[104, 50]} />
        </Glass>
      </RideStage>
      <Glass at={[18, 686, PAGE_WIDTH, 112]}>
        <EquipIcon id="chosenIcon" side={88} at={[16, 12]} />
        <Text id="labelPiece" fontSize={26} bold at={[124, 18]} />
        <Text id="labelRoad" at={[124, 60]} />
        <RimText id="labelBigLevel" fontSize={44} color={ink.heading} right={28} centerY={0} />
      </Glass>
      <Note text="当前加成" align="center" at={[212, 808]} width={148} />
      <Note id="labelNextTitle" text="下级加成" align="center" at={[411, 808]} width={148} />
      <PropertyRows id="values" at={[18, 838]} />
      <Box id="boxUpgrade" at={[18, 1016, PAGE_WIDTH, 140]}>
        <CostPill id="stepCost" withOwned x={292} />
        <GoldButton id="btnStrengthen" plate="l" caption="一键强化" at={[320, 48]}>
          <RedDot id="redStrengthen" right={4} top={-6} />
        </GoldButton>
      </Box>
      <Image id="imageFull" skin="atlas/general/tb_manji.png" anchor={[0.5, 0.5]} at={[470, 1092]} />
      <DarkButton id="btnPutOn" caption="一键替换" at={[84, 1074]}>
        <RedDot id="redPutOn" right={0} top={-6} />
      </DarkButton>
    </Window>
  );
}
