import { config } from '../../configs/config';

const { items } = config.merge;

/** Saved items go by numbers, so that items may be renamed. Undefined for those that this version lacks. */
export function typeOfItem(id: number): string | undefined {
  const type: unknown = items[id];
  return typeof type === 'string' ? type : undefined;
}

export function numberOfItem(type: string): number | undefined {
  const id: unknown = Object.hasOwn(items, type) ? items[type] : undefined;
  return typeof id === 'number' ? id : undefined;
}
