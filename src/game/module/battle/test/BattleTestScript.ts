/*
 * Requests a test battle as soon as it is enabled, hands it to the battle scene, and closes itself
 * when that scene reports a result or the request fails.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { msgTestbattle } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { BattleEntryBase } from '../BattleEntryBase';

/** For developers: asks the server for its test battle and plays it. */
export class BattleTestScript extends BattleEntryBase {
  override onEnable(): void {
    NetManager.asyncRequest(msgTestbattle.CSTestbattle, {}).then(
      ({ data: { battle } }) => {
        // The answer can arrive after this script was destroyed, and then no scene may open.
        if (this.destroyed) return;
        this.openScene(LocationIds.Battle.BattleMain, {
          battle,
          endHandler: result => {
            console.log('战斗结果:', result);
            this.close();
          },
        });
      },
      () => this.destroyed || this.close(),
    );
  }
}
