import { definePrefab, getAsset, make, node, Sprite, SpriteFrame } from '@quorvane/stage';

/** The game's name, also for all languages without a file of their own. */
export default definePrefab(() =>
  node({
    name: 'logo',
    components: [make(Sprite, { spriteFrame: getAsset(SpriteFrame, 'fader/images/logo') })],
  }),
);
