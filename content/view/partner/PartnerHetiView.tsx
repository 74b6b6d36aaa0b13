/*
 * Lays out the merging of partners: a row of recipes on top, the partner with its skills in the
 * middle, and the materials with the merge button below. A dropdown over the partner's picture
 * filters by quality.
 */
import { DarkButton, GoldButton, Image, Lacquer, piece, VBox, VirtualList, Window } from '@content/kit';
import { PartnerTopInfo } from '@content/prefab/partner/PartnerTopInfoPrefab';
import { CostSlots, RiteMask, skillSlots } from './pieces';

/**
 * `boxFilters` starts hidden and opens right below `btnFilter`. Its four buttons share the id
 * `btnFilters`, so only their order tells them apart; a change to the captions' order must be
 * matched wherever a position is turned into a quality.
 */
export default (
  <Window id="PartnerHetiView" script="game/module/partner/PartnerHetiScript" title="合成">
    <Lacquer at={[18, 58, 656, 176]}>
      <VirtualList
        id="recipes"
        item="prefab/partner/PartnerHetiItem"
        cell={[112, 148]}
        horizontal
        gap={[6, 0]}
        margin={[8, 8]}
        inset={[10, 6, 8, 6]}
      />
    </Lacquer>
    <PartnerTopInfo at={[18, 246]} picture="bg_awaken.jpg">
      <VBox at={[540, 24]} gap={12}>
        {skillSlots}
      </VBox>
      <DarkButton id="btnFilter" plate="s" caption="全部" width={140} at={[16, 16]}>
        <Image skin={piece('arrow-drop')} size={[20, 17]} right={14} centerY={-2} />
      </DarkButton>
      <VBox id="boxFilters" at={[16, 74]} gap={2} visible={false}>
        {['SSR', 'SR', 'R', '全部'].map(caption => (
          <DarkButton id="btnFilters" plate="s" caption={caption} width={140} />
        ))}
      </VBox>
    </PartnerTopInfo>
    <CostSlots heading="合成材料" y={800} />
    <GoldButton id="btnMerge" plate="l" caption="合 成" centerX={0} bottom={48} />
    <RiteMask />
  </Window>
);
