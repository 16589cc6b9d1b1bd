import { BackdropController, IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { BlurBehind, definePrefab, make, node } from '@quorvane/stage';
import { frameOf, sheet } from '#assets/kit/pictures';

export default definePrefab(() => {
  const sprite = sheet('backdrop/shade');
  const shades = make(IconComponent, {
    _iconSprite: sprite,
    _icons: ['shade', 'dusk'].map((name) => new KeySpriteFrame(name, frameOf(`backdrop/${name}`))),
  });
  return node({
    name: 'backdrop',
    // Some windows have a paler backdrop, which must still blur the scene fully. While "dusk" is shown,
    // `WindowsSceneComponent` turns the blur off.
    components: [sprite, shades, make(BlurBehind, { fullFrom: 128 }), make(BackdropController)],
  });
});
