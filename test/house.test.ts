import { readFileSync } from 'node:fs';
import { filesBelow } from '@tools/gather';
import { importsOf } from '@tools/imports';
import { inProject, shortName } from '@tools/project';
import { expect, test } from 'vitest';

/** From the ground up: a room may import itself and those before it. */
const ROOMS = [
  ['src/engine/'],
  ['src/framework/adapter/platform/'],
  ['src/core/'],
  ['src/framework/'],
  ['src/net/', 'src/generated/', 'src/config/'],
  ['src/services/'],
  ['src/game/'],
  ['src/'],
];

/** Where the page and the runtime around it may be touched. */
const SEAMS = ['src/engine/host', 'src/framework/adapter/', 'src/dev/'];
const PLATFORM =
  /(?<![\w.'"/#-])(?:(?:document|window|navigator|localStorage|globalThis)\.\w|fetch\(|new WebSocket\b)/;

/** What reads a date by the device's zone. */
const DEVICE_CALENDAR =
  /\.(?:[gs]et(?:FullYear|Month|Date|Day|Hours|Minutes|Seconds)|to(?:Locale)?(?:Date|Time|Locale)String)\(|DateUtil\.(?:formatDate|dateFormat|timeFormat)\(/;

const sources = filesBelow(inProject('src'), '.ts');
const imports = new Map(sources.map(file => [shortName(file), importsOf(file).map(shortName)]));

const floorOf = (file: string) => {
  const floor = ROOMS.findIndex(folders => folders.some(folder => file.startsWith(folder)));
  return floor < 0 ? ROOMS.length : floor;
};

test('no room imports one above it', () => {
  const upward = [...imports].flatMap(([file, imported]) =>
    imported.filter(other => floorOf(other) > floorOf(file)).map(other => `${file} imports ${other}`),
  );
  expect(upward).toEqual([]);
});

test('no file imports itself by way of others', () => {
  const cycles: string[] = [];
  const cleared = new Set<string>();
  const walk = (file: string, trail: string[]) => {
    if (trail.includes(file)) cycles.push([...trail.slice(trail.indexOf(file)), file].join(' → '));
    if (trail.includes(file) || cleared.has(file)) return;
    for (const next of imports.get(file) ?? []) walk(next, [...trail, file]);
    cleared.add(file);
  };
  for (const file of imports.keys()) walk(file, []);
  expect(cycles).toEqual([]);
});

test('the login page carries no window, no service and no schema but its own', () => {
  const roots = /^src\/(index\.ts|game\/(login|sdk)\/|framework\/)/;
  const importers = new Map([...imports.keys()].filter(file => roots.test(file)).map(file => [file, '']));
  for (const [file] of importers) {
    for (const next of imports.get(file) ?? []) if (!importers.has(next)) importers.set(next, file);
  }
  const ofFeatures =
    /^src\/(game\/module\/(?!core\/)\w+\/|services\/.*Service\.ts|generated\/messages|config\/)/;
  const carried = [...importers].filter(([file]) => ofFeatures.test(file));
  expect(carried.map(([file, importer]) => `${importer} imports ${file}`)).toEqual([]);
});

/** The lines of code, outside of these places, that match. */
function linesWith(pattern: RegExp, exceptIn: string[]): string[] {
  const outside = sources.filter(file => !exceptIn.some(place => shortName(file).startsWith(place)));
  return outside.flatMap(file =>
    readFileSync(file, 'utf8')
      .split('\n')
      .flatMap((line, index) =>
        pattern.test(line) && !/^\s*(\/\/|\/?\*)/.test(line)
          ? `${shortName(file)}:${index + 1}: ${line.trim()}`
          : [],
      ),
  );
}

test('the platform is touched at its seam only', () => {
  expect(linesWith(PLATFORM, SEAMS)).toEqual([]);
});

test("dates are told by the server's calendar, wherever the device is", () => {
  expect(linesWith(DEVICE_CALENDAR, ['src/core/util/', 'src/dev/'])).toEqual([]);
});
