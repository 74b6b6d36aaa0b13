/*
 * Serves the bag: it lists the stacks, opens gifts and fuses items, and it hands out the purses
 * that new and prepared accounts start with. Opening and fusing run the same way: the content is
 * looked up, the price is paid, and `unpack` checks the room for partners before it grants. The
 * lookup comes first so that an unknown id or a wrong choice is refused before anything is paid.
 * The console can give or take items by id.
 */
import { GiftKind } from '@/config/rows/item';
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { msgBag } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../kit/feature';
import type { Role } from '../kit/Role';
import { pick } from '../kit/random';
import { refuse } from '../kit/refuse';
import { gmNumbers } from '../ledger/gmNumbers';
import { awardsOf, grant, resource, rewardItems } from '../ledger/grant';
import { kindOfItem } from '../ledger/itemKinds';
import { needRoomFor } from '../ledger/lineup/heroes';
import { askedCount, pay } from '../ledger/pay';
import { stacksOf } from '../ledger/stacks';

const { Coin, Gold, Diamond, Exp, HeroExp } = ResourceId;
const { Resource, Props, Gift, Jewel, Fashion } = MaterialType;

const FIRST_PURSE = [resource(Coin, 5000), resource(Gold, 100)];
const LEVEL_30_PURSE = [
  resource(Coin, 200_000),
  resource(Gold, 1500),
  resource(Diamond, 300),
  resource(HeroExp, 20_000),
];
/** How many of each item of a kind the rich account has. */
const RICHES = { [Resource]: 5_000_000, [Props]: 500, [Gift]: 5, [Jewel]: 10, [Fashion]: 2 };
/**
 * Holds for giving and taking alike, since the size is compared without its sign.
 */
const MOST_GIVEN = 1_000_000_000;

export default feature({
  requests: [
    answer(msgBag.CSBagQuery, role => ({ items: stacksOf(role) })),

    answer(msgBag.CSBagGift, (role, { giftId, num, selectKey }) => {
      const { items, isByChance } = contentOf(role, giftId, selectKey);
      pay(role, [{ t: Gift, id: giftId, n: 1 }], askedCount(num));
      if (!isByChance) return { awards: unpack(role, items, num) };
      // Every gift draws for itself, so three gifts give three entries, and the same one may come
      // up more than once. The draws already are the full amount, so `unpack` gets no count.
      const drawn = Array.from({ length: num }, () => pick(items));
      return { awards: unpack(role, drawn) };
    }),

    answer(msgBag.CSBugFusion, (role, { fusionId, num }) => {
      const row = role.tables.recoveryContainer.getFusionDefine(fusionId) ?? refuse(ResultCode.NotFound);
      // The cost is for one fusion: at a cost of 5, three fusions take 15 pieces and give the
      // reward three times.
      pay(role, [{ t: Props, id: fusionId, n: row.cfgData.cost }], askedCount(num));
      return { awards: unpack(role, rewardItems(role, row.cfgData.reward), num) };
    }),
  ],

  gm: {
    give: {
      param: `${Gold} 1000`,
      desc: '发放任意物品、伙伴、宠物或装备：物品ID 数量（负数为扣除）',
      run(role, param) {
        const [id, n = 1] = gmNumbers(param);
        const { materialContainer } = role.tables;
        const t = kindOfItem(role, id);
        // Only the kinds listed in `RICHES` can be taken away. Partners, pets and equipment are
        // not among them, so a negative count is refused for those.
        if (Math.abs(n) > MOST_GIVEN || (n < 0 && !(t in RICHES))) refuse(ResultCode.BadRequest);
        // `pay` is given a positive amount, so -50 becomes a payment of 50.
        if (n < 0) pay(role, [{ t, id, n: -n }]);
        else grant(role, [{ t, id, n }]);
        return `${n < 0 ? '已扣除' : '已发放'} ${materialContainer.getItemOfAnyKind(t, id)!.cfgData.name} × ${Math.abs(n)}`;
      },
    },
  },

  onCreate: role => grant(role, FIRST_PURSE),

  onPrepare(role, account) {
    if (account === 'lv30') grant(role, LEVEL_30_PURSE);
    if (account !== 'rich') return;
    for (const [kind, n] of Object.entries(RICHES)) {
      // Object keys come back as strings, while the items need the kind as a number.
      const t = Number(kind);
      // Every row of the kind is granted in the same amount, except `Exp`, which is left out below
      // although it is a resource.
      const ids = role.tables.materialContainer.getMaterialByQuality(t).map(row => row.cfgData.id);
      grant(
        role,
        ids.filter(id => id !== Exp).map(id => ({ t, id, n })),
      );
    }
  },
});

/** Refuses partners who find no room in their bag. */
function unpack(role: Role, items: readonly ItemRef[], times = 1): ItemRef[] {
  // Asks what the items would come to, with `times` counted in, and keeps the partners. Their
  // counts are then added up, because one entry can stand for several partners and each needs a
  // place.
  const partners = awardsOf(role, items, times).filter(({ t }) => t === MaterialType.Hero);
  needRoomFor(
    role,
    partners.reduce((sum, { n }) => sum + n, 0),
  );
  return grant(role, items, times);
}

/** What opening one gift gives: its package, the chosen one of its packages, or one entry of it by chance. */
function contentOf(role: Role, giftId: number, selectKey: number) {
  const { stype, reward } = (
    role.tables.materialContainer.getGigtDefine(giftId) ?? refuse(ResultCode.NotFound)
  ).cfgData;
  // A plain number is the gift's single package, and the key is then ignored. Otherwise the key
  // chooses among the packages, and one that matches none is refused.
  const rewardId = typeof reward === 'number' ? reward : (reward[selectKey] ?? refuse(ResultCode.BadRequest));
  return { items: rewardItems(role, rewardId), isByChance: stype === GiftKind.Chance };
}
