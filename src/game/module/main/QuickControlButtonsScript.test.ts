/*
 * Checks the quick row on an opened main screen: which errand it offers, what a press does, how
 * the escort button comes, counts down and goes, and which figure findPrey picks. The first three
 * tests drive it through service updates, server pushes, gm commands and taps, and read the
 * outcome from shown nodes, tips and recorded calls. The last one calls findPrey directly on a
 * hand-made map.
 */
import { openMainScreen, standIn } from '@test/support/mainScreen';
import { OnMap } from '@test/support/onMap';
import { containersOf } from '@test/support/tables';
import { until } from '@test/support/waiting';
import { expect, test, vi } from 'vitest';
import { NpcType, PreyNpc } from '@/core/const/adventure/map';
import { LocationIds } from '@/core/const/LocationIds';
import { MainCopyEvents } from '@/core/events/adventure/MainCopyEvents';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { msgScene } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SceneElementVo } from '../map/element/SceneElementVo';
import { findPrey } from './findPrey';
import { QuickButtonPrefabScript } from './QuickButtonPrefabScript';

test('the first monster of the highest quality is offered, while there is one', async () => {
  const { game, mainUI, triggers } = await openMainScreen();
  const { mainCopyService, cfgService } = ServiceCenter;
  const [plain] = cfgService.materialContainer.heroMap.where({ qual: 3 }).map(hero => hero.cfgData.id);
  const [fine, asFine] = cfgService.materialContainer.heroMap.where({ qual: 5 }).map(hero => hero.cfgData.id);
  const offer = (grabDict: Record<number, number>) => {
    mainCopyService.updateGrabDict(grabDict);
  };

  // Integer keys of an object are walked in ascending order however they are written, so 2 comes
  // before 10. Both have quality 5 and the tie goes to fine; plain comes first of all but loses
  // with its 3.
  offer({ 10: asFine, 2: fine, 1: plain });
  const button = mainUI.getGuideNode(1)!.getComponent(QuickButtonPrefabScript)!;
  expect([button.getHeroCid(), button.getExtData()]).toEqual([fine, 2]);
  mainCopyService.dispatchEvent(MainCopyEvents.GrabClick);
  await game.settle();

  // An empty list leaves the button in place but inactive, so the same click event now ends in a
  // tip.
  offer({});
  mainCopyService.dispatchEvent(MainCopyEvents.GrabClick);
  expect(button.node.isShown).toBe(false);
  expect(game.tips()).toEqual([expect.stringContaining('暂无妖怪')]);
  // One trigger comes from the offer and one from the first press. The empty list and the refused
  // press add none.
  expect(triggers.filter(trigger => !trigger.startsWith('trigger_loc_'))).toEqual([
    'trigger_zhuyao_icon_open',
    'trigger_zhuayao_click',
  ]);
});

test("a press opens the story map, and walks the role to the button's monster once that is awake", async () => {
  const { game, mainUI, root } = await openMainScreen();
  const { mainCopyService, cfgService, taskService } = ServiceCenter;
  const { battleContainer, materialContainer } = cfgService;
  const heroCid = materialContainer.heroMap.first({ qual: 5 })!.cfgData.id;
  const prey = containersOf({ cfgNpc: [{ id: PreyNpc.Hero, type: NpcType.Placed }] }).battleContainer;
  // Taken before the spy replaces it, so that the mock calls the real lookup and not itself. The
  // made-up table answers only for ids the real one lacks.
  const { getNpcDefine } = battleContainer;
  vi.spyOn(battleContainer, 'getNpcDefine').mockImplementation(
    id => getNpcDefine(id) ?? prey.getNpcDefine(id),
  );
  standIn({ [LocationIds.Copy.MainCopyMapUI]: LocationIds.MainCity.MainCityMapView });
  const visit = vi.spyOn(taskService, 'visitNpc');
  const map = new OnMap(game);
  const city = root.mapScene;
  mainCopyService.updateGrabDict({ 4: heroCid });

  await game.tap(mainUI.getGuideNode(1)!);
  expect(root.mapScene === city).toBe(false);
  const monster = { npcUid: 900, npcCid: PreyNpc.Hero, grabIdx: 4, heroCid, pos: { x: 24, y: 34 } };
  // Its grabIdx of 4 is the key under which the grab list holds the monster, and that is what ties
  // it to the button.
  await map.push('SCSceneEnterNotice', { npcs: [monster] });
  await until(game, () => map.scene.getClickTarget() === '900');
  await map.arrival();
  expect(visit.mock.calls).toEqual([[PreyNpc.Hero]]);
});

test('an escort is shown to sect members while the event is open, and counts down to its reward', async () => {
  const { game, gm, session } = await openMainScreen();
  // With the clock held at 0 the time left equals the end time itself, until the test moves the
  // clock.
  const now = vi.spyOn(ServerTimeUtil, 'now').mockReturnValue(0);
  const endTime = ((60 + 5) * 60 + 9) * 1000;
  ServiceCenter.escortService.getEscortInfo().car!.endTime = endTime;
  await session.push('SCScetChange', {});
  await gm('activity', 10401);
  // The event is open here, but the role has no sect yet, so there is still no button.
  expect(game.find('LabelSubTime')).toBeUndefined();

  await session.push('SCScetChange', { sect: { sectName: '青云门' } });
  expect(game.texts()).toContain('05:09后结束');
  expect(game.find('BoxMC')).toBeUndefined();
  now.mockReturnValue(endTime);
  // Long enough for the button's timer to tick once more. With the clock at the end time it finds
  // 0 seconds left and shows the reward text.
  await game.pass(1100, 100);
  expect([game.find('立即领取'), game.find('BoxMC')].map(Boolean)).toEqual([true, true]);

  await gm('activity', 10401, 0);
  expect(game.find('LabelSubTime')).toBeUndefined();
});

test.for([
  { why: 'a nearer one of the same monster', kind: PreyNpc.Hero, key: 1, found: 'near' },
  { why: 'the listed one where none is nearer', kind: PreyNpc.Hero, key: 3, found: 'as near' },
  { why: 'a ghost by its hunt', kind: PreyNpc.Ghost, key: 1, found: 'ghost' },
  { why: 'nobody for a key that is not on the map', kind: PreyNpc.Hero, key: 9, found: undefined },
])('the role is sent to $why', ({ kind, key, found }) => {
  const cfgNpc = [PreyNpc.Hero, PreyNpc.Ghost].map(id => ({ id, type: NpcType.Placed }));
  const { getNpcDefine } = containersOf({ cfgNpc }).battleContainer;
  // The distance is stored on the figure itself, and the map below simply reads it back.
  const figure = (name: string, distance: number, record: Partial<msgScene.Npc>) => {
    const row = getNpcDefine(record.huntsId ? PreyNpc.Ghost : PreyNpc.Hero);
    const vo = Object.assign(new SceneElementVo(), { cfgNpc: row, customData: msgScene.Npc.create(record) });
    return { name, distance, getElementVo: () => vo };
  };
  // Key 1 names 'far' at 30, but 'near' has the same hero 7 at 10 and wins. Key 3 names 'as near',
  // which ties with 'near' at 10 and is kept. The ghost's hunt id 1 equals the grabIdx of 'far',
  // so there the kind must decide.
  const npcs = [
    figure('far', 30, { grabIdx: 1, heroCid: 7 }),
    figure('near', 10, { grabIdx: 2, heroCid: 7 }),
    figure('as near', 10, { grabIdx: 3, heroCid: 7 }),
    figure('ghost', 1, { huntsId: 1, heroCid: 8 }),
  ];
  const map = { getAllNpcs: () => npcs, getMainPlayerDistance: (npc: (typeof npcs)[0]) => npc.distance };
  expect(findPrey(map, kind, key)?.name).toBe(found);
});
