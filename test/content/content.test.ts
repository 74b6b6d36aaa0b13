import { readFileSync } from 'node:fs';
import type { Finding } from '@tools/check/findings';
import { checkTables } from '@tools/check/tables';
import { readContentIndex } from '@tools/content/contentIndex';
import { filesBelow } from '@tools/gather';
import { inProject, shortName } from '@tools/project';
import { describe, expect, test } from 'vitest';
import { setAtlasMap } from '@/engine';
import type { NodeDescription } from '@/engine/description';
import { GameConfig } from '@/GameConfig';
import { declaredRedDots } from '@/services/redball/declareRedDots';
import '@/services/allServices';
import { checkChain } from './checkChain';
import { checkCode } from './checkCode';
import { checkDescription } from './checkDescription';
import { checkRedDots } from './checkRedDots';
import { asLines, knownIn } from './findings';

const index = readContentIndex();
const known = knownIn(index);
GameConfig.init();
setAtlasMap(index.pictures);

function givenTwice(field: string, entries: { file: string; name: string }[]): Finding[] {
  const first = new Map<string, string>();
  return entries.flatMap(({ file, name }) => {
    const other = first.get(name);
    first.set(name, other ?? file);
    return other ? [{ file, field, message: `${name} stands in ${other} too` }] : [];
  });
}

describe('the sample world', () => {
  test('descriptions name only what exists, and give every script its nodes', async () => {
    const findings = await Promise.all(
      index.descriptions.map(description => checkDescription(description, known)),
    );
    expect(asLines(findings.flat())).toEqual([]);
  });

  test('tables name only rows, pictures, skeletons and texts that exist', () => {
    expect(asLines(checkTables(index.tables, known))).toEqual([]);
  });

  test('code names only texts and files that exist', () => {
    const files = filesBelow(inProject('src'), '.ts');
    expect(
      asLines(files.flatMap(file => checkCode(shortName(file), readFileSync(file, 'utf8'), known))),
    ).toEqual([]);
  });

  test('every red dot that is shown or checked has its row, and every check is woken', () => {
    expect(asLines(checkRedDots(index, declaredRedDots))).toEqual([]);
  });

  test('the chain asks only for what can be done by then, and its guide waits only for what happens', () => {
    expect(asLines(checkChain(index.tables))).toEqual([]);
  });

  test('no picture and no text is given twice', () => {
    const pictures = index.pictures.families.flatMap(({ file, paths }) =>
      paths.map(name => ({ file, name })),
    );
    const texts = index.texts.pack.map(({ file, key }) => ({ file, name: key }));
    expect(asLines([...givenTwice('pictures', pictures), ...givenTwice('pack', texts)])).toEqual([]);
  });
});

describe('the check itself tells file and field', () => {
  const script = (runtime: string, props = {}) => ({ type: 'Script', runtime, props });

  test.each<[string, NodeDescription, RegExp]>([
    ['a wrong node name', script('game/module/core/effect/CritEffectScript'), /bindings: .*"labCrit"/],
    ['an unknown script', script('game/module/Nobody'), /Nobody\.runtime: no class/],
    [
      'an unknown field',
      script('framework/adapter/AdapterScene', { widest: 1 }),
      /AdapterScene\.widest: .*no such field/,
    ],
    [
      'a missing picture',
      { type: 'Image', props: { name: 'icon', skin: 'atlas/no.png' } },
      /icon\.skin: .*atlas\/no\.png/,
    ],
  ])('of %s', async (_, child, expected) => {
    const view = { requires: [], root: { type: 'Box', child: [child] } };
    const [line] = asLines(
      await checkDescription({ file: 'Broken.tsx', url: 'view/Broken.scene', view }, known),
    );
    expect(line).toMatch(/^Broken\.tsx: /);
    expect(line).toMatch(expected);
  });

  test.each([
    [{ checks: { 100521: () => true } }, /100521.*no event wakes it/],
    [{ checks: { 300001: () => true } }, /300001.*no event wakes it/],
    [{ checks: { 7: () => true } }, /7.*has no row/],
  ])('of a red dot that would stay as it is: %j', (dots, expected) => {
    expect(asLines(checkRedDots(index, [dots]))).toEqual([expect.stringMatching(expected)]);
  });

  test.each([
    ["LANG(\n  'no.such', 1)", 'there is no text "no.such"'],
    [`skin = \`\${ResPath.BigImageBase}nowhere.jpg\``, 'there is no texture/bigImage/nowhere.jpg'],
    ["play(GameSound.getSoundUrl('hush.mp3'))", 'there is no sound/sound/hush.mp3'],
  ])('of %j', (code, message) => {
    expect(asLines(checkCode('Broken.ts', `\n${code}`, known))).toEqual([`Broken.ts: line 2: ${message}`]);
  });
});
