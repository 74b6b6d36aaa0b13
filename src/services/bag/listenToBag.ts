import { MaterialServiceEvents } from '@/core/events/MaterialServiceEvents';
import type { Script } from '@/engine';
import { ServiceCenter } from '../ServiceCenter';

/** Hears whenever the player owns more or less of something, ingots and experience included. */
export function listenToBag(script: Script, listener: () => void): void {
  script.listen(ServiceCenter.materialService, MaterialServiceEvents.NotifyMaterialMultipleUpdate, listener);
}
