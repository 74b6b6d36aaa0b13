import type { Picture, Sheet } from '@content/art/picture';
import { UPRIGHT } from '@/engine/formats';
import type { Member } from '../atlas';
import { type Build, type Output, type SourceKind, sourcesIn } from '../Build';
import { DENSITY, encode, rasterize, render } from '../raster';

/** A picture of this width is wider than any screen, and lies in the middle of it. */
const BACKDROP_WIDTH = 2400;

interface Family {
  about: string;
  paths: string[];
  /** Those of its pictures that go into atlases. */
  members: Member[];
  /** Those that are files of their own, with their densities. */
  singles: Record<string, number>;
  /** Those that are backdrops, with their widths. */
  backdrops: Record<string, number>;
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
    const backdrops = Object.fromEntries(single.filter(isBackdrop).map(({ path, width }) => [path, width]));
    return {
      about,
      paths: pictures.map(({ path }) => path),
      members,
      singles: Object.fromEntries(singles),
      backdrops,
    };
  },
};

const isPacked = (picture: Picture) => picture.path.startsWith('atlas/');
const isBackdrop = (picture: Picture) => picture.width >= BACKDROP_WIDTH;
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
  if (isBackdrop(picture)) {
    const [left, width, height] = [(picture.width - UPRIGHT.width) / 2, UPRIGHT.width, picture.height];
    const middle = {
      left: Math.round(left * density),
      top: 0,
      width: Math.round(width * density),
      height: Math.floor(height * density),
    };
    await output.writeOnce(UPRIGHT.fileOf(path), [svg, middle], () =>
      encode(render(svg, density).extract(middle), path),
    );
  }
  return [path, density];
}

export interface PictureIndex {
  /** For every atlas the pictures it holds. */
  atlases: Record<string, string[]>;
  densities: Record<string, number>;
  backdrops: Record<string, number>;
  families: { file: string; about: string; paths: string[] }[];
}

/** Handed in, since a change in what this file imports has every picture's source compiled again. */
type Packing = (members: (Member & { source: string })[]) => Promise<PictureIndex['atlases']>;

/** Draws every picture: "atlas/x/y.png" onto the pages of atlas x, all others as files of their own. */
export async function buildPictures(build: Build, pack: Packing): Promise<PictureIndex> {
  const compiled = await build.compile(families);
  return {
    atlases: await pack(
      compiled.flatMap(({ file, note }) => note.members.map(member => ({ ...member, source: file }))),
    ),
    densities: Object.assign({}, ...compiled.map(({ note }) => note.singles)),
    backdrops: Object.assign({}, ...compiled.map(({ note }) => note.backdrops)),
    families: compiled.map(({ file, note }) => ({ file, about: note.about, paths: note.paths })),
  };
}
