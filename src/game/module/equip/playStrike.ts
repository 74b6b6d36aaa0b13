import type { MovieClipScript } from '@/framework/avatar/MovieClipScript';

/** Plays the effect of strengthening: the heat closes in, `struck` runs, and the burst fades. */
export function playStrike(effect: MovieClipScript, struck: () => void): void {
  const play = (action: string, done: () => void) => {
    effect.node.active = true;
    effect.changeAction(action);
    effect.setPlayCompleteHandler(done);
  };
  play('mc1', () => {
    play('mc2', () => {
      effect.node.active = false;
    });
    struck();
  });
}
