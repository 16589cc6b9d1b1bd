import { globals } from '@quorvane/stage';
import { isTaskDone } from '../currentRoom';

/** The tasks in which the tub is filled and Doravi relaxes in it. */
export const BathTasks = { RUN_BATH: 21, RELAX: 23 } as const;

export interface BathRequest {
  taskId?: number;
  onEnd?: () => void;
}

export const isBathOver = (): boolean =>
  Boolean(globals.currentRoom?.tasksComplete) || isTaskDone(BathTasks.RELAX);
