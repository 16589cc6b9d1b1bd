import { definePrefab, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { picture } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { tapButton } from '#assets/kit/windows/tapButton';
import { UnavailableLayoutComponent } from '#scripts/meta/windows/events/UnavailableLayoutComponent';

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
