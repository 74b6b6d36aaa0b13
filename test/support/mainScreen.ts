import { vi } from 'vitest';
import { LocationDefine } from '@/config/rows/func';
import { mainScreen } from '@/game/view/neighbours';
import { GuideEvents, GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { openGame } from './game';
import { Session } from './services';

/** The game in the main city, with the parts of its main screen and the means to change the world behind it. */
export async function openMainScreen(account: Parameters<typeof openGame>[0] = 'rich') {
  const game = await openGame(account);
  const session = new Session(game.world);
  const root = mainScreen()!;
  /** What the guide has been told since, as "trigger" or "trigger parameter". */
  const triggers: string[] = [];
  GuideManager.getInstance().addEventListener(GuideEvents.Trigger, ({ data: { trigger, param } }) => {
    triggers.push(param === undefined ? trigger : `${trigger} ${param}`);
  });

  async function gm(order: string, ...words: unknown[]): Promise<void> {
    await session.gm(order, ...words);
    await game.settle();
  }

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
