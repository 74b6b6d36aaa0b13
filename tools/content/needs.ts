import { PrefabUrl, SceneUrl, ViewUrl } from '@/core/const/ResPath';
import type { Description } from './steps/descriptions';

/** What stands ready when the account form shows. */
export const LOGIN_VIEWS = [
  SceneUrl.StartScene,
  ViewUrl.LoginView,
  ViewUrl.LoginAlertView,
  PrefabUrl.LoginPrefabUrl,
];

/** The login road and the main screen, as opposed to the windows of the location table. */
export const LASTING_VIEWS = [SceneUrl, ViewUrl, PrefabUrl].flatMap(Object.values);

/** Those descriptions, with every prefab and picture that is loaded with them. */
export function neededBy(urls: string[], descriptions: Description[]): Set<string> {
  const needed = new Set(urls);
  for (const url of needed) {
    for (const path of descriptions.find(each => each.url === url)?.view.requires ?? []) needed.add(path);
  }
  return needed;
}
