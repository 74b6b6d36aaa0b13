/** `?as=rich` in the address logs a prepared account of the local world in: "new", "lv30" or "rich". Once a page. */
import { ViewUrl } from '@/core/const/ResPath';
import { UrlUtil } from '@/core/util/UrlUtil';
import { GameManager } from '@/game/GameManager';
import { LoginLogic } from '@/services/login/LoginLogic';
import { until } from './until';

/** What the prepared accounts answer to while the world listens on this machine only. */
const PREPARED_PASSWORD = 'vantreth';

async function signIn(account: string): Promise<void> {
  const game = GameManager.getInstance();
  await until(() => game.startScrit?.currentViewUrl === ViewUrl.LoginView);
  await GameManager.start(account, { password: PREPARED_PASSWORD });

  const [role] = LoginLogic.getInstance().userInfo.getRoles();
  if (!role) return;
  game.startScrit?.enterLoadingView();
  await game.startScrit?.selectServer(role.sid);
}

const { as: account } = UrlUtil.getURLSearchParam();
if (account) void signIn(account);
