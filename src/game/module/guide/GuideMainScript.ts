import { LayerType } from '@/core/const/views';
import { Node, node, Script } from '@/engine';
import { GameLayerScript } from '../GameLayerScript';

/** The overlay on which guide steps are drawn. */
export class GuideMainScript extends Script {
  boxMain = node(Node);

  getMainNode(): Node {
    return this.boxMain;
  }

  showGuideView(): void {
    showMapGuide(true);
  }

  /** For battles, which cover what the guide points at on the map and the main UI. */
  hideGuideView(): void {
    showMapGuide(false);
  }
}

function showMapGuide(shown: boolean): void {
  const layer = GameLayerScript.shared?.getLayer(LayerType.Guide0);
  if (layer) layer.visible = shown;
}
