/*
 * Resolves a real Vite configuration with the project's deny list and asks Vite itself which files
 * it would serve, for project folders whose names contain glob characters or backslashes.
 */
import { isFileLoadingAllowed, resolveConfig } from 'vite';
import { expect, test, vi } from 'vitest';

test.each(['/games/vantreth', '/games/vantreth (1)', '/games/[old] {a,b} !(x)+ @home', '\\games\\vantreth'])(
  'the development server in %s keeps keys and accounts to itself',
  async root => {
    vi.stubEnv('DATA_FILE', 'saves (1)/world.sqlite');
    // Modules are cached between cases; the reset makes the imports below run again with DATA_FILE
    // set.
    vi.resetModules();
    const { hiddenFiles } = await import('./hiddenFiles');
    const { inProject } = await import('../project');
    // Allowing the whole disk leaves the deny list as the only thing that can refuse a file.
    const server = { fs: { deny: await hiddenFiles(root), allow: ['/'] } };
    const resolved = await resolveConfig({ configFile: false, server }, 'serve');
    const config = { ...resolved, ...resolved.environments.client } as Parameters<
      typeof isFileLoadingAllowed
    >[0];
    const files = [
      '.npmrc',
      'tls/site.key',
      '.envrc',
      '.git/config',
      'data/world.sqlite',
      'deploy/a.jsonc',
      'src/index.ts',
    ];
    const paths = [
      ...files.map(file => `${root.replaceAll('\\', '/')}/${file}`),
      inProject('saves (1)/world.sqlite-wal'),
    ];
    const served = paths.filter(path => isFileLoadingAllowed(config, path));
    expect(served).toEqual([expect.stringContaining('src/index.ts')]);
  },
);
