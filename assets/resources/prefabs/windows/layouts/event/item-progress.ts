import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { infoButton } from '#assets/kit/infoButton';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { at } from '#assets/kit/place';
import { eventWords, INFO_ABOVE_PAPER, PAPER, placeTimer } from '#assets/kit/windows/eventWindow';
import { prize } from '#assets/kit/windows/prize';
import { MergeItemEventProgressWindowLayoutComponent } from '#scripts/meta/windows/events/MergeItemEventProgressWindowLayoutComponent';

/** For events in which a single item has to be built: the level that it has to reach, and the reward. */
export default definePrefab(() => {
  const goal = eventWords({ name: 'goal', key: 'mergeItemEventGoal', y: 122, height: 80 });
  const rewards = prize(0, 0, 900);
  const how = localText('body', {
    name: 'how',
    key: 'mergeItemEventHow',
    width: PAPER.width - 60,
    height: 56,
    label: { fontSize: 44, overflow: 'shrink', wrap: false },
  });
  const best = localText('body', {
    name: 'best',
    width: 1000,
    height: 50,
    active: false,
    label: { fontSize: 40, overflow: 'shrink', wrap: false },
  });
  // In the middle of the rest of the paper, whether there are two lines or one.
  const words = node({
    name: 'words',
    y: -166,
    components: [make(Layout, { type: 'column', resize: 'container' })],
    children: [how.node, best.node],
  });
  const timer = placeTimer();
  const layout = make(MergeItemEventProgressWindowLayoutComponent, {
    _rewardsSetNode: rewards.row,
    _timer: timer.label,
    _itemLabel: goal.label,
    _best: best.label,
  });
  const info = infoButton({ components: [at(INFO_ABOVE_PAPER)] });
  const content = node({
    name: 'content',
    ...PAPER,
    components: [layout],
    children: [goal.node, rewards.node, words, timer.node, info],
  });
  callOnTap(info, layout, 'onInfoButtonClick');
  return content;
});
