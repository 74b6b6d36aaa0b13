import { Playground, SCREENS, screenOf } from '@test/support/browser';
import type { Player } from '@test/support/Player';
import { inProject } from '@tools/project';
import { publishPage } from '@tools/publish/publishPage';

const SCREEN = { ...SCREENS.phone, ...screenOf(390, 844) };
const FOLDER = inProject('build/bench');

/** Builds the page as it is published, and lets phones visit it; in the mode "test" it has the development helpers. */
export async function publishFor(
  mode: 'production' | 'test',
  work: (playground: Playground) => Promise<void>,
): Promise<void> {
  await publishPage(FOLDER, undefined, mode);
  const playground = await Playground.open({ staticFolders: [FOLDER] });
  await work(playground).finally(() => playground.close());
}

export const newPhone = (playground: Playground): Promise<Player> => playground.seat(SCREEN);
