/** Small files that the engine's tests and its benchmark load in place of the sample world's. */
import { createCanvas } from '@napi-rs/canvas';
import { host, setAtlasMap } from '@/engine';
import type { Armature, AtlasFile, SkeletonAsset } from '@/engine/formats';

/** Serves these files and no others; objects go as JSON. Returns the list of addresses that were asked for. */
export function serveFiles(files: Record<string, Uint8Array | object>): string[] {
  const asked: string[] = [];
  host.read = async url => {
    asked.push(url);
    const file = files[url];
    if (!file) throw new Error('404');
    return new Uint8Array(file instanceof Uint8Array ? file : Buffer.from(JSON.stringify(file))).buffer;
  };
  return asked;
}

/** "kit.atlas" with one picture, "dot.png", of 20 by 10 design pixels. */
export function kitAtlas(): Record<string, Uint8Array | object> {
  setAtlasMap({ atlases: { 'kit.atlas': ['dot.png'] }, densities: {} });
  const atlas: AtlasFile = { picture: 'kit.png', density: 2, frames: { 'dot.png': { at: [0, 0, 40, 20] } } };
  return { 'kit.atlas': atlas, 'kit.png': createCanvas(40, 20).toBuffer('image/png') };
}

/**
 * A chain of bones 30 apart, each with a dot. In "swing", a second long, all turn by a right angle;
 * half way through it has the event "hit".
 */
export function chainSkeleton(length: number): SkeletonAsset {
  const names = Array.from({ length }, (_, index) => `link${index}`);
  const rotateFrame = [
    { duration: 30, tweenEasing: 0, rotate: 0 },
    { duration: 0, rotate: 90 },
  ];
  const armature: Armature = {
    bone: names.map((name, index) => ({ name, parent: names[index - 1], transform: { x: 30 } })),
    slot: names.map(name => ({ name, parent: name })),
    skin: [{ slot: names.map(name => ({ name, display: [{ name: 'dot.png' }] })) }],
    animation: [
      {
        name: 'swing',
        duration: 30,
        frame: [{ duration: 15 }, { duration: 15, events: [{ name: 'hit' }] }],
        bone: names.map(name => ({ name, rotateFrame })),
      },
    ],
  };
  return { atlas: 'kit.atlas', skeleton: { frameRate: 30, armature: [armature] } };
}
