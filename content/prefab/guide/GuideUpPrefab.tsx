/*
 * A guide pointer with its words above the point.
 */
import { ARROW_LENGTH, Arrow, Pointer, TIP } from './pointer';

/**
 * The words end at -64, just where the unturned arrow begins.
 */
export default (
  <Pointer tip={[-TIP.width / 2, -ARROW_LENGTH - TIP.height]}>
    <Arrow />
  </Pointer>
);
