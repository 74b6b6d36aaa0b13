import { HOME_SID } from '@server/gate/servers';
import { MINUTE } from '@server/kit/calendar';
import { listingsOn } from '@server/market/auctions';
import { usePlayground } from '@test/support/usePlayground';
import { expect, test } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import type { Player } from '../support/Player';

const playground = await usePlayground();

const { Mail, Market } = LocationIds;
/** Fifty stones, from 84 up to 210 ingots. */
const STONES = { lot: 210100004, id: 120000013, name: '精炼石' };

/** Ingots and stones, with all that the mail has brought. */
async function holdings(player: Player): Promise<number[]> {
  await player.open(Mail.MailMainView);
  await player.tap('一键领取');
  await player.misses('imageAttached');
  return player.page.evaluate(
    items => items.map(({ t, id }) => vantreth.services.getMaterialService(t)!.getUserCountById(id)),
    [
      { t: MaterialType.Resource, id: ResourceId.Gold },
      { t: MaterialType.Props, id: STONES.id },
    ],
  );
}

test('two browsers trade: one lists, the other bids and buys out, and ingots and goods add up', async () => {
  const [seller, buyer] = await Promise.all([playground.arrive('lv30'), playground.arrive('rich')]);
  const before = await Promise.all([seller, buyer].map(holdings));

  await seller.page.evaluate(gm => windows.prepareState({ gm }), [`give ${STONES.lot} 1`]);
  await seller.tap('btnAccept');
  await seller.tap('拿去拍卖');
  await seller.until('it is listed', () => vantreth.services.marketService.getMineGoodsList().length);
  // On top of the list, and out of the robots' sight.
  playground.world.turn(turn => {
    const [listing] = listingsOn({ turn, sid: HOME_SID });
    Object.assign(listing, { endTime: turn.now + 4 * MINUTE, lookAt: turn.now + 4 * MINUTE });
  });

  await buyer.open(Market.MarketMainView);
  await buyer.tap('ImageQfpmItem#0/btnBid');
  await buyer.sees(`是否花费84元宝参与${STONES.name}竞价？`);
  await buyer.tap('确定');
  await buyer.finds('ImageQfpmItem#0/imageOwnBids');

  await seller.open(Market.MarketMainView);
  await seller.tap('我的拍卖');
  await seller.sees('竞价1次');

  await buyer.tap('ImageQfpmItem#0/btnBuyOut');
  await buyer.tap('确定');
  await buyer.until('the lot is gone', () => !vantreth.find('ImageQfpmItem#0/imageOwnBids'));
  await seller.tap('全服拍卖');
  await seller.tap('我的拍卖');
  await seller.sees('还没有上架的拍品');

  const after = await Promise.all([seller, buyer].map(holdings));
  expect(after.map((counts, who) => counts.map((n, kind) => n - before[who][kind]))).toEqual([
    [210, 0],
    [-210, 50],
  ]);
  expect([...seller.errors, ...buyer.errors]).toEqual([]);
});
