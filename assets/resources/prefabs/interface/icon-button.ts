import { ButtonStyle, IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { Button, definePrefab, Label, make, node, Sprite } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { frameOf, picture } from '#assets/kit/pictures';
import { ExtendedButtonControlComponent } from '#scripts/meta/components/ExtendedButtonControlComponent';
import { NodeAnalyticsComponent } from '#scripts/meta/components/NodeAnalyticsComponent';

const SIZE = 112;

/** The icon for each style. Buttons that are switched off are pale. */
const STYLES = {
  musicOn: 'music',
  musicOff: 'music-off',
  soundOn: 'sound',
  soundOff: 'sound-off',
  notificationsOn: 'bell',
  notificationsOff: 'bell-off',
  fullscreenOn: 'zoom',
  fullscreenOff: 'zoom',
  exit: 'exit',
} as const;

/** A round button with its purpose written below it. */
export default definePrefab(() => {
  const caption = localText('body', {
    name: 'caption',
    y: -80,
    width: 150,
    height: 44,
    label: { fontSize: 34, overflow: 'shrink', wrap: false },
  });
  // The caption lies outside the button. This makes it take touches, which then bubble up to the real button.
  caption.node.attach(make(Button));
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
      make(ExtendedButtonControlComponent, {
        _button: touched,
        _label: caption.node.getComponent(Label),
        _iconComponent: icon,
        _styles: styles,
      }),
    ],
    children: [node({ name: 'icon', y: 5, width: 64, height: 64, components: [sprite, icon] }), caption.node],
  });
});
