/*
 * Plays presses and releases on a small tree of boxes and checks which handlers hear them, and
 * what the current tap says of itself. A root holds a row that holds a button, all covering the
 * same square; the tests lay further nodes over them and collect what was heard in order. The
 * outcome hangs on pauses and distances between taps, so time moves only by the clock's own calls.
 * Clock and taps are shared by all tests, which is why many of them let a second or more pass
 * first.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Box, clock, type Node, pointer, type Tap, taps } from './index';
import { sight } from './taps/sight';

let root: Node;
let row: Node;
let button: Node;
let heard: string[];

/**
 * The last child is searched first for touches, so each new cover lies above its earlier siblings.
 * The given props win over the size of 100 by 100.
 */
const cover = (parent: Node, props: Partial<Box> = {}) =>
  parent.addChild(Object.assign(new Box(), { width: 100, height: 100 }, props));

// The function returned at the end is run by vitest after each test, so no tree outlives its test.
beforeEach(() => {
  heard = [];
  root = new Box();
  root.becomeStage();
  row = cover(root);
  button = cover(row);
  row.onClick(root, () => heard.push('row'));
  button.onClick(root, () => heard.push('button'));
  return () => root.destroy();
});

// Decoration has no listener and lets the touch fall through to the button. A disabled button
// still takes it and stops it there, so the row does not hear of it either; an inactive one takes
// no room and leaves it to the row.
it.each<[string, () => unknown, string[]]>([
  ['to the innermost handler alone', () => {}, ['button']],
  ['through decoration', () => cover(row, { fill: '#ffffff' }), ['button']],
  ['to a grey button', () => Object.assign(button, { grey: true }), ['button']],
  ['to nobody behind a mask', () => cover(root, { touch: 'catch' }), []],
  ['to nobody on a disabled button', () => Object.assign(button, { disabled: true }), []],
  [
    'past a node that takes none',
    () => cover(cover(root, { touch: 'none' }), { touch: 'catch' }),
    ['button'],
  ],
  ['past an inactive button', () => Object.assign(button, { active: false }), ['row']],
])('gives a click %s', (_, arrange, expected) => {
  arrange();
  pointer.tap(button);
  expect(heard).toEqual(expected);
});

it.each([
  ['released elsewhere', () => pointer.release(500, 500)],
  ['taken away', () => pointer.cancel()],
])('ends a press that is %s without a click', (_, end) => {
  button.on('pointerupoutside', () => heard.push('ended'));
  pointer.press(50, 50);
  end();
  expect([heard, pointer.isDown]).toEqual([['ended'], false]);
});

// Taps come at 0, 200, 400 and 600 ms. The first is ignored and starts no cool-down, the second
// starts one until 500, the third is dropped and the fourth is heard: three in all.
it('drops clicks during the cool-down, which only a click that was heard begins', () => {
  button.clickCooldown = 300;
  button.offClick();
  button.onClick(root, () => {
    if (heard.length === 0) taps.ignore();
    heard.push('button');
  });
  for (let tap = 0; tap < 4; tap++) {
    pointer.tap(button);
    clock.pass(200);
  }
  expect(heard).toEqual(['button', 'button', 'button']);
});

describe('quick taps at one place', () => {
  /** Taps there again, after each of these pauses. */
  function tap(pauses: number[], x = 20): void {
    for (const pause of pauses) {
      clock.pass(pause);
      pointer.press(x, 50);
      pointer.release(x, 50);
    }
  }
  const coverUp = () => cover(root).onClick(root, () => heard.push('offer'));

  // The three taps before the cover come 200 ms apart. A pause of 340 ms still continues them, one
  // of 360 does not, and 75 units to the side is another place. In the last case the taps fall
  // 700, 990, 1010 and 1060 ms after the very first, so the last two are heard although their
  // pauses are short.
  it.each<[string, number[], string[], number?]>([
    ['click nothing that has come over it', [200, 340], []],
    ['click anything after a pause', [360], ['offer']],
    ['are none elsewhere', [100], ['offer'], 95],
    ['end after a second', [300, 290, 20, 50], ['offer', 'offer']],
  ])('%s', (_, pauses, expected, x) => {
    tap([1000, 200, 200]);
    coverUp();
    tap(pauses, x);
    expect(heard).toEqual(['button', 'button', 'button', ...expected]);
  });

  // The veil catches the first tap without a handler. The second would reach the bare button, but
  // it belongs to a series that began on something else.
  it('click nothing where the first one has clicked nothing', () => {
    const veil = cover(root, { touch: 'catch' });
    tap([1000]);
    veil.destroy();
    tap([200]);
    expect(heard).toEqual([]);
  });

  // The taps at 30 and 70 lie on either side of the border at 50. The neighbour hears the second
  // one only while the place of the first still shows what was tapped there.
  it.each<[string, () => unknown, string[]]>([
    ['click a neighbour', () => {}, ['button', 'neighbour']],
    [
      'click no neighbour once something else has come in the place of the first',
      () => cover(root, { width: 50, touch: 'catch' }),
      ['button'],
    ],
  ])('%s', (_, change, expected) => {
    cover(root, { x: 50, width: 50 }).onClick(root, () => heard.push('neighbour'));
    tap([1000], 30);
    change();
    tap([200], 70);
    expect(heard).toEqual(expected);
  });

  it('begin anew after a press that was broken off', () => {
    clock.pass(1000);
    pointer.press(20, 50);
    pointer.cancel();
    tap([100]);
    expect(heard).toEqual(['button']);
  });

  // The stamps lie 300, 340 and 360 ms apart, but the clock moves 540 each time. Judged by the
  // clock, no tap would follow on; judged by the stamps, the middle two do.
  it('are told by when they were made, however late a busy page hears of them', () => {
    const followsOn: (boolean | undefined)[] = [];
    button.onClick(root, () => followsOn.push(taps.current?.followsOn));
    const began = clock.real + 10_000;
    for (const after of [0, 300, 640, 1000]) {
      pointer.press(20, 50);
      pointer.release(20, 50, 0, began + after);
      clock.pass(540);
      expect(taps.current).toBeUndefined();
    }
    expect(followsOn).toEqual([false, true, true, false]);
    // The stamps ran up to 11 seconds ahead of the clock. This brings it past them, so that taps
    // of later tests do not seem older than these.
    clock.pass(10_000);
  });

  // The tap at 120 lies outside the root. It still keeps the series going: the third tap comes 500
  // ms after the first but only 300 after the miss, and follows on. With 400 after the miss it
  // does not.
  it.each<[string, number, boolean]>([
    ['follow on one before another that has missed', 300, true],
    ['begin anew once the finger has rested', 400, false],
  ])('%s', (_, pause, expected) => {
    let followsOn: boolean | undefined;
    button.onClick(root, () => (followsOn = taps.current?.followsOn));
    tap([1000]);
    tap([200], 120);
    tap([pause]);
    expect(followsOn).toBe(expected);
  });

  // The handler ignores its first two taps, so neither the second nor the third has anything to
  // follow. The third counts, and the fourth follows on it.
  it('follow on none that was ignored', () => {
    const followsOn: boolean[] = [];
    button.onClick(root, () => {
      followsOn.push(taps.current!.followsOn);
      if (followsOn.length < 3) taps.ignore();
    });
    tap([1000, 300, 300, 300]);
    expect(followsOn).toEqual([false, false, false, true]);
  });

  it('click no node that shows something else by then', () => {
    tap([1000]);
    // Forgetting the row also covers the button inside it.
    taps.forget(row);
    tap([200]);
    expect(heard).toEqual(['button']);
  });

  // Each case makes a first tap and then two more at 80, 200 ms apart. However the first one
  // ended, the button's handler runs once.
  it.each<[string, () => unknown, string[]]>([
    ['only the first where a further one would take back what it has done', () => tap([1000]), ['switched']],
    ['the next where the first has missed', () => tap([1000], 120), ['switched']],
    [
      'the next where the first has come too early',
      () => {
        taps.came(button);
        clock.pass(400);
        tap([0]);
      },
      ['switched'],
    ],
    [
      'one on each of two neighbours',
      () => {
        cover(root, { x: 100 }).onFirstClick(root, () => heard.push('neighbour'));
        tap([1000], 110);
      },
      ['neighbour', 'switched'],
    ],
  ])('are heard as %s', (_, first, expected) => {
    clock.pass(1000);
    button.offClick();
    button.onFirstClick(root, () => heard.push('switched'));
    first();
    tap([200, 200], 80);
    expect(heard).toEqual(expected);
  });
});

describe('what a tap has brought', () => {
  const touch = (x: number) => {
    pointer.press(x, 50);
    pointer.release(x, 50);
  };

  const [NEW, UNREAD, KNOWN] = [
    { followsOn: true, isEarly: true },
    { followsOn: false, isEarly: true },
    { followsOn: false, isEarly: false },
  ];

  // The first touch opens a view over the button, and the last one lands on that view. At the same
  // place 400 ms later the tap still follows on, at 950 it is merely early, and at 1000 it is
  // neither.
  it.each<[string, number, number, () => unknown, object]>([
    ['soon after it has come', 400, 20, () => {}, NEW],
    ['before its price can be read', 950, 20, () => {}, UNREAD],
    ['a second after the last tap', 1000, 20, () => {}, KNOWN],
    ['elsewhere', 400, 95, () => {}, KNOWN],
    [
      'where he has tapped something else in it since',
      50,
      95,
      () => {
        touch(95);
        clock.pass(400);
      },
      KNOWN,
    ],
    ['where the guide points', 400, 20, () => taps.trust(), KNOWN],
    [
      'as soon as a slow device has drawn it',
      0,
      20,
      () => {
        // The two seconds spent behind do not count: 400 ms after catching up, the view is as new
        // as one that was drawn 400 ms ago.
        sight.isBehind = true;
        clock.pass(2000);
        sight.isBehind = false;
        clock.pass(400);
      },
      NEW,
    ],
  ])('hears a calm tap %s', (_, pause, x, prepare, expected) => {
    const heard: (Tap | undefined)[] = [];
    button.offClick();
    button.onClick(root, () => {
      const view = cover(root);
      view.onClick(root, () => heard.push(taps.current));
      taps.came(view);
    });
    clock.pass(2000);
    touch(20);
    clock.pass(pause);
    prepare();
    touch(x);
    // Some preparations touch the view themselves, so only the last tap counts.
    expect(heard.at(-1)).toEqual(expected);
  });

  const [HERE, THERE, ELSEWHERE] = [20, 95, 220];

  // Pauses of 450 ms keep the taps early even 1350 ms after the change, while a calm finger is
  // past it at 1200. On two buttons in turn only every other tap reaches the one that is watched,
  // hence two results from four pauses.
  it.each<[string, number[], number[], boolean[]]>([
    [
      'all taps of a finger that hammers on, until it rests',
      [450, 450, 450, 600],
      [HERE],
      [true, true, true, false],
    ],
    ['those of a calm finger, until the price could be read', [600, 600, 600], [HERE], [true, false, false]],
    ['all at both ends of a button', [450, 450, 450], [THERE, HERE], [true, true, true]],
    ['all on two buttons in turn', [250, 250, 250, 250], [HERE, ELSEWHERE], [true, true]],
  ])('takes as early %s', (_, pauses, places, expected) => {
    const early: boolean[] = [];
    cover(root, { x: 200 }).onClick(root, () => {});
    clock.pass(2000);
    for (const x of [HERE, places.at(-1)!]) touch(x);
    // The price comes with the answer.
    clock.pass(50);
    taps.forget(button);
    // An owner of its own keeps this handler apart from the one set up for every test.
    button.onClick(early, () => early.push(taps.current!.isEarly));
    for (const [index, pause] of pauses.entries()) {
      clock.pass(pause);
      touch(places[index % places.length]);
    }
    expect(early).toEqual(expected);
  });
});

describe('what comes or goes by itself', () => {
  const HALF_SECOND = 500;
  const touch = (x = 50) => {
    pointer.press(x, 50);
    pointer.release(x, 50);
  };
  const popUp = (props?: Partial<Box>) => {
    const view = cover(root, { touch: 'catch', ...props });
    view.onClick(root, () => heard.push('view'));
    taps.came(view);
    return view;
  };

  // Runs after the outer setup and parts each test from the taps of the one before.
  beforeEach(() => clock.pass(2000));

  // The taps fall 0, 300 and 600 ms after the change, and just one of the three may be heard.
  it.each<[string, () => unknown, string]>([
    ['a view that has come', popUp, 'view'],
    [
      'what a view has laid bare',
      () => {
        const view = popUp();
        clock.pass(HALF_SECOND);
        taps.went(view);
        view.destroy();
      },
      'button',
    ],
  ])('keeps a finger on its way from %s, but hears the next tap', (_, change, reached) => {
    change();
    for (let taps = 0; taps < 3; taps++) {
      touch();
      clock.pass(0.6 * HALF_SECOND);
    }
    expect(heard).toEqual([reached]);
  });

  // The taps come 600 and 1200 ms after the view. Both are heard, and only the first is early.
  it('takes a calm tap as early until its price can be read', () => {
    const early: (boolean | undefined)[] = [];
    touch();
    clock.pass(2000);
    popUp().onClick(early, () => early.push(taps.current?.isEarly));
    for (let taps = 0; taps < 2; taps++) {
      clock.pass(600);
      touch();
    }
    expect(early).toEqual([true, false]);
  });

  // A single tap is heard 650 ms after the claim but not 500 after it. Ten taps 300 ms apart stay
  // unheard for three whole seconds, yet a rest of 400 after two such taps is enough. Two claims
  // 800 ms apart set a rhythm, so a further tap after 800 is taken for the next claim.
  it.each<[string, number[], number[], string[]]>([
    ['a calm tap', [800], [650], ['led away']],
    ['no tap on its way to the next claim', [800], [500], []],
    ['none of quick taps, however many', [800], Array(10).fill(300), []],
    ['the first tap after them', [800], [300, 300, 400], ['led away']],
    ['none of a finger that has claimed row after row', [800, 800], [800], []],
    ['a calm tap of one who has read in between', [800, 5000], [800], ['led away']],
  ])('lets the way that moves up after a claim hear %s', (_, claims, pauses, expected) => {
    let claimed = 0;
    const way = cover(row, { active: false });
    way.onClick(root, () => heard.push('led away'));
    button.offClick();
    button.onClick(root, () => {
      // The way appears over the button only with the last claim; until then the button goes on
      // hearing.
      way.active = ++claimed === claims.length;
      taps.movedUp(way);
    });
    for (const pause of [...claims, ...pauses]) {
      clock.pass(pause);
      touch();
    }
    expect(heard).toEqual(expected);
  });

  // The touches come at once after the view has come and after it has gone. Both reach the button,
  // since at 20 the view never took a touch.
  it.each<[string, Partial<Box>]>([
    ['beside it', { x: 60, width: 40 }],
    ['below what lets touches through', { touch: 'through' }],
  ])('leaves alone what lies %s', (_, props) => {
    const view = popUp(props);
    touch(20);
    clock.pass(2 * HALF_SECOND);
    taps.went(view);
    view.destroy();
    touch(20);
    expect(heard).toEqual(['button', 'button']);
  });

  // At 80 the scene had something to click, at 20 it only caught touches. One of the two taps
  // reaches the button.
  it('leaves alone what has lain below a place with nothing to be clicked', () => {
    const scene = cover(root, { touch: 'catch' });
    cover(scene, { x: 60, width: 40 }).onClick(root, () => heard.push('skip'));
    taps.went(scene);
    scene.destroy();
    for (const x of [80, 20]) {
      clock.pass(200);
      touch(x);
    }
    expect(heard).toEqual(['button']);
  });

  // A tap directly after a view has come would be dropped if the view had come by itself. Here it
  // is the fruit of the tap before; resuming that tap after an answer keeps the tie, unless
  // another tap has been made meanwhile.
  it.each<[string, (asked: Tap | undefined) => unknown, string[]]>([
    ['at once', () => {}, ['view']],
    [
      'after an answer',
      asked => {
        clock.pass(2000);
        taps.resume(asked);
      },
      ['view'],
    ],
    [
      'after an answer, if another tap has followed',
      asked => {
        clock.pass(2000);
        touch(500);
        clock.pass(2000);
        taps.resume(asked);
      },
      [],
    ],
  ])('hears of a tap what the last one has brought %s', (_, wait, expected) => {
    // This lies outside the root and clicks nothing, yet it is the tap that the view is credited
    // to.
    touch(150);
    wait(taps.current);
    popUp();
    touch();
    expect(heard).toEqual(expected);
  });
});
