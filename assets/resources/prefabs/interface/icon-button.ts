import { ButtonStyle, IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { Button, definePrefab, make, node, Sprite } from '@quorvane/stage';
import { ExtendedButtonControlComponent } from '#scripts/meta/components/ExtendedButtonControlComponent';
import { NodeAnalyticsComponent } from '#scripts/meta/components/NodeAnalyticsComponent';
import { frameOf, picture } from '../../../kit/pictures';

const SIZE = 112;

/** Style to icon. What is off lies on a pale button. */
const STYLES = {
  musicOn: 'music',
  musicOff: 'music-off',
  soundOn: 'sound',
  soundOff: 'sound-off',
  notificationsOn: 'bell',
  notificationsOff: 'bell',
  fullscreenOn: 'zoom',
  fullscreenOff: 'zoom',
  exit: 'exit',
} as const;

/** A round button without words. */
export default definePrefab(() => {
  const sprite = make(Sprite);
  const icon = make(IconComponent, {
    _iconSprite: sprite,
    _icons: [...new Set(Object.values(STYLES))].map(
      (key) => new KeySpriteFrame(key, frameOf(`icons/${key}`)),
    ),
  });
  const touched = make(Button, { transition: 'scale' });
  const styles = Object.entries(STYLES).map(([style, key]) => {
    const paint = style.endsWith('Off') ? 'disabled' : 'cream';
    return new ButtonStyle({ style, icon: key, spriteFrame: frameOf(`buttons/round-${paint}`) });
  });
  return node({
    name: 'button',
    width: SIZE,
    height: SIZE,
    components: [
      picture('buttons/round-cream'),
      touched,
      make(NodeAnalyticsComponent),
      make(ExtendedButtonControlComponent, { _button: touched, _iconComponent: icon, _styles: styles }),
    ],
    children: [node({ name: 'icon', y: 5, width: 64, height: 64, components: [sprite, icon] })],
  });
});
