import { CloseButton } from './buttons';
import { Box, Image, Label, type PropsOf, TextInput } from './elements';
import { ink, piece } from './look';

type BoxProps = PropsOf<typeof Box>;
type ImageProps = PropsOf<typeof Image>;

/** Parchment to write on. */
export const Paper = (props: ImageProps) => <Image skin={piece('panel-paper')} {...props} />;

/** One row of a list; "ready" has something to claim, "done" is finished with. */
export const Row = ({ state, ...props }: ImageProps & { state?: 'ready' | 'done' }) => (
  <Image skin={piece(state ? `panel-row-${state}` : 'panel-row')} {...props} />
);

/** Dark lacquer with a gold line. */
export const Lacquer = (props: ImageProps) => <Image skin={piece('panel-lacquer-plain')} {...props} />;

/** A dark pane through which the map shows. */
export const Glass = (props: ImageProps) => <Image skin={piece('panel-glass')} {...props} />;

/** A line to type in. */
export const Field = (props: PropsOf<typeof TextInput>) => (
  <TextInput
    skin={piece('panel-input')}
    height={64}
    padding={16}
    fontSize={26}
    color={ink.onLacquer}
    promptColor={ink.quietOnLacquer}
    {...props}
  />
);

const TITLE_SIZE = 46;
const PLAQUE_HEIGHT = 88;

const ANY_WORDS_WIDTH = 360;

interface TitleProps {
  titleId?: string;
  /** For titles from tables or callers: these words must fit, whatever they are. */
  anyWords?: boolean;
}

/** The brushed title on its board between two clouds; `titleId` lets a script change the words. */
export function TitlePlaque({ title, titleId, anyWords, ...box }: { title: string } & TitleProps & BoxProps) {
  const width = anyWords ? ANY_WORDS_WIDTH : Math.max(title.length, 2) * (TITLE_SIZE + 6) + 104;
  // With the brush these look like 科, J and I.
  const isMisread = /[料F1]/.test(title);
  return (
    <Box size={[width, PLAQUE_HEIGHT]} centerX={0} {...box}>
      <Image skin={piece('title-cloud')} at={[16, 38]} scaleX={-1} />
      <Image skin={piece('title-cloud')} at={[width - 16, 38]} />
      <Image skin={piece('title-plaque')} inset={0} />
      <Label
        id={titleId}
        text={title}
        font={isMisread ? 'Serif' : 'Brush'}
        fontSize={isMisread ? TITLE_SIZE - 6 : TITLE_SIZE}
        letterSpacing={6}
        color={ink.title}
        stroke={3}
        strokeColor={ink.rim}
        centerX={0}
        centerY={-3}
        {...(anyWords && {
          letterSpacing: 2,
          width: width - 80,
          align: 'center',
          shrink: true,
        })}
      />
    </Box>
  );
}

interface FrameProps extends TitleProps, BoxProps {
  title?: string;
  /** Name of the close button; false leaves it out. */
  close?: string | false;
}

/** Children are placed from the frame's upper left corner; below y 56 they clear the title. */
const frame =
  (skin: string, defaults: BoxProps) =>
  ({ title, titleId, anyWords, close = 'btnClose', children, ...box }: FrameProps) => (
    <Box touch="catch" {...defaults} {...box}>
      <Image skin={piece(skin)} inset={[0, 0, -6, 0]} />
      {children}
      {title !== undefined && <TitlePlaque title={title} titleId={titleId} anyWords={anyWords} y={-40} />}
      {close !== false && <CloseButton id={close} right={-8} top={-14} />}
    </Box>
  );

/** A whole window: 692 wide, its content from x 18 and 656 wide. */
export const Window = frame('panel-window', { width: 692, height: 1176, centerX: 0, centerY: 28 });

/** A smaller frame in the middle of the screen. */
export const Popup = frame('panel-lacquer', { width: 600, height: 440, centerX: 0, centerY: 0 });

/** A root that covers its layer, whatever the screen's size, and lets touches beside its children through. */
export const Screen = (props: BoxProps) => <Box inset={0} touch="through" {...props} />;
