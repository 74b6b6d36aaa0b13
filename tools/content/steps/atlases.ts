import { posix } from 'node:path';
import { BLEED, layOut, type Member as Packed, type Page, writePage } from '../atlas';
import type { Build } from '../Build';
import { LASTING_VIEWS, LOGIN_VIEWS, neededBy } from '../needs';
import { DENSITY } from '../raster';
import type { Description } from './descriptions';

type Member = Packed & { source: string };

/** The pictures that the account form needs, and those of the login road and the main screen. */
interface Needs {
  login: Set<string>;
  lasting: Set<string>;
}

/** The largest texture that every phone takes. */
const PAGE_SIDE = 2048;
/** A picture of more pixels gets a page to itself: it would be a burden on all who want one of its neighbours. */
const LARGE = 50_000;
/** The sides that are tried for a page, as multiples of the least that could hold its pictures. */
const SLACKS = [1.03, 1.08, 1.15, 1.3];

/** The main screen shows one of these at a time, so each has a page to itself as well. */
const WANTED_SINGLY = 'atlas/strong/';

const FEATURE_SOURCE = /^content\/art\/feature\/(?:\w+\/)?(\w+)/;

const featureOf = ({ source }: Member) => FEATURE_SOURCE.exec(source)?.[1];
const areaOf = ({ raster }: Member) => (raster.width + 2 * BLEED) * (raster.height + 2 * BLEED);

/**
 * Packs "atlas/x/y.png" into atlas x, and answers with the pictures of every page. Large pictures, those that the
 * account form needs and those that a feature adds lie on further pages, which are loaded only when they are wanted.
 */
export async function buildAtlases(
  build: Build,
  members: Member[],
  descriptions: Description[],
): Promise<Record<string, string[]>> {
  const needs = {
    login: neededBy(LOGIN_VIEWS, descriptions),
    lasting: neededBy(LASTING_VIEWS, descriptions),
  };
  const written = await Promise.all(
    [...groupBy(members, member => posix.dirname(member.name))].flatMap(([folder, all]) =>
      [...sortOntoPages(all, needs)].flatMap(([suffix, some]) =>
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
function sortOntoPages(members: Member[], needs: Needs): Map<string, Member[]> {
  const isShared = members.some(member => featureOf(member) !== featureOf(members[0]));
  // Equal pictures under several names stay together.
  const byRaster = groupBy(members, member => member.raster.id);
  const pages = groupBy(members, member => {
    const twins = byRaster.get(member.raster.id)!;
    const isAmong = (needed: Set<string>) => twins.some(({ name }) => needed.has(name));
    if (areaOf(member) > LARGE || member.name.startsWith(WANTED_SINGLY))
      return `-${posix.parse(twins[0].name).name}`;
    if (member.name.startsWith('atlas/login/')) return '';
    if (isAmong(needs.login)) return '-login';
    return isShared && twins.every(featureOf) && !isAmong(needs.lasting) ? `-${featureOf(twins[0])}` : '';
  });
  if (pages.has('')) return pages;
  const [[, first], ...rest] = pages;
  return new Map([['', first], ...rest]);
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
