import { make, type Node, node, ProgressBar, Sprite } from '@quorvane/stage';
import { tasksOpenInterfaceMetaComponent } from '#scripts/legacy/components/interface/tasks/tasksOpenInterfaceMetaComponent';
import { tutorialTargetMetaComponent } from '#scripts/legacy/components/room-scene/widgets/tutorialTargetMetaComponent';
import { AvailableMetaTasksIndicator } from '#scripts/meta/components/attention-indicators/AvailableMetaTasksIndicator';
import { bar } from '../bars';
import { localText } from '../localText';
import { picture } from '../pictures';
import { BIG_BUTTON_SIZE, bigButton } from './bigButton';
import { slides } from './slides';
import { trail } from './trail';

/** Shows how much of the room is done, and opens the list of its tasks. */
export function tasksButton(rooms: Parameters<typeof slides>[3]): Node {
  const list = node({ name: 'list', scale: 1.25, components: [picture('icons/list')] });
  const icon = node({ name: 'icon', width: 120, height: 110, children: [list] });
  // Shows who waits in the next room once the player can go there.
  const character = make(Sprite);
  const next = node({ name: 'next', y: 18, width: 150, height: 150, active: false, components: [character] });
  const progress = bar('progress', 'green', BIG_BUTTON_SIZE.width - 46);
  progress.y = -54;
  const count = localText('amount', { name: 'count', y: -52, label: { fontSize: 38, wrap: false } });
  const alert = node({
    name: 'alert',
    x: BIG_BUTTON_SIZE.width / 2 - 16,
    y: BIG_BUTTON_SIZE.height / 2 - 16,
    active: false,
    components: [picture('marks/news')],
  });
  const control = make(tasksOpenInterfaceMetaComponent, {
    icon,
    defaultIcon: icon,
    countLabel: count.label,
    characterIcon: character,
    progressBar: progress.getComponent(ProgressBar),
    starsParticleSystem: trail(),
  });
  const place = slides('openTasks', 'bottom', 20, rooms, { left: 24 });
  const root = bigButton('openTasks', {
    paint: 'yellow',
    control,
    handler: 'onClick',
    components: [
      make(AvailableMetaTasksIndicator, { _indicator: alert }),
      // Steps of the story that lead the player to this button: see `leadToTask`.
      make(tutorialTargetMetaComponent, { ids: [-8, 10] }),
      ...place,
    ],
    children: [node({ name: 'top', y: 34, children: [icon] }), next, progress, count.node, alert],
  });
  control.button = root;
  return root;
}
