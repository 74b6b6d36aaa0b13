import type { Node } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';

/** Plays an `Effect` from its start and puts it away again. One that is cut short never runs `done`. */
export function playOnce(effect: Node, done?: () => void): void {
  effect.active = false;
  effect.active = true;
  effect.getComponent(MovieClipScript)!.setPlayCompleteHandler(() => {
    effect.active = false;
    done?.();
  });
}
