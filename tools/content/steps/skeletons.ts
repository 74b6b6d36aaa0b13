/*
 * Turns skeleton sources into JSON files and packs the parts they draw into atlases of one page
 * each. Within one source file the skeletons are drawn first and their parts pooled by atlas path;
 * only then is each pool rasterized and laid out, so skeletons that name the same atlas share its
 * page.
 */
import type { Part, SkeletonSource } from '@content/art/figure/source';
import type { SkeletonAsset } from '@/engine/formats';
import { layOut, type Member, writePage } from '../atlas';
import { type Build, type Output, type SourceKind, sourcesIn } from '../Build';
import { rasterize } from '../raster';

/** A figure's parts lie on one page: the smallest of these that holds them. */
const PAGE_SIDES = [512, 1024, 2048, 4096];

export interface SkeletonFamily {
  about: string;
  skeletons: { path: string; actions: string[] }[];
}

interface Wardrobe {
  density: number;
  parts: Record<string, Part>;
}

const families: SourceKind<{ about: string; skeletons: SkeletonSource[] }, SkeletonFamily> = {
  definedIn: import.meta.url,
  files: sourcesIn('content/art', '.skeletons.ts'),
  async compile({ about, skeletons }, output) {
    const wardrobes = new Map<string, Wardrobe>();
    const made = skeletons.map(source => {
      const { parts, skeleton } = source.draw();
      const atlas = atlasPathOf(source);
      // Pools merge by part name: a later skeleton's part replaces an earlier one of the same
      // name, and the last density holds for the whole atlas. Skeletons that share an atlas must
      // agree on both.
      wardrobes.set(atlas, { density: source.density, parts: { ...wardrobes.get(atlas)?.parts, ...parts } });
      output.write(source.path, JSON.stringify({ skeleton, atlas } satisfies SkeletonAsset));
      return { path: source.path, actions: skeleton.armature[0].animation.map(({ name }) => name) };
    });
    await Promise.all([...wardrobes].map(([path, wardrobe]) => writeAtlas(output, path, wardrobe)));
    return { about, skeletons: made };
  },
};

function atlasPathOf({ atlas, path }: SkeletonSource): string {
  return atlas ? `dragonbone/atlas/${atlas}.atlas` : path.replace(/\.sk$/, '.atlas');
}

async function writeAtlas(output: Output, path: string, { density, parts }: Wardrobe): Promise<void> {
  // The density already goes into each part's SVG, hence the raster scale of 1: a part 40 wide at
  // density 2 has a full width of 80.
  const members = await Promise.all(
    Object.entries(parts).map(
      async ([name, part]): Promise<Member> => ({
        name,
        raster: await rasterize(part.svg(density), 1, true),
        fullSize: [part.width * density, part.height * density],
      }),
    ),
  );
  for (const side of PAGE_SIDES) {
    // Without a page from the layout, an empty one of 1 by 1 is written, so the atlas that the
    // skeleton names still exists.
    const [page = { width: 1, height: 1, placed: [] }, ...more] = layOut(members, side);
    if (more.length > 0) continue;
    await writePage(output, path, { page, members, density });
    return;
  }
  throw new Error(`${path}: its parts don't fit one page`);
}

/** Writes every skeleton as a ".sk" file, and the atlases of their parts. */
export async function buildSkeletons(build: Build): Promise<SkeletonFamily[]> {
  return (await build.compile(families)).map(({ note }) => note);
}
