import { resolveConfig } from 'vite';
import { DATA_FILE, inProject } from '../project';

/** What the development server gives to nobody. A list of ours replaces Vite's own, so it begins with that. */
export async function hiddenFiles(): Promise<string[]> {
  const { server } = await resolveConfig({ configFile: false }, 'serve');
  return [...server.fs.deny, '.env*', `${DATA_FILE}*`, inProject('data/**'), inProject('deploy/**')];
}
