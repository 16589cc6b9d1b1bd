import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { tapButton } from '#assets/kit/windows/tapButton';
import { EventExtensionRejectConfirmationWindowLayoutComponent } from '#scripts/meta/windows/events/EventExtensionRejectConfirmationWindowLayoutComponent';

/** Warns that the event ends here unless the player takes more time. */
export default definePrefab(() => {
  const glass = node({
    name: 'hourglass',
    y: 84,
    width: 200,
    height: 200,
    components: [picture('emblems/hourglass')],
  });
  const message = localText('body', {
    name: 'message',
    key: 'eventExtensionRejectText',
    y: -96,
    width: 780,
    height: 130,
    label: { fontSize: 48, overflow: 'shrink' },
  });
  const [end, back] = [tapButton('reject', 'red', 'endEvent'), tapButton('return', 'green', 'back')];
  const buttons = node({
    name: 'buttons',
    y: -292,
    height: 128,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 40 })],
    children: [back.node, end.node],
  });
  const layout = make(EventExtensionRejectConfirmationWindowLayoutComponent);
  const content = node({
    name: 'content',
    components: [filling(), layout],
    children: [glass, message.node, buttons],
  });
  callOnTap(end.node, layout, 'handleRejectClick');
  callOnTap(back.node, layout, 'handleReturnClick');
  return content;
});
