/** The format of "scene/", "view/" and "prefab/" files: what the content build writes and `build` reads. */

export interface ViewFile {
  /** Pictures' atlases, prefabs and skeletons that must be there before the view can be built in one go. */
  requires: string[];
  root: NodeDescription;
}

export interface NodeDescription {
  /** The kind of node ("Box", "Image", …), or "Script" for a component of the node above it. */
  type: string;
  /** Registry key of a class: the component itself, or a node's own class in place of its kind. */
  runtime?: string;
  props?: Record<string, PropValue>;
  child?: NodeDescription[];
}

export type PlainValue = string | number | boolean | null | PlainValue[] | { [key: string]: PlainValue };

/** A component's property may point at nodes of the same file, by name or by a path of names ("head/icon"). */
export interface NodeReference {
  $node: string;
}
export interface NodesReference {
  $nodes: string[];
}
/** …or at a prefab, which is loaded together with the view. */
export interface PrefabReference {
  $prefab: string;
}

export type PropValue = PlainValue | NodeReference | NodesReference | PrefabReference;

export const SCRIPT = 'Script';

/** The registry keys of all classes that a node and those below it name. */
export function classesIn({ runtime, child = [] }: NodeDescription): string[] {
  return [...(runtime ? [runtime] : []), ...child.flatMap(classesIn)];
}
