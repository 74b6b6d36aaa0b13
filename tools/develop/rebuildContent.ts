import { once } from 'node:events';
import { forkScript } from '../processes';

/** Builds the content in a process of its own, which reads every source anew; answers with the paths that changed. */
export async function rebuildContent(): Promise<string[]> {
  let changed: string[] = [];
  const build = forkScript('tools/tasks/content.ts').on('message', paths => {
    changed = paths as string[];
  });
  await once(build, 'close');
  return changed;
}
