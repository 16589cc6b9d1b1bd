import { Cell } from './Cell';
import type { EntityClass } from './EntityFactory';
import { Grid } from './Grid';
import { World } from './World';

/** Types that are more than a plain entity. */
export const EntityClassRegister: Readonly<Record<string, EntityClass>> = {
  world: World,
  grid: Grid,
  cell: Cell,
};
