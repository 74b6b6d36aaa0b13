/*
 * Plays the pet windows by tapping named nodes in a running game, then compares what is drawn,
 * what was sent and what the pet service holds. openWith prepares the account, its gifts and the
 * tab, and rolling fixes the luck where an outcome depends on it. Steps inside beforeAnswers run
 * while the answers to their requests are still out, which is how the tests of late answers get
 * their order. Expected numbers belong to the accounts named in play, so a change to those
 * accounts or to the config tables moves them.
 */
import { pay } from '@server/ledger/pay';
import { type Play, play, power } from '@test/support/play';
import { afterEach, expect, test, vi } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { PetCode } from '@/core/const/lineup/pet';
import { type Image, Label, type Node, type Panel, pointer, type TextInput } from '@/engine';
import { msgPet } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Common, Pet } = LocationIds;
const [FOX, WOLF, DRAGON] = [160100101, 160100301, 160101001];
const [GENGU_PILL, ESSENCE] = [120000022, 120000008];
const PILLS = { t: MaterialType.Props, id: ResourceId.PetExp };
const INGOTS = { t: MaterialType.Resource, id: ResourceId.Gold };
/**
 * Type and grade are packed into the id: book(20, 2) is 120120002, and skill(20, 2) is 7002002.
 */
const book = (type: number, grade = 1) => 120100000 + 1000 * type + grade;
const skill = (type: number, grade = 1) => 7000000 + 100 * type + grade;

const pets = () => ServiceCenter.petService;
const selected = () => pets().selectedPet!;
/**
 * Reads the same label from the first three property rows into one flat array, so two columns can
 * be compared with toEqual.
 */
const column = (game: Play, name: string) =>
  [0, 1, 2].flatMap(line => game.read(`rows/lines#${line}/${name}`));
/**
 * Holds for every later call of Math.random in the test, until another rolling replaces the value.
 */
const rolling = (luck: number) => vi.spyOn(Math, 'random').mockReturnValue(luck);

// Without this a fixed luck would leak into the tests that follow.
afterEach(() => void vi.restoreAllMocks());

/**
 * The gifts are given before the window opens, so its first drawing already counts them.
 */
async function openWith(account: 'lv30' | 'rich', gifts: Record<number, number> = {}, tab?: string) {
  const game = await play(account);
  for (const [id, count] of Object.entries(gifts)) await game.gm('give', id, count);
  await game.open(Pet.PetMainView);
  if (tab) await game.tap(tab);
  return game;
}

/**
 * Lets time pass first, so that a mark which follows a change late has its chance to appear. A
 * label is judged by the children of its parent, a button by its own, and the mark is known by a
 * script with a redId.
 */
async function isLit(game: Play, button: string): Promise<boolean> {
  await game.pass(1000, 100);
  const found = game.find(button)!;
  const holder = found instanceof Label ? (found.parent as Node) : found;
  return holder.nodes.some(child => child.visible && child.scripts.some(each => 'redId' in each));
}

test('a level adds what its preview showed, up to the level of the player, and missing pills can be bought', async () => {
  const game = await openWith('lv30');
  // Brings the stock to exactly 3 pills, whatever the account started with.
  await game.gm('give', PILLS.id, 3 - game.owned(PILLS));
  expect(await isLit(game, 'btnUpgrade')).toBe(true);
  // Read before the tap, because the upgrade redraws the column with the preview of the next
  // level.
  const [preview, before, petBefore] = [column(game, 'labelNext'), power(), selected().power];
  // The second tap must neither spend nor send again: the level rises by one, and the count below
  // finds a single request.
  await game.doubleTap('btnUpgrade');
  expect([await isLit(game, 'btnUpgrade'), selected().level, game.owned(PILLS)]).toEqual([false, 6, 0]);
  expect([column(game, 'labelNow'), power() - before]).toEqual([preview, selected().power - petBefore]);
  await game.tap('btnUpgrade');
  // Without pills the tap opens the panel for missing items and sends nothing, so the count stays
  // at 1.
  expect([game.isOpen(Common.PropLackView), game.sent(msgPet.CSPetUpgrade).length]).toEqual([true, 1]);
  await game.tap('btnClose');

  await game.gm('give', PILLS.id, 1);
  const ingots = game.owned(INGOTS);
  await game.tap('checkAutoBuy');
  await game.tap('btnUpgrade');
  // The one owned pill is used first, and the rest of the price is bought for 3 ingots.
  expect([selected().level, game.owned(PILLS), ingots - game.owned(INGOTS)]).toEqual([7, 0, 3]);
  await game.tap('btnClose');
  await game.open(Pet.PetMainView);
  // From level 7 it takes 23 taps to reach 30, and the 24th meets the limit. The box is not ticked
  // again after the window reopens, so with no pills in stock this also shows that the tick
  // outlasts the window.
  for (let taps = 0; taps < 24; taps++) await game.tap('btnUpgrade');
  expect([selected().level, game.tips().at(-1)]).toEqual([30, '等级已达上限']);
});

test('automatic buying spends diamonds only after asking', async () => {
  const game = await openWith('lv30');
  const diamonds = () => game.owned({ ...INGOTS, id: ResourceId.Diamond });
  // Pays straight from the server's ledger, so ingots can be taken away without buying anything.
  const spend = (n: number) =>
    game.world.turn(turn => pay(turn.role(ServiceCenter.playerService.userInfo.uid)!, [{ ...INGOTS, n }]));
  const before = diamonds();
  await game.tap('checkAutoBuy');
  // Leaves a single ingot, too few for the missing pills, so the next tap has to ask about
  // diamonds.
  spend(game.owned(INGOTS) - 1);
  await game.settle();
  await game.tap('btnUpgrade');
  await game.tap('取消');
  // Declining leaves no trace: no request, no level and no diamond spent.
  expect([game.sent(msgPet.CSPetUpgrade).length, selected().level, diamonds()]).toEqual([0, 5, before]);
  await game.tap('btnUpgrade');
  await game.tap('确定');
  expect([selected().level, before - diamonds()]).toEqual([6, 1]);
  // With no ingots but enough pills nothing has to be bought. The level rises without a question,
  // and the diamonds spent stay at 1.
  spend(game.owned(INGOTS));
  await game.gm('give', PILLS.id, 50);
  await game.tap('btnUpgrade');
  expect([selected().level, before - diamonds()]).toEqual([7, 1]);
});

test('the map shows the pet that is deployed, and none at rest', async () => {
  const game = await play('lv30', { mainScreen: true });
  await game.gm('give', 160102001, 1);
  // The robots' pets go by the names of their kinds.
  const nicks = ['阿狐', '阿龙'];
  // Gives each pet a nickname of its own, so that a text on the screen can be traced to one pet.
  for (const [index, uid] of pets().getUserPetList().entries()) {
    pets().petReName(uid, nicks[index]);
    await game.settle();
  }
  // The window is closed before the texts are read, because its own list would show the names as
  // well.
  const onTheMap = async () => {
    await game.tap('btnClose');
    await game.pass(1000);
    return game.texts().filter(text => nicks.includes(text));
  };
  await game.open(Pet.PetMainView);
  await game.tap('PetUpgradeItem#1');
  await game.tap('btnDeploy');
  expect(await onTheMap()).toEqual(['阿龙']);
  await game.open(Pet.PetMainView);
  await game.tap('btnRest');
  // Resting the pet must take its name off the map and put no other in its place.
  expect(await onTheMap()).toEqual([]);
});

test('one pet is framed, also when it moves up by its deployment', async () => {
  const game = await openWith('lv30', { [WOLF]: 8 });
  // Scrolls the list first, so the tapped pet sits further down than the place it takes once it is
  // deployed.
  (game.find('petList') as Panel).value = 130;
  await game.pass(50);
  await game.tap('PetUpgradeItem#4');
  await game.tap('btnDeploy');
  // The frame has to move to the front with the pet. A second match would mean that the old place
  // had kept its frame.
  expect([game.find('imageSelect#0'), game.find('imageSelect#1')]).toEqual([expect.anything(), undefined]);
});

test('pets are deployed, rested, renamed and released, and the window goes with the last', async () => {
  const game = await openWith('lv30', { [WOLF]: 1 });
  const [fox, wolf] = pets().getUserPetList();
  // The power of the player without any pet: the total less the share of the fox, which is
  // deployed at the start.
  const alone = power() - selected().power;
  // The fox is deployed, and no button to release it is offered.
  expect([game.read('labelRoom'), game.find('btnRelease')]).toEqual([['2/20'], undefined]);
  await game.tap('PetUpgradeItem#1');
  // A resting pet has a power of 0, so the value it would bring is read from shownPower and
  // compared with the real gain.
  const promised = selected().shownPower;
  await game.tap('btnDeploy');
  // Deploying swaps the two: the wolf moves to the front of the list, and the fox stops counting.
  expect([pets().getUserPetList(), power() - alone]).toEqual([[wolf, fox], promised]);
  expect(pets().getUserPetByUid(fox)!.power).toBe(0);

  await game.tap('btnRename');
  // The first name is turned down and leaves the window open for another try; the second is taken
  // and closes it.
  for (const nick of ['<b>', '旺财']) {
    (game.find('input') as TextInput).text = nick;
    await game.tap('btnOk');
    expect(game.isOpen(Pet.PetReNameView)).toBe(nick === '<b>');
  }
  expect(game.read('labelPetName')).toEqual(['旺财']);

  // Makes the server refuse the takeoff. The client must go on showing the wolf as deployed, with
  // its power intact.
  game.world.switches.refuse[msgPet.CSPetTakeoff.command] = PetCode.PET_NOT_FOUND;
  await game.tap('btnRest');
  expect([pets().getPutOnPetUid(), selected().power]).toEqual([wolf, promised]);
  game.world.switches.refuse = {};
  await game.tap('PetUpgradeItem#1');
  // These two taps are not awaited, so the other pet is picked while the deployment is still on
  // its way. The rest that follows must still leave no pet deployed.
  pointer.tap(game.find('btnDeploy')!);
  pointer.tap(game.find('PetUpgradeItem#0')!);
  await game.tap('btnRest');
  expect([pets().getPutOnPetUid(), power()]).toEqual([null, alone]);

  const pills = game.owned(PILLS);
  // The first answer declines and keeps the pet; the two confirmations then release both pets, one
  // after the other.
  for (const answer of ['取消', '确定', '确定']) {
    await game.tap('btnRelease');
    await game.tap(answer);
  }
  expect([game.owned(PILLS) - pills, game.isOpen(Pet.PetMainView)]).toEqual([30 + 20 + 8, false]);
  // Opening fails once no pet is left, and the failure is swallowed here because the tip and the
  // other window are what counts.
  await game.open(Pet.PetMainView).catch(() => {});
  expect(game.tips()).toContain('没有宠物，请前往玄武岛捕捉');
  expect(game.isOpen(LocationIds.XuanWuDao.XuanWuDaoView)).toBe(true);
});

test('a wash is kept only when saved, and shows under no other pet', async () => {
  const game = await openWith('lv30', { [WOLF]: 1, [ResourceId.PetZizhi]: 6, [GENGU_PILL]: 2 }, '资质');
  const fox = selected();
  expect(await isLit(game, 'btnWash')).toBe(true);
  // Not awaited, so the window moves on to the wolf before the wash of the fox is answered.
  pointer.tap(game.find('btnWash')!);
  await game.tap('btnNext');
  // The result is not offered under the wolf, and the fox keeps its 3200 because nothing was
  // saved.
  expect([selected().materialId, game.find('btnSave'), fox.zizhiAtt]).toEqual([WOLF, undefined, 3200]);

  await game.tap('btnPrevious');
  rolling(0.999);
  // The button reads as a repeat, which shows that the first result was kept for the fox while the
  // wolf was on view.
  await game.tap('btnWashAgain');
  // A roll near the top adds 148: 3200 + 148 = 3348. The bar shows the new value while the pet
  // still holds the old one.
  expect([game.read('washedBars#1'), fox.zizhiAtt]).toEqual([['攻击资质:', '148', '3348/4100'], 3200]);
  const before = power();
  await game.tap('btnSave');
  expect([game.read('presentBars#1/labelValue'), power() > before]).toEqual([['3348/4100'], true]);

  // Leaves a third wash unsaved before the training starts.
  await game.tap('btnWash');
  await game.tap('btnGengu');
  await game.tap('btnUse');
  await game.tap('btnUse');
  // Both pills are used at the same luck: the first succeeds and the second fails, so the label
  // stands at 2.
  expect([game.read('labelValue')[0], game.tips().slice(-2)]).toEqual(['2/20', ['提升成功', '提升失败']]);
  await game.tap('btnClose');
  // The training raised the cap from 4100 to 4200, and the unsaved wash is gone with the old cap.
  expect([game.read('presentBars#1/labelValue'), game.find('btnSave')]).toEqual([['3348/4200'], undefined]);
  // Three washes and two trainings have used up the gifts, so neither button is lit.
  expect([await isLit(game, 'btnWash'), await isLit(game, 'btnGengu')]).toEqual([false, false]);
});

test('a wash that came under another pet can still be saved when that one has been washed, too', async () => {
  const game = await openWith('lv30', { [WOLF]: 1, [ResourceId.PetZizhi]: 4 }, '资质');
  rolling(0.999);
  // The wash of the first pet is answered while the second is on view.
  await game.beforeAnswers(async () => {
    await game.tap('btnWash');
    await game.tap('btnNext');
  });
  // Washing the second pet must not overwrite the result that waits for the first.
  await game.tap('btnWash');
  await game.tap('btnPrevious');
  // Taken before saving, as the value to beat. The empty list of tips shows that the server did
  // not refuse.
  const { zizhiAtt } = selected();
  await game.tap('btnSave');
  expect([game.tips(), selected().zizhiAtt > zizhiAtt]).toEqual([[], true]);
});

test('the late outcome of a training is told under no other pet', async () => {
  const game = await openWith('lv30', { [WOLF]: 1, [GENGU_PILL]: 2 });
  const [first, second] = pets().getUserPetList();
  await game.open(Pet.PetGenGuTrainView, { petUid: first });
  // The training window is closed and opened for the other pet before the outcome arrives. The
  // request names the first pet, and no tip may appear under the second.
  await game.beforeAnswers(async () => {
    await game.tap('btnUse');
    await game.tap('btnClose');
    await game.open(Pet.PetGenGuTrainView, { petUid: second });
  });
  expect([game.sent(msgPet.CSPetGengu), game.tips()]).toEqual([[{ petUid: first }], []]);
});

test('a study replaces no locked skill, and each pet keeps its own locks', async () => {
  const game = await openWith('rich', { [book(20)]: 3, [book(21)]: 2, [book(20, 2)]: 1 }, '技能');
  // The first skill is set apart as innate; slot 1 is therefore learned[0].
  const [innate, ...learned] = selected().baseSkills;
  expect([await isLit(game, 'btnStudy'), game.read('labelChance')]).toEqual([true, ['极小概率获得新技能']]);
  // The third lock is refused with a tip, which leaves slots 1 and 2 locked.
  for (const slot of [1, 2, 3]) await game.tap(`slots#${slot}/btnLock`);
  expect(game.tips()).toEqual(['当前最多可锁定2个技能']);
  rolling(0.3);
  await game.tap('btnStudy');
  // The new skill lands in slot 3, the place of learned[2]. The innate skill and both locked ones
  // stay.
  expect(selected().baseSkills).toEqual([innate, learned[0], learned[1], skill(20), learned[3]]);

  // The locked state is read from the picture of the lock, not from the service, so it shows what
  // the player sees.
  const locked = () => [1, 2].map(slot => (game.find(`slots#${slot}/imageLock`) as Image | undefined)?.skin);
  const ownLocks = locked();
  await game.tap('btnNext');
  expect(locked()).not.toContain(ownLocks[0]);
  await game.tap('btnPrevious');
  expect(locked()).toEqual(ownLocks);
  await game.tap('pages#0/cells#0');
  // The same book again is turned down with a tip and sends nothing, as the count of requests
  // further down confirms.
  await game.tap('btnStudy');
  expect(game.tips()).toContain('已经学习过同类型的技能');
  // A higher grade of a known type replaces the lower one in the same slot, whatever the luck.
  await game.tap('pages#0/cells#2');
  await game.tap('btnStudy');
  // The lowest roll brings a new slot instead of a replacement, so the list grows from five skills
  // to six.
  rolling(0);
  await game.tap('pages#0/cells#1');
  await game.tap('btnStudy');
  expect(selected().baseSkills.slice(3)).toEqual([skill(20, 2), learned[3], skill(21)]);
  // Three requests for four taps on the button so far, each carrying the two locked slots.
  expect(game.sent(msgPet.CSPetSkill)).toMatchObject(Array(3).fill({ lockIdxs: [1, 2] }));

  await game.gm('give', book(22), 9);
  await game.tap('pages#0/cells#0');
  await game.tap('pages#0/cells#0');
  await game.tap('btnStudy');
  // Declining keeps the count of requests at 3.
  await game.tap('取消');
  expect([game.sent(msgPet.CSPetSkill).length, await isLit(game, 'btnStudy')]).toEqual([3, false]);
});

test('swipes turn the pages of books without choosing one, as far as there are any', async () => {
  const game = await openWith('lv30', {}, '技能');
  // The pointer needs global coordinates, so a point on the shelf is converted once and used for
  // every swipe.
  const { x, y } = game.find('shelf')!.toGlobal({ x: 160, y: 50 });
  // Each distance is one press and release: negative turns towards later pages, positive back. The
  // result is the name before the colon of the chosen book.
  async function chosenAfter(...swipes: number[]) {
    for (const distance of swipes) {
      pointer.press(x, y);
      pointer.release(x + distance, y);
      await game.pass(300);
    }
    return game.read('labelChosen')[0].split(':')[0];
  }
  // Swiping back on the first page goes nowhere, and a swipe of 30 chooses no book.
  expect(await chosenAfter(30, -30)).toBe('连击');
  // A movement of 20 still counts as a tap and chooses the book under the pointer, now on the
  // second page.
  expect(await chosenAfter(-20)).toBe('铁壁');
  // More swipes than there are pages stop at the last one, where the distance of 0 is a plain tap.
  expect(await chosenAfter(-30, -30, -30, -30, -30, 0)).toBe('涅槃');
});

test('a merge stays within its preview and uses up the second pet', async () => {
  const game = await openWith('rich');
  const [main, second] = pets()
    .getUserPetList()
    .map(uid => pets().getUserPetByUid(uid)!);
  // The expected skills: all of the main pet, then those of the second without its innate one,
  // with duplicates dropped.
  const skills = [...new Set([...main.baseSkills, ...second.baseSkills.slice(1)])];
  await game.tap('btnMerge');
  await game.tap('heads#0');
  await game.tap('btnChoose#0');
  // The main pet is no longer among the choices, so the first of the list is now the second pet.
  await game.tap('heads#1');
  expect(game.texts().filter(text => text === '青龙')).toHaveLength(3);
  await game.tap('btnChoose#0');
  await game.tap('btnPreview');
  expect([1, 6].flatMap(index => game.read(`ranges#${index}`))).toEqual(['4~12', '完美~完美']);
  await game.tap('btnClose');

  const pills = game.owned(PILLS);
  rolling(0.5);
  // A double tap must merge once; a second merge would use up another pet.
  await game.doubleTap('合 成');
  // The object fetched before the merge is read again, so the service has to update the pet in
  // place.
  expect([main.materialId, main.level, main.gengu, main.baseSkills]).toEqual([DRAGON, 60, 8, skills]);
  expect([pets().getUserPetByUid(second.uid), game.owned(PILLS) - pills]).toEqual([null, 105]);
  expect([game.isOpen(Pet.PetMergeView), game.isOpen(Common.CommonGetHeroView)]).toEqual([false, true]);
});

test('a merge voids the wash of its main pet, seen or not', async () => {
  const game = await openWith('rich', { [ResourceId.PetZizhi]: 4 }, '资质');
  const canSave = () => game.find('btnSave') !== undefined;
  // Turns to another tab before the wash is answered, so the result arrives unseen, and then fills
  // both places of the merge window.
  const washBehindMerge = async () => {
    await game.beforeAnswers(async () => {
      await game.tap('btnWash');
      await game.tap('升级');
    });
    for (const target of ['btnMerge', 'heads#0', 'btnChoose#0', 'heads#1', 'btnChoose#0'])
      await game.tap(target);
  };

  await washBehindMerge();
  await game.tap('合 成');
  await game.tap('btnClose');
  await game.tap('资质');
  // The merge was answered before the tab came back, so the wash is gone although it was never
  // shown.
  expect([canSave(), game.sent(msgPet.CSPetCompose).length]).toEqual([false, 1]);

  await washBehindMerge();
  await game.beforeAnswers(async () => {
    await game.tap('合 成');
    await game.tap('btnClose');
    await game.tap('资质');
    // While the merge is unanswered the wash is still on offer; it is the answer that voids it,
    // with the tab open.
    expect(canSave()).toBe(true);
  });
  await game.tap('btnClose');
  expect([canSave(), game.sent(msgPet.CSPetCompose).length]).toEqual([false, 2]);
});

test('a merge leaves the wash of a pet that has no part in it', async () => {
  const game = await openWith('rich', { [ResourceId.PetZizhi]: 2 }, '资质');
  // The wash belongs to the second pet, and the choice of button #1 below leaves that pet out of
  // the merge.
  await game.tap('btnNext');
  await game.beforeAnswers(async () => {
    await game.tap('btnWash');
    await game.tap('升级');
  });
  for (const target of ['btnMerge', 'heads#0', 'btnChoose#0', 'heads#1', 'btnChoose#1'])
    await game.tap(target);
  await game.beforeAnswers(async () => {
    await game.tap('合 成');
    await game.tap('btnClose');
    await game.tap('资质');
  });
  // Taken before saving. The value must change, so the wash outlived a merge of two other pets.
  const { zizhiAtt } = selected();
  await game.tap('btnSave');
  expect(game.sent(msgPet.CSPetCompose)).toHaveLength(1);
  expect(selected().zizhiAtt).not.toBe(zizhiAtt);
});

test('a core that is still being raised is priced anew by its answer', async () => {
  const core = { t: MaterialType.Props, id: 120202001 };
  const game = await openWith('lv30', { [core.id]: 9 }, '内丹');
  // Sets a core in hole 3, then opens its upgrade at level 1, which costs 1.
  for (const target of ['holes#3', 'btnChoose', 'holes#3']) await game.tap(target);
  expect(game.read('labelNeeded')).toEqual(['/1']);
  // The window is opened again before the upgrade is answered, so it starts with the old price and
  // must change to 2 when the answer comes.
  await game.beforeAnswers(async () => {
    await game.tap('btnUpgrade');
    await game.tap('holes#3');
  });
  expect(game.read('labelNeeded')).toEqual(['/2']);
});

test('inner cores are set, raised with their own kind or essence, and forgotten without loss', async () => {
  const core = { t: MaterialType.Props, id: 120202001 };
  const game = await openWith('lv30', { [core.id]: 3, [ESSENCE]: 1 }, '内丹');
  const before = power();
  await game.tap('holes#0');
  // Hole 0 is closed at level 30 and says when it opens. The tab is lit all the same, as the owned
  // core fits an open hole.
  expect([game.tips(), await isLit(game, '内丹')]).toEqual([['50级开启'], true]);
  await game.tap('holes#3');
  await game.tap('btnChoose');
  // With the core set, the mark goes out, and the selected pet is still the fox.
  expect([await isLit(game, '内丹'), selected().materialId]).toEqual([false, FOX]);
  // Setting took 1 core. Raising to level 2 takes 1 more, and raising to level 3 takes 2: the last
  // core and the essence in place of another.
  for (let taps = 0; taps < 2; taps++) {
    await game.tap('holes#3');
    await game.tap('btnUpgrade');
  }
  expect([game.read('holes#3'), game.owned(core)]).toEqual([['3级', '乾天'], 0]);
  expect(column(game, 'labelNow')).toEqual(['+1920', '+390', '+195']);
  // The sum is 1920 + 1813.5 + 4959 = 8692.5. A precision of -0.5 allows a difference of about
  // 1.58, enough for rounding.
  expect(power() - before).toBeCloseTo(1920 + 3.1 * (390 + 195) + 5.7 * 870, -0.5);

  await game.tap('holes#3');
  // Neither cores nor essence are left, so the panel for missing items opens.
  await game.tap('btnUpgrade');
  expect(game.isOpen(Common.PropLackView)).toBe(true);
  await game.tap('btnClose');
  await game.tap('btnForget');
  // Four pieces went in and four come back, 1 as the core itself and 3 as essence, and the power
  // returns to its start.
  expect([power(), game.owned(core), game.owned({ ...core, id: ESSENCE })]).toEqual([before, 1, 3]);
});
