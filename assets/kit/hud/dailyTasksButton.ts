import { make, type Node } from '@quorvane/stage';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { dailyTasksEventInfoInterfaceMetaComponent } from '#scripts/legacy/components/interface/events/dailyTasksEventInfoInterfaceMetaComponent';
import { interfaceItem } from '../panels/interfaceItem';
import { alertSign, tag } from './eventButton';
import { roundButton } from './roundButton';

/** Shows how many of today's tasks are done. Their rewards can only be claimed while this button is shown. */
export function dailyTasksButton(): Node {
  const progress = tag('progress');
  const timer = tag('timer');
  // The time is on the lower edge, as on all buttons of events.
  progress.plate.y = -24;
  progress.plate.scale = 0.8;
  const accentIcon = alertSign();
  const control = make(dailyTasksEventInfoInterfaceMetaComponent, {
    event: EventIds.dailyTasks,
    showOnlyIfEventActive: true,
    progressLabel: progress.label,
    timerNode: timer.plate,
    timer: timer.label,
    accentIcon,
  });
  return roundButton('dailyTasks', {
    paint: 'yellow',
    icon: 'list',
    control,
    handler: 'onClick',
    components: [interfaceItem('dailyTasks')],
    children: [progress.plate, timer.plate, accentIcon],
  });
}
