import { Script } from '@/engine';
import type { PatternWearer } from './PatternWearer';

/** A page under the six slots. */
export abstract class PatternTabBaseScript extends Script {
  abstract refreshView(wearer: PatternWearer): void;
}
