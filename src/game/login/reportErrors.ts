/*
 * Switches the page from showing uncaught errors to sending them to the gate as one line of text.
 * The settings must have been parsed before, since they decide whether a handler is set at all.
 */
import { WindowKey } from '@/core/const/views';
import { EnvManager } from '@/core/EnvManager';
import { stage } from '@/engine';
import { device } from '@/framework/adapter/platform/device';
import { type PageError, page } from '@/framework/adapter/platform/page';
import { gate } from '@/services/login/gate';
import { LoginLogic } from '@/services/login/LoginLogic';

/** From here on uncaught errors aren't shown. A published page, or one in debug mode, reports them to the gate. */
export function reportErrors(): void {
  const { debug, publishDate } = EnvManager.getInstance();
  stage.statistics = debug && !device.isMobile();
  stage.errorAlert = false;
  page.onError(debug || publishDate ? postError : undefined);
}

function postError({ message, source, line, column, error }: PageError): void {
  // Without an error object there is no stack to send.
  if (!error) return;
  // Read at the time of the error, so a report names whoever is logged in then.
  const { nick, uid } = LoginLogic.getInstance().userInfo;
  const place = `${page.global(WindowKey.LastLocId)}---${page.global(WindowKey.LastScriptName)}`;
  const what = [message, source, line, column, error.stack].join('<-->');
  gate.clientLog(`玩家名字：${nick}<-->uid:${uid}<-->locId->${place}  ${what}`);
}
