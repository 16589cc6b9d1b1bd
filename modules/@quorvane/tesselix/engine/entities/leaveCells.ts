import type { SizeComponent } from '../components/SizeComponent';
import { type ComponentKey, ComponentKeys } from '../keys';
import type { Cell } from './Cell';
import type { Entity } from './Entity';

const SIZE: ComponentKey<SizeComponent> = ComponentKeys.size;

/** Takes an entity off the board: out of every cell it covers, and never anybody else. */
export const leaveCells = (entity: Entity, cell: Cell): void => {
  const area = entity.getEnabledComponent(SIZE)?.area ?? [];
  for (const covered of new Set([cell, ...area])) {
    if (covered.getEntity(entity.layer) === entity) covered.setEntity(null, entity.layer);
  }
};
