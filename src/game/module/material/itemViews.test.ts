/*
 * Drives the item icon, the list and the cost line inside an opened game and compares what is on
 * screen with literal values. Each test builds its view from a prefab through show, feeds it items
 * and reads back texts, positions or opened views. Several tests update the same view more than
 * once, because leftovers of an earlier item are part of what they look for.
 */
import { openGame } from '@test/support/game';
import { describe, expect, test, vi } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { type Class, createView, type Script } from '@/engine';
import { GameLayerScript } from '@/game/module/GameLayerScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { MaterialCostScript } from './MaterialCostScript';
import { MaterialIconSimpleScript } from './MaterialIconSimpleScript';
import { MaterialListScript } from './MaterialListScript';
import { manyRows, sampleItems } from './testing/sampleItems';

const { bracers, coins, fox, helmet, partner, petGear, stones, wingGear } = sampleItems;
const { Attire, Call, Material } = LocationIds;

/**
 * The game has to be open before the view is made, as the view is added to the layer of the shared
 * GameLayerScript.
 */
async function show<T extends Script>(name: string, type: Class<T>) {
  const game = await openGame('rich', { mainScreen: false });
  const view = (await createView(`prefab/material/${name}.prefab`))!;
  GameLayerScript.shared!.addToViewLayer(view);
  return { game, script: view.getComponent(type)! };
}

describe('the item icon', () => {
  const showIcon = () => show('MaterialIconSimple', MaterialIconSimpleScript);

  test('shows of each item what its kind has, and nothing of the item before', async () => {
    const { game, script: icon } = await showIcon();
    // The order matters, because one icon shows them all in turn. The partner's stars, glow and
    // received mark must be gone for the wing gear, and the pet gear's stars and glow for the
    // coins.
    const cases = [
      [
        { ...partner, f: 1 },
        { texts: ['夜无霜', '1'], stars: 3, glow: 'orangetx', received: true },
      ],
      [wingGear, { texts: ['1', '3阶'], stars: 0, glow: undefined, received: false }],
      [petGear, { texts: ['1', '185级'], stars: 3, glow: 'redtx', received: false }],
      [
        { ...coins, n: 123456 },
        { texts: ['金币', '123456'], stars: 0, glow: undefined, received: false },
      ],
    ] as const;
    for (const [item, expected] of cases) {
      icon.updataView(item);
      // The glow is told by the file name before ".sk" in the clip's url, and is undefined when no
      // clip is set.
      expect({
        texts: game.texts(),
        stars: icon.hboxStars!.nodes.filter(star => star.isShown).length,
        glow: icon.effect!.getMovieClip()?.url.match(/(\w+)\.sk/)?.[1],
        received: icon.receivedMark!.visible,
      }).toEqual(expected);
    }
  });

  test('a tap opens the view of the kind, unless the window wants the tap', async () => {
    const { game, script: icon } = await showIcon();
    // The stub only records the calls, so no view opens over the icon and blocks the next tap.
    const open = vi.spyOn(LocationUtil.shared, 'showLocationView').mockResolvedValue(undefined);
    const weaponSkin = { t: MaterialType.Fashion, id: 220200001, n: 1 };
    for (const item of [stones, helmet, wingGear, fox, partner, weaponSkin]) {
      icon.updataView(item);
      await game.tap(icon.node);
    }
    // The list below is compared whole, so a seventh call from this tap would fail the test.
    icon.isShowMaterialTips = false;
    await game.tap(icon.node);
    expect(open.mock.calls).toEqual([
      [Material.MaterialSimpleInfoView, { material: stones }],
      [Material.MaterialEquipSimpleInfoView, { material: helmet }],
      [Material.MaterialEquipSimpleInfoView, { material: wingGear }],
      [Material.MaterialPetSimpleInfoView, { material: fox }],
      [Call.HandbookHeroInfoView, { heroCid: partner.id }],
      [Attire.AttireSuitInfoView, { type: 0, id: expect.any(Number) }],
    ]);
  });
});

describe('the reward grid', () => {
  // Fixed here so that the expected numbers don't hang on the prefab: each cell takes a step of
  // 100, and n cells measure n * 100 - 10. The options are assigned later and win.
  const CELLS = { cellWidth: 90, cellHeight: 90, hSpacing: 10, vSpacing: 10 };

  async function showGrid([width, height]: readonly number[], options: Partial<MaterialListScript> = {}) {
    const { game, script } = await show('MaterialList', MaterialListScript);
    script.node.setSize(width, height);
    const cells = () =>
      script.containerBox.nodes.flatMap(cell => cell.getComponent(MaterialIconSimpleScript) ?? []);
    return { game, grid: Object.assign(script, CELLS, options), cells };
  }

  // The first case passes no options and relies on the prefab for grid mode. At width 490,
  // ceil((490 - 90) / 100) gives 4 columns, though five cells would measure exactly 490, so the
  // sixth cell lands at 100, 100. The row of three is 290 wide and starts at (600 - 290) / 2 =
  // 155. The long column is 590 high plus 60 of footroom, which leaves 650 - 300 = 350 to scroll.
  test.for([
    [
      'a cell that ends on the edge wraps',
      [490, 300],
      {},
      6,
      { last: [100, 100], content: [0, 0, 390, 190] },
    ],
    [
      'a row is centred',
      [600, 120],
      { isGrid: false, direction: 'horizontal', isCenterY: true },
      3,
      { last: [200, 0], content: [155, 15, 290, 90] },
    ],
    [
      'a long column scrolls',
      [90, 300],
      { isGrid: false, isSlide: true },
      6,
      { last: [0, 500], content: [0, 0, 90, 650], scrolls: 350 },
    ],
    [
      'one that fits does not',
      [90, 600],
      { isGrid: false, isSlide: true },
      6,
      { last: [0, 500], content: [0, 0, 90, 590] },
    ],
  ] as const)('%s', async ([, size, options, count, expected]) => {
    const { grid, cells } = await showGrid(size, options);
    grid.updataMaterials(manyRows.slice(0, count));
    // The second pass must change nothing: cells are reused, and the height is set back to 590
    // before the footroom is added, so it can't grow to 710.
    grid.updataMaterials(manyRows.slice(0, count));
    const { x, y, width, height } = grid.containerBox;
    const last = cells().at(-1)!.node;
    // A list that never overflowed has no panel, so scrolls is undefined, which toEqual treats
    // like a missing key.
    expect({ last: [last.x, last.y], content: [x, y, width, height], scrolls: grid.panel?.maximum }).toEqual(
      expected,
    );
  });

  test('parts go into the layers without moving, come back for new items, and the cell takes the tap', async () => {
    const { game, grid, cells } = await showGrid([490, 300]);
    const places = () =>
      cells().map(cell => [cell.icon, cell.numLabel!].map(part => part.getGlobalPosition()));
    grid.updataMaterials([coins, stones, bracers]);
    // Taken before any time passes, to be compared with the places once the parts sit in the
    // shared layers.
    const before = places();
    await game.pass(100);
    expect(grid.iconBox.nodes).toHaveLength(3);
    expect(places()).toEqual(before);

    grid.updataMaterials([stones, coins, bracers]);
    // Follows the update above with no time between them, so the parts of three items are taken
    // back before they have settled. Only the last call may show.
    grid.updataMaterials([stones]);
    await game.pass(100);
    expect(game.texts()).toEqual(['洗炼石', '12']);
    // Still three places, since the two spare cells stay in containerBox and are merely hidden.
    expect(places()).toEqual(before);
    await game.tap(cells()[0].node);
    expect(LocationUtil.shared.openIds).toEqual([Material.MaterialSimpleInfoView]);
  });
});

test('the cost line tells owned against needed, and of a currency the price alone', async () => {
  const { script: line } = await show('MaterialCostPrefab', MaterialCostScript);
  // Green marks enough owned, red too little, brown the needed amount or a price that can be paid.
  const [green, red, brown] = ['#4fad70', '#da4949', '#764519'];
  const cats = { t: MaterialType.Resource, id: ResourceId.Act36Loot, n: 2 };
  // Coins show one label, the price, which turns red when 5000 are owned against 200000. Stones
  // show both: 123456 is shortened upwards to 13万, while 99999 keeps its digits. The last item is
  // a Resource too, yet shows both labels.
  const cases = [
    [{ ...coins, n: 200000 }, 5000, [['200000', red]]],
    [
      { ...stones, n: 100000 },
      123456,
      [
        ['13万', green],
        ['/10万', brown],
      ],
    ],
    [
      { ...stones, n: 100000 },
      99999,
      [
        ['99999', red],
        ['/10万', brown],
      ],
    ],
    [{ ...coins, n: 20000 }, 20000, [['20000', brown]]],
    [
      cats,
      2,
      [
        ['2', green],
        ['/2', brown],
      ],
    ],
  ] as const;
  for (const [cost, owned, expected] of cases) {
    // Sets the owned count for this case, whatever the opened game holds.
    vi.spyOn(MaterialUtil, 'getMeterialCount').mockReturnValue(owned);
    line.updateMaterial(cost);
    // Hidden labels are dropped, so an expected list with one entry also proves that the other
    // label is hidden.
    const shown = [line.labHas, line.labNeed].filter(label => label.visible);
    expect(shown.map(label => [label.text, label.color])).toEqual(expected);
  }
  // With this set even coins show both amounts, and here neither is shortened.
  line.withOwned = true;
  vi.spyOn(MaterialUtil, 'getMeterialCount').mockReturnValue(501640);
  line.updateMaterial({ ...coins, n: 505000 });
  expect([line.labHas.text, line.labNeed.text]).toEqual(['501640', '/505000']);
});
