import type { WudaohuiContainer } from '@/config/containers/WudaohuiContainer';
import type { WudaohuiPopularDefine } from '@/config/rows/wudaohui';

/** The highest buff level that this popularity reaches; the lowest where it reaches none. */
export function hotBuffOf(tables: WudaohuiContainer, hot: number): WudaohuiPopularDefine {
  const levels = tables.popularMap.values().toSorted((a, b) => a.cfgData.popular - b.cfgData.popular);
  return levels.findLast(({ cfgData }) => cfgData.popular <= hot) ?? levels[0];
}
