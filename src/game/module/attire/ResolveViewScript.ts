/*
 * Lets the player tick spare fragments in two lists and sends the ticked ones off to be turned
 * into essence. `#fill` loads the lists, drops all ticks and keeps a text copy of what it listed,
 * which `updateView` compares to decide on a refill. Taps go through `#tick`, which keeps the
 * counts that `#decompose` sends. Ticks are cleared by a refill, not by the request itself.
 */
import { MaterialType } from '@/core/const/items';
import { AttireServiceEvent } from '@/core/events/lineup/AttireServiceEvent';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, nodes } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { AttireUtil, type SpareFragment } from '@/services/attire/AttireUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { AttireTabBaseScript } from './AttireTabBaseScript';

/** The spare fragments, those of looks at their top level first, and the essence that the ticked ones yield. */
export class ResolveViewScript extends AttireTabBaseScript {
  lists = nodes(CustomListScript<SpareFragment>, 2);
  labelYield = node(Label);
  btnResolve = node(Node);

  /** How many of each fragment are ticked. */
  readonly #ticked = new Map<number, number>();
  /**
   * Undefined until the first fill, so the first `updateView` is sure to fill the lists.
   */
  #listed: string | undefined;

  override onEnable(): void {
    this.onClick(this.btnResolve, this.#decompose);
    this.listen(ServiceCenter.attireService, AttireServiceEvent.BagFashionDecomposeEvent, this.#fill);
  }

  /** The ticks stay, unless another tab has used up or freed fragments meanwhile. */
  updateView(): void {
    // `spares` builds new arrays at each call, so the contents are compared as text and not by
    // identity.
    if (JSON.stringify(spares()) !== this.#listed) this.#fill();
  }

  #fill(): void {
    const rows = spares();
    this.#listed = JSON.stringify(rows);
    // Counts, rows and yield start over together; old counts would name units that the new rows
    // may lack.
    this.#ticked.clear();
    for (const [place, list] of this.lists.entries()) {
      list.setParam(rows[place]);
      // An index already among the selected ones is being unticked, hence the step of -1.
      list.setSelectHandler((index, { id }) =>
        this.#tick(id, list.getSelectedIndexs().includes(index) ? -1 : 1),
      );
    }
    this.labelYield.text = 0;
  }

  #tick(id: number, step: number): void {
    this.#ticked.set(id, (this.#ticked.get(id) ?? 0) + step);
    this.labelYield.text = [...this.#ticked].reduce((sum, [fragment, n]) => sum + n * yieldOf(fragment), 0);
  }

  async #decompose(): Promise<void> {
    if (this.#ticked.size === 0) {
      Tips.shared.showTips(LANG('attire.nothingTicked'));
      return;
    }
    const fragments = [...this.#ticked].map(([id, n]) => ({ t: MaterialType.Fashion, id, n }));
    await ServiceCenter.attireService.bagFashionDecompose(fragments);
  }
}

/**
 * The order matches `lists`: top-level looks at 0, the others at 1.
 */
const spares = () => [true, false].map(AttireUtil.getRecommendFashions);

function yieldOf(fragment: number): number {
  const { recoveryContainer: rows } = ServiceCenter.cfgService;
  // A fragment without a recovery or reward row yields 0.
  const shown = rows.getRewardDefine(rows.getRecoveryDefine(fragment)?.cfgData.reward)?.cfgData.show ?? [];
  return shown.reduce((sum, { n }) => sum + n, 0);
}
