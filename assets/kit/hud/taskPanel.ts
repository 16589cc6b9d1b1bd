import { getAsset, make, type Node, node, Prefab } from '@quorvane/stage';
import { InterfaceTasksMetaComponent } from '#scripts/legacy/components/interface/tasks/InterfaceTasksMetaComponent';
import { slides } from './slides';
import { trail } from './trail';

export const ROW = { width: 940, height: 190 };

/** The next task of a room that has no list. */
export function taskPanel(rooms: Parameters<typeof slides>[3]): Node {
  const tasksContent = node({ name: 'content', ...ROW });
  const panel = make(InterfaceTasksMetaComponent, {
    tasksContent,
    taskItemPrefab: getAsset(Prefab, 'resources/prefabs/interface/task-row'),
    starsParticleSystem: trail(),
  });
  return node({
    name: 'interfaceTasks',
    ...ROW,
    components: [panel, ...slides('interfaceTasks', 'bottom', 20, rooms, { left: 190 })],
    children: [tasksContent],
  });
}
