/*
 * Lays out the rebirth window: the figure on a stage with the present and next level cap, four
 * rows of properties, up to three costs, and buttons for rebirth and refining.
 * GeneralZhuanShengScript fills the labels and slots.
 */
import {
  Box,
  CostLine,
  footOf,
  GoldButton,
  HBox,
  Image,
  ItemIcon,
  ink,
  MedalButton,
  Nested,
  PropertyRows,
  piece,
  RedDot,
  RimText,
  Window,
} from '@content/kit';
import playerShow from '@content/prefab/common/CommonPlayerShowPrefab';
import { FigureStage, TOP_INFO_HEIGHT } from '@content/prefab/partner/PartnerTopInfoPrefab';

/**
 * The figure's place is taken from TOP_INFO_HEIGHT through `footOf`, then lowered by 16. Three
 * cost slots are made in advance under repeated ids, so the nth slot, icon and line belong
 * together. They take 3 * 96 + 2 * 40 = 368 of the row's 656 and are centred. `imageMax` at y 856
 * falls inside the row, 826 to 966, so it takes the place of the costs rather than standing beside
 * them.
 */
export default (
  <Window
    id="GeneralZhuanSheng"
    script="game/module/general/equip/GeneralZhuanShengScript"
    title="转生"
    height={1110}
  >
    <FigureStage picture="bg_rebirth.jpg">
      <Nested of={playerShow} id="playerShow" at={[328, footOf(TOP_INFO_HEIGHT) + 16]} />
      <Image id="imageRebirth" at={[24, 20]} />
      <Image skin={piece('band-tip')} size={[560, 56]} centerX={0} bottom={12}>
        <HBox inset={0} gap={14} align="center" justify="center">
          <RimText text="等级上限:" fontSize={26} />
          <RimText id="labelCap" fontSize={30} color={ink.heading} />
          <Image id="imageArrow" skin={piece('arrow-next')} />
          <RimText id="labelNextCap" fontSize={30} color={ink.goodOnLacquer} />
        </HBox>
      </Image>
    </FigureStage>
    <PropertyRows id="rows" rows={4} at={[18, 592]} />
    <HBox id="boxCost" at={[18, 826, 656, 140]} gap={40} justify="center">
      {[0, 1, 2].map(() => (
        <Box id="costSlots" size={[96, 140]}>
          <ItemIcon id="costIcons" showName={false} showCount={false} />
          <CostLine id="costLines" onLacquer width={160} centerX={0} y={98} />
        </Box>
      ))}
    </HBox>
    <Image id="imageMax" skin="atlas/general/tb_manji.png" centerX={0} y={856} />
    <GoldButton id="btnRebirth" plate="l" caption="转生" centerX={0} bottom={36}>
      <RedDot redId={102230} right={8} top={-2} />
    </GoldButton>
    <MedalButton
      id="btnRefine"
      skin="atlas/general/medal-refine.png"
      caption="经验炼制"
      right={56}
      bottom={36}
    >
      <RedDot redId={102231} right={0} top={-2} />
    </MedalButton>
  </Window>
);
