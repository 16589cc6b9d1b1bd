import { IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { frameOf, picture } from '#assets/kit/pictures';
import { FRIEND_ROW, friendRow, row, rowButton } from '#assets/kit/windows/friendRow';
import { FriendsListTopItemComponent } from '#scripts/meta/windows/friends/FriendsListTopItemComponent';

const LEFT = -FRIEND_ROW.width / 2;
/** Where the friend's rank is shown: a medal or a number. */
const PLACE = { x: LEFT + 62, width: 84, height: 84 };
/** The middle of the star that stands for the level, below the name. */
const LEVEL_X = LEFT + 290;

/**
 * A friend's rank, name and level, with buttons to send them energy or to ask for it. The player's own row is
 * green and has no buttons.
 */
export default definePrefab(() => {
  const { fields, background, parts, second } = friendRow(112, 290);
  // The level takes the place of the row's second line.
  second.node.active = false;
  const medal = make(Sprite);
  const placeIcon = make(IconComponent, {
    _iconSprite: medal,
    _icons: ['1', '2', '3'].map((key) => new KeySpriteFrame(key, frameOf(`medals/${key}`))),
  });
  const place = localText('body', { name: 'place', ...PLACE, label: { fontSize: 48, overflow: 'shrink' } });
  const star = node({
    name: 'star',
    x: LEVEL_X,
    y: -34,
    width: 56,
    height: 56,
    components: [picture('resources/experienceLevel')],
  });
  const level = localText('body', {
    name: 'level',
    x: LEVEL_X + 38,
    y: -34,
    anchorX: 0,
    label: { fontSize: 40, wrap: false },
  });
  const request = rowButton(0, { label: 'askEnergy', style: 'blue', iconKey: 'energy' });
  const send = rowButton(1, { label: 'sendEnergy', style: 'green', iconKey: 'energy' });
  const buttons = node({ name: 'buttons', children: [send.node, request.node] });
  const friend = make(FriendsListTopItemComponent, {
    ...fields,
    _backgroundIcon: background,
    _placeIcon: placeIcon,
    _placeLabel: place.label,
    _levelLabel: level.label,
    _buttonsNode: buttons,
    _sendButton: send.control,
    _requestButton: request.control,
  });
  return row(friend, [
    ...parts,
    node({ name: 'medal', ...PLACE, components: [medal, placeIcon] }),
    place.node,
    star,
    level.node,
    buttons,
  ]);
});
