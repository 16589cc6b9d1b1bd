import { definePrefab, getAsset, make, node, Sprite, SpriteFrame } from '@quorvane/stage';
import { InfoLayoutComponent } from '#scripts/meta/windows/events/InfoLayoutComponent';
import { picture } from '../../../../../kit/pictures';
import { filling } from '../../../../../kit/place';

const lover = (name: string, x: number, scaleX: number) =>
  node({
    name,
    ...{ x, y: -60, scaleX, scaleY: 1.35 },
    components: [
      make(Sprite, {
        spriteFrame: getAsset(SpriteFrame, `resources/characters/${name}/sprite/${name}_love`),
      }),
    ],
  });

/** Two people and a heart. */
export default definePrefab(() => {
  const heart = node({ name: 'heart', ...{ y: 210, scale: 2.6 }, components: [picture('icons/heart')] });
  const rays = node({
    name: 'rays',
    ...{ y: 60, scale: 3.6, opacity: 150 },
    components: [picture('board/rays')],
  });
  return node({
    name: 'content',
    components: [filling(), make(InfoLayoutComponent)],
    children: [rays, lover('Rirov', -230, 1.35), lover('Doravi', 230, -1.35), heart],
  });
});
