/** Counts what a closed window must not leave behind. Importing this starts the count. */
import { type Container, Texture, TexturePool } from 'pixi.js';
import { EventDispatcher } from '@/core/EventDispatcher';
import { GamePool } from '@/core/GamePool';
import { loader, Node, pointer, stage, Template, timers, tweens } from '@/engine';

const nodes = new Set<Container>();
const textures = new Set<Texture>();
const dispatchers = new Set<EventDispatcher>();

const { addChild } = Node.prototype;
Node.prototype.addChild = function (...children) {
  for (const child of children) nodes.add(child);
  return addChild.apply(this, children);
};

const { create, createInSlices } = Template.prototype;
const counted = (root: Node) => {
  nodes.add(root);
  return root;
};
Template.prototype.create = function () {
  return counted(create.call(this));
};
Template.prototype.createInSlices = function () {
  return createInSlices.call(this).then(counted);
};

// Every texture does this as it is made.
const { updateUvs } = Texture.prototype;
Texture.prototype.updateUvs = function () {
  textures.add(this);
  updateUvs.call(this);
};

const { tryInitType } = EventDispatcher.prototype;
EventDispatcher.prototype.tryInitType = function (type) {
  dispatchers.add(this);
  return tryInitType.call(this, type);
};

const sum = (counts: number[]) => counts.reduce((all, count) => all + count, 0);

type Emitter = Pick<typeof pointer, 'eventNames' | 'listenerCount'>;
const listenersOf = (emitter: Emitter) => sum(emitter.eventNames().map(name => emitter.listenerCount(name)));

/** What ends with a window: not even its first opening may leave any. */
export function countActivity() {
  return {
    listeners:
      sum([...dispatchers].map(each => each.listenerCount)) + listenersOf(pointer) + listenersOf(stage),
    timers: timers.pending,
    tweens: tweens.count,
  };
}

/** What pools and caches may keep after a first opening, but which must not grow from then on. */
export function countStock() {
  return {
    nodes: livingNodes().length,
    nodeListeners: nodeListeners(),
    files: loader.paths.length,
    heldFiles: loader.holds,
  };
}

/** What drawing leaves. It empties the pools: which of their nodes have been drawn is a matter of chance. */
export function countDrawn() {
  GamePool.shared.clear();
  TexturePool.clear(true);
  return {
    nodeListeners: nodeListeners(),
    textures: living(textures, texture => texture.destroyed || texture.source.destroyed).length,
  };
}

const livingNodes = () => living(nodes, node => node.destroyed);
const nodeListeners = () => sum(livingNodes().map(listenersOf));

function living<T>(all: Set<T>, isGone: (one: T) => boolean): T[] {
  for (const one of all) {
    if (isGone(one)) all.delete(one);
  }
  return [...all];
}
