/*
 * Builds the pair of summon buttons used by the main summoning window and by the result popup. The
 * left column adds a free summon and a countdown to its price and button; the right one has the
 * price and button only.
 */
import {
  Box,
  CostLine,
  Countdown,
  DarkButton,
  GoldButton,
  Image,
  ink,
  type PropsOf,
  piece,
  RedDot,
  RimText,
} from '@content/kit';

/**
 * Two columns need at least 376; the callers pass 392 or 402, which leaves 16 or 26 between them.
 */
const WIDTH = 188;

/**
 * Comes first in each column so that the price is drawn over it.
 */
const Pill = () => <Image skin={piece('pill')} size={[WIDTH, 40]} />;

/** The single and the ten-fold summon under their prices; a script binds it with `buttons = node(CallButtonsScript)`. */
export function CallButtons({ gold, ...box }: { gold?: boolean } & PropsOf<typeof Box>) {
  // The capital letter matters: JSX would read a lowercase tag as the name of a built-in element.
  const Ten = gold ? GoldButton : DarkButton;
  // `box` is spread last, so a caller's props win over the id, height and script given here.
  return (
    <Box id="buttons" height={146} script="game/module/call/CallButtonsScript" {...box}>
      <Box width={WIDTH} left={0}>
        <Pill />
        <CostLine id="costOne" withOwned onLacquer width={WIDTH} />
        <DarkButton id="btnOne" caption="召唤1次" width={WIDTH} y={46} />
        <Box id="boxFree" size={[WIDTH, 40]}>
          <RimText text="免费1次" fontSize={24} color={ink.goodOnLacquer} centered />
          <RedDot visible right={-4} top={40} />
        </Box>
        <Countdown
          id="labelCountdown"
          pattern="{p0}后免费"
          fontSize={20}
          at={[0, 118, WIDTH, 28]}
          align="center"
        />
      </Box>
      <Box width={WIDTH} right={0}>
        <Pill />
        <CostLine id="costTen" withOwned onLacquer width={WIDTH} />
        <Ten id="btnTen" caption="召唤10次" width={WIDTH} y={46} />
      </Box>
    </Box>
  );
}
