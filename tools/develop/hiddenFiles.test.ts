import { isFileLoadingAllowed, resolveConfig } from 'vite';
import { expect, test } from 'vitest';
import { inProject, ROOT } from '../project';
import { hiddenFiles } from './hiddenFiles';

test('the development server keeps keys and accounts to itself', async () => {
  const server = { fs: { deny: await hiddenFiles() } };
  const resolved = await resolveConfig({ configFile: false, root: ROOT, server }, 'serve');
  const config = { ...resolved, ...resolved.environments.client } as Parameters<
    typeof isFileLoadingAllowed
  >[0];
  const files = ['.npmrc', 'tls/site.key', '.envrc', '.git/config', 'data/world.sqlite', 'src/index.ts'];
  expect(files.filter(file => isFileLoadingAllowed(config, inProject(file)))).toEqual(['src/index.ts']);
});
