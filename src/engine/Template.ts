import { bindFields } from './bind';
import { classesIn, type NodeDescription, SCRIPT, type ViewFile } from './description';
import { defineFileKind, parseJson } from './loader/kinds';
import { loader } from './loader/Loader';
import type { Node } from './Node';
import { nodeKind } from './nodeKinds';
import { type Constructor, registry } from './registry';
import type { Script } from './Script';
import { Slice } from './Slice';

/** A component, or a node of a class of its own, whose fields are still to be bound. */
interface Unbound {
  target: object;
  node: Node;
  props: NodeDescription['props'];
}

/** A loaded scene, view or prefab: creates as many new ones as are asked for. */
export class Template {
  /** The prefabs that came with it; they stay at hand even when the loader lets them go. */
  readonly #prefabs = new Map<string, Template>();

  constructor(
    readonly path: string,
    readonly file: ViewFile,
  ) {
    for (const required of file.requires) {
      const resource = loader.get(required);
      if (resource instanceof Template) this.#prefabs.set(required, resource);
    }
  }

  /** Builds nodes, properties, children and components; only then binds, so that any can name any other. */
  create(): Node {
    const unbound: Unbound[] = [];
    const root = this.#named(this.#build(this.file.root, unbound));
    for (const each of unbound) this.#bind(each);
    return root;
  }

  /** The same for a whole window, which on a slow device would hold the page for too long in one piece. */
  async createInSlices(): Promise<Node> {
    const unbound: Unbound[] = [];
    const slice = new Slice();
    const build = async (description: NodeDescription): Promise<Node> => {
      if (slice.isOver) await slice.next();
      const node = this.#begin(description);
      for (const part of description.child ?? []) {
        if (part.type !== SCRIPT) node.addChild(part.child ? await build(part) : this.#build(part, unbound));
      }
      return this.#finish(node, description, unbound);
    };
    const root = this.#named(await build(this.file.root));
    for (const each of unbound) {
      if (slice.isOver) await slice.next();
      this.#bind(each);
    }
    // Showing it is a piece of work of its own.
    await slice.next();
    return root;
  }

  #build(description: NodeDescription, unbound: Unbound[]): Node {
    const node = this.#begin(description);
    for (const part of description.child ?? []) {
      if (part.type !== SCRIPT) node.addChild(this.#build(part, unbound));
    }
    return this.#finish(node, description, unbound);
  }

  #begin(description: NodeDescription): Node {
    const { runtime, props } = description;
    const node = this.#createNode(description);
    if (!runtime) Object.assign(node, this.#withPrefabs(props));
    else if (props?.name) node.name = String(props.name);
    return node;
  }

  #finish(node: Node, { runtime, props, child = [] }: NodeDescription, unbound: Unbound[]): Node {
    // A node class of its own may declare fields for its parts, so it is set up after them.
    if (runtime) unbound.push({ target: node, node, props });
    for (const part of child) {
      if (part.type === SCRIPT) this.#addScript(node, part, unbound);
    }
    return node;
  }

  #named(root: Node): Node {
    if (!root.name) root.name = this.path.replace(/^.*\/|\.\w+$/g, '');
    return root;
  }

  #bind({ target, node, props }: Unbound): void {
    bindFields(target, node, this.#withPrefabs(props));
  }

  #createNode({ type, runtime }: NodeDescription): Node {
    const Kind = (runtime && this.#registered<Node>(runtime)) || nodeKind(type);
    if (!Kind) throw new Error(`${this.path}: there is no kind of node called ${type}`);
    return new Kind();
  }

  #addScript(node: Node, { runtime = '', props }: NodeDescription, unbound: Unbound[]): void {
    const Type = this.#registered<Script>(runtime);
    if (!Type) return;
    const script = new Type();
    node.attachScript(script);
    unbound.push({ target: script, node, props });
  }

  #registered<T>(key: string): Constructor<T> | undefined {
    const type = registry.get(key);
    if (!type) console.error(`${this.path}: no class is registered as ${key}`);
    return type as Constructor<T> | undefined;
  }

  #withPrefabs(props: NodeDescription['props'] = {}): Record<string, unknown> {
    let resolved: Record<string, unknown> = props;
    for (const field in props) {
      if (typeof props[field] === 'object') resolved = { ...resolved, [field]: this.#resolve(props[field]) };
    }
    return resolved;
  }

  #resolve(value: unknown): unknown {
    // Every instance gets lists of its own.
    if (Array.isArray(value)) return value.map(entry => this.#resolve(entry));
    if (typeof value !== 'object' || value === null || !('$prefab' in value)) return value;
    const path = String(value.$prefab);
    return this.#prefabs.get(path) ?? loader.get<Template>(path);
  }
}

defineFileKind<Template>({
  name: 'view',
  endings: ['.scene', '.prefab'],
  file: path => path.replace(/\.scene$/, '.json'),
  perishes: path => path.startsWith('view/'),
  async open(bytes, path, { priority, onProgress }) {
    const file = parseJson<ViewFile>(bytes);
    await Promise.all([
      registry.load(classesIn(file.root)),
      loader.loadAll(file.requires, { priority, onProgress }),
    ]);
    return new Template(path, file);
  },
});

/** Loads a view with all it needs and builds a new one of it. */
export async function createView(
  path: string,
  onProgress?: (value: number) => void,
): Promise<Node | undefined> {
  // Its pictures may have been released since it was loaded.
  await loader.loadAll(loader.get<Template>(path)?.file.requires ?? []);
  const template = await loader.load<Template>(path, { kind: 'view', onProgress });
  return template?.createInSlices();
}

/** Loads a view that must show even without a network, and keeps it with all it needs. Tells whether it came. */
export async function keepView(path: string): Promise<boolean> {
  const template = await loader.load<Template>(path);
  for (const file of [path, ...(template?.file.requires ?? [])]) loader.keep(file);
  return template !== undefined;
}
