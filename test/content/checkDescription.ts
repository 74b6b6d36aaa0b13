import type { Finding, Known } from '@tools/check/findings';
import { type Description, textsIn } from '@tools/content/steps/descriptions';
import { loader, Node, registry, type Script, Template } from '@/engine';
import { Binding } from '@/engine/bind';
import { classesIn, type NodeDescription, SCRIPT } from '@/engine/description';
import { nodeKind } from '@/engine/nodeKinds';
import { ASSET_PATH } from './findings';

type Fault = Omit<Finding, 'file'>;

/** Checks what a description names, then builds it as the game would, which binds every declared node. */
export async function checkDescription({ file, url, view }: Description, known: Known): Promise<Finding[]> {
  await registry.load(classesIn(view.root));
  const faults = checkNode(view.root, '', known);
  if (faults.length > 0) return faults.map(fault => ({ file, ...fault }));

  await loader.loadAll(view.requires.filter(path => path.endsWith('.prefab')));
  try {
    const root = new Template(url, view).create();
    const taken = takenFromOthers(root);
    root.destroy();
    return taken.map(message => ({ file, field: 'bindings', message }));
  } catch (error) {
    return [{ file, field: 'bindings', message: error instanceof Error ? error.message : String(error) }];
  }
}

/** Of two nodes with one name, a script may get that of another script; its own is then left over. */
function takenFromOthers(root: Node): string[] {
  const all = withDescendants(root);
  const users = new Map<Node, Set<string>>();
  for (const script of all.flatMap(({ scripts }) => scripts))
    for (const bound of boundBy(script))
      users.set(bound, (users.get(bound) ?? new Set()).add(script.constructor.name));
  const leftOver = new Set(all.filter(node => !users.has(node)).map(({ name }) => name));
  return [...users]
    .filter(([{ name }, { size }]) => size > 1 && leftOver.has(name))
    .map(([{ name }, scripts]) => `${[...scripts].join(' and ')} share one "${name}" and leave another`);
}

function withDescendants(node: Node): Node[] {
  return [node, ...node.nodes.flatMap(withDescendants)];
}

function boundBy(script: Script): Node[] {
  const fresh = Object.entries(new (script.constructor as new () => Script)());
  return fresh
    .filter(([, value]) => value instanceof Binding && value.wanted !== 'prefab')
    .flatMap(([field]) => (script as unknown as Record<string, Node | Script | undefined>)[field] ?? [])
    .map(bound => (bound instanceof Node ? bound : bound.node));
}

function checkNode(node: NodeDescription, parent: string, known: Known): Fault[] {
  const own = node.type === SCRIPT ? node.runtime?.split('/').at(-1) : (node.props?.name ?? node.type);
  const path = `${parent}${own}`;
  return [
    ...checkProperties(node, known).map(({ field, message }) => ({ field: `${path}.${field}`, message })),
    ...(node.child ?? []).flatMap(child => checkNode(child, `${path}/`, known)),
  ];
}

function checkProperties({ type, runtime, props = {} }: NodeDescription, known: Known): Fault[] {
  const Type = runtime ? registry.get(runtime) : nodeKind(type);
  if (!Type) return [{ field: 'runtime', message: `no class is registered as ${runtime ?? type}` }];

  const fresh = new Type();
  return Object.entries(props).flatMap(([field, value]) => {
    if (!(field in fresh)) return [{ field, message: `${Type.name} has no such field` }];
    return textsIn(value)
      .filter(text => ASSET_PATH.test(text) && !known.has(text))
      .map(path => ({ field, message: `there is no ${path}` }));
  });
}
