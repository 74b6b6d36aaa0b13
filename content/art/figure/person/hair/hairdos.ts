/*
 * A table of named hairdos, each a choice of four parts: fringe, side locks, fall and top. It
 * holds names and no drawing; layers.ts uses the names as keys, so `side` picks a pair from
 * SIDE_LOCKS and `top` an entry of TOPS. The types are imported from the files that draw the
 * parts, so a misspelt part fails to compile.
 */
import type { FallName } from './fall';
import type { FringeName } from './fringe';
import type { SIDE_LOCKS } from './lock';
import type { TopName } from './tops';

export interface Hairdo {
  fringe: FringeName;
  side: keyof typeof SIDE_LOCKS;
  fall: FallName;
  /** The top "tail" comes with a ponytail. */
  top: TopName;
}

/**
 * `satisfies` checks the entries yet keeps the exact keys, so `keyof typeof HAIRDOS` stays a union
 * of names and not plain `string`.
 */
export const HAIRDOS = {
  crane: { fringe: 'slick', side: 'thin', fall: 'tied', top: 'topknot' },
  swordsman: { fringe: 'widow', side: 'short', fall: 'short', top: 'topknot' },
  hermit: { fringe: 'widow', side: 'thin', fall: 'short', top: 'knot' },
  wanderer: { fringe: 'swept', side: 'short', fall: 'tied', top: 'knot' },
  blade: { fringe: 'swept', side: 'short', fall: 'short', top: 'tail' },
  prince: { fringe: 'curtain', side: 'thin', fall: 'tied', top: 'topknot' },
  rebel: { fringe: 'wild', side: 'short', fall: 'mid', top: 'band' },
  demon: { fringe: 'curtain', side: 'long', fall: 'long', top: 'horns' },
  drifter: { fringe: 'bangs', side: 'long', fall: 'tied', top: 'hat' },
  empress: { fringe: 'parted', side: 'thin', fall: 'long', top: 'phoenix' },
  emperor: { fringe: 'widow', side: 'thin', fall: 'short', top: 'crown' },
  sovereign: { fringe: 'widow', side: 'trimmed', fall: 'none', top: 'crown' },
  fairy: { fringe: 'parted', side: 'long', fall: 'long', top: 'loops' },
  maiden: { fringe: 'bangs', side: 'long', fall: 'mid', top: 'twin' },
  lady: { fringe: 'parted', side: 'thin', fall: 'bound', top: 'high' },
  swallow: { fringe: 'bangs', side: 'short', fall: 'short', top: 'tail' },
  willow: { fringe: 'curtain', side: 'long', fall: 'bound', top: 'side' },
  fox: { fringe: 'bangs', side: 'long', fall: 'bound', top: 'ears' },
  heroine: { fringe: 'swept', side: 'long', fall: 'short', top: 'tail' },
} satisfies Record<string, Hairdo>;
