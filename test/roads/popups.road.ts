import { SCREENS } from '@test/support/browser';
import type { Player } from '@test/support/Player';
import { usePlayground } from '@test/support/usePlayground';
import { expect, test } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';

const playground = await usePlayground();
const { CommonAwardPreview, PropLackView, ShopBuyView } = LocationIds.Common;

function holdings(player: Player, itemId: number) {
  return player.page.evaluate(
    ([item, gold]) => ({
      items: vantreth.services.itemService.getUserCountById(item),
      ingots: vantreth.services.resourceService.getUserCountById(gold),
    }),
    [itemId, ResourceId.Gold],
  );
}

test('a tap on a reward explains it, and a tap beside the tooltip closes only that', async () => {
  const player = await playground.join(`?as=rich&open=${CommonAwardPreview}`, SCREENS.phone);
  await player.tap('materialListNode/MaterialIconSimple#6');
  await player.sees('天生技能');
  await player.tap('imageSkill');
  await player.sees('技能效果');
  await player.page.touchscreen.tap(10, 10);
  await player.misses('技能效果');
  await player.tap('MaterialPetSimpleInfoView/btnClose');
  await player.misses('天生技能');
  await player.tap('materialListNode/MaterialIconSimple#2');
  await player.sees('获得途径');
  expect(player.errors).toEqual([]);
});

test('a purchase changes the bag and closes the popup', async () => {
  const player = await playground.join(`?as=rich&open=${ShopBuyView}`);
  await player.finds('buyButton');
  const before = await holdings(player, ResourceId.Grap);
  await player.tap('addTenImage');
  await player.tap('subOneImage');
  await player.finds('CommonShoppingTips/280');
  await player.tap('buyButton');
  await player.misses('CommonShoppingTips');
  expect(await holdings(player, ResourceId.Grap)).toEqual({
    items: before.items + 14,
    ingots: before.ingots - 280,
  });
  expect(player.errors).toEqual([]);
});

test('who can pay neither in ingots nor in diamonds is led to the recharge, and has bought nothing', async () => {
  const player = await playground.join(`?as=new&open=${PropLackView}&sample=long`);
  await player.tap('buyButton');
  await player.sees('是否用钻石购买');
  await player.tap('btnOk');
  await player.sees('钻石不足是否前往充值');
  await player.tap('btnCancel');
  await player.tap('closeImage');
  await player.misses('CommonPropLackTips');
  expect(await holdings(player, ResourceId.XuanwudaoGrab)).toMatchObject({ items: 0 });
  expect(player.errors).toEqual([]);
});
