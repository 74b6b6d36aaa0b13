import { resolveConfig } from 'vite';
import { DATA_FILE, ROOT } from '../project';

/**
 * What the development server gives to nobody, as patterns. A list of ours replaces Vite's own, so it begins with that.
 */
export async function hiddenFiles(root = ROOT): Promise<string[]> {
  const { server } = await resolveConfig({ configFile: false }, 'serve');
  const folder = literally(root);
  return [...server.fs.deny, '.env*', `${literally(DATA_FILE)}*`, `${folder}/data/**`, `${folder}/deploy/**`];
}

/** The pattern that means just this path, whatever signs a folder's name may have. */
function literally(path: string): string {
  return path.replaceAll('\\', '/').replace(/[$()*+?[\]^{|}!@]/g, '\\$&');
}
