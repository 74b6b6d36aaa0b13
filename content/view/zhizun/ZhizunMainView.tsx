/*
 * Shows a window with two tabs, one for each card on sale. Both pages are a CardPage, which sets
 * out the picture, the list of benefits and the button, and differ in what they lay on the stage's
 * foot and in the script that runs them.
 */
import {
  type Box,
  GoldButton,
  HBox,
  Image,
  ItemIcon,
  ink,
  PAGE_WIDTH,
  Page,
  Paper,
  type PropsOf,
  piece,
  RimText,
  Stage,
  TabWindow,
} from '@content/kit';
import { Benefits } from '../vip/benefits';

/**
 * All that is not named here goes on to the Page, such as the script of the card.
 */
interface CardPageProps extends PropsOf<typeof Box> {
  picture: string;
  motto: string;
  /**
   * How many benefits to list. More than five are set closer, 14 apart and not 22, to fit the same
   * paper.
   */
  lines: number;
}

/** Its children lie on the foot of the stage. */
const CardPage = ({ picture, motto, lines, children, ...page }: CardPageProps) => (
  <Page {...page}>
    <Stage picture={picture}>
      <RimText text={motto} fontSize={32} stroke={3} color={ink.title} centerX={0} y={28} />
      <Image skin={piece('shade-foot')} left={2} right={2} bottom={2} height={150} />
      {children}
    </Stage>
    <Paper at={[0, 572, PAGE_WIDTH, 336]}>
      <Benefits count={lines} x={32} width={610} gap={lines > 5 ? 14 : 22} />
    </Paper>
    <GoldButton id="btnCard" plate="l" centerX={0} bottom={10} />
  </Page>
);

const Prize = ({ id, caption }: { id: string; caption: string }) => (
  <HBox gap={12} align="center">
    <RimText text={caption} fontSize={24} />
    <ItemIcon id={id} showName={false} />
  </HBox>
);

/**
 * Puts `boxPurchase` and `boxClaim` in the same place, so only one of them may show at a time.
 */
const prizes = { left: 0, right: 0, bottom: 20, height: 96, gap: 48, justify: 'center' } as const;

const supreme = (
  <CardPage
    picture="bg_zzcard.jpg"
    motto="一卡在手，终身至尊"
    lines={6}
    script="game/module/zhizuncard/ZhizunCardScript"
  >
    <RimText text="每日可领300元宝，永久有效" fontSize={26} centerX={0} bottom={36} />
  </CardPage>
);

/**
 * `iconsWeekly` occurs in both boxes, so the weekly reward can be seen before the purchase as well
 * as after it.
 */
const forever = (
  <CardPage
    picture="bg_yhcard.jpg"
    motto="仙福永享，周周有礼"
    lines={5}
    script="game/module/zhizuncard/ForeverCardScript"
  >
    <HBox id="boxPurchase" {...prizes}>
      <Prize id="iconAtOnce" caption="立即获得" />
      <Prize id="iconsWeekly" caption="每周领取" />
    </HBox>
    <HBox id="boxClaim" {...prizes}>
      <Prize id="iconsWeekly" caption="每周领取" />
    </HBox>
  </CardPage>
);

export default (
  <TabWindow
    title="至尊卡"
    tabs={[
      { caption: '至尊卡', redId: 210001, page: supreme },
      { caption: '永恒祝福', title: '永恒祝福', redId: 210002, page: forever },
    ]}
    script="game/module/zhizuncard/ZhizunCardMainScript"
  />
);
