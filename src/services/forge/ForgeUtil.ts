import { powerOf } from '@/config/rows/properties';
import type { ForgeDataKey } from '@/core/const/equipment/forge';
import { GameConst } from '@/core/const/GameConst';
import { EQUIP_PARTS, type EquipPart, type ItemRef } from '@/core/const/items';
import type { ForgeWalk } from '@/core/events/equipment/ForgeServiceEvents';
import { MaterialUtil } from '../bag/MaterialUtil';
import { cursorOf, pressOf } from '../equip/press';
import { isHoleOpen } from '../jewel/holes';
import { ServiceCenter } from '../ServiceCenter';
import type { FighterInfo } from '../seat/FighterInfo';
import {
  type BaseValues,
  CYCLE,
  type CycleLevels,
  capOf,
  FORGE_KINDS,
  stagesOf,
  stepCost,
  stepsOf,
  valuesAtLevel,
} from './forgeRules';

type JewelsByPart = Readonly<Record<number, { jewelDict: Readonly<Record<number, number>> } | undefined>>;

const tables = () => ServiceCenter.cfgService.forgetContainer;
const player = () => ServiceCenter.playerService.userInfo;
const recordOf = (seat: number) => ServiceCenter.battleListService.getFighterInfoByIndex(seat);

function levelsOf(record: FighterInfo | null, kind: ForgeDataKey): CycleLevels {
  return CYCLE.map(part => record?.getEquipPartInfo(part)?.[kind] ?? 0);
}

/** The rules of strengthening, refining and forging, as they stand for the player's own seats. */
export class ForgeUtil {
  static readonly strengOrder = CYCLE;

  /** The levels of a seat's parts, in the order of the cycle. */
  static getLevels(seat: number, kind: ForgeDataKey): CycleLevels {
    return levelsOf(recordOf(seat), kind);
  }

  /** The cursor: the position of the next part to raise. */
  static getEquipStrengEffectSartIndex(record: FighterInfo | null, kind: ForgeDataKey): number {
    return cursorOf(levelsOf(record, kind));
  }

  /** The price of the next step; none at the top level. */
  static getEquipCost(seat: number, kind: ForgeDataKey): ItemRef | undefined {
    const levels = ForgeUtil.getLevels(seat, kind);
    return stepCost(tables(), kind, levels[cursorOf(levels)]);
  }

  /** What the next press takes; at the cap the price of the step that the player's level forbids. */
  static getPressCost(seat: number, kind: ForgeDataKey): ItemRef | undefined {
    const steps = stepsOf(tables(), kind, ForgeUtil.getLevels(seat, kind), player().level);
    return pressOf(steps, MaterialUtil.getMeterialCount)?.cost ?? ForgeUtil.getEquipCost(seat, kind);
  }

  /** Whether the seat has all that the player's level allows. */
  static equipStrengIsMaxLevel(seat: number, kind: ForgeDataKey): boolean {
    return Math.min(...ForgeUtil.getLevels(seat, kind)) >= capOf(kind, player().level);
  }

  /** What a part's level adds, or with `next` the level after it; none where there is no such level. */
  static getEquipInfo(
    seat: number,
    kind: ForgeDataKey,
    part: EquipPart,
    next = false,
  ): BaseValues | undefined {
    const info = recordOf(seat)?.getEquipPartInfo(part);
    const level = (info?.[kind] ?? 0) + Number(next);
    if (next && !tables()[FORGE_KINDS[kind].costs].has(level)) return undefined;
    const piece = ServiceCenter.equipService.getUserEquipByUid(info?.equipUid)?.define;
    return valuesAtLevel(tables(), kind, { part, piece, level });
  }

  static getEquipSeatPower(seat: number, kind: ForgeDataKey, part: EquipPart): number {
    return powerOf(ForgeUtil.getEquipInfo(seat, kind, part)!);
  }

  static getStages(seat: number, kind: ForgeDataKey): ReturnType<typeof stagesOf> {
    return stagesOf(tables(), kind, ForgeUtil.getLevels(seat, kind));
  }

  static getEquipPropLevel(seat: number, kind: ForgeDataKey): number {
    return ForgeUtil.getStages(seat, kind).reached?.cfgData.id ?? 0;
  }

  static getEquipPropProgress(seat: number, kind: ForgeDataKey): [lowestLevel: number, threshold: number] {
    const { reached, next = reached } = ForgeUtil.getStages(seat, kind);
    return [Math.min(...ForgeUtil.getLevels(seat, kind)), next?.threshold ?? 0];
  }

  /** What a reply has raised. */
  static getStreEffectData(
    before: FighterInfo | null,
    after: FighterInfo | null,
    kind: ForgeDataKey,
  ): ForgeWalk {
    const old = levelsOf(before, kind);
    const raised = levelsOf(after, kind).filter((level, position) => level > old[position]).length;
    return {
      effectNum: Math.floor(raised / CYCLE.length),
      stopIndex: (raised % CYCLE.length) + cursorOf(old),
    };
  }

  static isCanPutJewel(part: EquipPart, hole: number): boolean {
    return isHoleOpen(tables().getEquipJewelById(part)!.getJewel(hole));
  }

  /** The parts that a put-on has given other jewels, and those holes of the part at the chosen position. */
  static getPutJewelChangePartIds(before: JewelsByPart, after: JewelsByPart, position: number) {
    const changedHoles = (part: EquipPart) => {
      const [old, now] = [before[part]?.jewelDict ?? {}, after[part]?.jewelDict ?? {}];
      const holes = Object.keys(now).map(Number);
      return holes.length < Object.keys(old).length ? [] : holes.filter(hole => now[hole] !== old[hole]);
    };
    return {
      changePartIds: EQUIP_PARTS.filter(part => changedHoles(part).length > 0),
      changeJewelIdxs: changedHoles(CYCLE[position]),
    };
  }

  static wingEquipStrenIsMaxLevel(): boolean {
    const { wing_equip_streng_order: parts, wing_equip_streng_maxlevel: factor } = GameConst;
    const { partsDict } = ServiceCenter.wingService;
    return parts.every(part => (partsDict[part]?.equipStre ?? 0) >= player().level * factor);
  }

  static mountEquipStrenIsMaxLevel(): boolean {
    const { mount_equip_streng_order: parts, mount_equip_streng_maxlevel: factor } = GameConst;
    const { partsDict } = ServiceCenter.mountService;
    return parts.every(part => (partsDict[part]?.equipStre ?? 0) >= player().level * factor);
  }
}
