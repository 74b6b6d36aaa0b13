import type { Containers } from '@/config/Containers';
import { BASE_KEYS, type BaseKey, type Properties, powerOf } from '@/config/rows/properties';
import { EQUIP_PARTS, type ItemRef } from '@/core/const/items';

/** Named as the field of a seat's part that holds its piece. */
export type SetKind = 'lingxiao' | 'leiming';

/** In the order of the window's tabs. */
export enum SetStep {
  Activate,
  Quench,
  Advance,
}

export interface SetPiece {
  id: number;
  level: number;
  /** The levels of its open sub-parts. */
  partsDict?: Readonly<Record<number, number>>;
}

type SetContainers = Pick<Containers, 'lingXiaoContainer' | 'leiMingContainer'>;

export const SET_FUN_IDS: Record<SetKind, number> = { lingxiao: 2000019, leiming: 2000020 };

/** What tasks count: the active pieces of both sets on all seats. */
export const SET_PIECES_TASK = 200122;

export const TOP_GRADE = 5;
export const SUITS = [1, 2, 3, 4];

export const setPieceId = (grade: number, part: number) => grade * 100 + part;

function tablesOf(kind: SetKind, { lingXiaoContainer: lx, leiMingContainer: lm }: SetContainers) {
  return kind === 'lingxiao'
    ? {
        pieces: lx.LingXiaoMap,
        units: lx.LingXiaoUnitMap,
        refine: lx.LingXiaoRefineMap,
        suits: lx.LingXiaoSuitMap,
        effects: lx.LingXiaoSuitProMap,
      }
    : {
        pieces: lm.LeiMingMap,
        units: lm.LeiMingUnitMap,
        refine: lm.LeiMingRefineMap,
        suits: lm.LeiMingSuitMap,
        effects: lm.LeiMingSuitProMap,
        subParts: lm.LeiMingPartMap,
        subCosts: lm.LeiMingPartCostMap,
      };
}

function summed(...terms: [values: Properties, times: number][]): Record<BaseKey, number> {
  const [hpmax, att, def] = BASE_KEYS.map(key =>
    terms.reduce((sum, [values, times]) => sum + (values[key] ?? 0) * times, 0),
  );
  return { hpmax, att, def };
}

/**
 * The eight pieces of one set on one seat, with the rules that the client shows and the world applies. A piece is
 * activated, quenched up to the cap of its grade, and advanced; a leiming piece also has sub-parts, counted from 1.
 */
export class PartSet {
  readonly #tables: ReturnType<typeof tablesOf>;

  /** `pieceOn` gives nothing for a part whose piece isn't active. */
  constructor(
    kind: SetKind,
    containers: SetContainers,
    readonly pieceOn: (part: number) => SetPiece | undefined,
  ) {
    this.#tables = tablesOf(kind, containers);
  }

  get subParts() {
    return this.#tables.subParts?.values().map(row => row.cfgData) ?? [];
  }

  /** Of the first grade while the piece isn't active. */
  row(part: number) {
    return this.#tables.pieces.get(this.pieceOn(part)?.id ?? setPieceId(1, part))!.cfgData;
  }

  nextRow(part: number) {
    return this.#tables.pieces.get(setPieceId(this.row(part).grade + 1, part))?.cfgData;
  }

  /** Its values are those of one quench level. */
  unit(part: number) {
    return this.#tables.units.get(part)!.cfgData;
  }

  /** Sub-part 0 is the piece itself. */
  levelOf(part: number, subPart = 0): number {
    const piece = this.pieceOn(part);
    return (subPart ? piece?.partsDict?.[subPart] : piece?.level) ?? 0;
  }

  /** None where the step can't be taken, or no more. Whether a sub-part is open isn't asked. */
  costOf(step: SetStep, part: number, subPart = 0): ItemRef | undefined {
    const isActive = this.pieceOn(part) !== undefined;
    if (step === SetStep.Activate) return isActive ? undefined : this.unit(part).activate[0];
    if (!isActive) return undefined;
    if (step === SetStep.Advance) return this.row(part).upgradecost?.[0];
    const level = this.levelOf(part, subPart);
    if (subPart) return this.#tables.subCosts?.get(level)?.cost?.[0];
    return level < this.row(part).refinemax ? this.#tables.refine.get(level)?.cost?.[0] : undefined;
  }

  /** The prices of all steps of a kind that a part can take; the quench of open sub-parts too. */
  costsOf(step: SetStep, part: number): ItemRef[] {
    const open = step === SetStep.Quench ? Object.keys(this.pieceOn(part)?.partsDict ?? {}).map(Number) : [];
    return [0, ...open].flatMap(subPart => this.costOf(step, part, subPart) ?? []);
  }

  /** The lowest grade among a suit's parts, where a missing piece counts as the first. */
  suitLevel(suit: number, next = false): number {
    const grades = this.suitParts(suit).map(part => this.row(part).grade);
    return Math.min(TOP_GRADE, Math.min(...grades) + Number(next));
  }

  suitParts(suit: number): readonly number[] {
    return this.#tables.suits.get(suit)!.combin;
  }

  /** The parts that count toward a suit at its level. */
  countedParts(suit: number, next = false): number[] {
    const level = this.suitLevel(suit, next);
    return this.suitParts(suit).filter(part => this.pieceOn(part) && this.row(part).grade >= level);
  }

  isSuitComplete(suit: number, next = false): boolean {
    return this.countedParts(suit, next).length >= this.#tables.suits.get(suit)!.num;
  }

  suitEffect(suit: number, next = false) {
    return this.#tables.effects.get(`${suit}-${this.suitLevel(suit, next)}`)!.cfgData;
  }

  /** What the seat gains, in the portions whose power is rounded. */
  gains(): Properties[] {
    return [...this.#pieceGains(), this.#suitGain(this.#completeSuits)];
  }

  skills(): number[] {
    const rows = [
      ...this.#activeParts.map(part => this.row(part)),
      ...this.#completeSuits.map(suit => this.suitEffect(suit)),
    ];
    return rows.flatMap(row => row.skill ?? []);
  }

  /** The window's figure, which counts the suits whether they are complete or not. */
  shownPower(): number {
    return [...this.#pieceGains(), this.#suitGain(SUITS)].reduce((sum, gain) => sum + powerOf(gain), 0);
  }

  get #activeParts(): number[] {
    return EQUIP_PARTS.filter(part => this.pieceOn(part));
  }

  get #completeSuits(): number[] {
    return SUITS.filter(suit => this.isSuitComplete(suit));
  }

  #pieceGains(): Properties[] {
    return this.#activeParts.flatMap(part => [
      summed([this.row(part), 1], [this.unit(part), this.levelOf(part)]),
      summed(...this.subParts.map((row): [Properties, number] => [row, this.levelOf(part, row.id)])),
    ]);
  }

  #suitGain(suits: readonly number[]): Properties {
    return summed(...suits.map((suit): [Properties, number] => [this.suitEffect(suit), 1]));
  }
}
