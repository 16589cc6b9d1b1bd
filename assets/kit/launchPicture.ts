import { getAsset, make, type Node, node, Sprite, SpriteFrame } from '@quorvane/stage';
import { FitParent } from '#scripts/fader-manager/FitParent';
import { at, filling } from './place';

/**
 * What the scenes before the first room show: the curtain's first picture, so that nobody notices when the
 * curtain covers it.
 */
export function launchPicture(): Node {
  const spriteFrame = getAsset(SpriteFrame, 'fader/images/startScreen');
  const cover = node({
    name: 'cover',
    components: [make(FitParent)],
    children: [node({ name: 'picture', components: [make(Sprite, { spriteFrame })] })],
  });
  const logo = node({
    name: 'logo',
    components: [make(Sprite, { spriteFrame: getAsset(SpriteFrame, 'fader/images/logo') })],
  });
  // This node has no height, so the middle of the logo is at the distance `top`, as on the curtain.
  const place = node({
    name: 'title',
    components: [at({ top: 190, horizontalCenter: 0 })],
    children: [logo],
  });
  return node({ name: 'launchPicture', components: [filling()], children: [cover, place] });
}
