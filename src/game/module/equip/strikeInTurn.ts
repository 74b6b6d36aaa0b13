import { clock, type Node, taps, timers } from '@/engine';
import type { MovieClipScript } from '@/framework/avatar/MovieClipScript';

/** As long as the heat takes to close in on a part. */
const HEAT_MS = 200;
/** However many parts a press raises, the next one is heard within 0.9 s, also where frames take long. */
const LONGEST_WALK_MS = 800;

interface Walk<Part> {
  /** Whose press has raised them. */
  button: Node;
  /** Shows the part on which the heat closes in for `ms`, and answers with its effect. */
  heat(part: Part, ms: number): MovieClipScript;
  strike?(part: Part): void;
  done(): void;
}

/** Strikes the parts that a press has raised, one after the other. It ends early where the effect under way is hidden. */
export function strikeInTurn<Part>(parts: readonly Part[], { button, heat, strike, done }: Walk<Part>): void {
  taps.limitBurst(button);
  const start = clock.real;
  const pace = Math.min(HEAT_MS, LONGEST_WALK_MS / parts.length);
  const walk = (at: number) => {
    if (at === parts.length) {
      done();
      return;
    }
    const effect = heat(parts[at], pace);
    const burst = () => {
      play(effect, 'mc2', () => {
        effect.node.active = false;
      });
      strike?.(parts[at]);
      walk(at + 1);
    };
    play(effect, 'mc1');
    const left = start + (at + 1) * pace - clock.real;
    // A long frame brings several parts at once.
    if (left > 0) timers.once(effect, left, burst);
    else burst();
  };
  walk(0);
}

function play(effect: MovieClipScript, action: string, done = () => {}): void {
  // The end of what it still plays would count as the end of this action.
  effect.stop();
  effect.node.active = true;
  effect.changeAction(action);
  effect.setPlayCompleteHandler(done);
}
