import {
  type NodeDescription,
  type NodeReference,
  type NodesReference,
  type PrefabReference,
  type PropValue,
  SCRIPT,
} from '@/engine/description';
import { type Children, flatten } from './jsx-runtime';

/** What every element takes besides the properties of its kind. */
export interface Placement {
  /** The node's name: a script's field of the same name is bound to it. */
  id?: string;
  at?: readonly [x: number, y: number] | readonly [x: number, y: number, width: number, height: number];
  size?: readonly [width: number, height: number];
  /** Stretches the node over its parent, with this much room all round or at top, right, bottom and left. */
  inset?: number | readonly [top: number, right: number, bottom: number, left: number];
  /** Keeps the node in the middle of its parent. */
  centered?: boolean;
  /** The point, as shares of the size, that stands at x and y and about which the node turns and scales. */
  anchor?: readonly [x: number, y: number];
  scale?: number;
  /** Registry key of a component whose fields all find their nodes by name; else see `Script`. */
  script?: string;
  /** `Script` tags for the root of a look that sets its children deeper inside. */
  scripts?: Children;
  /** Registry key of a node class to create in place of the element's kind. */
  runtime?: string;
  children?: Children;
}

type Plain = string | number | boolean | readonly (string | number)[] | Area;
type Area = { x: number; y: number; width: number; height: number };

/** The properties of an engine class that a description can set: those with plain values. */
type Settable<Kind> = {
  [Key in keyof Kind as Key extends `_${string}` | keyof Placement | 'label' | 'name'
    ? never
    : NonNullable<Kind[Key]> extends Plain
      ? Key
      : never]?: Kind[Key];
};

export type Props<Kind> = Placement & Settable<Kind>;

/** Makes the tag for one kind of node. */
export function element<Kind>(type: string): (props: Props<Kind>) => NodeDescription {
  return ({ id, at, size, inset, centered, anchor, scale, script, scripts, runtime, children, ...own }) => {
    const [top, right, bottom, left] =
      typeof inset === 'number' ? [inset, inset, inset, inset] : (inset ?? []);
    const placed = {
      name: id,
      x: at?.[0],
      y: at?.[1],
      width: at?.[2] ?? size?.[0],
      height: at?.[3] ?? size?.[1],
      anchorX: anchor?.[0],
      anchorY: anchor?.[1],
      scaleX: scale,
      scaleY: scale,
      ...(centered && { centerX: 0, centerY: 0 }),
      ...{ top, right, bottom, left },
    };
    const child = [...(script ? [Script({ of: script })] : []), ...flatten([scripts, children])];
    return {
      type,
      ...(runtime && { runtime }),
      props: textLast({ ...given(own), ...given(placed) }),
      ...(child.length > 0 && { child }),
    };
  };
}

function given(props: object): Record<string, PropValue> {
  return Object.fromEntries(Object.entries(props).filter(([, value]) => value !== undefined));
}

/** A text that stands is measured anew after each further property. */
function textLast({ text, caption, ...others }: Record<string, PropValue>): Record<string, PropValue> {
  return { ...others, ...given({ text, caption }) };
}

/** A component of the node it stands in; every other attribute sets the field of that name. */
export function Script({
  of,
  ...fields
}: {
  of: string;
  [field: string]: PropValue | undefined;
}): NodeDescription {
  return { type: SCRIPT, runtime: of, props: given(fields) };
}

/** For a script's field: a node of another name than the field's, or one along a path ("head/icon"). */
export const ref = (id: string): NodeReference => ({ $node: id });
export const refs = (...ids: string[]): NodesReference => ({ $nodes: ids });

/** For a script's field: a prefab, "prefab/mail/MailItem", which is loaded together with the view. */
export const prefab = (path: string): PrefabReference => ({
  $prefab: `${path.replace(/\.prefab$/, '')}.prefab`,
});

/** Another description set into this one, with its root named and placed anew. */
export function Nested({
  of,
  ...placement
}: { of: NodeDescription } & Props<unknown> & Edges): NodeDescription {
  const placed = element<Edges>(of.type)(placement);
  return {
    ...of,
    props: { ...of.props, ...placed.props },
    child: [...(of.child ?? []), ...(placed.child ?? [])],
  };
}

type Edges = Partial<
  Record<'left' | 'right' | 'top' | 'bottom' | 'centerX' | 'centerY', number> & { visible: boolean }
>;
