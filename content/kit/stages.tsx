import { Script } from './element';
import { Box, Digits, HBox, Image, type PropsOf } from './elements';
import { bigPicture, footOf, ink, PAGE_WIDTH, piece } from './look';
import { RimText } from './texts';

type BoxProps = PropsOf<typeof Box>;

interface PictureProps extends BoxProps {
  /** The file of a `stage` or `banner` of content/art/place/scenery.ts, drawn for this height. */
  picture: string;
  /** Lets a script change the picture. */
  pictureId?: string;
}

const Picture = ({ id, file }: { id?: string; file: string }) => (
  <Image id={id} skin={bigPicture(file)} inset={0} script="game/module/kit/BigPictureScript" />
);

const Frame = () => <Image skin={piece('picture-frame')} inset={-1} touch="none" />;

interface StageProps extends PictureProps {
  /** Stands a `Model` on the pedestal. */
  model?: boolean;
  /** Shows `Power` under the pedestal. */
  power?: boolean;
  /** Darkens so much of the foot, for words. */
  foot?: number;
}

/** The heart of a window in which something grows. Figures stand in its middle, at `footOf(height)`. */
export const Stage = ({
  picture,
  pictureId,
  model,
  power,
  foot,
  height = 560,
  children,
  ...box
}: StageProps) => (
  <Box width={PAGE_WIDTH} height={height} {...box}>
    <Picture id={pictureId} file={picture} />
    {!!foot && <Image skin={piece('shade-foot')} left={0} right={0} bottom={0} height={foot} />}
    <Frame />
    {model && <Model at={[PAGE_WIDTH / 2, footOf(height)]} />}
    {power && <Power left={0} right={0} y={footOf(height) + 40} />}
    {children}
  </Box>
);

interface TopBannerProps extends PictureProps {
  /** A few large words, "bannerTitle", and under them a sentence, "bannerNote". */
  title?: string;
  note?: string;
  /** Darkens the foot for a `RewardTrack` or a line of text. */
  foot?: boolean;
}

/** The head of a list. */
export function TopBanner(props: TopBannerProps) {
  const { picture, pictureId, title, note, foot, children, ...box } = props;
  return (
    <Box width={PAGE_WIDTH} height={220} {...box}>
      <Picture id={pictureId} file={picture} />
      <Image skin={piece('shade-left')} left={0} top={0} bottom={0} width={440} />
      {foot && <Image skin={piece('shade-foot')} left={0} right={0} bottom={0} height={96} />}
      <Frame />
      {title !== undefined && (
        <RimText id="bannerTitle" text={title} fontSize={38} stroke={3} color={ink.title} at={[26, 22]} />
      )}
      {note !== undefined && (
        <RimText id="bannerNote" text={note} at={[28, 78]} width={360} leading={6} wrap />
      )}
      {children}
    </Box>
  );
}

/** "战力" and its figure, "fontPower", centred in the box. */
export const Power = (box: PropsOf<typeof HBox>) => (
  <HBox height={48} gap={6} align="center" justify="center" {...box}>
    <Image skin={piece('word-power')} />
    <Digits id="fontPower" skin={piece('digits-power')} scale={0.75} />
  </HBox>
);

/** The feet of a figure that a script puts there, with `boxModel = node(MovieClipScript)`. */
export const Model = (box: BoxProps) => (
  <Box size={[0, 0]} {...box}>
    <Box id="boxModel" size={[0, 0]}>
      <Script of="framework/avatar/MovieClipScript" loop />
    </Box>
  </Box>
);

/** A round head in its ring; `id` names the picture. */
export const Portrait = ({ id, children, ...box }: BoxProps) => (
  <Box size={[112, 114]} {...box}>
    <Image skin="atlas/main/portrait-ground.png" at={[8, 7, 96, 96]} />
    <Image id={id} at={[9, 8, 94, 94]} />
    <Image skin={piece('portrait-ring')} at={[0, 0, 112, 114]} />
    {children}
  </Box>
);
