import type { ViewUrl } from '@/core/const/ResPath';
import { LaunchManager } from '@/core/LaunchManager';
import { LoadError } from '@/core/LoadError';
import type { Class, Script } from '@/engine';

/** Builds one of the views that last as long as the main screen. Fails with a `LoadError` when a second try does. */
export async function loadFixedView<T extends Script>(url: ViewUrl, type: Class<T>): Promise<T> {
  const launch = LaunchManager.instance;
  const view = await launch.loadView(url).catch(() => launch.loadView(url));
  // A restart has emptied its cache meanwhile, so nobody else would destroy the view.
  if (launch !== LaunchManager.instance) view.destroy();
  const script = view.getComponent(type);
  if (!script || view.destroyed) throw new LoadError(url);
  return script;
}
