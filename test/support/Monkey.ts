import { pick } from '@server/kit/random';
import { Node, pointer, stage, TextInput } from '@/engine';
import type { Game } from './game';

const TYPED = ['', '1', '-1', '999999999999', '道友请留步', '<b>%s</b>$&', '😀'.repeat(40)];
const WAYS_OUT = /close|back|leave|exit|quit|return|skip|MainCity/i;
const AGREEMENTS = /ok|sure|confirm/i;

/** A player with a finger and no idea. He prefers what he has tapped least, and so gets everywhere. */
export class Monkey {
  /** His last taps, for whoever has to find out what he did. */
  readonly trail: string[] = [];
  readonly #taps = new Map<string, number>();

  constructor(
    private readonly game: Game,
    private readonly random: () => number,
  ) {}

  /** Taps something, now and then twice before any answer. */
  async tap(): Promise<void> {
    const node = this.#choose(node => (WAYS_OUT.test(node.name) ? 0.05 : 1 / (1 + this.#tapsOn(node)) ** 2));
    if (!node) return;
    if (node instanceof TextInput) node.text = pick(TYPED, this.random);
    if (this.random() < 0.15) pointer.tap(node);
    if (!node.destroyed) await this.game.tap(node);
  }

  /** Taps as somebody would who wants to get out: on what looks like a way, beside a popup, and seldom on anything else. */
  async tapWayOut(): Promise<void> {
    const dice = this.random();
    const looksLike = dice < 0.5 ? WAYS_OUT : dice < 0.7 ? AGREEMENTS : /(?:)/;
    if (dice > 0.75) {
      pointer.press(2, stage.height / 2);
      pointer.release(2, stage.height / 2);
      return this.game.settle();
    }
    const node = this.#choose(({ name }) => Number(looksLike.test(name)));
    if (node) await this.game.tap(node);
  }

  #tapsOn(node: Node): number {
    return this.#taps.get(pathOf(node)) ?? 0;
  }

  #choose(lotsOf: (node: Node) => number): Node | undefined {
    const nodes = listenersBelow(stage).filter(isInReach);
    const lots = nodes.map(lotsOf);
    let lot = this.random() * lots.reduce((sum, each) => sum + each, 0);
    const node = nodes.find((_, index) => {
      lot -= lots[index];
      return lot < 0;
    });
    if (!node) return undefined;
    this.#taps.set(pathOf(node), this.#tapsOn(node) + 1);
    this.trail.push(pathOf(node));
    if (this.trail.length > 8) this.trail.shift();
    return node;
  }
}

function listenersBelow(node: Node): Node[] {
  return node.children.flatMap(child => {
    if (!(child instanceof Node && child.visible && child.active) || child.disabled) return [];
    const listens = child.listenerCount('pointertap') + child.listenerCount('pointerdown') > 0;
    return [...(listens ? [child] : []), ...listenersBelow(child)];
  });
}

function isInReach(node: Node): boolean {
  const { x, y } = node.toGlobal({ x: node.width / 2, y: node.height / 2 });
  if (x < 0 || y < 0 || x > stage.width || y > stage.height) return false;
  return lineOf(pointer.nodeAt(x, y) as Node | undefined).includes(node);
}

function lineOf(node: Node | undefined): Node[] {
  return node ? [...lineOf(node.parent instanceof Node ? node.parent : undefined), node] : [];
}

function pathOf(node: Node): string {
  const names = lineOf(node).flatMap(({ name }) => name || []);
  return `${names.slice(-3).join('/')}#${node.parent!.children.indexOf(node)}`;
}
