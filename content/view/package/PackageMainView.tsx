/*
 * Lays out the bag: a banner with the capacity, a grid of cells that allows several to be
 * selected, and the buttons for smelting. The two tabs share the one grid, and the script is given
 * the guide trigger's window to work in.
 */
import {
  DarkButton,
  FunctionGate,
  GoldButton,
  HBox,
  ink,
  Paper,
  RimText,
  TabWindow,
  TopBanner,
  VirtualList,
} from '@content/kit';
import { SMELT_FUNCTION } from '@/core/const/equipment/equip';
import { PoolSign } from '@/core/const/PoolSign';
import { GuideTrigger } from '@/core/events/GuideTrigger';

/** The cells stand in from the list's edge, so that it doesn't cut their names and dots. */
const SIDE = 18;

/**
 * The sheet's top inset of 182 is the banner's height of 170 and 12 more, so the two change
 * together. Five cells of 96, four gaps of 30 and `SIDE` twice come to 636 across. None of the
 * three bottom buttons starts hidden, so this layout doesn't settle which of them show together.
 */
export default (
  <TabWindow
    title="背包"
    tabs={[
      { caption: '装备', redId: 200203 },
      { caption: '道具', redId: 200202 },
    ]}
    trigger={GuideTrigger.TriggerPackageTabChange}
    script="game/module/package/PackageMainScript"
  >
    <TopBanner picture="bg_beibao.jpg" height={170} title="乾坤袋" note="">
      <HBox at={[28, 120]} gap={10} align="center">
        <RimText text="容量" color={ink.heading} fontSize={24} />
        <RimText id="labelCount" fontSize={26} />
      </HBox>
    </TopBanner>
    <Paper id="sheet" inset={[182, 0, 0, 0]}>
      <VirtualList
        id="cells"
        item="prefab/package/PackageItemPrefab"
        sign={PoolSign.PackageCellPrefab}
        cell={[96, 96]}
        columns={5}
        gap={[30, 36]}
        margin={[14, 40]}
        side={SIDE}
        layers={7}
        select="multiple"
        inset={10}
      />
    </Paper>
    <GoldButton id="btnSmelt" plate="l" caption="熔炼" centerX={0} bottom={2}>
      <FunctionGate funcId={SMELT_FUNCTION} />
    </GoldButton>
    <DarkButton id="btnCancel" plate="l" caption="取消" centerX={-150} bottom={2} />
    <GoldButton id="btnOk" plate="l" caption="确定" centerX={150} bottom={2} />
  </TabWindow>
);
