import type { FieldCell } from '#scripts/configs/board-game/SeasonBoard';

/** From the middle of a cell to its corners. The ring is seen from above, with a corner in front. */
export const CELL = { x: 106, y: 62 };

/** The picture of a tile includes its thickness, so its middle lies this far from the middle of the cell. */
export const TILE_DROP = -12;

/** The middle of a building's foot, in the space behind its cell. */
export const PLOT = { x: 0, y: 2 * CELL.y };

/** The pictures' middle lies `y` above the middle of the ring, or of the building's foot. */
export const ISLAND = { width: 2040, height: 1040, y: 20 };
export const BUILDING = { width: 340, height: 420, y: 114 };

/** The part of the island that every screen must show. `y` leads from its middle to that of the ring. */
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

/** Returns where each step leads, relative to the ring's middle. The last step closes the ring. */
export function layOut(field: readonly FieldCell[]): Spot[] {
  let [east, north] = [0, 0];
  const spots = field.map(({ next, playerVector }) => {
    east += playerVector[0];
    north += playerVector[1];
    return { id: next, east, north };
  });
  // The middle of the ring as it is drawn: `across` counts to the right, `up` to the top.
  const across = middle(spots.map((spot) => spot.north + spot.east));
  const up = middle(spots.map((spot) => spot.north - spot.east));
  return spots.map((spot) => ({
    ...spot,
    east: spot.east - (across - up) / 2,
    north: spot.north - (across + up) / 2,
  }));
}

const middle = (values: number[]): number => (Math.min(...values) + Math.max(...values)) / 2;

/** Returns the places of a ring on the screen, relative to the middle of all of them. */
export const placesOf = (field: readonly FieldCell[]): Place[] =>
  layOut(field).map(({ id, east, north }) => ({
    id,
    x: CELL.x * (east + north),
    y: CELL.y * (north - east),
  }));
