/** A cell of the grid, with what the search that last reached it knew. */
export class AStarNode {
  walkable = true;
  /** A factor on the cost of stepping here. */
  costMultiplier = 1;
  /** The cost from the start, the estimate to the end, and their sum. */
  g = 0;
  h = 0;
  f = 0;
  parent: AStarNode | undefined = undefined;
  /** Which search these values belong to, so that nothing needs resetting between two. */
  search = 0;
  /** How many nodes that search had opened before this one. */
  order = 0;
  /** Its place in the open list; below 0 once it is closed. */
  place = -1;

  constructor(
    readonly x: number,
    readonly y: number,
  ) {}
}

/** The cells that `AStar` searches, with the two ends of the next search. */
export class AStarGrid {
  startNode: AStarNode;
  endNode: AStarNode;
  /** Counts the searches on this grid. */
  searches = 0;
  readonly #nodes: AStarNode[];

  constructor(
    readonly numCols: number,
    readonly numRows: number,
  ) {
    this.#nodes = Array.from(
      { length: numCols * numRows },
      (_, index) => new AStarNode(Math.floor(index / numRows), index % numRows),
    );
    this.startNode = this.#nodes[0];
    this.endNode = this.#nodes[0];
  }

  getNode(x: number, y: number): AStarNode {
    return this.#nodes[x * this.numRows + y];
  }

  setWalkable(x: number, y: number, walkable: boolean): void {
    this.getNode(x, y).walkable = walkable;
  }

  setStartNode(x: number, y: number): void {
    this.startNode = this.getNode(x, y);
  }

  setEndNode(x: number, y: number): void {
    this.endNode = this.getNode(x, y);
  }
}
