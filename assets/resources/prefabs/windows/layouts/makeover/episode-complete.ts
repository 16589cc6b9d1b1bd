import { definePrefab, make, node } from '@quorvane/stage';
import { filling } from '#assets/kit/place';
import { eventBanner } from '#assets/kit/windows/awardsParts';
import { celebratedGifts, footerButtons, hostSpeech } from '#assets/kit/windows/completionParts';
import { MakeoverEpisodeCompleteLayoutComponent } from '#scripts/meta/windows/events/MakeoverEpisodeCompleteLayoutComponent';

/** The end of an episode, with the reward. The parts appear one after another. */
export default definePrefab(() => {
  const banner = eventBanner();
  const speech = hostSpeech();
  const gifts = celebratedGifts();
  const { row, buttons } = footerButtons({ share: ['blue', 'share'], receive: ['green', 'receive'] });
  const layout = make(MakeoverEpisodeCompleteLayoutComponent, {
    _headerTitle: banner.node,
    _message: speech.label,
    _ribbon: banner.ribbon,
    _rewardsNode: gifts.place,
    _rewardsSetNode: gifts.row,
    _rewardButton: buttons.receive.control,
    _shareButton: buttons.share.control,
    // The parts that appear one after another. Some are listed above, too.
    _headerHolder: banner.node,
    _rewardLabelHolder: speech.place,
    _rewardBackgroundHolder: gifts.place,
    _rewardsHolder: gifts.row,
    _buttons: [buttons.share.node, buttons.receive.node],
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [gifts.place, speech.place, banner.place, row],
  });
});
