/*
 * Builds the descriptions of two kinds of list row and of a button column that covers a row.
 * Nothing here keeps state: each function turns its flags into a few numbers and lays its tags out
 * from them. Parts that share a place are all built together, so choosing which one shows is left
 * to the row's script.
 */
import { DarkButton, GoldButton } from './buttons';
import { Box, Image, type PropsOf } from './elements';
import { Lacquer, Row } from './frames';
import { RewardGrid } from './items';
import { ink, PAGE_WIDTH, piece } from './look';
import { Portrait } from './stages';
import { PaperNote, PaperText } from './texts';
import { ProgressBar, RedDot } from './widgets';

type BoxProps = PropsOf<typeof Box>;

/** The `cell` of a list of each. */
export const CLAIM_ROW = [PAGE_WIDTH, 124] as const;
/**
 * The extra 28 in height is for the rewards under the title, which start at 60, are 74 high and so
 * end at 134.
 */
export const WIDE_CLAIM_ROW = [PAGE_WIDTH, 152] as const;
export const RANK_ROW = [PAGE_WIDTH, 100] as const;

const Ground = () => <Row id="imageRow" inset={[0, 0, -4, 0]} />;
const line = { valign: 'middle', shrink: true } as const;

/**
 * What is neither flag goes to the outer `Box` after its default size and so can override it, but
 * the numbers inside stay fitted to `PAGE_WIDTH`.
 */
interface ClaimRowProps extends BoxProps {
  /** Has a picture, 72 wide, before its words. */
  icon?: boolean;
  /** Up to five rewards under the title, in place of two beside it. */
  wide?: boolean;
}

/** A task or an offer with its progress, rewards and button; its `script` extends `ClaimRowBase`. */
export function ClaimRow({ icon, wide, children, ...box }: ClaimRowProps) {
  const x = icon ? 108 : 24;
  // Words end at 480 in a wide row, else at 326, short of the rewards at 334. Wide and without an
  // icon, 456 is left, and five rewards need 5 * 74 + 4 * 10 = 410.
  const room = (wide ? 480 : 326) - x;
  // The 104 leaves space for the count beside the bar: with an icon, room is 218 and the bar 114,
  // so the count ends at 108 + 122 + 100 = 330.
  const bar = wide ? 132 : room - 104;
  // Both buttons and the waiting label share this place; a wide row lowers it to clear the bar
  // above.
  const action = { width: 140, right: 14, centerY: wide ? 26 : 2 };
  return (
    <Box size={wide ? WIDE_CLAIM_ROW : CLAIM_ROW} {...box}>
      <Ground />
      {icon && <Image id="imageIcon" size={[74, 76]} x={20} centerY={0} />}
      <PaperText id="labelTitle" fontSize={26} bold at={[x, 14, room, 38]} {...line} />
      {wide ? (
        <Box id="boxProgress" size={[bar, 22]} right={18} y={26}>
          <ProgressBar id="bar" width={bar} labelId="labelProgress" />
        </Box>
      ) : (
        <Box id="boxProgress" at={[x, 54, room, 26]}>
          <ProgressBar id="bar" width={bar} height={18} y={4} />
          <PaperText id="labelProgress" fontSize={22} bold at={[bar + 8, 0, 100, 26]} {...line} />
        </Box>
      )}
      <PaperNote
        id="labelNote"
        {...line}
        {...(wide ? { size: [160, 28], right: 8, y: 20, align: 'center' } : { at: [x, 84, room, 28] })}
      />
      <RewardGrid
        id="rewards"
        line="horizontal"
        cell={74}
        gap={[10, 0]}
        showName={false}
        at={wide ? [x, 60, room, 74] : [334, 25, 160, 74]}
      />
      <GoldButton id="btnClaim" caption="领 取" {...action}>
        <RedDot visible right={0} top={-6} />
      </GoldButton>
      <DarkButton id="btnGo" caption="前 往" {...action} />
      <PaperText id="labelWaiting" color={ink.quietOnPaper} align="center" bold {...action} />
      <Image id="imageDone" skin={piece('tb_yilingqu')} right={16} centerY={action.centerY} />
      {children}
    </Box>
  );
}

/** A place in a ranking; its `script` extends `RankRowBase`. `room` on the right is left to its children. */
export function RankRow({ head, room = 0, children, ...box }: { head?: boolean; room?: number } & BoxProps) {
  // Past the portrait, which starts at 100 and is 112 * 0.72, about 81, wide.
  const x = head ? 192 : 112;
  // Stops 6 short of the value: with no `room`, words end at 656 - 210 = 446 and the value starts
  // at 452.
  const words = { left: x, right: room + 210, ...line };
  const value = { width: 180, right: room + 24, align: 'right', ...line } as const;
  return (
    <Box size={RANK_ROW} {...box}>
      <Ground />
      <Image id="imageRank" size={[64, 70]} x={24} centerY={2} />
      <PaperText
        id="labelRank"
        fontSize={30}
        bold
        size={[80, 44]}
        x={16}
        centerY={0}
        align="center"
        {...line}
      />
      {head && <Portrait id="imageHead" at={[100, 10]} scale={0.72} />}
      <PaperText id="labelName" fontSize={26} bold height={36} {...words} />
      <PaperNote id="labelNote" y={54} height={28} {...words} />
      <PaperNote id="labelCaption" y={18} height={28} {...value} />
      <PaperText id="labelValue" fontSize={28} bold color={ink.accentOnPaper} height={38} {...value} />
      {children}
    </Box>
  );
}

/** A hidden column of buttons, by id and caption, for a row of the page that it covers; see `PlayerMenuBase`. */
export function RowMenu({ buttons, ...box }: { buttons: Record<string, string> } & BoxProps) {
  // Keys become the buttons' ids. Two entries give a height of 34 + 2 * 62 = 158, with buttons at
  // 20 and 82.
  const entries = Object.entries(buttons);
  return (
    <Box id="menu" inset={0} visible={false} {...box}>
      <Box id="imageMask" inset={0} />
      <Lacquer id="boxMenu" size={[196, 34 + entries.length * 62]} touch="catch">
        {entries.map(([id, caption], index) => (
          <DarkButton id={id} plate="s" caption={caption} width={156} x={20} y={20 + index * 62} />
        ))}
      </Lacquer>
    </Box>
  );
}
