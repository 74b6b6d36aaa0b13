/** What of the engine only a real browser can show: its text fields, wheel, sound, alerts and drawing. */
import type { Player } from '@test/support/Player';
import { usePlayground } from '@test/support/usePlayground';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import type { Panel, Template, TextInput } from '@/engine';
import type { NodeDescription } from '@/engine/description';

const playground = await usePlayground();

declare global {
  var playing: AudioBufferSourceNode[];
  var hidePage: () => void;
}

/** Lays these nodes over the account form, on a white ground. */
async function show(player: Player, ...child: NodeDescription[]): Promise<void> {
  await player.finds('LoginView');
  const root = { type: 'Box', props: { width: 720, height: 1278, fill: '#ffffff', touch: 'catch' }, child };
  await player.page.evaluate(
    async file => {
      vantreth.loader.supply('trial.json', JSON.parse(file));
      vantreth.stage.addChild((await vantreth.loader.load<Template>('trial.scene'))!.create());
    },
    JSON.stringify({ requires: [], root }),
  );
}

const textOf = (player: Player, name: string) =>
  player.page.evaluate(target => (vantreth.find(target) as TextInput).text, name);

test('Enter makes a new line in a field of several lines, and ends the typing of a masked password', async () => {
  const player = await playground.join();
  await show(
    player,
    { type: 'TextInput', props: { name: 'notice', width: 400, height: 200, multiline: true } },
    { type: 'TextInput', props: { name: 'secret', y: 300, width: 400, height: 60, password: true } },
  );
  const { keyboard } = player.page;

  await player.tap('notice');
  await keyboard.insertText('天地');
  await keyboard.press('Enter');
  await keyboard.type('b');
  await player.tap('secret');
  expect(await player.page.getAttribute('input', 'type')).toBe('password');
  await keyboard.type('abc');
  await keyboard.press('Enter');

  expect(await player.page.locator('input, textarea').count()).toBe(0);
  expect([await textOf(player, 'notice'), await textOf(player, 'secret')]).toEqual(['天地\nb', 'abc']);
  expect(await player.texts()).toContain('•••');
});

test('a tap that a busy page hears late counts from when it was made', async () => {
  const player = await playground.join();
  const box = { width: 400, height: 400 };
  await show(
    player,
    { type: 'Box', props: { name: 'below', ...box } },
    { type: 'Box', props: { name: 'above', ...box } },
  );
  const { x, y } = await player.locate('above');
  const heard = await player.page.evaluate(
    place => {
      const names: string[] = [];
      for (const name of ['above', 'below']) {
        const node = vantreth.find(name)!;
        node.onClick(node, () => {
          names.push(name);
          node.visible = false;
        });
      }
      for (const timeStamp of [1000, 1400]) {
        const event = { ...place, pointerId: 1, bubbles: true };
        document.querySelector('canvas')!.dispatchEvent(new PointerEvent('pointerdown', event));
        const release = new PointerEvent('pointerup', event);
        dispatchEvent(Object.defineProperty(release, 'timeStamp', { value: timeStamp }));
      }
      return names;
    },
    { clientX: x, clientY: y },
  );
  expect(heard).toEqual(['above', 'below']);
});

test('the wheel moves a panel as far as it would move a page', async () => {
  const player = await playground.join();
  const content = { type: 'Box', props: { width: 400, height: 2000 } };
  await show(player, { type: 'Panel', props: { name: 'panel', width: 400, height: 400 }, child: [content] });
  const { x, y } = await player.locate('panel');
  await player.page.mouse.move(x, y);
  await player.page.mouse.wheel(0, 100);
  // The screen is half as large as the design.
  expect(await player.until('it moves', () => (vantreth.find('panel') as Panel).value)).toBeCloseTo(200);
});

test('an error that comes again and again is shown in three alerts, no more', async () => {
  const player = await playground.join();
  await player.finds('LoginView');
  const alerts: string[] = [];
  player.page.on('dialog', dialog => {
    alerts.push(dialog.message());
    void dialog.dismiss();
  });
  await player.page.evaluate(() => {
    vantreth.stage.errorAlert = true;
    for (let count = 0; count < 5; count++) reportError(new Error('broken'));
  });
  expect(alerts).toEqual(Array(3).fill(expect.stringContaining('broken')));
});

test('music loops without the silence at its ends, and rests while the player is away', async () => {
  const player = await playground.seat();
  await player.page.addInitScript(() => {
    globalThis.playing = [];
    const { start } = AudioBufferSourceNode.prototype;
    AudioBufferSourceNode.prototype.start = function () {
      playing.push(this);
      start.call(this);
    };
  });
  await player.visit(`${playground.url}/?as=rich`);
  const cutOff = await player.until('music plays', () => {
    const music = playing.find(source => source.loop);
    return music && { start: music.loopStart, end: music.buffer!.duration - music.loopEnd };
  });
  expect(cutOff.start + cutOff.end).toBeGreaterThan(0);
  expect(cutOff.start + cutOff.end).toBeLessThan(0.2);

  for (const [event, state] of Object.entries({ blur: 'suspended', focus: 'running' })) {
    await player.page.evaluate(type => dispatchEvent(new Event(type)), event);
    await player.until(`sound is ${state}`, wanted => playing[0].context.state === wanted, state);
  }
  expect(await player.page.evaluate(() => playing.filter(source => source.loop).length)).toBe(1);
});

test('a hidden page, whose timers are held back, fights on, and an hour of sleep costs it no reply', async () => {
  const player = await playground.seat();
  await player.page.addInitScript(() => {
    const { setTimeout, setInterval, requestAnimationFrame } = globalThis;
    const now = performance.now.bind(performance);
    let slept = 0;
    const held =
      (run: TimerHandler) =>
      (...args: unknown[]) =>
        slept || (run as (...args: unknown[]) => void)(...args);
    Object.assign(globalThis, {
      setTimeout: (run: TimerHandler, ms?: number) => setTimeout(held(run), ms),
      setInterval: (run: TimerHandler, ms?: number) => setInterval(held(run), ms),
      requestAnimationFrame: (run: FrameRequestCallback) => requestAnimationFrame(held(run)),
    });
    performance.now = () => now() + slept;
    globalThis.hidePage = () => {
      slept = 3_600_000;
      Object.defineProperty(document, 'hidden', { value: true });
      document.dispatchEvent(new Event('visibilitychange'));
    };
  });
  await player.visit(`${playground.url}/?as=lv30`);
  await player.finds('MainTitle');
  await player.until('the story fights', () => vantreth.services.mainCopyService.mainCopyInfo.killNum > 0);
  await player.page.evaluate(() => hidePage());
  const kills = await player.page.evaluate(() => vantreth.services.mainCopyService.mainCopyInfo.killNum);
  await player.until(
    'it fights on',
    before => vantreth.services.mainCopyService.mainCopyInfo.killNum > before + 1,
    kills,
  );
  expect((await player.texts()).join()).not.toContain('网络超时');
});

test('a device that refuses to sound still takes what the player types', async () => {
  const player = await playground.seat();
  await player.page.addInitScript(() => {
    globalThis.AudioContext = class {
      constructor() {
        throw new DOMException('no sound card', 'NotSupportedError');
      }
    } as unknown as typeof AudioContext;
  });
  await player.visit(playground.url);
  await player.type('inputAccount', 'deaf');
  expect(await textOf(player, 'inputAccount')).toBe('deaf');
  expect(player.errors).toEqual([]);
});

test('when the graphics are lost for good, a touch loads the page anew', async () => {
  const player = await playground.join();
  await player.finds('LoginView');
  await player.page.evaluate(() =>
    vantreth.stage.canvas?.getContext('webgl2')?.getExtension('WEBGL_lose_context')?.loseContext(),
  );
  await player.page.getByText('画面已中断').waitFor();
  await Promise.all([player.page.waitForEvent('load'), player.page.getByText('画面已中断').click()]);
  await player.until('the game stands again', () => globalThis.vantreth?.find('LoginView'));
});

test.each(['with', 'without'])('%s WebGL, nodes are drawn, cut by their panel, and turn grey', async has => {
  const player = await playground.seat();
  await player.page.addInitScript(refused => {
    const { getContext } = HTMLCanvasElement.prototype;
    Object.assign(HTMLCanvasElement.prototype, {
      getContext(kind: string, options: unknown) {
        return refused && kind.includes('webgl') ? null : Reflect.apply(getContext, this, [kind, options]);
      },
    });
  }, has === 'without');
  await player.visit(playground.url);
  const red = { width: 200, height: 400, fill: '#ff0000' };
  await show(
    player,
    { type: 'Panel', props: { x: 100, width: 200, height: 200 }, child: [{ type: 'Box', props: red }] },
    { type: 'Box', props: { ...red, x: 400, grey: true } },
  );

  const picture = sharp(await player.shot(`engine-${has}-webgl`)).removeAlpha();
  const colourAt = async (left: number, top: number) => [
    ...(await picture.clone().extract({ left, top, width: 1, height: 1 }).raw().toBuffer()),
  ];
  expect(await colourAt(100, 50)).toEqual([255, 0, 0]);
  expect(await colourAt(100, 150)).toEqual([255, 255, 255]);
  expect(new Set(await colourAt(250, 50)).size).toBe(1);
  expect(player.errors).toEqual([]);
});
