import { BackdropController, IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { definePrefab, make, node } from '@quorvane/stage';
import { frameOf, sheet } from '../../../kit/pictures';

export default definePrefab(() => {
  const sprite = sheet('backdrop/shade');
  const shades = make(IconComponent, {
    _iconSprite: sprite,
    _icons: ['shade', 'dusk'].map((name) => new KeySpriteFrame(name, frameOf(`backdrop/${name}`))),
  });
  return node({ name: 'backdrop', components: [sprite, shades, make(BackdropController)] });
});
