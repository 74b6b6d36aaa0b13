/*
 * Lays out the fund page: days since the server opened, the purchase controls on a tall banner,
 * and the list of returns below.
 */
import {
  ActivityPage,
  Box,
  CLAIM_ROW,
  CostPill,
  GoldButton,
  HBox,
  Image,
  ink,
  RimText,
  VirtualList,
} from '@content/kit';

/**
 * The button and the "bought" stamp occupy the same corner, so one should be hidden while the
 * other shows. The list inset of 330 follows the banner height of 320 and must change with it.
 */
export default (
  <ActivityPage
    script="game/module/activity/fund/HundredFundScript"
    banner={{ picture: 'bg_jijin.jpg', height: 320, title: '百倍基金', note: '一次购买，累计返还88000元宝' }}
  >
    <HBox at={[28, 146]} height={40} gap={4} align="center">
      <RimText text="已开服" fontSize={24} />
      <RimText id="labelDays" fontSize={32} color={ink.goodOnLacquer} />
      <RimText text="天" fontSize={24} />
    </HBox>
    <GoldButton id="btnBuy" caption="购 买" at={[24, 230]} />
    <Box id="boxCost" at={[208, 242, 140, 40]}>
      <CostPill id="cost" size={[140, 40]} />
    </Box>
    <Image id="imageBought" skin="atlas/activity/pic_yigoumai.png" at={[30, 216]} />
    <VirtualList
      id="rows"
      item="prefab/activity/fund/HundredFundItem"
      cell={CLAIM_ROW}
      select="none"
      inset={[330, 0, 0, 0]}
    />
  </ActivityPage>
);
