import { definePrefab, make } from '@quorvane/stage';
import { friendRow, row, rowButton } from '#assets/kit/windows/friendRow';
import { FriendsListMessageSendItemComponent } from '#scripts/meta/windows/friends/FriendsListMessageSendItemComponent';

/** A friend's request for energy. */
export default definePrefab(() => {
  const { fields, parts } = friendRow(28, 620);
  const send = rowButton(0, { label: 'sendEnergy', style: 'green', iconKey: 'energy' });
  const letter = make(FriendsListMessageSendItemComponent, { ...fields, _sendButton: send.control });
  return row(letter, [...parts, send.node]);
});
