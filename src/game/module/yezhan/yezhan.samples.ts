/*
 * Opening states for previews of the field battle window, one of them with a try recovering.
 */
import { FIELD_WINDOW } from '@/core/const/contest/yezhan';
import type { WindowSamples } from '@/game/view/ViewArgs';

export default {
  [FIELD_WINDOW]: { supreme: () => ({}), recovering: { as: 'lv30', gm: ['times 54 4'] } },
} satisfies WindowSamples;
