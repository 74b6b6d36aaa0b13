import { Box, FaceLight, PAGE_WIDTH, type PropsOf, RedDot, SeatFace } from '@content/kit';
import { SEATS } from '@/services/seat/seats';

export const HEADS_HEIGHT = 124;
const STEP = 132;

/** The four seats on top of a window that works on one of them; `redIds` are their dots, by seat. */
export const HeroHeadList = ({ redIds, ...box }: { redIds?: readonly number[] } & PropsOf<typeof Box>) => (
  <Box
    id="headList"
    size={[PAGE_WIDTH, HEADS_HEIGHT]}
    script="game/module/general/HeroHeadListScript"
    {...box}
  >
    {SEATS.map(seat => (
      <SeatFace id="heads" centerX={(seat - 1.5) * STEP} y={4}>
        <FaceLight />
        {redIds && <RedDot redId={redIds[seat]} />}
      </SeatFace>
    ))}
  </Box>
);

export default <HeroHeadList />;
