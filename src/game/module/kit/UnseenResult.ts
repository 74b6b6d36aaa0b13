import type { Script } from '@/engine';

/** The last of the results that are paid for and shown before they are kept. Its answer may find the page closed. */
export class UnseenResult<Subject extends object, Result> {
  #last: { subject: Subject; answer: Promise<Result | undefined> } | undefined;

  /** Where this comes to nothing, as while another is under way, the one before it is still to be seen. */
  expect(subject: Subject, answer: Promise<Result | undefined>): void {
    const former = this.#last?.subject === subject ? this.#last.answer : undefined;
    this.#last = { subject, answer: answer.then(result => result ?? former) };
  }

  /** Runs `show` once it is there, unless it has been seen, or the page has closed or shows something else by then. */
  async showOn(
    page: Script,
    subjectOf: () => Subject | null | undefined,
    show: (result: Result) => void,
  ): Promise<void> {
    const last = this.#last;
    if (!last || last.subject !== subjectOf()) return;
    const result = await page.whileEnabled(last.answer);
    // A page behind another tab is enabled, too.
    if (!result || last !== this.#last || last.subject !== subjectOf() || !page.node.isShown) return;
    this.#last = undefined;
    show(result);
  }
}
