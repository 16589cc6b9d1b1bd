/** The part of a board that tutorials need. The board engine is in a higher layer and fits these types. */
export interface BoardEntity {
  getComponent(key: string): object | null;
  getEnabledComponent(key: string): object | null;
  addComponent(key: string, component: object): void;
  removeComponent(key: string): void;
}

export interface BoardCell extends BoardEntity {
  /** Lowest layer first. */
  readonly entities: readonly BoardEntity[];
  /** Without `layer`, looks on the one where the items are. */
  getEntity(layer?: number): BoardEntity | null;
}

export interface BoardGrid {
  readonly rows: number;
  readonly cols: number;
  isContain(row: number, col: number): boolean;
  getCell(row: number, col: number): BoardCell;
}

/** Finds the entities that match a query. */
export interface BoardEntityFinder {
  find(entities: readonly BoardEntity[], query: object): BoardEntity | null;
  filter(entities: readonly BoardEntity[], query: object): BoardEntity[];
}

/** Returns the grid in the world's component `key`, or null if that is missing or disabled. */
export function gridOf(world: BoardEntity, key: string): BoardGrid | null {
  const holder = world.getEnabledComponent(key) as { grid?: BoardGrid } | null;
  return holder?.grid ?? null;
}

/** Returns the cells row by row. */
export function cellsOf(grid: BoardGrid): BoardCell[] {
  const places = Array.from({ length: grid.rows * grid.cols }, (_, i) => i);
  return places.map((i) => grid.getCell(Math.floor(i / grid.cols), i % grid.cols));
}
