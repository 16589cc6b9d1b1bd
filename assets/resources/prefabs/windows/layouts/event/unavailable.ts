import { definePrefab, make, node } from '@quorvane/stage';
import { UnavailableLayoutComponent } from '#scripts/meta/windows/events/UnavailableLayoutComponent';
import { localText } from '../../../../../kit/localText';
import { picture } from '../../../../../kit/pictures';
import { filling } from '../../../../../kit/place';
import { tapButton } from '../../../../../kit/windows/tapButton';

/** Tells the player which level the event needs. */
export default definePrefab(() => {
  const lock = node({
    name: 'lock',
    y: 84,
    width: 190,
    height: 190,
    components: [picture('icons/padlock')],
  });
  const message = localText('body', {
    name: 'message',
    y: -96,
    width: 780,
    height: 130,
    label: { fontSize: 48, overflow: 'shrink' },
  });
  const okay = tapButton('okay', 'green', 'okay');
  okay.node.y = -292;
  const layout = make(UnavailableLayoutComponent, {
    _continue: okay.button,
    takeLevel: message.label,
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [lock, message.node, okay.node],
  });
});
