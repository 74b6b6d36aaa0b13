import { Tips } from '@/core/Tips';
import { untilGone } from '@/engine';
import { GameLayerScript } from '../module/GameLayerScript';

/** Tells the player something once he is back from his windows: under an open one he would miss it. */
export async function tellOnReturn(text: string): Promise<void> {
  const screen = GameLayerScript.shared!;
  while (screen.window) await screen.whileEnabled(untilGone(screen.window));
  Tips.shared.showTips(text);
}
