import { device } from './platform/device';
import { page } from './platform/page';
import { steadyTime } from './steadyTime';

declare module './platform/page' {
  interface PageGlobals {
    /** Read by the app shells. */
    screenOrientation: 'portrait';
  }
}

/** Publishes what hosts and SDKs expect of the game's page, and answers with the canvas to draw on. */
export function preparePage(): HTMLCanvasElement {
  device.now = steadyTime(() => device.onDoubt());
  page.setGlobal('screenOrientation', 'portrait');
  page.setGlobal('loadLib', url => {
    document.body.append(Object.assign(document.createElement('script'), { async: false, src: url }));
  });
  return document.getElementById('stage') as HTMLCanvasElement;
}
