/**
 * Once the game stands, `&map=10001` in the address enters that map and `&open=500012` opens that window;
 * `&sample=long` picks its sample.
 */
import { byName } from '@/core/byName';
import { loader } from '@/engine';
import { page } from '@/framework/adapter/platform/page';
import { GameLayerScript } from '@/game/module/GameLayerScript';
import { goToMap } from '@/game/module/map/goToMap';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/neighbours';
import { samplesOf } from './samples';
import { until } from './until';

declare global {
  /** The game scene stands, and the window that the address names is shown or has refused. */
  var addressOpened: boolean;
}

const isQuiet = () => !LocationUtil.shared.busy && !loader.busy;

/** The control bar is the last of the main screen's views to load. */
const mainScreenStands = () => !byName('GameMainScript') || mainScreen()?.controlBar !== undefined;

async function open(id: number, sampleName: string | null): Promise<void> {
  const samples = samplesOf(id);
  const names = Object.keys(samples);
  const sample = samples[sampleName ?? names[0]];
  if (sample) LocationUtil.shared.showLocationView(id, await sample());
  else console.error(`Window ${id} has no sample "${sampleName}", only ${names.join(', ')}`);
}

async function followAddress(): Promise<void> {
  const query = new URLSearchParams(page.query());
  await until(() => GameLayerScript.shared !== undefined && mainScreenStands() && isQuiet());
  if (query.has('map')) goToMap(Number(query.get('map')));
  if (query.has('open')) await open(Number(query.get('open')), query.get('sample'));
  await until(isQuiet);
  globalThis.addressOpened = true;
}

void followAddress();
