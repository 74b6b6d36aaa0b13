/** What TypeScript compiles a description's tags to. There is no framework behind them: a tag is a function call. */
import type { NodeDescription } from '@/engine/description';

/** What may stand between two tags; lists are flattened and what is false or absent is left out. */
export type Children = NodeDescription | readonly Children[] | false | undefined;

export declare namespace JSX {
  type Element = NodeDescription;
  type ElementType = (props: never) => Children;
  interface ElementChildrenAttribute {
    children: unknown;
  }
}

export function jsx<Props>(tag: (props: Props) => Children, props: Props): Children {
  return tag(props);
}

export { jsx as jsxs };

export const Fragment = ({ children }: { children?: Children }) => children;

export function flatten(children: Children): NodeDescription[] {
  if (!children) return [];
  return 'type' in children ? [children] : children.flatMap(flatten);
}
