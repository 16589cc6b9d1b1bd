import { definePrefab, getAsset, make, node, Sprite, SpriteFrame } from '@quorvane/stage';

export default definePrefab(() =>
  node({
    name: 'logo',
    components: [make(Sprite, { spriteFrame: getAsset(SpriteFrame, 'fader/images/logo') })],
  }),
);
