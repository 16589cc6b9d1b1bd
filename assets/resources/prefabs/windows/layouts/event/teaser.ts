import { definePrefab, make, node } from '@quorvane/stage';
import { curvedPaper } from '#assets/kit/windows/eventPlace';
import { eventWords, PAPER, PLACE, PLACE_Y } from '#assets/kit/windows/eventWindow';
import { timerPill } from '#assets/kit/windows/timerPill';
import { EventTeaserWindowLayoutComponent } from '#scripts/meta/windows/events/EventTeaserWindowLayoutComponent';

/** An event that hasn't begun: when it starts, or which level the player needs for it. */
export default definePrefab(() => {
  const image = node({ name: 'image' });
  const place = node({ name: 'place', y: PLACE_Y, ...PLACE, children: [image, curvedPaper()] });
  const left = timerPill('left');
  left.node.scale = 1.7;
  const timer = node({ name: 'timer', y: -56, active: false, children: [left.node] });
  const need = eventWords({ name: 'words', key: 'eventWindowLevelLockedText', y: -56, height: 100 });
  const level = node({ name: 'level', active: false, children: [need.node] });
  const layout = make(EventTeaserWindowLayoutComponent, {
    _eventImageRoot: image,
    _timer: timer,
    _timerLabel: left.label,
    _level: level,
    _levelLabel: need.label,
  });
  return node({ name: 'content', ...PAPER, components: [layout], children: [place, timer, level] });
});
