import { Box, Image, Lacquer, Panel } from '@content/kit';
import { EMOTICONS } from '@/core/const/social/chat';

const [PAGE, COLUMNS, ROWS] = [518, 7, 3];
const STEP = PAGE / COLUMNS;
/** Far enough apart that a quick tap below the last one isn't taken for its repetition. */
const ROW = 66;
const HEIGHT = ROWS * ROW;

function cellOf(index: number) {
  const page = Math.floor(index / (COLUMNS * ROWS));
  const row = Math.floor(index / COLUMNS) % ROWS;
  return <Image id="icons" at={[page * PAGE + (index % COLUMNS) * STEP + 17, row * ROW + 13, 40, 40]} />;
}

export default (
  <Lacquer size={[PAGE + 32, HEIGHT + 32]} script="game/module/chat/ChatEmoticonScript">
    <Panel id="list" axis="horizontal" paging at={[16, 16, PAGE, HEIGHT]}>
      <Box size={[2 * PAGE, HEIGHT]}>{Array.from({ length: EMOTICONS }, (_, index) => cellOf(index))}</Box>
    </Panel>
  </Lacquer>
);
