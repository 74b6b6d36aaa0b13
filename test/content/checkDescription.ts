import type { Finding, Known } from '@tools/check/findings';
import { type Description, textsIn } from '@tools/content/steps/descriptions';
import { loader, registry, Template } from '@/engine';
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
    new Template(url, view).create().destroy();
    return [];
  } catch (error) {
    return [{ file, field: 'bindings', message: error instanceof Error ? error.message : String(error) }];
  }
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
