import { expect, test } from 'vitest';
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
