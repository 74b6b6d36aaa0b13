import { LocationUtil } from '@/game/view/LocationUtil';
import type { Play } from './play';

const FRAME_MS = 100;
const PATIENCE_MS = 400_000;

/** Lets game time pass until something holds. */
export async function until(game: Play, holds: () => unknown): Promise<void> {
  for (let waited = 0; !holds(); waited += FRAME_MS) {
    if (waited > PATIENCE_MS)
      throw new Error(`Waited in vain until ${holds}, with ${LocationUtil.shared.openIds} open`);
    await game.pass(FRAME_MS, FRAME_MS);
  }
}

export const opening = (game: Play, id: number) => until(game, () => game.isOpen(id));
