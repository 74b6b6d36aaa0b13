import { MapCellType, MapGridConst } from '@/core/const/adventure/map';
import { type Cell, cellUnder, centreOf, isSameCell, MapPathUtil, type Mask } from '@/core/map/MapPathUtil';
import type { Point } from '@/core/util/MathUtil';
import { timers } from '@/engine';
import type { SceneElementRuntime } from '../runtime/SceneElementRuntime';
import type { SceneElements } from './SceneElements';

const FRAMES_A_ROUND = 2;
const HIDDEN_ALPHA = 0.5;
const TRACK_LENGTH = 5;
/** How many cells a pet keeps behind its owner. */
const PET_GAP = 2;
const PET_LEASH = PET_GAP * MapGridConst.NodeSize * Math.SQRT2;

/** What goes on by itself while a map is awake: figures fade behind things, and pets follow their owners' tracks. */
export class SceneLoop {
  constructor(
    private readonly elements: SceneElements,
    private readonly mask: Mask,
  ) {}

  start(): void {
    timers.everyFrames(this, FRAMES_A_ROUND, this.#round);
  }

  stop(): void {
    timers.clearAll(this);
  }

  #round(): void {
    const { players, pets } = this.elements;
    for (const player of players) {
      this.#fade(player, 'updatePlayer');
      if (player.isElementMove()) recordTrack(player);
    }
    for (const pet of pets) {
      this.#fade(pet, 'updatePet');
      this.#follow(pet);
    }
  }

  #fade(element: SceneElementRuntime, what: string): void {
    const cell = cellUnder(element);
    const column = this.mask[cell.x];
    if (column) element.fadeTo(column[cell.y] === MapCellType.Alpha ? HIDDEN_ALPHA : 1);
    else console.error('onAlphaCheck', what, element.getElementVo().name, cell);
  }

  #follow(pet: SceneElementRuntime): void {
    const owner = this.elements.player(pet.getElementVo().uid);
    if (!owner) {
      console.log('找不到精灵所属玩家！');
      return;
    }
    if (pet.isElementMove()) return;
    const target = stepAfter(owner, pet);
    if (target) this.elements.walks.goTo(pet, target, { onArrive: arrived => this.#follow(arrived) });
  }
}

function recordTrack(player: SceneElementRuntime): void {
  const track = player.getTrackArray();
  const cell = cellUnder(player);
  if (track.length > 0 && isSameCell(track[0], cell)) return;
  track.unshift(cell);
  track.splice(TRACK_LENGTH);
}

/** The cell of the owner's track to which the pet should go; none while it is near enough. */
function stepAfter(owner: SceneElementRuntime, pet: SceneElementRuntime): Cell | undefined {
  const petCell = cellUnder(pet);
  const distanceOf = ({ x, y }: Point) => Math.hypot(owner.x - x, owner.y - y);
  // At few frames a second the track has gaps, and a pet would run to and fro between two of its cells.
  const trodden = (index: number) => {
    const cell = owner.getTrackArray().at(index);
    return cell && !isSameCell(cell, petCell) && distanceOf(centreOf(cell)) < distanceOf(pet)
      ? cell
      : undefined;
  };
  const isCellsBehind = MapPathUtil.logicDistanc(cellUnder(owner), petCell) > PET_GAP;
  const isOffLeash = distanceOf(pet) > PET_LEASH;
  return (isCellsBehind ? trodden(PET_GAP) : undefined) ?? (isOffLeash ? trodden(PET_GAP - 1) : undefined);
}
