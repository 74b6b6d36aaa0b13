/*
 * Tests how a settings file becomes a deployment: which keys reach `env`, and which files are
 * refused. The example in deploy/ is read as it stands, while the other cases write a small file
 * that goes when their test ends.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { FAKE_SETTINGS } from '@/dev/platforms/fakePlatform';
import { inProject } from '../project';
import { parseSettings, readDeployment } from './deployment';

const EXAMPLE = inProject('deploy/settings.example.jsonc');

function fileWith(text: string): string {
  const folder = mkdtempSync(join(tmpdir(), 'vantreth-deploy-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const file = join(folder, 'settings.jsonc');
  writeFileSync(file, text);
  return file;
}

test('the example lists every setting of the platforms, and gives none a value that would be published', () => {
  expect(Object.keys(parseSettings(EXAMPLE))).toEqual(expect.arrayContaining(Object.keys(FAKE_SETTINGS)));
  expect(Object.keys(readDeployment('quick', EXAMPLE).env)).toEqual([
    'initBgRes',
    'loadingBgRes',
    'platform',
  ]);
});

test('a deployment can close its payments, while its other empty settings are left to the launch service', () => {
  // `isGiven` drops `blockChat` and the empty address, but keeps a `false` for `rechargeable`.
  const file = fileWith('{"rechargeable": false, "blockChat": false, "centerUrl": ""}');
  expect(readDeployment('wechat', file).env).toEqual({ rechargeable: false, platform: 'wechat' });
});

test.each([
  ['a script that comes without TLS', '{"sdkScripts": ["http://host/sdk.js"]}', /need https/],
  ['a slip of the pen, without quoting the key beside it', '{"vekSignKey": secret}', /is no JSON[^"]*$/],
])('a deployment is refused for %s', (_name, text, complaint) => {
  // The second pattern allows no quotation mark after "is no JSON", so a message that repeated the
  // file's text would fail here.
  expect(() => readDeployment('quick', fileWith(text))).toThrow(complaint);
});
