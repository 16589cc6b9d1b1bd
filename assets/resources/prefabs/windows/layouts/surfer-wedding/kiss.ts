import { WindowLayoutComponent } from '@quorvane/playrig';
import { definePrefab, getAsset, make, type Node, node, Sprite, SpriteFrame } from '@quorvane/stage';
import { CoverComponent } from '../../../../../kit/CoverComponent';
import { picture } from '../../../../../kit/pictures';
import { at, filling } from '../../../../../kit/place';

const bust = (name: string, x: number, way: 1 | -1): Node => {
  const spriteFrame = getAsset(SpriteFrame, `resources/characters/${name}/sprite/${name}_love`);
  return node({
    name,
    x,
    y: -40,
    scaleX: 1.5 * way,
    scaleY: 1.5,
    angle: -7 * way,
    components: [make(Sprite, { spriteFrame })],
  });
};

const heart = (x: number, y: number, scale: number): Node =>
  node({ name: 'heart', x, y, scale, components: [picture('icons/heart')] });

/** The two at dusk, with nobody around. */
export default definePrefab(() => {
  const dusk = node({ name: 'dusk', components: [picture('scenery/dusk'), make(CoverComponent)] });
  const couple = node({
    name: 'couple',
    components: [at({ horizontalCenter: 0, verticalCenter: 0 })],
    children: [
      node({ name: 'glow', y: 120, scale: 2.6, opacity: 150, components: [picture('board/rays')] }),
      bust('Doravi', -215, 1),
      bust('Rirov', 215, -1),
      heart(0, 330, 2.4),
      heart(-420, 260, 1.1),
      heart(430, 300, 1.3),
      heart(-330, 400, 0.8),
      heart(300, 420, 0.7),
    ],
  });
  return node({
    name: 'kiss',
    components: [filling(), make(WindowLayoutComponent)],
    children: [dusk, couple],
  });
});
