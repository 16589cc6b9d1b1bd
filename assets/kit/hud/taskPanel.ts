import { getAsset, make, type Node, node, Prefab } from '@quorvane/stage';
import { InterfaceTasksMetaComponent } from '#scripts/legacy/components/interface/tasks/InterfaceTasksMetaComponent';
import { slides } from './slides';
import { trail } from './trail';

export const ROW = { width: 940, height: 190 };
/** From the edge of the screen. */
const BOTTOM = 20;
/** Above the row, for what sticks out of it. */
const HEADROOM = 60;

/** Shows the next task, in rooms without the button that opens the list of tasks. */
export function taskPanel(rooms: Parameters<typeof slides>[3]): Node {
  // To hide, the panel sinks by the height of this node.
  const tasksContent = node({ name: 'content', width: ROW.width, height: ROW.height + BOTTOM + HEADROOM });
  const panel = make(InterfaceTasksMetaComponent, {
    tasksContent,
    taskItemPrefab: getAsset(Prefab, 'resources/prefabs/interface/task-row'),
    starsParticleSystem: trail(),
  });
  return node({
    name: 'interfaceTasks',
    ...ROW,
    components: [panel, ...slides('interfaceTasks', 'bottom', BOTTOM, rooms, { left: 190 })],
    children: [tasksContent],
  });
}
