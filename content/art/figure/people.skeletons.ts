/*
 * Builds the flat list of skeleton sources for players, the two leads, heroes and townsfolk. Each
 * cast id picks its look from a table, the look becomes a figure, and the template helpers turn
 * the figure into sources. Clothes need both a walking and a riding figure, while heroes and
 * townsfolk go straight to the fighter templates.
 */
import { CLOTHES, HEROES, type IdOf, TOWNSFOLK } from './cast';
import { CLOTHES_LOOKS } from './looks/clothes';
import { WEAPON_LOOKS } from './looks/gear';
import { HERO_LOOKS } from './looks/heroes';
import { TOWNSFOLK_LOOKS } from './looks/townsfolk';
import { type Character, personFigure, riderFigure } from './person/person';
import { clipTemplate, FILES, fighterTemplates, mapTemplates, showTemplate } from './skeleton/templates';
import type { SkeletonSource } from './source';

export const about = 'People: the clothes of players, on foot and riding, heroes and townsfolk';

/** Windows set the weapon of a riding woman this much to the left; her body goes with it. */
const SHOWN_WOMAN_ASIDE = -10;

/**
 * The walking figure's templates and the mounted show piece are given one atlas name, so the two
 * must agree on it; the mounted map templates name another.
 */
function playerTemplates(id: IdOf<typeof CLOTHES>): SkeletonSource[] {
  const look = CLOTHES_LOOKS[id];
  const showAtlas = `show_${id}`;
  return [
    ...fighterTemplates(id, personFigure({ look, isPlayer: true }), showAtlas),
    ...mapTemplates(riderFigure(look), {
      prefix: 'avatar/avatar_mount_',
      id,
      files: FILES.body,
      atlas: `figure_${id}`,
    }),
    showTemplate(`mount_${id}`, riderFigure(look, look.sex === 'f' ? SHOWN_WOMAN_ASIDE : 0), showAtlas),
  ];
}

/** The two leads, armed and large, where a role is made. */
function leadTemplate(id: 1001 | 1002, character: Omit<Character, 'look'>): SkeletonSource {
  // The smile is laid over a copy, so the shared look stays as it is. As character is spread last,
  // its own size would win over 1.6.
  const figure = personFigure({ look: { ...CLOTHES_LOOKS[id], smile: true }, size: 1.6, ...character });
  return clipTemplate(`avatar/avatar_create_${id}`, figure, ['stand']);
}

export const skeletons: SkeletonSource[] = [
  ...CLOTHES.flatMap(({ id }) => playerTemplates(id)),
  leadTemplate(1001, { weapon: WEAPON_LOOKS[8007] }),
  leadTemplate(1002, { weapon: WEAPON_LOOKS[8002], stance: 'gentle' }),
  ...HEROES.flatMap(({ id }) => fighterTemplates(id, personFigure(HERO_LOOKS[id]))),
  ...TOWNSFOLK.flatMap(({ id }) => fighterTemplates(id, personFigure(TOWNSFOLK_LOOKS[id]))),
];
