import { definePrefab, instantiateFrom, make, node } from '@quorvane/stage';
import { purse } from '#assets/kit/hud/counter';
import { ABOVE_PAPER, BUTTONS_Y, eventWords, PAPER, placeTimer } from '#assets/kit/windows/eventWindow';
import { localisedLabelOn } from '#scripts/common/LocalisedLabel';
import { ExtendedButtonControlComponent } from '#scripts/meta/components/ExtendedButtonControlComponent';
import { EventAnnouncementSkipWindowLayoutComponent } from '#scripts/meta/windows/events/EventAnnouncementSkipWindowLayoutComponent';

/** Announces the next episode, and sells the chance to start it at once. */
export default definePrefab(() => {
  const message = eventWords({ key: 'nextEpisodeSoon' });
  const timer = placeTimer();
  const skip = instantiateFrom('resources/prefabs/interface/button-event');
  Object.assign(skip, { name: 'skip', y: BUTTONS_Y });
  const button = skip.getComponent(ExtendedButtonControlComponent);
  const layout = make(EventAnnouncementSkipWindowLayoutComponent, {
    _skipPrice: localisedLabelOn(button?._label?.node),
    _skipButton: button,
    _timer: timer.countdown,
  });
  return node({
    name: 'content',
    ...PAPER,
    components: [layout],
    children: [message.node, timer.node, skip, purse('crystal', ABOVE_PAPER)],
  });
});
