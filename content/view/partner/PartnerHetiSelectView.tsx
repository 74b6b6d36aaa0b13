/*
 * Lets the player select several partners from a grid, shows how many are chosen, and confirms the
 * choice with one button.
 */
import { GoldButton, HBox, ink, Lacquer, Popup, Text, VirtualList } from '@content/kit';

/**
 * The grid's numbers fit the popup exactly. The width of 676 less 16 on both sides and the list's
 * 6 on both sides leaves 632, which is five cells of 104, four gaps of 20 and a side of 16 twice.
 */
export default (
  <Popup
    id="PartnerHetiSelectView"
    script="game/module/partner/PartnerHetiSelectScript"
    title="选择伙伴"
    size={[676, 660]}
  >
    <Lacquer inset={[58, 16, 172, 16]}>
      <VirtualList
        id="candidates"
        item="prefab/partner/PartnerSelectItem"
        cell={[104, 104]}
        columns={5}
        gap={[20, 26]}
        margin={[14, 20]}
        side={16}
        select="multiple"
        inset={[10, 6, 12, 6]}
        empty="没有符合条件的伙伴"
      />
    </Lacquer>
    <HBox left={0} right={0} bottom={122} height={36} gap={10} align="center" justify="center">
      <Text text="已选择" color={ink.quietOnLacquer} />
      <Text id="labelCount" bold fontSize={26} color={ink.heading} />
    </HBox>
    <GoldButton id="btnOk" plate="l" caption="确定" centerX={0} bottom={24} />
  </Popup>
);
