import { IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { make, type Node, node, Sprite } from '@quorvane/stage';
import { emblems } from '#scripts/configs/windows/emblems';
import { frameOf } from '../pictures';

/** Shows the emblem that the window names. */
export function emblem(size: number): Node {
  const sprite = make(Sprite);
  const icon = make(IconComponent, {
    _iconSprite: sprite,
    _icons: emblems.map((name) => new KeySpriteFrame(name, frameOf(`emblems/${name}`))),
  });
  return node({ name: 'emblem', width: size, height: size, components: [sprite, icon] });
}
