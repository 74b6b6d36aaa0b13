/*
 * Holds the loading screen back so that the tap on the back button falls between the creation of
 * the role and the arrival of that screen. The game scene must still follow, under the typed name.
 */
import { visit } from '@test/platforms/Visit';
import { expect, test } from 'vitest';
import { LoginLogic } from '@/services/login/LoginLogic';

test('who has created a role is no longer led back, however long the loading screen takes to arrive', async () => {
  const page = await visit('torvik');
  await page.start();
  await page.waitFor('CreateRoleView');
  const arrive = page.holdBack('LoadingGameView');
  Object.assign(page.find('inputName')!, { text: '迫不及待' });
  await page.tap('CreateRoleView/btnStart');
  await page.tap('btnBack');
  arrive();
  await page.waitFor('GameScene');
  expect(LoginLogic.getInstance().userInfo.nick).toBe('迫不及待');
});
