import { WindowLayoutComponent } from '@quorvane/playrig';
import { definePrefab, make, type Node, node } from '@quorvane/stage';
import { bust } from '#assets/kit/bust';
import { CoverComponent } from '#assets/kit/CoverComponent';
import { picture } from '#assets/kit/pictures';
import { at, filling } from '#assets/kit/place';
import type { DialogCharacter } from '#scripts/configs/general/dialogCharacters';

const lover = (name: DialogCharacter, x: number, side: 1 | -1): Node =>
  bust(name, 'love', 900, { x, y: -420, scaleX: side, angle: -7 * side });

const heart = (x: number, y: number, scale: number): Node =>
  node({ name: 'heart', x, y, scale, components: [picture('icons/heart')] });

/** The couple at dusk, with nobody around. */
export default definePrefab(() => {
  const dusk = node({ name: 'dusk', components: [picture('scenery/dusk'), make(CoverComponent)] });
  const couple = node({
    name: 'couple',
    // Low enough for the edge of the screen to cut off the busts.
    components: [at({ horizontalCenter: 0, bottom: 345 })],
    children: [
      node({ name: 'glow', y: 120, scale: 2.6, opacity: 150, components: [picture('board/rays')] }),
      lover('Doravi', -215, 1),
      lover('Rirov', 215, -1),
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
