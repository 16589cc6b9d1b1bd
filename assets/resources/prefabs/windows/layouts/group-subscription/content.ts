import { KeySpriteFrame } from '@quorvane/playrig';
import { definePrefab, getAsset, make, node, Sprite, SpriteFrame } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { picture } from '#assets/kit/pictures';
import { at, filling } from '#assets/kit/place';
import { config } from '#scripts/configs/config';
import { GroupSubscribeWindowLayoutComponent } from '#scripts/meta/windows/friends/GroupSubscribeWindowLayoutComponent';

const { FBInstant, Vkontakte } = config.general.appPlatforms;
/** The character that invites the player, by network. */
const HOSTS = { [FBInstant]: 'Lotty', [Vkontakte]: 'Annette' };
/** From the lower edge of the content to that of the button, which hangs below it. */
const FOOTER_BOTTOM = -163;
/** How far the character and the reward are above the middle. */
const UPPER = 74;

/** Invites the player to the game's group on a social network, and shows the reward for joining. */
export default definePrefab(() => {
  const image = make(Sprite);
  const host = node({
    name: 'host',
    x: -150,
    y: UPPER,
    children: [
      node({ name: 'glow', width: 340, height: 340, components: [picture('board/glow')] }),
      node({ name: 'face', width: 210, height: 210, components: [image] }),
    ],
  });
  const reward = node({ name: 'reward', x: 150, y: UPPER });
  const words = localText('body', {
    name: 'words',
    key: 'groupSubscriptionText',
    y: -98,
    width: 790,
    height: 120,
    label: { fontSize: 46, overflow: 'shrink' },
  });
  const button = node({ name: 'button', components: [at({ horizontalCenter: 0, bottom: FOOTER_BOTTOM })] });
  const layout = make(GroupSubscribeWindowLayoutComponent, {
    _buttonNode: button,
    _networkImage: image,
    _rewardNode: reward,
    _networks: Object.entries(HOSTS).map(
      ([key, name]) =>
        new KeySpriteFrame(key, getAsset(SpriteFrame, `resources/characters/${name}/icons/${name}-1`)),
    ),
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [host, reward, words.node, button],
  });
});
