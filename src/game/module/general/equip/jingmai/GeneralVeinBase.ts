import { Script } from '@/engine';

/** A tab of the meridian window. */
export class GeneralVeinBase extends Script {
  /** Shows a seat that holds a hero. */
  refreshVein(_seat: number): void {
    console.log('GeneralVeinBase----- refreshVein');
  }
}
