import { GoldButton } from './buttons';
import { Box, HBox, Image, Label, type PropsOf } from './elements';
import { Row } from './frames';
import { RewardGrid } from './items';
import { ink, PAGE_WIDTH, piece } from './look';
import { WIDE_CLAIM_ROW } from './rows';
import { TopBanner } from './stages';
import { PaperNote, PaperText, RimText } from './texts';
import { Countdown, VirtualList } from './widgets';

type BoxProps = PropsOf<typeof Box>;

/** A page of the activity window, below the tabs; its banner is drawn by `feastBanner`. */
export const ACTIVITY_PAGE = [PAGE_WIDTH, 980] as const;
const FEAST_BANNER_HEIGHT = 260;
export const UNDER_FEAST_BANNER = FEAST_BANNER_HEIGHT + 10;

/** With their gaps, five fill the page. */
export const ACTIVITY_TAB = [128, 112] as const;

/** The tabs "panelTitleList" of the activities in one window, 120 high. */
export const ActivityTabs = (list: Omit<PropsOf<typeof VirtualList>, 'item' | 'cell'>) => (
  <VirtualList
    id="panelTitleList"
    item="prefab/activity/ActivityCommonListItem"
    cell={ACTIVITY_TAB}
    gap={[4, 0]}
    shift={6}
    horizontal
    {...list}
  />
);

/** A few brushed words on a picture. */
export const FeastTitle = (label: PropsOf<typeof Label>) => (
  <Label font="Brush" fontSize={56} color={ink.title} stroke={4} strokeColor="#5E1A14" {...label} />
);

/** The time that an activity has left, which its page or window fills in by itself. */
export const TimeLeft = ({ caption = '剩余时间', ...box }: { caption?: string } & BoxProps) => (
  <Box size={[caption.length * 20 + 200, 40]} {...box}>
    <Image skin={piece('pill')} inset={0} />
    <HBox inset={0} gap={10} align="center" justify="center">
      <RimText text={caption} fontSize={20} stroke={0} bold={false} />
      <Countdown id="countdown" fontSize={20} stroke={0} />
    </HBox>
  </Box>
);

interface FeastBannerProps extends PropsOf<typeof TopBanner> {
  /** Shows the time left; a text takes the place of "剩余时间". */
  timed?: boolean | string;
}

/** The head of an activity: "bannerTitle" in the brush, "bannerNote" under it, and the time left. */
export const FeastBanner = ({ title, note, timed, children, ...banner }: FeastBannerProps) => (
  <TopBanner height={FEAST_BANNER_HEIGHT} {...banner}>
    <FeastTitle id="bannerTitle" text={title} at={[24, 20]} />
    {note !== undefined && (
      <RimText id="bannerNote" text={note} at={[28, 100]} width={360} leading={8} wrap />
    )}
    {!!timed && <TimeLeft caption={timed === true ? undefined : timed} x={22} bottom={18} />}
    {children}
  </TopBanner>
);

interface ActivityPageProps extends BoxProps {
  banner: FeastBannerProps;
  /** The prefab of the rows of the list "rows", which fills the page below the banner. */
  item?: string;
  cell?: readonly [number, number];
}

/** The root of a page; its `script` extends `ActivityBaseScript`, or `ActivityListBase` where it has an `item`. */
export const ActivityPage = ({
  banner,
  item,
  cell = WIDE_CLAIM_ROW,
  children,
  ...box
}: ActivityPageProps) => (
  <Box size={ACTIVITY_PAGE} {...box}>
    <FeastBanner {...banner} />
    {item !== undefined && (
      <VirtualList id="rows" item={item} cell={cell} select="none" inset={[UNDER_FEAST_BANNER, 0, 0, 0]} />
    )}
    {children}
  </Box>
);

/** Goods that can be bought so many times, as large as a wide `ClaimRow`; its `script` extends `OfferRowBase`. */
export const OfferRow = ({ children, ...box }: BoxProps) => (
  <Box size={WIDE_CLAIM_ROW} {...box}>
    <Row id="imageRow" inset={[0, 0, -4, 0]} />
    <PaperText id="labelTitle" fontSize={26} bold at={[24, 14, 430, 38]} valign="middle" shrink />
    <RewardGrid
      id="rewards"
      line="horizontal"
      cell={74}
      gap={[10, 0]}
      showName={false}
      at={[24, 60, 440, 74]}
    />
    <PaperNote id="labelLimit" size={[176, 28]} right={14} y={24} align="center" valign="middle" shrink />
    <GoldButton id="btnBuy" right={14} centerY={26}>
      <HBox inset={[0, 0, 6, 0]} gap={2} align="center" justify="center">
        <Image id="imagePrice" size={[40, 40]} />
        <Label id="labelPrice" fontSize={26} bold color={ink.onGold} />
      </HBox>
    </GoldButton>
    <Image id="imageDone" skin="atlas/mall/pic_yishouwan.png" right={36} centerY={26} />
    {children}
  </Box>
);
