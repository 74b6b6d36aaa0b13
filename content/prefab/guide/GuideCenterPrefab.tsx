/*
 * A guide pointer whose arrow is part of the words.
 */
import { ARROW_LENGTH, Arrow, Pointer, TIP } from './pointer';

/**
 * Counted from the words at -190 by -168, the arrow at 190 by 168 comes back to the meant point.
 */
export default (
  <Pointer
    tip={[-TIP.width / 2, -ARROW_LENGTH - TIP.height - 12]}
    tail={<Arrow id="ImageArraw" at={[TIP.width / 2, TIP.height + ARROW_LENGTH + 12]} />}
  />
);
