import { round } from '../drawing/points';
import { ACTION_NAMES } from '../movement/Action';
import type { SkeletonSource } from '../source';
import type { Figure } from './Figure';
import { type Movie, skeletonOf } from './skeleton';

/** The files that the game asks for, and the movies that it plays from each. */

/** Pixels of the screen for one unit of a figure. */
export const SCALE = { map: 0.5, show: 1 };
/** Pixels of an atlas for one pixel of the design size: sharp on a screen 1080 wide. */
const SHARPNESS = 1.5;

type Movies = (figure: Figure) => Movie[];

const fromFront =
  (actions: string[], suffix = ''): Movies =>
  figure =>
    actions.map(action => ({ name: action + suffix, model: figure.front, action }));

const fromBehind =
  (actions: string[], suffix = ''): Movies =>
  figure =>
    actions.map(action => ({ name: action + suffix, model: figure.back, action }));

/** On the map a movie's name ends in its facing: 1 down, 2 up. */
const bothWays =
  (actions: string[]): Movies =>
  figure => [...fromFront(actions, '_1')(figure), ...fromBehind(actions, '_2')(figure)];

/** Defenders face the viewer, attackers turn their backs. */
const STANDING = { stand_def_: fromFront(['stand']), stand_atk_: fromBehind(['stand']) };
const fighting =
  (from: typeof fromFront): Movies =>
  figure =>
    from([...ACTION_NAMES, ...figure.manners])(figure);
const FIGHTING = { def_: fighting(fromFront), atk_: fighting(fromBehind) };
const WALKING = { '': bothWays(['move']) };

/** Files by the part of their name that stands before the figure's number. */
export const FILES = {
  body: { ...STANDING, ...WALKING, ...FIGHTING },
  wing: { ...STANDING, ...FIGHTING },
  /** A mount keeps its standing file in battle, so that one holds every action. */
  mount: { stand_def_: FIGHTING.def_, stand_atk_: FIGHTING.atk_, ...WALKING },
  spirit: { '': bothWays(['stand', 'move']) },
  scenery: { stand_def_: STANDING.stand_def_, stand_atk_: STANDING.stand_def_, '': STANDING.stand_def_ },
} satisfies Record<string, Record<string, Movies>>;

interface Template {
  movies: Movies;
  scale?: number;
  atlas?: string;
}

/** One file, "dragonbone/" + file + ".sk". */
export function template(
  file: string,
  figure: Figure,
  { movies, scale = 1, atlas }: Template,
): SkeletonSource {
  const size = round(figure.size * scale, 3);
  return {
    path: `dragonbone/${file}.sk`,
    density: round(size * SHARPNESS),
    ...(atlas && { atlas }),
    draw: () => skeletonOf(file.slice(file.lastIndexOf('/') + 1), movies(figure), size),
  };
}

interface Family {
  /** Start of the files' names: "avatar/avatar_". */
  prefix: string;
  id: number;
  files: Record<string, Movies>;
  atlas: string;
}

/** A figure's files for the map and for battles. */
export const mapTemplates = (figure: Figure, { prefix, id, files, atlas }: Family) =>
  Object.entries(files).map(([pose, movies]) =>
    template(prefix + pose + id, figure, { movies, atlas, scale: SCALE.map }),
  );

/** The large figure of windows: "show/show_" + name. */
export const showTemplate = (name: string | number, figure: Figure, atlas?: string) =>
  template(`show/show_${name}`, figure, { movies: STANDING.stand_def_, scale: SCALE.show, atlas });

/** Every file of somebody who walks, fights and is shown in windows. */
export const fighterTemplates = (id: number, figure: Figure, showAtlas?: string) => [
  ...mapTemplates(figure, { prefix: 'avatar/avatar_', id, files: FILES.body, atlas: `figure_${id}` }),
  showTemplate(id, figure, showAtlas),
];

/** A file that is seen from the front alone and plays its actions under their own names. */
export const clipTemplate = (file: string, figure: Figure, actions = ['mc']) =>
  template(file, figure, { movies: fromFront(actions) });
