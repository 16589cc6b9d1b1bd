import { globals } from '@quorvane/stage';
import { isTaskDone } from '../currentRoom';

/** The last tasks of the room play in the bath. */
export const BathTasks = { RUN_BATH: 21, RELAX: 23 } as const;

export interface BathRequest {
  taskId?: number;
  onEnd?: () => void;
}

export const isBathOver = (): boolean =>
  Boolean(globals.currentRoom?.tasksComplete) || isTaskDone(BathTasks.RELAX);
