import { setTimeout as sleep } from 'node:timers/promises';
import { inProject } from '@tools/project';
import type { Page } from 'playwright-core';
import type {} from '@/dev/probe.dev';

/** Generous, since a test machine draws without a GPU and runs several browsers at once. */
const PATIENCE_MS = 60_000;
/** From seeing something to tapping it. */
const REACTION_MS = 600;
/** Between two taps of a calm finger. */
const REST_MS = 400;

/** Somebody at a browser. Targets are a node's name or its text, as `vantreth.find` takes them. */
export class Player {
  /** Uncaught errors and error lines of the page. */
  readonly errors: string[] = [];
  #lastTap = 0;

  constructor(readonly page: Page) {
    page.on('pageerror', error => this.errors.push(error.stack ?? error.message));
    page.on('console', line => line.type() === 'error' && this.errors.push(line.text()));
  }

  /** Opens an address, as if it were typed in. */
  async visit(url: string): Promise<void> {
    await this.page.goto(url);
    await this.settle();
  }

  /** Waits until a new page has the game's code, and has it draw seldom. */
  async settle(): Promise<void> {
    await this.until('the game starts', () => 'vantreth' in globalThis);
    await this.page.evaluate(() => vantreth.drawEvery(1000));
  }

  /** Waits until the target is shown, stands still and lies under no loading overlay, then clicks or touches it. */
  async tap(target: string): Promise<void> {
    await this.finds(target);
    await this.misses('LoadingView');
    await this.pass(REACTION_MS);
    await sleep(this.#lastTap + REST_MS - Date.now());
    const { x, y } = await this.locate(target);
    await this.page.mouse.click(x, y);
    this.#lastTap = Date.now();
  }

  /** Closes all windows and opens this one, with one of its samples. */
  async open(viewId: number, sample?: string): Promise<void> {
    await this.page.evaluate(() => windows.closeAll());
    await this.page.evaluate(([id, name]) => windows.open(id, name), [viewId, sample] as const);
  }

  nick(): Promise<string> {
    return this.page.evaluate(() => vantreth.services.playerService.userInfo.nick);
  }

  /** Types into a text input, over whatever stood there. */
  async type(target: string, text: string): Promise<void> {
    await this.tap(target);
    await this.until(`${target} takes the keyboard`, () =>
      document.activeElement?.matches('input, textarea'),
    );
    await this.page.keyboard.press('Control+A');
    await (text ? this.page.keyboard.insertText(text) : this.page.keyboard.press('Delete'));
    await this.page.evaluate(() => (document.activeElement as HTMLElement).blur());
  }

  /** Waits until a shown text holds these words. */
  sees(words: string): Promise<unknown> {
    return this.until(
      `"${words}" is shown`,
      wanted => vantreth.texts().some(text => text.includes(wanted)),
      words,
    );
  }

  /** Waits until the target is shown. */
  finds(target: string): Promise<unknown> {
    return this.until(`${target} is shown`, wanted => Boolean(vantreth.find(wanted)), target);
  }

  /** Waits until the target is gone. */
  misses(target: string): Promise<unknown> {
    return this.until(`${target} is gone`, wanted => !vantreth.find(wanted), target);
  }

  texts(): Promise<string[]> {
    return this.page.evaluate(() => vantreth.texts());
  }

  /** Lets the game's clock run ahead. */
  pass(ms: number): Promise<void> {
    return this.page.evaluate(time => vantreth.clock.pass(time, 50), ms);
  }

  /** Lets fights and waits run ahead until the target is shown. */
  async hurryTo(target: string): Promise<void> {
    for (let seconds = 0; seconds < 300; seconds++) {
      if (await this.page.evaluate(wanted => Boolean(vantreth.find(wanted)), target)) return;
      await this.pass(1000);
      await sleep(50);
    }
    await this.finds(target);
  }

  /** Where the target's middle is on the page, once it has stopped moving. */
  async locate(target: string): Promise<{ x: number; y: number }> {
    for (let last = ''; ; await sleep(40)) {
      const place = await this.until(`${target} is shown`, wanted => vantreth.locate(wanted), target);
      if (JSON.stringify(place) === last) return place;
      last = JSON.stringify(place);
    }
  }

  /** Asks in the page, again and again, until the answer is truthy. */
  async until<Answer, Given = undefined>(
    what: string,
    ask: (given: Given) => Answer,
    given?: Given,
  ): Promise<NonNullable<Answer>> {
    for (const end = Date.now() + PATIENCE_MS; Date.now() < end; await sleep(50)) {
      const answer = await this.page.evaluate(ask as (given: unknown) => Answer, given as unknown);
      if (answer) return answer;
    }
    const file = await this.shot(`failed-${Date.now()}`);
    const shown = await this.page.evaluate(() => globalThis.vantreth?.texts().join(' | '));
    throw new Error(
      [`Waited in vain until ${what}.`, `Shown (${file}): ${shown}`, ...this.errors].join('\n'),
    );
  }

  /** Waits until all that is loading has arrived. */
  async hasLoaded(): Promise<void> {
    for (let quiet = 0, tries = 0; quiet < 3 && tries < 100; tries++) {
      await sleep(100);
      quiet = (await this.page.evaluate(() => globalThis.vantreth?.loader.busy)) ? 0 : quiet + 1;
    }
  }

  /** Writes a picture of the page, once all has arrived; answers with its file. */
  async shot(name: string): Promise<string> {
    await this.hasLoaded();
    await this.page.evaluate(() => globalThis.vantreth?.draw());
    const path = inProject(`build/shots/${name}.png`);
    await this.page.screenshot({ path, timeout: PATIENCE_MS });
    return path;
  }
}
