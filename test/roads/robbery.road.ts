import { road } from '@server/escort/road';
import { HOME_SID } from '@server/gate/servers';
import { usePlayground } from '@test/support/usePlayground';
import { expect, test, vi } from 'vitest';
import { FIELD_WINDOW } from '@/core/const/contest/yezhan';
import { LocationIds } from '@/core/const/LocationIds';

const playground = await usePlayground();

const { Sect } = LocationIds;

test("one browser robs another's car, whose owner loses his revenge and beats a weaker foe", {
  timeout: 300_000,
}, async () => {
  // Without the world's seconds no robot is quicker.
  vi.spyOn(playground.world, 'tick').mockImplementation(() => {});
  const owner = await playground.arrive('lv30');
  await owner.page.evaluate(gm => windows.prepareState({ gm }), ['activity 10401']);
  await owner.open(Sect.EscortUpgradeView, 'idle');
  await owner.tap('开始护送');
  await owner.tap('确定');
  await owner.finds('runTime');
  const uid = await owner.page.evaluate(() => vantreth.services.playerService.userInfo.uid);
  playground.world.turn(turn => {
    const { runs } = road({ turn, sid: HOME_SID });
    for (const other of Object.keys(runs)) if (other !== uid) delete runs[other];
  });

  const robber = await playground.arrive('rich');
  await robber.open(Sect.EscortCarListView, 'idle');
  const row = await robber.page.evaluate(
    wanted =>
      vantreth.services.escortService
        .getEscortInfo()
        .getCarInfos()
        .findIndex(car => car.uid === wanted),
    uid,
  );
  await robber.tap(`EscortCarItem#${row}/btnRob`);
  await robber.hurryTo('CommonBattleResultView');
  await owner.finds('imageLoss');

  await owner.tap('btnLog');
  await owner.tap('夺回奖励');
  await owner.hurryTo(`EscortBattleFailView/${await robber.nick()}`);
  await owner.misses('CoreBattleUI');

  await owner.open(FIELD_WINDOW);
  const tries = () => vantreth.services.timesService.getSubNumById(54);
  const before = await owner.page.evaluate(tries);
  await owner.tap('YeZhanItem#3/btnBattle');
  await owner.hurryTo('CommonBattleResultView');
  await owner.hurryTo('YeZhanView');
  expect([before - (await owner.page.evaluate(tries)), owner.errors, robber.errors]).toEqual([1, [], []]);
});
