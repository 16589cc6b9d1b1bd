import type { Task } from './Task';

/** Where the orders of a board come from. */
export class TaskRegistry {
  getTasks(_group: number): Task[] {
    return [];
  }
}
