import { definePrefab, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { filling } from '#assets/kit/place';
import { invitation } from '#assets/kit/windows/invitation';
import { readyButton } from '#assets/kit/windows/readyButton';
import { FriendsListInvitePlaceholderComponent } from '#scripts/meta/windows/friends/inviting';

/** Shown instead of the list while none of the player's friends play. */
export default definePrefab(() => {
  const { faces, reward, rewards } = invitation({ faces: 190, rewards: -84 });
  const words = localText('body', {
    name: 'words',
    key: 'friendsEmpty',
    y: 40,
    width: 900,
    height: 120,
    label: { fontSize: 46, overflow: 'shrink' },
  });
  const invite = readyButton({ label: 'inviteFriends', style: 'green' }, { y: -250 }, 'button-wide');
  const layout = make(FriendsListInvitePlaceholderComponent, {
    _rewardsNode: reward,
    _rewardsSetNode: rewards,
    _inviteButton: invite.control,
  });
  return node({
    name: 'placeholder',
    components: [filling(), layout],
    children: [faces, words.node, reward, invite.node],
  });
});
