/*
 * Lays out the investment window: a banner with the total return, a list of rows, and a foot with
 * the deadline and the buy button. Its two tabs share this one set of elements, so the script has
 * to refill them when the tab changes.
 */
import {
  Countdown,
  FeastBanner,
  GoldButton,
  HBox,
  Image,
  ink,
  piece,
  RedDot,
  RewardGrid,
  RimText,
  TabWindow,
  Text,
  VirtualList,
  WIDE_CLAIM_ROW,
} from '@content/kit';

/**
 * One red dot per tab under a single id, matched by order.
 */
const tabs = ['尊享投资', '荣耀投资'].map(caption => ({
  caption,
  extra: <RedDot id="tabDots" right={0} top={-4} />,
}));

/**
 * btnBuy and labelTip occupy the same corner, the label replacing the button when there is nothing
 * to buy. The list keeps 106 free at the bottom for them and the deadline, and starts 10 below the
 * 330 high banner.
 */
export default (
  <TabWindow title="0元投资" tabs={tabs} script="game/module/activity/zerormb/ZeroRmbScript">
    <FeastBanner
      picture="bg_touzi.jpg"
      height={330}
      title="全额返还"
      note="投资多少，返还多少钻石，好礼白送"
      foot
    >
      <RimText text="累计可得" color={ink.heading} at={[28, 188]} />
      <RewardGrid
        id="totals"
        line="horizontal"
        cell={84}
        gap={[10, 0]}
        showName={false}
        at={[26, 226, 390, 84]}
      />
    </FeastBanner>
    <VirtualList
      id="rows"
      item="prefab/activity/zerormb/ZeroItem"
      cell={WIDE_CLAIM_ROW}
      select="none"
      inset={[340, 0, 106, 0]}
    />
    <Image id="boxDeadline" skin={piece('pill')} size={[310, 44]} x={16} bottom={28}>
      <HBox inset={0} gap={8} align="center" justify="center">
        <Text text="投资截止" fontSize={22} />
        <Countdown id="deadline" stroke={0} />
      </HBox>
    </Image>
    <GoldButton id="btnBuy" plate="l" right={30} bottom={2} />
    <Text
      id="labelTip"
      fontSize={34}
      bold
      color={ink.heading}
      align="center"
      valign="middle"
      size={[264, 90]}
      right={30}
      bottom={4}
    />
  </TabWindow>
);
