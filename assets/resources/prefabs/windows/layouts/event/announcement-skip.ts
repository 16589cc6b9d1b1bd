import { definePrefab, instantiateFrom, make, node } from '@quorvane/stage';
import { localisedLabelOn } from '#scripts/common/LocalisedLabel';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { ExtendedButtonControlComponent } from '#scripts/meta/components/ExtendedButtonControlComponent';
import { EventAnnouncementSkipWindowLayoutComponent } from '#scripts/meta/windows/events/EventAnnouncementSkipWindowLayoutComponent';
import { purse } from '../../../../../kit/hud/counter';
import { STAGE, stageTimer, stageWords, TO_BUTTONS } from '../../../../../kit/windows/eventWindow';

const HEIGHT = 212;

/** The next episode is on its way, and a price brings it at once. */
export default definePrefab(() => {
  const message = stageWords({ key: 'nextEpisodeSoon', y: -24 });
  const timer = stageTimer(HEIGHT);
  const countdown = make(CountdownTimerComponent, { _label: timer.label });
  timer.node.attach(countdown);

  const skip = instantiateFrom('resources/prefabs/interface/button');
  Object.assign(skip, { name: 'skip', y: -HEIGHT / 2 - TO_BUTTONS });
  const button = skip.getComponent(ExtendedButtonControlComponent);
  const layout = make(EventAnnouncementSkipWindowLayoutComponent, {
    _skipPrice: localisedLabelOn(button?._label?.node),
    _skipButton: button,
    _timer: countdown,
  });
  const content = node({
    name: 'content',
    width: STAGE.width,
    height: HEIGHT,
    components: [layout],
    children: [message.node, timer.node, skip, purse('crystal', STAGE.height)],
  });
  return content;
});
