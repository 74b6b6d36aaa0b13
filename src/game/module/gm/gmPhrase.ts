import { LocationIds } from '@/core/const/LocationIds';
import { EnvManager } from '@/core/EnvManager';
import { LocationUtil } from '@/game/view/LocationUtil';

declare module '@/core/EnvManager' {
  interface Settings {
    /** Sent as a chat line, it opens the GM console. It grants nothing: the server checks the account's right. */
    gmPhrase: string;
  }
}

const USUAL_PHRASE = '@@@TRELQX';

/** For the chat input: opens the console if a text is exactly the phrase, and says whether it was. */
export function opensGmConsole(text: string): boolean {
  if (text !== (EnvManager.getInstance().get('gmPhrase') || USUAL_PHRASE)) return false;
  LocationUtil.shared.showLocationView(LocationIds.Gm.GMView);
  return true;
}
