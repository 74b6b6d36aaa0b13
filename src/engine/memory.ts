import { TexturePool } from 'pixi.js';
import { loader } from './loader/Loader';
import { pool } from './pool';
import { timers } from './timers';

const SWEEP_MS = 1000;
const POOL_MS = 4000;

/** From now on, gives back the memory of what is no longer shown: files, pooled nodes and the textures of texts that have gone. */
export function keepMemoryLow(): void {
  timers.every(loader, SWEEP_MS, loader.sweep);
  timers.every(pool, POOL_MS, pool.sweep);
  timers.every(TexturePool, POOL_MS, () => TexturePool.clear(true));
}
