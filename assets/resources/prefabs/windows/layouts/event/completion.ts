import { IconComponent, KeyNode } from '@quorvane/playrig';
import { definePrefab, make, node } from '@quorvane/stage';
import { filling } from '#assets/kit/place';
import { eventBanner, fallingConfetti } from '#assets/kit/windows/awardsParts';
import { celebratedGifts, endedEmblem, footerButtons, hostSpeech } from '#assets/kit/windows/completionParts';
import { CompletionLayoutComponent } from '#scripts/meta/windows/events/CompletionLayoutComponent';

/** Shown when an event or chapter begins, reaches a stage or ends. The option `nodes` selects the parts. */
export default definePrefab(() => {
  const banner = eventBanner();
  const { place: stage, emblem } = endedEmblem();
  const speech = hostSpeech();
  const gifts = celebratedGifts();
  const { row, buttons } = footerButtons({
    share: ['blue', 'share'],
    receive: ['green', 'receive'],
    leave: ['green', 'continue'],
  });
  const confetti = fallingConfetti();
  const layout = make(CompletionLayoutComponent, {
    _headerTitle: banner.node,
    _message: speech.label,
    _emblem: emblem.getComponent(IconComponent),
    _ribbon: banner.ribbon,
    _rewardsNode: gifts.place,
    _rewardsSetNode: gifts.row,
    _rewardButton: buttons.receive.control,
    _shareButton: buttons.share.control,
    _failContinue: buttons.leave.control,
    _nodes: [
      ...(['receive', 'share', 'leave'] as const).map((name) => new KeyNode(name, buttons[name].node)),
      new KeyNode('confetti', confetti),
      new KeyNode('emblem', stage),
    ],
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [confetti, stage, gifts.place, speech.place, banner.place, row],
  });
});
