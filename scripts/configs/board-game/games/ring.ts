import type { FieldCell } from '../SeasonBoard';

const STEPS = { u: [0, 1], r: [1, 0], d: [0, -1], l: [-1, 0] } as const;

export type CellName = keyof typeof NAMES;

/** Maps the words that the tables use to types of cells. The numbers are the four buildings. */
const NAMES = {
  start: 'start-cell',
  empty: 'empty-cell',
  points: 'give-exp-cell',
  energy: 'give-energy-cell',
  again: 'give-dice-roll-cell',
  present: 'give-present-cell',
  back: 'move-back-cell',
  1: 'building-cell-1',
  2: 'building-cell-2',
  3: 'building-cell-3',
  4: 'building-cell-4',
} as const;

export type FourBuildings = readonly [string, string, string, string];

/**
 * Lays cells along a closed path. Each letter of `path` is one step: up, right, down or left. `words` names
 * the cells in the order in which the piece meets them; a number from 1 to 4 is a cell that raises this one
 * of the `buildings`.
 */
export function layRing(path: string, words: string, buildings: FourBuildings): FieldCell[] {
  const steps = [...path].map((letter) => STEPS[letter as keyof typeof STEPS]);
  const names = words.trim().split(/\s+/) as `${CellName}`[];
  const idAt = (index: number): string => String(((index + steps.length) % steps.length) + 1);
  return names.map((name, index) => {
    const building = buildings[Number(name) - 1];
    return {
      id: idAt(index),
      next: idAt(index + 1),
      prev: idAt(index - 1),
      cellType: NAMES[name],
      ...(building && { buildingType: building }),
      playerVector: steps[index],
      cellVector: steps.at(index - 1)!,
    };
  });
}

/** The path that the dice boards of the four seasons share. */
export const SEASON_PATH = 'uuururruururrrddrddlddldlldllull';
