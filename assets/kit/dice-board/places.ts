import type { FieldCell } from '#scripts/configs/board-game/SeasonBoard';

/** From the middle of a cell to its corners: the ring is seen from above one of them. */
export const CELL = { x: 106, y: 62 };

/** The thickness of a tile hangs below its face: so far the middle of its picture lies from that of the cell. */
export const TILE_DROP = -12;

/** Behind its cell there is room for a building; this is the middle of its foot. */
export const PLOT = { x: 0, y: 2 * CELL.y };

/** Pictures that are drawn around a spot of their own; `y` is where their middle lies above it. */
export const ISLAND = { width: 2040, height: 1040, y: 20 };
export const BUILDING = { width: 340, height: 420, y: 114 };

/** What of the island must be seen on every screen. */
export const VIEW = { width: 1960, height: 1010, y: -44 };

export interface Place {
  id: string;
  x: number;
  y: number;
}

interface Spot {
  id: string;
  /** In cells: east leads to the lower right, north to the upper right. */
  east: number;
  north: number;
}

/** Where each step leads, so that a ring closes with its last one. */
export function layOut(field: readonly FieldCell[]): Spot[] {
  let [east, north] = [0, 0];
  const spots = field.map(({ next, playerVector }) => {
    east += playerVector[0];
    north += playerVector[1];
    return { id: next, east, north };
  });
  const across = middle(spots.map((spot) => spot.north + spot.east));
  const up = middle(spots.map((spot) => spot.north - spot.east));
  return spots.map((spot) => ({
    ...spot,
    east: spot.east - (across - up) / 2,
    north: spot.north - (across + up) / 2,
  }));
}

const middle = (values: number[]): number => (Math.min(...values) + Math.max(...values)) / 2;

/** The places of a ring on the screen, around the middle of all of them. */
export const placesOf = (field: readonly FieldCell[]): Place[] =>
  layOut(field).map(({ id, east, north }) => ({
    id,
    x: CELL.x * (east + north),
    y: CELL.y * (north - east),
  }));
