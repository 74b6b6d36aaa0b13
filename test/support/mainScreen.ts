import { vi } from 'vitest';
import { LocationDefine } from '@/config/rows/func';
import { mainScreen } from '@/game/view/mainScreen';
import { ServiceCenter } from '@/services/ServiceCenter';
import { play } from './play';

/** The game in the main city, with the parts of its main screen and the means to change the world behind it. */
export async function openMainScreen(account: Parameters<typeof play>[0] = 'rich') {
  const game = await play(account, { mainScreen: true });
  const { session, gm, triggers } = game;
  const root = mainScreen()!;
  return {
    game,
    session,
    gm,
    root,
    triggers,
    mainUI: root.mainUI!,
    title: root.mainTitle!,
    bar: root.controlBar!,
  };
}

/** For the running test, each of these ids opens another window in place of its own, or none. */
export function standIn(others: Record<number, number | undefined>): void {
  const { cfg, funcContainer } = ServiceCenter.cfgService;
  const getLocationDefine = funcContainer.getLocationDefine.bind(funcContainer);
  vi.spyOn(funcContainer, 'getLocationDefine').mockImplementation(key => {
    const id = Number(key);
    if (!(id in others)) return getLocationDefine(key);
    const row = funcContainer.locationMap.get(others[id]);
    return row && new LocationDefine({ ...row.cfgData, id }, cfg);
  });
}
