import { LoadGroup } from '@/core/const/LoadGroup';
import type { ViewUrl } from '@/core/const/ResPath';
import { type Class, loader, type Node, type Template } from '@/engine';

/** Lays a popup over a login screen and answers with its script; with none if the screen has gone meanwhile. */
export async function openPopup<T>(screen: Node, url: ViewUrl, script: Class<T>): Promise<T | undefined> {
  const template = await loader.load<Template>(url, { group: LoadGroup.Login });
  // A second tap while it was loading must not open it twice.
  if (!template || screen.destroyed || screen.nodes.some(child => child.getComponent(script)))
    return undefined;
  return screen.addChild(template.create()).getComponent(script);
}
