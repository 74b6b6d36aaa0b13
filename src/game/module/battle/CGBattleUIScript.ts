import { LocationIds } from '@/core/const/LocationIds';
import { msgBattle } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { BattleEntryBase } from './BattleEntryBase';

export interface CGBattleArgs {
  endHandler?: (script: CGBattleUIScript) => void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Battle.CGBattleUIView]: CGBattleArgs;
  }
}

/** The opening story's battle for the player's lead, from the configuration. */
export async function readOpeningBattle(): Promise<msgBattle.Battle | undefined> {
  const { zipFileService, playerService } = ServiceCenter;
  const [record] = await zipFileService.read([`CGBattle${playerService.userInfo.leadid}.json`]);
  return record ? msgBattle.Battle.create(record) : undefined;
}

/** Plays the opening story's battle. */
export class CGBattleUIScript extends BattleEntryBase<CGBattleArgs> {
  override onEnable(): void {
    void this.#play();
  }

  /** Without its record the story goes on as if the battle were over. */
  async #play(): Promise<void> {
    const battle = await readOpeningBattle();
    if (this.destroyed) return;
    const endHandler = () => this.args.endHandler?.(this);
    if (battle) this.openScene(LocationIds.Battle.CGBattleMain, { battle, isCG: true, endHandler });
    else endHandler();
  }
}
