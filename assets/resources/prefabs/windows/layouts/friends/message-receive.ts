import { definePrefab, instantiateFrom, make } from '@quorvane/stage';
import { friendRow, row, rowButton } from '#assets/kit/windows/friendRow';
import { FriendsListMessageReceiveItemComponent } from '#scripts/meta/windows/friends/FriendsListMessageReceiveItemComponent';

/** Energy from a friend, or the reward for a friend who has accepted an invitation. */
export default definePrefab(() => {
  const { fields, parts } = friendRow(28, 400);
  const rewards = instantiateFrom('resources/prefabs/interface/rewards');
  Object.assign(rewards, { x: 150, scale: 0.72 });
  const receive = rowButton(0, { label: 'take', style: 'green' });
  const letter = make(FriendsListMessageReceiveItemComponent, {
    ...fields,
    _receiveButton: receive.control,
    _rewardsSetNode: rewards,
  });
  return row(letter, [...parts, rewards, receive.node]);
});
