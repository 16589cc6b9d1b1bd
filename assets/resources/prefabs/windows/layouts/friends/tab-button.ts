import { IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { Button, definePrefab, make, node, Sprite } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { frameOf, sheet } from '#assets/kit/pictures';
import { CounterBadgeComponent } from '#scripts/meta/components/CounterBadgeComponent';
import { TabButtonComponent } from '#scripts/meta/windows/common/TabButtonComponent';

const SIZE = { width: 230, height: 170 };
/** How far the tab reaches over the edge of the page, or under it. */
const OVERLAP = 14;

/** The button of a tab in the friends window: its picture and name, and how many messages wait in it. */
export default definePrefab(() => {
  const sprite = make(Sprite);
  const icon = make(IconComponent, {
    _iconSprite: sprite,
    _icons: ['friends', 'mail'].map((key) => new KeySpriteFrame(key, frameOf(`icons/${key}`))),
  });
  const label = localText('button', {
    name: 'label',
    y: -44,
    width: SIZE.width - 30,
    height: 56,
    label: { fontSize: 40, overflow: 'shrink', wrap: false },
  });
  const count = localText('button', { name: 'count', y: 3, label: { fontSize: 36, wrap: false } });
  const counter = make(CounterBadgeComponent, { _label: count.label });
  const badge = node({
    name: 'badge',
    x: SIZE.width / 2 - 26,
    y: SIZE.height / 2 - 22,
    width: 66,
    height: 66,
    components: [sheet('badges/red'), counter],
    children: [count.node],
  });
  const background = sheet('tabs/idle');
  // Lies on its side, as its lower end is open towards the page.
  const paper = node({
    name: 'paper',
    x: OVERLAP / 2,
    angle: 90,
    width: SIZE.height,
    height: SIZE.width + OVERLAP,
    components: [background],
  });
  const tab = make(TabButtonComponent, {
    _icon: icon,
    _label: label.label,
    _counter: counter,
    _backgroundSprite: background,
    _toggledSpriteFrame: frameOf('tabs/active'),
    _defaultSpriteFrame: frameOf('tabs/idle'),
  });
  const button = node({
    name: 'tab',
    ...SIZE,
    components: [make(Button, { transition: 'scale' }), tab],
    children: [
      paper,
      node({ name: 'icon', y: 24, width: 96, height: 96, components: [sprite, icon] }),
      label.node,
      badge,
    ],
  });
  callOnTap(button, tab, 'handleClick');
  return button;
});
