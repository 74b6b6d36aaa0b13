/*
 * Hosts the arena and tournament pages behind tabs. The window first waits for the arena's data,
 * then opens the wanted tab, and each change of tab goes through `#show`, which either refuses it
 * or updates the page.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';
import { ArenaScript } from './ArenaScript';
import { PkTabBaseScript } from './PkTabBaseScript';

export interface ArenaMainArgs {
  tab?: number;
  /** Only samples and tests say so: players are refused the tournament's tab. */
  admitsTournament?: boolean;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Arena.ArenaMainView]: ArenaMainArgs;
  }
}

const [ARENA, TOURNAMENT] = [0, 1];
/**
 * Well above the slot keys, so the close button does not overwrite one of them.
 */
const CLOSE_NODE = 100;

/** The home of a server's duels: the arena and the tournament. */
export class ArenaMainScript extends ViewScriptBase<ArenaMainArgs> {
  tabs = node(TabsScript);
  arena = node(ArenaScript);

  protected override async prepare(): Promise<boolean> {
    // An undefined answer means the query failed, and `prepare` then reports false.
    return (await ServiceCenter.arenaService.arenaQuery()) !== undefined;
  }

  override onEnable(): void {
    this.tabs.open(this.args.tab, tab => this.#show(tab));
  }

  protected override guideNodes() {
    const { btnShop, slots } = this.arena;
    // Key 0 is the shop button and the slots follow from 1 in their order.
    return { ...[btnShop, ...slots.map(slot => slot.node)], [CLOSE_NODE]: this.btnClose };
  }

  #show(tab: number): void {
    // Without the flag the player gets a tip and is put back on the arena tab, and the return
    // keeps the tournament page from being updated.
    if (tab === TOURNAMENT && !this.args.admitsTournament) {
      Tips.shared.showTips(LANG('arena.notOpen'));
      this.tabs.show(ARENA);
      return;
    }
    this.tabs.page(PkTabBaseScript)?.updateView();
  }
}
