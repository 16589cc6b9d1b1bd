import { type Component, director } from '@quorvane/stage';
import type { InterfaceTasksMetaComponent } from '../interface/tasks/InterfaceTasksMetaComponent';

const findShown = <T extends Component>(name: string): T | null => {
  const part = director.scene?.getComponentInChildren<T>(name);
  return part?.node.activeInHierarchy ? part : null;
};

/** The row at the bottom with the next task; only some rooms have it. */
export const findTasksPanel = () => findShown<InterfaceTasksMetaComponent>('InterfaceTasksMetaComponent');
export const findTasksButton = () => findShown('tasksOpenInterfaceMetaComponent');
