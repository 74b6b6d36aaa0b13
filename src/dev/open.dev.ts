/**
 * Once the game stands, `&map=12001` in the address enters that map and `&open=500012` opens that window;
 * `&sample=long` picks its sample, whose GM commands run first.
 */
import { byName } from '@/core/byName';
import { LocationType } from '@/core/const/views';
import { loader } from '@/engine';
import { page } from '@/framework/adapter/platform/page';
import { GameLayerScript } from '@/game/module/GameLayerScript';
import { goToMap } from '@/game/module/map/goToMap';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { ServiceCenter } from '@/services/ServiceCenter';
import { byState, prepareState, samplesOf } from './samples';
import { until } from './until';
import { windowIsMeant } from './windowIsMeant';

const isQuiet = () => !LocationUtil.shared.busy && !loader.busy;

/** The control bar is the last of the main screen's views to load. */
const mainScreenStands = () => !byName('GameMainScript') || mainScreen()?.controlBar !== undefined;

const allRows = () =>
  [...ServiceCenter.cfgService.funcContainer.locationMap.values()].map(row => row.cfgData);

async function sampleOf(id: number, name?: string | null) {
  const samples = await samplesOf(id);
  const sample = name ? samples.find(each => each.name === name) : samples[0];
  if (sample) return sample;
  throw new Error(`Window ${id} has no sample "${name}", only ${samples.map(each => each.name).join(', ')}`);
}

/** The windows and their samples, for the browser's console and for `npm run shot`: the page global `windows`. */
const opener = {
  samplesOf,
  byState,
  prepareState,
  goToMap,
  mapIds: (): number[] =>
    [...ServiceCenter.cfgService.battleContainer.mapMap.values()].map(row => row.cfgData.id),

  /** The ids of those with this word in their path. */
  meantBy: (word: string): number[] => allRows().flatMap(row => (windowIsMeant(word, row) ? row.id : [])),

  async open(id: number, sampleName?: string | null): Promise<void> {
    const sample = await sampleOf(id, sampleName);
    LocationUtil.shared.showLocationView(id, await sample.args());
    await until(isQuiet);
  },

  /** Whether nothing is on its way to the screen. */
  isQuiet,

  /** Closes all that lies over the map and its screen. */
  closeAll(): void {
    const stays = (id: number) => {
      const type = allRows().find(row => row.id === id)?.type;
      return type === LocationType.Map || type === LocationType.MapUI;
    };
    for (const id of LocationUtil.shared.openIds.toReversed()) {
      if (!stays(id)) LocationUtil.shared.removeLocationView(id);
    }
  },
};

declare global {
  /** The game scene stands, and the window that the address names is shown or has refused. */
  var addressOpened: boolean;
  var windows: typeof opener;
}

globalThis.windows = opener;

async function followAddress(): Promise<void> {
  const query = new URLSearchParams(page.query());
  await until(() => GameLayerScript.shared !== undefined && mainScreenStands() && isQuiet());
  if (query.has('map')) goToMap(Number(query.get('map')));
  if (query.has('open'))
    await openPrepared(Number(query.get('open')), query.get('sample')).catch(console.error);
  await until(isQuiet);
  globalThis.addressOpened = true;
}

async function openPrepared(id: number, sampleName: string | null): Promise<void> {
  await prepareState(await sampleOf(id, sampleName));
  await opener.open(id, sampleName);
}

void followAddress();
