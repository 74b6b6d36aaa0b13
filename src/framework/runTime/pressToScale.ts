import { Node, tweens } from '@/engine';

/** Lets a node change its size about its centre while a finger is on it. */
export function pressToScale(node: Node & { scaleTime: number }, pressedScale: number): void {
  let pressed = false;
  let rest = { x: 1, y: 1 };

  const scaleTo = (factor: number, done?: () => void) => {
    // The scale has its own tweens, so that a button that bobs or slides goes on doing so.
    tweens.clear(node.scale);
    tweens.to(node.scale, { x: rest.x * factor, y: rest.y * factor }, node.scaleTime, { done });
  };
  const press = () => {
    if (node.disabled || pressed) return;
    // A mirrored or shrunk picture must come back as it was.
    if (!tweens.has(node.scale)) rest = { x: node.scaleX, y: node.scaleY };
    pressed = true;
    scaleTo(pressedScale);
  };
  const release = () => {
    if (!pressed) return;
    pressed = false;
    // A row that the click changed was lined up around the swollen node.
    scaleTo(1, () => node.parent instanceof Node && node.parent.childChanged());
  };

  node.anchorX = 0.5;
  node.anchorY = 0.5;
  const { scale } = node;
  node.on('pointerdown', press);
  for (const end of ['pointerup', 'pointerupoutside', 'pointerout']) node.on(end, release);
  node.once('destroyed', () => tweens.clear(scale));
}
