import { PoolSign } from '@/core/const/PoolSign';
import { GamePool } from '@/core/GamePool';
import { NodeRecoverUtil } from '@/core/util/NodeRecoverUtil';
import { Image, type Node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';

const ROW_LENGTH = 4;

/** The signs of a fighter's buffs, in two rows. A sign stays for as long as any buff shows it. */
export class BuffIcons {
  /** The rows of cfgBuffIcon that each live buff shows, by its uid. */
  readonly #buffs = new Map<number, readonly number[]>();
  readonly #icons = new Map<number, Image>();

  constructor(
    private readonly bottomRow: Node,
    private readonly topRow: Node,
  ) {}

  add(buffUid: number, buffIds: readonly number[]): void {
    this.#buffs.set(buffUid, buffIds);
    for (const id of buffIds) {
      const skin = ServiceCenter.cfgService.battleContainer.getBuffDefine(id)?.iconPath;
      if (!skin || this.#icons.has(id)) continue;
      const icon = GamePool.shared.getItemByClass(PoolSign.BattleBuffIcon, Image);
      icon.skin = skin;
      const row = this.bottomRow.children.length < ROW_LENGTH ? this.bottomRow : this.topRow;
      this.#icons.set(id, row.addChild(icon));
    }
  }

  remove(buffUid: number): void {
    this.#buffs.delete(buffUid);
    this.#dropUnused();
  }

  clear(): void {
    this.#buffs.clear();
    this.#dropUnused();
  }

  #dropUnused(): void {
    const shown = new Set([...this.#buffs.values()].flat());
    for (const [id, icon] of this.#icons) {
      if (shown.has(id)) continue;
      this.#icons.delete(id);
      GamePool.shared.recover(PoolSign.BattleBuffIcon, NodeRecoverUtil.recoverNode(icon));
    }
  }
}
