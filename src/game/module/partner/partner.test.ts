/*
 * Plays the partner windows through taps and checks what is shown, what is sent and what the
 * services hold afterwards. Each test starts its own game from a named account, and some adjust it
 * with commands or pushed messages. Many of them aim at timing: double taps, answers that arrive
 * after the player has moved on, and windows closed in between. The small helpers find partners by
 * uid or material id, so that tests don't depend on where a partner stands in a list.
 */
import { type Play, play, power } from '@test/support/play';
import { expect, test, vi } from 'vitest';
import { MaterialType, Quality, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { msgHero, msgSeat } from '@/generated/messages';
import { GeneralUtil } from '@/services/hero/GeneralUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Common, Partner } = LocationIds;
const [GREEN, BLUE, PURPLE] = [1220010, 1230030, 1240070];
/**
 * Longer than the rite: with four slots the last offering lands after 450 + 3 × 110 = 780 ms, and
 * the rest is for the effect that follows.
 */
const RITE_MS = 2500;

const heroes = () => ServiceCenter.heroService;
/**
 * The first entry is the lead, who holds seat 0 and is left out here.
 */
const seated = () => ServiceCenter.battleListService.getOnlineHeros().slice(1);
const copiesOf = (id: number) =>
  heroes()
    .getUserHeroByMaterialId(id)
    .map(hero => hero.uid);
const listOf = (game: Play, name: string) => game.find(name)!.getComponent(CustomListScript<number>)!;

/**
 * The cell is looked up by the place of the uid in the list's current data, so the partner has to
 * be listed at that moment.
 */
async function tapHero(game: Play, uid: number, list = 'bag') {
  const script = listOf(game, list);
  await game.tap(script.getItemByIndex(script.getDataSource().indexOf(uid))!);
}

/**
 * Takes the first candidates as they are listed. A tap on one that is already chosen takes it out
 * again, so the slot should be empty beforehand.
 */
async function fillSlot(game: Play, slot: number, count: number) {
  await game.tap(`costSlots#${slot}`);
  for (const uid of listOf(game, 'candidates').getDataSource().slice(0, count))
    await tapHero(game, uid, 'candidates');
  await game.tap('btnOk');
}

test('an impatient finger seats and picks out what a calm one does, and takes one partner off', async () => {
  const game = await play('lv30');
  await game.gm('vip', 5);
  await game.open(Partner.PartnerMainView);
  // Counts the edited lineup: it changes below although nothing is saved.
  const lineup = () => Object.values(heroes().getHeroSeatsInfo()).length;
  const bag = listOf(game, 'bag');
  // Empty cells are undefined, so filtering them out leaves the number of partners shown.
  const before = [lineup(), bag.getDataSource().filter(Boolean).length];
  await game.tapHastily('btnQualities#0');
  // Had the second tap counted as well, the filter would be lifted and the number would be the old
  // one.
  expect(bag.getDataSource().filter(Boolean).length).toBeLessThan(before[1]);
  await game.tap('btnLineup');
  await game.pass(1000);
  await game.tapHastily('PartnerPackItem#0');
  // Putting on and taking off again would leave the old number, so one more shows that the haste
  // counted once.
  expect(lineup()).toBe(before[0] + 1);
  await game.pass(1000);
  await game.tapHastily('seats#0');
  // When seat 0 is emptied the next partner moves into it, and a second counted tap would take
  // that one off too.
  expect(lineup()).toBe(before[0]);
});

test('the lineup is edited within the open seats, stays packed, and is saved once by button or by closing', async () => {
  const game = await play('lv30');
  const [[first], [green, twin], other] = [
    seated(),
    copiesOf(GREEN),
    heroes().getUserHerosByQua(Quality.Blue)[1],
  ];
  await game.open(Partner.PartnerMainView);
  await game.tap('btnClose');
  // Nothing was changed, so closing has nothing to save.
  expect(game.sent(msgSeat.CSSeatPutOnHero)).toEqual([]);

  await game.open(Partner.PartnerMainView);
  await game.tap('btnLineup');
  await game.pass(300);
  await tapHero(game, green);
  // The open seats are full, so the tap brings a tip. The lineup's own trigger is the one the
  // guide has heard; a refused cell reports none.
  expect([game.tips(), game.triggers.filter(name => name.includes('hero'))]).toEqual([
    ['上阵已经达到上限'],
    ['trigger_hero_shangzhen_click'],
  ]);
  expect(game.read('boxSeats')).toEqual(expect.arrayContaining(['VIP3开启', 'VIP5开启']));

  // Opens the seats that ask for VIP 3 and VIP 5.
  await game.gm('vip', 5);
  // The first green joins, his twin is refused as the same hero, and the blue one joins, which
  // makes the draft first, green, other.
  for (const uid of [green, twin, other]) await tapHero(game, uid);
  expect(game.tips()).toContain('有相同的伙伴上阵');
  // Takes the first partner off. The marks in the bag follow the draft at once, while the saved
  // lineup still holds him.
  await game.tap('seats#0');
  expect(listOf(game, 'bag').getSelectedDatas().toSorted()).toEqual([green, other].toSorted());
  expect(seated()).toEqual([first]);
  await game.doubleTap('btnSave');
  // The two that are left have moved up without a gap.
  expect(seated()).toEqual([green, other]);

  await game.pass(300);
  await game.tap('btnLineup');
  await game.pass(300);
  // He is seated, so this tap takes him off, and closing saves the change.
  await tapHero(game, green);
  await game.tap('btnClose');
  // Two requests in all: one for the double tap on save and one for closing.
  expect([seated(), game.sent(msgSeat.CSSeatPutOnHero).length]).toEqual([[other], 2]);
});

test('decomposing offers neither the seated nor those who are away', async () => {
  const game = await play('lv30');
  const [sent] = copiesOf(GREEN);
  // Sends one green partner away on a task.
  await game.session.push('SCOfferChange', { tasks: [{ taskId: 1, heroUids: [sent] }] });
  await game.open(Partner.PartnerMainView);
  await game.tap('btnDecompose');
  // Both ticks start out set. Unsetting them leaves nobody chosen by rule, so the tap on the
  // absent partner is the one thing that could choose someone.
  await game.tap('选中R卡');
  await game.tap('选中N卡');
  await tapHero(game, sent);
  await game.tap('btnConfirm');
  expect(game.tips()).toEqual(['请选择需要分解的伙伴']);

  await game.tap('选中N卡');
  await game.tap('选中R卡');
  await game.doubleTap('btnConfirm');
  // With the ticks set again the others are decomposed; the seated partner and the one who is away
  // remain, hence 2.
  expect([heroes().getUserHerosByQua(0), game.read('labelCount')]).toEqual([[...seated(), sent], ['2/200']]);
  await game.tap('btnQualities#0');
  // The count follows the quality picked out: the one green partner left is the one who is away.
  expect(game.read('labelCount')).toEqual(['1/200']);
  expect([game.sent(msgHero.CSHeroDecompose).length, game.errors]).toEqual([1, []]);
});

test('a late answer about another partner leaves the ticks for decomposing as they are', async () => {
  const game = await play('lv30');
  const [first] = seated();
  // A purple partner is not ticked by rule, so his tick can come from a tap alone and would be
  // lost if the rule were applied again.
  await game.gm('give', PURPLE);
  await game.open(Partner.PartnerMainView);
  await game.tap('btnDecompose');
  const ticked = listOf(game, 'bag').getSelectedDatas();
  const [added] = copiesOf(PURPLE);
  await game.open(Partner.PartnerInfoView, { userHero: heroes().getUserHeroByUid(first)! });
  // While the answer to the rebirth is held back, the first ticked partner is unticked and the
  // purple one is ticked.
  await game.beforeAnswers(async () => {
    await game.tap('btnRebirth');
    await game.tap('确定');
    await game.tap('PartnerInfoView/btnClose');
    for (const uid of [ticked[0], added]) await tapHero(game, uid);
  });
  await game.tap('btnConfirm');
  // The purple partner is in and the first ticked one is out, just as they were tapped before the
  // answer came.
  expect([game.sent(msgHero.CSHeroReborn).length, game.sent(msgHero.CSHeroDecompose)]).toEqual([
    1,
    [{ heroUids: [added, ...ticked.slice(1)] }],
  ]);
});

test('who was spared from decomposing stays so, whatever draws the list anew, until the player leaves the mode', async () => {
  const game = await play('lv30');
  await game.open(Partner.PartnerMainView);
  await game.tap('btnDecompose');
  const ticked = () => listOf(game, 'bag').getSelectedDatas();
  const isBlue = (uid: number) => heroes().getUserHerosByQua(Quality.Blue).includes(uid);
  // A blue partner is chosen because the blue tick below would mark him again by rule.
  const [before, spared] = [ticked(), ticked().find(isBlue)!];
  await tapHero(game, spared);
  const seen = [];
  // Each button is tapped twice, so the filter and both ticks end as they began, with a check
  // after every tap.
  for (const button of ['btnQualities#1', 'btnQualities#1', '选中N卡', '选中N卡', '选中R卡', '选中R卡']) {
    await game.tap(button);
    seen.push(ticked().includes(spared));
  }
  expect(seen).toEqual(Array(6).fill(false));
  await game.tap('btnConfirm');
  expect(game.sent(msgHero.CSHeroDecompose)).toEqual([{ heroUids: before.filter(uid => uid !== spared) }]);
  await game.tap('btnDecompose');
  // The decomposing succeeded, so he is no longer remembered as spared and is ticked by rule
  // again.
  expect(ticked()).toEqual([spared]);
});

test('what a decomposing brought is shown although the window has closed meanwhile', async () => {
  const game = await play('lv30');
  const shown = vi.spyOn(Tips.shared, 'showMaterials');
  await game.open(Partner.PartnerMainView);
  await game.tap('btnDecompose');
  // The window is closed right after the request goes out, so the answer finds it gone.
  await game.doubleTap('btnConfirm', 'btnClose');
  expect([game.isOpen(Partner.PartnerMainView), shown.mock.calls.length]).toEqual([false, 1]);
});

test('a seated partner awakens: slots are filled by hand, the rite plays, and the power rises by the preview', async () => {
  const game = await play('rich');
  const [uid] = seated();
  const { materialId, level, define } = heroes().getUserHeroByUid(uid)!;
  const [before, owned] = [power(), heroes().getUserHerosByQua(0).length];
  await game.open(Partner.PartnerMainView);
  await tapHero(game, uid);
  await game.tap('btnAwaken');
  await fillSlot(game, 0, 1);
  await game.tap('btnAwaken');
  // The second slot is still short, so the tap brings a tip and no request.
  expect(game.tips()).toEqual(['材料不足！']);

  await fillSlot(game, 1, 3);
  // The slot takes two: the third tap is refused and the first two stay chosen.
  expect([game.tips().at(-1), game.read('costSlots#1')]).toEqual(['超出了选中最大值', ['2/2']]);
  await game.doubleTap('btnAwaken');
  await game.tap('btnAwaken');
  // Three taps make one request, and the new form is not presented while the rite is still
  // playing.
  expect([game.sent(msgHero.CSHeroAwaken).length, game.isOpen(Common.CommonGetHeroView)]).toEqual([1, false]);
  await game.pass(RITE_MS);
  expect([game.isOpen(Common.CommonGetHeroView), game.isOpen(Partner.PartnerAwakeView)]).toEqual([
    true,
    false,
  ]);

  const powerOf = (id: number) => GeneralUtil.calculateHeroPowerByMidAndLevel(id, level);
  // At the same level the total may grow by the difference between the two forms and by nothing
  // else.
  expect(power() - before).toBe(powerOf(define.nextHeroId!) - powerOf(materialId));
  // Three partners were used up: one from the first slot and two from the second.
  expect([game.read('labelCount'), game.errors]).toEqual([[`${owned - 3}/200`], []]);
});

test('a late answer about another partner neither presents him here nor leaves those whom he has used up', async () => {
  const game = await play('rich');
  const [first, second] = seated().map(uid => ({ userHero: heroes().getUserHeroByUid(uid)! }));
  const told = vi.spyOn(Tips.shared, 'showMaterials');
  await game.open(Partner.PartnerAwakeView, first);
  await fillSlot(game, 0, 1);
  await fillSlot(game, 1, 2);
  // The second partner's window is opened and its slot filled while the first awakening is still
  // unanswered, so its slot holds partners whom that answer will use up.
  await game.beforeAnswers(async () => {
    await game.tap('btnAwaken');
    await game.tap('btnClose');
    await game.open(Partner.PartnerAwakeView, second);
    await fillSlot(game, 1, 2);
  });
  // They are gone from the slot, which asks for two again.
  expect([game.read('costSlots#1'), game.sent(msgHero.CSHeroAwaken).length]).toEqual([['选择', '0/2'], 1]);
  expect(told).toHaveBeenCalledWith([{ t: MaterialType.Hero, id: first.userHero.materialId, n: 1 }]);
  await game.pass(RITE_MS);
  // The window of the second partner stays open, and nothing is presented over it.
  expect([game.isOpen(Partner.PartnerAwakeView), game.isOpen(Common.CommonGetHeroView)]).toEqual([
    true,
    false,
  ]);
});

test.each([
  { turn: 'another recipe', reopens: false, row: 1 },
  { turn: 'the window opened anew', reopens: true, row: 0 },
])(
  'a partner merged on a slow line is told of once, without a rite, over $turn',
  async ({ reopens, row }) => {
    const game = await play('lv30');
    const told = vi.spyOn(Tips.shared, 'showMaterials');
    await game.open(Partner.PartnerHetiView);
    // The first slot is filled by the window itself, so three in the second complete the recipe.
    await fillSlot(game, 1, 3);
    const ready = game.read('PartnerHetiItem#0');
    // The answer arrives when the window shows another recipe, or the same one after being opened
    // anew.
    await game.beforeAnswers(async () => {
      await game.tap('btnMerge');
      if (reopens) {
        await game.tap('btnClose');
        await game.open(Partner.PartnerHetiView);
      }
      await game.tap(`PartnerHetiItem#${row}`);
    });
    // Read after the answer and compared once a rite would have ended: the figure must not have
    // changed in between.
    const shown = game.read('topInfo');
    await game.pass(RITE_MS);
    expect(told.mock.calls).toEqual([[[expect.objectContaining({ t: MaterialType.Hero, id: 1230010 })]]]);
    expect([game.read('topInfo'), game.isOpen(Common.CommonGetHeroView), game.errors]).toEqual([
      shown,
      false,
      [],
    ]);
    expect([ready, game.read('PartnerHetiItem#0')]).toEqual([['5/5'], ['1/5']]);
  },
);

test('a merge fills its named slot, keeps each hero to one slot, and drops what it used from an unsaved lineup', async () => {
  const game = await play('lv30');
  await game.gm('vip', 3);
  const [kept, used] = copiesOf(GREEN);
  await game.open(Partner.PartnerMainView);
  await game.tap('btnLineup');
  await game.pass(300);
  // Puts into the unsaved draft a partner whom the merge is going to use up.
  await tapHero(game, used);
  await game.tap('btnMerge');
  expect(game.read('PartnerHetiItem#0')).toEqual(['5/5']);
  expect([game.read('costSlots#0'), game.read('costSlots#1')]).toEqual([['2/2'], ['选择', '0/3']]);

  await game.tap('costSlots#1');
  // He already stands in the first slot, so the second does not offer him.
  expect(listOf(game, 'candidates').getDataSource()).not.toContain(kept);
  await game.tap('btnClose');
  await fillSlot(game, 1, 3);
  await game.tap('PartnerHetiView/btnMerge');
  // Tapped while the rite is playing; the new form must be presented all the same.
  await game.tap('PartnerHetiView/btnClose');
  await game.pass(RITE_MS);
  // The partner in the first slot keeps his uid and becomes the new form.
  expect([heroes().getUserHeroByUid(kept)!.materialId, game.isOpen(Common.CommonGetHeroView)]).toEqual([
    1230010,
    true,
  ]);
  // The draft has lost the partner who was used up and equals the saved lineup again, with the
  // lead's 0 in front.
  expect([Object.values(heroes().getHeroSeatsInfo()), game.errors]).toEqual([[0, ...seated()], []]);
  expect(heroes().getAllMergeHeros(Quality.Orange)).toContain(PURPLE + 3);
  expect(heroes().getAllMergeHeros()).not.toContain(PURPLE);
});

test('a partner who comes while others are chosen has not been spared', async () => {
  const game = await play('lv30');
  await game.open(Partner.PartnerHetiView);
  // Leaves one green partner, so a slot that needs two stands at 1/2.
  await heroes().heroDecompose(copiesOf(GREEN).slice(1));
  await game.settle();
  const before = game.read('costSlots#0');
  await game.tap('costSlots#0');
  // He arrives while the picker is open, so its answer can't name him. That must not pass for
  // having been taken out: the slot fills itself with him.
  await game.gm('give', GREEN, 1);
  await game.tap('btnOk');
  expect([before, game.read('costSlots#0')]).toEqual([['1/2'], ['2/2']]);
});

test('a partner who was taken out of a slot is put into none by the next recipe', async () => {
  const game = await play('lv30');
  await game.gm('give', GREEN, 8);
  await game.open(Partner.PartnerHetiView);
  await game.tap('costSlots#0');
  const [spared, , other] = listOf(game, 'candidates').getDataSource();
  // The slot starts with the first two candidates: the first tap takes one out and the second puts
  // the third in his place.
  for (const uid of [spared, other]) await tapHero(game, uid, 'candidates');
  await game.tap('btnOk');
  for (let merges = 0; merges < 2; merges++) {
    expect(game.read('costSlots#0')).toEqual(['2/2']);
    await game.tap('costSlots#1');
    // He is still offered for the other slot, so the test has to leave him out there itself.
    const others = listOf(game, 'candidates')
      .getDataSource()
      .filter(uid => uid !== spared);
    for (const uid of others.slice(0, 3)) await tapHero(game, uid, 'candidates');
    await game.tap('btnOk');
    await game.tap('btnMerge');
    await game.pass(RITE_MS);
    await game.tap('CommonGetHeroView');
  }
  // After two merges he is still green and still owned, so neither slot used him.
  expect([game.sent(msgHero.CSHeroMix).length, copiesOf(GREEN).includes(spared)]).toEqual([2, true]);
});

test('partners who are away on a bounty count for no merge', async () => {
  const game = await play('lv30');
  const [{ num }] = heroes().getMaterialById(GREEN)!.recipe;
  const isReady = [heroes().isMixCostOk(GREEN)];
  // First all copies but num - 1 are sent away, one too few for the first slot: with num 2 a
  // single copy stays. The empty list then brings them all back.
  for (const heroUids of [copiesOf(GREEN).slice(num - 1), []]) {
    await game.session.push('SCOfferChange', { tasks: [{ taskId: 1, awardId: 1, heroUids }] });
    isReady.push(heroes().isMixCostOk(GREEN));
  }
  expect(isReady).toEqual([true, false, true]);
});

test('a rebirth asks first, returns the experience and redraws', async () => {
  const game = await play('lv30');
  const exp = { t: MaterialType.Resource, id: ResourceId.HeroExp };
  const before = game.owned(exp);
  await game.open(Partner.PartnerInfoView, { userHero: heroes().getUserHeroByMaterialId(BLUE)[0] });
  await game.tap('btnRebirth');
  await game.tap('取消');
  expect(game.sent(msgHero.CSHeroReborn)).toEqual([]);
  await game.tap('btnRebirth');
  await game.tap('确定');
  // Back at level 1 there is nothing to be reborn from, and the button is gone.
  expect([game.read('labelHeroLevel'), game.find('btnRebirth')]).toEqual([['1级'], undefined]);
  expect(game.owned(exp)).toBeGreaterThan(before);
});

test('a bond of heroes once owned is activated once, for just the power it shows', async () => {
  const game = await play('lv30');
  await game.gm('vip', 10);
  // Gives the green partners up first: the bond has to count heroes who were owned once.
  heroes().heroDecompose(copiesOf(GREEN));
  await game.open(Partner.PartnerJibanView);
  const before = power();
  expect(game.read('PartnerJibanItem#0')).toEqual(expect.arrayContaining(['两小无猜', '+706']));
  await game.doubleTap('btnActivate#0');
  // The double tap sends one request, and the total rises by exactly the number shown beside the
  // bond.
  expect([power() - before, game.sent(msgHero.CSHeroJibanActive).length]).toEqual([706, 1]);
  expect(game.read('labelBond#1')).toEqual(['两小无猜']);

  await game.tap('btnActivate#1');
  // This tap sends nothing: the count is still the one request from before.
  expect(game.sent(msgHero.CSHeroJibanActive)).toHaveLength(1);
  await game.tap('heads#0');
  expect([game.isOpen(Partner.PartnerInfoView), game.find('btnShow')]).toEqual([true, undefined]);
});

test('the dots of the partner window light for what can be done, and go out by themselves', async () => {
  const game = await play('lv30');
  const lit = async () => {
    // Gives the dots time to follow by themselves; no window is opened anew. The dot is the last
    // child of its button.
    await game.pass(1500, 100);
    return ['btnMerge', 'btnLineup'].filter(name => game.find(name)!.nodes.at(-1)!.visible);
  };
  await game.open(Partner.PartnerMainView);
  expect(await lit()).toEqual(['btnMerge']);
  await game.gm('give', PURPLE);
  // Without green partners the merge is no longer possible, while the purple one could now take a
  // seat.
  heroes().heroDecompose(heroes().getUserHerosByQua(Quality.Green));
  expect(await lit()).toEqual(['btnLineup']);
  // Seat 0 keeps the lead, uid 0, and the purple partner takes seat 1, after which nothing is left
  // to do.
  ServiceCenter.battleListService.seatHeroPutOn({ 0: 0, 1: copiesOf(PURPLE)[0] });
  expect(await lit()).toEqual([]);
});
