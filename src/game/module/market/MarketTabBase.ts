import { Script } from '@/engine';

/** A page of the market window. */
export class MarketTabBase extends Script {
  /** Shows market page 1, 2 or 3. */
  refresh(_marketType: number): void {}
}
