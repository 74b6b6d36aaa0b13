import { BASE_KEYS, type Properties, type PropertyKey, propertyText } from '@/config/rows/properties';
import { nodes, Script } from '@/engine';
import { type PropertyLine, PropertyLineScript } from './PropertyLineScript';

/** Properties as they are and as the next step makes them. */
export class PropertyRowsScript extends Script {
  lines = nodes(PropertyLineScript);

  /** Without `next` they are at their top. */
  show(now: Properties, next?: Properties, keys: readonly PropertyKey[] = BASE_KEYS): void {
    this.showLines(keys.map(key => ({ key, now: now[key] ?? 0, next: next && (next[key] ?? 0) })));
  }

  /** What something adds, such as "+475". */
  showGains(gains: Properties, keys: readonly string[] = Object.keys(gains)): void {
    const values: Partial<Record<string, number>> = gains;
    this.showLines(keys.map(key => ({ key, now: `+${propertyText(key, values[key])}` })));
  }

  /** Makes a sheet of one column as high as so many lines. */
  fitLines(count: number): void {
    const { y: margin, height } = this.lines[0].node;
    this.node.height = 2 * margin + count * height;
  }

  /** For rates and other values that come as words. */
  showLines(lines: readonly PropertyLine[]): void {
    this.lines.forEach((line, index) => {
      line.node.visible = index < lines.length;
      if (line.node.visible) line.show(lines[index]);
    });
  }
}
