import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { ZoomComponent } from '#assets/kit/pass/ZoomComponent';
import { filling } from '#assets/kit/place';
import { invitation } from '#assets/kit/windows/invitation';
import { readyButton } from '#assets/kit/windows/readyButton';
import { InviteWindowLayoutComponent } from '#scripts/meta/windows/friends/InviteWindowLayoutComponent';

/** Invites friends to play. */
export default definePrefab(() => {
  const { faces, reward, rewards } = invitation({ faces: 190, rewards: -96 });
  reward.active = false;
  const message = localText('body', {
    name: 'message',
    y: 36,
    width: 1060,
    height: 116,
    label: { fontSize: 46, overflow: 'shrink' },
  });
  const [share, invite] = [
    readyButton({ label: 'share', style: 'blue' }),
    readyButton({ label: 'invite', style: 'green' }),
  ];
  const buttons = node({
    name: 'buttons',
    y: -250,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 40 })],
    children: [share.node, invite.node],
  });
  const layout = make(InviteWindowLayoutComponent, {
    _messageLabel: message.label,
    _rewardsNode: reward,
    _rewardsSetNode: rewards,
    _inviteButton: invite.control,
    _shareButton: share.control,
  });
  const zoom = make(ZoomComponent, { _width: 1080, _height: 640, _maxScale: 1.4 });
  const page = node({ name: 'zoom', components: [zoom], children: [faces, message.node, reward, buttons] });
  return node({ name: 'content', components: [filling(), layout], children: [page] });
});
