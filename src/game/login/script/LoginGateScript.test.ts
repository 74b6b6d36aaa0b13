/*
 * Plays a player at the gate who taps again, changes his mind or goes back while answers and
 * screens are still on their way. Two things are delayed by hand: the gate's reply to a choice of
 * server, through holdChoices, and the arrival of a view, through holdBack. Most tests then finish
 * in the game scene and compare the server id, which shows whose choice has won.
 */
import { type Visit, visit } from '@test/platforms/Visit';
import { beforeAnswers } from '@test/support/localLine';
import { expect, test, vi } from 'vitest';
import { HttpError } from '@/core/GameHttpRequest';
import { pointer } from '@/engine';
import { ResultCode } from '@/net/ResultCode';
import { gate } from '@/services/login/gate';
import { LoginLogic } from '@/services/login/LoginLogic';

const HOME = '10区 云海仙踪';
const ELSEWHERE = '9区 星河垂钓';
const PAUSE_MS = 10_000;

type Reply = Awaited<ReturnType<typeof gate.selectServer>>;

/**
 * The two ends of one pending selectServer call; the test settles it whenever it likes.
 */
interface Choice {
  accept(reply: Reply): void;
  refuse(error: HttpError): void;
}

/** At the gate, with a role at home only. */
async function atGate(): Promise<Visit> {
  const page = await visit('release');
  await page.start();
  Object.assign(page.find('inputAccount')!, { text: 'rich' });
  Object.assign(page.find('inputPassword')!, { text: page.world.settings.preparedPassword });
  await page.tap('btnLogin');
  // The notice comes up after the login and is closed here, so that each test begins at the bare
  // gate.
  await page.waitFor('NoticeView');
  await page.tap('NoticeView/btnClose');
  return page;
}

async function pick(page: Visit, server: string): Promise<void> {
  await page.tap('boxServer');
  // Both servers used here, 9 and 10, are found under this range.
  await page.tap('7-12区');
  await page.tap(`serverList/${server}`);
}

async function choose(page: Visit, server: string): Promise<void> {
  await pick(page, server);
  await page.tap('btnStart');
}

/** From now on the gate answers a choice of server when the test does. */
function holdChoices(): Choice[] {
  // In the order of the requests: choices[0] belongs to the first tap that reached the gate.
  const choices: Choice[] = [];
  vi.spyOn(gate, 'selectServer').mockImplementation(
    () => new Promise((accept, refuse) => choices.push({ accept, refuse })),
  );
  return choices;
}

/**
 * The three ways a held choice can end: an address to connect to, a refusal with a result code in
 * its body, and status 0 with an empty body for a lost connection.
 */
const ENDS: [string, (choice: Choice) => void][] = [
  ['accepted', choice => choice.accept({ message: 'ws://late.test' })],
  ['refused', choice => choice.refuse(new HttpError(400, String(ResultCode.Maintenance)))],
  ['lost', choice => choice.refuse(new HttpError(0, ''))],
];

test.each(ENDS)(
  'a choice that hangs gives way to the next, and counts no more when it is %s after all',
  async (_, end) => {
    const page = await atGate();
    const choices = holdChoices();
    await choose(page, ELSEWHERE);
    await page.pass(PAUSE_MS, 100);
    // Ten seconds without an answer, and the same button asks the gate again, which makes
    // choices[1].
    await page.tap('btnStart');
    end(choices[0]);
    await page.pass(100);
    // The second request is still open, so the end of the first must not free the button.
    expect(page.find('btnStart')).toMatchObject({ greyedOut: true });

    await page.pass(PAUSE_MS, 100);
    await choose(page, HOME);
    end(choices[1]);
    await page.pass(100);
    // The loading screen is there although choices[2] has no answer yet, since the player has a
    // role at home. The late end of the second choice adds no alert to it.
    expect(['LoadingGameView', 'LoginAlertView'].filter(name => page.find(name))).toEqual([
      'LoadingGameView',
    ]);

    // Two requests for server 9 and one for server 10; only the last is allowed to decide.
    expect(choices).toHaveLength(3);
    choices[2].accept({ message: 'ws://world.test' });
    await page.waitFor('GameScene');
    expect(LoginLogic.getInstance().userInfo.sid).toBe('10');
  },
);

// The server decides the screen: with a role it is the loading screen, without one the creation of
// a role.
test.each([
  [HOME, 'LoadingGameView'],
  [ELSEWHERE, 'CreateRoleView'],
])('who starts %s again while its %s is still on the way chooses no server anew', async (server, screen) => {
  const page = await atGate();
  const arrive = page.holdBack(screen);
  const selectServer = vi.spyOn(gate, 'selectServer');
  await choose(page, server);
  await page.pass(PAUSE_MS, 100);
  await page.tap('btnStart');
  expect(page.find('btnStart')).toMatchObject({ greyedOut: true });
  arrive();
  await page.pass(100);
  expect(page.find('LoginGateView')).toBeUndefined();
  // Here the gate answers by itself and only the screen is late, so the second tap has nothing to
  // ask for.
  expect(selectServer).toHaveBeenCalledOnce();
});

test.each(ENDS)(
  'who picks another server before the first has answered can start that one, and hears nothing when the first is %s',
  async (_, end) => {
    const page = await atGate();
    const choices = holdChoices();
    await choose(page, ELSEWHERE);
    await pick(page, HOME);
    end(choices[0]);
    await page.pass(100);
    // Even a refusal stays silent, because it concerns a server that is no longer picked.
    expect(page.find('LoginAlertView')).toBeUndefined();
    await page.tap('btnStart');
    choices[1].accept({ message: 'ws://world.test' });
    await page.waitFor('GameScene');
    expect(LoginLogic.getInstance().userInfo.sid).toBe('10');
  },
);

test.each(['before', 'after'])(
  'who picks another server while the screen for his role is on its way stays at the gate, and can start that one %s it comes',
  async when => {
    const page = await atGate();
    const arrive = page.holdBack('CreateRoleView');
    await choose(page, ELSEWHERE);
    await pick(page, HOME);
    // Tapped before the screen comes, the start of server 10 must outlast its arrival; tapped
    // after, the gate must still be there to take the tap.
    if (when === 'before') await page.tap('btnStart');
    arrive();
    await page.pass(100);
    if (when === 'after') await page.tap('btnStart');
    await page.waitFor('GameScene');
    expect(LoginLogic.getInstance().userInfo.sid).toBe('10');
  },
);

test.each([
  ['after', ['btnStart', 'boxServer']],
  ['just before', ['boxServer', 'btnStart']],
])(
  'who taps the choice of servers %s he starts where he has a role gets none, and goes there',
  async (_, buttons) => {
    const page = await atGate();
    const arrive = page.holdBack('LoadingGameView');
    // Both taps are made without waiting in between, so the second lands before the first has had
    // its effect.
    for (const button of buttons) pointer.tap(page.find(button)!);
    await page.pass(100);
    expect(page.find('ServerSelectView')).toBeUndefined();
    arrive();
    await page.waitFor('GameScene');
  },
);

test('who is back at the gate when the server confirms his new role goes there, now and after a restart, whatever he still picks', async () => {
  const page = await atGate();
  await choose(page, ELSEWHERE);
  await page.waitFor('CreateRoleView');
  const arrive = page.holdBack('LoadingGameView');
  Object.assign(page.find('inputName')!, { text: '回心转意' });
  // These steps fall between the request for the role and its confirmation, so the player is at
  // the gate with the choice of servers requested when the role becomes real.
  await beforeAnswers(async () => {
    await page.tap('CreateRoleView/btnStart');
    await page.tap('btnBack');
    await page.waitFor('NoticeView');
    await page.tap('NoticeView/btnClose');
    await page.tap('boxServer');
  });
  await page.tap('7-12区');
  await page.tap(`serverList/${HOME}`);
  arrive();
  await page.waitFor('GameScene');
  const { userInfo } = LoginLogic.getInstance();
  // The later pick of server 10 changes nothing: the role was made on 9, and 9 is also the server
  // that getCanEnterServer names for the next start.
  expect([userInfo.sid, userInfo.nick, userInfo.getCanEnterServer()]).toEqual(['9', '回心转意', '9']);
});
