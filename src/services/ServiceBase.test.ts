/*
 * Checks how `ServiceBase.ask` answers its callers when asks coincide, are refused, lose their
 * line or are cut off by `clear`. `Till` stands for a feature's service; its `sold` grows only
 * when a reply is kept, so it tells kept replies from mere asks.
 */
import { startSession } from '@test/support/services';
import { expect, test, vi } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { msgShop } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import type { About } from './asks';
import { ServiceBase } from './ServiceBase';

class Till extends ServiceBase {
  readonly sold: number[] = [];

  buy(num: number, about?: About) {
    return this.ask(msgShop.CSSystemShopBuy, { goodsId: 7, num }, () => this.sold.push(num), about);
  }
}

test('whoever asks is answered: a twin alike; a rival, a refused and a lost ask with nothing', async () => {
  const session = await startSession();
  await session.gm('give', ResourceId.Gold, 500);
  const till = new Till();
  const answers = Promise.all([
    till.buy(1, ['purse']),
    till.buy(1, ['purse']),
    new Till().buy(2, ['purse']),
    till.buy(3),
  ]);
  const parts = Promise.all([
    till.buy(4, ['bag', 1]),
    till.buy(5, ['bag', 12]),
    till.buy(6, ['bag']),
    till.buy(4, ['bag', 1]),
  ]);
  const refused = till.buy(9000);
  await session.settle();
  const [first, twin, rival, other] = await answers;
  expect([first === twin, rival, other?.awards[0].n, await refused]).toEqual([true, undefined, 3, undefined]);
  // 4 and 5 are about different places in the bag and both go out; 6 is about the whole bag and
  // yields to them.
  expect((await parts).map(Boolean)).toEqual([true, true, false, true]);
  // Five were sent: 1, 3, 4, 5 and the refused 9000. Twins share one request, and its reply is
  // kept once.
  expect([till.sold, session.sent('shop.CSSystemShopBuy').length]).toEqual([[1, 3, 4, 5], 5]);

  const lost = till.buy(1);
  NetManager.getInstance().socketClient.clear();
  expect([await lost, till.sold.length]).toEqual([undefined, 4]);
});

test('what the last login asked is answered to nobody, and the next one may ask the same', async () => {
  const session = await startSession();
  const till = new Till();
  const heard = vi.fn();
  void till.buy(1).then(heard);
  // The first ask's promise stays open from here on: even a failure would call `heard`, with
  // undefined.
  till.clear();
  const answer = till.buy(1);
  await session.settle();
  // A single 1 in `sold` shows that no reply was kept for the dropped ask.
  expect([(await answer)?.awards.length, till.sold, heard.mock.calls]).toEqual([1, [1], []]);
});
