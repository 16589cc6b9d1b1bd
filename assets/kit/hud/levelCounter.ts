import { Button, make, type Node, node, ProgressBar } from '@quorvane/stage';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { type ResourceName, resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { experienceResourceInterfaceMetaComponent } from '#scripts/legacy/components/interface/counters/experienceResourceInterfaceMetaComponent';
import { bar } from '../bars';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { picture } from '../pictures';
import { COUNTER, type CounterPlace, comesFromAbove } from './counter';

const BADGE = 112;
/** How much of the track lies under the badge, so that the bar seems to come out of it. */
const OVERLAP = 26;

interface LevelCounterOptions {
  level: ResourceName;
  points: ResourceName;
  /** The event whose level it is, when it isn't the player's. */
  event?: keyof typeof EventIds;
  where?: CounterPlace;
}

/** Shows a level and the progress to the next one. */
export function levelCounter(id: string, { level, points, event, where }: LevelCounterOptions): Node {
  const track = bar('progress', event ? 'purple' : 'blue', COUNTER.width - BADGE + OVERLAP);
  track.x = (BADGE - OVERLAP) / 2;
  const number = localText('button', { name: 'amount', y: 2, label: { fontSize: 46, wrap: false } });
  const badge = node({
    name: 'icon',
    x: (BADGE - COUNTER.width) / 2,
    components: [picture('counters/level')],
    children: [number.node],
  });
  const counter = make(experienceResourceInterfaceMetaComponent, {
    icon: badge,
    amountLabel: number.label,
    progressBar: track.getComponent(ProgressBar),
    resourceId: resourcesEnum[level],
    resourceExpId: resourcesEnum[points],
    ...(event && { isEvent: true, event: EventIds[event] }),
  });
  const components = [make(Button, { transition: 'scale' }), counter, ...comesFromAbove(id, where)];
  const root = node({ name: id, ...COUNTER, components, children: [track, badge] });
  callOnTap(root, counter, 'onClick');
  return root;
}
