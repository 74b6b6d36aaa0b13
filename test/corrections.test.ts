/**
 * On a slow line a player corrects what he has entered beside a button and presses that again, or closes the window and
 * begins anew. He gets, and pays for, what he has pressed it for first.
 */
import { expect, test } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { prepareState, samplesOf } from '@/dev/samples';
import type { TextInput } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Play, play } from './support/play';

type Step = string | ((game: Play) => void);

interface Case {
  view: number;
  /** Where it isn't the window's first. */
  sample?: string;
  as?: 'new';
  gm?: string[];
  entry?: Step[];
  correction: Step[];
  button: string;
  counted: { t: MaterialType; id: number };
  change: number;
  /** A text of the window, where it stays. */
  shows?: [label: string, text: string];
}

const { Activity, Attire, Common, General, Main, Package, Pet, Sect, Wudaohui } = LocationIds;

const resource = (id: number) => ({ t: MaterialType.Resource, id });
const props = (id: number) => ({ t: MaterialType.Props, id });

const write =
  (text: string, input = 'input'): Step =>
  game => {
    (game.find(input) as TextInput).text = text;
  };

test.for<[string, Case]>([
  [
    'a role is renamed for nothing, as promised',
    {
      view: Main.UserReNameView,
      gm: [`give ${ResourceId.Diamond} 500`],
      entry: [write('云中鹤')],
      correction: [write('云中龙')],
      button: 'btnOk',
      counted: resource(ResourceId.Diamond),
      change: 0,
    },
  ],
  [
    'a pet is named for one price',
    {
      view: Pet.PetReNameView,
      entry: [write('小黑')],
      correction: [write('小白')],
      button: 'btnOk',
      counted: resource(ResourceId.Gold),
      change: -20,
    },
  ],
  [
    'a sect is founded for one price',
    {
      view: Sect.SectCreateView,
      as: 'new',
      gm: [`give ${ResourceId.Diamond} 500`],
      entry: [write('云中', 'inputName'), write('云', 'inputFlagName')],
      correction: [write('云下', 'inputName'), write('云', 'inputFlagName')],
      button: 'btnCreate',
      counted: resource(ResourceId.Diamond),
      change: -200,
    },
  ],
  [
    'five nets stay five',
    {
      view: Common.ShopBuyView,
      correction: ['addOneImage'],
      button: 'buyButton',
      counted: props(ResourceId.Grap),
      change: 5,
    },
  ],
  [
    'one bargain is bought',
    {
      view: Activity.Act45ShopBuyView,
      correction: ['addOneImage'],
      button: 'buyButton',
      counted: resource(ResourceId.Gold),
      change: -280,
    },
  ],
  [
    'one gift is opened',
    {
      view: Package.PackageGiftShowView,
      correction: ['addOneImage'],
      button: 'btnUse',
      counted: { t: MaterialType.Gift, id: 130100001 },
      change: -1,
      shows: ['labelCount', '4'],
    },
  ],
  [
    'one partner is made',
    {
      view: Package.PackageHeroMergeView,
      entry: Array(9).fill('subOneImage'),
      correction: ['subOneImage'],
      button: 'btnUse',
      counted: props(120500013),
      change: -50,
      shows: ['labelCount', '450'],
    },
  ],
  [
    'one pill is refined',
    {
      view: General.GeneralExpRefiningView,
      gm: [`give ${ResourceId.Exp} 200000000`],
      correction: ['btnMore'],
      button: 'btnOk',
      counted: props(ResourceId.ExpRefine),
      change: 1,
      shows: ['labelCount', '1'],
    },
  ],
  [
    'one flower is given',
    {
      view: Wudaohui.WudaohuiFlowerView,
      correction: ['addOneImage'],
      button: 'btnGive',
      counted: props(ResourceId.Flower),
      change: -1,
    },
  ],
  [
    'one fragment is broken up',
    {
      view: Attire.AttireMainView,
      sample: 'spares',
      entry: ['FashionResolveItem#0'],
      correction: ['FashionResolveItem#0', 'FashionResolveItem#2'],
      button: 'btnResolve',
      counted: { t: MaterialType.Fashion, id: 220100001 },
      change: -1,
      shows: ['labelYield', '0'],
    },
  ],
])(
  '%s',
  async ([, { view, sample, as, gm = [], entry = [], correction, button, counted, change, shows }]) => {
    const samples = await samplesOf(view);
    const state = samples.find(({ name }) => name === sample) ?? samples[0];
    const game = await play(as ?? state.as);
    await prepareState({ gm: [...state.gm, ...gm] });
    await game.settle();
    const args = await state.args();
    const press = async (steps: Step[]) => {
      for (const step of steps) await (typeof step === 'string' ? game.tap(step) : step(game));
      await game.tap(button);
      await game.pass(500);
    };
    await game.open(view, args as never);
    const before = game.owned(counted);
    await game.beforeAnswers(async () => {
      await press(entry);
      await press(correction);
      LocationUtil.shared.removeLocationView(view);
      await game.open(view, args as never);
      await press(correction);
    });
    expect([game.owned(counted) - before, game.isOpen(view) && game.read(shows?.[0] ?? button)]).toEqual([
      change,
      shows ? [shows[1]] : false,
    ]);
  },
);

test.for<[string, number, Step[], () => string[] | number[]]>([
  [
    'flowers for another player',
    Wudaohui.WudaohuiFlowerView,
    ['btnGive'],
    () => ServiceCenter.wudaohuiService.info.qualifying!.enemys.map(({ uid }) => uid),
  ],
  [
    'the name of another pet',
    Pet.PetReNameView,
    [write('小黑'), 'btnOk'],
    () => ServiceCenter.petService.getUserPetList(),
  ],
])('an answer leaves the window open in which %s is to be chosen', async ([, view, steps, uids]) => {
  const game = await play();
  await prepareState((await samplesOf(view))[0]);
  await game.settle();
  const [uid, other] = uids();
  await game.open(view, { uid } as never);
  await game.beforeAnswers(async () => {
    for (const step of steps) await (typeof step === 'string' ? game.tap(step) : step(game));
    LocationUtil.shared.removeLocationView(view);
    await game.open(view, { uid: other } as never);
  });
  expect(game.isOpen(view)).toBe(true);
});
