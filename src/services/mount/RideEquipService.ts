/*
 * Holds the owned pieces and joins them with the four parts, whose levels and worn uids are kept
 * by the ride service in partsDict. Putting on and strengthening ask the server, hand the returned
 * partsDict to the ride and only then dispatch, so listeners read the new state. The checks
 * combine the ride's rules with the pieces held here and the player's materials.
 */
import type { MountEquipDefine } from '@/config/rows/mount';
import type { EventName } from '@/core/GameEvent';
import { MaterialUtil } from '../bag/MaterialUtil';
import { OwnedItemService } from '../bag/OwnedItemService';
import type { ItemRecord, UserMaterial } from '../bag/UserMaterial';
import { ServiceCenter } from '../ServiceCenter';
import { betterPiece, FIRST_EQUIP_GRADE, RIDE_PARTS, type RidePart } from './RideRules';
import type { RideService } from './RideService';
import { RIDE_WIRES } from './rideWires';

/** Every piece of equipment of the mount or the wings, worn or in the bag. */
export abstract class RideEquipService<
  Piece extends UserMaterial<MountEquipDefine> = UserMaterial<MountEquipDefine>,
> extends OwnedItemService<Piece> {
  /** `replace` follows a put-on and any change of the pieces; `strengthen` brings the parts that rose. */
  abstract readonly events: { replace: string; strengthen: EventName<number[]> };
  protected abstract get ride(): RideService;

  override init(): void {
    super.init();
    const { equipQuery, piecesField } = this.#wire;
    // A reply without the pieces' field fills the service with an empty list.
    this.startQuery(equipQuery, {}, reply => this.fill(reply[piecesField] ?? []));
  }

  get parts(): RidePart[] {
    return RIDE_PARTS.map(part => ({
      part,
      level: this.ride.partsDict[part]?.equipStre ?? 0,
      piece: this.getWorn(part)?.define.cfgData,
    }));
  }

  getWorn(part: number): Piece | null {
    return this.getUserMaterialByUnique(this.ride.partsDict[part]?.[this.#wire.wornField]);
  }

  /**
   * An empty part yields an empty array, which flatMap drops, so just the uids of worn pieces are
   * left out.
   */
  getSpareUids(): number[] {
    return this.uidsExcept(RIDE_PARTS.flatMap(part => this.getWorn(part)?.uid ?? []));
  }

  getRetainEquips(): number[] {
    return this.retained(1, this.getSpareUids());
  }

  /** The server chooses the pieces. */
  putOn() {
    return this.ask(this.#wire.putOn, {}, ({ partsDict }) => {
      this.ride.updateParts(partsDict);
      this.dispatchEvent(this.events.replace);
    });
  }

  strengthen() {
    return this.ask(this.#wire.strengthen, {}, ({ partsDict }) => {
      // Must come before updateParts, because `parts` reads its levels from the ride. If part 2
      // rises from 4 to 5, 4 differs from 5 and the part is kept; after the update both would be 5
      // and no part would seem raised.
      const raised = this.parts.filter(({ part, level }) => level !== (partsDict[part]?.equipStre ?? 0));
      this.ride.updateParts(partsDict);
      this.dispatchEvent(
        this.events.strengthen,
        raised.map(({ part }) => part),
      );
    });
  }

  canReplace(part: RidePart): boolean {
    const pieces = this.getUserMaterials();
    // A piece must have a strictly higher `wear` than the worn one, so the worn piece can't count
    // as better than itself.
    return betterPiece(part, this.ride.level, pieces, piece => piece.define.cfgData) !== undefined;
  }

  canStrengthen({ level }: RidePart): boolean {
    const cost = this.ride.rules.strengthenCost(level);
    // No cost means there is no further step. At player level 30 a part at 29 passes and one at 30
    // doesn't.
    return (
      !!cost && level < ServiceCenter.playerService.userInfo.level && MaterialUtil.hasMaterialCount([cost])
    );
  }

  checkEquipRed(): boolean {
    return (
      this.ride.level >= FIRST_EQUIP_GRADE &&
      this.parts.some(part => this.canStrengthen(part) || this.canReplace(part))
    );
  }

  protected hearChange(records: readonly ItemRecord[]): void {
    if (!records.some(({ t }) => t === this.materialType)) return;
    this.update(records);
    if (this.events.replace !== this.changeEvent) this.dispatchEvent(this.events.replace);
  }

  /**
   * Takes the kind from the ride, so both services use the messages and field names of the same
   * entry.
   */
  get #wire() {
    return RIDE_WIRES[this.ride.kind];
  }
}
