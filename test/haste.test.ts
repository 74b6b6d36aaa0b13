/**
 * An impatient finger on a button under which each answer brings something else to pay with, or the next price, and on one
 * that a calm second tap switches back.
 */
import { expect, test, vi } from 'vitest';
import { ForgeType } from '@/core/const/equipment/forge';
import { JewelComposeFrom } from '@/core/const/equipment/jewel';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { AttireTab } from '@/core/const/lineup/attire';
import { prepareState } from '@/dev/samples';
import { host, Image, Label, type Node, pointer } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import {
  msgEquip,
  msgEscort,
  msgLonggong,
  msgPet,
  msgSeat,
  msgSect,
  msgWudaohui,
} from '@/generated/messages';
import { RIDE_WIRES } from '@/services/mount/rideWires';
import { play } from './support/play';

interface Place {
  as?: 'new' | 'lv30';
  gm?: string[];
  view: number;
  args?: object;
  steps?: string[];
  button: string;
}

interface Case extends Place {
  ask: { command: string };
}

async function arrive({ as, gm = [], view, args, steps = [] }: Omit<Place, 'button'>) {
  const game = await play(as);
  await prepareState({ gm });
  await game.settle();
  await game.open(view, args as never);
  for (const step of steps) await game.tap(step);
  return game;
}

/** The pictures and texts that a node shows. */
const look = (node: Node | undefined): unknown[] =>
  node?.visible
    ? [
        node instanceof Image && node.skin,
        node instanceof Label && node.text,
        ...node.children.map(child => look(child as Node)),
      ]
    : [];

/** By then drawers have opened. */
const MOVES_MS = 1000;
const INGOTS = `give ${ResourceId.Gold} 99999`;
const {
  Activity,
  Arena,
  Attire,
  Call,
  Common,
  Core,
  DailyTask,
  Forge,
  General,
  Market,
  Material,
  Package,
  Pet,
  Sect,
  Spirit,
  Treasure,
} = LocationIds;

const STRENGTHENING: [string, Case][] = [
  [
    'strengthens the parts of a seat once',
    { view: Forge.ForgeMainView, button: 'btnStep', ask: msgSeat.CSSeatEquipStre },
  ],
  [
    'strengthens the equipment of a mount once',
    { view: General.GeneralMountEquipView, button: 'btnStrengthen', ask: RIDE_WIRES.mount.strengthen },
  ],
  [
    'strengthens that of the pets once',
    { view: Pet.PetMainView, steps: ['装备'], button: 'btnStrengthen', ask: msgPet.CSPetequipStre },
  ],
];

test.for<[string, Case]>([
  ...STRENGTHENING,
  [
    'buys jewels for one level',
    {
      as: 'new',
      gm: [INGOTS],
      view: Forge.ForgeJewelUpgradeView,
      args: { jewelId: 150002002, composeType: JewelComposeFrom.PackCompose },
      steps: ['checkAutoBuy'],
      button: 'btnUpgrade',
      ask: msgSeat.CSSeatJewelCompose,
    },
  ],
  [
    'makes one jewel of those in the bag',
    {
      view: Forge.ForgeJewelUpgradeView,
      args: { jewelId: 150002008, composeType: JewelComposeFrom.PackCompose },
      button: 'btnUpgrade',
      ask: msgSeat.CSSeatJewelCompose,
    },
  ],
  [
    'reads one book to a pet',
    {
      gm: ['give 120120001 1', 'give 120121001 1'],
      view: Pet.PetMainView,
      steps: ['技能'],
      button: 'btnStudy',
      ask: msgPet.CSPetSkill,
    },
  ],
  [
    'breaks up one god piece',
    { view: General.GeneralSZDecompose, button: 'button', ask: msgEquip.CSEquipDecompose },
  ],
  [
    'pays for other errands once',
    { view: Sect.SectTaskView, button: 'btnRefresh', ask: msgSect.CSSecttaskRefresh },
  ],
  [
    'pays coins for other blessings once',
    {
      gm: ['treasure 5 3'],
      view: Treasure.TreasureWishSelectView,
      button: 'btnRefresh',
      ask: msgLonggong.CSLonggongZhufuRefresh,
    },
  ],
  [
    'pays coins for other rivals once',
    {
      gm: ['arena 1', 'wudaohui qualifying', 'wudaohui next'],
      view: Arena.ArenaMainView,
      args: { tab: 1, admitsTournament: true },
      button: 'btnRefresh',
      ask: msgWudaohui.CSWudaohuiChangeEnemy,
    },
  ],
  [
    'raises an escort once',
    {
      as: 'lv30',
      gm: ['activity 10401', INGOTS],
      view: Sect.EscortUpgradeView,
      button: 'btnUpgrade',
      ask: msgEscort.CSEscortUpgrade,
    },
  ],
])('%s', async ([, { button, ask, ...place }]) => {
  const game = await arrive(place);
  await game.tapHastily(button);
  expect(game.sent(ask)).toHaveLength(1);
  await game.pass(400);
  await game.tap(button);
  expect([game.sent(ask).length, game.errors]).toEqual([2, []]);
});

test.for(STRENGTHENING)('%s, and again for whoever taps on', async ([, { button, ask, ...place }]) => {
  const game = await arrive(place);
  await game.pass(1000);
  for (let taps = 0; taps < 20; taps++) {
    await game.touch(button);
    await game.pass(250);
  }
  expect([game.sent(ask).length, game.errors]).toEqual([3, []]);
});

test.for<[string, Case & { other: string }]>([
  [
    'pet gets its level',
    { view: Pet.PetMainView, button: 'btnUpgrade', other: 'PetUpgradeItem#1', ask: msgPet.CSPetUpgrade },
  ],
  [
    'pet gets its aptitudes',
    { view: Pet.PetMainView, steps: ['资质'], button: 'btnWash', other: 'btnNext', ask: msgPet.CSPetZizhi },
  ],
  [
    'piece is washed',
    {
      view: Forge.ForgeMainView,
      args: { tab: ForgeType.EquipWash },
      button: 'btnWash',
      other: 'cells#1',
      ask: msgEquip.CSEquipWash,
    },
  ],
])('on a slow line a second %s', async ([, { button, other, ask, ...place }]) => {
  const game = await arrive(place);
  await game.beforeAnswers(async () => {
    for (const target of [button, other, button]) await game.tap(target);
  });
  expect(game.sent(ask)).toHaveLength(2);
});

test.for<[string, Place & { sign?: string }]>([
  [
    'no more questions today',
    { view: Core.AlertNoTipsView, args: { des: '', tipsKey: 'any' }, button: 'boxTick' },
  ],
  ['automatic buying', { view: General.GeneralView, steps: ['坐骑'], button: 'checkAutoBuy' }],
  [
    'a piece to melt',
    { view: Package.PackageMainView, steps: ['熔炼'], button: 'imageTickBox#0', sign: 'cells' },
  ],
  [
    'the lock of a line',
    { view: Forge.ForgeMainView, args: { tab: ForgeType.EquipWash }, button: 'btnLock' },
  ],
  ['the lock of a skill', { view: Pet.PetMainView, steps: ['技能'], button: 'btnLock' }],
  [
    'the best escort',
    { gm: ['activity 10401'], view: Sect.EscortUpgradeView, button: 'btnTop', sign: 'imageTick' },
  ],
  ['a filter', { view: Market.MarketMainView, button: 'btnFilter', sign: 'boxMenu' }],
  [
    'a drawer',
    { view: Call.CallRecommendView, button: 'CallRecommendItem#0/handle', sign: 'CallRecommendItem#0' },
  ],
  ['a title', { view: Attire.AttireMainView, args: { tab: AttireTab.Title }, button: 'btnWear' }],
  ['a spirit', { view: Spirit.SpiritMainView, button: 'btnPutOn' }],
])('two quick taps switch %s', async ([, { button, sign = button, ...place }]) => {
  const game = await arrive(place);
  const shown = async () => {
    await game.pass(MOVES_MS);
    return look(game.find(sign));
  };
  const before = await shown();
  await game.tapHastily(button, 2);
  expect(await shown()).not.toEqual(before);
  await game.tap(button);
  expect(await shown()).toEqual(before);
});

test.for<[string, Place]>([
  [
    'a day of the sign-in',
    {
      as: 'new',
      view: Activity.ActivityFuliCommonListView,
      args: { actEnterId: 70105, actId: 20201 },
      button: 'DailySingInItem#0',
    },
  ],
  [
    'a free gift',
    {
      gm: ['activity 26001 100'],
      view: Activity.ActivityCommonListView,
      args: { actEnterId: 70124, actId: 26001 },
      button: 'btnFree',
    },
  ],
  ['a treasure', { view: General.GeneralFabaoView, button: 'slots#1' }],
  ['a chest of the day', { view: DailyTask.DailyTaskMainView, button: 'chests#0' }],
])('quick taps on %s explain nothing', async ([, { button, ...place }]) => {
  const game = await arrive(place);
  await game.tapHastily(button, 3);
  const explanations = [
    Material.MaterialSimpleInfoView,
    Common.CommonAwardPreview,
    General.FabaoEquipInfoView,
  ];
  expect(explanations.filter(game.isOpen)).toEqual([]);
});

test.for<[string, string[], string[], { command: string }]>([
  ['upgrade each', [], ['PetUpgradeItem#0', '一键升级', 'PetUpgradeItem#1', '一键升级'], msgPet.CSPetUpgrade],
  ['teach each', ['技能'], ['btnStudy', 'btnNext', 'btnStudy'], msgPet.CSPetSkill],
])('two thumbs choose one pet after another and %s', async ([, steps, targets, ask]) => {
  const game = await arrive({
    gm: ['give 120120001 1', 'give 120121001 1'],
    view: Pet.PetMainView,
    steps,
  });
  await game.pass(1000);
  for (const target of targets) {
    await game.touch(target);
    await game.pass(200);
  }
  expect(game.sent(ask)).toHaveLength(2);
});

test.for([
  ['fast', 0],
  ['slow', 8],
] as const)('on a %s device a tick is heard just after the finger has scrolled to it', async ([, busyMs]) => {
  const game = await arrive({ gm: ['give 181511030 60'], view: Package.PackageMainView, steps: ['熔炼'] });
  let now = 0;
  vi.spyOn(host, 'now').mockImplementation(() => (now += busyMs));
  const cells = game.find('cells')!.getComponent(CustomListScript)!;
  const { x, y } = game.find('imageTickBox#28')!.getGlobalPosition();
  await game.touch('imageTickBox#28');
  await game.pass(400);
  pointer.press(x, y);
  for (let moved = 0; moved <= 400; moved += 40) {
    pointer.move(x, y - moved);
    await game.pass(20);
  }
  // Held still, so that the list doesn't roll on.
  await game.pass(200);
  pointer.release(x, y - 400);
  const ticked = cells.getSelectedIndexs();
  pointer.press(x, y);
  pointer.release(x, y);
  expect(cells.getSelectedIndexs()).not.toEqual(ticked);
});
