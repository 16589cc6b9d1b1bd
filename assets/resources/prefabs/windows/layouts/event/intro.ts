import { definePrefab, make, node } from '@quorvane/stage';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { filling } from '#assets/kit/place';
import {
  eventBanner,
  fallingConfetti,
  MAIN_BUTTON_WIDTH,
  onLowerEdge,
} from '#assets/kit/windows/awardsParts';
import { celebratedGifts, hostSpeech } from '#assets/kit/windows/completionParts';
import { tapButton } from '#assets/kit/windows/tapButton';
import { IntroLayoutComponent } from '#scripts/meta/windows/events/IntroLayoutComponent';

/** The gift with which an event begins. */
export default definePrefab(() => {
  const banner = eventBanner();
  const speech = hostSpeech();
  const gifts = celebratedGifts();
  const start = tapButton('start', 'green', 'receive', '-large', MAIN_BUTTON_WIDTH);
  start.node.attach(onLowerEdge());
  const layout = make(IntroLayoutComponent, {
    _title: banner.label,
    _message: speech.label,
    _ribbon: banner.ribbon,
    _rewardsNode: gifts.place,
    _rewardsSetNode: gifts.row,
  });
  const content = node({
    name: 'content',
    components: [filling(), layout],
    children: [fallingConfetti(), gifts.place, speech.place, banner.place, start.node],
  });
  callOnTap(start.node, layout, 'onStart');
  return content;
});
