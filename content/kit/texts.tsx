import { Box, Label, type PropsOf, RichText } from './elements';
import { ink } from './look';

type LabelProps = PropsOf<typeof Label>;

/** Text to read on lacquer. */
export const Text = (props: LabelProps) => <Label fontSize={24} color={ink.onLacquer} {...props} />;

/** Text to read on a sheet or a row. */
export const PaperText = (props: LabelProps) => <Label fontSize={24} color={ink.onPaper} {...props} />;

/** A remark on lacquer that may be overlooked. */
export const Note = (props: LabelProps) => <Label fontSize={20} color={ink.quietOnLacquer} {...props} />;

export const PaperNote = (props: LabelProps) => <Label fontSize={20} color={ink.quietOnPaper} {...props} />;

/** Text on a picture: bold, with an ink rim. */
export const RimText = (props: LabelProps) => (
  <Label fontSize={22} bold color={ink.onLacquer} stroke={2} strokeColor={ink.rim} {...props} />
);

/** Running text with colours and links; it wraps at its width. */
export const Markup = (props: PropsOf<typeof RichText>) => (
  <RichText wrap fontSize={24} leading={6} color={ink.onLacquer} {...props} />
);

const HEADING_SIZE = 22;

/** Gold words that open a block, with a hair line to the block's end. */
export function Heading({ text, ...box }: { text: string } & PropsOf<typeof Box>) {
  return (
    <Box height={32} {...box}>
      <Label text={text} fontSize={HEADING_SIZE} bold color={ink.heading} centerY={0} />
      <Box fill="#E8BA5A59" left={text.length * HEADING_SIZE + 12} right={0} height={2} centerY={0} />
    </Box>
  );
}
