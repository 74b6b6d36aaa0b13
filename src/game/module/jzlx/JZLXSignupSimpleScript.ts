/*
 * Asks the server for the sign-up list before the window opens, then draws it from what the
 * service has kept. Signing up goes through the same drawing method, so the button and the list
 * follow the service's state rather than the tap.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { byPower } from './byPower';
import type { Standing } from './sub/JZLXSignupSimpleItemScript';
import { WarWindowBase } from './WarWindowBase';

/** The servers that have signed up for the Lingxiao hall, and the button that adds the own. */
export class JZLXSignupSimpleScript extends WarWindowBase {
  panelList = node(CustomListScript<Standing>);
  imageSignup = node(Node);
  imageSignupIcon = node(Node);

  protected override async prepare(): Promise<boolean> {
    return (await ServiceCenter.jzlxService.juezhanlingxiaoSignupQuery()) !== undefined;
  }

  override onEnable(): void {
    this.onClick(this.imageSignupIcon, () =>
      LocationUtil.shared.showLocationView(LocationIds.JZLX.JZLXSignupInfoView),
    );
    this.onClick(this.imageSignup, this.#signUp);
    this.#draw();
  }

  #draw(): void {
    const { jzlxService } = ServiceCenter;
    const { isSignup, mainSid } = jzlxService.getJzlxInfo();
    this.imageSignup.grey = this.imageSignup.disabled = isSignup;
    this.panelList.setParam(byPower(jzlxService.getSignupInfo().servers, 'sid', mainSid));
  }

  async #signUp(): Promise<void> {
    const { jzlxService } = ServiceCenter;
    // A falsy answer ends here and leaves the button usable for another try.
    if (!(await this.whileEnabled(jzlxService.juezhanlingxiaoSignup()))) return;
    this.#draw();
    // The first drawing greys the button at once; this second one follows a fresh query, which
    // brings the list up to date.
    if (await this.whileEnabled(jzlxService.juezhanlingxiaoSignupQuery())) this.#draw();
  }
}
