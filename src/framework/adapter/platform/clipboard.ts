/*
 * Copies text through the mini-game runtime if there is one, else through the browser's clipboard
 * API, and by selection when that fails. Failure of the first two never rejects.
 */
import { outcomeOf, runtime } from './runtime';

export const clipboard = {
  /** Answers whether the text was copied. */
  async write(text: string): Promise<boolean> {
    const miniGame = runtime.miniGame();
    if (miniGame) {
      return outcomeOf(outcome => miniGame.setClipboardData({ data: text, ...outcome })).then(
        () => true,
        () => false,
      );
    }
    try {
      await navigator.clipboard.writeText(text);
      return true;
    } catch {
      return copyBySelection(text);
    }
  },
};

/** Pages served without TLS have no clipboard API. */
function copyBySelection(text: string): boolean {
  const field = document.createElement('textarea');
  field.value = text;
  field.readOnly = true;
  // Invisible but still rendered, since text under `display:none` can't be selected for copying.
  field.style.cssText = 'position:fixed;opacity:0';
  document.body.append(field);
  field.select();
  const copied = document.execCommand('copy');
  field.remove();
  return copied;
}
