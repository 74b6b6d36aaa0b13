/*
 * A guide pointer with its words below the point.
 */
import { ARROW_LENGTH, Arrow, Pointer, TIP } from './pointer';

/**
 * Half a turn puts the arrow below the point, 64 long, with 4 free before the words.
 */
export default (
  <Pointer tip={[-TIP.width / 2, ARROW_LENGTH + 4]}>
    <Arrow angle={180} />
  </Pointer>
);
