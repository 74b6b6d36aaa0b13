import { Script } from '@/engine';

/** A panel of the god-equipment window. */
export class GeneralShenZhuangBase extends Script {
  /** Shows that seat. */
  refreshShenZhuang(_seat: number): void {
    console.log('GeneralShenZhuangBase----- refreshShenZhuang');
  }
}
