/*
 * Turns the rows of three cast lists into skeleton sources: pets and monsters as fighters, spirits
 * as map figures with an enlarged one for show.
 */
import { type IdOf, MONSTERS, PETS, SPIRITS } from './cast';
import { PET_FIGURES, SPIRIT_FIGURES } from './looks/beasts';
import { MONSTER_FIGURES } from './looks/monsters';
import { FILES, fighterTemplates, mapTemplates, showTemplate } from './skeleton/templates';
import type { SkeletonSource } from './source';

export const about = 'Pets, monsters and companion spirits';

/** A spirit is set down at its owner's feet; it floats at the shoulder by itself. */
const SPIRIT_HEIGHT = 144;

function spiritTemplates(id: IdOf<typeof SPIRITS>): SkeletonSource[] {
  const figure = SPIRIT_FIGURES[id];
  // Raised after scaling, so that the height stays 144 instead of shrinking to 108. The show
  // figure below starts from the unraised one.
  const floating = figure.scaled(0.75).raised(SPIRIT_HEIGHT);
  return [
    ...mapTemplates(floating, { prefix: 'avatar/avatar_', id, files: FILES.spirit, atlas: `figure_${id}` }),
    showTemplate(id, figure.scaled(1.5)),
  ];
}

/**
 * A listed id without a figure has nothing to build from.
 */
export const skeletons: SkeletonSource[] = [
  ...PETS.flatMap(({ id }) => fighterTemplates(id, PET_FIGURES[id])),
  ...MONSTERS.flatMap(({ id }) => fighterTemplates(id, MONSTER_FIGURES[id])),
  ...SPIRITS.flatMap(({ id }) => spiritTemplates(id)),
];
