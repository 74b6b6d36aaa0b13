import { dirname } from 'node:path';
import type { Picture, Sheet } from '@content/art/picture';
import { layOut, type Member, writePage } from '../atlas';
import { type Build, type Output, type SourceKind, sourcesIn } from '../Build';
import { DENSITY, encode, rasterize, render } from '../raster';

/** The largest texture that every phone takes. */
const PAGE_SIDE = 2048;

interface Family {
  about: string;
  paths: string[];
  /** Those of its pictures that go into atlases. */
  members: Member[];
  /** Those that are files of their own, with their densities. */
  singles: Record<string, number>;
}

const families: SourceKind<{ about: string; pictures: Picture[] }, Family> = {
  definedIn: import.meta.url,
  files: sourcesIn('content/art', '.pictures.ts'),
  async compile({ about, pictures }, output) {
    const packed = pictures.filter(isPacked);
    const single = pictures.filter(picture => !isPacked(picture));
    const [members, singles] = await Promise.all([
      Promise.all(packed.map(memberOf)),
      Promise.all(single.map(picture => writeSingle(picture, output))),
    ]);
    return { about, paths: pictures.map(({ path }) => path), members, singles: Object.fromEntries(singles) };
  },
};

const isPacked = (picture: Picture) => picture.path.startsWith('atlas/');
const isSheet = (picture: Picture): picture is Sheet => 'glyphs' in picture;

async function memberOf(picture: Picture): Promise<Member> {
  const { path, width, height, slice } = picture;
  const size: [number, number] = [width * DENSITY, height * DENSITY];
  const sheet = isSheet(picture) ? { glyphs: picture.glyphs, overlap: picture.overlap } : undefined;
  const whole = Boolean(slice || sheet);
  const raster = await rasterize(picture.svg(), DENSITY, !whole);
  return {
    name: path,
    raster,
    ...(whole ? { exactSize: size, details: { slice, ...sheet } } : { fullSize: size }),
  };
}

async function writeSingle(picture: Picture, output: Output): Promise<[string, number]> {
  const { path, density = DENSITY } = picture;
  if (picture.slice || isSheet(picture))
    throw new Error(`${path}: slices and digit sheets belong in an atlas`);
  const svg = picture.svg();
  await output.writeOnce(path, [svg, density], () => encode(render(svg, density), path));
  return [path, density];
}

export interface PictureIndex {
  /** For every atlas the pictures it holds. */
  atlases: Record<string, string[]>;
  densities: Record<string, number>;
  families: { file: string; about: string; paths: string[] }[];
}

/** Draws every picture: "atlas/x/y.png" onto the pages of atlas x, all others as files of their own. */
export async function buildPictures(build: Build): Promise<PictureIndex> {
  const compiled = await build.compile(families);
  const index: PictureIndex = {
    atlases: {},
    densities: Object.assign({}, ...compiled.map(({ note }) => note.singles)),
    families: compiled.map(({ file, note }) => ({ file, about: note.about, paths: note.paths })),
  };
  const byFolder = new Map<string, Member[]>();
  for (const member of compiled.flatMap(({ note }) => note.members)) {
    const folder = dirname(member.name);
    byFolder.set(folder, [...(byFolder.get(folder) ?? []), member]);
  }
  const written = await Promise.all(
    [...byFolder].map(([folder, members]) => writeAtlas(build, folder, members)),
  );
  index.atlases = Object.fromEntries(written.flat());
  return index;
}

function writeAtlas(build: Build, folder: string, members: Member[]): Promise<[string, string[]][]> {
  return Promise.all(
    layOut(members, PAGE_SIDE).map(async (page, number): Promise<[string, string[]]> => {
      const path = `res/atlas/${folder}${number === 0 ? '' : `-${number + 1}`}.atlas`;
      return [path, await writePage(build, path, { page, members, density: DENSITY })];
    }),
  );
}
