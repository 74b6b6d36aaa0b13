import { Node, nodes, Script } from '@/engine';

/** The rooms by their place on the plan, row by row; the walk winds through them. */
const ROOMS = [1, 3, 6, 2, 5, 8, 4, 7, 9];
const ROOMS_WITH_CHEST = [5, 9];

/** The nine rooms: which are passed, and where the player stands. */
export class PalacePlanScript extends Script {
  passedMarks = nodes(Node, ROOMS.length);
  arrows = nodes(Node, ROOMS.length);
  chests = nodes(Node, ROOMS_WITH_CHEST.length);

  show(roomId: number, passIds: readonly number[]): void {
    ROOMS.forEach((id, place) => {
      this.passedMarks[place].visible = passIds.includes(id);
      this.arrows[place].visible = id === roomId;
    });
    ROOMS_WITH_CHEST.forEach((id, index) => {
      this.chests[index].visible = !passIds.includes(id);
    });
  }
}
