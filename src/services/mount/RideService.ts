import type { RideUpgrade } from '@/core/events/lineup/MountServiceEvent';
import type { EventName } from '@/core/GameEvent';
import { asks } from '../asks';
import { MaterialUtil } from '../bag/MaterialUtil';
import { ServiceBase } from '../ServiceBase';
import { ServiceCenter } from '../ServiceCenter';
import { type RideKind, RideRules } from './RideRules';
import { type PartsDict, RIDE_WIRES, type RideRecord, type RideStep } from './rideWires';

/** The grade, the skins and the four parts of the mount or the wings. */
export abstract class RideService extends ServiceBase {
  abstract readonly kind: RideKind;
  abstract readonly events: { upgrade: EventName<RideUpgrade>; skinActive: string; skinShow: string };

  readonly #record = this.perLogin(
    (): RideRecord => ({ level: 1, exp: 0, skinIds: [], skinShow: 0, partsDict: {} }),
  );

  override init(): void {
    super.init();
    this.startQuery(this.#wire.query, {}, ({ level, exp, skinIds, skinShow, partsDict }) =>
      Object.assign(this.#record, { level, exp, skinIds, skinShow, partsDict }),
    );
  }

  get rules(): RideRules {
    return new RideRules(this.kind, ServiceCenter.cfgService);
  }

  /** The grade. */
  get level(): number {
    return this.#record.level;
  }

  get exp(): number {
    return this.#record.exp;
  }

  get skinIds(): readonly number[] {
    return this.#record.skinIds;
  }

  /** 0 while none is shown. */
  get skinShow(): number {
    return this.#record.skinShow;
  }

  get partsDict(): Readonly<PartsDict> {
    return this.#record.partsDict;
  }

  /** The row of the present grade. */
  get grade() {
    return this.rules.facts.grade(this.level)!.cfgData;
  }

  get isFull(): boolean {
    return this.exp >= this.grade.max;
  }

  /** For the equipment service, whose replies bring them. */
  updateParts(partsDict: PartsDict): void {
    this.#record.partsDict = partsDict;
  }

  /** With `isBuy` the server buys the feed that is missing. Who shows his grade's own skin goes on to the next grade's. */
  upGrade(isBuy: boolean) {
    const keep = ({ level, exp, skinIds, critRate }: RideStep) => {
      const upgrade = level !== this.level;
      const showedGrade = this.skinShow === this.grade.skin;
      Object.assign(this.#record, { level, exp }, skinIds.length > 0 && { skinIds });
      if (showedGrade && this.skinShow !== this.grade.skin) void this.showSkin(this.grade.skin);
      this.dispatchEvent(this.events.upgrade, { critRate, upgrade });
    };
    return this.ask(this.#wire.upgrade, { isBuy }, keep, [this.kind]);
  }

  get isFeeding(): boolean {
    return asks.awaits([this.kind]);
  }

  activateSkin(skinId: number) {
    return this.ask(this.#wire.skinActive, { skinId }, ({ skinIds }) => {
      this.#record.skinIds = skinIds;
      this.dispatchEvent(this.events.skinActive);
    });
  }

  showSkin(skinId: number) {
    return this.ask(this.#wire.skinShow, { skinId }, ({ skinShow }) => {
      this.#record.skinShow = skinShow;
      this.dispatchEvent(this.events.skinShow);
    });
  }

  /** Shows the grade's own skin once the function is open; a chosen skin is never replaced. */
  autoHuanHua(): void {
    if (!this.skinShow && ServiceCenter.functionOpenService.isOpen(this.rules.facts.funId))
      void this.showSkin(this.grade.skin);
  }

  checkUpgradeRed(): boolean {
    return !this.isFull && MaterialUtil.hasMaterialCount(this.grade.cost);
  }

  checkSkinRed(): boolean {
    return this.rules.skins.some(skin => this.canActivate(skin.cfgData.id));
  }

  canActivate(skinId: number): boolean {
    const cost = this.rules.facts.skin(skinId)?.cfgData.cost;
    return cost !== undefined && !this.skinIds.includes(skinId) && MaterialUtil.hasMaterialCount(cost);
  }

  get #wire() {
    return RIDE_WIRES[this.kind];
  }
}
