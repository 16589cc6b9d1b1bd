import { definePrefab, make } from '@quorvane/stage';
import { FriendsListMessageSendItemComponent } from '#scripts/meta/windows/friends/FriendsListMessageSendItemComponent';
import { friendRow, row, rowButton } from '../../../../../kit/windows/friendRow';

/** A friend's request for energy. */
export default definePrefab(() => {
  const { fields, parts } = friendRow(28, 620);
  const send = rowButton(0, { label: 'sendEnergy', style: 'green', iconKey: 'energy' });
  const letter = make(FriendsListMessageSendItemComponent, { ...fields, _sendButton: send.control });
  return row(letter, [...parts, send.node]);
});
