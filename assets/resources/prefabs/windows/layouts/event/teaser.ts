import { definePrefab, make, node } from '@quorvane/stage';
import { EventTeaserWindowLayoutComponent } from '#scripts/meta/windows/events/EventTeaserWindowLayoutComponent';
import { localText } from '../../../../../kit/localText';
import { picture } from '../../../../../kit/pictures';
import { filling } from '../../../../../kit/place';
import { timerPill } from '../../../../../kit/windows/timerPill';

const words = (key: string, y: number) =>
  localText('body', {
    name: 'words',
    ...{ key, y, width: 780, height: 110 },
    label: { fontSize: 48, overflow: 'shrink' },
  });

/** Something is coming: when, or for whom. */
export default definePrefab(() => {
  const image = node({ name: 'image', y: 78, scale: 0.72 });
  const glow = node({ name: 'glow', y: 78, width: 380, height: 380, components: [picture('board/glow')] });
  const left = timerPill('pill');
  left.node.y = -142;
  const timer = node({ name: 'timer', active: false, children: [left.node] });
  const need = words('eventWindowLevelLockedText', -140);
  const level = node({ name: 'level', active: false, children: [need.node] });
  const layout = make(EventTeaserWindowLayoutComponent, {
    ...{ _eventImageRoot: image, _timer: timer, _timerLabel: left.label },
    ...{ _level: level, _levelLabel: need.label },
  });
  return node({ name: 'content', components: [filling(), layout], children: [glow, image, timer, level] });
});
