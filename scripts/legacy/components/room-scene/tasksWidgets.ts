import { type Component, director } from '@quorvane/stage';
import type { InterfaceTasksMetaComponent } from '../interface/tasks/InterfaceTasksMetaComponent';

/** Finds a component by its class's name. Returns null if there is none, or if its node is hidden. */
const findShown = <T extends Component>(name: string): T | null => {
  const part = director.scene?.getComponentInChildren<T>(name);
  return part?.node.activeInHierarchy ? part : null;
};

/** The row at the bottom with the next task, in most rooms of timed events. */
export const findTasksPanel = () => findShown<InterfaceTasksMetaComponent>('InterfaceTasksMetaComponent');
/** The button that opens the list of tasks, in all other rooms. */
export const findTasksButton = () => findShown('tasksOpenInterfaceMetaComponent');
