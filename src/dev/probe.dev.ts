import { byName } from '@/core/byName';
import { clock, Digits, host, Label, loader, Node, RichText, registry, stage, TextInput } from '@/engine';
import { shownText } from '@/engine/text/translations';
import { ServiceCenter } from '@/services/ServiceCenter';

/** A way into the running game for the browser's console and for the tests that play it: the page global `vantreth`. */
const probe = {
  stage,
  clock,
  host,
  loader,
  registry,
  byName,
  services: ServiceCenter,

  /** Every text that a player could see. */
  texts: (root: Node = stage): string[] => [root, ...shownBelow(root)].map(textOf).filter(Boolean),

  /**
   * The topmost shown node with this name or this text. "MailView/btnOk" looks below another node, and "row#2" takes
   * the third of several in the order in which they are drawn.
   */
  find(target: string): Node | undefined {
    let found: Node | undefined = stage;
    for (const step of target.split('/')) {
      const [wanted, index = '-1'] = step.split(/#(?=\d+$)/);
      const below: Node[] = found ? shownBelow(found) : [];
      found = below.filter(node => node.name === wanted || textOf(node) === wanted).at(Number(index));
    }
    return found;
  },

  /** Where on the page the middle of that node is. */
  locate(target: string): { x: number; y: number } | undefined {
    const node = probe.find(target);
    if (!node) return undefined;
    const { x, y } = stage.toWindow.apply(node.toGlobal({ x: node.width / 2, y: node.height / 2 }));
    return { x, y };
  },

  draw: stage.draw.bind(stage),

  /** Draws at most once in so many milliseconds while the game runs on: without a GPU, drawing is nearly all the work. */
  drawEvery(ms: number): void {
    let drawn = Number.NEGATIVE_INFINITY;
    stage.draw = () => {
      if (performance.now() - drawn < ms) return;
      probe.draw();
      drawn = performance.now();
    };
  },
};

function shownBelow(node: Node): Node[] {
  return node.children.flatMap(child =>
    child instanceof Node && child.visible && child.active && child.alpha > 0
      ? [child, ...shownBelow(child)]
      : [],
  );
}

function textOf(node: Node): string {
  if (node instanceof Label) return shownText(node.text);
  if (node instanceof RichText) return shownText(node.text).replace(/<[^>]*>/g, '');
  if (node instanceof TextInput) return node.password ? '' : node.text;
  return node instanceof Digits ? String(node.value) : '';
}

export type Probe = typeof probe;

declare global {
  var vantreth: Probe;
}
globalThis.vantreth = probe;
