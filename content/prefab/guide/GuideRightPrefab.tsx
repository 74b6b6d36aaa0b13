/*
 * A guide pointer with its words to the right.
 */
import { ARROW_LENGTH, Arrow, Pointer, TIP } from './pointer';

/**
 * The quarter turn lays the arrow rightwards from the point; -46 centres the words on it.
 */
export default (
  <Pointer tip={[ARROW_LENGTH + 4, -TIP.height / 2]}>
    <Arrow angle={90} />
  </Pointer>
);
