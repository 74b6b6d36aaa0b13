import { join } from 'node:path';
import type { Gallery } from '@/dev/gallery/Gallery';
import type { AtlasMap } from '@/engine/formats';
import { readJson, writeWhole } from '../files';
import { ASSETS, CACHE, ROOT } from '../project';
import { buildSchema } from '../schema/build';
import { Build } from './Build';
import { type ContentIndex, INDEX_FILE } from './contentIndex';
import { alone } from './lock';
import { LASTING_VIEWS, neededBy } from './needs';
import { buildAtlases } from './steps/atlases';
import { buildDescriptions, type Description, shippedPath } from './steps/descriptions';
import { buildFonts } from './steps/fonts';
import { buildMaps } from './steps/maps';
import { buildPictures } from './steps/pictures';
import { buildSkeletons } from './steps/skeletons';
import { buildSounds } from './steps/sounds';
import { buildTexts } from './steps/texts';

/** The columns that scripts write on the title boards of windows. */
const TITLES = {
  cfgRuleTips: 'title',
  cfgDailyTask: 'name',
  cfgCompetition: 'name',
  cfgShenyuBoss: 'name',
  cfgUserWeapon: 'name',
  cfgUserClothes: 'name',
  cfgMountSkin: 'name',
  cfgWingSkin: 'name',
  cfgSpirit: 'name',
};

/** Builds the sample world from content/ into build/assets: only what changed since the last time. */
export function buildContent(onBegin?: (build: Build) => void): Promise<Build> {
  return alone(join(CACHE, 'content.lock'), async () => {
    const build = new Build();
    onBegin?.(build);
    await build.attempt('src/net/schema', () => buildSchema(ROOT));
    const descriptions = await buildDescriptions(build);
    const [art, words] = await Promise.all([buildArt(build, descriptions), buildWords(build, descriptions)]);
    writePacks(build, words.descriptions, Object.keys(art.pictures.atlases));
    // Only the production build ships files under other names.
    build.write('version.json', '{}');
    build.finish();
    writeWhole(INDEX_FILE, JSON.stringify({ ...art, ...words } satisfies ContentIndex));
    return build;
  });
}

async function buildArt(build: Build, descriptions: Description[]) {
  const [pictures, skeletons, maps, sounds] = await Promise.all([
    buildPictures(build, members => buildAtlases(build, members, descriptions)),
    buildSkeletons(build),
    buildMaps(build),
    buildSounds(build),
  ]);
  const densities = { ...pictures.densities, ...maps.densities };
  const { atlases, backdrops } = pictures;
  build.write('fileconfig.json', JSON.stringify({ atlases, densities, backdrops } satisfies AtlasMap));
  const gallery: Gallery = { pictures: pictures.families, skeletons, maps: maps.ids, sounds };
  build.write('gallery.json', JSON.stringify(gallery));
  return { pictures, skeletons };
}

async function buildWords(build: Build, descriptions: Description[]) {
  const texts = await buildTexts(build);
  // The list of tables comes from the client's own code, which may be broken while somebody works on it.
  const buildTables = async () => (await import('./steps/tables')).buildTables(build, texts.table);
  const tables = (await build.attempt('content/table', buildTables)) ?? {};
  const titles = Object.entries(TITLES).flatMap(([table, column]) =>
    (tables[table] ?? []).map(({ row }) => Reflect.get(row, column) ?? ''),
  );
  await build.attempt('fonts', () => buildFonts(build, descriptions, texts, titles));
  return { descriptions, texts, tables };
}

/** A published game reads the lasting descriptions and all atlas files in two requests; a window brings its own. */
function writePacks(build: Build, descriptions: Description[], atlases: string[]): void {
  const pack = (entries: [string, unknown][]) => JSON.stringify(Object.fromEntries(entries));
  const lasting = neededBy(LASTING_VIEWS, descriptions);
  const packed = descriptions.filter(({ url }) => lasting.has(url));
  build.write('json/scene.json', pack(packed.map(({ url, view }) => [shippedPath(url), view])));
  build.write('json/image.json', pack(atlases.map(path => [path, readJson(join(ASSETS, path))])));
}
