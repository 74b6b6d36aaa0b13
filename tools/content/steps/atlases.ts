import { posix } from 'node:path';
import { BLEED, layOut, type Member, type Page, writePage } from '../atlas';
import type { Build } from '../Build';
import { DENSITY } from '../raster';

/** The largest texture that every phone takes. */
const PAGE_SIDE = 2048;
/** A picture of more pixels gets a page to itself: it would be a burden on all who want one of its neighbours. */
const LARGE = 50_000;
/** The sides that are tried for a page, as multiples of the least that could hold its pictures. */
const SLACKS = [1.03, 1.08, 1.15, 1.3];

const areaOf = ({ raster }: Member) => (raster.width + 2 * BLEED) * (raster.height + 2 * BLEED);

/**
 * Packs "atlas/x/y.png" into atlas x, and answers with the pictures of every page. Large pictures and those that the
 * account form needs lie on further pages, which are loaded only when they are wanted.
 */
export async function buildAtlases(
  build: Build,
  members: Member[],
  ofLogin: Set<string>,
): Promise<Record<string, string[]>> {
  const written = await Promise.all(
    [...groupBy(members, member => posix.dirname(member.name))].flatMap(([folder, all]) =>
      [...sortOntoPages(all, ofLogin)].flatMap(([suffix, some]) =>
        pagesOf(some).map(async (page, number) => {
          const path = `res/atlas/${folder}${suffix}${number === 0 ? '' : `-${number + 1}`}.atlas`;
          return [path, await writePage(build, path, { page, members: some, density: DENSITY })] as const;
        }),
      ),
    ),
  );
  return Object.fromEntries(written);
}

/** By what follows the atlas's name. The page without a suffix is never empty, since code asks for it by name. */
function sortOntoPages(members: Member[], ofLogin: Set<string>): Map<string, Member[]> {
  const [smallest] = members.toSorted((a, b) => areaOf(a) - areaOf(b));
  // Equal pictures under several names stay together.
  const twins = groupBy(members, member => member.raster.id);
  return groupBy(members, member => {
    const names = twins.get(member.raster.id)!.map(twin => twin.name);
    if (names.includes(smallest.name)) return '';
    if (areaOf(member) > LARGE) return `-${posix.parse(names[0]).name}`;
    const isBorrowed = !member.name.startsWith('atlas/login/') && names.some(name => ofLogin.has(name));
    return isBorrowed ? '-login' : '';
  });
}

/** On one small page where that can be; left to itself, the packer wastes a third of it. */
function pagesOf(members: Member[]): Page[] {
  const unique = [...new Map(members.map(member => [member.raster.id, member])).values()];
  const least = Math.sqrt(unique.reduce((sum, member) => sum + areaOf(member), 0));
  const longest = Math.max(...unique.flatMap(({ raster }) => [raster.width, raster.height])) + 2 * BLEED;
  for (const slack of SLACKS) {
    const pages = layOut(members, Math.min(Math.max(Math.ceil(least * slack), longest), PAGE_SIDE));
    if (pages.length === 1) return pages;
  }
  return layOut(members, PAGE_SIDE);
}

function groupBy(members: Member[], keyOf: (member: Member) => string): Map<string, Member[]> {
  const groups = new Map<string, Member[]>();
  for (const member of members) {
    const key = keyOf(member);
    groups.set(key, [...(groups.get(key) ?? []), member]);
  }
  return groups;
}
