import {
  Box,
  GoldButton,
  IconButton,
  Image,
  type PropsOf,
  piece,
  RewardGrid,
  RimText,
  Script,
  TapToClose,
} from '@content/kit';

type BoxProps = PropsOf<typeof Box>;

/** The heading stands on the band's upper edge. */
const BAND_TOP = 80;

interface BannerProps extends BoxProps {
  height: number;
  title: string;
  /** A bad end: ash, and no light behind the heading. */
  lost?: boolean;
  /** Names of the box that pops up, of the heading and of the band. */
  ids?: { box?: string; title?: string; band?: string; rays?: string };
}

/** A result: a band across the screen under a heading. Children hang on its edges, so that it can change its height. */
export function Banner({ height, title, lost, ids, children, ...root }: BannerProps) {
  const { box = 'boxMain', title: titleId = 'imageTitle', band = 'imageBg', rays } = ids ?? {};
  return (
    <Box size={[720, height]} centered {...root}>
      <Box id={box} inset={0}>
        {!lost && (
          <Box id={rays} size={[560, 280]} centerX={0} y={BAND_TOP - 280} clip touch="none">
            <Image skin={piece('fx-rays')} size={[560, 560]} />
          </Box>
        )}
        <Image
          id={band}
          skin={piece(lost ? 'p9g_failbg' : 'p9g_jiangli1')}
          inset={[BAND_TOP, 0, 0, 0]}
          touch="catch"
        />
        <Image id={titleId} skin={title} size={[560, 160]} centerX={0} y={0} />
        {children}
      </Box>
    </Box>
  );
}

/** Five rewards a row. In a box of 304 a third row peeps out, which tells that it scrolls. */
export const BannerGrid = (props: PropsOf<typeof RewardGrid>) => (
  <RewardGrid width={600} centerX={0} middle slide onLacquer {...props} />
);

export const ClaimButton = (props: PropsOf<typeof GoldButton>) => (
  <GoldButton plate="l" caption="领取奖励" width={320} centerX={0} bottom={26} {...props} />
);

/** The four buttons that follow a lost battle; `y` is their middle. */
export const WaysToGrow = ({ y }: { y: number }) => (
  <Box inset={0} touch="through">
    {['tb_huoban2', 'tb_chongwu2', 'tb_zhuangbei', 'tb_baoshi'].map((way, index) => (
      <IconButton
        id={`button${index + 1}`}
        skin={`atlas/main/${way}.png`}
        at={[150 + index * 140, y, 116, 119]}
      />
    ))}
  </Box>
);

/** A banner with one line and no button; a tap anywhere closes it. */
export const NoticeBanner = ({ lineId, ...banner }: { lineId: string } & Omit<BannerProps, 'height'>) => (
  <Banner height={270} touch="none" {...banner}>
    <RimText
      id={lineId}
      fontSize={28}
      size={[560, 96]}
      centerX={0}
      y={150}
      align="center"
      valign="middle"
      wrap
      shrink
    >
      <Script of="game/module/kit/CountdownScript" />
    </RimText>
    <TapToClose />
  </Banner>
);
