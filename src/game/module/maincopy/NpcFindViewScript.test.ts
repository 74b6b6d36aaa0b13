/*
 * Drives the NPC finder on the real main screen with a clock that the tests advance. They tap the
 * title and the entries, then compare the title text, the stored LastNpc and the guide triggers in
 * the order they were sent.
 */
import { openMainScreen } from '@test/support/mainScreen';
import { expect, test } from 'vitest';
import { ClientDataKey } from '@/core/const/ClientDataKey';
import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import { RedBallTree } from '@/services/redball/RedBallTree';
import { ServiceCenter } from '@/services/ServiceCenter';

const [SUMMON, ARENA] = [104, 107];
const SECT_DOT = 700103;

test('picking an NPC folds the list and is remembered; a click outside the city is not', async () => {
  const { game, mainUI, triggers } = await openMainScreen();
  const { npcFinder } = mainUI;
  const remembered = () => [
    npcFinder.labelName.text,
    ServiceCenter.playerService.getClientData(ClientDataKey.LastNpc),
  ];
  await game.pass(1000, 50);
  // The list folds itself as it awakes and reports a close when that tween ends, so the triggers
  // are emptied only after a second has passed.
  triggers.length = 0;
  expect(remembered()).toEqual(['寻人', undefined]);

  await game.tap('BoxTitle');
  await game.pass(150, 50);
  await game.tap('BoxContaner/竞技场');
  await game.pass(150, 50);
  expect(remembered()).toEqual(['竞技场', String(ARENA)]);
  expect(triggers).toEqual([
    'trigger_npc_find_open',
    `trigger_npc_find_item_clicked ${ARENA}`,
    'trigger_npc_find_close',
  ]);

  // Hiding the finder is how being outside the city looks to it; the event still arrives, but must
  // change neither title nor stored id.
  npcFinder.node.visible = false;
  ServiceCenter.mapService.dispatchEvent(MapEventNames.TryFindNpc, SUMMON);
  expect(remembered()).toEqual(['竞技场', String(ARENA)]);
});

test('of two quick toggles only the last is told to the guide', async () => {
  const { game, triggers } = await openMainScreen();
  await game.tap('BoxTitle');
  // Half of the 100 ms fold, so the second tap replaces a tween whose trigger has not been sent.
  await game.pass(50);
  await game.tap('BoxTitle');
  await game.pass(200);
  expect([triggers, game.find('BoxContaner')]).toEqual([['trigger_npc_find_close'], undefined]);
});

test('a closed office says so before anybody walks there, and has no dot until it opens', async () => {
  const { game, gm, root } = await openMainScreen('new');
  const isLit = () => RedBallTree.shared.getCoreNode(SECT_DOT)?.active;
  await gm('task', 41);
  await game.pass(1000, 50);
  await game.tap('BoxTitle');
  await game.pass(150, 50);
  await game.tap('BoxContaner/宗门');
  expect([game.tips(), root.mapScene?.getClickTarget(), isLit()]).toEqual([
    ['10个任务后开启'],
    undefined,
    false,
  ]);
  await gm('task', 51);
  await game.pass(1000, 50);
  expect(isLit()).toBe(true);
});
