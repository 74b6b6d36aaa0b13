import { usePlayground } from '@test/support/usePlayground';
import { expect, test } from 'vitest';
import { CopyTab } from '@/core/const/adventure/copy';
import { MainCityMapID } from '@/core/const/adventure/map';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { RankType } from '@/core/const/social/social';

const playground = await usePlayground();

const { Activity, Call, MaterialCopy } = LocationIds;
const [WELFARE, MONEY_TREE, FEAST] = [70105, 21401, 22101];
const FRAME_MS = 50;
/** In which windows and their pictures come from the disk. */
const ARRIVAL_MS = 20;

interface Offer {
  as: 'lv30' | 'rich';
  gm?: string[];
  view: number;
  args?: object;
  button: string;
}

/** With the ingots that are gone after each tap. */
const OFFERS: [string, Offer, number[]][] = [
  [
    'the next pack',
    {
      as: 'rich',
      gm: [`activity ${FEAST} 100`],
      view: Activity.Act35TaskMainView,
      args: { tab: 1 },
      button: 'Act35PackItem#0/btnBuy',
    },
    [800, 800, 2080, 5080],
  ],
  [
    'charms for a summon',
    { as: 'lv30', view: Call.CallMainView, button: 'seniorPanel/btnTen' },
    [0, 0, 2000, 2000],
  ],
  [
    'a money tree that was free',
    {
      as: 'lv30',
      view: Activity.ActivityFuliCommonListView,
      args: { actEnterId: WELFARE, actId: MONEY_TREE },
      button: 'btnShake',
    },
    [0, 0, 20, 55],
  ],
  [
    'a sweep that was free',
    {
      as: 'rich',
      view: MaterialCopy.CopyMainView,
      args: { tab: CopyTab.Material },
      button: 'MaterialCopyItem#0/btnBattle',
    },
    [0, 0, 200, 400],
  ],
];

test.for(OFFERS)('a calm finger pays for %s once it has seen the price', async ([, offer, paid]) => {
  const { as, gm = [], view, args = {}, button } = offer;
  const player = await playground.seat();
  const { clock, mouse } = player.page;
  await clock.install();
  await player.visit(`${playground.url}/?as=${as}&map=${MainCityMapID}`);
  await player.until('the game stands', () => globalThis.addressOpened);
  const ingots = () =>
    player.page.evaluate(([type, id]) => vantreth.services.getMaterialService(type)!.getUserCountById(id), [
      MaterialType.Resource,
      ResourceId.Gold,
    ] as const);
  await player.page.evaluate(
    lines => windows.prepareState({ gm: lines }),
    [...gm, `give ${ResourceId.Gold} 9000`],
  );
  await player.page.evaluate(
    ([id, given]) => vantreth.byName('LocationUtil')?.shared.showLocationView<number>(id, given),
    [view, args] as const,
  );
  const { x, y } = await player.locate(button);
  // In one frame of so many seconds the page's clock leaves the game's behind.
  await clock.pauseAt((await player.page.evaluate(() => Date.now())) + 5000);

  const before = await ingots();
  const gone: number[] = [];
  for (const pause of [450, 600, 1000, 1000]) {
    await mouse.click(x, y);
    for (let left = pause; left > 0; left -= FRAME_MS) {
      await clock.runFor(FRAME_MS);
      // The world answers in turn, so by then it has answered the tap, too, however busy the machine is.
      await player.page.evaluate(rank => vantreth.services.rankService.queryRank(rank, 1, 1), RankType.Level);
      await player.page.waitForTimeout(ARRIVAL_MS);
    }
    gone.push(before - (await ingots()));
  }
  expect(gone).toEqual(paid);
});
