/*
 * Shows the bonds between partners in two tabs, under a banner with the power they give. The row
 * size comes from the item's own prefab, so the list and its rows stay in step.
 */
import { Power, TabWindow, TopBanner, VirtualList } from '@content/kit';
import { BOND_ROW } from '@content/prefab/partner/PartnerJibanItem';

export default (
  <TabWindow
    id="PartnerJibanView"
    script="game/module/partner/PartnerJibanViewScript"
    title="羁绊"
    tabs={[
      { caption: '红尘侠义', redId: 100511 },
      { caption: '仙家传奇', redId: 100512 },
    ]}
  >
    <TopBanner picture="bg_bonds.jpg" title="有缘千里" note="集齐伙伴即可激活羁绊">
      <Power at={[28, 156]} width={340} justify="start" />
    </TopBanner>
    <VirtualList
      id="bonds"
      item="prefab/partner/PartnerJibanItem"
      cell={BOND_ROW}
      select="none"
      inset={[232, 0, 0, 0]}
    />
  </TabWindow>
);
