import { definePrefab, make, node } from '@quorvane/stage';
import { EventTeaserWindowLayoutComponent } from '#scripts/meta/windows/events/EventTeaserWindowLayoutComponent';
import { localText } from '../../../../../kit/localText';
import { ON_STAGE, onStageAbove, STAGE, stageTimer } from '../../../../../kit/windows/eventWindow';

const HEIGHT = 120;

/** Something is coming: when, or for whom. */
export default definePrefab(() => {
  const image = node({ name: 'image', y: onStageAbove(HEIGHT) + ON_STAGE, scale: 0.94 });
  const left = stageTimer(HEIGHT);
  left.node.y -= 50;
  const timer = node({ name: 'timer', active: false, children: [left.node] });
  const need = localText('body', {
    name: 'words',
    key: 'eventWindowLevelLockedText',
    y: 6,
    width: 1040,
    height: 110,
    label: { fontSize: 48, overflow: 'shrink' },
  });
  const level = node({ name: 'level', active: false, children: [need.node] });
  const layout = make(EventTeaserWindowLayoutComponent, {
    _eventImageRoot: image,
    _timer: timer,
    _timerLabel: left.label,
    _level: level,
    _levelLabel: need.label,
  });
  return node({
    name: 'content',
    width: STAGE.width,
    height: HEIGHT,
    components: [layout],
    children: [image, timer, level],
  });
});
