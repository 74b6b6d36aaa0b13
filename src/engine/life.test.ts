/*
 * Checks the order in which scripts are woken, enabled, started, disabled and destroyed as their
 * nodes enter and leave a shown tree. Further tests bind a view's fields from its description and
 * lay out children by their distances from the parent's edges. The scripts write into one shared
 * log, emptied before each test, and the tests compare it in exact order. Frames and time pass
 * when a test moves the clock itself.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import type { NodeDescription, ViewFile } from './description';
import {
  Box,
  clock,
  Label,
  type Node,
  node,
  nodes,
  optional,
  pointer,
  registry,
  Script,
  Template,
  timers,
} from './index';

const seen: string[] = [];

class Witness extends Script {
  label = '';
  override onAwake(): void {
    seen.push(`awake ${this.node.name}`);
  }
  override onEnable(): void {
    seen.push(`enable ${this.node.name}`);
  }
  override onStart(): void {
    seen.push(`start ${this.node.name}`);
  }
  override onDisable(): void {
    seen.push(`disable ${this.node.name}`);
  }
  override onDestroy(): void {
    seen.push(`destroy ${this.node.name}`);
  }
}
registry.register('test/Witness', Witness);

/**
 * Children are built before their parent, being its arguments, yet nothing is logged until the
 * finished tree joins a shown root.
 */
function named(name: string, ...children: Node[]): Node {
  const box = new Box();
  box.name = name;
  box.addScript(new Witness());
  for (const child of children) box.addChild(child);
  return box;
}

/**
 * The root carries no script, so it adds nothing to the log.
 */
function shownRoot(): Node {
  const root = new Box();
  root.becomeStage();
  return root;
}

beforeEach(() => {
  // Emptied in place, because the scripts hold on to this same array.
  seen.length = 0;
});

describe('life of a node', () => {
  it('wakes the whole subtree before it enables any of it, parents first', () => {
    shownRoot().addChild(named('window', named('list')));
    expect(seen).toEqual(['awake window', 'awake list', 'enable window', 'enable list']);
    // Starting waits for the clock's next step; the first four entries are those of waking and
    // enabling.
    clock.step();
    expect(seen.slice(4)).toEqual(['start window', 'start list']);
  });

  it('wakes and starts once in a life, enables each time', () => {
    const root = shownRoot();
    const window = root.addChild(named('window'));
    clock.step();
    root.removeChild(window);
    root.addChild(window);
    // The second step shows that coming back brings no second start.
    clock.step();
    expect(seen).toEqual([
      'awake window',
      'enable window',
      'start window',
      'disable window',
      'enable window',
    ]);
  });

  it('moves within the shown tree without disabling', () => {
    const root = shownRoot();
    const moved = named('moved');
    root.addChild(moved);
    const other = root.addChild(new Box());
    // Drops the entries from entering the tree, so that whatever the move itself caused would
    // stand alone.
    seen.length = 0;
    other.addChild(moved);
    expect(seen).toEqual([]);
    expect(moved.parent).toBe(other);
  });

  it('sleeps while inactive, but not while hidden', () => {
    const page = named('page');
    page.active = false;
    const root = shownRoot();
    root.addChild(page);
    expect(seen).toEqual([]);
    page.active = true;
    page.visible = false;
    expect(seen).toEqual(['awake page', 'enable page']);
    // An invisible node is still on the stage and stays enabled; it is `active` that puts it to
    // sleep.
    expect([page.onStage, page.isShown]).toEqual([true, false]);
    page.active = false;
    expect(seen[2]).toBe('disable page');
  });

  it('enables what a script adds while the window wakes only after the window', () => {
    class Filler extends Witness {
      override onAwake(): void {
        super.onAwake();
        // The window is already waking when the cell joins it. The cell wakes at once, but its
        // enabling is held back until the window has had its own.
        this.node.addChild(named('cell'));
      }
    }
    const window = new Box();
    window.name = 'window';
    window.addScript(new Filler());
    shownRoot().addChild(window);
    expect(seen).toEqual(['awake window', 'awake cell', 'enable window', 'enable cell']);
  });

  it('lets a window close itself while it is enabled', () => {
    class Shy extends Witness {
      override onEnable(): void {
        super.onEnable();
        // The inner node has been woken but not yet enabled at this point. It therefore gets a
        // destroy without a disable, while the outer one, already in its enabling, gets both.
        this.node.destroy();
      }
    }
    const window = named('inner');
    const outer = new Box();
    outer.name = 'outer';
    outer.addScript(new Shy());
    outer.addChild(window);
    const root = shownRoot();
    root.addChild(outer);
    expect(seen).toEqual([
      'awake outer',
      'awake inner',
      'enable outer',
      'disable outer',
      'destroy outer',
      'destroy inner',
    ]);
    expect(root.children).toHaveLength(0);
  });

  it('leaves no click of a closed window on a node that went back to the pool', () => {
    const cell = Object.assign(new Box(), { width: 10, height: 10 });
    class Borrower extends Script {
      override onEnable(): void {
        // The listener sits on a node that the script merely borrows and that outlives it, so
        // destroying the script's own node isn't enough to remove it.
        this.onClick(this.node.addChild(cell), () => seen.push('click'));
      }
      override onDisable(): void {
        // Takes the cell out before its borrower's node is destroyed, so that it can be lent
        // again.
        cell.removeFromParent();
      }
    }
    const root = shownRoot();
    root.addChild(new Box()).addScript(new Borrower()).node.destroy();
    root.addChild(new Box()).addScript(new Borrower());
    pointer.tap(cell);
    // A listener left by the first borrower would make this two clicks.
    expect(seen).toEqual(['click']);
  });

  it('hears of no second click while the first is being answered, unless it has left meanwhile', async () => {
    let answer = () => {};
    class Asking extends Script {
      override onAwake(): void {
        this.onClick(this.node, this.#ask);
      }
      async #ask(): Promise<void> {
        seen.push('asked');
        // Each question replaces `answer`, so calling it settles the latest promise. What follows
        // the wait doesn't run if the script was disabled meanwhile.
        await this.whileEnabled(new Promise<void>(resolve => (answer = resolve)));
        seen.push('answered');
      }
    }
    const root = shownRoot();
    const button = Object.assign(new Box(), { width: 10, height: 10 });
    root.addChild(button).addScript(new Asking());
    const tapTwice = () => {
      for (let tap = 0; tap < 2; tap++) pointer.tap(button);
    };
    // The first of these taps asks and the second is ignored. Removing the button gives up that
    // question, so its answer logs nothing, and once the button is back a tap may ask again.
    tapTwice();
    button.removeFromParent();
    answer();
    root.addChild(button);
    tapTwice();
    answer();
    // Lets the waiting handler finish first; until then, further taps would still be ignored.
    await new Promise(resolve => setTimeout(resolve));
    tapTwice();
    expect(seen).toEqual(['asked', 'asked', 'answered', 'asked']);
  });

  it('takes timers and listeners along when it is destroyed', () => {
    const root = shownRoot();
    const source = new Box();
    // Other timers may be pending already, so the count is compared with this one and not with
    // zero.
    const before = timers.pending;
    class Listening extends Script {
      calls = 0;
      override onEnable(): void {
        // The method is handed over unbound; it finds `calls` because the script is passed along
        // as its owner.
        this.listen(source, 'tick', this.count);
        timers.every(this, 100, this.count);
      }
      count(): void {
        this.calls += 1;
      }
    }
    const script = new Listening();
    const window = new Box();
    window.addScript(script);
    root.addChild(window);
    source.emit('tick', {});
    clock.pass(250);
    // One call comes from the event and two from the timer, at 100 and 200 of the 250
    // milliseconds.
    expect(script.calls).toBe(3);
    window.destroy();
    source.emit('tick', {});
    expect([script.calls, source.listenerCount('tick'), timers.pending]).toEqual([3, 0, before]);
  });
});

describe('a view from its description', () => {
  class Row extends Script {
    labName = node(Label);
  }
  class Window extends Script {
    title = 'none';
    labTitle = node(Label);
    /**
     * Takes the two nodes that share the field's name and gives the `Row` script of each, in the
     * order of the description.
     */
    rows = nodes(Row, 2);
    hint = optional(Label);
    special = node(Box);
    awakeTitle = '';
    override onAwake(): void {
      // Copied while waking, to prove that the label was bound by then.
      this.awakeTitle = this.labTitle.text;
    }
  }
  registry.register('test/Row', Row);
  registry.register('test/Window', Window);

  // Both rows contain a `labName`, so each script has to find the one beneath its own node.
  const row = (text: string): NodeDescription => ({
    type: 'Box',
    props: { name: 'rows' },
    child: [
      { type: 'Label', props: { name: 'labName', text } },
      { type: 'Script', runtime: 'test/Row' },
    ],
  });
  // No node is named `special`: the script's props lead that field to its node by a path. None is
  // named `hint` either, which an optional field allows.
  const file: ViewFile = {
    requires: [],
    root: {
      type: 'Box',
      child: [
        {
          type: 'Script',
          runtime: 'test/Window',
          props: { title: 'given', special: { $node: 'corner/inner' } },
        },
        { type: 'Label', props: { name: 'labTitle', text: 'Forge' } },
        row('one'),
        row('two'),
        { type: 'Box', props: { name: 'corner' }, child: [{ type: 'Box', props: { name: 'inner' } }] },
      ],
    },
  };

  it('binds fields to nodes, components and values before the script wakes', () => {
    const view = new Template('view/test/Window.scene', file).create();
    const script = view.getComponent(Window)!;
    // The root has no name of its own and takes it from the file's path. Everything up to the
    // stage is checked on a view that hasn't woken yet.
    expect(view.name).toBe('Window');
    expect(script.title).toBe('given');
    expect(script.rows.map(row => row.labName.text)).toEqual(['one', 'two']);
    expect(script.special.name).toBe('inner');
    expect(script.hint).toBeUndefined();
    shownRoot().addChild(view);
    expect(script.awakeTitle).toBe('Forge');
  });

  it('names the view and the field when a node is missing', () => {
    const { root } = file;
    // Removes the window's own label but leaves those inside the rows, which must not stand in for
    // it.
    const broken = {
      requires: [],
      root: { ...root, child: root.child?.filter(child => child.type !== 'Label') },
    };
    // The `s` flag lets the pattern match across line breaks in the message.
    expect(() => new Template('view/test/Broken.scene', broken).create()).toThrow(/Broken.*labTitle/s);
  });
});

describe('place in the parent', () => {
  it('follows edges, centre and anchor when the parent grows', () => {
    const parent = new Box();
    parent.setSize(720, 1278);
    const bar = parent.addChild(new Box());
    Object.assign(bar, { height: 80, left: 10, right: 10, bottom: 0 });
    const middle = parent.addChild(new Box());
    Object.assign(middle, { width: 100, height: 100, anchorX: 0.5, anchorY: 0.5, centerX: 0, top: 20 });
    // The bar becomes 1000 - 10 - 10 = 980 wide and sits at 1300 - 80 = 1220. The other box is
    // placed by its anchor: x is half of 1000, and y is 20 plus half its height, 70.
    parent.setSize(1000, 1300);
    expect([bar.x, bar.y, bar.width]).toEqual([10, 1220, 980]);
    expect([middle.x, middle.y]).toEqual([500, 70]);
  });
});
