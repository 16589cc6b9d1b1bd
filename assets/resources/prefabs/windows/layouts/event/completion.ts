import { IconComponent, KeyNode } from '@quorvane/playrig';
import { definePrefab, make, node } from '@quorvane/stage';
import { CompletionLayoutComponent } from '#scripts/meta/windows/events/CompletionLayoutComponent';
import { filling } from '../../../../../kit/place';
import { eventBanner } from '../../../../../kit/windows/awardsParts';
import {
  celebrated,
  rewardsOnPaper,
  storyOf,
  WAYS_ON,
  waysOn,
} from '../../../../../kit/windows/completionParts';

/** Gifts, wins and farewells of events and chapters. The window's table says which parts it has. */
export default definePrefab(() => {
  const banner = eventBanner();
  const { stage, emblem, message } = celebrated();
  const rewards = rewardsOnPaper();
  const { row: buttons, ways } = waysOn({
    share: ['blue', 'share'],
    receive: ['green', 'receive'],
    leave: ['green', 'continue'],
  });
  buttons.y = WAYS_ON;
  const story = storyOf(stage, message.node, rewards.paper);
  const layout = make(CompletionLayoutComponent, {
    _headerTitle: banner.node,
    _message: message.label,
    _emblem: emblem.getComponent(IconComponent),
    _ribbon: banner.ribbon,
    _rewardsNode: rewards.paper,
    _rewardsSetNode: rewards.row,
    _rewardButton: ways.receive.control,
    _shareButton: ways.share.control,
    _failContinue: ways.leave.control,
    _nodes: (['receive', 'share', 'leave'] as const).map((name) => new KeyNode(name, ways[name].node)),
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [story, banner.node, buttons],
  });
});
