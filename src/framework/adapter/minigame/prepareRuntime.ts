import { host, loader } from '@/engine';
import { page } from '../platform/page';
import { hostApi } from './HostApi';
import { hostEngine } from './hostEngine';
import { hostGame } from './hostGame';
import { ALERT_FILES } from './packagedFiles';

/** Puts a mini-game runtime behind the whole seam, and answers with the canvas to draw on. */
export function prepareRuntime(): HTMLCanvasElement {
  const api = hostApi();
  hostEngine(api);
  hostGame(api);
  page.setGlobal('loadedEntry', true);
  // A restart reads the settings again, when the base address of the other files is already in force.
  loader.packaged = ['env.json', ...Object.values(ALERT_FILES)];
  return host.createCanvas(1, 1);
}
