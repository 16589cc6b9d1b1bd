import { definePrefab, make, node } from '@quorvane/stage';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { EventAnnouncementSkipWindowLayoutComponent } from '#scripts/meta/windows/events/EventAnnouncementSkipWindowLayoutComponent';
import { purse } from '../../../../../kit/hud/counter';
import { localText } from '../../../../../kit/localText';
import { callOnTap } from '../../../../../kit/merge/callOnTap';
import { filling } from '../../../../../kit/place';
import { priceButton } from '../../../../../kit/windows/tapButton';
import { timerPill } from '../../../../../kit/windows/timerPill';

/** The next episode is on its way, and a price brings it at once. */
export default definePrefab(() => {
  const message = localText('body', {
    name: 'message',
    ...{ key: 'nextEpisodeSoon', y: 74, width: 780, height: 190 },
    label: { fontSize: 48, overflow: 'shrink' },
  });
  const timer = timerPill('timer');
  timer.node.y = -92;
  const countdown = make(CountdownTimerComponent, { _label: timer.label });
  timer.node.attach(countdown);

  const skip = priceButton('skip', 'crystal');
  skip.node.y = -292;
  const layout = make(EventAnnouncementSkipWindowLayoutComponent, {
    ...{ _skipPrice: skip.label, _timer: countdown },
  });
  const content = node({
    name: 'content',
    components: [filling(), layout],
    children: [message.node, timer.node, skip.node, purse('crystal')],
  });
  callOnTap(skip.node, layout, 'onSkip');
  return content;
});
