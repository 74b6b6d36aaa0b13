/*
 * Builds the treasury window from two tabs: boxes waiting to be claimed, and the gift that the
 * player's score pays towards together with the boxes already given out. The page scripts work
 * under the window's script, and both pages draw their list from the same settings.
 */
import {
  GoldButton,
  Heading,
  IconButton,
  Image,
  ink,
  Note,
  PAGE_WIDTH,
  Page,
  ProgressBar,
  piece,
  RimText,
  RuleButton,
  TabWindow,
  TopBanner,
  VirtualList,
} from '@content/kit';
import { SectRule } from '@/core/const/sect/sect';
import { SECT_ROW, sectPicture, sectScript } from './pieces';

/**
 * Spread into both lists, which then add their own item, edges and empty text. `as const` keeps
 * `'none'` and the margin pair as exact types instead of widening them to a string and a number
 * array.
 */
const rows = { id: 'rows', cell: SECT_ROW, margin: [0, 6], select: 'none', width: PAGE_WIDTH } as const;

/**
 * The list stops 108 above the page's foot to leave room for the claim button and the rules beside
 * it.
 */
const boxesPage = (
  <Page script={sectScript('SectBoxScript')}>
    <TopBanner picture="bg_zmbk.jpg" title="同门有礼" note="一人得宝，满门同享。">
      <RimText id="labelCount" fontSize={24} color={ink.heading} x={28} bottom={20} />
    </TopBanner>
    <VirtualList {...rows} item="prefab/sect/SectBoxItem" top={232} bottom={108} empty="没有可领取的奖励" />
    <RuleButton ruleId={SectRule.Treasury} caption="规则说明" at={[62, 972]} />
    <GoldButton id="btnClaimAll" caption="一键领取" width={240} centerX={0} bottom={14} />
    <Note id="labelVip" fontSize={22} color={ink.badOnLacquer} at={[466, 960]} />
  </Page>
);

/**
 * The parts stack by hand: the banner ends at 280, the heading runs from 294 to 326 and the list
 * starts at 336. A taller banner means moving both of the others.
 */
const giftPage = (
  <Page script={sectScript('SectGiftScript')}>
    <TopBanner picture="bg_zmlh.jpg" height={280} title="积分礼包" note="" foot>
      <Image id="imageGlow" skin={piece('fx-glow')} at={[380, 0, 280, 280]} touch="none" />
      <IconButton id="btnGift" skin={sectPicture('pic_gift')} size={[150, 150]} at={[520, 166]} />
      <RimText id="labelCost" color={ink.heading} at={[28, 190]} />
      <ProgressBar id="bar" labelId="labelScore" colour="gold" width={350} height={28} at={[26, 228]} />
    </TopBanner>
    <Heading text="我发放的宝箱" at={[8, 294, PAGE_WIDTH - 16, 32]} />
    <VirtualList {...rows} item="prefab/sect/SectGiftItem" top={336} bottom={0} empty="未发放宝箱" />
  </Page>
);

/**
 * Each tab's red dot has its own id, apart from the one the hall puts on the treasury house.
 */
export default (
  <TabWindow
    title="宗门宝库"
    script={sectScript('SectTreasuryScript')}
    tabs={[
      { caption: '宗门宝箱', page: boxesPage, redId: 400202 },
      { caption: '积分礼包', page: giftPage, redId: 400203 },
    ]}
  />
);
