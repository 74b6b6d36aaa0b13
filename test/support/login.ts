import type { Player } from './Player';

export const PASSWORD = 'open sesame';

/** Sends the account form. An account that the world doesn't know is registered. */
export async function signIn(player: Player, account: string, password = PASSWORD): Promise<void> {
  await player.type('inputAccount', account);
  await player.type('inputPassword', password);
  await player.tap('btnLogin');
}

/** From the account form to the gate, past the notice that opens there. */
export async function reachGate(player: Player, account: string, password = PASSWORD): Promise<void> {
  await signIn(player, account, password);
  await player.sees('开服公告');
  await player.tap('btnClose');
}

/** Picks a server at the gate. */
export async function pickServer(player: Player, group: string, name: string): Promise<void> {
  await player.tap('boxServer');
  await player.tap(group);
  await player.tap(`serverList/${name}`);
  await player.misses('serverList');
}

export async function createRole(player: Player, nick: string): Promise<void> {
  await player.type('inputName', nick);
  await player.tap('CreateRoleView/btnStart');
}

/** Waits for the game scene; answers with who is playing where. */
export async function entered(player: Player): Promise<{ nick: string; sid: string }> {
  await player.finds('GameScene');
  return player.page.evaluate(() => {
    const { nick, sid } = vantreth.services.playerService.userInfo;
    return { nick, sid };
  });
}

/** Restarts as the game's own alerts do, and waits for the account form. */
export async function restart(player: Player): Promise<void> {
  await player.page.evaluate(() => vantreth.byName('GameManager')?.getInstance().restart());
  await player.finds('LoginView');
}
