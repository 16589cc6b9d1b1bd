import { definePrefab, instantiateFrom, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { FRIEND_ROW } from '#assets/kit/windows/friendRow';
import { readyButton } from '#assets/kit/windows/readyButton';
import { FriendsTabFooterComponent } from '#scripts/meta/windows/friends/inviting';

const HEIGHT = 140;
const MIDDLE = HEIGHT / 2;
const LEFT = -FRIEND_ROW.width / 2;

/** Below the list of friends: the reward for each new one, and the button that invites them. */
export default definePrefab(() => {
  const words = localText('body', {
    name: 'words',
    x: LEFT + 20,
    y: MIDDLE,
    anchorX: 0,
    width: 400,
    height: 110,
    label: { fontSize: 38, overflow: 'shrink', align: 'left' },
  });
  const set = instantiateFrom('resources/prefabs/interface/rewards');
  set.scale = 0.62;
  const rewards = node({ name: 'reward', x: 40, y: MIDDLE, children: [set] });
  const invite = readyButton({ label: 'invite', style: 'blue' }, { x: -LEFT - 194, y: MIDDLE });
  const footer = make(FriendsTabFooterComponent, {
    _subLabel: words.label,
    _rewardsNode: rewards,
    _rewardsSetNode: set,
    _inviteButton: invite.control,
  });
  return node({
    name: 'inviteFooter',
    width: FRIEND_ROW.width,
    height: HEIGHT,
    anchorY: 0,
    components: [footer],
    children: [words.node, rewards, invite.node],
  });
});
