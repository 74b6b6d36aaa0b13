import type { MapSource } from '@content/art/picture';
import sharp, { type Sharp } from 'sharp';
import { type Build, type Output, type SourceKind, sourcesIn } from '../Build';
import { fingerprint } from '../fingerprint';
import { encode, render } from '../raster';

const TILE = 512;
/** Less than other pictures have: the ground is soft, and the dozen tiles under a phone's screen weigh most of all. */
const DENSITY = 1.25;
/** The preview that lies under the tiles until they have loaded is this much smaller than the map. */
const PREVIEW_SCALE = 1 / 6;

interface Drawn {
  id: number;
  tiles: string[];
}

const maps: SourceKind<{ maps: MapSource[] }, Drawn[]> = {
  definedIn: import.meta.url,
  files: sourcesIn('content/map', '.maps.ts'),
  async compile(module, output) {
    const drawn: Drawn[] = [];
    // One after the other: a whole map in pixels takes some hundred megabytes.
    for (const map of module.maps) drawn.push(await writeMap(map, output));
    return drawn;
  },
};

async function writeMap(map: MapSource, output: Output): Promise<Drawn> {
  const { id, width, height } = map;
  const folder = `texture/map/${id}`;
  const svg = map.svg();
  const print = fingerprint(svg, DENSITY);
  const ground = drawnOnce(svg);
  const cut = (path: string, shape: (whole: Sharp) => Sharp) =>
    output.writeOnce(path, print, async () => encode(shape(await ground()), path));

  const tiles = tilesOf(map).map(({ column, row, area }) => ({
    path: `${folder}/${column}_${row}.jpg`,
    area,
  }));
  await Promise.all([
    cut(`${folder}/small.jpg`, whole => whole.resize(Math.round(width * PREVIEW_SCALE))),
    ...tiles.map(({ path, area }) => cut(path, whole => whole.extract(area))),
  ]);
  output.write(`${folder}/map.json`, JSON.stringify({ width, height, mask: map.cells() }));
  return { id, tiles: tiles.map(({ path }) => path) };
}

/** Draws the ground when the first tile needs it. */
function drawnOnce(svg: string): () => Promise<Sharp> {
  const draw = () => render(svg, DENSITY).removeAlpha().raw().toBuffer({ resolveWithObject: true });
  let drawing: ReturnType<typeof draw> | undefined;
  return async () => {
    drawing ??= draw();
    const { data, info } = await drawing;
    return sharp(data, { raw: info });
  };
}

/** Columns and rows count from 1; the last ones may be narrower. */
function tilesOf({ width, height }: MapSource) {
  const pixels = (length: number) => Math.floor(length * DENSITY);
  const starts = (length: number) =>
    Array.from({ length: Math.ceil(length / TILE) }, (_, index) => index * TILE);
  return starts(width).flatMap(x =>
    starts(height).map(y => ({
      column: x / TILE + 1,
      row: y / TILE + 1,
      area: {
        left: pixels(x),
        top: pixels(y),
        width: pixels(Math.min(TILE, width - x)),
        height: pixels(Math.min(TILE, height - y)),
      },
    })),
  );
}

/** Writes each map's tiles, preview and mask; answers with the maps' ids and the tiles' densities. */
export async function buildMaps(build: Build): Promise<{ ids: number[]; densities: Record<string, number> }> {
  const drawn = (await build.compile(maps)).flatMap(({ note }) => note);
  return {
    ids: drawn.map(({ id }) => id),
    densities: Object.fromEntries(drawn.flatMap(({ tiles }) => tiles.map(tile => [tile, DENSITY]))),
  };
}
