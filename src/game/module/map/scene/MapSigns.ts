import type { Point } from '@/core/util/MathUtil';
import type { Template } from '@/engine';
import type { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { MapUIBase } from '../MapUIBase';

/** What tells the player where the role is going: the marker on the ground and the way-finding sign. */
export class MapSigns {
  constructor(
    private readonly marker: MovieClipScript,
    private readonly findPathPrefab: Template,
  ) {}

  showClickEffect(point: Point, loop = true): void {
    this.marker.node.visible = true;
    this.marker.node.position.copyFrom(point);
    this.marker.setLoop(loop);
    if (!loop) this.marker.setPlayCompleteHandler(() => this.hideClickEffect());
  }

  hideClickEffect(): void {
    this.marker.node.visible = false;
  }

  showFindPath(): void {
    MapUIBase.current?.showFindPath(this.findPathPrefab);
  }

  hideFindPath(): void {
    MapUIBase.current?.hideFindPath();
  }
}
