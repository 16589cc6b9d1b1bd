import type { Task } from '@quorvane/tesselix/engine';
import type { TaskViewComponent } from './TaskViewComponent';

/** An order as it stands in the list. */
export interface ShownOrder {
  order: Task;
  card: TaskViewComponent;
  /** How many kinds of parts are complete. */
  ready: number;
}

export const countReady = ({ parts, state }: Task): number =>
  Object.entries(parts).filter(([itemType, amount]) => state[itemType] >= amount).length;

/** Orders that can be handed in come first, then those nearest to it, then those begun first. */
export function compareOrders(a: ShownOrder, b: ShownOrder): number {
  const byActive = Number(b.order.isActive) - Number(a.order.isActive);
  const byReady = a.order.isActive ? 0 : b.ready - a.ready;
  return byActive || byReady || a.card.sortIdx - b.card.sortIdx || a.card.idx - b.card.idx;
}
