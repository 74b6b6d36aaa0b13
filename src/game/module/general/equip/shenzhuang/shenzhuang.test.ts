/*
 * Plays the god-equipment windows with known amounts of fragments and checks prices, power and
 * limits against the resulting state. `enter` prepares a new account with a level and some
 * fragments. The tests then tap through the window, or send requests directly where a refusal by
 * the world is wanted. Together they follow a piece from its making through lifting and
 * replacement to its breaking up.
 */
import { type Play, play, power } from '@test/support/play';
import { expect, test } from 'vitest';
import { EquipPart, MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { msgEquip, msgSeat } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';

const { GeneralShenZhuangView, GeneralSZDecompose } = LocationIds.General;
const FRAGMENTS = { t: MaterialType.Props, id: 120000004 };

/**
 * The wear level is added to the base of the id, so level 90 gives 140602090.
 */
const godSword = (wearLv: number) => 140602000 + wearLv;
const worn = () => ServiceCenter.equipService.getWornGodEquip(0, EquipPart.Weapon);
/**
 * The label puts a full-width colon between the word and the number, so the split must use that
 * very character.
 */
const powerOn = (game: Play, piece: string) => Number(game.read(`${piece}/labelPower`)[0].split('：')[1]);

async function enter(level: number, fragments: number) {
  const game = await play('new');
  await game.gm('level', level);
  if (fragments) await game.gm('give', FRAGMENTS.id, fragments);
  return game;
}

test('a piece is made and lifted as far as the fragments reach, each time for the price and power shown', async () => {
  const game = await enter(95, 0);
  await game.open(GeneralShenZhuangView);
  // With no fragments the tap opens the shortage window, and the guide trigger must have gone out
  // all the same.
  await game.tap('btnStep');
  expect([game.isOpen(LocationIds.Common.PropLackView), game.triggers]).toEqual([
    true,
    expect.arrayContaining(['trigger_shenzhuang_activite_click']),
  ]);
  await game.tap('btnClose');

  await game.gm('give', FRAGMENTS.id, 10);
  expect([game.read('boxStep'), Boolean(game.find('imageStepRed'))]).toEqual([['10', '/10', '激活'], true]);
  // A double tap must ask once: the 10 fragments are spent and the sword stands at level 30.
  await game.doubleTap('btnStep');
  await game.pass(1000);
  expect([worn()?.materialId, game.owned(FRAGMENTS), game.read('cells#1')]).toEqual([
    godSword(30),
    0,
    ['30级'],
  ]);
  // The new piece is worn from the start, so the window that offers to put things on must stay
  // shut.
  expect(game.isOpen(LocationIds.Equip.EquipQuickPutOnView)).toBe(false);

  await game.gm('give', FRAGMENTS.id, 300);
  const [{ uid, wash }, before, promised] = [
    worn()!,
    power(),
    powerOn(game, 'pieceNext') - powerOn(game, 'pieceNow'),
  ];
  expect(game.read('labelGain')).toEqual([`战力 +${promised}`]);
  // The offer goes straight from level 30 to level 90 for 215, and does not stop at the levels
  // between.
  expect(game.read('boxStep')).toEqual(['300', '/215', '合成']);
  await game.tap('btnStep');
  // Lifting keeps the copy: uid and washed lines stay, while the material id moves on.
  expect(worn()).toMatchObject({ uid, wash, materialId: godSword(90) });
  // 300 - 215 leaves 85, and with those no further step is marked.
  expect([game.owned(FRAGMENTS), power() - before, Boolean(game.find('imageStepRed'))]).toEqual([
    85,
    promised,
    false,
  ]);
});

test('a piece made in place of a washed one changes power by what was shown, and always has the same lines', async () => {
  const game = await play('lv30');
  const { battleListService, equipService } = ServiceCenter;
  const necklace = () => equipService.getWornGodEquip(0, EquipPart.Necklace)!;
  const make = async () => {
    // The label reads like `战力 +120`. The part after the space keeps its sign, and `Number`
    // accepts a leading plus as well as a minus.
    const [before, promised] = [power(), Number(game.read('labelGain')[0].split(' ')[1])];
    await game.tap('btnStep');
    expect(power() - before).toBe(promised);
    return necklace();
  };
  await game.gm('perfect', 0);
  await game.gm('give', FRAGMENTS.id, 20);
  await game.open(GeneralShenZhuangView);
  await game.tap(`cells#${EquipPart.Necklace - 1}`);
  const first = await make();

  // With the necklace off the part is bare again, so the next tap makes a new piece and does not
  // lift the first.
  battleListService.seatTakeOffEquip(0, EquipPart.Necklace);
  await game.settle();
  await game.tap(`cells#${EquipPart.Necklace - 1}`);
  const second = await make();
  // A new uid proves that this is another copy; the equal `wash` proves that the lines of a made
  // piece do not vary.
  expect([second.uid === first.uid, second.wash]).toEqual([false, first.wash]);
});

test('the last piece of a chain offers nothing, and broken up it gives all its fragments back', async () => {
  // 4675 is the full price of the level 185 sword, so a single tap reaches the end of the chain.
  const game = await enter(185, 4675);
  await game.open(GeneralShenZhuangView);
  await game.tap('btnStep');
  // `find` gives undefined for what is not shown: there is no button and no next piece, and no
  // spare mark because the only sword is worn.
  expect([
    worn()?.materialId,
    game.find('btnStep'),
    game.find('pieceNext'),
    game.find('imageSpareRed'),
  ]).toEqual([godSword(185), undefined, undefined, undefined]);
  await expect(
    NetManager.asyncRequest(msgEquip.CSEquipUpgrade, { equipUid: worn()!.uid }),
  ).rejects.toMatchObject({ rs: ResultCode.AtTheLimit });

  ServiceCenter.battleListService.seatTakeOffEquip(0, EquipPart.Weapon);
  await game.settle();
  expect([0, 1].map(seat => ServiceCenter.equipService.checkShenZhuang(seat))).toEqual([true, false]);
  await game.open(GeneralSZDecompose);
  expect(game.read('list')).toEqual(['鸿蒙神剑', '185级', '分解获得：', '4675', '分解']);
  // Tapped twice but broken up once: the 4675 fragments come back a single time and the list is
  // empty.
  await game.doubleTap('button');
  expect([game.owned(FRAGMENTS), game.read('list')]).toEqual([4675, ['没有可分解装备哦']]);
  expect(game.tips()).toContain('分解成功，获得红装碎片×4675');
});

test('below level 30 nothing is asked for, and the world makes only god pieces that may be worn', async () => {
  // 500 fragments are more than the sword's price of 10, so the refusals below come from the rules
  // and not from a shortage.
  const game = await enter(29, 500);
  const make = (equipId: number) =>
    NetManager.asyncRequest(msgSeat.CSSeatEquipCompose, { seatId: 0, equipId });
  const refused = (asking: Promise<unknown>, rs: ResultCode) => expect(asking).rejects.toMatchObject({ rs });
  expect(ServiceCenter.equipService.checkShenZhuang(0)).toBe(false);
  await refused(make(godSword(30)), ResultCode.LevelTooLow);
  await refused(make(godSword(0)), ResultCode.BadRequest);
  await refused(make(140502030), ResultCode.BadRequest);
  await game.gm('level', 30);
  expect(ServiceCenter.equipService.checkShenZhuang(0)).toBe(true);
  const equipUid = (await make(godSword(30))).data.equip!.uid;
  // The weapon part already wears a god piece, so a second one cannot be made for it.
  await refused(make(godSword(30)), ResultCode.ConditionNotMet);
  // At level 30 the next piece of the chain is still out of reach.
  await refused(NetManager.asyncRequest(msgEquip.CSEquipUpgrade, { equipUid }), ResultCode.LevelTooLow);
  await NetManager.asyncRequest(msgSeat.CSSeatTakeOffEquip, { seatId: 0, partsId: EquipPart.Weapon });
  // Once taken off, the same sword is refused for another reason: a piece that nobody wears cannot
  // be lifted.
  await refused(NetManager.asyncRequest(msgEquip.CSEquipUpgrade, { equipUid }), ResultCode.ConditionNotMet);
  // Refused requests cost nothing; one sword for 10 leaves 490 of the 500.
  expect(game.owned(FRAGMENTS)).toBe(490);
});
