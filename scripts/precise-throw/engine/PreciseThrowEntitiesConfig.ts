import { type EntityConfig, LAYER_LOWER } from '@quorvane/tesselix/engine';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';

/** Rows and columns of each toy when it is upright. */
export const TOYS = {
  snake: [3, 1],
  goose: [2, 1],
  rabbit: [1, 1],
  turtle: [2, 2],
  giraffe: [3, 2],
} as const satisfies Record<string, readonly [rows: number, cols: number]>;

export type ToyKind = keyof typeof TOYS;

/** Suffix of the type of a toy that lies on its side. */
export const TURNED_SUFFIX = '_h';
export const BALLOON = 'balloon';

const toy = (rows: number, cols: number): EntityConfig => ({
  layer: LAYER_LOWER,
  components: { animation: {}, size: { rows, cols }, render: { decorators: [] } },
});

const toys = Object.entries(TOYS).flatMap(([kind, [rows, cols]]) => [
  [kind, toy(rows, cols)] as const,
  ...(rows === cols ? [] : [[`${kind}${TURNED_SUFFIX}`, toy(cols, rows)] as const]),
]);

/** Everything on the board, and the board itself. */
export const PreciseThrowEntitiesConfig: Readonly<Record<string, EntityConfig>> = {
  world: {
    components: {
      goals: {},
      state: {},
      input: {},
      tiles: {},
      viewCollection: {},
      progress: {},
      tutorial: {},
      data: { serializable: false },
    },
  },
  grid: { components: { render: {} } },
  /** A `Milestone` on the progress bar. */
  gift: { components: { animation: {}, render: { decorators: [] } } },
  cell: { components: { render: { decorators: ['cell'] } } },
  /** A tap costs a dart and activates the balloon, which removes it. */
  [BALLOON]: {
    components: {
      tap: {},
      modifyResourceComponent: { substract: [{ type: resourcesEnum.preciseThrowDarts, amount: 1 }] },
      activateOnState: {},
      animation: {},
      removeOnActivate: {},
      activation: {},
      data: {},
      render: { decorators: ['entityDataHoldersActivation'] },
    },
  },
  ...Object.fromEntries(toys),
};
