/*
 * Plays through the equipment windows in whole game sessions: pieces are given by command, buttons
 * are tapped, and the outcome is read from the screen, the services and the messages sent. The
 * first tests follow the offer to put on a new piece, with its countdown, its queue and its end.
 * The later ones cover smelting, the windows of seats and pets, and the piece card. Time moves
 * only as far as a test lets it pass, so the waits belong to what is checked.
 */
import { type Play, play, power } from '@test/support/play';
import { until } from '@test/support/waiting';
import { expect, test, vi } from 'vitest';
import { EquipPart, MaterialType, PetEquipPart } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { clock } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgSeat } from '@/generated/messages';
import { EquipQuickPutOnChecker } from '@/services/equip/EquipQuickPutOnChecker';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Common, Equip, General, Pet } = LocationIds;
const PROMPT = Equip.EquipQuickPutOnView;
const WHITE_CROWN = 140101001;
const BLUE_CROWN = 140301001;
const BLUE_SWORD = 140302001;
const LEVEL_50_CROWN = 140101050;
const SLOTS = [0, 1, 2, 3, 4, 5, 6, 7];

const seat = (index: number) => ServiceCenter.battleListService.getFighterInfoByIndex(index)!;
/**
 * Goes from the seat's part to the uid worn there and on to the material id; a bare part gives
 * undefined.
 */
const wornId = (part: EquipPart, index = 0) =>
  ServiceCenter.equipService.getUserEquipByUid(seat(index).getEquip(part))?.materialId;
/**
 * Answers with positions counted from 0, while parts count from 1: the ring is found at
 * `EquipPart.Ring - 1`.
 */
const slotsWith = (game: Play, name: string) => SLOTS.filter(at => game.find(`slots#${at}/${name}`));

/** Gives pieces and declines the offer that they bring. */
async function stock(game: Play, ...ids: number[]): Promise<void> {
  for (const id of ids) await game.gm('give', id, 1);
  // One tap is enough for several pieces, because declining drops the whole queue of offers.
  await game.tap('btnDecline');
}

test('a new piece is offered, puts itself on after eleven seconds, and gives way to a better one', async () => {
  const game = await play('new');
  await game.gm('give', LEVEL_50_CROWN, 1);
  expect(game.isOpen(PROMPT)).toBe(false);
  await game.gm('give', WHITE_CROWN, 1);
  await game.gm('give', BLUE_CROWN, 2);
  // The two waits add up to 11,200 ms. At 10,500 the button already reads 0 but nothing is worn
  // yet; the white crown goes on in the 700 ms that follow, and the blue one is offered next.
  await game.pass(10_500, 100);
  expect([game.read('btnAccept'), wornId(EquipPart.Helmet)]).toEqual([['穿戴(0)'], undefined]);
  await game.pass(700, 100);
  expect([game.read('btnAccept'), wornId(EquipPart.Helmet)]).toEqual([['穿戴(10)'], WHITE_CROWN]);
  await game.doubleTap('btnAccept');
  await game.pass(100);
  // Two blue crowns were given, yet the window is closed: the second is no better than the one
  // just put on.
  expect([game.isOpen(PROMPT), wornId(EquipPart.Helmet)]).toEqual([false, BLUE_CROWN]);
});

test('offers wait for the end of a battle, bare parts come first, and declining drops them all', async () => {
  const game = await play('lv30');
  // Leaves a bare part on the second seat. The sword for it is given after the crown but has to be
  // offered before it.
  ServiceCenter.battleListService.seatTakeOffEquip(1, EquipPart.Weapon);
  const battle = vi.spyOn(LocationUtil.shared, 'isBattleShown', 'get').mockReturnValue(true);
  await game.gm('give', 140501030, 1);
  await game.gm('give', BLUE_SWORD, 1);
  expect(game.isOpen(PROMPT)).toBe(false);
  battle.mockRestore();
  // Restoring the spy tells nobody that the battle is over, so the check is started by hand.
  EquipQuickPutOnChecker.getInstance().delayCheckEquips();
  await game.settle();
  await game.tap('btnAccept');
  await game.pass(100);
  expect([wornId(EquipPart.Weapon, 1), game.read('labelEquipName')]).toEqual([BLUE_SWORD, ['松纹冠']]);
  await game.tap('btnDecline');
  await game.gm('give', WHITE_CROWN, 1);
  expect(game.isOpen(PROMPT)).toBe(false);
});

test('the countdown of an offer goes on during the battle that closes it, and leaves time to decline', async () => {
  const game = await play('new', { inStory: true });
  await game.gm('give', BLUE_CROWN, 1);
  const offeredAt = clock.now;
  await until(game, () => !game.isOpen(PROMPT));
  expect(wornId(EquipPart.Helmet)).toBeUndefined();
  await until(game, () => game.isOpen(PROMPT));
  expect(game.read('btnAccept')).toEqual(['穿戴(2)']);
  await until(game, () => wornId(EquipPart.Helmet) === BLUE_CROWN);
  // Counted from the first offer, battle included.
  expect(clock.now - offeredAt).toBeLessThan(16_000);
});

test('an offer of a piece that was smelted meanwhile closes without a request', async () => {
  const game = await play('new');
  await game.gm('give', WHITE_CROWN, 1);
  ServiceCenter.equipService.equipDecompose(ServiceCenter.equipService.getEquipAllUids());
  await game.settle();
  await game.tap('btnAccept');
  expect([game.isOpen(PROMPT), game.sent(msgSeat.CSSeatPutOnEquip)]).toEqual([false, []]);
});

test('single pieces are smelted at once, and what is on the fire is not ticked for the next', async () => {
  const game = await play('new');
  await stock(game, WHITE_CROWN, BLUE_CROWN, LEVEL_50_CROWN);
  const { equipService } = ServiceCenter;
  const all = equipService.getEquipAllUids();
  // None of the three calls waits for the one before. The last names all three pieces while two
  // are already being smelted, so it is refused as a whole and the third piece survives.
  const fires = [[all[0]], [all[1]], all].map(uids => equipService.equipDecompose(uids));
  expect([(await Promise.all(fires)).map(Boolean), equipService.getEquipAllUids(), game.tips()]).toEqual([
    [true, true, false],
    [all[2]],
    [],
  ]);
});

test('a bare slot is filled from the list, changed from its card and emptied again, each by its score', async () => {
  const game = await play('new');
  await stock(game, WHITE_CROWN, BLUE_CROWN, LEVEL_50_CROWN);
  const bare = power();
  await game.open(General.GeneralView);
  await game.pass(1000);
  expect(slotsWith(game, 'imageAdd')).toEqual([0]);
  await game.tap('slots#0');
  const [blue, white] = [0, 1].map(row => Number(game.read(`labelScore#${row}`)[0]));
  expect([blue > white, game.find('labelScore#2')]).toEqual([true, undefined]);
  // The weaker crown is chosen on purpose, so that the slot has something better to point out
  // afterwards.
  await game.tap('button#1');
  await game.pass(1000);
  expect([power(), game.read('fontPower')]).toEqual([bare + white, [String(bare + white)]]);
  expect([
    slotsWith(game, 'imageAdd'),
    slotsWith(game, 'imageBetter'),
    slotsWith(game, 'effectChange'),
  ]).toEqual([[], [0], []]);

  await game.tap('slots#0');
  await game.pass(1000);
  expect(game.find('btnChange/imageRed')).toBeDefined();
  await game.tap('btnChange');
  expect([game.isOpen(Common.CommonEquipInfoView), game.read('labelScore#0')]).toEqual([
    false,
    [String(white)],
  ]);
  // Row 0 is now the worn white crown, which has no such button. The first button therefore
  // belongs to the blue one, although the first score doesn't.
  await game.tap('button#0');
  expect(power()).toBe(bare + blue);
  await game.tap('slots#0');
  await game.tap('btnTakeOff');
  expect([power(), game.read('slots#0')]).toEqual([bare, []]);
});

test('one key dresses the chosen seat, and only the slots that changed flash', async () => {
  const game = await play('lv30');
  await game.open(General.GeneralView);
  expect(game.find('btnUpgrade')).toBeUndefined();
  ServiceCenter.battleListService.seatTakeOffEquip(0, EquipPart.Ring);
  await game.settle();
  await game.tap('btnOneKey');
  expect(slotsWith(game, 'effectChange')).toEqual([EquipPart.Ring - 1]);
  await game.tap('heads#1');
  // The ring's flash must not carry over to another seat. Every slot of this one changes with the
  // next press, so all eight flash then.
  expect([slotsWith(game, 'effectChange'), game.read('slots#1')]).toEqual([[], ['+10', '5', '30级']]);
  await game.tap('btnOneKey');
  expect([slotsWith(game, 'effectChange'), wornId(EquipPart.Weapon, 1)]).toEqual([SLOTS, 140402030]);
  expect(game.find('btnUpgrade')).toBeDefined();
});

test.each([
  [89, true],
  [88, false],
  [199, true],
  [259, false],
])('with experience to spare at level %i, the rebirth button shows: %s', async (level, shows) => {
  const game = await play('new');
  await game.gm('level', level);
  // Pinned to 0, which still counts as enough, so that the level alone decides: 88 hides the
  // button and 89 shows it.
  vi.spyOn(ServiceCenter.playerService, 'surplusExp', 'get').mockReturnValue(0);
  await game.open(General.GeneralView);
  expect([Boolean(game.find('btnRebirth')), game.triggers.includes('trigger_zhuanshen_btn_show')]).toEqual([
    shows,
    shows,
  ]);
});

test('an arrow of the row has a dot while a lit one lies beyond it', async () => {
  const game = await play('rich');
  // Those of the first way and of the last but one.
  for (const dot of [100206, 100211]) ServiceCenter.redBallService.registerRedBallFunc(dot, () => true);
  await game.open(General.GeneralView);
  const arrows = async () => {
    await game.pass(600);
    return ['imageRedLeft', 'imageRedRight'].map(name => Boolean(game.find(name)));
  };
  // At first the later dot lies beyond the right end. One press brings it into view and moves the
  // first way out on the left, so the two answers swap.
  expect(await arrows()).toEqual([false, true]);
  await game.tap('btnRight');
  expect(await arrows()).toEqual([true, false]);
});

test('the card tells what levels and jewels add, and leaves out the blocks that have nothing', async () => {
  const game = await play('new');
  await game.gm('give', BLUE_SWORD, 1);
  await game.tap('btnAccept');
  const part = EquipPart.Weapon;
  // Written straight into the part's record, since growth belongs to the seat's part and not to
  // the piece. Nothing is set for refining, and its block must be missing.
  Object.assign(seat(0).getEquipPartInfo(part), { equipStre: 7, equipForge: 3, jewelDict: { 2: 150002001 } });
  await game.open(Common.CommonEquipInfoView, {
    type: MaterialType.Equip,
    uid: seat(0).getEquip(part),
    part,
    seatId: 0,
  });
  expect(game.read('blockBase')).toEqual(['基础属性', '攻击:134', '(强化211)', '防御:17', '(强化27)']);
  expect(game.read('blockForge')).toEqual(['锻造属性', '攻击:108', '防御:14']);
  expect(game.read('blockJewels')).toEqual([
    '宝石属性',
    '攻击宝石',
    '达到VIP10开启',
    '1级攻击宝石',
    '攻击+50',
  ]);
  expect([game.find('blockRefine'), game.find('blockWash')]).toEqual([undefined, undefined]);
});

test('card and list serve the pets too; the list of a seat leaves out what other seats wear', async () => {
  const game = await play('rich');
  const pets = { type: MaterialType.PetEquip, part: PetEquipPart.Weapon };
  const worn = () => ServiceCenter.petEquipService.getEquipPart(pets.part)!.petequipUid;
  const first = worn();
  await game.open(Common.CommonEquipInfoView, { ...pets, uid: first });
  await game.tap('btnChange');
  // One row is marked as worn and one can be put on, so the only `button` is that of the spare
  // piece.
  expect(game.read('list').filter(text => text.endsWith('装备'))).toEqual(['已装备', '装备']);
  await game.tap('button');
  expect(worn()).not.toBe(first);
  await game.open(Common.CommonEquipInfoView, { ...pets, uid: worn() });
  await game.tap('btnTakeOff');
  // For pets a bare part holds uid 0, not undefined.
  expect(worn()).toBe(0);

  await game.open(Pet.PetEquipChangeView, { type: MaterialType.Equip, part: EquipPart.Ring, seatId: 2 });
  expect(game.read('list').filter(text => text.endsWith('装备'))).toEqual(['已装备', '装备', '装备']);
});

test('the list of spare pieces shows any level, stays on a refusal and closes on a change', async () => {
  const game = await play('new');
  await stock(game, LEVEL_50_CROWN, WHITE_CROWN);
  await game.open(General.GeneralEquipChange, { listindex: 0, part: EquipPart.Helmet });
  await game.tap('button#0');
  // The crown for level 50 is listed although it can't be worn yet. Pressing it only brings the
  // tip that the level is too low, and the window stays for another choice.
  expect([game.isOpen(General.GeneralEquipChange), game.tips()]).toEqual([true, ['等级不足']]);
  await game.tap('button#1');
  expect([game.isOpen(General.GeneralEquipChange), wornId(EquipPart.Helmet)]).toEqual([false, WHITE_CROWN]);
});
