import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { FAKE_SETTINGS } from '@/dev/platforms/fakePlatform';
import { inProject } from '../project';
import { parseSettings, readDeployment } from './deployment';

const EXAMPLE = inProject('deploy/settings.example.jsonc');

test('the example lists every setting of the platforms, and gives none a value that would be published', () => {
  expect(Object.keys(parseSettings(EXAMPLE))).toEqual(expect.arrayContaining(Object.keys(FAKE_SETTINGS)));
  expect(Object.keys(readDeployment('quick', EXAMPLE).env)).toEqual([
    'initBgRes',
    'loadingBgRes',
    'platform',
  ]);
});

test.each([
  ['a script that comes without TLS', '{"sdkScripts": ["http://host/sdk.js"]}', /need https/],
  ['a slip of the pen, without quoting the key beside it', '{"vekSignKey": secret}', /is no JSON[^"]*$/],
])('a deployment is refused for %s', (_name, text, complaint) => {
  const folder = mkdtempSync(join(tmpdir(), 'vantreth-deploy-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const file = join(folder, 'quick.jsonc');
  writeFileSync(file, text);
  expect(() => readDeployment('quick', file)).toThrow(complaint);
});
