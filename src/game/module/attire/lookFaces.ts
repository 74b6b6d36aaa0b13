/*
 * Gathers what sets weapon looks apart from clothes, so that tabs and list items can be written
 * once against `LookFace`. Each constant ties a kind to its tab, its event, its checks and its
 * requests.
 */
import { AttireTab } from '@/core/const/lineup/attire';
import { AttireServiceEvent } from '@/core/events/lineup/AttireServiceEvent';
import { AttireUtil } from '@/services/attire/AttireUtil';
import type { LookKind } from '@/services/attire/looks';
import { ServiceCenter } from '@/services/ServiceCenter';

/** All in which weapon looks and clothes differ. */
export interface LookFace {
  kind: LookKind;
  tab: AttireTab.Weapon | AttireTab.Fashion;
  showEvent: string;
  isDefault(id?: number): boolean;
  isMax(id: number, level: number): boolean;
  isRed(id: number): boolean;
  /**
   * The tab fires `showEvent` only if this resolves to something truthy.
   */
  activate(id: number): Promise<unknown>;
  /**
   * Without an id the look now worn is taken off.
   */
  show(id?: number): Promise<unknown>;
  upgrade(id: number): Promise<unknown>;
}

/**
 * The `AttireUtil` functions are passed as plain values and so must not depend on `this`. The
 * service is reached through arrows, which look it up at each call and not while the module loads.
 */
export const WEAPONS: LookFace = {
  kind: 'weapon',
  tab: AttireTab.Weapon,
  showEvent: AttireServiceEvent.FashionWeaponShowEvent,
  isDefault: AttireUtil.isDefineWeapon,
  isMax: AttireUtil.weaponIsMax,
  isRed: id => ServiceCenter.attireService.checkWeaponActivateAndUpgradeRed(id),
  activate: id => ServiceCenter.attireService.fashionWeaponActive(id),
  show: id => ServiceCenter.attireService.fashionWeaponShow(id),
  upgrade: id => ServiceCenter.attireService.fashionWeaponUpgarde(id),
};

export const CLOTHES: LookFace = {
  kind: 'clothes',
  tab: AttireTab.Fashion,
  showEvent: AttireServiceEvent.FashionArmourShowEvent,
  isDefault: AttireUtil.isDefineCloths,
  isMax: AttireUtil.clothsIsMax,
  isRed: id => ServiceCenter.attireService.checkFashionActivateAndUpgradeRed(id),
  activate: id => ServiceCenter.attireService.fashionArmourActive(id),
  show: id => ServiceCenter.attireService.fashionArmourShow(id),
  upgrade: id => ServiceCenter.attireService.fashionArmourUpgarde(id),
};
