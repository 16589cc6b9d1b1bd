import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { picture } from '#assets/kit/pictures';
import { FRIEND_ROW } from '#assets/kit/windows/friendRow';
import { MailTabFooterComponent } from '#scripts/meta/windows/friends/MailTabFooterComponent';

const HEIGHT = 84;
const MIDDLE = HEIGHT / 2;

/** Shows how much energy friends can still give the player today. */
export default definePrefab(() => {
  const message = localText('body', {
    name: 'message',
    key: 'friendsEnergyLeft',
    y: MIDDLE,
    label: { fontSize: 38, wrap: false },
  });
  const value = localText('body', { name: 'value', y: MIDDLE, label: { fontSize: 44, wrap: false } });
  const energy = node({
    name: 'energy',
    y: MIDDLE,
    width: 56,
    height: 56,
    components: [picture('resources/energy')],
  });
  const row = node({
    name: 'row',
    height: HEIGHT,
    anchorY: 0,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 12 })],
    children: [message.node, energy, value.node],
  });
  const footer = make(MailTabFooterComponent, {
    _messageLabel: message.label,
    _currentValueLabel: value.label,
  });
  return node({
    name: 'mailFooter',
    width: FRIEND_ROW.width,
    height: HEIGHT,
    anchorY: 0,
    components: [footer],
    children: [row],
  });
});
