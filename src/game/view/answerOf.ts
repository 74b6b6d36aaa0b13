import { type Node, untilGone } from '@/engine';

/**
 * Opens a window that calls back, and answers with what it says first: with nothing where it goes without a word or
 * never comes.
 *
 *     const choice = await answerOf<Choice>(cb => locations.showLocationView(id, { cb }));
 */
export function answerOf<Answer>(
  open: (callBack: (answer?: Answer) => void) => Promise<Node | undefined>,
): Promise<Answer | undefined> {
  return new Promise(answer => {
    void open(answer)
      .then(untilGone)
      .then(() => answer(undefined));
  });
}
