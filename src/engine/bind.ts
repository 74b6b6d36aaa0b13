import type { Container } from 'pixi.js';
import type { NodeReference, NodesReference } from './description';
import type { Node } from './Node';
import type { Class } from './registry';
import type { Template } from './Template';

type Wanted = 'one' | 'optional' | 'many' | 'prefab';

/** Stands in a script's field until the field is bound; a fresh instance thus tells the content check what it needs. */
export class Binding {
  constructor(
    readonly wanted: Wanted,
    readonly type?: Class,
    readonly count?: number,
  ) {}
}

/** Declares a field for the node, or the component of the node, that has the field's name. */
export function node<T extends object>(type: Class<T>): T {
  return new Binding('one', type) as unknown as T;
}

/** As `node`, but the description may do without it. */
export function optional<T extends object>(type: Class<T>): T | undefined {
  return new Binding('optional', type) as unknown as T;
}

/** Declares a field for all nodes of the field's name, in their order; `count` says how many there must be. */
export function nodes<T extends object>(type: Class<T>, count?: number): T[] {
  return new Binding('many', type, count) as unknown as T[];
}

/** Declares a field for a prefab that the description names. */
export function prefab(): Template {
  return new Binding('prefab') as unknown as Template;
}

/** The declared fields of a fresh instance. */
function bindingsOf(target: object): [field: string, binding: Binding][] {
  const fields = target as Record<string, unknown>;
  const declared: [string, Binding][] = [];
  for (const field of Object.keys(fields)) {
    const value = fields[field];
    if (value instanceof Binding) declared.push([field, value]);
  }
  return declared;
}

/**
 * Fills an instance's fields: first from `props`, where the description sets them, then its declared nodes by name.
 * A name is looked for below `scope`, nearest first, and then in the whole view.
 */
export function bindFields(target: object, scope: Node, props: Record<string, unknown> = {}): void {
  const fields = target as Record<string, unknown>;
  const declared = bindingsOf(target);
  for (const field of Object.keys(props)) {
    const binding = declared.find(([name]) => name === field)?.[1];
    fields[field] = resolve(props[field], binding, scope, field);
  }
  for (const [field, binding] of declared) {
    if (field in props) continue;
    fields[field] = find(field, binding, scope);
  }
}

export class BindingError extends Error {}

function resolve(value: unknown, binding: Binding | undefined, scope: Node, field: string): unknown {
  if (isReference(value))
    return pick(search(scope, value.$node)[0], binding?.type, scope, `${field} = ${value.$node}`);
  if (isReferenceList(value)) {
    return value.$nodes.map(name => pick(search(scope, name)[0], binding?.type, scope, `${field} = ${name}`));
  }
  return value;
}

function find(field: string, binding: Binding, scope: Node): unknown {
  if (binding.wanted === 'prefab')
    throw new BindingError(`${describe(scope)}: no prefab is given for "${field}"`);
  const found = search(scope, field);
  if (binding.wanted === 'many') {
    if (binding.count !== undefined && found.length !== binding.count) {
      throw new BindingError(
        `${describe(scope)}: "${field}" needs ${binding.count} nodes, ${found.length} are there`,
      );
    }
    return found.map(node => pick(node, binding.type, scope, field));
  }
  if (found.length === 0 && binding.wanted === 'optional') return undefined;
  return pick(found[0], binding.type, scope, field);
}

/** The node itself where the type is a node class, else its component of that class. */
function pick(node: Node | undefined, type: Class | undefined, scope: Node, field: string): unknown {
  if (!node) throw new BindingError(`${describe(scope)}: no node for "${field}"`);
  if (!type || node instanceof type) return node;
  const component = node.getComponent(type);
  if (!component)
    throw new BindingError(`${describe(scope)}: the node for "${field}" is no ${type.name} and has none`);
  return component;
}

/** All nodes of a name (or a path of names) at the nearest depth below `scope`, else anywhere in its view, the root included. */
function search(scope: Node, path: string): Node[] {
  const names = path.split('/');
  const found = nearest(scope, names);
  if (found.length > 0) return found;
  const root = rootOf(scope);
  return root.name === path ? [root] : nearest(root, names);
}

function nearest(root: Node, [first, ...rest]: string[]): Node[] {
  for (let level = root.nodes; level.length > 0; level = childrenOf(level)) {
    const found = rest.reduce((nodes, name) => named(childrenOf(nodes), name), named(level, first));
    if (found.length > 0) return found;
  }
  return [];
}

const named = (nodes: Node[], name: string) => nodes.filter(node => node.name === name);

/** Every field of every list item comes through here, and `flatMap` is several times slower. */
function childrenOf(nodes: Node[]): Node[] {
  const children: Node[] = [];
  for (const node of nodes) children.push(...node.nodes);
  return children;
}

function rootOf(node: Node): Node {
  return node.parent ? rootOf(node.parent as Node) : node;
}

function describe(scope: Node): string {
  const names: string[] = [];
  for (let node: Container | null = scope; node; node = node.parent)
    names.unshift(node.label ?? node.constructor.name);
  return names.join('/');
}

function isReference(value: unknown): value is NodeReference {
  return typeof value === 'object' && value !== null && '$node' in value;
}

function isReferenceList(value: unknown): value is NodesReference {
  return typeof value === 'object' && value !== null && '$nodes' in value;
}
