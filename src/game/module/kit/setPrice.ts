import { type Node, pointer } from '@/engine';

const prices = new WeakMap<Node, number>();

/** Says what a press of a button costs by now. Quick taps that go on were meant for the last price: they pay no more. */
export function setPrice(button: Node, price = 0): void {
  if (price > (prices.get(button) ?? 0)) pointer.forget(button);
  prices.set(button, price);
}
